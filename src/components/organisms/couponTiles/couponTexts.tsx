/*
 * Small texts without state of their own, which turn a coupon's fields or localized words into
 * styled lines and badges. A coupon line gets the whole coupon, a date line only its date, and a
 * date line without a date renders nothing. Where a caller may pass a style, it comes last and so
 * wins over the defaults.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {Text, type TextProps} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {CouponRecord} from '@/types/coupon'
import {convertTimeStampToDateFormatGrid, convertToRedeemedTimeStamp} from '@/utils/dates'

// The texts and badges shared by coupon rows, tiles and the coupon page.

type CouponProps = {coupon: CouponRecord; testID: string}

/**
 * Shows the brand, while a screen reader gets the product name.
 */
export const BrandLine = ({coupon, testID}: CouponProps) => (
  <Text testID={testID} accessibilityLabel={coupon.productName} style={KXStyle.preset08_bold}>
    {coupon.brand}
  </Text>
)

/**
 * Shows `description`, cut after two lines, while a screen reader gets `couponDesc`.
 */
export const DescriptionLine = ({coupon, testID}: CouponProps) => (
  <Text testID={testID} accessibilityLabel={coupon.couponDesc} numberOfLines={2} style={KXStyle.preset09}>
    {coupon.description}
  </Text>
)

type DateProps = TextProps & {date?: string}

/**
 * The other text props are spread after the accessibility label, so a caller can replace it.
 * Children passed in have no effect, because the text between the tags takes their place.
 */
export function ExpirationLine({date, style, ...rest}: DateProps) {
  if (!date) return null
  const label = getLocalizedString('accessibilityLabel.expirationDate')
  return (
    <Text accessibilityLabel={`${label} ${date}`} style={[KXStyle.preset09, style]} {...rest}>
      {`${label} ${convertTimeStampToDateFormatGrid(date)}`}
    </Text>
  )
}

/**
 * Passes on only the date and the test ID, so its look is the same wherever it is used.
 */
export function RedeemedLine({date, testID}: DateProps) {
  if (!date) return null
  const label = getLocalizedString('availableCoupons.redeemedPrefixTitle')
  return (
    <Text testID={testID} accessibilityLabel={`${label} ${date}`} style={styles.redeemed}>
      {`${label} ${convertToRedeemedTimeStamp(date)}`}
    </Text>
  )
}

/**
 * The passed style overrides only what it sets itself: the footer's `preset10` replaces values of
 * `preset08`, and the right alignment stays unless the style changes it.
 */
export function SponsoredLine({style, testID}: TextProps) {
  return (
    <Text testID={testID} style={[styles.sponsored, style]}>
      {getLocalizedString('commonCouponTexts.Sponsored')}
    </Text>
  )
}

/** Rendered below a coupon that an advertiser has placed. */
export const SponsoredFooter = () => (
  <SponsoredLine testID="SponseredCoupon: sponsered" style={KXStyle.preset10} />
)

/**
 * `onSale` has to follow `badge`, whose background colour it replaces.
 */
export const ExpiringSoonBadge = () => (
  <Text style={[KXStyle.preset10_bold, styles.badge, styles.onSale]}>
    {getLocalizedString('commonCouponTexts.expiringSoon')}
  </Text>
)

export const AssociateOfferBadge = ({style}: {style?: StyleProp<TextStyle>}) => (
  <Text style={[KXStyle.preset09_bold, styles.badge, style]}>
    {getLocalizedString('commonCouponTexts.associateOffer')}
  </Text>
)

/**
 * In `badge`, `overflow: 'hidden'` is needed on iOS, where the background of a text otherwise
 * ignores the rounded corners. Its `lineHeight` replaces that of the preset, which stands before
 * it in the badges.
 */
const styles = StyleSheet.create({
  redeemed: {...KXStyle.preset09_bold, color: readColor(Core.Support.success)},
  sponsored: {...KXStyle.preset08, textAlign: 'right'},
  badge: {
    flexShrink: 0,
    lineHeight: HD(18),
    paddingHorizontal: WD(6),
    borderRadius: WD(5),
    overflow: 'hidden',
    color: readColor(Core.white),
    backgroundColor: readColor(Core.Support.brandEmphasis),
  },
  onSale: {backgroundColor: readColor(Core.Support.sale)},
})
