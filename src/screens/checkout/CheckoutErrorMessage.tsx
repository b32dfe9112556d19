/*
 * Shows the texts for one error cause in a toast and reports its title to analytics.
 */
import {useEffect, useEffectEvent} from 'react'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {type ErrorCause, getErrorTexts} from './errorCause'

/** Mounted while there is an error. Once closed, it stays hidden until there is none. */
export function CheckoutErrorMessage({cause, onClose}: {cause: ErrorCause; onClose: () => void}) {
  const [title, description] = getErrorTexts(cause)

  const report = useEffectEvent(() => {
    GAManager.trackEvent(eventName.ERROR_MESSAGE, {event_parameter3: title})
  })
  // Runs once per mount. If the cause changes while the message is up, the texts follow but no
  // second event is sent.
  useEffect(() => report(), [])

  return (
    <KXErrorToast
      messageTitle={title}
      messageDescription={description}
      numberOfLines={2}
      onErrorCrossIconPress={onClose}
      testID="CheckoutErrorMessage:Toast"
    />
  )
}
