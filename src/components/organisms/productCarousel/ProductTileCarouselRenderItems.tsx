/*
 * Draws a bordered card with the picture beside the price details and the title below them. The
 * price status is worked out once and decides whether the details are price, "Was" line and
 * badges, or a message that replaces all three. A tap is reported in every case, but only a
 * product flagged with `fromOcc` leads to its page.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getBaseUrl} from '@/config/configuration'
import {isAndroid} from '@/config/device'
import {useNavigation} from '@/hooks/useNavigation'
import {isWebAddress} from '@/utils/callToAction'
import {decodeHtmlEntities} from '@/utils/formats'
import {checkProductStockStatus} from '@/utils/products'
import RouteNames from '@/utils/routeNames'
import {WordBadge} from '../productInfo/badges'
import {ListPrice} from '../productInfo/ListPrice'
import {PrizeOfProduct} from '../productInfo/PrizeOfProduct'
import {ProductImage} from '../productInfo/ProductImage'
import {getPriceStatus} from '../productInfo/priceStatus'
import {TileAlternativeToPriceMessaging} from '../productInfo/ShowAlternativeToPriceMessaging'
import {type CardProduct, reportPromotedProductClick} from './cardTiles'
import {TILE_WIDTH} from './carouselTypes'

/** A URL without a scheme is a path on the API's host. */
const toPictureAddress = (imageURL?: string) =>
  !imageURL || isWebAddress(imageURL) ? imageURL : `${getBaseUrl()}${imageURL}`

/** Kovex's card in a paged carousel. */
export function ProductTileCarouselRenderItems({item}: {item: CardProduct}) {
  const navigation = useNavigation()
  const status = getPriceStatus(item)
  // `||` also skips an empty name, where `??` would keep it and leave the card without a title.
  // The same text is shown and reported.
  const title = item.name || item.description || ''

  const open = () => {
    reportPromotedProductClick('Homepage', title, item.id)
    // The strict comparison means that a missing or undefined `fromOcc` leaves the shopper on the
    // current screen. The tests rely on this: a card without the flag stays on Home.
    if (item.fromOcc === true) navigation.navigate(RouteNames.productDetail, {productId: item.id})
  }

  // `ListPrice` is tried only when there is a sale price, and it draws nothing itself if the list
  // price is missing. The picture address gets the API's base URL put directly in front, with no
  // slash added, so a relative path has to bring its own.
  return (
    <Touchable testID="productClick:TestID" onPress={open} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.pictureBox}>
          <ProductImage
            testID="productImage:TestID"
            imageURL={toPictureAddress(item.imageURL)}
            styles={styles.picture}
          />
        </View>
        <View style={styles.content}>
          {checkProductStockStatus(status, item) ? (
            <>
              <PrizeOfProduct data={item} />
              {item.price?.salePrice ? <ListPrice data={item} /> : null}
              <View style={styles.badges}>
                {item.badge?.map(word => (
                  <WordBadge key={word} word={word} />
                ))}
              </View>
            </>
          ) : (
            <TileAlternativeToPriceMessaging status={status} />
          )}
        </View>
      </View>
      <Text
        testID="productDescriptionText:TestID"
        accessibilityLabel={item.description}
        numberOfLines={2}
        style={styles.title}
      >
        {decodeHtmlEntities(title)}
      </Text>
    </Touchable>
  )
}

/**
 * The picture box and the content share the height 120, so a card that shows only a message is not
 * lower than one with a price. `content` may shrink below its set width when the picture's 45%
 * leaves too little room. The title's minimum height, 48 on Android and 40 elsewhere before
 * scaling, is read once when the module loads and limits how much a short title can lower the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    gap: HD(8),
    width: TILE_WIDTH,
    padding: WD(12),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n30),
    backgroundColor: readColor(Core.white),
  },
  row: {flexDirection: 'row', gap: WD(8)},
  pictureBox: {width: '45%', height: 120, alignItems: 'center'},
  picture: {width: 120, maxWidth: '100%', height: 120},
  content: {justifyContent: 'center', gap: HD(4), flexShrink: 1, width: WD(132), minHeight: 120},
  badges: {flexDirection: 'row', flexWrap: 'wrap', gap: WD(4)},
  title: {...KXStyle.preset07, minHeight: HD(isAndroid() ? 48 : 40)},
})
