/*
 * Shows the introduction pages between a header with a guest link and a footer with login and
 * sign-up. The brand decides what the guest link does: one starts the guest journey directly, the
 * other first opens an alert that offers sign-up once more. The only state is whether that alert
 * is shown; the pages and the navigation come from the parent.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXGuestAlert} from '@/components/alerts/KXGuestAlert'
import KXButton from '@/components/buttons/KXButton'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {launchOnboardingStackScreen} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV, isKXApp} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {OnboardingPage} from '@/types/content'
import type {Navigation} from '@/types/routes'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {OnboardingCarousel} from './OnboardingCarousel'

type OnboardingProps = {navigation: Navigation; pages: OnboardingPage[]}

export function OnboardingComponent({navigation, pages}: OnboardingProps) {
  const [isGuestAlertShown, setIsGuestAlertShown] = useState(false)

  // Serves the header link of one brand and the alert's button of the other. The true tells the
  // launcher that the shopper is a guest.
  const continueAsGuest = () => {
    GAManager.trackButtonClick(buttonName.NAVIGATE_TO_NOTIFICATION_HANDLER)
    launchOnboardingStackScreen(navigation, true)
  }

  // Not a toggle: the second press of a double tap comes before the alert covers the link.
  const showGuestAlert = (isShown: boolean) => () => {
    GAManager.trackButtonClick(buttonName.CONTINUE_AS_GUEST)
    // On opening, a profile stored earlier is removed before the alert offers to go on as a guest.
    LocalStorage.removeItem(StorageKeys.USER_PROFILE)
    setIsGuestAlertShown(isShown)
  }

  // Returns a handler instead of navigating, so it can be called during render. The login button,
  // the sign-up button and the alert each get their own route and analytics name this way.
  const open = (route: 'Login' | 'SignUp', button: string) => () => {
    GAManager.trackButtonClick(button)
    navigation.navigate(route)
  }

  // The top edge is left out of the safe area, so no inset is added above the header here. The
  // alert is mounted only while it is shown and starts afresh each time.
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
      <KXAppHeader
        isOnboarding
        isLinkText
        showRightTitle
        rightTitle={getLocalizedString('headerRightBtnTitle')}
        onTitlePress={isAppZV() ? continueAsGuest : showGuestAlert(true)}
        showDivider={isKXApp()}
      />
      <OnboardingCarousel pages={pages} />
      <View style={styles.footer} testID="OnBoarding:footer">
        <KXButton
          type="emphasisSubtle"
          size="medium"
          title={getLocalizedString('login')}
          allowFontScaling={false}
          onPress={open(RouteNames.login, buttonName.LOGIN)}
          style={styles.button}
          textStyle={isAppZV() && KXStyle.preset06}
          testID="Onboarding:LoginBtn"
        />
        <KXButton
          type="emphasisBrand"
          size="medium"
          title={getLocalizedString('signUp')}
          allowFontScaling={false}
          onPress={open(RouteNames.signUp, buttonName.SIGN_UP)}
          style={styles.button}
          testID="Onboarding:SignUpBtn"
        />
      </View>
      {isGuestAlertShown && (
        <KXGuestAlert
          signupClick={open(RouteNames.signUp, buttonName.NAVIGATE_TO_SIGN_UP)}
          continueAsGuestClick={continueAsGuest}
          guestAlertVisibility={showGuestAlert(false)}
        />
      )}
    </SafeAreaView>
  )
}

/**
 * The two buttons take 45% of the width each. The remaining 10% is split by space-evenly into
 * three equal gaps of about 3.3%, at both sides and between them.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    height: HD(48),
    marginTop: HD(12),
    marginBottom: HD(20),
  },
  button: {width: '45%'},
})
