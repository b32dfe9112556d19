/*
 * Turns one block of the home feed into an element by looking up its type in a table of renderers.
 * A renderer receives the block with its content and the feed with what the rows share, and picks
 * what its component needs from either. Some blocks only mark a position, and their data comes
 * from the feed or from the component itself. A type can also be limited to one brand, in which
 * case its row stays in the feed but draws nothing.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import type {BannerAdReporter} from '@/components/organisms/bannerAds/adExchange'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {isKXApp} from '@/config/brand'
import {getHomeCarouselBannerAdsCount} from '@/config/configuration'
import {isBrowser} from '@/platform/system'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {HomeContentBlock} from '@/types/content'
import {HomeBlockType as Type} from '@/types/homeBlocks'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {HomeContentCarousel} from './banners/HomeContentCarousel'
import {OccasionCarousalComponent} from './banners/OccasionCarousalComponent'
import {BrandProducts} from './categories/BrandProducts'
import {CategoryListingComponent} from './categories/CategoryListingComponent'
import {ExploreCategoryComponent, productCategoriesTile} from './categories/ExploreCategoryComponent'
import {ThrillingCategories} from './categories/ThrillingCategories'
import {TopCategoriesComponent} from './categories/TopCategoriesComponent'
import {recordsOf, textOf} from './feed/blockFields'
import {Divider, Section} from './feed/Section'
import {HomeHeaderComponent} from './head/HomeHeaderComponent'
import {HomeTitle} from './head/HomeTitle'
import {KXAnnouncementBanner} from './head/KXAnnouncementBanner'
import {MenuBannerComponent} from './head/MenuBannerComponent'
import {SearchRow} from './head/SearchRow'
import {StoreBannerHomeScreen} from './head/StoreBannerHomeScreen'
import {getTrendingCategoriesBannerPlacement} from './homeRows'
import {
  AdsAndBooksHomeComponent,
  BannerAdCarousel,
  BannerAds,
  CouponCarousel,
  DayPartProductCarousel,
  FavoriteShoppingListCarousel,
  ProductTileHomeComponent,
  RecentlyViewedProductCarousel,
  WeeklyAdCarousel,
} from './lazyBlocks'
import {AdBannerTile} from './promotions/AdBannerTile'
import {DeliveryBanner} from './promotions/DeliveryBanner'
import {HotButtonHomeComponent} from './shortcuts/HotButtonHomeComponent'
import {QuickTilesComponent} from './shortcuts/QuickTilesComponent'

/** What the feed passes to its rows. */
export type Feed = {
  /**
   * The trending categories need the whole list, because their banner placement is worked out from
   * the block together with all rows.
   */
  rows: HomeContentBlock[]
  /**
   * Run by a press on the logo in the search row.
   */
  refresh: () => void
  /**
   * Becomes the content key of the banner ad carousel, so a new count gives it a new key.
   */
  refreshCount: number
  refreshing: boolean
  /**
   * Undefined while there is no ad to show, and then the ad row is left out with its section.
   */
  midPageAd?: BannerAdRecord
  reportAd: BannerAdReporter
}

/**
 * ReactNode includes false and undefined, which React draws as nothing. The renderers that start
 * with a condition and `&&` rely on this.
 */
type Renderer = (block: HomeContentBlock, feed: Feed) => ReactNode

/**
 * Shared by both coupon blocks, which differ only in the expiring-soon flag. The brand check wraps
 * the section as well, so the other brand gets no empty divided section.
 */
const renderCouponCarousal = (isExpiringSoonHome: boolean, {refreshing}: Feed) =>
  isKXApp() && (
    <Section isDivided>
      <CouponCarousel
        isTavloCoupon
        isComingFromHome
        isExpiringSoonHome={isExpiringSoonHome}
        refreshing={refreshing}
      />
    </Section>
  )

/**
 * Shared by the top categories and the coupon categories. The dividers are placed by hand here,
 * where other rows leave them to `Section`.
 */
const renderCategories = (block: HomeContentBlock, isCouponCategory: boolean) => (
  <>
    <Divider />
    <TopCategoriesComponent data={block} isCouponCategory={isCouponCategory} />
    <Divider isClose />
  </>
)

/**
 * A function and not a constant, so that the number of ads is read from the configuration at each
 * render and not once when the module loads.
 */
const getHeroRequest = () => ({
  placement: BANNER_PLACEMENT.HOME_PAGE,
  bannerSlotIds: [
    {slotId: BANNER_TYPE.HERO_CAROUSEL_BANNER, maxNumberOfAds: getHomeCarouselBannerAdsCount()},
  ],
})

/**
 * The entries are called as plain functions and not rendered as components, so they must not use
 * hooks: the hooks would join those of the calling component, and their order would change with
 * the rows. The keys are the values of the block types, so two types with the same value would
 * leave only the later entry.
 */
