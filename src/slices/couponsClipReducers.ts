import type {PayloadAction, SliceCaseReducers} from '@reduxjs/toolkit'
import type {ClipResult} from '@/normalize/coupons'
import type {ClipAction, CouponRecord} from '@/types/coupon'
import {AVAILABLE, CLIP, CLIPPED} from '@/utils/constants/coupons'
import type {CouponsState} from './couponsState'

export type ClipSuccessPayload = {
  /** The coupon's id. */
  clippedCoupon: string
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
  clipCouponAPICall: (
    state,
    {payload}: PayloadAction<{couponId: string; couponIndex: number; actionType: ClipAction}>,
  ) => ({
    ...state,
    // The response may get lost although the server has clipped the coupon. Then later responses correct this state.
    clipStates: {[payload.couponId]: payload.actionType === CLIP ? AVAILABLE : CLIPPED, ...state.clipStates},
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
  clipCouponAPISuccess: (state, {payload}: PayloadAction<ClipSuccessPayload>) => ({
    ...state,
    clipCouponQueue: state.clipCouponQueue.filter(index => index !== payload.couponIndex),
    pendingClipIds: state.pendingClipIds.filter(id => id !== payload.clippedCoupon),
    clipStates: {
      ...state.clipStates,
      [payload.clippedCoupon]: payload.actionType === CLIP ? CLIPPED : AVAILABLE,
    },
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
  /** Updates coupons that were loaded after their last clip or unclip. */
  couponStatesAnswered: (state, {payload}: PayloadAction<Pick<CouponRecord, 'id' | 'state'>[]>) => {
    for (const {id, state: answered} of payload) state.clipStates[id] = answered
  },
  /** Only the first call after a clip updates the lists, but every call increases `clippedCount`. */
  updateCoupons: (
    state,
    {
      payload,
    }: PayloadAction<{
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
  resetPerformClipCoupons: (state, {payload}: PayloadAction<string>) => ({
    ...state,
    clipCouponApiSuccess: false,
    clippedCouponInProgressList: payload,
  }),
} satisfies SliceCaseReducers<CouponsState>
