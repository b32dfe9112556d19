import {useEffect, useEffectEvent} from 'react'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

export type ErrorCause = 'network' | 'payPalDeclined' | 'payment'

const texts: Record<ErrorCause, [title: LocalizationKey, description: LocalizationKey]> = {
  network: ['errorMessage.networkError', 'errorMessage.pleaseTryAgain'],
  payPalDeclined: ['errorMessage.PaymentInformationNeeded', 'errorMessage.PaymentInformationNeededDesc'],
  payment: ['errorMessage.reviewPaymentTitle', 'errorMessage.updatePaymentMessage'],
}

/** Mounted while there is an error. Once closed, it stays hidden until there is none. */
export function CheckoutErrorMessage({cause, onClose}: {cause: ErrorCause; onClose: () => void}) {
  const [title, description] = texts[cause].map(key => getLocalizedString(key))

  const report = useEffectEvent(() => {
    GAManager.trackEvent(eventName.ERROR_MESSAGE, {event_parameter3: title})
  })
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
