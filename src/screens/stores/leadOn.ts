import {StackActions} from '@react-navigation/native'
import {isKXApp} from '@/config/brand'
import type {Navigation, OnboardingEntryParams} from '@/types/routes'
import RouteNames from '@/utils/routeNames'

/**
 * Closes the screen, and `beneath` more below it. Works even if another screen is above this one, or if a second press
 * has already closed it.
 */
export const closeScreen = (navigation: Navigation, routeKey: string, beneath = 0) => {
  const {routes} = navigation.getState()
  const place = routes.findIndex(({key}) => key === routeKey)
  if (place >= 0) navigation.dispatch(StackActions.pop(routes.length - place + beneath))
}

/** In Kovex a store chooser stays open while the stack contains a product page and a store's details. */
export const staysOpenAfterChoice = (navigation: Navigation) => {
  const names = navigation.getState().routes.map(({name}) => name)
  return isKXApp() && names.includes(RouteNames.productDetail) && names.includes(RouteNames.storeDetails)
}

export const openNotificationStep = (
  navigation: Navigation,
  {isComingFromPDP, isComingFromCart, screenCount = 0}: OnboardingEntryParams,
) =>
  navigation.navigate(RouteNames.enableNotification, {
    isComingFromPDP,
    screenCount: screenCount + 1,
    isComingFromCart,
  })
