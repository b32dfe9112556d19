import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {ClipResult, CouponResult, QualifyingCoupons} from '../normalize/coupons'
import type {ClipAction, CouponListResponse, CouponRecord, CouponState} from '../types/coupon'
import type {ProductRecord} from '../types/product'
import {AVAILABLE, CLIP, CLIPPED} from '../utils/constants/coupons'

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

export type ClipStates = Record<string, CouponState | undefined>

type CouponsState = {
  loading: boolean
  allLoading: boolean
  expiringloader: boolean
  associateExclusiveLoader: boolean
  /** One flag for all clips and unclips. */
  clipCouponLoading: boolean
  coupons: CouponRecord[]
  clippedCoupons: CouponRecord[]
  expiredCoupons: CouponRecord[]
  reedemedCoupons: CouponRecord[]
  relatedCoupons: CouponRecord[]
  clippedExpiringCoupons: CouponRecord[]
  expiringSoonCoupons: CouponRecord[]
  associateExclusiveCoupons: CouponRecord[]
  /** The list positions of the clips and unclips on their way. */
  clipCouponQueue: number[]
  /** The ids of the coupons whose clip or unclip is on its way. */
  pendingClipIds: string[]
  /** By id, the state of every coupon that was clipped or unclipped in this run. Records lag behind it. */
  clipStates: ClipStates
  getCouponsError?: string | null
  clipCouponError?: string | null
  couponClippedId: string | null
  clippedCouponIndex: number
  /** The lists have taken in the current clip. */
  justUpdated: boolean
  actionSuccessful: ClipAction | ''
  clipCouponApiSuccess: boolean
  clipCouponApiFailure: boolean
  errorCode?: number
  sourceName?: string
  isCouponList?: boolean
  isRelatedCouponClipped: boolean
  isSimilarCouponClipped: boolean
  /** A comma and the id for each clip in progress. */
  clippedCouponInProgressList: string
  totalCount?: number
  clippedCount: number
  maxAvailableSavings?: number
  expiredCouponCount?: number
  redeemedCouponCount?: number
  qualifyingProducts: ProductRecord[]
  /** An empty list stands for no error; an error always has fields of its own. */
  qualifyingProductsError: object
  qualifyingCoupons: CouponRecord[]
  qualifyingCouponsError: object | null
  doesProductQualify: boolean
  walletAPISuccessfull: boolean
}

const initialState: CouponsState = {
  loading: false,
  allLoading: false,
  expiringloader: false,
  associateExclusiveLoader: false,
  clipCouponLoading: false,
  coupons: [],
  clippedCoupons: [],
  expiredCoupons: [],
  reedemedCoupons: [],
  relatedCoupons: [],
  clippedExpiringCoupons: [],
  expiringSoonCoupons: [],
  associateExclusiveCoupons: [],
  clipCouponQueue: [],
  pendingClipIds: [],
  clipStates: {},
  getCouponsError: null,
  clipCouponError: null,
  couponClippedId: null,
  clippedCouponIndex: -1,
  justUpdated: false,
  actionSuccessful: '',
  clipCouponApiSuccess: false,
  clipCouponApiFailure: false,
  errorCode: 0,
  sourceName: undefined,
  isCouponList: false,
  isRelatedCouponClipped: false,
  isSimilarCouponClipped: false,
  clippedCouponInProgressList: '',
  totalCount: 0,
  clippedCount: 0,
  maxAvailableSavings: 0,
  expiredCouponCount: 0,
  redeemedCouponCount: 0,
  qualifyingProducts: [],
  qualifyingProductsError: [],
  qualifyingCoupons: [],
  qualifyingCouponsError: null,
  doesProductQualify: false,
  walletAPISuccessfull: false,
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
