/*
 * Converts the answers to address lookups and the PayPal payment. Each address call names what to
 * read from the body and the empty value to use, and leaves the rest to `normalizeListResponse`.
 * The PayPal result extends such a result with the failure in the form that the cart
 * distinguishes.
 */
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {
  AddressDetails,
  AddressSuggestion,
  AddressTypeAheadResponse,
  CompleteAddressResponse,
  VerifiedAddressRecord,
} from '@/types/address'
import type {PayPalPaymentRecord} from '@/types/order'
import {type ListResult, normalizeListResponse} from './result'

export const normalizeAddressTypeAheadResponse = (
  answer: ApiCallResult<AddressTypeAheadResponse>,
): ListResult<AddressSuggestion[]> => normalizeListResponse(answer, ({addresses}) => addresses ?? [], [])

export const normalizeCompleteAddressByIdResponse = (
  answer: ApiCallResult<CompleteAddressResponse>,
): ListResult<AddressDetails> => normalizeListResponse(answer, ({addressDetails}) => addressDetails ?? {}, {})

export const normalizeVerifiedAddressResponse = (
  answer: ApiCallResult<VerifiedAddressRecord>,
): ListResult<VerifiedAddressRecord> => normalizeListResponse(answer, body => body, {})

export type PayPalPaymentResult = ListResult<PayPalPaymentRecord | never[]> & {
  /**
   * Without a status if the payment succeeded, or if it failed in a way the cart doesn't
   * distinguish.
   */
  paymentAPIFailureV2: {status?: number}
}

/** The cart only distinguishes a missing cart (404) from a rejected token (401). */
const failureOf = (status = 0) => {
  // A 400 is reported as a missing cart too, so both become 404.
  if (status === STATUS_CODE.BAD_REQUEST || status === STATUS_CODE.NOT_FOUND) {
    return {status: STATUS_CODE.NOT_FOUND}
  }
  // Both bounds are exclusive: 403 and 422 become 401, while 500 and an answer without a status
  // give an empty record.
  const isRefused = status > STATUS_CODE.BAD_REQUEST && status < STATUS_CODE.SERVER_ERROR
  return isRefused ? {status: STATUS_CODE.AUTHORIZATION_ERROR} : {}
}

export const normalizePayPalPaymentResponse = (
  answer: ApiCallResult<PayPalPaymentRecord>,
): PayPalPaymentResult => ({
  ...normalizeListResponse<PayPalPaymentRecord, PayPalPaymentRecord | never[]>(answer, body => body, []),
  paymentAPIFailureV2: failureOf(answer?.status),
})
