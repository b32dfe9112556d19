/*
 * Supplies the pieces from which an advertised product is put together: badges, picture, name,
 * description, offer and coupons. Each piece takes the product and picks its own fields, and the
 * caller does the layout. The text pieces put the caller's `style` last, so that it wins over the
 * preset, and give the whole text as the accessibility label even where the display is cut.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {CouponSection} from '@/components/organisms/couponClip/CouponSection'
import {hasProductBadge, KXProductBadge} from '@/components/organisms/productInfo/KXProductBadge'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {AdProductRecord} from '@/types/weeklyAd'
import {eventValues} from '@/utils/analyticsNames'
import {getWeeklyAdOfferText} from '@/utils/formats'

type TextProps = {product: AdProductRecord; style?: StyleProp<TextStyle>}

/**
 * The set drops duplicates, which `AdProductBadges` relies on because it uses the badge as the
 * key; a missing list gives an empty set. ['a', 'a', 'b'] becomes ['a', 'b'], less those that
 * `hasProductBadge` turns down.
 */
export const badgesOf = ({badges}: AdProductRecord) => [...new Set(badges)].filter(hasProductBadge)

/** Keeps its height without badges, so that the products beside each other stay aligned. */
export function AdProductBadges({product, style}: {product: AdProductRecord; style?: StyleProp<ViewStyle>}) {
  return (
    <View style={[styles.badges, style]}>
      {badgesOf(product).map(badge => (
        <KXProductBadge key={badge} badge={badge} />
      ))}
    </View>
  )
}

/**
 * `size` goes through `WD` for the width and `HD` for the height, so equal numbers need not give
 * an exact square on the screen.
 */
export function AdProductImage({product, size}: {product: AdProductRecord; size: number}) {
  return (
    <View accessibilityHint={getLocalizedString('accessibilityHint.image')}>
      <ProductImage imageURL={product.largeImageUrl} styles={{width: WD(size), height: HD(size)}} />
    </View>
  )
}

export function AdProductName({product: {name}, style}: TextProps) {
  return (
    <Text
      accessibilityLabel={name}
      accessibilityHint={getLocalizedString('adsAndBookAccessibilityHint.productName')}
      numberOfLines={2}
      style={[styles.name, style]}
    >
      {name}
    </Text>
  )
}

/**
 * Renders nothing for a missing or empty description, so a caller's flex gap beside it disappears
 * too. Without `lines` the text isn't cut.
 */
export function AdProductDescription({product: {description}, style, lines}: TextProps & {lines?: number}) {
  return description ? (
    <Text
      accessibilityLabel={description}
      accessibilityHint={getLocalizedString('adsAndBookAccessibilityHint.productDescription')}
      numberOfLines={lines}
      style={[KXStyle.preset09, style]}
    >
      {description}
    </Text>
  ) : null
}

/**
 * A colour from the caller replaces the sale colour, as `AdsBooksProductComponent` does for one
 * brand.
 */
export function AdProductOffer({product, style}: TextProps) {
  const offer = getWeeklyAdOfferText(product)
  return (
    <Text
      accessibilityLabel={offer}
      accessibilityHint={getLocalizedString('adsAndBookAccessibilityHint.productPrice')}
      style={[styles.offer, style]}
    >
      {offer}
    </Text>
  )
}

type CouponsProps = {product: AdProductRecord; onPressViewCoupons?: () => void}

/**
 * The values don't depend on the product, so one shared object serves all coupon sections and
 * keeps its identity between renders.
 */
const sourceInfo = {source: eventValues.WEEKLY_ADS, sourceName: eventValues.WEEKLY_ADS}

export function AdProductCoupons({product, onPressViewCoupons}: CouponsProps) {
  return (
    <CouponSection
      product={product}
      coupons={product.coupons}
      sourceInfo={sourceInfo}
      onPressViewCoupons={onPressViewCoupons}
      shouldShowCouponText
      isComingFromWeeklyAdsDetail
    />
  )
}

/**
 * `minHeight`, unlike a fixed height, lets the badges wrap onto further lines.
 */
const styles = StyleSheet.create({
  badges: {flexDirection: 'row', flexWrap: 'wrap', gap: WD(4), minHeight: HD(20)},
  name: {...KXStyle.preset05_bold, fontSize: KX(16), lineHeight: HD(20)},
  offer: {...KXStyle.preset07_bold, color: readColor(Core.Support.sale)},
})