const renderers: Record<string, Renderer> = {
  // Phones make room for the pull-to-refresh loader themselves.
  [Type.DEFAULT_COMPONENT]: (_, {refreshing}) => refreshing && isBrowser && <View style={styles.pullGap} />,
  // The block itself is ignored here, since the row takes only the refresh callback.
  [Type.SEARCH_COMPONENT]: (_, {refresh}) => <SearchRow onLogoPress={refresh} />,
  [Type.HOME_TITLE_COMPONENT]: () => <HomeTitle />,
  [Type.ANNOUNCEMENT_BANNER]: () => <KXAnnouncementBanner />,
  // The brand is checked at render time, not when the table is built.
  [Type.HEADER_COMPONENT]: () => isKXApp() && <HomeHeaderComponent />,
  [Type.STORE_COMPONENT]: () => <StoreBannerHomeScreen isLegacyStore />,
  [Type.MENU_BANNER]: ({content}, {refreshing}) => (
    <MenuBannerComponent menuName={textOf(content)} refreshing={refreshing} />
  ),

  // The placement is fixed for this block. The trending categories use the same carousel but work
  // theirs out.
  [Type.CONTENT_CAROUSEL]: ({homeBanner}) => (
    <HomeContentCarousel
      carouselData={recordsOf(homeBanner)}
      bannerAdPlacement={Type.HOMEPAGE_FIRST_CAROUSAL}
    />
  ),
  [Type.OCCASION_DRIVER]: ({occasionData}) => (
    <OccasionCarousalComponent carouselData={recordsOf(occasionData)} />
  ),
  [Type.HOT_BUTTONS]: ({buttons}) => <HotButtonHomeComponent data={recordsOf(buttons)} />,
  [Type.QUICK_TILES]: ({tiles}) => (
    <Section isDivided>
      <QuickTilesComponent data={recordsOf(tiles)} />
    </Section>
  ),

  // False asks for the general coupons and true, in the next entry, for those that expire soon.
  [Type.TAVLO_COUPONS_CAROUSAL]: (_, feed) => renderCouponCarousal(false, feed),
  [Type.EXPIRING_COUPONS_CAROUSAL]: (_, feed) => renderCouponCarousal(true, feed),

  // Both components get the same block, so the banner and the products below it come from one
  // piece of content.
  [Type.PRODUCT_CAROUSAL]: block => (
    <Section isDivided>
      <AdBannerTile data={block} />
      <ProductTileHomeComponent data={block} />
    </Section>
  ),
  // The same product component as above, but without the section and the banner, and with a screen
  // name of its own.
  [Type.PROMOTED_PRODUCTS_CAROUSEL]: block => (
    <ProductTileHomeComponent data={block} screenName={Type.HOMEPAGE_FIRST_CAROUSAL} />
  ),
  [Type.TIME_OF_DAY_PRODUCT_CAROUSEL]: block => <DayPartProductCarousel data={block} />,
  [Type.FEATURED_WEEKLY_AD]: (_, {refreshing}) => <WeeklyAdCarousel refreshing={refreshing} />,
  [Type.FAVORITE_SHOPPING_LIST_CAROUSEL]: () => isKXApp() && <FavoriteShoppingListCarousel />,
  [Type.RECENTLY_VIEWED_PRODUCT_CAROUSEL]: () => <RecentlyViewedProductCarousel />,

  [Type.TOP_CATEGORIES]: block => renderCategories(block, false),
  [Type.COUPON_CATEGORY]: block => renderCategories(block, true),
  // The carousel takes a list, so the block's single banner is wrapped in an array: a banner B
  // becomes [B]. The categories below come from the block's `content` field.
  [Type.TRENDING_CATEGORIES_COMPONENT]: (block, {rows}) => (
    <Section isSpaced>
      <HomeContentCarousel
        carouselData={recordsOf([block.homeBanner])}
        bannerAdPlacement={getTrendingCategoriesBannerPlacement(block, rows)}
      />
      <CategoryListingComponent topCategoriesData={recordsOf(block.content)} isHomeScreen />
    </Section>
  ),
  [Type.THRILLING_FINDS]: block => <ThrillingCategories data={block} />,
  [Type.FAMILY_BRAND]: block => <BrandProducts data={block} />,
  // The data does not come from the block, which only decides where the tile stands in the feed.
  [Type.EXPLORE_PRODUCT_CATEGORY_TILE]: () => <ExploreCategoryComponent data={productCategoriesTile()} />,

  // The request object is built anew at each render, so its identity says nothing about a change.
  // The content key carries the refresh count instead.
  [Type.BANNER_AD_CAROUSEL]: (_, {refreshCount}) => (
    <BannerAdCarousel
      isSponseredCarousal
      bannerPayload={getHeroRequest()}
      contentKey={refreshCount}
      bannerType={BANNER_TYPE.MEDIUM_BANNER}
      analyticsName="Ad Carousel Home"
    />
  ),
  // The ad and its impression reporter come from the feed. The condition stands outside the
  // section, so that a missing ad leaves no spacing behind.
  [Type.AD]: (_, {midPageAd, reportAd}) =>
    midPageAd && (
      <Section isSpaced>
        <BannerAds
          adData={midPageAd}
          handleBannerAdImpression={reportAd}
          type={BANNER_TYPE.MEDIUM_BANNER}
          analyticsName="home"
        />
      </Section>
    ),
  [Type.ADS_AND_BOOKS]: () => (
    <Section isDivided>
      <AdsAndBooksHomeComponent />
    </Section>
  ),
  // The section is rendered even when the delivery banner inside it returns null.
  [Type.BANNER_CTA]: () => (
    <Section isSpaced isDivided>
      <DeliveryBanner />
    </Section>
  ),
}

/** Returns null for an unknown type. */
export const renderTiles = (item: HomeContentBlock, feed: Feed) =>
  Object.hasOwn(renderers, item.type) ? renderers[item.type](item, feed) : null

const styles = StyleSheet.create({pullGap: {height: HD(60), backgroundColor: readColor(Core.white)}})
