/*
 * Draws a header with a centred title between an optional back button and an optional button for
 * the search or a menu. The title is always drawn, and no logo replaces it. The component keeps no
 * state: presses go straight to the caller's callbacks. Both side columns stay in the row when
 * they are empty, which keeps the title in the same place whichever buttons are shown.
 */
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, KX, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'
import {BackCaret} from './BackCaret'

export const categoryHeaderBackButtonTestId = 'KXCategoryHeader:BackIcon'
export const categoryHeaderTitleTestId = 'KXCategoryHeader:Title'
export const categoryHeaderRightButtonTestId = 'KXCategoryHeader:RightIcon'

type KXCategoryHeaderProps = {
  showBackIcon?: boolean
  onBackPress?: () => void
  /**
   * Limited to one line and cut with an ellipsis at the end. It is drawn even if it is empty.
   */
  title?: string
  /**
   * Applied after the brand's title style, so it overrides the brand's colour and size where both
   * set them.
   */
  customTitleStyle?: StyleProp<TextStyle>
  /**
   * Decides alone whether there is a right button. `showKebabMenu` has no effect without it.
   */
  showRightIcon?: boolean
  /** The right button opens a menu instead of the search. */
  showKebabMenu?: boolean
  /**
   * Called for the search and for the menu alike and without an argument, so the caller must know
   * which of the two it asked for.
   */
  onRightIconPress?: () => void
  showDivider?: boolean
  testID?: string
}

export default function KXCategoryHeader({
  showBackIcon = false,
  onBackPress,
  title = '',
  customTitleStyle,
  showRightIcon = false,
  showKebabMenu = false,
  onRightIconPress,
  showDivider = false,
  testID = '',
}: KXCategoryHeaderProps) {
  // The row isn't an accessibility element itself, so that a screen reader can reach the title and
  // the buttons one by one. The button's icon, label and touch area all depend on `showKebabMenu`
  // and must change together, or the spoken name wouldn't match the picture.
  return (
    <SafeAreaView edges={['top', 'left', 'right']}>
      <View accessible={false} style={styles.row} testID={testID}>
        <View style={styles.left}>
          {showBackIcon && (
            <BackCaret
              label={getLocalizedString('accessibilityLabel.backIconPress')}
              onPress={onBackPress}
              testID={categoryHeaderBackButtonTestId}
            />
          )}
        </View>
        <View style={styles.middle}>
          <Text
            accessibilityRole="header"
            ellipsizeMode="tail"
            maxFontSizeMultiplier={1.2}
            numberOfLines={1}
            style={[isAppZV() ? styles.titleZV : styles.titleKX, customTitleStyle]}
            testID={categoryHeaderTitleTestId}
          >
            {title}
          </Text>
        </View>
        <View style={styles.right}>
          {showRightIcon && (
            <Touchable
              accessibilityLabel={getLocalizedString(
                showKebabMenu ? 'accessibilityLabel.menuButton' : 'accessibilityLabel.search',
              )}
              onPress={() => onRightIconPress?.()}
              style={showKebabMenu ? styles.menu : styles.search}
              testID={categoryHeaderRightButtonTestId}
            >
              {showKebabMenu ? (
                <Icons.KebabIcon width={WD(4)} height={HD(16)} />
              ) : (
                <Glyphs.MagnifyIcon size={16} color={readColor(Core.Neutral.n90)} />
              )}
            </Touchable>
          )}
        </View>
      </View>
      {showDivider && <View style={styles.divider} />}
    </SafeAreaView>
  )
}

/**
 * The shares of the columns add up to 1: 0.0625 + 0.875 + 0.0625. A side column is thus much
 * narrower than the 48 units of the right button, which overflows towards the middle because the
 * column aligns it to the end. The `zIndex` matters most on the left, since the middle comes later
 * in the row and would otherwise cover the part of the back button that overflows.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', height: HD(60), paddingHorizontal: WD(20)},
  left: {flex: 0.0625, alignItems: 'flex-start', zIndex: 1},
  middle: {flex: 0.875, alignItems: 'center', paddingHorizontal: WD(8)},
  right: {flex: 0.0625, alignItems: 'flex-end', zIndex: 1},
  titleKX: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Primary.p60),
    fontSize: KX(20),
    lineHeight: KX(24),
  },
  titleZV: {
    ...KXStyle.preset07_bold,
    color: readColor(Core.Primary.p70),
    fontSize: KX(18),
    lineHeight: KX(22),
  },
  search: {width: WD(48), height: HD(48), alignItems: 'flex-end', justifyContent: 'center'},
  menu: {
    width: WD(48),
    height: HD(48),
    marginRight: WD(15),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  divider: {height: 2, backgroundColor: readColor(Core.Common.lightGray)},
})
