import type {AssociateIdCheckResult} from '../normalize/signUp'
import type {BannerAdInteraction, BannerAdRequest} from '../types/bannerAd'
import type {ClipAction, CouponQuery, CouponRecord} from '../types/coupon'

// What the dispatchers add to, or send in place of, the records that the calls themselves take.

/** The callback gets the result of the request; it is never sent. */
export type WithCallback<Payload = unknown> = Payload & {
  // biome-ignore lint/suspicious/noExplicitAny: each dispatcher knows the result of its own request
  callback?: (result: any) => unknown
}

export type AssociateIdCheckRequest = {
  lastName: string
  iamAssociateCode: string
  callback?: (result: AssociateIdCheckResult) => unknown
}

export type CouponListRequest = WithCallback<CouponQuery> & {
  /** The list on the device that the answer fills. */
  couponListType?: string
  showAds?: boolean
  showRelated?: boolean
  categoryName?: string
  /** The opened coupon of a list of related ones. */
  id?: string
  /** Taken from the stored credentials instead. */
  shopperToken?: string
}

export type ClipCouponRequest = {
  id?: string
  selectionToken?: string
  actionType: ClipAction
  couponIndex: number
  couponListType?: string
  isCouponList?: boolean
  clipRelatedCoupon?: boolean
  clipSimilarCoupon?: boolean
  expiringSoonBadge?: string
  sourceName?: string
  couponCategories?: string[]
  coupon?: CouponRecord | CouponRecord[]
  shopperToken?: string
}

export type QualifyingProductsRequest = {
  id?: string
  offerGroup?: string
  cid?: string
  includeCoupons?: boolean
  /** The number of a later page of the products that the first request found. */
  offset?: number
}

export type BannerAdsPayload = WithCallback<BannerAdRequest> & {navigation?: unknown}

export type BannerAdInteractionPayload = BannerAdInteraction & {
  /** The sender reports its own analytics. */
  blockAnalytics?: boolean
}

export type FavoriteProductRequest = {
  productId: string
  productIndex?: number
  addToLists: string[]
  removeFromLists: string[]
}
