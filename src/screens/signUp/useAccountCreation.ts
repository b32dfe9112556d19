/*
 * Adds the sign-up screen's own outcomes to the shared registration hook: success navigates on,
 * and failure is tracked and then passed to `onRefusal`.
 */
import {useRegistration} from '@/components/organisms/useRegistration'
import type {ScreenProps} from '@/types/routes'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/** Registers the shopper, and then opens the phone number verification. */
export const useAccountCreation = (
  {navigation, route}: ScreenProps<'SignUp'>,
  onRefusal: (message: string) => void,
) =>
  useRegistration({
    onSuccess: (ciamId, loginResponse) => {
      // The screen can be opened without parameters. A missing `screenCount` counts as 0, so the
      // next screen receives 1.
      const {isComingFromPDP, screenCount = 0, isComingFromCart} = route.params ?? {}
      navigation.navigate(RouteNames.phoneVerification, {
        ciamId,
        loginResponse,
        isComingFromPDP,
        screenCount: screenCount + 1,
        isComingFromCart,
      })
    },
    onFailure: message => {
      GAManager.trackEvent(eventName.SIGNUP_ERROR, {event_parameter3: message})
      onRefusal(message)
    },
  })
