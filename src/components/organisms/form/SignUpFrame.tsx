/*
 * Puts the shared header, the keyboard area and the loading window around the content of a
 * registration page. It holds no state: the page decides when the guest alert and the loader are
 * shown, and gets every press back through a callback.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXGuestAlert} from '@/components/alerts/KXGuestAlert'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {Core, readColor} from '@/components/tokens/colors'
import {getLocalizedString} from '@/localization/localization'
import {KeyboardArea} from '@/platform/KeyboardArea'
import {BusyWindow} from './BusyWindow'

type SignUpFrameProps = {
  onbackPress: () => void
  /**
   * Runs on a press of the header's right title. The alert appears only once the page sets
   * showAlert.
   */
  onGuestPress: () => void
  /** Shows the alert that asks again before the shopper continues as a guest. */
  showAlert: boolean
  /**
   * Only called with false here, when the alert asks to be hidden, so the page must set showAlert
   * to true itself.
   */
  handleGuestAlertVisibility: (isShown: boolean) => void
  navigateToSignUpHandler: () => void
  /**
   * Runs when the shopper confirms in the alert to continue as a guest.
   */
  navigateToNotificationHandler: () => void
  /**
   * The loader is a window of its own, so unlike the veil of FormPage it blocks the header too.
   */
  isLoading: boolean
  children: ReactNode
}

/** The layout of all registration pages. Its header lets the shopper continue as a guest. */
export function SignUpFrame(props: SignUpFrameProps) {
  return (
    <View style={styles.page}>
      <KXAppHeader
        isSignUp
        showBackIcon
        onBackPress={props.onbackPress}
        showRightTitle
        isLinkText
        rightTitle={getLocalizedString('signUP.continueAsguest')}
        onTitlePress={props.onGuestPress}
        showDivider
      />
      {props.showAlert && (
        <KXGuestAlert
          signupClick={props.navigateToSignUpHandler}
          continueAsGuestClick={props.navigateToNotificationHandler}
          guestAlertVisibility={() => props.handleGuestAlertVisibility(false)}
        />
      )}
      <KeyboardArea style={styles.body}>
        <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.body}>
          {props.children}
        </SafeAreaView>
      </KeyboardArea>
      <BusyWindow isShown={props.isLoading} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  body: {flex: 1},
})
