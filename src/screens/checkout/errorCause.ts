import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import {expiredSessionMessage, lostAnswerMessage} from '@/normalize/orders'

export type ErrorCause = 'network' | 'payPalDeclined' | 'payment' | 'session'

const texts: Record<ErrorCause, [title: LocalizationKey, description: LocalizationKey]> = {
  network: ['errorMessage.networkError', 'errorMessage.pleaseTryAgain'],
  payPalDeclined: ['errorMessage.PaymentInformationNeeded', 'errorMessage.PaymentInformationNeededDesc'],
  payment: ['errorMessage.reviewPaymentTitle', 'errorMessage.updatePaymentMessage'],
  session: ['errorMessage.RequestCanNotComplete', 'refreshTokenLogin.title'],
}

/** The title and the description of the message. */
export const getErrorTexts = (cause: ErrorCause) => texts[cause].map(key => getLocalizedString(key))

/** The cause shown for a failed order, from the error in its slice. */
export const getOrderErrorCause = (placeOrderError: string): ErrorCause => {
  if (placeOrderError === lostAnswerMessage()) return 'network'
  return placeOrderError === expiredSessionMessage() ? 'session' : 'payment'
}
