import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import {log} from '@/platform/log'
import RouteNames, {type RouteName} from '@/utils/routeNames'
import {isTab, stackHolds} from './routes'

export const navigationRef = createNavigationContainerRef<ParamListBase>()

type AnyState = NavigationState | PartialState<NavigationState>

/** Whether the current stack, or a navigator around it, has the route. */
const isInReach = (name: RouteName) => {
  let state: AnyState | undefined = navigationRef.getRootState()
  while (state) {
    if (state.routeNames?.includes(name)) return true
    state = state.routes[state.index ?? state.routes.length - 1].state
  }
  return false
}

/** Opens a screen inside a tab above the tab's first screen. */
const openInTab = (tab: RouteName, params: object | undefined) =>
  CommonActions.navigate(RouteNames.dashboard, {screen: tab, params: {initial: false, ...params}})

/** Opens a route that the current stack lacks: a tab, or a screen of the home tab. */
const openFromAfar = (name: RouteName, params: object | undefined) => {
  if (isTab(name)) return openInTab(name, params)
  if (stackHolds('home', name)) return openInTab(RouteNames.tabHome, {screen: name, params})
  return CommonActions.navigate(name, params)
}

/**
 * For code outside screens, such as links and push messages. Goes back to the route if it is already open. Does
 * nothing until the navigation is ready.
 */
export const navigate = (name: RouteName, params?: object) => {
  if (!navigationRef.isReady()) return
  const known = isTab(name) ? {initial: false, ...params} : params
  navigationRef.dispatch(isInReach(name) ? CommonActions.navigate(name, known) : openFromAfar(name, params))
}

/** Like `navigate`, but always opens a new screen. */
export const push = (name: RouteName, params?: object) => {
  if (!navigationRef.isReady()) return
  navigationRef.dispatch(isInReach(name) ? StackActions.push(name, params) : openFromAfar(name, params))
}

/**
 * Opens a route that no mounted navigator has in the same way as a link. There are no tabs during the first run, and a
 * reset to one tab unmounts the others.
 */
export const onUnhandledAction = ({type, payload}: NavigationAction) => {
  const {name, params} = (payload ?? {}) as {name?: RouteName; params?: object}
  const opensRoute = name && (type === 'NAVIGATE' || type === 'PUSH')
  if (opensRoute && (isTab(name) || stackHolds('home', name)))
    navigationRef.dispatch(openFromAfar(name, params))
  else log('Navigation not handled:', type, name)
}
