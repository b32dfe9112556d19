import {useEffect, useState} from 'react'
import {useIsFocused, useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'

/** How long a shopper looks at a page before reaching for anything on it. */
const TIME_TO_AIM = 500

/**
 * Whether a banner's place takes up room. It does while the banner is awaited. If no ad comes, it closes at once only
 * within the first half second; after that it stays, so that nothing moves under the finger. It closes when the shopper
 * goes to another tab, but not below a product or another screen of the same tab: the way back leads to the same place.
 */
export const useIsPlaceOpen = (isAwaited: boolean) => {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [mustStay, setMustStay] = useState(false)

  useOnFocus(() => {
    const getTopKey = () => navigation.getState()?.routes.at(-1)?.key
    const ownKey = getTopKey()
    return () => {
      if (getTopKey() === ownKey) setMustStay(false)
    }
  })

  useEffect(() => {
    if (!isAwaited || !isFocused) return
    const timer = setTimeout(() => setMustStay(true), TIME_TO_AIM)
    return () => clearTimeout(timer)
  }, [isAwaited, isFocused])

  return isAwaited || mustStay
}
