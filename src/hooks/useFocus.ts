import {NavigationContext} from '@react-navigation/native'
import {type EffectCallback, use, useEffect, useEffectEvent, useRef, useSyncExternalStore} from 'react'

/** Whether the caller's screen is focused. Outside any screen, such as in a sheet above the tabs, it is always true. */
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
 * Runs `effect` each time the screen gains focus, the first time included, with the latest render's values. Its
 * cleanup runs when the screen loses focus or unmounts.
 */
export const useOnFocus = (effect: EffectCallback) => {
  const isFocused = useIsFocused()
  const run = useEffectEvent(effect)
  useEffect(() => (isFocused ? run() : undefined), [isFocused])
}

/** Runs `onRefocus` each time the screen gains focus again, but not the first time. */
export const useOnRefocus = (onRefocus: () => void) => {
  const hasShown = useRef(false)
  useOnFocus(() => {
    if (hasShown.current) onRefocus()
    hasShown.current = true
  })
}
