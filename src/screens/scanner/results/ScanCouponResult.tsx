/*
 * Shows a scanned coupon's tile, then a carousel of qualifying products and a carousel of related
 * coupons. The data, the loading flags and the press handlers come from `useScanCouponResult`, and
 * no state is held here. Each carousel waits on its own flag, so one can appear while the other
 * still shows its loader.
 */
import {StyleSheet, View} from 'react-native'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {KXLoader} from '@/components/loader/KXLoader'
import {AvailableCoupons} from '@/components/organisms/couponTiles/AvailableCoupons'
import {KXCouponCarousel} from '@/components/organisms/couponTiles/KXCouponCarousel'
import {KXProductCarouselType} from '@/components/organisms/productCarousel/carouselTypes'
import {KXProductCarousel} from '@/components/organisms/productCarousel/KXProductCarousel'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import type {CouponRecord} from '@/types/coupon'
import {useScanCouponResult} from './useScanCouponResult'

/** The coupon from a scanned QR code. */
export function ScanCouponResult({couponDetail}: {couponDetail: CouponRecord}) {
  const result = useScanCouponResult({couponDetail})
  // This text is both the visible title and the `carouselName` sent to analytics, so the reported
  // name follows the app's language.
  const productsTitle = getLocalizedString('tavloCoupon.qualifyingProducts')
  // Both carousels share this link text, but each gets its own handler from the hook, because they
  // open different screens.
  const showAll = getLocalizedString('tavloCoupon.showAllLink')
  // The coupon tile sits outside both loading branches, so it is visible from the first render.
  // Its wrapper supplies the side padding, while the divider and carousels are placed without any.
  return (
    <>
      <View style={styles.coupon}>
        <AvailableCoupons
          couponDetail={couponDetail}
          couponIndex={0}
          couponListType=""
          carouselName="scan codes"
          isSingleCoupon
          whiteButton
        />
      </View>
      <ViewDivider />
      {result.qualifyingProductsLoading ? (
        <KXLoader style={styles.loader} />
      ) : (
        <KXProductCarousel
          title={productsTitle}
          data={result.qualifyingProducts}
          linkText={showAll}
          onPressLink={result.onShowAllQualifyingProducts}
          analyticsData={{
            carouselType: KXProductCarouselType.QUALIFYING_PRODUCT,
            carouselName: productsTitle,
          }}
        />
      )}
      {result.relatedCouponsLoading ? (
        <KXLoader style={styles.loader} />
      ) : (
        <KXCouponCarousel
          title={getLocalizedString('tavloCoupon.title')}
          data={result.relatedCoupons}
          link={showAll}
          onPress={result.onClickCouponListLink}
          couponListType={CouponListType.RELATED_COUPONS_LIST}
          showRelated
          isTavloCoupon
          isComingFromHome
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  coupon: {paddingHorizontal: WD(20), paddingBottom: HD(4)},
  loader: {height: HD(40), alignItems: 'center', justifyContent: 'center'},
})
