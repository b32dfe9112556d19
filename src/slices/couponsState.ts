import type {ClipAction, CouponRecord, CouponState} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'

export type ClipStates = Record<string, CouponState | undefined>

/**
 * Written but never read: `allLoading`, `expiringloader`, `associateExclusiveLoader`, `clippedExpiringCoupons`,
 * `expiringSoonCoupons`, `associateExclusiveCoupons`, `clippedCouponIndex`, `clipCouponApiSuccess`,
 * `clippedCouponInProgressList`, `totalCount`, `maxAvailableSavings`, `expiredCouponCount`, `redeemedCouponCount`,
 * `walletAPISuccessfull`. Read only for their own next value: `relatedCoupons`, `clipCouponQueue`, `clippedCount`.
 */
export type CouponsState = {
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
  /** The codes of all products that the coupon covers; `qualifyingProducts` are one page of them. */
  qualifyingUpcs: string[]
  /** An empty list stands for no error; an error always has fields of its own. */
  qualifyingProductsError: object
  qualifyingCoupons: CouponRecord[]
  qualifyingCouponsError: object | null
  doesProductQualify: boolean
  walletAPISuccessfull: boolean
}

export const initialState: CouponsState = {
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
  qualifyingUpcs: [],
  qualifyingProductsError: [],
  qualifyingCoupons: [],
  qualifyingCouponsError: null,
  doesProductQualify: false,
  walletAPISuccessfull: false,
}
