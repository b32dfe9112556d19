/*
 * Shows a placeholder page whose skip link, during onboarding, leads on to the notification step.
 */
import {getLocalizedString} from '../../localization/localization'
import type {ScreenProps} from '../../types/routes'
import RouteNames from '../../utils/routeNames'
import {PlainPage} from './PlainScreen'

/** Lets the onboarding steps go on. Remove with the stores' own screen. */
export function PlainStoreFinderScreen({navigation, route}: ScreenProps<'StoreFinder'>) {
  const parameters = route.params ?? {}
  // Without params the count starts at 0 and the next step receives 1. Outside onboarding the text
  // is undefined, which hides the link.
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
