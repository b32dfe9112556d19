/*
 * Reads coupons, the coupon wallet and qualifying products, and clips or unclips a coupon.
 * Requests are turned into a query by `couponParams` and into headers by `couponHeaders`, which is
 * also how the shopper token gets in. Several calls resolve without sending anything if their
 * input is missing, so a caller must tell that empty result from a response.
 */
import {
  CLIP_COUPON,
  GET_COUPON_DETAILS,
  GET_COUPON_WALLET,
  GET_COUPONS_LIST,
  GET_COUPONS_LIST_BY_IDS,
  GET_QUALIFYING_COUPONS_ENDPOINT,
  GET_UPCS_ENDPOINT,
} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import type {
  ClipAction,
  CouponListResponse,
  CouponQuery,
  CouponRecord,
  CouponWalletResponse,
} from '@/types/coupon'
import {clipUnclipRequestBody, couponHeaders, couponParams} from '@/utils/couponStorage'
import {traced} from './traced'

const repository = new AppRepository()

type WithToken = {shopperToken?: string}

/**
 * Without a search the result is undefined and nothing is sent.
 */
export const getCoupons = async (search?: CouponQuery & WithToken) =>
  search &&
  repository.getResponse<CouponListResponse>(GET_COUPONS_LIST(couponParams(search)), couponHeaders(search))

export const getCouponsByIds = async (
  search?: CouponQuery & WithToken & {couponIds: readonly (string | number)[] | string},
) => {
  // The decision to send depends on this result and not on `search` itself; an empty query is
  // returned as it is.
  const query = couponParams(search)
  return (
    query && repository.getResponse<CouponListResponse>(GET_COUPONS_LIST_BY_IDS(query), couponHeaders(search))
  )
}

export const getCouponDetails = async (coupon?: WithToken & {couponId?: string}) => {
  const query = couponParams(coupon, false)
  return query && repository.getResponse<CouponListResponse>(GET_COUPON_DETAILS(query), couponHeaders(coupon))
}

/** Traced under the same name as the request for the boosted ids. */
export const getCouponWallet = async (shopper: WithToken & {cid?: string}) =>
  traced('getBoostedCouponIds', () =>
    repository.getResponse<CouponWalletResponse>(GET_COUPON_WALLET(shopper.cid), couponHeaders(shopper)),
  )

/** Sends nothing for a guest or without the coupon's selection token. */
export const clipCoupon = async (
  couponId: string,
  shopperToken: string | undefined,
  selectionToken: string,
  actionType: ClipAction,
) => {
  const url = CLIP_COUPON(couponId)
  const body = clipUnclipRequestBody({selectionToken, actionType})
  // The caller passes no customer id. It comes with the body, so a guest can be recognised only
  // after the body is built.
  if (!url || !body.cid || body.cid === 'guest' || !body.selectionToken) return undefined
  // The action is part of the trace name, so each action type is timed under its own name.
  return traced(`${actionType}_CouponApiCall`, () =>
    repository.putRequest(url, body, couponHeaders({shopperToken})),
  )
}

/**
 * The headers are built without a shopper token, unlike those of the other coupon requests here.
 */
export const fetchQualifyingProducts = async (coupon?: CouponQuery & {id: string}) => {
  const query = couponParams(coupon)
  return (
    query && repository.getResponse<{qualifyingUpcs?: string[]}>(GET_UPCS_ENDPOINT(query), couponHeaders())
  )
}

/** A 302 response also contains coupons, for a product that doesn't qualify. */
export const getQualifyingCoupons = async (upc: string, couponId: string, shopperToken?: string) =>
  repository.getResponse<{coupons?: CouponRecord[]}>(
    GET_QUALIFYING_COUPONS_ENDPOINT({upc, couponId, cid: couponParams({})?.cid}),
    couponHeaders({shopperToken}),
  )
