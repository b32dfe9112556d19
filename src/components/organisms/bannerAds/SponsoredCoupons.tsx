/*
 * Passes ads to the coupon carousel with the fixed settings for sponsored tiles, so that the
 * banner carousel and a single coupon ad look alike.
 */
import type {BannerAdRecord} from '@/types/bannerAd'
import {KXCouponCarousel} from '../couponTiles/KXCouponCarousel'
import type {BannerAdReporter} from './adExchange'

/**
 * `BannerAds` leaves out `onImpression`, because its own visibility watcher already reports the
 * ad.
 */
type SponsoredCouponsProps = {ads: BannerAdRecord[]; analyticsName?: string; onImpression?: BannerAdReporter}

/** The first coupon of each ad, as tiles that can be clipped. */
export function SponsoredCoupons({ads, analyticsName, onImpression}: SponsoredCouponsProps) {
  return (
    <KXCouponCarousel
      data={ads}
      analyticsName={analyticsName}
      handleBannerAdImpression={onImpression}
      couponListType="COUPONS_LIST"
      showRelated={false}
      isSponseredCarousal
      isHandleGuest
      isTavloCoupon
      isCarousal
      isComingFromHome
    />
  )
}
