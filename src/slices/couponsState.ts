import type {ClipAction, CouponRecord, CouponState} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'
import type {Answers} from './latestAnswers'

/**
 * Written but never read: `allLoading`, `expiringloader`, `associateExclusiveLoader`, `clippedExpiringCoupons`,
 * `expiringSoonCoupons`, `associateExclusiveCoupons`, `clippedCouponIndex`, `clipCouponApiSuccess`,
 * `clippedCouponInProgressList`, `totalCount`, `maxAvailableSavings`, `expiredCouponCount`, `redeemedCouponCount`,
 * `walletAPISuccessfull`. Read only to calculate their next values: `relatedCoupons`, `clipCouponQueue`,
 * `clippedCount`.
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
  /** The list indexes of the coupons with a pending clip or unclip. */
  clipCouponQueue: number[]
  /** The ids of the coupons with a pending clip or unclip. */
  pendingClipIds: string[]
  /** The latest known state of each coupon. Loaded coupon records may be older. */
  clipStates: Answers<CouponState>
  getCouponsError?: string | null
  clipCouponError?: string | null
  couponClippedId: string | null
  clippedCouponIndex: number
  /** Whether the lists already include the current clip. */
  justUpdated: boolean
  actionSuccessful: ClipAction | ''
  clipCouponApiSuccess: boolean
  clipCouponApiFailure: boolean
  errorCode?: number
  sourceName?: string
  isCouponList?: boolean
  isRelatedCouponClipped: boolean
  isSimilarCouponClipped: boolean
  /** The ids of the pending clips, each after a comma. */
  clippedCouponInProgressList: string
  totalCount?: number
  clippedCount: number
  maxAvailableSavings?: number
  expiredCouponCount?: number
  redeemedCouponCount?: number
  qualifyingProducts: ProductRecord[]
  /** The codes of all products that the coupon covers. `qualifyingProducts` contains only one page of them. */
  qualifyingUpcs: string[]
  /** An empty array means no error. An error always has fields. */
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
