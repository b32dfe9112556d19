/*
 * Takes a clip or unclip from request to response. The start puts the coupon's id and list index
 * into two pending collections, and the success or failure takes them out again. `updateCoupons`
 * then brings the lists up to date, and `justUpdated` holds back repeated updates until the start
 * of another request clears it. `couponStatesAnswered` works apart from this path: it records
 * coupon states in `clipStates` by changing the Immer draft, while the other reducers return a new
 * object.
 */
import type {PayloadAction, SliceCaseReducers} from '@reduxjs/toolkit'
import type {ClipResult} from '@/normalize/coupons'
import type {ClipAction, CouponRecord} from '@/types/coupon'
import type {CouponsState} from './couponsState'
import {keepLatest} from './latestAnswers'

export type ClipSuccessPayload = {
  /** The coupon's id. */
  clippedCoupon: string
  /**
   * Must equal the index given to `clipCouponAPICall`, or the entry stays in `clipCouponQueue`.
   */
  couponIndex: number
  isRelatedCouponClipped: boolean
  isSimilarCouponClipped: boolean
  actionType: ClipAction
  isCouponList?: boolean
  expiringSoonBadge?: string
  sourceName?: string
  couponCategories?: string[]
  coupon?: CouponRecord | CouponRecord[]
}

export type ClipFailurePayload = {
  error: Partial<ClipResult>
  couponIndex: number
  /** Undefined if the error happened in the app. */
  actionType?: ClipAction
  isCouponList?: boolean
  errorCode?: number
  couponId?: string
}

/** The reducers of the coupons slice for clipping and unclipping, from the request to the response. */
export const clipReducers = {
  clipCouponAPICall: (state, {payload}: PayloadAction<{couponId: string; couponIndex: number}>) => ({
    ...state,
    clipCouponQueue: [...state.clipCouponQueue, payload.couponIndex],
    pendingClipIds: [...state.pendingClipIds, payload.couponId],
    couponClippedId: null,
    clipCouponLoading: true,
    isRelatedCouponClipped: false,
    isSimilarCouponClipped: false,
    justUpdated: false,
    clipCouponApiSuccess: false,
    clipCouponApiFailure: false,
  }),
  // The filters remove by value, so duplicates go together: a queue of [3, 5, 3] becomes [5] after
  // an answer for index 3. A single `coupon` becomes a list of one, an array stays a flat list,
  // and a missing one empties `coupons`.
  clipCouponAPISuccess: (state, {payload}: PayloadAction<ClipSuccessPayload>) => ({
    ...state,
    clipCouponQueue: state.clipCouponQueue.filter(index => index !== payload.couponIndex),
    pendingClipIds: state.pendingClipIds.filter(id => id !== payload.clippedCoupon),
    couponClippedId: payload.clippedCoupon,
    clippedCouponIndex: payload.couponIndex,
    clipCouponLoading: false,
    clipCouponApiSuccess: true,
    clipCouponApiFailure: false,
    actionSuccessful: payload.actionType,
    isRelatedCouponClipped: payload.isRelatedCouponClipped,
    isSimilarCouponClipped: payload.isSimilarCouponClipped,
    sourceName: payload.sourceName,
    isCouponList: payload.isCouponList,
    coupons: payload.coupon ? [payload.coupon].flat() : [],
  }),
  // The stored code and text both come from `payload.error`, not from the payload's own
  // `errorCode`. Without a `couponId` the filter matches nothing, and `pendingClipIds` keeps its
  // entries.
  clipCouponAPIFailure: (state, {payload}: PayloadAction<ClipFailurePayload>) => ({
    ...state,
    clipCouponError: payload.error.errorMessage,
    pendingClipIds: state.pendingClipIds.filter(id => id !== payload.couponId),
    clipCouponQueue: state.clipCouponQueue.filter(index => index !== payload.couponIndex),
    clipCouponLoading: false,
    clipCouponApiSuccess: false,
    clipCouponApiFailure: true,
    errorCode: payload.error.errorCode,
  }),
  /** After every response that contains coupons, and every clip and unclip. */
  couponStatesAnswered: (
    {clipStates},
    {payload}: PayloadAction<{coupons: Required<Pick<CouponRecord, 'id' | 'state'>>[]; number: number}>,
  ) => {
    // The coupons of one response share its number, so they count as equally recent.
    for (const {id, state} of payload.coupons)
      keepLatest(clipStates, id, {value: state, number: payload.number})
  },
  /** Only the first call after a clip updates the lists, but every call increases `clippedCount`. */
  updateCoupons: (
    state,
    {
      payload,
    }: PayloadAction<{
      /**
       * Replaces `qualifyingCoupons` too. An omitted list keeps its current value, while an empty
       * array clears it.
       */
      coupons?: CouponRecord[]
      relatedCoupons?: CouponRecord[]
      clippedCoupons?: CouponRecord[]
    }>,
  ) => ({
    ...state,
    ...(!state.justUpdated && {
      coupons: payload.coupons ?? state.coupons,
      qualifyingCoupons: payload.coupons ?? state.qualifyingCoupons,
      relatedCoupons: payload.relatedCoupons ?? state.relatedCoupons,
      clippedCoupons: payload.clippedCoupons ?? state.clippedCoupons,
    }),
    clippedCount: state.clippedCount + 1,
    couponClippedId: null,
    justUpdated: true,
  }),
  // The payload replaces the whole text, so pass the complete value and not only an addition. The
  // failure flag and the pending collections stay as they are.
  resetPerformClipCoupons: (state, {payload}: PayloadAction<string>) => ({
    ...state,
    clipCouponApiSuccess: false,
    clippedCouponInProgressList: payload,
  }),
} satisfies SliceCaseReducers<CouponsState>
