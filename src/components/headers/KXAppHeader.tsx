/*
 * Draws the top bar of a screen as a row of three parts below the safe area: a back button, a
 * title or the brand's logo, and a right end that can hold a text button, an icon button or both.
 * It keeps no state: flags choose what is drawn, and the matching callbacks receive the presses.
 * The flags also choose the widths, and both ends share one width style, so that an empty end
 * still balances the other. Brand differences are decided by `isAppZV` during rendering.
 */
import type {ReactNode} from 'react'
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Glyphs} from '@/assets/icons/Glyphs'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {fontFamily} from '../tokens/fonts'
import {HD, KX, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'
import {BackCaret} from './BackCaret'
import {HeaderLogo} from './HeaderLogo'

export const KXAppHeaderSafeTestId = 'KxAppHeader:SafeArea'
export const KXAppHeaderContainer = 'KxAppHeader:Container'
export const backIconContainerTestID = 'KxAppHeader:BackIconContainer'
export const backIconTestID = 'KxAppHeader:BackIcon'
export const KXAppHeaderTitleContainer = 'KxAppHeader:TitleContainer'
export const KXAppHeaderTitleHeader = 'KxAppHeader:Title'
export const KxAppHeaderRightBtnTestId = 'KxAppHeader:Title'
export const rightIconTestID = 'KxAppHeader:RightIcon'

type KXAppHeaderProps = {
  showBackIcon?: boolean
  onBackPress?: () => void
  showTitle?: boolean
  /**
   * Only drawn with `showTitle`. Without that flag the logo takes its place, even if a title is
   * given.
   */
  title?: string
  /**
   * Also changes the widths of the three parts, even if `rightTitle` is empty, unless the row is
   * divided into thirds.
   */
  showRightTitle?: boolean
  rightTitle?: string
  /**
   * Belongs to the right title, not to the heading in the middle. Without it the button is still
   * drawn, but a press does nothing.
   */
  onTitlePress?: () => void
  rightTitleAccessibilityLabel?: string
  /**
   * Gives the right title the link look of the brand. Otherwise both brands use the same bold text
   * of size 12.
   */
  isLinkText?: boolean
  showRightIcon?: boolean
  /**
   * Replaces the close icon. Null and undefined both fall back to the close icon.
   */
  rightIcon?: ReactNode
  onRightIconPress?: () => void
  rightIconAccessibilityLabel?: string
  showDivider?: boolean
  /**
   * Divides the row into thirds and is also passed to the logo, where it can change the size.
   */
  isOnboarding?: boolean
  /**
   * Divides the row into thirds like `isOnboarding`, but leaves the logo's size alone.
   */
  isSignUp?: boolean
  /** Replaces the row's default height and padding. */
  style?: StyleProp<ViewStyle>
  /**
   * Reports the layout of the row alone. The safe area's insets and the divider are outside it.
   */
  onLayout?: (event: LayoutChangeEvent) => void
}

export function KXAppHeader({
  showBackIcon = false,
  onBackPress,
  showTitle = false,
  title = '',
  showRightTitle = false,
  rightTitle = '',
  onTitlePress,
  rightTitleAccessibilityLabel,
  isLinkText = false,
  showRightIcon = false,
  rightIcon,
  onRightIconPress,
  rightIconAccessibilityLabel = '',
  showDivider = false,
  isOnboarding = false,
  isSignUp = false,
  style,
  onLayout,
}: KXAppHeaderProps) {
  // Thirds take precedence over the other width rules, so a right title in such a row doesn't lead
  // to `wideEnd`.
  const isInThirds = isOnboarding || isSignUp
  // Both ends get this style, whether or not they have content. In the default case the shares are
  // 0.0625 + 0.875 + 0.0625 = 1, so a row with 320 units inside its padding is split into 20, 280
  // and 20. The buttons are wider than 20 and overflow their column, which is why the ends have a
  // `zIndex`: the left end comes before the middle and would otherwise lie beneath it.
  const end = isInThirds ? styles.third : showRightTitle ? styles.wideEnd : styles.end
  // Ignored in a row of thirds. There a title takes `third`, while a logo gets no flex at all.
  // `wideEnd` has no flex either, so beside it the middle needs `flex: 1` to take the space that
  // is left.
  const middle = showRightTitle ? styles.betweenWideEnds : styles.wideMiddle
  // Names the right icon only if the caller gave neither a label nor an icon of its own, because
  // the word for closing fits just the default icon.
  const closeLabel = getLocalizedString('accessibilityLabel.closeButton')
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeArea} testID={KXAppHeaderSafeTestId}>
      <View
        style={[styles.row, style ?? styles.standardRow]}
        onLayout={onLayout}
        testID={KXAppHeaderContainer}
      >
        <View style={[styles.left, end]} testID={backIconContainerTestID}>
          {showBackIcon && (
            <BackCaret
              label={getLocalizedString('accessibilityLabel.backButton')}
              onPress={onBackPress}
              testID={backIconTestID}
            />
          )}
        </View>
        <View
          style={[styles.middle, isInThirds ? showTitle && styles.third : middle]}
          testID={KXAppHeaderTitleContainer}
        >
          {showTitle ? (
            <Text
              accessibilityLabel={title}
              accessibilityRole="header"
              ellipsizeMode="tail"
              maxFontSizeMultiplier={1.2}
              numberOfLines={1}
              style={[styles.title, {color: readColor(isAppZV() ? Core.Primary.p70 : Core.Primary.p60)}]}
              testID={KXAppHeaderTitleHeader}
            >
              {title}
            </Text>
          ) : (
            <HeaderLogo isOnboarding={isOnboarding} />
          )}
        </View>
        <View style={[styles.right, end]}>
          {showRightTitle && (
            <Touchable
              accessibilityLabel={rightTitleAccessibilityLabel}
              onPress={() => onTitlePress?.()}
              style={styles.rightTitle}
              testID={KxAppHeaderRightBtnTestId}
            >
              <Text
                ellipsizeMode="tail"
                numberOfLines={2}
                style={isLinkText ? linkLook(isInThirds) : styles.plainText}
              >
                {rightTitle}
              </Text>
            </Touchable>
          )}
          {showRightIcon && (
            <Touchable
              accessibilityLabel={rightIconAccessibilityLabel || (rightIcon ? '' : closeLabel)}
              onPress={() => onRightIconPress?.()}
              style={styles.rightIcon}
              testID={rightIconTestID}
            >
              {rightIcon ?? <Glyphs.CloseIcon size={16} color={readColor(Core.Neutral.n90)} />}
            </Touchable>
          )}
        </View>
      </View>
      {showDivider && <View style={styles.divider} />}
    </SafeAreaView>
  )
}

