/*
 * Feeds an ad carousel with its banners and turns what happens on it into analytics events. The
 * ads come from useBannerAds, and only the first slot of the answer is used. Impressions and
 * clicks are tracked here first and then handed down to that hook, which reports them to the ad
 * service. Scroll events need the caller to say through setIsVisible whether the carousel is in
 * view, as it starts out as not visible.
 */
import {useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {BANNER_EVENT_TYPE} from '@/utils/constants/bannerAds'
import {GAManager} from '@/utils/GAManager'
import type {BannerAdParams, BannerAdReporter} from './adExchange'
import {isCouponAd, isInHouseAd, isPaidAd} from './adKinds'
import {useBannerAds} from './useBannerAds'

export type BannerAdCarouselOptions = {
  bannerPayload: BannerAdParams
  /** The banners are requested again whenever it changes. */
  contentKey?: number | string
  analyticsName?: string
  /** Shows coupon tiles instead of slides if all ads are paid coupons. */
  isSponseredCarousal?: boolean
}

const couponCarouselNames: Record<string, string> = {
  'Ad Carousel Home': eventValues.SPONSERED_COUPEN_CAROUSAL_HOME,
  'Ad Carousel Explore': eventValues.SPONSERED_COUPEN_CAROUSAL_EXPLORE,
  'Ad Carousel PDP': eventValues.SPONSERED_COUPEN_CAROUSAL_PDP,
}

/**
 * The order matters, because a page of a short carousel can reach several marks and find() takes
 * the first. With 2 pages, page 0 meets both 50 % and 25 % and counts as 50 %. With 8 pages, page
 * 0 reaches no mark and page 1 reaches 25 %.
 */
const marks = [
  {share: 1, name: eventValues.SCROLL_100},
  {share: 0.75, name: eventValues.SCROLL_75},
  {share: 0.5, name: eventValues.SCROLL_50},
  {share: 0.25, name: eventValues.SCROLL_25},
]

/** The highest scroll mark (25, 50, 75 or 100 %) that is reached with this page. */
export const scrollMarkOf = (index: number, total: number) =>
  marks.find(({share}) => index < share * total && index + 1 >= share * total)?.name

export const useBannerAdCarousel = ({
  bannerPayload,
  contentKey,
  analyticsName = '',
  isSponseredCarousal = false,
}: BannerAdCarouselOptions) => {
  const {bannerAds, isAwaited, handleBannerAdImpression} = useBannerAds(bannerPayload, contentKey)
  const isFocused = useIsFocused()
  const [isVisible, setIsVisible] = useState(false)
  const banners = bannerAds?.[0]?.banners ?? []

  const handleImpression: BannerAdReporter = (banner, eventType) => {
    const params = {
      event_parameter3: bannerPayload.placement,
      event_parameter4: String(banner.position ?? ''),
      event_parameter6: String(banners.length),
      event_parameter13: isInHouseAd(banner) ? 'inhousead' : 'not_inhousead',
    }
    if (eventType === BANNER_EVENT_TYPE.CLICK) {
      GAManager.trackEvent(eventName.AD_CAROUSEL_CLICKS, {...params, ad_carousel_clicks: 1})
    } else {
      GAManager.trackEvent(eventName.AD_CAROUSEL_IMPRESSIONS, {...params, ad_carousel_impressions: 1})
    }
    // Repeated impressions of an ad are dropped only in this call, so the event above is tracked
    // each time.
    handleBannerAdImpression(banner, eventType, true)
  }

  const onScrollEnd = (index: number) => {
    const mark = scrollMarkOf(index, banners.length)
    if (mark && isVisible && isFocused) {
      GAManager.trackHorizentalCarouselScrollEvent(eventName.AD_CAROUSEL_SCROLLS, analyticsName, mark)
    }
  }

  // With no banners, every() is true for the empty list, so couponOnly then equals
  // isSponseredCarousal.
  return {
    banners,
    isAwaited,
    handleImpression,
    onScrollEnd,
    setIsVisible,
    couponOnly: isSponseredCarousal && banners.every(banner => isPaidAd(banner) && isCouponAd(banner)),
    sponseredCouponCarousalType: couponCarouselNames[analyticsName] ?? '',
  }
}
