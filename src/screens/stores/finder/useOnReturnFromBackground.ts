import {useEffect, useEffectEvent} from 'react'
import {getAppState, isPromptOpen, onAppStateChange} from '@/platform/appState'

/** Unlike `useOnForeground` it ignores the return from a system prompt, so `onReturn` may open one. */
export const useOnReturnFromBackground = (onReturn: () => void) => {
  const run = useEffectEvent(onReturn)
  useEffect(() => {
    let wasAway = getAppState() === 'background'
    return onAppStateChange(state => {
      if (state === 'inactive') return
      if (state === 'active' && wasAway) run()
      // Android also reports "background" while one of its own prompts is open.
      wasAway = state === 'background' && !isPromptOpen()
    })
  }, [])
}
