/*
 * Loads the banner ads of one slot and reports what a shopper does with a banner. A fetch marks
 * the slice as loading and then hands the normalized answer to the request's callback, so the
 * slice itself sees only the start and a failure. A report goes to the marketing service first and
 * to analytics after it.
 */
import {call, put} from 'redux-saga/effects'
import {getBannerAds, postBannerAdsImpression} from '@/api/marketing'
import {isAppZV} from '@/config/brand'
import {normalizeBannerAdsResponse} from '@/normalize/bannerAds'
import {bannerAdsAPICall, bannerAdsFailure} from '@/slices/bannerAds'
import {BANNER_AD_CLICK, BANNER_AD_IMPRESSION, BANNER_EVENT_TYPE} from '@/utils/constants/bannerAds'
import {GAManager} from '@/utils/GAManager'
import type {GET_BANNER_ADS, POST_BANNER_ADS_IMPRESSION} from './actions'
import {workflow} from './workflow'

/** The banners go to the callback of the slot that requested them. */
export const fetchBannerAds = workflow(
  (error, {payload}) => {
    // The waiting slot gets an empty list as well, because the failure action alone wouldn't reach
    // its callback.
    payload.callback?.({responseData: [], errorMessage: ''})
    return bannerAdsFailure({errorMessage: error.message})
  },
  function* ({payload}: ReturnType<typeof GET_BANNER_ADS>) {
    if (isAppZV()) return
    yield put(bannerAdsAPICall())
    const result = normalizeBannerAdsResponse(yield call(getBannerAds, payload))
    if (payload.callback) yield call(payload.callback, result)
  },
)

export const postBannerAdsImpressionData = workflow(
  () => undefined,
  function* ({payload}: ReturnType<typeof POST_BANNER_ADS_IMPRESSION>) {
    yield call(postBannerAdsImpression, payload)
    // The service has received the event by now, so this flag holds back only the analytics.
    if (payload.blockAnalytics) return
    const isImpression = payload.eventType === BANNER_EVENT_TYPE.IMPRESSION
    GAManager.BannerAdsAnalyticImpression(isImpression ? BANNER_AD_IMPRESSION : BANNER_AD_CLICK)
  },
)
