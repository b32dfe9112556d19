/*
 * Reads product details, reviews, recommendations and product lists, and sends feedback on
 * reviews. The calls that take product ids test them first and send nothing if there are none.
 * Callers then meet two forms of "nothing sent": an empty list from the two calls that post the
 * ids, and undefined from `getProductListByIds`. Recommendations also give undefined if no query
 * can be built.
 */
import {
  GET_BRANDED_BANNER_PRODUCT_LIST_API,
  GET_PRODUCT_DETAILS,
  GET_PRODUCT_LIST_API,
  GET_PRODUCT_LIST_WITH_COUPONS_API,
  GET_PRODUCT_RECOMMENDATIONS,
  GET_REVIEW_LISTING,
  SUBMIT_REVIEW_FEEDBACK_API,
} from '@/config/urls'
import {type ApiCallResult, AppRepository} from '@/network/AppRepository'
import type {
  ProductDetailRecord,
  ProductsResponse,
  RecommendationsResponse,
  ReviewFeedbackRequest,
  ReviewListingRequest,
  ReviewListingResponse,
} from '@/types/product'
import {couponHeaders, couponParams} from '@/utils/couponStorage'
import {reportStorePassedOn} from './storePassedOn'

const repository = new AppRepository()

export type ProductDetailRequest = {
  productId?: string
  cid?: string
  storeId?: string
  zipCode?: string
  shopperToken?: string
}

export type RecommendationParams = {
  includeCoupons?: boolean
  cid?: string
  size?: number
  strategy?: string
  storeId?: string
}

export type ProductsByIdsRequest = {
  productIds?: string[]
  cid?: string
  shopperToken?: string
  storeId?: string
}

/** Without product ids no request is sent, and the result is an empty list. */
type ProductsByIdsResult = ApiCallResult<ProductsResponse> | NoProducts
/**
 * Declares the fields of a normal result as optional and undefined, so a caller can read them from
 * either side of the union without first testing for an array.
 */
type NoProducts = never[] & {[field in keyof NonNullable<ApiCallResult>]?: undefined}
/**
 * The cast affects types only. At run time this is a plain new array for each call.
 */
const noProducts = () => [] as NoProducts

export const getProductDetails = async (request: ProductDetailRequest) => {
  reportStorePassedOn('getProductDetails', request.storeId)
  return repository.getResponse<ProductDetailRecord>(GET_PRODUCT_DETAILS(request), couponHeaders(request))
}

export const getReviewList = async (request: ReviewListingRequest) =>
  repository.getResponse<ReviewListingResponse>(GET_REVIEW_LISTING(request))

/**
 * The feedback is passed only to the URL builder; the body is an empty object.
 */
export const submitFeedback = async (feedback: ReviewFeedbackRequest) =>
  repository.putRequest(SUBMIT_REVIEW_FEEDBACK_API(feedback), {})

export const getProductRecommendations = async (
  productId: string | undefined,
  params?: RecommendationParams,
  recommendationToken?: string | null,
) => {
  reportStorePassedOn('getProductRecomenddation', params?.storeId)
  const query = couponParams(params)
  if (!query) return undefined
  // A null or empty recommendation token becomes undefined. The other headers are built without a
  // shopper token.
  return repository.getResponse<RecommendationsResponse>(GET_PRODUCT_RECOMMENDATIONS(productId, query), {
    ...couponHeaders(),
    recommendationToken: recommendationToken || undefined,
  })
}

export const getBrandedBannerProductsList = async (
  request: ProductsByIdsRequest,
): Promise<ProductsByIdsResult> => {
  // Covers missing and empty ids alike, as the length is undefined in one case and 0 in the other.
  if (!request.productIds?.length) return noProducts()
  return repository.postRequest<ProductsResponse>(
    GET_BRANDED_BANNER_PRODUCT_LIST_API(),
    request,
    couponHeaders(request),
  )
}

/**
 * The ids go into the URL here instead of a body.
 */
export const getProductListByIds = async (ids?: readonly string[]) =>
  ids?.length ? repository.getResponse<ProductsResponse>(GET_PRODUCT_LIST_API(ids)) : undefined

export const getProductListWithCouponsByIds = async (
  request: ProductsByIdsRequest,
): Promise<ProductsByIdsResult> => {
  if (!request.productIds?.length) return noProducts()
  // Comes after the test of the ids, so a call without ids isn't reported.
  // `getProductRecommendations` reports before its own test.
  reportStorePassedOn('getProductListWithCouponsByIds', request.storeId)
  return repository.postRequest<ProductsResponse>(
    GET_PRODUCT_LIST_WITH_COUPONS_API(),
    request,
    couponHeaders(request),
  )
}
