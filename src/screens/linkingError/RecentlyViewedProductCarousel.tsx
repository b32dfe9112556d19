/*
 * Shows the recently viewed products as a horizontal row of tiles, or a loader, or nothing. The
 * hook supplies the list and the loading flag, and the component renders from these two alone.
 * Pressing a tile reports the click under the carousel's title and then opens the product's page.
 */
import {FlatList, StyleSheet, View} from 'react-native'
import {Touchable} from '../../components/buttons/Touchable'
import {KXLoader} from '../../components/loader/KXLoader'
import {Text} from '../../components/text/Text'
import {Core, readColor} from '../../components/tokens/colors'
import {HD, WD} from '../../components/tokens/scaling'
import {KXStyle} from '../../components/tokens/textPresets'
import {useNavigation} from '../../hooks/useNavigation'
import {getLocalizedString} from '../../localization/localization'
import {RemoteImage} from '../../platform/RemoteImage'
import type {ProductRecord} from '../../types/product'
import {eventName} from '../../utils/analyticsNames'
import {currencyType} from '../../utils/formats'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'
import {useRecentlyViewedProducts} from './useRecentlyViewedProducts'

/** Remove when the home's own carousel of this name, with its full tiles, can be used here. */
export function RecentlyViewedProductCarousel() {
  const {productList, loading} = useRecentlyViewedProducts()
  const title = getLocalizedString('Home.RecentlyViewedItems')
  // Checked before the length, because the list can be empty while loading and the loader would
  // then not appear.
  if (loading) return <KXLoader style={styles.loader} />
  // The hook hands out either an empty list or at least three products, so a row of one or two
  // does not occur.
  if (productList.length === 0) return null
  return (
    <View style={styles.carousel}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={productList}
        keyExtractor={({id}) => id}
        renderItem={({item}) => <ProductTile product={item} carouselName={title} />}
        ItemSeparatorComponent={Rule}
        contentContainerStyle={styles.tiles}
      />
    </View>
  )
}

function ProductTile({product, carouselName}: {product: ProductRecord; carouselName: string}) {
  const navigation = useNavigation()
  const {id, images, price, stockStatus} = product
  // Falls back to the name when the description is null or undefined; an empty description stays
  // empty.
  const description = product.description ?? product.name

  const openProduct = () => {
    GAManager.trackEvent(eventName.PRODUCT_CLICKS, {
      event_parameter15: id,
      event_parameter10: carouselName,
      product_name: description,
    })
    // A push adds a new page to the stack, so going back from the product returns to this screen.
    navigation.push(RouteNames.productDetail, {productId: id})
  }

  // The price is tested against undefined and not for truth, so a price of 0 still shows, as 0.00,
  // and 2.5 shows as 2.50 after the currency. Products with the status IN_STORE_ONLY show no
  // price. A missing image leaves the uri undefined, while the picture keeps its fixed size.
  return (
    <Touchable onPress={openProduct} style={styles.tile} testID="ProductCarousal">
      <RemoteImage source={{uri: images?.[0]?.url}} contentFit="contain" style={styles.picture} />
      {price?.displayPrice !== undefined && stockStatus !== 'IN_STORE_ONLY' && (
        <Text style={[KXStyle.preset04_bold, price.salePrice !== undefined && styles.salePrice]}>
          {currencyType(price.currency)}
          {price.displayPrice.toFixed(2)}
        </Text>
      )}
      <Text numberOfLines={3} style={KXStyle.preset09}>
        {description}
      </Text>
    </Touchable>
  )
}

/**
 * Two tiles lie 17 units apart before scaling: 8 of margin, the line of 1, and 8 again.
 */
const Rule = () => <View style={styles.rule} />

const styles = StyleSheet.create({
  loader: {height: HD(96), alignItems: 'center', justifyContent: 'center'},
  carousel: {marginTop: HD(32), gap: HD(12)},
  title: {...KXStyle.preset05_bold, paddingHorizontal: WD(20)},
  tiles: {paddingHorizontal: WD(20)},
  tile: {width: WD(134), gap: HD(4)},
  picture: {alignSelf: 'center', width: WD(100), height: WD(100)},
  salePrice: {color: readColor(Core.Support.sale)},
  rule: {width: 1, marginHorizontal: WD(8), backgroundColor: readColor(Core.Common.lightGray)},
})
