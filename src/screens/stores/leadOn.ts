import {StackActions} from '@react-navigation/native'
import {isKXApp} from '@/config/brand'
import type {Navigation, OnboardingEntryParams} from '@/types/routes'
import RouteNames from '@/utils/routeNames'

/** Closes the caller's screen, and `beneath` more below it. Those that have opened above it stay. */
export const closeScreen = (navigation: Navigation, beneath = 0) =>
  navigation.dispatch({...StackActions.pop(1 + beneath), target: navigation.getState().key})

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
