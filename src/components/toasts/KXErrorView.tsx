/*
 * Shows an error message that stays in the page, with an optional action beside it, and offers a
 * native alert for messages that shouldn't take up room there. The banner keeps no state: the
 * parent decides on every render whether it is visible and what it says.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {getLocalizedString} from '@/localization/localization'
import {showSingleButtonAlert} from '@/utils/alerts'
import KXButton from '../buttons/KXButton'
import {reachBeyond} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {fontFamily} from '../tokens/fonts'
import {HD, KX, WD} from '../tokens/scaling'

type KXErrorViewProps = {
  visible?: boolean
  /** Anything but a string is converted to one. */
  message?: unknown
  showCTA?: boolean
  ctaText?: string
  /**
   * Called without the press event. If it is missing, the button is still shown but does nothing.
   */
  onCTAPress?: () => void
  testID?: string
}

export function KXErrorView({
  visible = true,
  message,
  showCTA = false,
  ctaText,
  onCTAPress,
  testID = '',
}: KXErrorViewProps) {
  // Read on every render, unlike in `KXErrorToast`, so the parent can hide the banner and show it
  // again without a new mount.
  if (!visible) return null
  // `null` and `undefined` give an empty text instead of the words "null" and "undefined", while 0
  // still shows as "0". An `Error` shows with its name in front, such as "Error: failed".
  return (
    <View accessibilityRole="alert" style={styles.banner} testID={testID}>
      <View style={styles.icon} testID="KXError:IconView">
        <Icons.ProfileError />
      </View>
      <Text style={styles.message} testID="KXError:ErrorMessage">
        {String(message ?? '')}
      </Text>
      {showCTA && (
        <KXButton
          type="emphasisLink"
          size="small"
          title={ctaText}
          onPress={() => onCTAPress?.()}
          style={styles.action}
          textStyle={styles.actionTitle}
          testID="KXError:CTA"
        />
      )}
    </View>
  )
}

/** Shows a message, usually from the server, in a native alert. */
export const showApiErrorAlert = (message: string) =>
  showSingleButtonAlert(getLocalizedString('error.title'), message, getLocalizedString('error.okBtnTitle'))

/**
 * `flexShrink` lets a long message wrap within the row instead of pushing the action out of it.
 * The radius of `icon` is half its side of 24, which makes it a circle; change both together.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    width: '100%',
    paddingVertical: HD(8),
    paddingHorizontal: WD(16),
    borderRadius: WD(4),
    backgroundColor: readColor(Core.Support.error),
  },
  icon: {
    width: WD(24),
    height: HD(24),
    borderRadius: WD(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.white),
  },
  message: {
    flexShrink: 1,
    marginLeft: WD(8),
    paddingVertical: HD(3),
    fontFamily: fontFamily.AgendaRegular,
    color: readColor(Core.white),
  },
  action: {...reachBeyond(WD(4), HD(12)), marginLeft: WD(1), alignSelf: 'center'},
  actionTitle: {
    paddingBottom: HD(2),
    fontFamily: fontFamily.AgendaBold,
    fontSize: KX(14),
    color: readColor(Core.white),
  },
})
