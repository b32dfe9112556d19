import type {NavigationState, PartialState} from '@react-navigation/native'
import RouteNames, {type RouteName} from '../utils/routeNames'
import {navigationRef} from './navigationRef'

/** True from the container's ready report until it is unmounted. */
export const isReadyRef = {current: false}

type RootRoute = {name: RouteName; params?: object; state?: PartialState<NavigationState>}

/** Routes that lie inside a navigator of the root, each with what the root must hold to show only them. */
const insideRoot: {[name in RouteName]?: RootRoute} = {
  [RouteNames.home]: {name: RouteNames.dashboard},
  [RouteNames.onBoarding]: {name: RouteNames.onBoardingStack},
  [RouteNames.login]: {name: RouteNames.onBoardingStack, state: {routes: [{name: RouteNames.login}]}},
}

/** Replaces the whole navigation: afterwards the given route is the only one, and new. */
export const reset = ({routes}: {routes: RootRoute[]}) => {
  if (!isReadyRef.current) return
  navigationRef.resetRoot({routes: routes.map(route => insideRoot[route.name] ?? route)})
}
