/*
 * Chooses which message a checkout error gets and supplies its localized texts.
 */
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import type {StoreState} from '@/slices/reducers'

export type ErrorCause = 'network' | 'payPalDeclined' | 'payment' | 'session'

/**
 * Title first, then description. These are keys, and they are translated on each call rather than
 * at import.
 */
const texts: Record<ErrorCause, [title: LocalizationKey, description: LocalizationKey]> = {
  network: ['errorMessage.networkError', 'errorMessage.pleaseTryAgain'],
  payPalDeclined: ['errorMessage.PaymentInformationNeeded', 'errorMessage.PaymentInformationNeededDesc'],
  payment: ['errorMessage.reviewPaymentTitle', 'errorMessage.updatePaymentMessage'],
  session: ['errorMessage.RequestCanNotComplete', 'refreshTokenLogin.title'],
}

/** The title and the description of the message. */
export const getErrorTexts = (cause: ErrorCause) => texts[cause].map(key => getLocalizedString(key))

/** The cause shown for a failed order. */
export const getOrderErrorCause = ({placeOrderReducer, userLoginReducer}: StoreState): ErrorCause => {
  // Checked first, so a pending sign-in wins over a lost answer. Any other failure counts as a
  // payment problem.
  if (userLoginReducer.signInTarget) return 'session'
  return placeOrderReducer.isAnswerLost ? 'network' : 'payment'
}
