/*
 * Keeps the coupon lists, their totals, the loading flags and the products and coupons that
 * qualify for each other. One call starts the coupon lists together: it empties several and raises
 * four flags. Each list has its own success, which stores its coupons and lowers the flags that
 * belong to it, while a single failure lowers all four. The reducers for clipping come from
 * another module but work on the same state, so a field changed here may matter there too.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {CouponResult, QualifyingCoupons} from '@/normalize/coupons'
import type {CouponListResponse} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'
import {clipReducers} from './couponsClipReducers'
import {initialState} from './couponsState'

type ListSuccess = PayloadAction<CouponResult<CouponListResponse>>

/**
 * Kept apart from the total, because the clipped list reports the savings but has its own counter.
 */
const savingsOf = ({payload}: ListSuccess) => ({
  maxAvailableSavings: payload.responseData.maxAvailableSavings,
  expiredCouponCount: payload.responseData.expiredCouponCount,
  redeemedCouponCount: payload.responseData.redeemedCouponCount,
})

const countsOf = (action: ListSuccess) => ({
  totalCount: action.payload.responseData.totalCount,
  ...savingsOf(action),
})

/**
 * A response without a list gives an empty one, so the stored lists stay arrays.
 */
const couponsOf = ({payload}: ListSuccess) => payload.responseData.coupons ?? []

const slice = createSlice({
  name: 'coupons',
  initialState,
  reducers: {
    // Raises the four flags together, since the lists load side by side. The expired, redeemed and
    // clipped expiring coupons aren't emptied and stay until their own success replaces them.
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
    // Lowers only the general flag; allLoading and the two flags for special lists wait for their
    // own answers.
    getCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...countsOf(action),
      loading: false,
      coupons: couponsOf(action),
    }),
    /** The list itself is cached in `LocalStorage`. */
    getAllCouponsListAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...countsOf(action),
      allLoading: false,
    }),
    // The total goes to clippedCount and leaves totalCount alone. With 300 coupons of which 12 are
    // clipped, the two fields hold 300 and 12, whichever answer comes last.
    getClippedCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...savingsOf(action),
      loading: false,
      clippedCoupons: couponsOf(action),
      clippedCount: action.payload.responseData.totalCount ?? 0,
    }),
    // Writes totalCount too, so after this answer it counts the clipped coupons about to expire.
    getClippedExpiringCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      ...countsOf(action),
      loading: false,
      allLoading: false,
      expiringloader: false,
      clippedExpiringCoupons: couponsOf(action),
    }),
    // Overwrites totalCount as well; the total belongs to whichever of these lists answered last.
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
    // Stores no totals, so the counts of the main list remain valid beside the related coupons.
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
    // Has its own flag, so this section can finish loading before or after the others.
    getAssociateExclusiveCouponsAPISuccess: (state, action: ListSuccess) => ({
      ...state,
      loading: false,
      associateExclusiveLoader: false,
      associateExclusiveCoupons: couponsOf(action),
    }),
    // The payload doesn't say which list failed, so every loading flag is lowered; otherwise one
    // of them could stay up for good. Lists that have already arrived are kept.
    getCouponsAPIFailure: (state, {payload}: PayloadAction<{errorMessage?: string}>) => ({
      ...state,
      getCouponsError: payload.errorMessage,
      loading: false,
      allLoading: false,
      expiringloader: false,
      associateExclusiveLoader: false,
    }),
    // Changes nothing in the state, but having the key here creates the action that can be
    // dispatched.
    getSimilarCouponsAPICall: state => state,

    ...clipReducers,

    // The product codes in qualifyingUpcs stay from the previous answer until the next success
    // replaces them.
    getQualifyingProductsAPICall: state => ({
      ...state,
      loading: true,
      qualifyingProducts: [],
      qualifyingProductsError: [],
    }),
    // Products and codes come from the same answer and are stored together, so they match each
    // other.
    getQualifyingProductsAPISuccess: (
      state,
      {payload}: PayloadAction<{responseData: ProductRecord[]; upcs: string[]}>,
    ) => ({
      ...state,
      loading: false,
      qualifyingProducts: payload.responseData,
      qualifyingUpcs: payload.upcs,
    }),
    getQualifyingProductsAPIFailure: (state, {payload}: PayloadAction<object>) => ({
      ...state,
      loading: false,
      qualifyingProductsError: payload,
    }),
    // Takes back the earlier verdict at once, so that a product isn't shown as qualifying on the
    // strength of the one before it.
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
    // Stores the whole payload as the error, whereas a failed coupon list stores only its message.
    getQualifyingCouponsAPIFailure: (state, {payload}: PayloadAction<object>) => ({
      ...state,
      loading: false,
      qualifyingCouponsError: payload,
      doesProductQualify: false,
    }),

    // Starting a new load doesn't clear getCouponsError, so this is needed to remove an old
    // message.
    resetCouponErrors: state => ({...state, getCouponsError: null, clipCouponError: null}),
    // Empties the main list only; its totals and flags keep their values.
    resetCoupons: state => ({...state, coupons: []}),
    walletCouponSuccessApiCall: (state, {payload}: PayloadAction<boolean>) => ({
      ...state,
      walletAPISuccessfull: payload,
    }),
    resetProductQualifies: state => ({...state, doesProductQualify: false}),
  },
})

export const couponsReducer = slice.reducer
/**
 * The actions from clipCouponAPICall to resetPerformClipCoupons belong to the reducers spread in
 * from clipReducers. Renaming one there also means changing it here.
 */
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
