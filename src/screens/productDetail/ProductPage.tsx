/*
 * Decides what the shopper sees for one product and connects the data hooks to the sections and
 * the bars around them. The product request settles the view in a fixed order: loader, load
 * failure, service error, then the sections. One scroll hook serves the whole page, so the
 * add-to-cart hook, the coupon bar and the sections all move the same list. The counter state goes
 * to both the section list and the bottom bar, which keeps their quantities equal.
 */
import {View} from 'react-native'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {KXLoader} from '@/components/loader/KXLoader'
import {PDP_SLOT_ID} from '@/components/organisms/couponClip/pdpSlotIds'
import {KXRefreshTokenLogin} from '@/components/organisms/pickupCart/KXRefreshTokenLogin'
import {KXFavoriteAddedBottomSheet} from '@/components/organisms/saveFavorite/KXFavoriteAddedBottomSheet'
import {ListManipulationOverlay} from '@/components/organisms/saveFavorite/ListManipulationOverlay'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {ServiceError} from '@/components/toasts/ServiceError'
import {isKXApp} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {STATUS_CODE} from '@/network/statusCodes'
import type {ProductDetailRouteParams} from '@/types/routes'
import RouteNames from '@/utils/routeNames'
import {PDPAddToCartModal} from './addToCart/PDPAddToCartModal'
import {ProductCounterBottomStickyView} from './addToCart/ProductCounterBottomStickyView'
import {useAddToCart} from './addToCart/useAddToCart'
import {bottomCouponStickyViewHeight, CouponBottomStickyView} from './offers/CouponBottomStickyView'
import {KXSaveFavoriteError} from './offers/KXSaveFavoriteError'
import {ProductSections} from './ProductSections'
import {pageStyles} from './pageStyles'
import {reportViewCoupons} from './productEvents'
import {useReviewListing} from './reviews/useReviewListing'
import {indexOfSection} from './sections'
import {usePDPData} from './usePDPData'
import {useProductPageAds} from './useProductPageAds'
import {useProductVisit} from './useProductVisit'
import {useRecommendations} from './useRecommendations'
import {useSectionScroll} from './useSectionScroll'

export const PdpLoaderTestId = 'Pdp:Loader'

/** The content below the header: the loader, the error view, or the sections with the bars above and below them. */
export function ProductPage({params}: {params: ProductDetailRouteParams}) {
  const {productId} = params
  const navigation = useNavigation()
  const {product, productCoupons, isLoading, isUnanswered, statusCode, refreshing, onRefresh} =
    usePDPData(productId)
  // Reviews and recommendations get the product's refreshing flag, which ties them to the same
  // refresh.
  const listing = useReviewListing(productId, refreshing)
  const recommended = useRecommendations(productId, refreshing)
  const ads = useProductPageAds()
  // While product is undefined the destination is undefined too, so the hook gets its target only
  // once there is a product to show. The remaining fields are spread into the section list below.
  const {scrollToSection, isPastSnapshot, ...scrolling} = useSectionScroll(
    product && params.scrollToDestination,
  )
  // The callback brings the snapshot back into view. It looks the row up by slot id, so reordering
  // the sections needs no change here.
  const adding = useAddToCart(productId, () => scrollToSection(indexOfSection(PDP_SLOT_ID.PRODUCT_SNAPSHOT)))
  useProductVisit(params, product)

  const handleCouponAction = () => {
    reportViewCoupons(product, productCoupons)
    scrollToSection(indexOfSection(PDP_SLOT_ID.WEEKLY_ADD))
  }

  // A retry runs onRefresh, so refreshing can be true while isUnanswered still holds; the second
  // test shows the loader then instead of the failure view. Refreshing a product that did answer
  // keeps the sections on screen. Hooks must stay above these early returns, because React needs
  // the same hooks on each render.
  if (isLoading || (isUnanswered && refreshing)) {
    return (
      <View style={pageStyles.fill}>
        <KXLoader testID={PdpLoaderTestId} />
      </View>
    )
  }
  if (isUnanswered) return <LoadFailure onRetry={onRefresh} />
  // The comparison is strict: 404 or 500 shows the service error, while a plain 400 falls through
  // to the sections, where the rows that need a product stay empty if there is none.
  if (statusCode > STATUS_CODE.BAD_REQUEST) {
    return (
      <ServiceError
        forScreen="Product"
        statusCode={statusCode}
        navigateToHome={() => navigation.navigate(RouteNames.home)}
      />
    )
  }

  const hasCoupons = productCoupons.length > 0
  // Raises the two favorite overlays by the height of the coupon bar so that it does not cover
  // them. Without coupons the bar is hidden and the lift is 0.
  const lift = hasCoupons ? bottomCouponStickyViewHeight : 0
  // The scan price is passed on only when the route says fromScan, so an mmsPrice without that
  // flag is ignored. The spread of adding.confirmation supplies the modal's open flag, close
  // handler and total quantity.
  return (
    <>
      {adding.isMaxReached && (
        <KXErrorToast
          isWarning
          messageTitle={getLocalizedString('errorMessage.maxQuantityWarningTitle')}
          messageDescription={getLocalizedString('errorMessage.maxQuantityWarningDescription')}
          onErrorCrossIconPress={adding.hideMaxReached}
          testID="Pdp:MaxQuantityWarning"
        />
      )}
      {isKXApp() && <KXSaveFavoriteError />}
      <View style={pageStyles.fill}>
        <ProductSections
          productId={productId}
          product={product}
          scanPrice={params.fromScan ? params.mmsPrice?.listPrice : undefined}
          coupons={productCoupons}
          recommended={recommended}
          listing={listing}
          ads={ads}
          counter={adding.counter}
          refreshing={refreshing}
          onRefresh={onRefresh}
          onScrollToSection={scrollToSection}
          {...scrolling}
        />
        <CouponBottomStickyView
          visible={hasCoupons}
          couponData={productCoupons}
          couponListType={CouponListType.COUPONS_LIST}
          onPressViewCoupons={handleCouponAction}
        />
        {isKXApp() && <KXFavoriteAddedBottomSheet bottomInset={lift} />}
        {isKXApp() && <ListManipulationOverlay BOTTOM_MARGIN={lift} />}
      </View>
      <ProductCounterBottomStickyView visible={isPastSnapshot} data={product} counter={adding.counter} />
      <PDPAddToCartModal data={product} {...adding.confirmation} />
      <KXRefreshTokenLogin targetScreenName="" data={product} {...adding.reLogin} />
    </>
  )
}
