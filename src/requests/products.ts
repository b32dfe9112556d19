/*
 * Fetches products for searches, lists, carousels and recommendations. Simple requests are only
 * settings for a shared workflow, which puts the normalized answer into a slice. Two are written
 * out: the search, because it feeds the result, filter and error slices, and the barcode carousel,
 * because it answers a callback instead of a slice. Store and customer values are read when a
 * request is sent, not when the module loads.
 */
import {call, put} from 'redux-saga/effects'
import {getSponsoredProduct} from '@/api/marketing'
import {
  getBrandedBannerProductsList,
  getProductListByIds,
  getProductListWithCouponsByIds,
  getProductRecommendations,
} from '@/api/products'
import {getProductByUPC, getProducts} from '@/api/search'
import {getCidValue} from '@/config/configuration'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {STATUS_CODE} from '@/network/statusCodes'
import {
  normalizeBrandedProductListResponse,
  normalizeDayPartProductsResponse,
  normalizePlpSearchProductsResponse,
  normalizeProductListResponse,
  normalizeProductRecommendationsResponse,
  normalizeScanProductCarousalResponse,
  normalizeSponsoredProductResponse,
} from '@/normalize/products'
import {
  brandedProductListAPICall,
  brandedProductListAPIFailure,
  brandedProductListAPISuccess,
} from '@/slices/brandedProductList'
import {
  dayPartProductsAPICall,
  dayPartProductsAPIFailure,
  dayPartProductsAPISuccess,
  recentlyViewedProductsAPICall,
  recentlyViewedProductsAPIFailure,
  recentlyViewedProductsAPISuccess,
} from '@/slices/dayPartProducts'
import {resetError, setAuthToastError, setError} from '@/slices/error'
import {getAvailableFilters} from '@/slices/productFilter'
import {productListAPICall, productListAPIFailure, productListAPISuccess} from '@/slices/productList'
import {
  productRecommendationsAPIFailure,
  productRecommendationsAPISuccess,
} from '@/slices/productRecommendations'
import {searchPlpAPICall, searchPlpAPIFailure, searchPlpAPISuccess} from '@/slices/searchPlp'
import {sponsoredAPICall, sponsoredFailure, sponsoredSuccess} from '@/slices/sponsoredProduct'
import {getStoreId} from '@/utils/stores'
import type {
  GET_BARCODE_SEARCH_PRODUCT_CAROUSEL_API,
  GET_PRODUCT_RECOMMENDATIONS_ACTION,
  GET_SEARCH_PLP_DATA_API,
} from './actions'
import {listWorkflow, recordWorkflow, reportExpiredSession, workflow} from './workflow'

export const fetchSearchPlpData = workflow(
  error => searchPlpAPIFailure({errorMessage: error.message}),
  function* ({payload}: ReturnType<typeof GET_SEARCH_PLP_DATA_API>) {
    yield put(searchPlpAPICall())
    // The order of the spread decides who wins: a `cid` in the payload replaces the configured
    // one, but a `storeId` in the payload is always overridden. With `{cid: '5', storeId: '9'}`,
    // the search uses cid 5 and the store from `getStoreId()`.
    const search = {cid: getCidValue(), ...payload, storeId: getStoreId()}
    const result = normalizePlpSearchProductsResponse(yield call(getProducts, search))
    if (result.isSuccess) {
      yield put(searchPlpAPISuccess(result))
      // The filters come from the same answer as the products, so the two belong together. A
      // failed search doesn't touch the filter slice.
      yield put(getAvailableFilters(result.apiResponse.filters))
      return
    }
    // An expired session goes to the sign-in toast, any other failure to the general error.
    if (result.statusCode === STATUS_CODE.AUTHORIZATION_ERROR) {
      // `setAuthToastError` sets the slice's screen name: an old error would then be taken for the search's.
      yield put(resetError())
      yield put(setAuthToastError(result))
    } else {
      yield put(setError(result))
    }
    // Follows both branches, so the error slice is already filled when the search slice reports
    // the failure.
    yield put(searchPlpAPIFailure(result))
  },
)

