import {CommonActions, type NavigationAction} from '@react-navigation/native'
import {requestCameraPermissionsIfNeeded} from './cameraPermission'
import RouteNames, {type RouteName} from './routeNames'

type Navigator = {
  dispatch(action: NavigationAction): void
  navigate(route: string, params?: object): void
}

/** The nearest navigator that knows the route, from the caller's own upward, holds only that route afterwards. */
export const resetNavigation = (navigator: Navigator | null | undefined, routeName: RouteName) =>
  navigator?.dispatch(CommonActions.reset({index: 0, routes: [{name: routeName}]}))

export const navigateAndChangeTabOrder = (
  navigator: Navigator | null | undefined,
  screen: RouteName,
  tab: RouteName,
  params: object = {},
) => navigator?.navigate(tab, {screen, params})

export const navigateToCouponTab = (
  navigator: Navigator | null | undefined,
  screen: RouteName,
  params: object = {},
) => navigateAndChangeTabOrder(navigator, screen, RouteNames.tabCoupons, params)

/** Opens the scanner once the camera may be used; a refusal has had its own alert. */
export const onScanClick = async (navigator: Navigator | null | undefined, params?: object) => {
  if (!navigator) return
  try {
    await requestCameraPermissionsIfNeeded()
  } catch {
    return
  }
  navigator.navigate(RouteNames.scanProductScreen, {...params})
}
