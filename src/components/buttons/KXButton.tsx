/*
 * Draws a text button from an emphasis and a size, with optional icons beside the title. The looks
 * of the container and of the title are found separately, and the caller's styles are merged after
 * them and win. The row with the title reports its height after layout; this is kept as state and
 * goes back into the container's look, so a title that wraps makes the button higher.
 */
import {type ComponentType, type ReactNode, useState} from 'react'
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {isAppZV} from '@/config/brand'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {fontFamily} from '../tokens/fonts'
import {HD, KX, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'
import {Touchable} from './Touchable'

export type ButtonEmphasis = 'emphasisBrand' | 'emphasisBold' | 'emphasisSubtle' | 'emphasisLink'
export type ButtonSize = 'small' | 'medium' | 'large'

/**
 * The same in every button, so a screen with several buttons has several matches.
 */
export const titleTestId = 'KXButton:title'

type KXButtonProps = {
  title?: string
  /**
   * Has an effect on the title only together with a known `size`. Without a type the container
   * gets no look at all.
   */
  type?: ButtonEmphasis
  size?: ButtonSize
  onPress?: (event: GestureResponderEvent) => void
  disable?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  LeftSVG?: ComponentType | false
  RightSVG?: ComponentType | false
  children?: ReactNode
  testID?: string
  accessibilityLabel?: string
  accessibilityHint?: string
  allowFontScaling?: boolean
  /** For a title that must stay on one line. */
  maxFontSizeMultiplier?: number
  numberOfLines?: number
}

const heights: Record<ButtonSize, number> = {small: HD(36), medium: HD(48), large: HD(56)}
const titleSizes: Record<ButtonSize, number> = {small: KX(14), medium: KX(18), large: KX(18)}

// Enlarges the touch area of a small button. Browsers ignore `hitSlop`, so there the `reach` view does it.
const smallHitSlop = {top: 4, bottom: 4}

// A row higher than this has a title of several lines, because icons aren't higher.
const oneLine = HD(36)

/**
 * Finds the container's look without the caller's style. For a small button whose title is 48
 * high, 48 > 36 sets `minHeight` to 48 + 8 = 56 beside the fixed height of 36, before scaling;
 * `fitTitle` then settles which one counts.
 */
const containerLook = (
  type: ButtonEmphasis | undefined,
  size: ButtonSize | undefined,
  titleHeight: number,
): StyleProp<ViewStyle> => {
  // A size that isn't in the table gives undefined, so the button keeps its fill and corners but
  // takes its height from its content.
  const height = size && heights[size]
  // Keeps space above and below a title of several lines.
  const measures = {height, minHeight: titleHeight > oneLine ? titleHeight + HD(8) : undefined}
  switch (type) {
    case 'emphasisBrand': {
      const fill = isAppZV() ? Core.Primary.p70 : Core.Primary.p60
      return [styles.box, measures, {backgroundColor: readColor(fill)}]
    }
    case 'emphasisBold':
      return [styles.box, styles.bold, measures]
    case 'emphasisSubtle':
      return [styles.box, styles.subtle, measures]
    case 'emphasisLink':
      // A link gets no `measures`: with padding instead of a fixed height it grows with its title
      // anyway.
      return size && heights[size] ? styles.link : undefined
  }
}

const onFill: TextStyle = {
  fontFamily: fontFamily.AgendaBold,
  color: readColor(Core.white),
  marginHorizontal: WD(8),
  textAlign: 'center',
}

/**
 * `emphasisLink` names no font family, so the one of the base style stays.
 */
const titleLooks: Record<ButtonEmphasis, TextStyle> = {
  emphasisBrand: onFill,
  emphasisBold: onFill,
  emphasisSubtle: {
    fontFamily: fontFamily.AgendaBold,
    color: readColor(Core.Neutral.n90),
    marginHorizontal: WD(4),
    textAlign: 'center',
    alignSelf: 'center',
  },
  emphasisLink: {color: readColor(Core.Neutral.n90), textDecorationLine: 'underline'},
}

/** Yoga ignores a `minHeight` above the `height` when it measures the button's parent. */
const fitTitle = (look: StyleProp<ViewStyle>): StyleProp<ViewStyle> => {
  // Flattening first makes the comparison use the caller's overrides. A `minHeight` of 56 above a
  // height of 36 becomes the height. A missing value or `'auto'` turns into NaN, the comparison is
  // false and the look stays as it is.
  const {height, minHeight} = StyleSheet.flatten(look) ?? {}
  return Number(minHeight) > Number(height) ? [look, {height: minHeight}] : look
}

/**
 * Needs both a type and a size that are known. Otherwise even the emphasis colour is left out and
 * the title keeps its base style.
 */
const titleLook = (type?: ButtonEmphasis, size?: ButtonSize): StyleProp<TextStyle> =>
  type && size && titleSizes[size] ? [titleLooks[type], {fontSize: titleSizes[size]}] : undefined

export default function KXButton({
  title,
  type,
  size,
  onPress,
  disable = false,
  style,
  textStyle,
  LeftSVG,
  RightSVG,
  children,
  testID,
  accessibilityLabel,
  accessibilityHint,
  allowFontScaling = true,
  maxFontSizeMultiplier,
  numberOfLines,
}: KXButtonProps) {
  // Starts at one line, and `Math.max` never lets it fall below that, so the first layout assumes
  // a short title and a longer one corrects it afterwards. The row's height comes from its own
  // content, so a higher button doesn't make the row higher and the two don't drive each other up.
  const [titleHeight, setTitleHeight] = useState(oneLine)
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      disabled={disable}
      onPress={onPress}
      hitSlop={size === 'small' ? smallHitSlop : undefined}
      style={fitTitle([containerLook(type, size, titleHeight), style])}
    >
      {size === 'small' && <View style={styles.reach} />}
      {children}
      <View
        onLayout={({nativeEvent}) => setTitleHeight(Math.max(oneLine, nativeEvent.layout.height))}
        style={styles.row}
      >
        {LeftSVG && <LeftSVG />}
        <Text
          testID={titleTestId}
          allowFontScaling={allowFontScaling}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          numberOfLines={numberOfLines}
          style={[KXStyle.preset06, styles.title, titleLook(type, size), textStyle]}
        >
          {title}
        </Text>
        {RightSVG && <RightSVG />}
      </View>
    </Touchable>
  )
}

/**
 * The offsets of `reach` have to match `smallHitSlop`: a height of 36 becomes 36 + 4 + 4 = 44 to
 * touch. `flexShrink` lets a long title wrap instead of pushing the icons out of the row.
 */
const styles = StyleSheet.create({
  box: {borderRadius: HD(4), alignItems: 'center', justifyContent: 'center'},
  bold: {backgroundColor: readColor(Core.Neutral.n90)},
  subtle: {borderWidth: WD(1.5), borderColor: readColor(Core.Neutral.n60)},
  link: {padding: WD(10), backgroundColor: readColor(Core.Common.transparent)},
  reach: {position: 'absolute', top: -4, right: 0, bottom: -4, left: 0},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  title: {flexShrink: 1},
})
