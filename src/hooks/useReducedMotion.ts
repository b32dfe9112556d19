/*
 * Starts at false, reads the setting once after mount, then follows its change events until
 * unmount.
 */
import {useEffect, useState} from 'react'
import {AccessibilityInfo} from 'react-native'

/** Whether the system's "reduce motion" setting is on. */
export const useReducedMotion = (): boolean => {
  const [isReduced, setIsReduced] = useState(false)
  useEffect(() => {
    let isShown = true
    AccessibilityInfo.isReduceMotionEnabled().then(isEnabled => {
      // A late false is ignored, so it can't undo a change event that came first.
      if (isShown && isEnabled) setIsReduced(true)
    })
    const listener = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced)
    return () => {
      isShown = false
      listener?.remove()
    }
  }, [])
  return isReduced
}
