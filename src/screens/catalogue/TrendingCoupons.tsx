/*
 * Renders the coupon carousel in the KX app and nothing elsewhere.
 */
import {CouponCarousel} from '@/components/organisms/couponTiles/CouponCarousel'
import {isKXApp} from '@/config/brand'

export const TrendingCoupons = () =>
  isKXApp() && <CouponCarousel isTavloCoupon isComingFromHome isFromExplore showLink={false} />
