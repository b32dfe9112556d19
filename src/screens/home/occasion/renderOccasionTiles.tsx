/*
 * Turns one content block of the occasion page into its row. A table maps the block's type to a
 * renderer, and renderOccasionTiles, which the feed calls for its rows, looks the type up there.
 * Renderers that need the block's contents are built by withContents, which hands over a record or
 * renders nothing. Numbered slots of one kind share a renderer, so the same sort of content can
 * appear at several places on a page.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {KXPlpSearchHeader} from '@/components/organisms/searchBar/KXPlpSearchHeader'
import {useSearchEntry} from '@/components/organisms/searchBar/useSearchEntry'
import {useNavigation} from '@/hooks/useNavigation'
import type {DayPartEntry, HomeContentBlock, OccasionCoupons, OccasionTextContents} from '@/types/content'
import {OccasionTileType as Type} from '@/types/homeBlocks'
import {screenName} from '@/utils/analyticsNames'
import {CategoryListingComponent} from '../categories/CategoryListingComponent'
import {recordsOf, textOf} from '../feed/blockFields'
import {Divider, Section} from '../feed/Section'
import {MenuBannerComponent} from '../head/MenuBannerComponent'
import {DeliveryBanner} from '../promotions/DeliveryBanner'
import {BestSellingProductCarousel} from './BestSellingProductCarousel'
import {KXOccasionContentCarousel} from './KXOccasionContentCarousel'
import {OccasionText} from './OccasionText'
import {RelatedCouponCarousel} from './RelatedCouponCarousel'

type Renderer = (block: HomeContentBlock) => ReactNode

/**
 * This is a component of its own because it calls hooks. The table entry returns it as an element,
 * so the hooks belong to this row and not to whatever runs the renderer.
 */
function OccasionSearchRow() {
  const navigation = useNavigation()
  const entry = useSearchEntry({ScreenNameComingFrom: screenName.OCCASION})
  return (
    <View role="group" accessibilityLabel="Search Container" testID="Occasion:SearchContainer">
      <KXPlpSearchHeader
        {...entry}
        showBackIcon
        showScanIcon
        occasionLanding
        onBackPress={navigation.goBack}
      />
    </View>
  )
}

/**
 * The header is a single value, wrapped in a list because the carousel takes a list. The divider
 * needs an exact true, so a missing flag draws none.
 */
const categories: Renderer = ({occasionHeader, content, showDivider}) => (
  <>
    <KXOccasionContentCarousel carouselData={recordsOf([occasionHeader])} />
    <CategoryListingComponent topCategoriesData={recordsOf(content)} isHomeScreen isOccasionCategory />
    {showDivider === true && <Divider isClose />}
  </>
)

/**
 * Adapts a renderer of typed contents to one that takes a block. The comma in the type parameter
 * is needed in a TSX file, where the bare form would be parsed as a tag.
 */
const withContents =
  <Contents,>(render: (contents: Contents) => ReactNode): Renderer =>
  ({contents}) => {
    // recordsOf works on lists, so the single value goes in as a list of one and the first result
    // is taken out. If none comes back, the row is null.
    const [record] = recordsOf<Contents>([contents])
    return record ? render(record) : null
  }

const text = withContents<OccasionTextContents>(data => <OccasionText data={data} />)
const bestSelling = withContents<DayPartEntry>(data => <BestSellingProductCarousel data={data} />)
const relatedCoupons = withContents<OccasionCoupons>(data => <RelatedCouponCarousel couponData={data} />)

const renderers: Record<string, Renderer> = {
  [Type.SEARCH_COMPONENT]: () => <OccasionSearchRow />,
  [Type.MENU_BANNER]: ({content}) => <MenuBannerComponent menuName={textOf(content)} />,
  [Type.OCCASION_CATEGORY_CAROUSAL_SLOT_1]: categories,
  [Type.OCCASION_CATEGORY_CAROUSAL_SLOT_2]: categories,
  [Type.OCCASION_CATEGORY_CAROUSAL_SLOT_3]: categories,
  [Type.OCCASION_TEXT_01]: text,
  [Type.OCCASION_BEST_SELLING_SLOT_1]: bestSelling,
  [Type.OCCASION_BEST_SELLING_SLOT_2]: bestSelling,
  [Type.OCCASION_BEST_SELLING_SLOT_3]: bestSelling,
  [Type.OCCASION_RELATED_COUPON_SLOT_1]: relatedCoupons,
  [Type.OCCASION_RELATED_COUPON_SLOT_2]: relatedCoupons,
  [Type.OCCASION_RELATED_COUPON_SLOT_3]: relatedCoupons,
  [Type.AD_UNIT]: () => (
    <Section isSpaced>
      <DeliveryBanner />
    </Section>
  ),
}

/**
 * The type comes from loaded content, so the own-property check matters: a type such as
 * "constructor" would otherwise find a function inherited from Object.prototype. An unknown type
 * renders nothing.
 */
export const renderOccasionTiles = (item: HomeContentBlock) =>
  Object.hasOwn(renderers, item.type) ? renderers[item.type](item) : null
