/*
 * Draws the small coloured labels of a product. The named badges and `WordBadge` all go through
 * `Pill`, which owns the shape, the font and the colour lookup, so a badge only hands over its
 * text and colour tokens. `getBadgeText` and `isBadgeWord` tie a badge word to localized text in
 * two ways: the first uses the word as part of the key, the second compares the word with the text
 * of a fixed key.
 */
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'

type PillProps = {
  text: string
  background: string
  color?: string
  fontSize?: number
  maxFontSizeMultiplier?: number
  icon?: ReactNode
  accessibilityLabel?: string
  testID?: string
  style?: StyleProp<ViewStyle>
}

/**
 * `background` and `color` are tokens that are resolved with `readColor` in here, and `fontSize`
 * is scaled in here, so callers must not do either beforehand. `style` comes last and can override
 * the shape, as the coupon does with its padding.
 */
export const Pill = ({
  text,
  background,
  color = Core.white,
  fontSize = 12,
  maxFontSizeMultiplier = 1.15,
  icon,
  accessibilityLabel,
  testID,
  style,
}: PillProps) => (
  <View testID={testID} style={[styles.pill, {backgroundColor: readColor(background)}, style]}>
    {icon}
    <Text
      accessibilityLabel={accessibilityLabel}
      numberOfLines={1}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={[KXStyle.preset09_bold, {fontSize: KX(fontSize), color: readColor(color)}]}
    >
      {text}
    </Text>
  </View>
)

export const Sale = () => (
  <Pill
    testID="ProductTile:SaleBadge"
    text={getLocalizedString('productDetail.sale')}
    accessibilityLabel={getLocalizedString('accessibilityLabel.saleBadge')}
    background={Core.Support.sale}
  />
)

/**
 * Shares its testID with `Sale` and `SameStyleBadge`, so a test has to tell them apart by their
 * text. The label keeps the text's own case, because a screen reader may spell out a word in
 * capitals.
 */
export const Clearance = () => (
  <Pill
    testID="ProductTile:SaleBadge"
    text={getLocalizedString('productListTilesText.clearance').toUpperCase()}
    accessibilityLabel={getLocalizedString('productListTilesText.clearance')}
    background={Core.Support.warning}
    color={Core.Support.sale}
  />
)

export const NewBadge = () => (
  <Pill
    testID="ProductTile:NewBadge"
    text={getLocalizedString('productDetail.new')}
    background={Core.Support.newBadge}
    fontSize={11}
  />
)

export const BestSellerBadge = () => (
  <Pill
    testID="ProductTile:BestSellerBadge"
    text={getLocalizedString('productDetail.bestSeller')}
    background={Core.Support.bestSellerBadge}
    fontSize={11}
  />
)

export const TrendingBadge = () => (
  <Pill
    testID="ProductTile:TrendingBadge"
    text={getLocalizedString('productDetail.trending')}
    background={Core.Support.TrendingBadge}
    fontSize={11}
  />
)

/**
 * The left margin keeps it apart from a pill before it, and is left out if `isFromPDP` is set.
 */
export const TavloCoupon = ({isFromPDP = false}: {isFromPDP?: boolean}) => (
  <Pill
    testID="ProductTile:TavloCouponBadge"
    icon={<Icons.Coupon width={14} height={14} />}
    text={getLocalizedString('productDetail.tavloCoupon')}
    accessibilityLabel={getLocalizedString('accessibilityLabel.tavloCouponBadge')}
    background={Core.Support.brandEmphasis}
    // Already as wide as a carousel tile.
    maxFontSizeMultiplier={1}
    style={[styles.coupon, !isFromPDP && styles.afterPill]}
  />
)

/** The localized text for a badge word, which is case-sensitive. Empty if there is none. */
export const getBadgeText = (word: string) =>
  getLocalizedString(`productListTilesText.${word}` as LocalizationKey)

/**
 * Takes the bare word and not a props object, so it has to be called as a function and can't be
 * written as a JSX tag. A word without a localized text still gives a pill, but an empty one.
 */
export const SameStyleBadge = (word: string) => (
  <Pill
    testID="ProductTile:SaleBadge"
    text={getBadgeText(word).toUpperCase()}
    accessibilityLabel={getBadgeText(word)}
    background={Core.white}
    color={Core.Support.sale}
  />
)

/** Whether a badge word equals the localized text `name`, ignoring case. */
export const isBadgeWord = (
  word: string,
  name: 'closeoutKey' | 'smallerQuantitiesKey' | 'new' | 'sale' | 'clearance',
) => word.toUpperCase() === getLocalizedString(`productListTilesText.${name}`).toUpperCase()

/** Shows any word in capitals. "Clearance" and "New" have their own colours. */
export function WordBadge({word}: {word: string}) {
  const text = word.toUpperCase()
  // Handled apart because it changes the text colour as well as the background. The words below
  // keep the white text that `Pill` uses by default.
  if (isBadgeWord(word, 'clearance')) {
    return <Pill text={text} background={Core.Support.warning} color={Core.Support.sale} />
  }
  return (
    <Pill text={text} background={isBadgeWord(word, 'new') ? Core.Support.badgeNew : Core.Support.sale} />
  )
}

/**
 * The radius is far more than half the height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    gap: WD(3),
    height: HD(20),
    paddingHorizontal: WD(8),
    borderRadius: WD(100),
  },
  coupon: {paddingHorizontal: WD(6)},
  afterPill: {marginLeft: WD(9)},
})
