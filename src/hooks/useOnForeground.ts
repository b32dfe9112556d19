import {useEffect, useEffectEvent} from 'react'
import {getAppState, onAppStateChange} from '@/platform/appState'
import {useIsFocused} from './useFocus'

/** Runs when the app becomes active again, from the background or after a system prompt, if this screen has focus. */
export const useOnForeground = (onReturn: () => void, {evenWhenHidden = false} = {}) => {
  const isListening = useIsFocused() || evenWhenHidden
  const run = useEffectEvent(onReturn)

  useEffect(() => {
    if (!isListening) return
    let lastState = getAppState()
    return onAppStateChange(state => {
      const isReturn = state === 'active' && lastState !== 'active'
      lastState = state
      if (isReturn) run()
    })
  }, [isListening])
}
