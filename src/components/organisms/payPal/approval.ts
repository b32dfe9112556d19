import type {PayPalPaymentRecord} from '@/types/order'
import type {PayPalPaymentInformation} from '@/types/payment'
import {PAYPAL_STATUS_VERIFIED} from '@/utils/constants/payment'

/** The result in a URL of the approval page, if any. Empty URLs are skipped, because every URL includes them. */
export const getOutcome = (address: string, {cancelURL, returnURL}: PayPalPaymentRecord) => {
  if (cancelURL && address.includes(cancelURL)) return 'cancelled'
  if (returnURL && address.includes(returnURL)) return 'returned'
  return undefined
}

/** The approved payment. Undefined if the return URL has no token. */
export const readApproval = (
  address: string,
  start: PayPalPaymentRecord,
): PayPalPaymentInformation | undefined => {
  const query = new URLSearchParams(/\?([^#]*)/.exec(address)?.[1] ?? '')
  const payPalToken = query.get('token')
  if (!payPalToken) return undefined
  return {
    payPalToken,
    payPalPayerID: query.get('PayerID') ?? undefined,
    paymentId: start.paymentId,
    total: start.total,
    currency: start.currency,
    invoiceNumber: start.invoiceNumber,
    createTime: start.createTime,
    redirectURL: start.redirectURL,
    transactionState: start.state,
    payerStatus: PAYPAL_STATUS_VERIFIED,
  }
}
