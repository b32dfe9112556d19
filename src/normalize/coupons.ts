/*
 * Converts coupon answers into results built by `success` and `failure`, to which some calls add
 * the status and a screen name. Coupons from the lists, the detail and the qualifying call pass
 * through `markPartnerOffers`, which sets `fromIBotta`; the wallet is passed on as received.
 * Failures take their text from `quietMessageOf` where no alert is wanted, and from
 * `refusalMessageOf` elsewhere.
 */
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {CouponListResponse, CouponRecord, CouponWalletResponse} from '@/types/coupon'
import type {ProductRecord, ProductsResponse} from '@/types/product'
import {normalizeContentResponse} from './content'
import {entriesWith, firstErrorMessageOf, isSuccess, refusalMessageOf} from './result'

export type CouponResult<Data> = {
  isSuccess: boolean
  /** An empty record after a failure. */
  responseData: Data
  errorMessage?: string
  statusCode?: number
  screenName?: string
}

export type ClipResult = {isSuccess: boolean; errorMessage?: string; errorCode?: number}

export type QualifyingCoupons = {coupons: CouponRecord[]; productQualifies: boolean}

const success = <Data>(responseData: Data): CouponResult<Data> => ({
  isSuccess: true,
  responseData,
  errorMessage: '',
})

/**
 * The empty object is cast to the expected type, even where that is a list, as for the qualifying
 * products. Check `isSuccess` before using list methods on `responseData`.
 */
const failure = <Data>(errorMessage?: string): CouponResult<Data> => ({
  isSuccess: false,
  responseData: {} as Data,
  errorMessage,
})

/** Offers of the cash-back partner can be unclipped, others can't. */
const markPartnerOffers = (coupons: CouponRecord[]) =>
  entriesWith(coupons, 'id').map(coupon => ({...coupon, fromIBotta: coupon.offerGroup === 'IBOTTA'}))

/**
 * A missing status counts as 0, so an answer without one isn't treated as a server failure and
 * goes on to `firstErrorMessageOf`. A 503 gives an empty text.
 */
const quietMessageOf = (answer: ApiCallResult) =>
  (answer?.status ?? 0) >= STATUS_CODE.SERVER_ERROR ? '' : firstErrorMessageOf(answer)

/**
 * A missing list stays missing instead of becoming an empty one.
 */
const withPartnerOffers = (body: CouponListResponse): CouponListResponse => ({
  ...body,
  coupons: body.coupons && markPartnerOffers(body.coupons),
})

/** No alert: the lists show their own error view. */
export const normalizeCouponsResponse = (
  answer: ApiCallResult<CouponListResponse>,
): CouponResult<CouponListResponse> => ({
  ...(isSuccess(answer)
    ? success(withPartnerOffers(answer.data))
    : failure<CouponListResponse>(quietMessageOf(answer))),
  statusCode: answer?.status,
  screenName: 'searchPLP',
})

/** A response without coupons means that the coupon no longer exists. */
export const normalizeCouponDetailResponse = (
  answer: ApiCallResult<CouponListResponse>,
): CouponResult<CouponListResponse> => ({
  ...(isSuccess(answer) && answer.data.coupons
    ? success(withPartnerOffers(answer.data))
    : failure<CouponListResponse>(isSuccess(answer) ? '' : quietMessageOf(answer))),
  statusCode: answer?.status,
  screenName: 'couponDetail',
})

/**
 * After a success `errorCode` is 0. Otherwise it is the status of the answer, or undefined if
 * there is none.
 */
export const normalizeClipCouponResponse = (answer: ApiCallResult): ClipResult =>
  answer?.status === STATUS_CODE.SUCCESS_NO_CONTENT
    ? {isSuccess: true, errorMessage: '', errorCode: 0}
    : {isSuccess: false, errorMessage: quietMessageOf(answer), errorCode: answer?.status}

/** Shows an alert only if the shopper looks at the wallet. Elsewhere a failure leaves the stored one. */
export const normalizeCouponWalletResponse = (
  answer: ApiCallResult<CouponWalletResponse>,
  isShown = false,
): CouponResult<CouponWalletResponse> =>
  isSuccess(answer) ? success(answer.data) : failure((isShown ? refusalMessageOf : quietMessageOf)(answer))

/**
 * Here `isSuccess` says that the coupons could be read, not that the product qualifies: a 302
 * gives `isSuccess: true` with `productQualifies: false`.
 */
export const normalizeQualifyingCouponsResponse = (
  answer: ApiCallResult<{coupons?: CouponRecord[]}>,
): CouponResult<QualifyingCoupons> => {
  // A 302 response also contains coupons, for which the product doesn't qualify.
  const isAnswered =
    isSuccess(answer) ||
    answer?.status === STATUS_CODE.PARTIAL_CONTENT_SUCCESS ||
    answer?.status === STATUS_CODE.FOUND
  // Only a failure carries the status; after a success `statusCode` is missing.
  if (!isAnswered)
    return {...failure<QualifyingCoupons>(refusalMessageOf(answer)), statusCode: answer?.status}
  // By default, axios treats a status outside 200 to 299 as an error, whose body lies under
  // `response` and not in `data`.
  const body = answer.data ?? answer.response?.data
  return success({coupons: markPartnerOffers(body?.coupons ?? []), productQualifies: isSuccess(answer)})
}

/**
 * Products without a name are left out, so the list may be shorter than the one received. A
 * missing list becomes an empty one.
 */
export const normalizeQualifyingProductsResponse = (
  answer: ApiCallResult<ProductsResponse>,
): CouponResult<ProductRecord[]> =>
  isSuccess(answer) || answer?.status === STATUS_CODE.PARTIAL_CONTENT_SUCCESS
    ? success((answer.data?.products ?? []).filter(({name}) => name))
    : failure(refusalMessageOf(answer))

/**
 * The body isn't checked, so `qualifyingUpcs` may be missing even after a success.
 */
export const normalizeQualifyingUpcsResponse = (
  answer: ApiCallResult<{qualifyingUpcs?: string[]}>,
): CouponResult<{qualifyingUpcs?: string[]}> =>
  isSuccess(answer) ? success(answer.data) : failure(refusalMessageOf(answer))

/**
 * Unlike the other results here, this one holds its data in `apiResponse`, as unparsed text.
 */
export const normalizeBoostedCouponIdsContentResponse = normalizeContentResponse
