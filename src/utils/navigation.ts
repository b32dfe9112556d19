import {CommonActions} from '@react-navigation/native'
import type {Navigation, ParamsOf, RouteParams, ScanRouteParams, ScreenName, TabName} from '@/types/routes'
import {requestCameraPermissionsIfNeeded} from './cameraPermission'
import RouteNames, {type RouteName} from './routeNames'

type Navigator = Pick<Navigation, 'dispatch' | 'navigate'> | null | undefined

/** The nearest navigator that knows the route, from the caller's own upward, holds only that route afterwards. */
export const resetNavigation = (navigator: Navigator, routeName: RouteName) =>
  navigator?.dispatch(CommonActions.reset({index: 0, routes: [{name: routeName}]}))

export const navigateAndChangeTabOrder = <Name extends ScreenName>(
  navigator: Navigator,
  screen: Name,
  tab: TabName,
  ...[params]: ParamsOf<Name>
) => navigator?.navigate<TabName>(tab, {screen, params: params ?? {}} as RouteParams[TabName])

export const navigateToCouponTab = <Name extends ScreenName>(
  navigator: Navigator,
  screen: Name,
  ...params: ParamsOf<Name>
) => navigateAndChangeTabOrder(navigator, screen, RouteNames.tabCoupons, ...params)

/** Opens the scanner once the camera may be used; a refusal has had its own alert. */
export const onScanClick = async (navigator: Navigator, params?: ScanRouteParams) => {
  if (!navigator) return
  try {
    await requestCameraPermissionsIfNeeded()
  } catch {
    return
  }
  navigator.navigate(RouteNames.scanProductScreen, {...params})
}
