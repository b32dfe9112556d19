/*
 * Ties one reset to two triggers: losing focus, and a timer started when the app goes to the
 * background. Returning to the active state or unmounting cancels the timer.
 */
import {useEffect, useEffectEvent} from 'react'
import {getPaymentResetDuration} from '@/config/configuration'
import {useOnFocus} from '@/hooks/useFocus'
import {onAppStateChange} from '@/platform/appState'
import {type BackgroundTimer, backgroundTimer} from '@/platform/backgroundTimer'

/** Resets the payment when the shopper leaves the screen, or leaves the app for too long. */
export const usePaymentReset = (resetPaymentInfo: () => void) => {
  useOnFocus(() => resetPaymentInfo)

  const reset = useEffectEvent(resetPaymentInfo)
  useEffect(() => {
    let paymentResetTimer: BackgroundTimer | undefined
    const cancel = () => {
      paymentResetTimer?.cancel()
      paymentResetTimer = undefined
    }
    const stopListening = onAppStateChange(state => {
      if (state === 'active') cancel()
      if (state === 'background' && !paymentResetTimer) {
        // The configured duration is in minutes: 5 would give 300,000 ms. A timer that is already
        // running isn't restarted.
        paymentResetTimer = backgroundTimer.start(getPaymentResetDuration() * 60_000, () => reset())
      }
    })
    return () => {
      stopListening()
      cancel()
    }
  }, [])
}
