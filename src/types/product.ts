import type {CouponRecord} from './coupon'
import type {StockStatus} from './store'

/** "INSTOCK" and "OUTOFSTOCK" mean the same as the forms with underscores. */
export type ProductStockStatus = 'IN_STOCK' | 'INSTOCK' | 'OUT_OF_STOCK' | 'OUTOFSTOCK' | 'IN_STORE_ONLY'

export type ProductPriceRecord = {
  currency?: string
  listPrice?: number
  /** Only while the product is on sale. */
  salePrice?: number
  displayPrice?: number
  strikePrice?: number
  /** Name of the message to show under the price. */
  subtext?: string
}

export type WeeklyDealRecord = {prePriceText?: string; priceText?: string; postPriceText?: string}

/** One list that holds a product. */
export type FavoriteListEntry = {
  favoriteId: string
  listName?: string
  /** Holds "default" for the default list. */
  category?: string[]
  updateTime?: string
}

export type ProductImage = {url?: string; titleText?: string}

export type ProductRecord = {
  id: string
  name?: string
  description?: string
  brand?: string
  upc?: string
  price?: ProductPriceRecord
  stockStatus?: ProductStockStatus
  badge?: string[]
  badges?: string[]
  rating?: {averageRating?: number; numberOfReviews?: number}
  images?: ProductImage[]
  productCoupons?: {coupons?: CouponRecord[]}[]
  weeklyDeals?: WeeklyDealRecord[]
  snapEligible?: boolean
  fromOcc?: boolean
  /** Sponsored products only. */
  adId?: string
  /** Signed-in shoppers only: the lists that hold the product, and the one that the heart adds to. */
  favorites?: FavoriteListEntry[]
  primaryFavoriteId?: string
  /** Set instead of the other fields if the service doesn't know the product. */
  message?: string
}

export type SponsoredProductRecord = ProductRecord & {adId: string}

export type ProductSpecification = {label?: string; value?: string; order?: number}

export type ProductInventory = {
  storeId?: string
  isStoreBopis?: boolean
  items?: {
    isProductBopis?: boolean
    deliveryOptions?: {storePickup?: {bopisStockStatus?: StockStatus}}
  }[]
}

export type ProductDetailRecord = ProductRecord & {
  longDescription?: string
  parentL1Category?: string
  specifications?: ProductSpecification[]
  inventory?: ProductInventory
}

export type RefinementRecord = {
  label?: string
  /** The URL of the search with this option. */
  url?: string
  selected?: boolean
  multiSelect?: boolean
  childRefinements?: RefinementRecord[]
}

export type AvailableFilterRecord = {refinementName: string; refinements?: RefinementRecord[]}

export type ProductListResponse = {
  products?: ProductRecord[]
  /** Number of products on all pages. */
  count?: number
  filters?: AvailableFilterRecord[]
}

export type ProductsResponse = {products?: ProductRecord[]}
export type RecommendationsResponse = ProductsResponse & {recommendationToken?: string}
export type SponsoredProductsResponse = {sponsoredProducts?: SponsoredProductRecord[]}

/** The request for one page of a product list or search. The fields become query parameters in this order. */
export type SearchPlpPayload = {
  page?: number
  pageSize?: number
  sortBy?: string | null
  /** If it is set but empty, the configured dimension is used. */
  dimension?: string | null
  keyword?: string | null
  brand?: string
  storeId?: string
  cid?: string
  /** Sent as a header, never in the URL. */
  shopperToken?: string
}

export type ReviewRecord = {
  id: string
  rating?: number
  title?: string
  userNickname?: string
  submissionTime?: string
  reviewText?: string
  recommended?: boolean
  quality?: number
  value?: number
  photos?: {images?: {NORMAL?: string}}[]
  sourceClient?: string
  feedback?: {totalPositiveFeedbackCount?: number; totalNegativeFeedbackCount?: number}
  syndicationSource?: {logoImageUrl?: string; sourceName?: string}
  clientResponses?: {
    sourceClientName?: string
    responseDate?: string
    department?: string
    responseText?: string
  }[]
}

export type ReviewStatistics = {
  ratingDistribution: {ratingValue: number; count: number}[]
  recommendedCount: number
  averageOverallRating: number
  totalReviewCount: number
  overallRatingRange: number
}

export type ReviewListingRequest = {
  productId: string
  sort?: string
  /** Index of the page's first review. */
  offset?: number
  size?: number
  keyword?: string
  rating?: string
}

export type ReviewListingResponse = {
  reviews?: ReviewRecord[]
  reviewStatistics?: Partial<ReviewStatistics>
  totalResults?: number
}

export type ReviewFeedbackRequest = {
  productId: string
  reviewId: string
  feedbackType: 'HELPFULNESS' | 'REPORT'
  vote: 'POSITIVE' | 'NEGATIVE' | 'INAPPROPRIATE'
}
