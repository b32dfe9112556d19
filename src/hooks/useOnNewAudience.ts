import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {getCidValue} from '@/config/configuration'
import {getStoreId} from '@/utils/stores'
import {useIsFocused} from './useFocus'
import {useStored} from './useStored'

/** The shopper and store for which a product's or coupon's price, heart and clip state are valid. */
export const getAudience = () => `${getCidValue()}@${getStoreId()}`

/**
 * The current audience; on a hidden screen that of the last focus. A query with it in its key loads again when needed,
 * and never takes the response to a request that was sent for the previous store.
 */
export const useAudience = () => {
  const isFocused = useIsFocused()
  const current = useStored(getAudience)
  const [audience, setAudience] = useState(current)
  if (isFocused && audience !== current) setAudience(current)
  return audience
}

/** Reloads after a sign-in or a change of store, which make the screen's records outdated, once the screen has focus. */
export const useOnNewAudience = (reload: () => void) => {
  const audience = useAudience()
  const last = useRef(audience)
  const run = useEffectEvent(reload)
  useEffect(() => {
    if (last.current === audience) return
    last.current = audience
    run()
  }, [audience])
}
