/*
 * Asks for the location permission, tries to get a position and opens the store finder with the
 * result. A refusal or an error doesn't stop the journey: the store finder then opens without a
 * position. The origin flags and the screen count are handed on so that later steps know where to
 * return.
 */
import {updateVisitedOnboardStack} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {useOnePress} from '@/hooks/useOnePress'
import {useScreenView} from '@/hooks/useScreenView'
import {getPosition} from '@/platform/location'
import {permissions} from '@/platform/permissions'
import type {ScreenProps} from '@/types/routes'
import {buttonName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {EnableMyLocationComponent} from './EnableMyLocationComponent'
import {useHiddenTabBar} from './useHiddenTabBar'

/**
 * A request that throws counts as a refusal, so callers need no error handling of their own.
 */
const askForLocation = async () => {
  try {
    return await permissions.location.request()
  } catch {
    return 'denied'
  }
}

export function EnableMyLocationScreen({navigation, route}: ScreenProps<'enableMyLocation'>) {
  const {isComingFromPDP, isComingFromCart, screenCount = 0} = route.params ?? {}
  const {isBusy, runOnce} = useOnePress()

  useScreenView(screenName.ENABLE_MY_LOCATION)
  useHiddenTabBar()

  const handleShareMyLocation = () =>
    runOnce(async () => {
      GAManager.trackButtonClick(buttonName.SHARE_MY_LOCATION)
      const answer = await askForLocation()
      // Marked before the position is requested, so the step counts as visited even if the shopper
      // leaves during the wait.
      updateVisitedOnboardStack(RouteNames.enableMyLocation)
      const currentLocation = answer === 'granted' ? await getPosition().catch(() => undefined) : undefined
      // Getting the position can take 15 seconds, and the shopper may have left the screen by then.
      if (!navigation.isFocused()) return
      // isLocationShared tells whether a position was found, not whether permission was given:
      // granted but without a fix, it is false. A screenCount of 2 is passed on as 3.
      navigation.push(RouteNames.storeFinder, {
        isOnboardingJourney: true,
        isLocationShared: Boolean(currentLocation),
        currentLocation,
        isComingFromPDP,
        isComingFromCart,
        screenCount: screenCount + 1,
      })
    })

  return <EnableMyLocationComponent isBusy={isBusy} handleShareMyLocation={handleShareMyLocation} />
}
