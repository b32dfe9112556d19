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

/** Neither true nor false for a shopper who has not chosen yet. */
const readGuestFlag = () => LocalStorage.getItem<boolean>(StorageKeys.IS_USER_GUEST)

const isKnownShopper = () => isUserAlreadyLoggedIn() || readGuestFlag() !== null

/** Every start begins here: known shoppers go on at once, the others meet the app. */
export function OnBoardingScreen({navigation}: ScreenProps<'OnBoarding'>) {
  const pages = useOnboardingComponent()
  const [isPassingThrough, setIsPassingThrough] = useState(isKnownShopper)
  const isSignedIn = useUserLoginStatus()

  const sendOn = useEffectEvent(() => {
    if (!isUserAlreadyLoggedIn()) {
      const isGuest = readGuestFlag()
      if (isGuest !== null) launchOnboardingStackScreen(navigation, isGuest)
      // Whoever comes back from a step finds the pages.
      setIsPassingThrough(false)
    }
    hideSplash()
  })

  useEffect(() => sendOn(), [])

  // Also whoever has signed in meanwhile, above this screen or in the tabs, and comes back to it.
  useOnFocus(() => {
    if (isUserAlreadyLoggedIn()) resetNavigationToDefault(navigation)
  })

  return isPassingThrough || isSignedIn ? (
    <BrandSplash />
  ) : (
    <OnboardingComponent navigation={navigation} pages={pages} />
  )
}
