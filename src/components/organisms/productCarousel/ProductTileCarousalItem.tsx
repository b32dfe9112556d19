/*
 * Draws a bordered card with the picture on the left and price, badge, title and rating on the
 * right. It accepts both shapes of `CardProduct`: the flat `imageURL` and `averageRating` win, and
 * the nested `images` and `rating` are the fallback. A tap is reported first and then opens the
 * product page if the product has one.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {eventName} from '@/utils/analyticsNames'
import {decodeHtmlEntities} from '@/utils/formats'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {getBadgeText, isBadgeWord, Pill} from '../productInfo/badges'
import {Price} from '../productInfo/Price'
import {ProductImage} from '../productInfo/ProductImage'
import {ProductTileRating} from '../productInfo/ProductTileRating'
import {hasProductPage} from '../productInfo/productOffers'
import {joinNameAndDescription} from '../productInfo/productTexts'
import {badgeDrawing} from '../productInfo/renderBadgesZV'
import {type CardProduct, reportPromotedProductClick} from './cardTiles'
import {TILE_WIDTH} from './carouselTypes'

/**
 * `isRecommendProduct` selects which click event is sent. `screenName` goes only into the
 * promoted-product event, so it has no effect on a recommended product.
 */
type ProductTileCarousalItemProps = {item: CardProduct; isRecommendProduct?: boolean; screenName?: string}

/** Zolvane's card in a paged carousel. */
export function ProductTileCarousalItem({
  item,
  isRecommendProduct = false,
  screenName = 'HomePage_First_Carousal',
}: ProductTileCarousalItemProps) {
  const navigation = useNavigation()
  // The title stays undecoded here, and HTML entities are decoded only where it is drawn. The
  // recommended-product event therefore carries the raw text.
  const title = item.description ? joinNameAndDescription(item) : (item.name ?? '')
  // Only the first word is shown. `badges` is read only when `badge` is null or undefined; an
  // empty `badge` list ends the search without a badge.
  const badge = (item.badge ?? item.badges)?.[0]

  const open = () => {
    if (isRecommendProduct) {
      GAManager.trackEvent(eventName.RECOMMENDED_PRODUCT_CLICK, {
        event_parameter4: title,
        event_parameter5: item.id,
      })
    } else {
      // This event takes the plain name, not the joined title that the other branch sends.
      reportPromotedProductClick(screenName, item.name ?? '', item.id)
    }
    // The check comes after the reporting, so a tap on a product without a page still counts as a
    // click.
    if (hasProductPage(item)) navigation.push(RouteNames.productDetail, {productId: item.id})
  }

  // `badgeDrawing` gets the first chance at the badge word, and `CardPill` is used only when it
  // returns null or undefined.
  return (
    <Touchable testID="ProductTileCarousalItemClick:TestID" onPress={open} style={styles.card}>
      <View style={styles.left}>
        <ProductImage
          testID="ProductTileCarousalItemImage:TestID"
          imageURL={item.imageURL ?? item.images?.[0]?.url}
          styles={styles.picture}
        />
      </View>
      <View testID="ProductTileCarousalItemContent:TestID" style={styles.content}>
        <Price item={item} isCardView />
        {badge ? (badgeDrawing(badge) ?? <CardPill word={badge} />) : null}
        <Text
          testID="ProductTileCarousalItemDescription:TestID"
          accessibilityLabel={item.description}
          numberOfLines={2}
          style={KXStyle.preset08}
        >
          {decodeHtmlEntities(title)}
        </Text>
        <ProductTileRating availableStars={item.averageRating ?? item.rating?.averageRating} />
      </View>
    </Touchable>
  )
}

/**
 * Draws a badge word as an upper-case pill. Sale is tested before clearance in both colours, so a
 * word that matched both would look like a sale. Words other than these two keep their spelling
 * for the `getBadgeText` lookup.
 */
function CardPill({word}: {word: string}) {
  const isSale = isBadgeWord(word, 'sale')
  const isClearance = isBadgeWord(word, 'clearance')
  // The services also send "Sale" and "Clearance", for which `getBadgeText` would return no text.
  const text = getBadgeText(isSale || isClearance ? word.toLowerCase() : word)
  return (
    <Pill
      text={text.toUpperCase()}
      fontSize={10}
      background={isSale ? Core.Support.sale : isClearance ? Core.Support.warning : Core.white}
      color={isSale ? Core.white : Core.Support.sale}
    />
  )
}

/**
 * The columns share the inner width 1 to 2, so the picture may have less than its 120. For
 * example, with a `PAGE_WIDTH` of 360 and `WD` changing nothing, the card is 320.4 wide, 294.4
 * remain after border, padding and gap, and the left column gets about 98. `maxWidth` then narrows
 * the picture to fit.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    width: TILE_WIDTH,
    minHeight: HD(160),
    padding: WD(8),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(Core.white),
  },
  left: {flex: 1, alignItems: 'center'},
  picture: {width: 120, maxWidth: '100%', height: 120},
  content: {flex: 2, gap: HD(4)},
})
