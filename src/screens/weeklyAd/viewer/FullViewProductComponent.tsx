/*
 * Shows a product with badges and image on the left and its texts and coupons on the right. It
 * reports a tap event when it mounts, because it appears as the result of a tap on the page.
 * Presses on the card and on its texts both lead to `onModalProductClick`, while the coupons get
 * their own callback.
 */
import {useEffect, useEffectEvent} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {HD, WD} from '@/components/tokens/scaling'
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import type {AdProductRecord} from '@/types/weeklyAd'
import {customerTags} from '@/utils/customerTags'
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
  onModalProductClick: (product: AdProductRecord) => void
  onPressViewCoupons: () => void
}

export function FullViewProductComponent({product, onModalProductClick, onPressViewCoupons}: CardProps) {
  // An effect event reads the current product and profile without being a dependency of the effect
  // below. The customer values are spread first, so a product field would win if both had the same
  // name.
  const reportTap = useEffectEvent(() =>
    tagManager.trackView('flyer_item_tap', {
      ...customerTags(readProfile()),
      product_brand: product.brand,
      product_name: product.name,
      product_category: product.categories,
    }),
  )
  // The empty dependency list limits the report to one per mount. Rendering again with the card
  // still open doesn't send another.
  useEffect(() => reportTap(), [])

  // Shared by the card and its texts, so both open the same target.
  const open = () => onModalProductClick(product)

  // The whole card can be pressed, but only its texts are a button, so that the coupon's button isn't nested.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={open} style={styles.card}>
      <View testID="FullViewProductInfo: ImageTestID" style={styles.left}>
        <AdProductBadges product={product} />
        <AdProductImage product={product} size={110} />
      </View>
      <View style={styles.right}>
        <Touchable
          testID={`FullViewProductInfo: ProductTestID_${product.id}`}
          accessible={false}
          onPress={open}
          style={styles.texts}
        >
          <AdProductName product={product} />
          <AdProductDescription product={product} lines={1} />
          <AdProductOffer product={product} />
        </Touchable>
        {product.coupons?.length ? (
          <AdProductCoupons product={product} onPressViewCoupons={onPressViewCoupons} />
        ) : null}
      </View>
    </Pressable>
  )
}

/**
 * The left column has a fixed width and the right one takes the rest, so long texts wrap without
 * squeezing the image.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(16),
    paddingHorizontal: WD(20),
  },
  left: {width: WD(120), gap: HD(4)},
  right: {flex: 1, gap: HD(8)},
  texts: {gap: HD(4)},
})
