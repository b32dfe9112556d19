/*
 * Lays out the page of one coupon: banner, tile, terms, and below them the qualifying products, a
 * scan button, the related coupons and a second banner. The coupon's data, its status and the
 * retry come from useCouponDetail, while the handlers here only report a tap and navigate. A
 * status of 400 or more puts an error in the tile's place even if an older coupon is still held. A
 * reload keeps the present content and lays the loader on top.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {ListHeaderButton} from '@/components/buttons/ListHeaderButton'
import {BelowTheFold} from '@/components/layout/BelowTheFold'
import {Collapsible} from '@/components/layout/Collapsible'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {KXLoader} from '@/components/loader/KXLoader'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {useShowCouponError} from '@/components/organisms/couponClip/useShowCouponError'
import {KXCouponCarousel} from '@/components/organisms/couponTiles/KXCouponCarousel'
import {isFromOwnList, UnclipNotice, useUnclipNotice} from '@/components/organisms/couponTiles/UnclipNotice'
import {KXProductCarouselType} from '@/components/organisms/productCarousel/carouselTypes'
import {KXProductCarousel} from '@/components/organisms/productCarousel/KXProductCarousel'
import {FavoriteOverlays} from '@/components/organisms/saveFavorite/FavoriteOverlays'
import {KXStoreHeader} from '@/components/organisms/storeHeader/KXStoreHeader'
import {ServiceError} from '@/components/toasts/ServiceError'
import {Core, readColor} from '@/components/tokens/colors'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {useAppDispatch} from '@/slices/hooks'
import {resetCodeScannedData} from '@/slices/scanProduct'
import {eventValues, linkName} from '@/utils/analyticsNames'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {RELATED_COUPONS} from '@/utils/constants/coupons'
import {GAManager} from '@/utils/GAManager'
import {onScanClick} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {CouponPage} from '../CouponPage'
import {CouponSearchHeader} from '../CouponSearchHeader'
import {CouponTile} from './CouponTile'
import {useCouponDetail} from './useCouponDetail'

/**
 * Kept outside the component, so that useBannerAds receives the same object on every render. It
 * asks for one ad in each of two slots.
 */
const bannerRequest = {
  placement: BANNER_PLACEMENT.COUPON,
  bannerSlotIds: [
    {slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: 1},
    {slotId: BANNER_TYPE.PDP_PENCIL_BANNER, maxNumberOfAds: 1},
  ],
}

type CouponDetailProps = {couponId?: string; couponListType?: string}

/**
 * The lower part waits until there is a coupon or the request has ended. A failed load therefore
 * still shows the scan button, with the products and related coupons emptied by the hook. At most
 * five products go into the carousel: of eight, the first five appear and Show All leads to the
 * rest.
 */
