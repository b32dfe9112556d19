/*
 * Shows a sponsored ad carousel, then the recommended products, then a divider. The brand picks
 * the product carousel: either the shared component or a local one that fits its height to the
 * tiles it has measured. Both get the same products and the same title.
 */
import {useState} from 'react'
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native'
import KXCarousel from '@/components/carousel/KXCarousel'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {BannerAdCarousel} from '@/components/organisms/bannerAds/BannerAdCarousel'
import {KXProductCarouselType, TILE_WIDTH} from '@/components/organisms/productCarousel/carouselTypes'
import {KXProductCarousel} from '@/components/organisms/productCarousel/KXProductCarousel'
import {ProductTileCarousalItem} from '@/components/organisms/productCarousel/ProductTileCarousalItem'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {pageStyles} from './pageStyles'

export const ProductCarousalContainerTestID = 'ProductCarousal:Container'

/**
 * Looked up once, when the module loads, so the localized strings must be ready by then and a
 * later language change does not reach it.
 */
const title = getLocalizedString('productCarousalPDP.title')

/**
 * Kept outside the component so that it is the same object on each render. An inline object would
 * look changed to any effect or memo that compares it.
 */
const bannerPayload = {
  placement: BANNER_PLACEMENT.PRODUCT_PAGE,
  bannerSlotIds: [{slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: 5}],
}

type Props = {products: ProductRecord[]}

/** The sponsored slides and "You Might Also Like". */
export const Recommendations = ({products}: Props) => (
  <>
    <BannerAdCarousel
      isSponseredCarousal
      bannerPayload={bannerPayload}
      bannerType={BANNER_TYPE.MEDIUM_BANNER}
      analyticsName="Ad Carousel PDP"
    />
    {isKXApp() ? <RecommendedProductCarousel products={products} /> : <ProductCarousal products={products} />}
    <ViewDivider style={pageStyles.band} />
  </>
)

const RecommendedProductCarousel = ({products}: Props) => (
  <KXProductCarousel
    title={title}
    data={products}
    analyticsData={{carouselType: KXProductCarouselType.RECOMMENDED_PRODUCT, carouselName: title}}
  />
)

function ProductCarousal({products}: Props) {
  // A starting height for the carousel until the first tiles have been measured.
  const [tileHeight, setTileHeight] = useState(HD(160))
  // The height only grows, so the tallest tile seen so far decides it: from 160, a tile of 150
  // changes nothing and one of 190 raises it to 190. The updater form compares with the latest
  // value when several tiles report together, and an unchanged result ends the cycle of layout and
  // render.
  const makeRoom = ({nativeEvent: {layout}}: LayoutChangeEvent) =>
    setTileHeight(known => Math.max(known, layout.height))
  // Stands after the hook, which has to run on each render. An empty list hides the title along
  // with the carousel.
  if (products.length === 0) return null
  return (
    <View style={styles.container} testID={ProductCarousalContainerTestID}>
      <Text accessibilityRole="header" accessibilityLabel={title} style={styles.title}>
        {title}
      </Text>
      <KXCarousel
        data={products}
        tileWidth={TILE_WIDTH}
        showPageIndicator
        carouselStyle={{height: tileHeight + HD(24)}}
        renderContent={product => (
          <View onLayout={makeRoom} style={styles.page}>
            <RowBoundary item={product}>
              <ProductTileCarousalItem item={product} isRecommendProduct />
            </RowBoundary>
          </View>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  container: {paddingVertical: HD(16)},
  title: {...KXStyle.preset06_bold, marginBottom: HD(12), paddingHorizontal: WD(20)},
  page: {alignItems: 'center'},
})
