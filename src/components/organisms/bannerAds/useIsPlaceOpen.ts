import {useEffect, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'

/** How long a shopper looks at a page before reaching for anything on it. */
const TIME_TO_AIM = 500

/**
 * Whether a banner's place takes up room. It does while the banner is awaited. If no ad comes, it closes at once only
 * within the first half second; after that it stays as long as the shopper sees the page, so that nothing moves under
 * the finger, and closes when another screen covers the page.
 */
export const useIsPlaceOpen = (isAwaited: boolean) => {
  const isFocused = useIsFocused()
  const [mustStay, setMustStay] = useState(false)
  if (mustStay && !isFocused) setMustStay(false)

  useEffect(() => {
    if (!isAwaited || !isFocused) return
    const timer = setTimeout(() => setMustStay(true), TIME_TO_AIM)
    return () => clearTimeout(timer)
  }, [isAwaited, isFocused])

  return isAwaited || mustStay
}
