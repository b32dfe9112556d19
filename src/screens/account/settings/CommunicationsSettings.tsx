/*
 * Lists the shopper's choices for push notifications, email and text messages. The push switch is
 * open to everyone, while the other rows need a login. `useAccountSubSettings` supplies the switch
 * values and handlers; a refused change comes back through the `updateUser` slice, where
 * `useRefusalAlert` shows the error and clears it.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {SectionContainer} from '@/components/organisms/settingsRows/SectionContainer'
import {SectionTitle} from '@/components/organisms/settingsRows/SectionTitle'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getEmailOptInEnabledValue, getSmsOptInEnabledValue, getWebPageUrl} from '@/config/configuration'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored, useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {openUrl} from '@/platform/links'
import {log} from '@/platform/log'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {updateUserResetError} from '@/slices/updateUser'
import {showErrorAlert} from '@/utils/alerts'
import RouteNames from '@/utils/routeNames'
import {useAccountSubSettings} from './useAccountSubSettings'

/**
 * Used directly as a press handler, which doesn't wait for the promise, so a failure has to be
 * caught here. It is only logged.
 */
const openEmailSignUp = () =>
  openUrl(getWebPageUrl('EMAIL_SIGN_UP')).catch(error => log('Page not opened:', error))

export function CommunicationsSettings() {
  const isSignedIn = useUserLoginStatus()
  // The hook must stay on the left of `&&`. On the right it would be skipped in the ZV app, and
  // hooks have to run in the same order on each render.
  const hasTexts = useStored(getSmsOptInEnabledValue) && !isAppZV()
  const {notificationEnabled, onToggleNotification, emailOptin, onEmailOptin} = useAccountSubSettings()
  useRefusalAlert()

  // The email row takes one of two forms. With the opt-in enabled in the configuration it is a
  // switch; otherwise it is a link to the sign-up web page.
  return (
    <>
      <SectionContainer
        title={getLocalizedString('pushNotifications.heading')}
        description={getLocalizedString('pushNotifications.settingDescription')}
        value={notificationEnabled}
        onValueChange={onToggleNotification}
        testID="Notification:Section"
      />
      {isSignedIn && (
        <SectionContainer
          title={getLocalizedString('emailUpdates.heading')}
          description={getLocalizedString('emailUpdates.settingDescription')}
          {...(getEmailOptInEnabledValue()
            ? {value: emailOptin, onValueChange: onEmailOptin}
            : {isEmailLink: true, onPress: openEmailSignUp})}
          testID="EmailOptin:Section"
        />
      )}
      {isSignedIn && hasTexts && <MobileTextRow />}
    </>
  )
}

/** Shows the error of an opt-in, or of any change of the profile whose screen the shopper had left. */
const useRefusalAlert = () => {
  const dispatch = useAppDispatch()
  // Also a dependency of the effect, so that an error which arrived while another screen was in
  // front is handled on return.
  const isFocused = useIsFocused()
  const error = useAppSelector(state => state.updateUserReducer.error)
  useEffect(() => {
    // Leaves the error in the store while this screen is out of focus, so it isn't lost.
    if (!isFocused || !error) return
    // An error without text is cleared but not shown.
    if (typeof error === 'string') showErrorAlert(error)
    // Without the reset, the same alert would appear again each time the screen regains focus. The
    // reset runs the effect once more, which then ends at the check above.
    dispatch(updateUserResetError())
  }, [dispatch, isFocused, error])
}

/**
 * Leads to a screen of its own instead of switching anything here, so it needs no state from
 * `useAccountSubSettings`.
 */
function MobileTextRow() {
  const navigation = useNavigation()
  const message = getLocalizedString('mobileTextCom.message')
  return (
    <View style={styles.block}>
      <SectionTitle
        title={getLocalizedString('mobileTextCom.title')}
        styles={{title: styles.title}}
        testID="mobileTextTitleSectionTestId"
      />
      <Touchable
        onPress={() => navigation.navigate(RouteNames.mobileSmsCommunication)}
        style={styles.line}
        testID="mobileTextPressSectionTestId"
      >
        <Text accessibilityLabel={message} style={styles.message} testID="mobileMessageSectionTestId">
          {message}
        </Text>
        <View style={styles.caret} testID="mobileTextIconSectionTestId">
          <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
        </View>
      </Touchable>
    </View>
  )
}

/**
 * In `line` the margin of -28 and the padding of 28 cancel out, so the message stays in place
 * while the touch area grows upwards. Change the two together.
 */
const styles = StyleSheet.create({
  block: {padding: WD(20)},
  title: {marginRight: WD(26)},
  // Extends the touch area over the title.
  line: {
    marginTop: HD(-28),
    paddingTop: HD(28),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  // Aligned with the title, like the switches above.
  caret: {alignSelf: 'flex-start', marginTop: HD(-25)},
  message: {...KXStyle.preset09, width: '80%', color: readColor(Core.Neutral.n70)},
})
