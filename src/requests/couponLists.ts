/*
 * Loads the coupon lists, similar coupons, coupon details, the wallet and the boosted coupon ids.
 * Each saga calls its API, normalizes the answer and passes it on through slice actions, storage
 * or a callback in the payload. The first argument of each workflow turns an error thrown inside
 * the saga into the action that ends the request, or gives none. Lists take the longest path: ads
 * are requested beside the coupons, mixed in and saved on the device before the slice learns of
 * the success.
 */
import {call, put} from 'redux-saga/effects'
import {getBoostedCouponIds} from '@/api/content'
import {getCouponDetails, getCoupons, getCouponWallet} from '@/api/coupons'
import {getBannerAds} from '@/api/marketing'
import {getCidValue, getCLPBannerAdsCount, getIsBannerAdEnabledValue} from '@/config/configuration'
import {CouponListType, StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import type {ApiCallResult} from '@/network/AppRepository'
import {
  type CouponResult,
  normalizeBoostedCouponIdsContentResponse,
  normalizeCouponDetailResponse,
  normalizeCouponsResponse,
  normalizeCouponWalletResponse,
} from '@/normalize/coupons'
import {isSuccess} from '@/normalize/result'
import {uuid} from '@/platform/crypto'
import {
  getAllCouponsListAPISuccess,
  getAssociateExclusiveCouponsAPISuccess,
  getClippedCouponsAPISuccess,
  getClippedExpiringCouponsAPISuccess,
  getCouponsAPICall,
  getCouponsAPIFailure,
  getCouponsAPISuccess,
  getExpiredCouponsAPISuccess,
  getExpiringSoonCouponsAPISuccess,
  getReedemedCouponsAPISuccess,
  getRelatedCouponsAPISuccess,
  getSimilarCouponsAPICall,
  walletCouponSuccessApiCall,
} from '@/slices/coupons'
import {setError} from '@/slices/error'
import type {BannerAdRecord, BannerAdsResponse} from '@/types/bannerAd'
import type {CouponListResponse, CouponRecord, CouponWalletResponse} from '@/types/coupon'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {CLIPPED, EXPIRED, REDEEMED} from '@/utils/constants/coupons'
import {getCombinedProductsWithAds, saveCouponsInStorage, saveWallet} from '@/utils/couponStorage'
import {unlessLate} from '@/utils/unlessLate'
import type {
  GET_BOOSTED_COUPONS_CONTENT,
  GET_COUPON_DETAIL,
  GET_COUPON_WALLET,
  GET_COUPONS,
  GET_SIMILAR_COUPONS,
} from './actions'
import type {CouponListRequest} from './payloads'
import {readShopperToken} from './shopperToken'
import {reportExpiredSession, workflow} from './workflow'

/**
 * Resolves to an empty array when the answer is a failure or has no ads, so callers need no
 * separate check. Without a cid in the profile, each request gets a new random session id.
 */
const getCouponAds = async () => {
  const answer: ApiCallResult<BannerAdsResponse> = await getBannerAds({
    sessionId: readProfile()?.cid || uuid(),
    cid: getCidValue() || 'guest',
    placement: BANNER_PLACEMENT.COUPON,
    bannerSlotIds: [{slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: getCLPBannerAdsCount()}],
  })
  return (isSuccess(answer) && answer.data.ads?.[0]?.banners) || []
}

/**
 * Takes a promise that is already running, so waiting here costs only the time that the ads need
 * beyond the coupons. An empty coupon list returns at once, without waiting for ads that would
 * have nothing to stand between.
 */
function* mixInAds(coupons: CouponRecord[], ads: Promise<BannerAdRecord[]>) {
  if (coupons.length === 0) return coupons
  const banners: BannerAdRecord[] = yield call(unlessLate, ads)
  // The helper gets a copy of the banners, so the array from the answer keeps its entries whatever
  // the helper does with its own.
  return banners.length > 0 ? getCombinedProductsWithAds([...banners], coupons) : coupons
}

/**
 * Picks the success action by the first requested state, then by the flags in a fixed order:
 * showRelated wins over expiringSoon, which wins over associateExclusive. For example, states
 * [CLIPPED] with expiringSoon gives the clipped expiring list, while a first state outside the
 * three cases, or none, leaves the choice to the flags.
 */
const successFor = ({states, showRelated, expiringSoon, associateExclusive}: CouponListRequest) => {
  switch (states?.[0]) {
    case CLIPPED:
      return expiringSoon ? getClippedExpiringCouponsAPISuccess : getClippedCouponsAPISuccess
    case EXPIRED:
      return getExpiredCouponsAPISuccess
    case REDEEMED:
      return getReedemedCouponsAPISuccess
  }
  if (showRelated) return getRelatedCouponsAPISuccess
  if (expiringSoon) return getExpiringSoonCouponsAPISuccess
  return associateExclusive ? getAssociateExclusiveCouponsAPISuccess : getCouponsAPISuccess
}

export const getCouponsData = workflow(
  // The slice's error text is shown to the shopper, so it holds only messages from the server.
  () => getCouponsAPIFailure({}),
  function* ({payload}: ReturnType<typeof GET_COUPONS>) {
    // Reset before the early return below, so that a count from an earlier list does not outlive a
    // request that brings no ads.
    LocalStorage.saveItem(StorageKeys.VISIBLE_BANNER_AD_COUNT, 0)
    // Leaves before the loading action is put, so there is no busy flag to end.
    if (payload.associateExclusive && !readProfile()?.iamAssociateCode) return

    yield put(getCouponsAPICall())
    const shopperToken: string | undefined = yield call(readShopperToken)
    const isAllCoupons = payload.couponListType === CouponListType.ALL_COUPON_LIST
    // Deliberately no yield: the request for ads starts now and runs beside the one for the
    // coupons. Only mixInAds waits for it.
    const ads = isAllCoupons && payload.showAds && getIsBannerAdEnabledValue() ? getCouponAds() : undefined
    const result = normalizeCouponsResponse(yield call(getCoupons, {...payload, shopperToken}))
    if (!result.isSuccess) {
      yield put(setError(result))
      yield put(getCouponsAPIFailure(result))
      return
    }

    const coupons = result.responseData.coupons ?? []
    // Storage and onList get the mixed entries, while the slice actions get result.
    const entries = ads ? yield* mixInAds(coupons, ads) : coupons
    saveCouponsInStorage(entries, payload.couponListType)
    // Comes after the save, so a screen that reacts to the success finds the new list in storage.
    yield put(isAllCoupons ? getAllCouponsListAPISuccess(result) : successFor(payload)(result))
    payload.onList?.(entries ?? [])
    if (!isAllCoupons && payload.showRelated && payload.callback) yield call(payload.callback, result)
  },
)

/**
 * Hands the coupons to the callback alone and saves no list, so the lists on the device stay as
 * they are. On a refusal the callback is not called, and only an expired session is reported.
 */
export const getSimilarCouponsData = workflow(
  () => undefined,
  function* ({payload}: ReturnType<typeof GET_SIMILAR_COUPONS>) {
    yield put(getSimilarCouponsAPICall())
    const shopperToken: string | undefined = yield call(readShopperToken)
    const result: CouponResult<CouponListResponse> = normalizeCouponsResponse(
      yield call(getCoupons, {...payload, shopperToken}),
    )
    if (!result.isSuccess) {
      const reported = reportExpiredSession(result)
      if (reported) yield put(reported)
      return
    }
    const similarCoupons = result.responseData.coupons ?? []
    if (payload.callback) {
      yield call(payload.callback, {parentCouponId: payload.parentCouponId, similarCoupons, data: true})
    }
  },
)

/**
 * The callback runs inside the saga, so an error that it throws is also reported under the
 * couponDetail screen.
 */
export const fetchCouponDetail = workflow(
  ({message}) => setError({errorMessage: message, screenName: 'couponDetail'}),
  function* ({payload}: ReturnType<typeof GET_COUPON_DETAIL>) {
    const result = normalizeCouponDetailResponse(yield call(getCouponDetails, payload))
    if (result.isSuccess && payload.callback) yield call(payload.callback, result)
    else yield put(setError(result))
  },
)

/**
 * The flag goes to false first and becomes true only after a successful answer. A guest, a refusal
 * or a thrown error therefore leaves it false and the saved wallet untouched.
 */
export const getCouponWalletData = workflow(
  () => undefined,
  function* ({payload}: ReturnType<typeof GET_COUPON_WALLET>) {
    yield put(walletCouponSuccessApiCall(false))
    if (!payload.cid || payload.cid === 'guest') return
    const shopperToken: string | undefined = yield call(readShopperToken)
    const answer: ApiCallResult<CouponWalletResponse> = yield call(getCouponWallet, {
      cid: payload.cid,
      shopperToken,
    })
    const result = normalizeCouponWalletResponse(answer, payload.isShown)
    if (!result.isSuccess) return
    yield put(walletCouponSuccessApiCall(true))
    saveWallet(result.responseData.couponWallet)
  },
)

/**
 * Only the callback learns of the ids; a failure ends without any action or message.
 */
export const getBoostedCouponIdsContentData = workflow(
  () => undefined,
  function* ({payload}: ReturnType<typeof GET_BOOSTED_COUPONS_CONTENT>) {
    const result = normalizeBoostedCouponIdsContentResponse(yield call(getBoostedCouponIds))
    if (result.isSuccess && payload.callback) yield call(payload.callback, result)
  },
)
