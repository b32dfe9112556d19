import type {CouponWalletRecord} from './user'

export type CouponState = 'AVAILABLE' | 'CLIPPED' | 'EXPIRED' | 'REDEEMED'
export type ClipAction = 'CLIP' | 'UNCLIP'

export type CouponRecord = {
  id: string
  offer?: string
  offerValue?: number
  offerType?: string
  /** "IBOTTA" marks an offer of the cash-back partner. */
  offerGroup?: string
  /** Required for every clip and unclip. A coupon without it can't be clipped. */
  selectionToken?: string
  brand?: string
  productName?: string
  description?: string
  couponDesc?: string
  imageUrl?: string
  expirationDate?: string
  redeemedDate?: string
  state?: CouponState
  badges?: string[]
  categories?: string[]
  terms?: string
  clipped?: boolean
  /** Added by the normalizer: whether the offer comes from the cash-back partner. */
  fromIBotta?: boolean
}

export type CouponListResponse = {
  coupons?: CouponRecord[]
  totalCount?: number
  maxAvailableSavings?: number
  expiredCouponCount?: number
  redeemedCouponCount?: number
}

export type CouponWalletResponse = {couponWallet?: CouponWalletRecord}

/** The query parameters of coupon lists. */
export type CouponQuery = {
  associateExclusive?: boolean
  ids?: readonly (string | number)[] | string
  upc?: string
  upcs?: readonly string[] | string
  states?: readonly string[]
  keyword?: string
  category?: string
  sortBy?: string
  size?: number
  cid?: string
  offerGroup?: string
  expiringSoon?: boolean
  unclippedOnly?: boolean
  boostIds?: readonly number[] | string
}

export type ClipRequestBody = {cid: string; action: ClipAction; selectionToken: string}
