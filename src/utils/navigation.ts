import {CommonActions} from '@react-navigation/native'
import type {Navigation, ParamsOf, RouteParams, ScanRouteParams, ScreenName, TabName} from '@/types/routes'
import {requestCameraPermissionsIfNeeded} from './cameraPermission'
import RouteNames, {type RouteName} from './routeNames'

type Navigator = Pick<Navigation, 'dispatch' | 'navigate'> | null | undefined

/** Resets the nearest navigator that has the route, from the given one upwards, to only this route. */
export const resetNavigation = (navigator: Navigator, routeName: RouteName) =>
  navigator?.dispatch(CommonActions.reset({index: 0, routes: [{name: routeName}]}))

/**
 * Whether the route is on top of its own stack. Unlike `isFocused`, also true while another stack is shown: iOS keeps a
 * modal screen above the page that a link has opened there.
 */
export const isTopOfStack = (navigation: Pick<Navigation, 'getState'>, {key}: {key: string}) =>
  navigation.getState().routes.at(-1)?.key === key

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

/** Opens the scanner if the camera is allowed. If not, the shopper has already seen an alert. */
export const onScanClick = async (navigator: Navigator, params?: ScanRouteParams) => {
  if (!navigator) return
  try {
    await requestCameraPermissionsIfNeeded()
  } catch {
    return
  }
  navigator.navigate(RouteNames.scanProductScreen, {...params})
}