export default KXAppHeader

/**
 * Later entries win, so the order matters. The second brand starts with `p80`, underlined, at size
 * 14; in thirds the last entry changes that to `p70` at size 12 and keeps the underline. The first
 * brand looks the same in both layouts. `linkLook` is defined below the component, which works
 * because it is first called during rendering, after the module has loaded.
 */
const linkLook = (isInThirds: boolean): StyleProp<TextStyle> => [
  styles.linkText,
  isAppZV() ? styles.linkTextZV : styles.linkTextKX,
  isAppZV() && isInThirds && styles.linkTextInThirdsZV,
]

// The icons at both ends are small, so their touch areas extend into the row's padding and over the middle.
const styles = StyleSheet.create({
  safeArea: {backgroundColor: readColor(Core.white)},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  standardRow: {height: HD(60), paddingHorizontal: WD(20), paddingTop: 0},
  left: {alignItems: 'flex-start', zIndex: 1},
  middle: {alignItems: 'center'},
  right: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    zIndex: 1,
  },
  end: {flex: 0.0625},
  wideMiddle: {flex: 0.875, paddingHorizontal: WD(8)},
  betweenWideEnds: {flex: 1, paddingHorizontal: WD(8)},
  // Not used for a logo in the middle, which keeps its own width.
  third: {flex: 1},
  // As wide as its text. The minimum width keeps the title centred beside a short text.
  wideEnd: {minWidth: WD(44), maxWidth: '33%'},
  title: {fontFamily: fontFamily.AgendaBold, fontSize: KX(20), lineHeight: KX(24)},
  rightTitle: {
    minWidth: WD(44),
    maxWidth: '100%',
    height: HD(60),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  plainText: {...KXStyle.preset10_bold, fontSize: KX(12)},
  linkText: {...KXStyle.preset10_bold, fontSize: KX(14), lineHeight: KX(16), textAlign: 'right'},
  linkTextKX: {color: readColor(Core.Support.informationLink)},
  linkTextZV: {color: readColor(Core.Primary.p80), textDecorationLine: 'underline'},
  linkTextInThirdsZV: {color: readColor(Core.Primary.p70), fontSize: KX(12)},
  rightIcon: {
    minWidth: WD(50),
    height: HD(60),
    marginRight: WD(-20),
    paddingRight: WD(20),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  divider: {height: HD(1), backgroundColor: readColor(Core.Common.ruleLine)},
})
