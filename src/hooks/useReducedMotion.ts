import {useEffect, useState} from 'react'
import {AccessibilityInfo} from 'react-native'

/** True while the system is set to show less movement. */
export const useReducedMotion = (): boolean => {
  const [isReduced, setIsReduced] = useState(false)
  useEffect(() => {
    let isShown = true
    AccessibilityInfo.isReduceMotionEnabled().then(isEnabled => {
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
