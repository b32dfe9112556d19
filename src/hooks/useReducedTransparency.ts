import {useEffect, useState} from 'react'
import {AccessibilityInfo} from 'react-native'

/** True while the system is set to draw no see-through surfaces; only iOS has that setting. */
export const useReducedTransparency = (): boolean => {
  const [isReduced, setIsReduced] = useState(false)
  useEffect(() => {
    let isShown = true
    AccessibilityInfo.isReduceTransparencyEnabled?.().then(isEnabled => {
      if (isShown && isEnabled) setIsReduced(true)
    })
    return () => {
      isShown = false
    }
  }, [])
  return isReduced
}
