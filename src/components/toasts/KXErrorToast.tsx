/*
 * Renders an error or warning banner that the user can close. Whether it is shown is the
 * component's own state, so the parent learns of the closing only through callbacks. A description
 * appears if there is a text for it or if `isAuthError` asks for a link, and the link goes inside
 * the description's `Text` so that both flow as one sentence.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ToastCancelIcon, ToastErrorIcon, ToastWarningIcon} from '@/assets/icons/messages'
import {getLocalizedString} from '@/localization/localization'
import {Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

type KXErrorToastProps = {
  isWarning?: boolean
  /** Only read at mount. To show a toast again, mount a new one. */
  visible?: boolean
  messageTitle?: string
  messageDescription?: string
  /** Adds the link `bannerLinkText` to the end of the description. */
  isAuthError?: boolean
  bannerLinkText?: string
  onAuthErrorLinkPressed?: () => void
  /**
   * Limits the title only; the description is cut after two lines whatever is set here.
   */
  numberOfLines?: number
  testID?: string
  /**
   * Called with an empty string when the toast is closed, so that the caller's state doesn't keep
   * the old text. The same goes for `setErrorMessageDescription`.
   */
  setErrorMessageTitle?: (text: string) => void
  setErrorMessageDescription?: (text: string) => void
  onErrorCrossIconPress?: () => void
}

export function KXErrorToast({
  isWarning = false,
  visible = true,
  messageTitle,
  messageDescription,
  isAuthError = false,
  bannerLinkText,
  onAuthErrorLinkPressed,
  numberOfLines = 1,
  testID = '',
  setErrorMessageTitle,
  setErrorMessageDescription,
  onErrorCrossIconPress,
}: KXErrorToastProps) {
  // `useState` takes `visible` as its initial value and ignores later ones. Nothing sets the state
  // back to true, so a closed toast stays closed until it is mounted anew.
  const [isShown, setIsShown] = useState(visible)
  if (!isShown) return null

  // The texts are emptied before `onErrorCrossIconPress` runs, so whatever that callback sets in
  // the caller comes last and isn't overwritten. Each callback may be missing.
  const close = () => {
    setIsShown(false)
    setErrorMessageTitle?.('')
    setErrorMessageDescription?.('')
    onErrorCrossIconPress?.()
  }

  // No space is put between description and link, but a full stop follows the link. The
  // description must therefore bring its own space: "Please " and "Log In" read "Please Log In."
  // With `isAuthError` and no description, the link and the full stop stand alone.
  return (
    <View
      accessibilityRole="alert"
      style={[styles.toast, isWarning ? styles.warning : styles.error]}
      testID={testID}
    >
      <View style={[styles.sideBar, isWarning ? styles.warningBar : styles.errorBar]} />
      <View style={styles.content} testID="KXError:ErrorMessageContent">
        <View style={styles.icon}>{isWarning ? <ToastWarningIcon /> : <ToastErrorIcon />}</View>
        <View style={styles.texts} testID={testID}>
          <Text numberOfLines={numberOfLines} style={styles.title} testID="KXError:ErrorMessageTitle">
            {messageTitle}
          </Text>
          {(isAuthError || messageDescription) && (
            <Text numberOfLines={2} style={KXStyle.preset10} testID="KXError:ErrorMessageDesc">
              {messageDescription}
              {isAuthError && (
                <>
                  <Text
                    onPress={() => onAuthErrorLinkPressed?.()}
                    style={styles.link}
                    testID="KXError:LoginLink"
                  >
                    {bannerLinkText}
                  </Text>
                  .
                </>
              )}
            </Text>
          )}
        </View>
        <Touchable
          accessible
          accessibilityLabel={getLocalizedString('guestAlert.close')}
          onPress={close}
          style={styles.close}
          testID="KXError:CrossButton"
        >
          <ToastCancelIcon />
        </Touchable>
      </View>
    </View>
  )
}

/**
 * The negative margins of `close` undo the padding of `content`, 8 at the top and bottom and 16 at
 * the right, so the touch area reaches the edges. Its own padding then puts the icon back: 10 from
 * the top, which equals the 8 of `content` plus the 2 of `icon`, so both icons start at the same
 * height. Of its least height of 48, only 48 - 8 - 8 = 32 count towards the height of the row.
 * Change these numbers together.
 */
const styles = StyleSheet.create({
  toast: {flexDirection: 'row', width: '100%'},
  warning: {backgroundColor: readColor(Core.Common.toastWarning)},
  error: {backgroundColor: readColor(Core.Common.toastError)},
  sideBar: {width: WD(4)},
  warningBar: {backgroundColor: readColor(Core.Support.warning)},
  errorBar: {backgroundColor: readColor(Core.Support.error)},
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingVertical: HD(8),
    paddingHorizontal: WD(16),
  },
  icon: {alignSelf: 'stretch', paddingVertical: HD(2)},
  texts: {flex: 1, marginHorizontal: WD(8)},
  title: {...KXStyle.preset09_bold, marginTop: HD(-2)},
  link: {...KXStyle.preset10_bold, textDecorationLine: 'underline'},
  // The touch area fills the corner without moving the icon.
  close: {
    minWidth: WD(48),
    minHeight: HD(48),
    marginTop: HD(-8),
    marginBottom: HD(-8),
    marginLeft: WD(-12),
    marginRight: WD(-16),
    paddingTop: HD(10),
    paddingRight: WD(16),
    alignItems: 'flex-end',
  },
})
