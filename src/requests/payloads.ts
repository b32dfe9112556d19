import type {ProductsByUpcRequest} from '@/api/search'
import type {StoreSearchRequest} from '@/api/stores'
import type {normalizeBannerAdsResponse} from '@/normalize/bannerAds'
import type {CategoryResult, normalizePlpCategoryResponse} from '@/normalize/categories'
import type {
  CouponResult,
  normalizeBoostedCouponIdsContentResponse,
  normalizeCouponDetailResponse,
} from '@/normalize/coupons'
import type {normalizeScanProductCarousalResponse} from '@/normalize/products'
import type {AssociateIdCheckResult} from '@/normalize/signUp'
import type {normalizeStoreDetailsResponse, StoreSearchResult} from '@/normalize/stores'
import type {BannerAdInteraction, BannerAdRequest} from '@/types/bannerAd'
import type {CategoryRecord} from '@/types/category'
import type {ClipAction, CouponListResponse, CouponQuery, CouponRecord} from '@/types/coupon'
import type {CouponListEntry} from '@/utils/couponStorage'

// Payloads that differ from the parameters of their API functions.

/** The callback receives the result of the request. It is not sent to the server. */
export type WithCallback<Payload, Result> = Payload & {callback?: (result: Result) => unknown}

export type AssociateIdCheckRequest = {
  lastName: string
  iamAssociateCode: string
  callback?: (result: AssociateIdCheckResult) => unknown
}

type CouponListQuery = CouponQuery & {
  /** The locally stored list that the response is saved to. */
  couponListType?: string
  showAds?: boolean
  showRelated?: boolean
  /** Receives the list from this request, including its ads. */
  onList?: (entries: CouponListEntry[]) => void
  categoryName?: string
  /** The coupon whose related coupons are requested. */
  id?: string
  /** Ignored: the token comes from the stored credentials. */
  shopperToken?: string
}

export type CouponListRequest = WithCallback<CouponListQuery, CouponResult<CouponListResponse>>

export type SimilarCouponsRequest = WithCallback<
  CouponListQuery & {parentCouponId: string},
  {parentCouponId: string; similarCoupons: CouponRecord[]; data: boolean}
>

export type CouponWalletRequest = {
  cid: string
  /** For the screen that shows the wallet: a failure shows an alert. */
  isShown?: boolean
}

export type CouponDetailRequest = WithCallback<
  {couponId: string; shopperToken?: string},
  ReturnType<typeof normalizeCouponDetailResponse>
>

export type BoostedCouponsRequest = WithCallback<
  object,
  ReturnType<typeof normalizeBoostedCouponIdsContentResponse>
>

/** The callback also receives an error that was thrown. */
export type StoreSearchPayload = WithCallback<StoreSearchRequest, StoreSearchResult | Error>

export type StoreDetailsRequest = WithCallback<
  {storeId: string},
  ReturnType<typeof normalizeStoreDetailsResponse>['apiResponse']
>

export type PlpCategoryRequest = WithCallback<
  {categoryId: string; channel: string},
  ReturnType<typeof normalizePlpCategoryResponse>
>

export type TopCategoriesRequest = WithCallback<{categoryIds: string}, CategoryResult<CategoryRecord[]>>

export type ProductsByUpcPayload = WithCallback<
  ProductsByUpcRequest,
  ReturnType<typeof normalizeScanProductCarousalResponse>
>

export type ClipCouponRequest = {
  id?: string
  offerValue?: number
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
  /** For later pages: the page number, and the product codes found by the first request. */
  offset?: number
  upcs?: string[]
}

export type BannerAdsPayload = WithCallback<
  BannerAdRequest,
  ReturnType<typeof normalizeBannerAdsResponse>
> & {navigation?: unknown}

export type BannerAdInteractionPayload = BannerAdInteraction & {
  /** Set when the caller sends its own analytics events. */
  blockAnalytics?: boolean
}

export type FavoriteProductRequest = {
  productId: string
  productIndex?: number
  addToLists: string[]
  removeFromLists: string[]
}