export function CouponDetailComponent({couponId, couponListType}: CouponDetailProps) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  // An errorCode of 0 means no error status. It is also 0 before the first answer, which is why
  // isUnanswered is a flag of its own and not derived here.
  const {couponDetail, errorCode, isUnanswered, retry, cdpLoading, qualifyingProducts, relatedCoupons} =
    useCouponDetail(couponId)
  const {bannerAds, isAwaited, handleBannerAdImpression} = useBannerAds(bannerRequest)
  // The tile on this page sends its clips with isCouponList false. The condition lets those
  // through and leaves out clips made in a coupon list, which would otherwise bring up the notice
  // here too.
  const {isNoticeShown, hideNotice} = useUnclipNotice(clip => isFromOwnList(clip) && !clip.isCouponList)
  useShowCouponError()

  // Gives undefined while the ads haven't arrived and when the slot has none. Taking the first
  // banner is enough, because the request allows one ad for each slot.
  const bannerOf = (slot: string) => bannerAds?.find(({slotId}) => slotId === slot)?.banners?.[0]
  const showAll = getLocalizedString('tavloCoupon.showAllLink')

  const openQualifyingProducts = () => {
    GAManager.trackLinkClick(linkName.SHOW_ALL, {event_parameter2: eventValues.QUALIFYING_PRODUCTS})
    // The tap is counted before this check, but without a coupon there is nothing to list and the
    // page stays.
    if (!couponDetail) return
    const {id, offerGroup} = couponDetail
    // The id and offerGroup travel with the route so that the product list can ask for this
    // coupon's products itself. The list in the store may by then belong to another coupon.
    navigation.navigate(RouteNames.productList, {showQualifyingProducts: true, coupon: {id, offerGroup}})
  }

  const openRelatedCoupons = () => {
    GAManager.trackLinkClick(linkName.SHOW_ALL, {event_parameter2: RELATED_COUPONS})
    // A push adds a new list even when one is already in the stack, so going back returns to this
    // coupon. The categories are joined into one string: ['a', 'b'] becomes 'a,b'.
    navigation.push(RouteNames.couponCategoryListScreen, {
      category: {id: RELATED_COUPONS},
      couponCategories: couponDetail?.categories?.join(','),
      parentCouponId: couponDetail?.id,
      couponListType: CouponListType.RELATED_COUPONS_LIST,
    })
  }

  const scanToQualify = () => {
    // The scanner shows the last code again, which may be this coupon's own.
    dispatch(resetCodeScannedData())
    // The scan button is also shown after a failed load, so the id may be undefined here.
    onScanClick(navigation, {checkIfProductQualify: true, couponId: couponDetail?.id, showBack: true})
  }

  return (
    <CouponPage>
      <CouponSearchHeader showBackIcon />
      <View testID="couponDetail:StoreHeader">
        <KXStoreHeader />
      </View>
      <View style={styles.body}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <BannerAds
            adData={bannerOf(BANNER_TYPE.PDP_PENCIL_BANNER)}
            isAwaited={isAwaited}
            type={BANNER_TYPE.PENCIL_BANNER}
            analyticsName="CouponDetail"
            isComingFromCouponScreen
            handleBannerAdImpression={handleBannerAdImpression}
          />
          {isNoticeShown && <UnclipNotice onDismiss={hideNotice} />}
          {isUnanswered && <LoadFailure onRetry={retry} />}
          {errorCode >= 400 ? (
            <ServiceError forScreen="Coupon" statusCode={errorCode} />
          ) : (
            couponDetail && (
              <>
                <CouponTile couponDetail={couponDetail} couponListType={couponListType} />
                <View style={styles.rule} />
                <Collapsible
                  linkText={getLocalizedString('couponDetail.linkText')}
                  contentText={couponDetail.terms}
                />
              </>
            )
          )}
          {/* Not before the coupon, which would push it down. */}
          {(couponDetail || !cdpLoading) && (
            <BelowTheFold>
              {qualifyingProducts.length > 0 && (
                <KXProductCarousel
                  title={getLocalizedString('tavloCoupon.qualifyingProducts')}
                  data={qualifyingProducts.slice(0, 5)}
                  linkText={showAll}
                  onPressLink={openQualifyingProducts}
                  analyticsData={{
                    carouselType: KXProductCarouselType.QUALIFYING_PRODUCT,
                    carouselName: 'Qualifying Products',
                  }}
                />
              )}
              <ViewDivider />
              <ListHeaderButton
                headerText={getLocalizedString('couponDetail.headerText')}
                subtitleText={getLocalizedString('couponDetail.subtitleText')}
                onPressProp={scanToQualify}
              />
              <KXCouponCarousel
                title={getLocalizedString('tavloCoupon.title')}
                link={showAll}
                onPress={openRelatedCoupons}
                data={relatedCoupons}
                couponListType={CouponListType.RELATED_COUPONS_LIST}
                showRelated
                isTavloCoupon
                isComingFromHome
              />
              <BannerAds
                adData={bannerOf(BANNER_TYPE.MEDIUM_BANNER)}
                type={BANNER_TYPE.MEDIUM_BANNER}
                handleBannerAdImpression={handleBannerAdImpression}
              />
            </BelowTheFold>
          )}
        </ScrollView>
        {cdpLoading && <KXLoader />}
      </View>
      <FavoriteOverlays />
    </CouponPage>
  )
}

/**
 * The body takes the height left under the headers; the list scrolls inside it, and the loader is
 * laid out there rather than over the search field.
 */
const styles = StyleSheet.create({
  body: {flex: 1},
  rule: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
})
