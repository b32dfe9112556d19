import {useEffect, useEffectEvent, useState} from 'react'
import {BrandSplash} from '@/components/organisms/BrandSplash'
import {
  launchOnboardingStackScreen,
  resetNavigationToDefault,
} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {useIsFocused} from '@/hooks/useFocus'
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

/** The app's first screen. Known shoppers go on to the next one at once, others see the onboarding pages. */
export function OnBoardingScreen({navigation}: ScreenProps<'OnBoarding'>) {
  const pages = useOnboardingComponent()
  const [isPassingThrough, setIsPassingThrough] = useState(() => readGuestFlag() !== null)
  const isSignedIn = useUserLoginStatus()
  const isFinished = useIsFocused() && isSignedIn

  const start = useEffectEvent(() => {
    const isGuest = readGuestFlag()
    if (isGuest !== null && !isUserAlreadyLoggedIn()) launchOnboardingStackScreen(navigation, isGuest)
    // A guest who comes back from a step sees the pages.
    setIsPassingThrough(false)
    hideSplash()
  })
  useEffect(() => start(), [])

  // A login may be answered before or after the shopper comes back from its form.
  useEffect(() => {
    if (isFinished) resetNavigationToDefault(navigation)
  }, [isFinished, navigation])

  return isPassingThrough || isSignedIn ? (
    <BrandSplash />
  ) : (
    <OnboardingComponent navigation={navigation} pages={pages} />
  )
}
