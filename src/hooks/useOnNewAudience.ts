import {useRef} from 'react'
import {getCidValue} from '@/config/configuration'
import {getStoreId} from '@/utils/stores'
import {useOnFocus} from './useFocus'

/** The shopper and store for which a product's or coupon's price, heart and clip state are valid. */
export const getAudience = () => `${getCidValue()}@${getStoreId()}`

/** Reloads when the screen gains focus again after a sign-in or a change of store, which make its records outdated. */
export const useOnNewAudience = (reload: () => void) => {
  const audience = useRef<string>(undefined)
  useOnFocus(() => {
    const last = audience.current
    audience.current = getAudience()
    if (last !== undefined && last !== audience.current) reload()
  })
}
