/*
 * Shows one weekly ad product as a narrow tile: picture, name, description and offer, with its
 * coupons below. The texts, the coupons and the press handler come from `useKXAdCarouselTile`. The
 * coupons lie outside the touchable area, so they have their own presses and don't depend on the
 * product having an id.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {CouponSection} from '../couponClip/CouponSection'
import {ProductImage} from '../productInfo/ProductImage'
import {type AdCarouselTileProps, useKXAdCarouselTile} from './useKXAdCarouselTile'

/** A product of the weekly ad. It can't be opened if the catalogue doesn't have it. */
export function KXAdCarouselTile({item, analyticsData}: AdCarouselTileProps) {
  // Each text is tested with a ternary, so an empty string gives null and not a bare string inside
  // a view, which React Native rejects. The offer may take three lines, but two if coupons need
  // the room.
  const {name, description, offerText, coupons, onPress} = useKXAdCarouselTile({item, analyticsData})
  return (
    <View style={styles.tile}>
      <Touchable disabled={!item.productId} onPress={onPress} style={styles.product}>
        <ProductImage testID="KXAdd:Image" imageURL={item.imageUrl} styles={styles.picture} />
        {name ? (
          <Text testID="KXAdd:name" numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        ) : null}
        {description ? (
          <Text testID="KXAdd:description" numberOfLines={1} style={KXStyle.preset09}>
            {description}
          </Text>
        ) : null}
        {offerText ? (
          <Text testID="KXAdd:offer" numberOfLines={coupons.length > 0 ? 2 : 3} style={styles.offer}>
            {offerText}
          </Text>
        ) : null}
      </Touchable>
      {coupons.length > 0 && (
        <View testID="KXAdd:CouponSection" style={styles.coupons}>
          <CouponSection
            coupons={coupons}
            product={item}
            shouldShowCouponText={false}
            sourceInfo={{source: analyticsData.carouselType, sourceName: analyticsData.carouselName}}
          />
        </View>
      )}
    </View>
  )
}

/**
 * The picture's height is a fixed 100, unlike the other measures, which go through `WD` and `HD`.
 */
const styles = StyleSheet.create({
  tile: {width: WD(132), paddingHorizontal: WD(6)},
  product: {flexGrow: 1, gap: HD(4)},
  picture: {height: 100},
  // Room for two lines, so that the offers in a row are aligned.
  name: {...KXStyle.preset08_bold, minHeight: HD(40)},
  offer: {...KXStyle.preset09_bold, color: readColor(Core.Support.sale)},
  coupons: {paddingTop: HD(8)},
})