export const fetchProductList = recordWorkflow({
  start: productListAPICall,
  api: ({ids}: {ids: string[]}) => getProductListByIds(ids),
  normalize: normalizeProductListResponse,
  success: productListAPISuccess,
  failure: productListAPIFailure,
  report: reportExpiredSession,
})

/** Without ids no request is sent, and the call returns an empty list instead of a response. */
const answerOf = async (request: ReturnType<typeof getProductListWithCouponsByIds>) => {
  const answer = await request
  // An empty array is truthy and would be taken for a response. Undefined is how a missing answer
  // looks to the workflows.
  return Array.isArray(answer) ? undefined : answer
}

/**
 * Shared by the day-part and the recently viewed products, which differ only in the actions they
 * put. A change here affects both carousels.
 */
const getProductsWithCoupons = ({ids}: {ids: string[]}) =>
  answerOf(getProductListWithCouponsByIds({productIds: ids, cid: getCidValue(), storeId: getStoreId()}))

export const fetchDayPartProducts = recordWorkflow({
  start: dayPartProductsAPICall,
  api: getProductsWithCoupons,
  normalize: normalizeDayPartProductsResponse,
  success: dayPartProductsAPISuccess,
  failure: dayPartProductsAPIFailure,
  report: reportExpiredSession,
})

export const fetchRecentlyViewedProducts = recordWorkflow({
  start: recentlyViewedProductsAPICall,
  api: getProductsWithCoupons,
  normalize: normalizeDayPartProductsResponse,
  success: recentlyViewedProductsAPISuccess,
  failure: recentlyViewedProductsAPIFailure,
  report: reportExpiredSession,
})

export const fetchBrandedProductListData = listWorkflow({
  start: brandedProductListAPICall,
  // The payload is the array of ids itself, not an object with `ids` as in the requests above.
  api: (productIds: string[]) =>
    answerOf(
      getBrandedBannerProductsList({
        productIds,
        cid: getCidValue(),
        storeId: LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? '',
      }),
    ),
  normalize: normalizeBrandedProductListResponse,
  success: brandedProductListAPISuccess,
  failure: brandedProductListAPIFailure,
})

export const sponsoredProductHandler = listWorkflow({
  start: sponsoredAPICall,
  api: getSponsoredProduct,
  normalize: normalizeSponsoredProductResponse,
  success: sponsoredSuccess,
  failure: sponsoredFailure,
})

/** Several carousels of a page send this at once. Each callback gets its own products, or an empty list on failure. */
export const barcodeSearchProductCarousalByUPC = workflow(
  (_, {payload}) => {
    // Has the same shape as a normalized result, so a carousel can handle both alike. Without this
    // call it would wait forever for its products.
    payload.callback?.({responseData: [], errorMessage: ''})
    // No slice holds these products, so there is no failure action to put.
    return undefined
  },
  function* ({payload}: ReturnType<typeof GET_BARCODE_SEARCH_PRODUCT_CAROUSEL_API>) {
    const result = normalizeScanProductCarousalResponse(yield call(getProductByUPC, payload))
    // `call` waits if the callback returns a promise, so the workflow ends only after the callback
    // has finished.
    if (payload.callback) yield call(payload.callback, result)
  },
)

/** The previous product's recommendations stay in the slice until the response arrives. */
export const fetchProductRecommendations = recordWorkflow({
  // Unpacks the payload because `getProductRecommendations` takes separate arguments.
  api: ({
    productId,
    params,
    recommendationToken,
  }: ReturnType<typeof GET_PRODUCT_RECOMMENDATIONS_ACTION>['payload']) =>
    getProductRecommendations(productId, params, recommendationToken),
  normalize: normalizeProductRecommendationsResponse,
  success: productRecommendationsAPISuccess,
  failure: productRecommendationsAPIFailure,
})
