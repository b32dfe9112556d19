/*
 * Lays out the category page: a header, a banner, a carousel of trending coupons and the category
 * grid. The banner and the categories come from separate hooks, so each part appears when its own
 * data is there, and a failure of the categories leaves the rest in place. Retrying calls `load`
 * of `useCouponCategories`.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {CouponCarousel} from '@/components/organisms/couponTiles/CouponCarousel'
import {LoaderBand} from '@/components/organisms/couponTiles/LoaderBand'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {useScreenView} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {screenName} from '@/utils/analyticsNames'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import RouteNames from '@/utils/routeNames'
import {CategoryBlock} from './CategoryBlock'
import {useCouponCategories} from './useCouponCategories'

/**
 * Kept outside the component so that `useBannerAds` gets the same object on each render. One built
 * inside would be new each time, and could pass for a changed request.
 */
const bannerRequest = {
  placement: BANNER_PLACEMENT.CATEGORY,
  bannerSlotIds: [{slotId: BANNER_TYPE.COUPON_NAVIGATION_BANNER, maxNumberOfAds: 1}],
}

export function ExploreCouponCategoriesComponent() {
  const navigation = useNavigation()
  // This page takes `withCoupons`, whereas the guest's tab takes `categories` from the same hook.
  const {withCoupons, isLoading, hasFailed, load} = useCouponCategories()
  const {bannerAds, isAwaited, handleBannerAdImpression} = useBannerAds(bannerRequest)
  useScreenView(screenName.EXPLORE_COUPON_CATEGORIES)

  // Only the first banner of the first ad is used, and `adData` is undefined until there is one.
  // If loading fails with no categories at hand, `CategoryBlock` renders nothing and the retry
  // stands alone in its place.
  return (
    <View style={styles.page}>
      <KXCategoryHeader
        title={getLocalizedString('plp.exploreCouponCategories2')}
        showBackIcon
        showRightIcon
        showDivider
        onBackPress={() => navigation.goBack()}
        onRightIconPress={() => navigation.navigate(RouteNames.searchProductListing)}
      />
      <ScrollView testID="AllCouponsCategories:category" showsVerticalScrollIndicator={false}>
        <BannerAds
          adData={bannerAds?.[0]?.banners?.[0]}
          isAwaited={isAwaited}
          type={BANNER_TYPE.THIN_BANNER}
          isComingFromCouponScreen
          handleBannerAdImpression={handleBannerAdImpression}
        />
        <CouponCarousel
          title={getLocalizedString('couponsForYou.trendingCoupons')}
          link={getLocalizedString('tavloCoupon.exploreAllCoupons')}
          isTavloCoupon
          isComingFromHome
        />
        <ViewDivider style={styles.divider} />
        {isLoading ? <LoaderBand /> : <CategoryBlock categories={withCoupons} />}
        {hasFailed && <LoadFailure onRetry={load} />}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  divider: {height: HD(16), marginVertical: 0},
})
