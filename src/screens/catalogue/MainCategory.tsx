/*
 * Lays out the category page from sections that the parent has loaded: an ad carousel, the
 * featured categories, coupons, rows of categories and a last banner. The brand decides where the
 * featured ones go, into a grid of tiles for Kovex or among the rows for Zolvane. Presses, retries
 * and banner events go back to the parent, so no state is kept here.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {BelowTheFold} from '@/components/layout/BelowTheFold'
import {LoadFailure} from '@/components/layout/LoadFailure'
import type {BannerAdReporter} from '@/components/organisms/bannerAds/adExchange'
import {BannerAdCarousel} from '@/components/organisms/bannerAds/BannerAdCarousel'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {CategoryTile} from '@/components/organisms/contentTiles/CategoryTile'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {CategorySection} from '@/normalize/categories'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {CategoryRow} from '@/types/routes'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {MAIN_CATEGORY_ID} from '@/utils/constants/catalogue'
import {CategoryRows} from './CategoryRows'
import {pageStyles} from './pageStyles'
import {TrendingCoupons} from './TrendingCoupons'

type MainCategoryProps = {
  mainSections: CategorySection[]
  featuredSections: CategorySection[]
  /**
   * Without a banner the ad's place still renders, with undefined for its data.
   */
  banner?: BannerAdRecord
  onBannerEvent: BannerAdReporter
  onFeaturedPress: (category: CategoryRow) => void
  onRowPress: (category: CategoryRow) => void
  onRetry: () => void
}

/**
 * Kept outside the component, so the carousel gets the same object on each render.
 */
const carouselAds = {
  placement: BANNER_PLACEMENT.RUN_OF_SITE,
  bannerSlotIds: [{slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: 5}],
}

export function MainCategory({
  mainSections,
  featuredSections,
  banner,
  onBannerEvent,
  onFeaturedPress,
  onRowPress,
  onRetry,
}: MainCategoryProps) {
  const isZolvane = isAppZV()
  // Kovex shows this one section in its grid. Zolvane puts the whole list ahead of the main
  // sections, so one featured and two main sections give it three blocks of rows, and Kovex a grid
  // and two blocks.
  const featured = featuredSections.at(0)
  // The retry page takes over if there is nothing at all to show. With featured sections but no
  // main ones, the page still renders, and a smaller loss is reported by the LoadFailure below the
  // rows, with the same retry.
  if (mainSections.length === 0 && !featured) return <LoadFailure onRetry={onRetry} />
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={pageStyles.content}>
      <BannerAdCarousel
        bannerPayload={carouselAds}
        bannerType={BANNER_TYPE.MEDIUM_BANNER}
        isSponseredCarousal
        analyticsName="Ad Carousel Explore"
      />
      {!isZolvane && (
        <>
          <Heading section={featured} />
          <View testID="MainCategory:featured" style={styles.grid}>
            {featured?.data?.map(category => (
              <CategoryTile key={category.id} item={category} isMainCategory itemSelected={onFeaturedPress} />
            ))}
          </View>
        </>
      )}
      <BelowTheFold>
        <TrendingCoupons />
        {(isZolvane ? [...featuredSections, ...mainSections] : mainSections).map((section, index) => (
          <View key={section.id ?? index}>
            <Heading section={section} />
            <CategoryRows rows={section.data ?? []} hasImages onPress={onRowPress} />
          </View>
        ))}
        {mainSections.length === 0 && <LoadFailure onRetry={onRetry} />}
        <BannerAds
          adData={banner}
          type={BANNER_TYPE.MEDIUM_BANNER}
          handleBannerAdImpression={onBannerEvent}
        />
      </BelowTheFold>
    </ScrollView>
  )
}

/**
 * The title depends on the id alone: MAIN_CATEGORY_ID gives the title for products by category,
 * and another id, or no section, gives the featured one. A section's own name isn't shown.
 */
const Heading = ({section}: {section?: CategorySection}) => (
  <Text
    accessibilityRole="header"
    style={[isAppZV() ? KXStyle.preset05_bold : KXStyle.preset06_bold, styles.heading]}
  >
    {getLocalizedString(
      section?.id === MAIN_CATEGORY_ID ? 'mainCategory.productByCategoryTitle' : 'mainCategory.featured',
    )}
  </Text>
)

const styles = StyleSheet.create({
  heading: {paddingTop: HD(20), paddingBottom: HD(8), paddingHorizontal: WD(20)},
  // Four tiles fill a row. One spare point keeps the fourth from wrapping because of rounding.
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 10, paddingRight: 9},
})
