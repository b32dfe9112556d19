import {useEffect, useState} from 'react'
import {AccessibilityInfo} from 'react-native'

/** Whether the system's "reduce transparency" setting is on. Only iOS has it. */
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
