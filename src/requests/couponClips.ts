/*
 * Clips and unclips coupons, and loads the products that qualify for a coupon and the coupons for
 * which a product qualifies. Each handler marks its slice as pending, calls the API, normalizes
 * the answer and ends in a success or failure action; an error that is thrown on the way becomes
 * the failure action too. A clip also updates the stored coupon lists, reports to analytics and
 * has the wallet reloaded.
 */
import {call, put} from 'redux-saga/effects'
import {clipCoupon, fetchQualifyingProducts, getQualifyingCoupons} from '@/api/coupons'
import {getProductByUPC} from '@/api/search'
import {isKXApp} from '@/config/brand'
import {getCidValue} from '@/config/configuration'
import {CouponListType, StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {type ApiCallResult, nextNumber} from '@/network/AppRepository'
import {
  normalizeClipCouponResponse,
  normalizeQualifyingCouponsResponse,
  normalizeQualifyingProductsResponse,
  normalizeQualifyingUpcsResponse,
} from '@/normalize/coupons'
import {
  clipCouponAPICall,
  clipCouponAPIFailure,
  clipCouponAPISuccess,
  couponStatesAnswered,
  getQualifyingCouponsAPICall,
  getQualifyingCouponsAPIFailure,
  getQualifyingCouponsAPISuccess,
  getQualifyingProductsAPICall,
  getQualifyingProductsAPIFailure,
  getQualifyingProductsAPISuccess,
} from '@/slices/coupons'
import type {ClipFailurePayload, ClipSuccessPayload} from '@/slices/couponsClipReducers'
import {AVAILABLE, CLIPPED, QUALIFYING_PAGE_SIZE, UNCLIP} from '@/utils/constants/coupons'
import {updateCouponsData} from '@/utils/couponStorage'
import {
  type CLIP_COUPON,
  GET_COUPON_WALLET,
  type GET_COUPONS_WHEN_PRODUCT_QUALIFY,
  type GET_QUALIFYING_PRODUCTS,
} from './actions'
import {reportClipFailure, reportClipSuccess} from './clipReports'
import type {ClipCouponRequest} from './payloads'
import {readShopperToken} from './shopperToken'
import {reportExpiredSession, workflow} from './workflow'

/** Without a connection, the app shows these lists as they were stored. */
const listsOfClipped: string[] = [
  CouponListType.CLIPPED_COUPONS_LIST,
  CouponListType.CLIPPED_EXPIRING_COUPONS_LIST,
]

/**
 * Both analytics and the slice receive this payload. The two related flags become false if the
 * request leaves them out, while other missing fields stay undefined.
 */
const successOf = (id: string, clip: ClipCouponRequest): ClipSuccessPayload => ({
  clippedCoupon: id,
  couponIndex: clip.couponIndex,
  isRelatedCouponClipped: clip.clipRelatedCoupon ?? false,
  isSimilarCouponClipped: clip.clipSimilarCoupon ?? false,
  actionType: clip.actionType,
  isCouponList: clip.isCouponList,
  expiringSoonBadge: clip.expiringSoonBadge,
  sourceName: clip.sourceName,
  couponCategories: clip.couponCategories,
  coupon: clip.coupon,
})

/** Every path must end in a success or failure action: a clip that stays pending would block all other clip buttons. */
export const performClipCoupon = workflow(
  (_, {payload}) => clipCouponAPIFailure({error: {}, couponIndex: payload.couponIndex, couponId: payload.id}),
  function* ({payload}: ReturnType<typeof CLIP_COUPON>) {
    const {id, selectionToken, actionType, couponIndex, isCouponList} = payload
    // Leaves before the clip is marked as pending, so there is nothing to end.
    if (!id || !selectionToken) return
    yield put(clipCouponAPICall({couponId: id, couponIndex}))
    // An empty token counts as missing here. It is read after the clip is marked as pending, so
    // the button reacts without waiting for it.
    const shopperToken: string | undefined = payload.shopperToken || (yield call(readShopperToken))
    // Without a token no request is sent, and the undefined answer goes through the same
    // normalizer as a real one.
    const answer: ApiCallResult = shopperToken
      ? yield call(clipCoupon, id, shopperToken, selectionToken, actionType)
      : undefined
    const result = normalizeClipCouponResponse(answer)
    if (result.isSuccess) {
      const listType = payload.couponListType ?? CouponListType.ALL_COUPON_LIST
      // An unclip also changes the lists of clipped coupons, whichever list it came from. The set
      // keeps a list from being updated twice: an unclip in CLIPPED_COUPONS_LIST names that list
      // two times but updates two lists, not three.
      const outdated = new Set([listType, ...(actionType === UNCLIP ? listsOfClipped : [])])
      for (const type of outdated) updateCouponsData(actionType, couponIndex, type, id)
      const success = successOf(id, payload)
      reportClipSuccess(success)
      const state = actionType === UNCLIP ? AVAILABLE : CLIPPED
      yield put(couponStatesAnswered({coupons: [{id, state}], number: nextNumber()}))
      yield put(clipCouponAPISuccess(success))
      // The tabs and the barcode sheet show the wallet's coupon count, so it is reloaded after every clip.
      yield put(GET_COUPON_WALLET({cid: getCidValue()}))
      return
    }
    const {errorCode} = result
    const failure: ClipFailurePayload = {
      error: result,
      couponIndex,
      actionType,
      isCouponList,
      errorCode,
      couponId: id,
    }
    // The error code is passed on as the status code that reportExpiredSession expects. It gives
    // an action only for some failures, and the clip's own failure follows in either case.
    const reported = reportExpiredSession({...result, statusCode: errorCode})
    if (reported) yield put(reported)
    reportClipFailure(failure)
    yield put(clipCouponAPIFailure(failure))
  },
)

/** The first request loads the products of all the coupon's product codes; later ones load a page of them. */
export const getQualifyingProductsData = workflow(
  ({message}) => getQualifyingProductsAPIFailure({message}),
  function* ({payload}: ReturnType<typeof GET_QUALIFYING_PRODUCTS>) {
    yield put(getQualifyingProductsAPICall())
    const {offset, upcs: known = [], id = '', ...coupon} = payload
    let upcs = known
    // No offset marks the first request, which has to look up the product codes. Later requests
    // bring them along in upcs and skip this step.
    if (offset === undefined) {
      const found = normalizeQualifyingUpcsResponse(yield call(fetchQualifyingProducts, {...coupon, id}))
      if (!found.isSuccess) {
        yield put(getQualifyingProductsAPIFailure(found))
        return
      }
      upcs = found.responseData.qualifyingUpcs ?? []
    }
    // Pages count from 1. With a page size of 10, offset 2 would take the entries 10 to 19.
    const wanted =
      offset === undefined
        ? upcs
        : upcs.slice((offset - 1) * QUALIFYING_PAGE_SIZE, offset * QUALIFYING_PAGE_SIZE)
    // A coupon without product codes or a page past the last one ends here as a success with no
    // products, without a search for nothing.
    if (wanted.length === 0) {
      yield put(getQualifyingProductsAPISuccess({responseData: [], upcs}))
      return
    }
    // A store that isn't set becomes undefined instead of null, and includeCoupons is either true
    // or left undefined, never false.
    const request = {
      cid: getCidValue(),
      storeId: LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? undefined,
      includeCoupons: isKXApp() || undefined,
      upcs: wanted,
    }
    const result = normalizeQualifyingProductsResponse(yield call(getProductByUPC, request))
    // The full list of codes goes with the products, not just the wanted page, because the
    // requests for later pages need it.
    yield put(
      result.isSuccess
        ? getQualifyingProductsAPISuccess({responseData: result.responseData, upcs})
        : getQualifyingProductsAPIFailure(result),
    )
  },
)

/**
 * Finds the coupons for a product code. The shopper's token is read only if the request brings
 * none, and unlike a clip, the request is sent even when no token is found.
 */
export const getCouponsWhenProductQualify = workflow(
  ({message}) => getQualifyingCouponsAPIFailure({message}),
  function* ({payload}: ReturnType<typeof GET_COUPONS_WHEN_PRODUCT_QUALIFY>) {
    yield put(getQualifyingCouponsAPICall())
    const {upc, couponId} = payload
    const shopperToken: string | undefined = payload.shopperToken ?? (yield call(readShopperToken))
    const result = normalizeQualifyingCouponsResponse(
      yield call(getQualifyingCoupons, upc, couponId, shopperToken),
    )
    yield put(
      result.isSuccess ? getQualifyingCouponsAPISuccess(result) : getQualifyingCouponsAPIFailure(result),
    )
  },
)
