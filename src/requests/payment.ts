/*
 * Looks up addresses and sends PayPal payments, with one list workflow for each request. Every
 * workflow reports its start, success and failure to a slice of its own, so a lookup that is
 * loading or has failed doesn't disturb the state of another. The address lookups pass their API
 * functions unchanged, while the payment adapts its answer before it is normalized.
 */
import {getAddressTypeAhead, getCompleteAddressById, getVerifiedAddress} from '@/api/addresses'
import {getPayPalPayment} from '@/api/payment'
import {isBadResponse} from '@/network/AppRepository'
import {
  normalizeAddressTypeAheadResponse,
  normalizeCompleteAddressByIdResponse,
  normalizePayPalPaymentResponse,
  normalizeVerifiedAddressResponse,
} from '@/normalize/payment'
import {
  typeAheadAddressAPICall,
  typeAheadAddressFailure,
  typeAheadAddressSuccess,
} from '@/slices/addressTypeAhead'
import {
  completeAddressAPICall,
  completeAddressFailure,
  completeAddressSuccess,
} from '@/slices/completeAddress'
import {payPalPaymentAPICall, payPalPaymentFailure, payPalPaymentSuccess} from '@/slices/payPal'
import {
  verifiedAddressAPICall,
  verifiedAddressFailure,
  verifiedAddressSuccess,
} from '@/slices/verifiedAddress'
import {listWorkflow} from './workflow'

export const addressTypeaheadHandler = listWorkflow({
  start: typeAheadAddressAPICall,
  api: getAddressTypeAhead,
  normalize: normalizeAddressTypeAheadResponse,
  success: typeAheadAddressSuccess,
  failure: typeAheadAddressFailure,
})

export const completeAddressByIdHandler = listWorkflow({
  start: completeAddressAPICall,
  api: getCompleteAddressById,
  normalize: normalizeCompleteAddressByIdResponse,
  success: completeAddressSuccess,
  failure: completeAddressFailure,
})

export const verifiedAddressHandler = listWorkflow({
  start: verifiedAddressAPICall,
  api: getVerifiedAddress,
  normalize: normalizeVerifiedAddressResponse,
  success: verifiedAddressSuccess,
  failure: verifiedAddressFailure,
})

export const paypalPaymentHandler = listWorkflow({
  start: payPalPaymentAPICall,
  // Changes one case only: a bad response is passed on as a copy with `code` cleared, and its
  // other fields, such as the status, stay for the normalizer. A missing answer and every other
  // answer go through as they are, so an error that isn't a bad response keeps its `code`.
  api: async (payment: Parameters<typeof getPayPalPayment>[0]) => {
    const answer = await getPayPalPayment(payment)
    // The normalizer alerts a server error. With `code`, an unreadable response would also end in a failure action,
    // whose text is shown as a second alert.
    return answer && isBadResponse(answer) ? {...answer, code: undefined} : answer
  },
  normalize: normalizePayPalPaymentResponse,
  success: payPalPaymentSuccess,
  failure: payPalPaymentFailure,
})
