/*
 * Converts product answers into records for product lists and recommendations, plain lists for
 * branded and sponsored products, and tiles for the carousel after a scan. Most functions leave
 * the handling of success and failure to the shared helpers. The search list and the carousel
 * decide it here, the first to stay without an alert and the second to accept partial content.
 */
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {
  ProductListResponse,
  ProductRecord,
  ProductsResponse,
  RecommendationsResponse,
  SponsoredProductRecord,
  SponsoredProductsResponse,
} from '@/types/product'
import {saveRecommendationToken} from '@/utils/couponStorage'
import {
  alertServerFailure,
  failed,
  firstErrorMessageOf,
  isSuccess,
  type ListResult,
  type NormalizedResult,
  normalizeListResponse,
  normalizeRecordResponse,
  succeeded,
} from './result'

export const normalizeProductListResponse = (answer: ApiCallResult<ProductsResponse>) =>
  normalizeRecordResponse(answer)

export const normalizeDayPartProductsResponse = (answer: ApiCallResult<ProductsResponse>) =>
  normalizeRecordResponse(answer)

/** No alert: the list shows its own error view. */
export const normalizePlpSearchProductsResponse = (
  answer: ApiCallResult<ProductListResponse>,
): NormalizedResult<ProductListResponse> => ({
  ...(isSuccess(answer) ? succeeded(answer.data) : failed<ProductListResponse>(firstErrorMessageOf(answer))),
  statusCode: answer?.status,
  screenName: 'searchPLP',
})

export const normalizeProductRecommendationsResponse = (answer: ApiCallResult<RecommendationsResponse>) => {
  // The token is stored as a side effect and only if there is one, so a response without it leaves
  // the stored token in place.
  if (isSuccess(answer) && answer.data.recommendationToken) {
    saveRecommendationToken(answer.data.recommendationToken)
  }
  return normalizeRecordResponse(answer)
}

/**
 * A success without `products` gives an empty list, so callers can loop over it without a check.
 */
export const normalizeBrandedProductListResponse = (
  answer: ApiCallResult<ProductsResponse>,
): ListResult<ProductRecord[]> => normalizeListResponse(answer, ({products}) => products ?? [], [])

export const normalizeSponsoredProductResponse = (
  answer: ApiCallResult<SponsoredProductsResponse>,
): ListResult<SponsoredProductRecord[]> =>
  normalizeListResponse(answer, ({sponsoredProducts}) => sponsoredProducts ?? [], [])

/** Converts a product for the carousel tiles. */
export const toCarouselTile = (product: ProductRecord) => ({
  name: product.name,
  upc: product.upc,
  id: product.id,
  isSale: true,
  isTavloCoupon: false,
  numberOfReviews: product.rating?.numberOfReviews,
  averageRating: product.rating?.averageRating,
  description: product.description,
  imageURL: product.images?.[0]?.url ?? '',
  brand: product.brand,
  price: product.price,
  currency: 'USD',
  // Always set, even to undefined: a tile with this field opens its product only if it is true.
  fromOcc: product.fromOcc,
  stockStatus: product.stockStatus,
  badge: product.badge,
})

/**
 * Derived from the function, so a field added there belongs to the type at once.
 */
export type CarouselProductTile = ReturnType<typeof toCarouselTile>

export const normalizeScanProductCarousalResponse = (
  answer: ApiCallResult<ProductsResponse>,
): ListResult<CarouselProductTile[]> => {
  // Partial content is read like a full success, so the products that did arrive are shown.
  if (isSuccess(answer) || answer?.status === STATUS_CODE.PARTIAL_CONTENT_SUCCESS) {
    const products = answer.data?.products ?? []
    // An entry with a `message` field doesn't become a tile. The test is for the field and not its
    // value: of `{id: '1'}` and `{message: ''}`, only the first remains.
    return {
      responseData: products.filter(product => !('message' in product)).map(toCarouselTile),
      errorMessage: '',
    }
  }
  // The message is empty if `alertServerFailure` took care of the failure or the response has no
  // text. An empty list with an empty message can therefore mean a failure as well as a scan
  // without products.
  return {
    responseData: [],
    errorMessage: alertServerFailure(answer) ? '' : (answer?.response?.data?.message ?? ''),
  }
}
