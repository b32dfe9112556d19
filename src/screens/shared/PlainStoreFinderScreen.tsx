import type {OnboardingEntryParams} from '../../components/organisms/onboardingFlow/onboardingFlow'
import {getLocalizedString} from '../../localization/localization'
import RouteNames from '../../utils/routeNames'
import {PlainPage, type PlainScreenProps} from './PlainScreen'

/** Lets the onboarding steps go on. Remove with the stores' own screen. */
export function PlainStoreFinderScreen({navigation, route}: PlainScreenProps) {
  const parameters: OnboardingEntryParams & {isOnboardingJourney?: boolean} = route.params ?? {}
  const {isOnboardingJourney, isComingFromPDP, isComingFromCart, screenCount = 0} = parameters
  return (
    <PlainPage
      navigation={navigation}
      title="Store Finder"
      skipText={isOnboardingJourney ? getLocalizedString('enableMyLocation.skipText') : undefined}
      onSkip={() =>
        navigation.navigate(RouteNames.enableNotification, {
          isComingFromPDP,
          isComingFromCart,
          screenCount: screenCount + 1,
        })
      }
    />
  )
}
