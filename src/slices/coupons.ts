import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {ClipResult, CouponResult, QualifyingCoupons} from '../normalize/coupons'
import type {ClipAction, CouponListResponse, CouponRecord} from '../types/coupon'
import type {ProductRecord} from '../types/product'
import {AVAILABLE, CLIP, CLIPPED} from '../utils/constants/coupons'
import {type ClipStates, initialState} from './couponsState'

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
  /** Absent when a step failed inside the app. */
  actionType?: ClipAction
  isCouponList?: boolean
  errorCode?: number
  couponId?: string
}

type ListSuccess = PayloadAction<CouponResult<CouponListResponse>>

const savingsOf = ({payload}: ListSuccess) => ({
  maxAvailableSavings: payload.responseData.maxAvailableSavings,
  expiredCouponCount: payload.responseData.expiredCouponCount,
  redeemedCouponCount: payload.responseData.redeemedCouponCount,
})

const countsOf = (action: ListSuccess) => ({
  totalCount: action.payload.responseData.totalCount,
  ...savingsOf(action),
})

const couponsOf = ({payload}: ListSuccess) => payload.responseData.coupons ?? []

const slice = createSlice({
  name: 'coupons',
  initialState,
  reducers: {
    getCouponsAPICall: state => ({
      ...state,
      totalCount: 0,
      loading: true,
      allLoading: true,
      expiringloader: true,
      associateExclusiveLoader: true,
      coupons: [],
      clippedCoupons: [],
      relatedCoupons: [],
      expiringSoonCoupons: [],
      associateExclusiveCoupons: [],
      clipCouponQueue: [],
      actionSuccessful: '' as const,
    }),
    getCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...countsOf(action),
      loading: false,
      coupons: couponsOf(action),
    }),
    /** The list of all coupons lives in the cache on the device. */
    getAllCouponsListAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...countsOf(action),
      allLoading: false,
    }),
    getClippedCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...savingsOf(action),
      loading: false,
      clippedCoupons: couponsOf(action),
      clippedCount: action.payload.responseData.totalCount ?? 0,
    }),
    getClippedExpiringCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...countsOf(action),
      loading: false,
      allLoading: false,
      expiringloader: false,
      clippedExpiringCoupons: couponsOf(action),
    }),
    getExpiredCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...countsOf(action),
      loading: false,
      expiringloader: false,
      expiredCoupons: couponsOf(action),
    }),
    getReedemedCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...countsOf(action),
      loading: false,
      reedemedCoupons: couponsOf(action),
    }),
    getRelatedCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      loading: false,
      allLoading: false,
      relatedCoupons: couponsOf(action),
    }),
    getExpiringSoonCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      loading: false,
      expiringloader: false,
      expiringSoonCoupons: couponsOf(action),
    }),
    getAssociateExclusiveCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      loading: false,
      associateExclusiveLoader: false,
      associateExclusiveCoupons: couponsOf(action),
    }),
    getCouponsAPIFailure: (state, {payload}: PayloadAction<{errorMessage?: string}>) => ({
      ...state,
      getCouponsError: payload.errorMessage,
      loading: false,
      allLoading: false,
      expiringloader: false,
      associateExclusiveLoader: false,
    }),
    getSimilarCouponsAPICall: state => state,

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
    /**
     * A coupon may also change on the web site or at the register, so an answer overrules a clip. Not where
     * the state has changed since `whenAsked`: that answer is older than the clip.
     */
    couponStatesAnswered: (
      state,
      {payload}: PayloadAction<{coupons: CouponRecord[]; whenAsked: ClipStates}>,
    ) => {
      for (const {id, state: answered} of payload.coupons) {
        const known = state.clipStates[id]
        if (answered && known && known === payload.whenAsked[id]) state.clipStates[id] = answered
      }
    },
    /** Only the first call after a clip changes the lists; every call counts. */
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

    getQualifyingProductsAPICall: state => ({
      ...state,
      loading: true,
      qualifyingProducts: [],
      qualifyingProductsError: [],
    }),
    getQualifyingProductsAPISuccess: (state, {payload}: PayloadAction<CouponResult<ProductRecord[]>>) => ({
      ...state,
      loading: false,
      qualifyingProducts: payload.responseData,
    }),
    getQualifyingProductsAPIFailure: (state, {payload}: PayloadAction<object>) => ({
      ...state,
      loading: false,
      qualifyingProductsError: payload,
    }),
    getQualifyingCouponsAPICall: state => ({
      ...state,
      loading: true,
      qualifyingCoupons: [],
      qualifyingCouponsError: null,
      doesProductQualify: false,
    }),
    getQualifyingCouponsAPISuccess: (state, {payload}: PayloadAction<CouponResult<QualifyingCoupons>>) => ({
      ...state,
      loading: false,
      qualifyingCoupons: payload.responseData.coupons,
      doesProductQualify: payload.responseData.productQualifies,
    }),
    getQualifyingCouponsAPIFailure: (state, {payload}: PayloadAction<object>) => ({
      ...state,
      loading: false,
      qualifyingCouponsError: payload,
      doesProductQualify: false,
    }),

    resetCouponErrors: state => ({...state, getCouponsError: null, clipCouponError: null}),
    resetCoupons: state => ({...state, coupons: []}),
    walletCouponSuccessApiCall: (state, {payload}: PayloadAction<boolean>) => ({
      ...state,
      walletAPISuccessfull: payload,
    }),
    resetProductQualifies: state => ({...state, doesProductQualify: false}),
  },
})

export const couponsReducer = slice.reducer
export const {
  getCouponsAPICall,
  getCouponsAPISuccess,
  getAllCouponsListAPISuccess,
  getClippedCouponsAPISuccess,
  getClippedExpiringCouponsAPISuccess,
  getExpiredCouponsAPISuccess,
  getReedemedCouponsAPISuccess,
  getRelatedCouponsAPISuccess,
  getExpiringSoonCouponsAPISuccess,
  getAssociateExclusiveCouponsAPISuccess,
  getCouponsAPIFailure,
  getSimilarCouponsAPICall,
  clipCouponAPICall,
  clipCouponAPISuccess,
  clipCouponAPIFailure,
  couponStatesAnswered,
  updateCoupons,
  resetPerformClipCoupons,
  getQualifyingProductsAPICall,
  getQualifyingProductsAPISuccess,
  getQualifyingProductsAPIFailure,
  getQualifyingCouponsAPICall,
  getQualifyingCouponsAPISuccess,
  getQualifyingCouponsAPIFailure,
  resetCouponErrors,
  resetCoupons,
  walletCouponSuccessApiCall,
  resetProductQualifies,
} = slice.actions
