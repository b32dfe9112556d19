/*
 * Lays out the product page as one scroll view: an ad header, the snapshot, and the other sections
 * inside BelowTheFold. The content is built in a record keyed by slot id, while sectionIds alone
 * sets the order and with it the index under which a row reports its layout. Missing data or a
 * brand check leaves a row empty instead of removing it, so the indexes used for scrolling stay
 * fixed.
 */
import {type ReactNode, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {BelowTheFold} from '@/components/layout/BelowTheFold'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {BrandRefreshControl} from '@/components/loader/BrandRefreshControl'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {PDP_SLOT_ID} from '@/components/organisms/couponClip/pdpSlotIds'
import {HD} from '@/components/tokens/scaling'
import {isAppZV, isKXApp} from '@/config/brand'
import {getIsSubmitReviewEnabled} from '@/config/configuration'
import type {CouponRecord} from '@/types/coupon'
import type {ProductDetailRecord, ProductRecord} from '@/types/product'
import {BANNER_TYPE} from '@/utils/constants/bannerAds'
import type {CounterState} from './addToCart/useAddToCart'
import {DescriptionAndSpecification} from './DescriptionAndSpecification'
import {ProductCoupons} from './offers/ProductCoupons'
import {SnapTile} from './offers/SnapTile'
import {WeeklyAdsDeals} from './offers/WeeklyAdsDeals'
import {pageStyles} from './pageStyles'
import {Recommendations} from './Recommendations'
import {AllReviews} from './reviews/AllReviews'
import {ReviewComponent} from './reviews/ReviewComponent'
import {ReviewThisProduct} from './reviews/ReviewThisProduct'
import type {ReviewListingState} from './reviews/useReviewListing'
import {indexOfSection, type SectionId, sectionIds} from './sections'
import {ProductSnapshot} from './snapshot/ProductSnapshot'
import type {useProductPageAds} from './useProductPageAds'
import {LIST_HEADER, type useSectionScroll} from './useSectionScroll'

export const PdpAllSectionsListTestId = 'Pdp:AllSectionsList'

/**
 * The scroll props are picked from the hook's own return type, so a changed signature there shows
 * up here as a type error.
 */
type ProductSectionsProps = Pick<
  ReturnType<typeof useSectionScroll>,
  'listRef' | 'onRowLayout' | 'onScroll'
> & {
  productId: string
  /**
   * Can be undefined even when the sections are shown, so each use below has to allow for that.
   */
  product?: ProductDetailRecord
  /** The store's price from a barcode scan. */
  scanPrice?: number
  coupons: CouponRecord[]
  recommended: ProductRecord[]
  listing: ReviewListingState
  ads: ReturnType<typeof useProductPageAds>
  counter: CounterState
  refreshing: boolean
  onRefresh: () => void
  onScrollToSection: (index: number) => void
}

/**
 * Copies both the product and its price, so the object held by the data hook is not changed. With
 * a list price of 2 USD and a scan price of 1.25 the result holds 1.25 and still USD. A scan price
 * of 0 or undefined is falsy and returns the product as it came. Only the snapshot receives this
 * copy; the other sections read the original.
 */
const withListPrice = (product: ProductDetailRecord, listPrice?: number) =>
  isAppZV() && listPrice ? {...product, price: {...product.price, listPrice}} : product

/** The nine sections. A scroll view, so that all stay mounted and keep their state. */
export function ProductSections({
  productId,
  product,
  scanPrice,
  coupons,
  recommended,
  listing,
  ads: {pencilAd, mediumAd, isAwaited, handleBannerAdImpression},
  counter,
  refreshing,
  onRefresh,
  onScrollToSection,
  listRef,
  onRowLayout,
  onScroll,
}: ProductSectionsProps) {
  // The function itself is passed, so React reads the setting on mount and keeps the answer. The
  // review row therefore cannot come or go while the page is open.
  const [canSubmitReview] = useState(getIsSubmitReviewEnabled)
  const isKovex = isKXApp()

  // The Record type demands an entry for each SectionId, so a new id does not compile until it has
  // content here. Entries that are false or undefined render nothing. Turning a review page
  // scrolls back to the top of the reviews row, and the medium banner shares that row because it
  // has no index of its own.
  const sections: Record<SectionId, ReactNode> = {
    [PDP_SLOT_ID.PRODUCT_SNAPSHOT]: product && (
      <ProductSnapshot
        data={withListPrice(product, scanPrice)}
        counter={counter}
        onScrollToSection={onScrollToSection}
      />
    ),
    [PDP_SLOT_ID.WEEKLY_ADD]: isKovex && <WeeklyAdsDeals weeklyDeals={product?.weeklyDeals} />,
    [PDP_SLOT_ID.SNAP_ELIGIBLE]: isKovex && product?.snapEligible === true && <SnapTile />,
    [PDP_SLOT_ID.COUPON_CAROUSEL]: isKovex && <ProductCoupons coupons={coupons} />,
    [PDP_SLOT_ID.SNAPSHOT_DESCRITION]: product && <DescriptionAndSpecification data={product} />,
    [PDP_SLOT_ID.RECOMMENDED_PRODUCTS]: <Recommendations products={recommended} />,
    [PDP_SLOT_ID.REVIEW_SNAPSHOT]: (
      <ReviewComponent reviews={listing.statistics} onScrollToSection={onScrollToSection} />
    ),
    [PDP_SLOT_ID.SUBMIT_RATING]: canSubmitReview && <ReviewThisProduct />,
    [PDP_SLOT_ID.ALL_REVIEWS]: (
      <>
        <AllReviews
          productId={productId}
          listing={listing}
          onPageTurn={() => onScrollToSection(indexOfSection(PDP_SLOT_ID.ALL_REVIEWS))}
        />
        <BannerAds
          adData={mediumAd}
          type={BANNER_TYPE.MEDIUM_BANNER}
          handleBannerAdImpression={handleBannerAdImpression}
        />
        {!isKovex && <View style={styles.strip} />}
      </>
    ),
  }

  // The outer View is rendered even for an empty section, so it still reports a layout and later
  // rows keep their index. Dropping empty rows before the map would shift each index after them.
  // The destructuring relies on the snapshot being first in sectionIds, since that row alone is
  // placed outside BelowTheFold.
  const [snapshot, ...others] = sectionIds.map((id, index) => (
    <View key={id} onLayout={event => onRowLayout(index, event)} testID={`Pdp:Section:${id}`}>
      <RowBoundary item={product}>{sections[id]}</RowBoundary>
    </View>
  ))

  // The ad header reports under LIST_HEADER and not under a row index, because it sits above the
  // rows and is not one of the sections. The throttle of 16 ms allows about one scroll event per
  // frame at 60 frames a second. With "handled", a button in the list reacts to the first tap
  // while the keyboard is open.
  return (
    <ScrollView
      ref={listRef}
      onScroll={onScroll}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        isKovex ? <BrandRefreshControl refreshing={refreshing} onRefresh={onRefresh} /> : undefined
      }
      style={pageStyles.fill}
      testID={PdpAllSectionsListTestId}
    >
      <View onLayout={event => onRowLayout(LIST_HEADER, event)}>
        <View style={pageStyles.rule} />
        <BannerAds
          adData={pencilAd}
          isAwaited={isAwaited}
          type={BANNER_TYPE.PENCIL_BANNER}
          isFromPDPBanner
          handleBannerAdImpression={handleBannerAdImpression}
        />
        <View style={pageStyles.rule} />
      </View>
      {snapshot}
      <BelowTheFold>{others}</BelowTheFold>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: {height: HD(24)},
})
