import {useEffect, useEffectEvent} from 'react'
import {onBackButton} from '@/platform/backButton'
import {useIsFocused} from './useFocus'

/** Handles Android's back button in place of the navigation while the screen has focus. The last one enabled wins. */
export const useHardwareBack = (onBack: () => void, isEnabled = true) => {
  const isTaken = useIsFocused() && isEnabled
  const run = useEffectEvent(onBack)
  useEffect(() => (isTaken ? onBackButton(() => run()) : undefined), [isTaken])
}
