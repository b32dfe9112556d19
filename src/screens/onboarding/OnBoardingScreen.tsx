import {useEffect, useEffectEvent, useState} from 'react'
import {BrandSplash} from '@/components/organisms/BrandSplash'
import {
  launchOnboardingStackScreen,
  resetNavigationToDefault,
} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {useOnFocus} from '@/hooks/useFocus'
import {useUserLoginStatus} from '@/hooks/useStored'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {hideSplash} from '@/platform/splash'
import type {ScreenProps} from '@/types/routes'
import {OnboardingComponent} from './OnboardingComponent'
import {useOnboardingComponent} from './useOnboardingComponent'

/** Null until the shopper has signed in or continued as a guest. */
const readGuestFlag = () => LocalStorage.getItem<boolean>(StorageKeys.IS_USER_GUEST)

const isKnownShopper = () => isUserAlreadyLoggedIn() || readGuestFlag() !== null

/** The app's first screen. Known shoppers go on to the next one at once, others see the onboarding pages. */
export function OnBoardingScreen({navigation}: ScreenProps<'OnBoarding'>) {
  const pages = useOnboardingComponent()
  const [isPassingThrough, setIsPassingThrough] = useState(isKnownShopper)
  const isSignedIn = useUserLoginStatus()

  const sendOn = useEffectEvent(() => {
    if (!isUserAlreadyLoggedIn()) {
      const isGuest = readGuestFlag()
      if (isGuest !== null) launchOnboardingStackScreen(navigation, isGuest)
      // A shopper who comes back from a step sees the pages.
      setIsPassingThrough(false)
    }
    hideSplash()
  })

  useEffect(() => sendOn(), [])

  // Also if the shopper has signed in since, on a screen above or in the tabs, and comes back.
  useOnFocus(() => {
    if (isUserAlreadyLoggedIn()) resetNavigationToDefault(navigation)
  })

  return isPassingThrough || isSignedIn ? (
    <BrandSplash />
  ) : (
    <OnboardingComponent navigation={navigation} pages={pages} />
  )
}
