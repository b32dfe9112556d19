/*
 * Joins the welcome page to its content and to the location step. A press reports the click, opens
 * the next step with the shopper's origin, and then marks the welcome as visited.
 */
import {updateVisitedOnboardStack} from '@/components/organisms/onboardingFlow/onboardingFlow'
import type {ScreenProps} from '@/types/routes'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {useHiddenTabBar} from './useHiddenTabBar'
import {useWelcomeComponent} from './useWelcomeComponent'
import {WelcomeComponent} from './WelcomeComponent'

export function WelcomeScreen({navigation, route}: ScreenProps<'WelcomeScreen'>) {
  // Opened without params, the screen counts from 0 and leaves the origin flags undefined. A count
  // of 2 is handed on as 3.
  const {isComingFromAccount, isComingFromPDP, isComingFromCart, screenCount = 0} = route.params ?? {}
  const content = useWelcomeComponent()

  useHiddenTabBar()

  const startSaving = () => {
    GAManager.trackButtonClick(buttonName.START_SAVING)
    navigation.navigate(RouteNames.enableMyLocation, {
      isComingFromAccount,
      isComingFromPDP,
      isComingFromCart,
      screenCount: screenCount + 1,
    })
    // Takes the welcome off the stored list of pending steps.
    updateVisitedOnboardStack(RouteNames.welcomeScreen)
  }

  return <WelcomeComponent content={content} onStartPress={startSaving} />
}
