/*
 * Shows a block's products under a header with a title and, in one of the two app brands, a link.
 * The products come from useProductDataListing; a placeholder holds the room until the first
 * answer, and a block without products disappears together with its header. The brand also decides
 * the card component and the carousel's height: one is fixed, the other follows the tallest card
 * measured so far.
 */
import {useState} from 'react'
import type {LayoutChangeEvent} from 'react-native'
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import KXCarousel from '@/components/carousel/KXCarousel'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {KXLoader} from '@/components/loader/KXLoader'
import {TILE_WIDTH} from '@/components/organisms/productCarousel/carouselTypes'
import {ProductTileCarousalItem} from '@/components/organisms/productCarousel/ProductTileCarousalItem'
import {ProductTileCarouselRenderItems} from '@/components/organisms/productCarousel/ProductTileCarouselRenderItems'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import type {ProductCarouselBlock} from '@/types/content'
import type {Navigation} from '@/types/routes'
import {followCallToAction} from '@/utils/callToAction'
import {GAManager} from '@/utils/GAManager'
import {useProductDataListing} from './useProductDataListing'

/**
 * The click is tracked after the call to action has resolved, so a rejected one isn't counted.
 */
const followLink = async (navigation: Navigation, block: ProductCarouselBlock) => {
  await followCallToAction(block, navigation)
  GAManager.trackLinkClick(block.ctaLabel)
}

/** A block's products as cards in a paged carousel. */
export function ProductTileHomeComponent(props: {data: ProductCarouselBlock; screenName?: string}) {
  const {data, screenName} = props
  const navigation = useNavigation()
  const {productsData, isLoading} = useProductDataListing(props)
  // Starting height for the measured cards, in use until a taller one reports its layout.
  const [tallest, setTallest] = useState(HD(160))
  const isZV = isAppZV()

  // These returns must stay below the hooks above, since React needs the same hooks in the same
  // order on each render.
  if (isLoading) return isZV ? <KXLoader style={styles.placeZV} /> : <View style={styles.placeKX} />
  if (productsData.length === 0) return null

  // The updater form matters because several cards can report before the next render. The height
  // grows but never shrinks: with 160 known, a card of 150 changes nothing and one of 190 raises
  // it to 190. An unchanged value causes no further layout round.
  const makeRoom = ({nativeEvent: {layout}}: LayoutChangeEvent) =>
    setTallest(known => Math.max(known, layout.height))

  return (
    <View>
      <ProductTileHomeComponentHeader
        carousalTitle={data.carousalTitle}
        linkText={isZV ? data.ctaLabel : undefined}
        onLinkPress={() => followLink(navigation, data)}
      />
      <KXCarousel
        data={productsData}
        tileWidth={TILE_WIDTH}
        carouselStyle={{height: isZV ? tallest + HD(24) : HD(234)}}
        showPageIndicator
        renderContent={item => (
          <View style={styles.page}>
            <RowBoundary item={item}>
              {isZV ? (
                <View onLayout={makeRoom}>
                  <ProductTileCarousalItem item={item} screenName={screenName} />
                </View>
              ) : (
                <ProductTileCarouselRenderItems item={item} />
              )}
            </RowBoundary>
          </View>
        )}
      />
    </View>
  )
}

/**
 * Both texts are optional and drop out separately. The link text is passed for the ZV brand alone,
 * so the other brand's header has no link even if the block has a label.
 */
type HeaderProps = {carousalTitle?: string; linkText?: string; onLinkPress: () => void}

const ProductTileHomeComponentHeader = ({carousalTitle, linkText, onLinkPress}: HeaderProps) => (
  <View style={styles.header}>
    {carousalTitle ? (
      <Text accessibilityRole="header" style={styles.title} testID="productTileHomeComponentHeader:TestID">
        {carousalTitle}
      </Text>
    ) : null}
    {linkText ? (
      <Touchable
        onPress={onLinkPress}
        style={reachBeyond(0, 12)}
        testID="productTileHomeComponentLink:TestID"
      >
        <Text style={styles.link}>{linkText}</Text>
      </Touchable>
    ) : null}
  </View>
)

/**
 * The placeholder heights differ by brand because the loaded carousels do. The title's flex of 1
 * takes the free width and pushes the link to the far end.
 */
const styles = StyleSheet.create({
  placeKX: {height: HD(326)},
  placeZV: {height: HD(276), alignItems: 'center', justifyContent: 'center'},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingTop: HD(20),
    paddingHorizontal: WD(20),
  },
  title: {...KXStyle.preset05_bold, flex: 1},
  link: {...KXStyle.preset08_bold, color: readColor(Core.Primary.p70), textDecorationLine: 'underline'},
  page: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
