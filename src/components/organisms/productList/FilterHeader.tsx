/*
 * Draws the top row of the filter sheet: a leave button on the left, a one-line title in the
 * middle and an optional link on the right, with a divider below. It holds no state. The caller's
 * flag picks the icon and its spoken text, and taps go straight to the two callbacks.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

type FilterHeaderProps = {
  title: string
  /** The main page has a close button. The page of a filter group has a back button. */
  isMainFilter: boolean
  /**
   * Called without the press event, so a handler with optional parameters never receives one by
   * accident.
   */
  onLeave: () => void
  /** Without it the "Reset" link is hidden. */
  onReset?: () => void
}

export function FilterHeader({title, isMainFilter, onLeave, onReset}: FilterHeaderProps) {
  // The capital letter matters: JSX takes a lower-case tag for a built-in element instead of this
  // variable.
  const LeaveIcon = isMainFilter ? Glyphs.CloseIcon : Glyphs.LeftCaratIcon
  // Serves as both label and hint, since the icon has no text that a screen reader could read.
  const leave = getLocalizedString(
    isMainFilter ? 'searchFilterAccessibility.closeHint' : 'searchFilterAccessibility.backHint',
  )
  // The right-hand box is rendered even without a link. If it were dropped, the title would take
  // its room and move off centre.
  return (
    <>
      <View style={styles.row}>
        <View style={[styles.side, styles.left]}>
          <Touchable
            testID="FilterHeaderLeftIconTestId:Back"
            accessibilityLabel={leave}
            accessibilityHint={leave}
            onPress={() => onLeave()}
            style={styles.button}
          >
            <LeaveIcon size={16} color={readColor(Core.Neutral.n90)} />
          </Touchable>
        </View>
        <Text
          testID="AccountLoginSection:Title"
          accessibilityRole="header"
          accessibilityHint={getLocalizedString('searchFilterAccessibility.categoryHeading')}
          numberOfLines={1}
          style={styles.title}
        >
          {title}
        </Text>
        <View style={[styles.side, styles.right]}>
          {onReset && (
            <Touchable
              testID="FilterHeaderResetLinkTestId:ResetLink"
              accessibilityLabel={getLocalizedString('searchFilterAccessibility.reset')}
              accessibilityHint={getLocalizedString('searchFilterAccessibility.resetHint')}
              onPress={() => onReset()}
              style={styles.button}
            >
              <Text style={styles.link}>{getLocalizedString('searchFilterText.reset')}</Text>
            </Touchable>
          )}
        </View>
      </View>
      <View style={isAppZV() ? styles.line : styles.band} />
    </>
  )
}

/**
 * Both sides share a minimum width, which keeps the title centred as long as neither side outgrows
 * it.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', height: HD(48)},
  side: {minWidth: WD(76)},
  left: {alignItems: 'flex-start'},
  right: {alignItems: 'flex-end'},
  button: {height: HD(44), justifyContent: 'center', paddingHorizontal: WD(20)},
  title: {...KXStyle.preset05_bold, flex: 1, textAlign: 'center'},
  link: {...KXStyle.preset08, textDecorationLine: 'underline'},
  line: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
  band: {height: HD(8), backgroundColor: readColor(Core.Neutral.n15)},
})
