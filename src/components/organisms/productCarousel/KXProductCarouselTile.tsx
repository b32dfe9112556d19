/*
 * Draws one compact product tile from values that `useKXProductCarouselTile` has already prepared,
 * so layout lives here while price texts, badge words and coupons are decided in the hook. The
 * price area goes through `TilePrice`, which picks one of three forms. Coupons and the favorite
 * button are laid out after the pressable part, and they receive the carousel's type or name so
 * that they can tell where they were used.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {decodeHtmlEntities} from '@/utils/formats'
import {CouponSection} from '../couponClip/CouponSection'
import {hasProductBadge, KXProductBadge} from '../productInfo/KXProductBadge'
import {ProductImage} from '../productInfo/ProductImage'
import {WeeklyDealsTag} from '../productInfo/WeeklyDealsTag'
import {KXSaveFavoriteButton} from '../saveFavorite/KXSaveFavoriteButton'
import {type ProductCarouselTileProps, useKXProductCarouselTile} from './useKXProductCarouselTile'

/** A compact product tile. Its heart and coupon button are beside the pressable part, not inside it. */
export function KXProductCarouselTile({item, analyticsData}: ProductCarouselTileProps) {
  // Both prices arrive as finished texts with their currency symbol, or empty when there is no
  // such price. They must not be formatted again here.
  const {onPress, coupons, normalizedBadges, displayPrice, strikePrice, priceMessage, netDownPricingMessage} =
    useKXProductCarouselTile({item, analyticsData})
  const {carouselType, carouselName} = analyticsData
  // The description gets 2 lines when there is exactly one coupon and 3 otherwise, so two coupons
  // leave it at 3 just as none does. Badge words are filtered before mapping, because an unknown
  // word would still draw an empty row that takes up space among the visible badges.
  return (
    <View style={styles.tile}>
      <Touchable testID="ProductCarousal" onPress={onPress} style={styles.product}>
        <View style={styles.badges}>
          {normalizedBadges.filter(hasProductBadge).map(word => (
            <KXProductBadge key={word} badge={word} />
          ))}
        </View>
        <ProductImage
          testID="KXProductCarouselImage"
          imageURL={item.images?.[0]?.url}
          styles={styles.picture}
        />
        <TilePrice message={priceMessage} price={displayPrice} formerPrice={strikePrice} />
        {netDownPricingMessage ? (
          <Text testID="KXProductCarouselTile:netDownPrice" style={KXStyle.preset10}>
            {netDownPricingMessage}
          </Text>
        ) : null}
        <WeeklyDealsTag
          weeklyDealsData={item.weeklyDeals}
          containerStyles={styles.deal}
          textStyle={styles.dealText}
        />
        <Text
          testID="KXProductCarouselTile:item:description"
          numberOfLines={coupons.length === 1 ? 2 : 3}
          style={KXStyle.preset09}
        >
          {decodeHtmlEntities(item.description)}
        </Text>
      </Touchable>
      {coupons.length > 0 && (
        <View style={styles.coupons}>
          <CouponSection
            coupons={coupons}
            product={item}
            sourceInfo={{source: carouselType, sourceName: carouselName}}
          />
        </View>
      )}
      {isKXApp() && (
        <View style={styles.heart}>
          <KXSaveFavoriteButton productData={item} pageName={carouselName} />
        </View>
      )}
    </View>
  )
}

/**
 * Chooses between the message, a single price and a sale price with its struck former price. With
 * "$4.00" and "$5.00" and no message it draws both; without the "$5.00" it draws "$4.00" alone in
 * the normal colour.
 */
function TilePrice({
  message,
  price,
  formerPrice,
}: {
  /**
   * False comes from the hook's `&&` when the product isn't sold in stores only.
   */
  message?: string | false
  price: string
  formerPrice: string
}) {
  // This check has to come first: the hook fills in the prices of a store-only product as well,
  // and they would otherwise be shown in place of the message.
  if (message) {
    return (
      <Text testID="KXProductCarouselTile:offer" style={KXStyle.preset04_bold}>
        {message}
      </Text>
    )
  }
  // An empty price is still rendered, and the minimum height of `styles.price` then keeps the line
  // open.
  if (!formerPrice) {
    return (
      <Text testID="KXProductCarouselTile:displayPrice" style={styles.price}>
        {price}
      </Text>
    )
  }
  return (
    <View style={styles.prices}>
      <Text testID="KXProductCarouselTile:salePrice" style={[styles.price, styles.sale]}>
        {price}
      </Text>
      <Text testID="KXProductCarouselTile:strikePrice" style={styles.formerPrice}>
        {formerPrice}
      </Text>
    </View>
  )
}

/**
 * The badge row's negative right margin cancels the right padding of `product`, so badges can use
 * the width up to the tile's edge. Its height equals the row height in `KXProductBadge`; change
 * the two together, or badges get cut off or a second line shows. The heart's negative `right`
 * places it partly beyond the tile, so a parent that clips its children would cut it.
 */
const styles = StyleSheet.create({
  // No flexGrow: in a row, Yoga then measures the texts of a tile as if it had the whole row.
  tile: {width: WD(134.5)},
  product: {flexGrow: 1, gap: HD(4), paddingHorizontal: WD(6)},
  // Only one line is visible: a badge that doesn't fit wraps out of sight.
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: WD(4),
    height: HD(20),
    marginRight: WD(-6),
    overflow: 'hidden',
  },
  picture: {alignSelf: 'center', width: 100, height: 100},
  prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: WD(6)},
  price: {...KXStyle.preset04_bold, minHeight: KXStyle.preset04_bold.lineHeight},
  sale: {color: readColor(Core.Support.sale)},
  formerPrice: {...KXStyle.preset09_bold, textDecorationLine: 'line-through'},
  deal: {width: '88%'},
  dealText: {fontSize: KX(11)},
  coupons: {paddingTop: HD(8), paddingHorizontal: WD(6)},
  heart: {position: 'absolute', top: HD(14), right: WD(-10)},
})
