import type {NavigationState, PartialState} from '@react-navigation/native'
import {isSignInForm} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {closeUpperModals} from '@/components/sheet/modalQueue'
import RouteNames, {type RouteName} from '@/utils/routeNames'
import {navigationRef} from './navigationRef'

/** True from the navigation container's `onReady` until it unmounts. */
export const isReadyRef = {current: false}

type RootRoute = {name: RouteName; params?: object; state?: PartialState<NavigationState>}

/** Routes of nested navigators, each with the root route that shows it. */
const insideRoot: {[name in RouteName]?: RootRoute} = {
  [RouteNames.home]: {name: RouteNames.dashboard},
  [RouteNames.onBoarding]: {name: RouteNames.onBoardingStack},
  [RouteNames.login]: {name: RouteNames.onBoardingStack, state: {routes: [{name: RouteNames.login}]}},
}

/** Replaces the whole navigation state with new screens for the given routes. */
export const reset = ({routes}: {routes: RootRoute[]}) => {
  if (!isReadyRef.current) return
  closeUpperModals(() =>
    navigationRef.resetRoot({routes: routes.map(route => insideRoot[route.name] ?? route)}),
  )
}

type AnyState = NavigationState | PartialState<NavigationState>

/** The routes of the stack that is shown, lowest first. */
const shownStack = ({routes, index = routes.length - 1}: AnyState): {name: string}[] => {
  const inner = routes[index].state
  return inner ? shownStack(inner) : routes
}

/** Whether a sign-in form is shown, or a web page that it opened, such as the privacy policy. */
export const isSignInFormOpen = () => {
  const main = isReadyRef.current && navigationRef.getRootState()
  const page = main && shownStack(main).findLast(({name}) => name !== RouteNames.webview)
  return Boolean(page && isSignInForm(page))
}

type Route = NavigationState['routes'][number]

const anew = ({key, name}: Route) => ({key: `${key}+`, name})

const withShownScreenOnly = (state: NavigationState): NavigationState => {
  const shown = state.routes[state.index]
  const inner = shown.state as NavigationState | undefined
  const kept = inner?.stale === false ? {...shown, state: withShownScreenOnly(inner)} : shown
  if (state.type === 'tab') {
    const routes = state.routes.map(route => (route === shown ? kept : anew(route)))
    return {...state, routes, history: [{type: 'route', key: kept.key}]} as NavigationState
  }
  const [root] = state.routes
  return {...state, index: root === shown ? 0 : 1, routes: root === shown ? [kept] : [anew(root), kept]}
}

/**
 * For another shopper who signs in: remounts all screens but the sign-in form. If the form was left before the response
 * arrived, Home opens.
 */
export const renewOtherScreens = () => {
  const main = isReadyRef.current && navigationRef.getRootState()
  if (!main) return
  const form = navigationRef.getCurrentRoute()
  if (!form || !isSignInForm(form)) {
    reset({routes: [{name: RouteNames.home}]})
    return
  }
  const shown = main.routes[main.index]
  // The onboarding screens show no shopper's data, and are still needed.
  if (shown.name === RouteNames.onBoardingStack) return
  const state = withShownScreenOnly({...main, index: 0, routes: [shown]})
  navigationRef.resetRoot(state)
}
