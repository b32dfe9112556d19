/*
 * Draws a centred product card with badges, image, name and description, followed by either the
 * offer or the coupons. The upper part is one touch target that passes the product to
 * `onClickProduct`. Coupons are placed below that target, so pressing them doesn't also open the
 * product.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {HD, WD} from '@/components/tokens/scaling'
import type {AdProductRecord} from '@/types/weeklyAd'
import {
  AdProductBadges,
  AdProductCoupons,
  AdProductDescription,
  AdProductImage,
  AdProductName,
  AdProductOffer,
} from '../adProductParts'

type CardProps = {
  product: AdProductRecord
  /** Reserves space for two lines of badges. */
  hasManyBadges: boolean
  onClickProduct: (product: AdProductRecord) => void
}

/** A product of the current ad, half a screen wide. */
export function WeeklyAdsProductComponent({product, hasManyBadges, onClickProduct}: CardProps) {
  // A missing list and an empty one both count as no coupons, and the offer is then shown.
  // Otherwise the coupons take its place, so a card doesn't show both.
  const hasCoupons = Boolean(product.coupons?.length)
  return (
    <View style={styles.card}>
      <Touchable
        testID={`WeeklyAdsProductInfo: ProductTestID_${product.id}`}
        accessible={false}
        onPress={() => onClickProduct(product)}
        style={styles.body}
      >
        <AdProductBadges product={product} style={[styles.badges, hasManyBadges && styles.twoLines]} />
        <AdProductImage product={product} size={100} />
        <AdProductName product={product} style={[styles.centred, styles.name]} />
        <AdProductDescription product={product} lines={1} style={styles.centred} />
        {!hasCoupons && <AdProductOffer product={product} style={styles.centred} />}
      </Touchable>
      {hasCoupons && <AdProductCoupons product={product} />}
    </View>
  )
}

/**
 * `twoLines` sets a minimum and not a fixed height, so badges that need more room can still make
 * the card grow.
 */
const styles = StyleSheet.create({
  card: {flexGrow: 1, gap: HD(4), paddingTop: HD(12), paddingBottom: HD(16), paddingHorizontal: WD(12)},
  body: {flexGrow: 1, alignItems: 'center', gap: HD(4)},
  badges: {justifyContent: 'center', alignContent: 'center'},
  twoLines: {minHeight: HD(44)},
  centred: {alignSelf: 'stretch', textAlign: 'center'},
  name: {marginTop: HD(4)},
})
