import {isKXApp} from '@/config/brand'
import {getCidValue, getIsBannerAdEnabledValue} from '@/config/configuration'
import {readProfile} from '@/localStorage/profile'
import {uuid} from '@/platform/crypto'
import type {BannerAdInteraction, BannerAdRecord, BannerAdRequest} from '@/types/bannerAd'
import type {Navigation} from '@/types/routes'
import {isWebAddress} from '@/utils/callToAction'
import {getCurrentTimeStamp} from '@/utils/dates'
import {GAManager} from '@/utils/GAManager'
import {navigateToPage} from '@/utils/linkRouter'
import RouteNames from '@/utils/routeNames'

export type BannerEventType = BannerAdInteraction['eventType']

export type BannerAdReporter = (ad: BannerAdRecord, eventType: BannerEventType) => void

/** Where the banners are shown, and which ones to request. */
export type BannerAdParams = Omit<BannerAdRequest, 'sessionId' | 'cid'>

/** Zolvane has no banner ads. */
export const hasBannerAds = () => isKXApp() && getIsBannerAdEnabledValue()

const getAdSessionId = () => readProfile()?.cid || uuid()

export const getBannerAdRequest = (params: BannerAdParams): BannerAdRequest => ({
  ...params,
  sessionId: getAdSessionId(),
  cid: getCidValue(),
})

/** The ad service identifies a sponsored product by its `adId`, a banner by its `id`. */
export const getBannerAdPayload = (
  ad: {id: string; adId?: string},
  eventType: BannerEventType,
): BannerAdInteraction => ({
  eventType,
  timestamp: getCurrentTimeStamp(),
  adId: ad.adId || ad.id,
  sessionId: getAdSessionId(),
})

/** Sets the ad for the analytics event that is sent after an interaction report. */
export const noteAdForAnalytics = (adId: string, placement: string) => {
  GAManager.adPlacement = placement
  GAManager.bannerId = adId
}

/** The URL comes from an advertiser, so the web view, which runs scripts, only opens web addresses. */
export const openAdLink = (navigation: Navigation, {appCTAUrl}: Pick<BannerAdRecord, 'appCTAUrl'>) => {
  if (isWebAddress(appCTAUrl)) navigation.navigate(RouteNames.webview, {url: appCTAUrl, title: ''})
  else if (appCTAUrl) navigateToPage(appCTAUrl, {source: navigation})
}
