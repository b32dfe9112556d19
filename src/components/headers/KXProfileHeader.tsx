/*
 * Draws a white row with one button at the left and a title that is centred on the screen. Two
 * flags choose the button's icon, and one callback serves both icons. The component adds no safe
 * area inset, so the screen has to provide it.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {fontFamily} from '../tokens/fonts'
import {HD, KX, WD} from '../tokens/scaling'

export const profileHeaderLeftIconTestId = 'KxProfileHeader:LeftIcon'

type KXProfileHeaderProps = {
  showCrossIcon?: boolean
  showBackIcon?: boolean
  /**
   * Called for the close icon and the back icon alike, without telling them apart.
   */
  onLeftTitlePress?: () => void
  showDivider?: boolean
  middleTitle?: string
}

/** A title beside a close or back button. */
export function KXProfileHeader({
  showCrossIcon = false,
  showBackIcon = false,
  onLeftTitlePress,
  showDivider = false,
  middleTitle = '',
}: KXProfileHeaderProps) {
  // The close icon wins if both flags are set, and the label below follows the same order. With
  // neither flag the button stays in the row without an icon, so that the title doesn't move, and
  // `accessible` is turned off so that it isn't announced as a button.
  const Icon = showCrossIcon ? Glyphs.CloseIcon : showBackIcon ? Glyphs.LeftCaratIcon : undefined
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Touchable
          accessible={Boolean(Icon)}
          accessibilityLabel={getLocalizedString(
            showCrossIcon ? 'accessibilityLabel.closeButton' : 'accessibilityLabel.goBackButton',
          )}
          onPress={() => onLeftTitlePress?.()}
          style={styles.left}
          testID={profileHeaderLeftIconTestId}
        >
          {Icon && <Icon size={14} color={readColor(Core.Neutral.n90)} />}
        </Touchable>
        <Text
          accessibilityRole="header"
          maxFontSizeMultiplier={1.2}
          style={[styles.title, showBackIcon && isAppZV() && styles.titleBesideBackZV]}
        >
          {middleTitle}
        </Text>
      </View>
      {showDivider && <View style={[styles.divider, {height: HD(isAppZV() ? 1 : 2)}]} />}
    </View>
  )
}

/**
 * In units before scaling, the row's padding of 20 and the margin of -20 put the button at 0. It
 * is 48 wide and its right margin is -8, so the title starts at 40. At the other end, 20 of
 * padding and 20 of margin leave 40 as well. A change to one of these numbers needs a matching
 * change on the other side.
 */
const styles = StyleSheet.create({
  header: {backgroundColor: readColor(Core.white)},
  row: {flexDirection: 'row', alignItems: 'center', height: HD(60), paddingHorizontal: WD(20)},
  // The icon is small, so its touch area extends to the screen's edge and into the title's margin.
  left: {
    width: WD(48),
    height: HD(60),
    marginLeft: WD(-20),
    marginRight: WD(-8),
    paddingLeft: WD(20),
    justifyContent: 'center',
    zIndex: 1,
  },
  // Centred, because the distance to both edges of the screen is the same.
  title: {
    flex: 1,
    marginRight: WD(20),
    textAlign: 'center',
    fontFamily: fontFamily.AgendaBold,
    fontSize: KX(20),
    lineHeight: KX(24),
    color: readColor(Core.Neutral.n90),
  },
  titleBesideBackZV: {color: readColor(Core.Primary.p70)},
  divider: {backgroundColor: readColor(Core.Common.lightGray)},
})
