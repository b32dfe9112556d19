/*
 * Asks the user to turn on notifications and handles the answer to the system's permission
 * request. A granted or blocked answer is saved under the key that MessageCenter compares with
 * GRANTED, so a granted one removes this prompt from the inbox. The component holds no state of
 * its own and does not hide itself.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {openAppSettings} from '@/platform/links'
import {log} from '@/platform/log'
import {permissions} from '@/platform/permissions'
import {linkName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {enableNotificationIfNotEnabled, notificationStates} from '@/utils/pushNotifications'

/**
 * The three outcomes differ: "granted" enables notifications, saves the answer and tracks the
 * click; "blocked" saves the answer and opens the app's settings; anything else, such as "denied",
 * saves nothing and leaves the prompt for another try. A rejection from the request or from
 * opening the settings reaches the button's handler, which logs it.
 */
const handleTurnOnNotifications = async () => {
  const status = await permissions.notifications.request()
  if (status === notificationStates.GRANTED) {
    enableNotificationIfNotEnabled()
    LocalStorage.saveItem(StorageKeys.PUSH_NOTIFICATIONS, status)
    // Only a granted answer is tracked, so this event counts successful turn-ons, not presses of
    // the button.
    GAManager.trackLinkClick(linkName.TURN_ON_NOTIFICATION)
  } else if (status === notificationStates.BLOCKED) {
    // Saved before the settings open, so the answer is kept even if opening them fails.
    LocalStorage.saveItem(StorageKeys.PUSH_NOTIFICATIONS, status)
    await openAppSettings()
  }
}

export function TurnOnNotifications() {
  return (
    <View style={[styles.prompt, isAppZV() && styles.promptZV]}>
      <Text
        accessibilityRole="header"
        style={KXStyle.preset05_bold}
        testID="NotificationsInbox:TurnOnNotificationsHeading"
      >
        {getLocalizedString('notificationsInbox.turnOnNotificationsHeading')}
      </Text>
      <Text style={styles.text} testID="NotificationsInbox:TurnOnNotificationsSubHeading">
        {getLocalizedString('notificationsInbox.turnOnNotificationsSubHeading')}
      </Text>
      <KXButton
        type="emphasisLink"
        size="small"
        title={getLocalizedString('notificationsInbox.turnOnNotificationsButton')}
        accessibilityLabel={getLocalizedString(
          'notificationsInbox.accessibilityLabel.turnOnNotificationsButton',
        )}
        onPress={() => handleTurnOnNotifications().catch(error => log('Notifications not turned on:', error))}
        style={styles.button}
        textStyle={styles.buttonText}
        testID="NotificationsInbox:TurnOnNotificationsButton"
      />
    </View>
  )
}

/**
 * The button drops its horizontal padding and aligns to the start, so that its text lines up with
 * the heading and the text above it.
 */
const styles = StyleSheet.create({
  prompt: {
    paddingTop: HD(12),
    paddingHorizontal: WD(20),
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
  },
  promptZV: {paddingTop: HD(20), paddingBottom: HD(8), backgroundColor: readColor(Core.Primary.p10)},
  text: {...KXStyle.preset07, marginTop: HD(8)},
  button: {alignSelf: 'flex-start', paddingHorizontal: 0, paddingVertical: HD(12)},
  buttonText: {...KXStyle.preset07_bold, color: readColor(Core.Support.informationLink)},
})
