import {useState} from 'react'
import {launchOnboardingStackScreen} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {useGuestForm} from '@/components/organisms/onboardingFlow/useGuestForm'
import {isKXApp} from '@/config/brand'
import type {Navigation} from '@/types/routes'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/** Leaves the form without creating an account. An alert asks guests for a confirmation first. */
export const useSignUpExits = (navigation: Navigation) => {
  const [showAlert, setShowAlert] = useState(false)
  // Zolvane's registration already signs in, and the shopper may come back to correct the phone number.
  useGuestForm(navigation, isKXApp())
  return {
    showAlert,
    onbackPress: () => {
      GAManager.trackButtonClick(buttonName.BACK)
      navigation.goBack()
    },
    onLoginPress: () => {
      GAManager.trackButtonClick(buttonName.LOGIN)
      navigation.navigate(RouteNames.login)
    },
    handleGuestAlertVisibility: (isShown: boolean) => {
      GAManager.trackButtonClick(buttonName.CONTINUE_AS_GUEST)
      setShowAlert(isShown)
    },
    navigateToNotificationHandler: () => {
      GAManager.trackButtonClick(buttonName.NAVIGATE_TO_NOTIFICATION_HANDLER)
      launchOnboardingStackScreen(navigation, true)
    },
    navigateToSignUpHandler: () => {
      GAManager.trackButtonClick(buttonName.NAVIGATE_TO_SIGN_UP)
      // `merge` keeps the open form's params, which say where the sign-up began.
      navigation.navigate(RouteNames.signUp, undefined, {merge: true})
    },
  }
}
