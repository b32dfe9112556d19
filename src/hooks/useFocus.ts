import {NavigationContext} from '@react-navigation/native'
import {type EffectCallback, use, useEffect, useEffectEvent, useRef, useSyncExternalStore} from 'react'

// What lies outside every screen, such as a sheet above the tabs, counts as focused.

/** Whether the screen around the caller is the one that shows. */
export const useIsFocused = () => {
  const navigation = use(NavigationContext)
  const subscribe = (onChange: () => void) => {
    const stopFocus = navigation?.addListener('focus', onChange)
    const stopBlur = navigation?.addListener('blur', onChange)
    return () => {
      stopFocus?.()
      stopBlur?.()
    }
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}

/**
 * Runs whenever the screen comes to show, the first time too, and sees the latest render's values. What it
 * returns runs when the screen is hidden or closed.
 */
export const useOnFocus = (effect: EffectCallback) => {
  const isFocused = useIsFocused()
  const run = useEffectEvent(effect)
  useEffect(() => (isFocused ? run() : undefined), [isFocused])
}

/** Runs whenever the shopper comes back to the screen, but not when it first shows. */
export const useOnRefocus = (onRefocus: () => void) => {
  const hasShown = useRef(false)
  useOnFocus(() => {
    if (hasShown.current) onRefocus()
    hasShown.current = true
  })
}
