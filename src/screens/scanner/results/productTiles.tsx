/*
 * Renders the two product tiles of the scan results: the scanned product and a recommended one.
 * Both are built on `Tile`, which puts the picture on the left and its children on the right
 * inside one touchable. Favorite hearts are siblings of `Tile`, laid over it by absolute position,
 * so pressing a heart is separate from opening the product. Padding on the price keeps it from
 * running under the heart.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {PrizeOfProduct} from '@/components/organisms/productInfo/PrizeOfProduct'
import {ProductDetailPrice} from '@/components/organisms/productInfo/ProductDetailPrice'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {ProductTileRating} from '@/components/organisms/productInfo/ProductTileRating'
import {priceStatusType} from '@/components/organisms/productInfo/priceStatus'
import {ProductTitle} from '@/components/organisms/productInfo/productTexts'
import {hasBadgeZV, renderBadgesZV} from '@/components/organisms/productInfo/renderBadgesZV'
import {ShowAlternativeToPriceMessaging} from '@/components/organisms/productInfo/ShowAlternativeToPriceMessaging'
import {KXSaveFavoriteButton} from '@/components/organisms/saveFavorite/KXSaveFavoriteButton'
import {useFavorites} from '@/components/organisms/saveFavorite/useFavorites'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {favoriteEventPageName} from '@/utils/analyticsNames'
import {decodeHtmlEntities} from '@/utils/formats'
import RouteNames from '@/utils/routeNames'
import type {ScannedProductRecord} from '../productRecord'

/** The product found for a code. */
export function RenderProductDetails({productData}: {productData: ScannedProductRecord}) {
  const {id, imageURL, longDescription, averageRating, stockStatus, fromOcc} = productData
  const navigation = useNavigation()
  const {renderFavoriteCTA, renderLoginAlert, renderMaxFavoriteAlert} = useFavorites()
  // A missing stock status counts as in stock, so the price is shown. Any status other than the
  // two in-stock values replaces the price with an alternative message, and also removes the heart
  // that would sit beside it.
  const hasPrice =
    !stockStatus || stockStatus === priceStatusType.IN_STOCK || stockStatus === priceStatusType.INSTOCK
  // Handed to `Tile` only when `fromOcc` is truthy. Otherwise `Tile` gets no handler and disables
  // itself, so the product is shown but can't be opened.
  const open = () =>
    navigation.navigate(RouteNames.productDetail, {
      productId: id,
      keyword: null,
      category: null,
      fromScan: false,
    })

  // The outer view is the reference for the heart's absolute position: `bottom: 0` is the bottom
  // of the whole tile, not of the price. The alerts of `useFavorites` are mounted together with
  // the heart that uses them.
  return (
    <View testID="ScanResult:productDetailTile">
      <Tile imageURL={imageURL} onPress={fromOcc ? open : undefined} testID="ScanResult:ProductTileButton">
        <View style={styles.line}>
          <ProductTitle data={productData} />
        </View>
        <Description text={longDescription} />
        <ProductTileRating availableStars={averageRating} maxStars={5} />
        {hasPrice ? (
          <View style={isAppZV() && styles.besideHeart}>
            <ProductDetailPrice data={productData} />
          </View>
        ) : (
          <ShowAlternativeToPriceMessaging status={stockStatus} />
        )}
      </Tile>
      {isAppZV() && hasPrice && (
        <View style={styles.priceHeart}>
          {renderFavoriteCTA(productData)}
          {renderLoginAlert()}
          {renderMaxFavoriteAlert()}
        </View>
      )}
    </View>
  )
}

export function RenderCustomerAlsoBoughtProducts({item}: {item: ProductRecord}) {
  const navigation = useNavigation()
  // `badge` takes precedence over `badges` unless it is null or undefined, and only the first
  // entry is used. An empty `badge` list therefore still wins and yields no badge.
  const badge = (item.badge ?? item.badges)?.[0]
  // The heart is pinned to the top right corner, so the price has to stay the first child of the
  // tile: it is the row that carries the padding for it. The badge needs both the app check and
  // `hasBadgeZV`, so an unsupported badge leaves no empty row.
  return (
    <View style={styles.recommended}>
      <Tile
        imageURL={item.images?.[0]?.url}
        onPress={() => navigation.navigate(RouteNames.productDetail, {productId: item.id})}
        testID="ScanResult:RenderSectionItemProductTileButton"
      >
        <View style={styles.besideHeart}>
          <PrizeOfProduct data={item} />
        </View>
        {isAppZV() && badge && hasBadgeZV(badge) ? (
          <View style={styles.line}>{renderBadgesZV(badge)}</View>
        ) : null}
        <Description text={item.description} />
        <ProductTileRating availableStars={item.rating?.averageRating} maxStars={5} />
      </Tile>
      {!isAppZV() && (
        <View style={styles.cornerHeart}>
          <KXSaveFavoriteButton productData={item} pageName={favoriteEventPageName.SCAN_HISTORY} />
        </View>
      )}
    </View>
  )
}

/**
 * Leaving out `onPress` is how a caller makes the tile inert; there is no separate flag for it.
 */
type TileProps = {imageURL?: string; onPress?: () => void; testID: string; children: ReactNode}

/**
 * The columns share the width inside the padding 2 to 3. With 300 units available, the picture
 * column gets 120 and the text column 180, while the picture keeps its own fixed size.
 */
const Tile = ({imageURL, onPress, testID, children}: TileProps) => (
  <Touchable disabled={!onPress} onPress={onPress} style={styles.tile} testID={testID}>
    <View style={styles.left}>
      <ProductImage
        accessibilityLabel={getLocalizedString('accessibilityLabel.productImage')}
        imageURL={imageURL}
        resizeMode="cover"
        styles={styles.picture}
      />
    </View>
    <View style={styles.right}>{children}</View>
  </Touchable>
)

/**
 * Returns null for a missing or empty text, so the column's `gap` adds no space for it. Entities
 * are decoded first, so `&amp;` appears as a plain ampersand.
 */
const Description = ({text}: {text?: string}) =>
  text ? (
    <Text numberOfLines={2} style={KXStyle.preset07}>
      {decodeHtmlEntities(text)}
    </Text>
  ) : null

/**
 * `besideHeart` adds to the tile's own side padding, so the price ends WD(20) plus WD(36) from the
 * outer edge. The hearts are offset from that same edge by WD(16) and WD(6), so these values have
 * to be changed together.
 */
const styles = StyleSheet.create({
  tile: {flexDirection: 'row', paddingHorizontal: WD(20)},
  left: {flex: 2},
  right: {flex: 3, gap: HD(4)},
  picture: {width: WD(108), height: HD(108)},
  line: {flexDirection: 'row'},
  besideHeart: {paddingRight: WD(36)},
  priceHeart: {position: 'absolute', right: WD(16), bottom: 0},
  recommended: {paddingVertical: HD(12)},
  cornerHeart: {position: 'absolute', top: 0, right: WD(6)},
})
