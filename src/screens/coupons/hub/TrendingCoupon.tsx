/*
 * Chooses between carousel, loader and nothing from what useTrendingCoupon returns for the given
 * props. The expiring tab differs in its title and in having no loader.
 */
import {KXCouponCarousel} from '@/components/organisms/couponTiles/KXCouponCarousel'
import {CAROUSEL_HEIGHT, LoaderBand} from '@/components/organisms/couponTiles/LoaderBand'
import {getLocalizedString} from '@/localization/localization'
import {type TrendingCouponProps, useTrendingCoupon} from './useTrendingCoupon'

/** The carousel at the top of a tab. Hidden if there are fewer than two coupons. */
export function TrendingCoupon(props: TrendingCouponProps) {
  const {isExpiringSoonTab} = props
  const {couponsData, loading, couponListType, navigateToCouponsList} = useTrendingCoupon(props)
  // A single coupon counts as too few: it shows the loader while loading is true and nothing
  // afterwards. The loader takes CAROUSEL_HEIGHT.
  if (couponsData.length < 2)
    return loading && !isExpiringSoonTab ? <LoaderBand height={CAROUSEL_HEIGHT} /> : null
  return (
    <KXCouponCarousel
      data={couponsData}
      title={getLocalizedString(
        isExpiringSoonTab ? 'couponsForYou.clippedCouponsTitle' : 'couponsForYou.trendingCoupons',
      )}
      link={getLocalizedString('tavloCoupon.exploreAllCoupons')}
      onPress={navigateToCouponsList}
      couponListType={couponListType}
      isExpiringSoonTab={isExpiringSoonTab}
      isTavloCoupon
      isCarousal
    />
  )
}
