import {useRef} from 'react'
import {getCidValue} from '../config/configuration'
import {getStoreId} from '../utils/stores'
import {useOnFocus} from './useFocus'

/** Prices, hearts and clips of a product or coupon record hold for one shopper at one store. */
export const getAudience = () => `${getCidValue()}@${getStoreId()}`

/** Runs when the shopper comes back to the screen after a sign-in or with another store: its records are outdated. */
export const useOnNewAudience = (reload: () => void) => {
  const audience = useRef<string>(undefined)
  useOnFocus(() => {
    const last = audience.current
    audience.current = getAudience()
    if (last !== undefined && last !== audience.current) reload()
  })
}
