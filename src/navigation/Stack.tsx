import type {NavigationAction, NavigationState, Router} from '@react-navigation/native'
import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack'
import type {ComponentType, ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'
import {CodeSuspense} from '@/components/layout/lazyComponent'
import type {RouteName} from '@/utils/routeNames'
import {LoadingScreen} from './LoadingScreen'
import {ScreenBoundary} from './ScreenBoundary'

/** All stacks are built from this one. */
export const Stack = createNativeStackNavigator()

type AnyRouter = Router<NavigationState, NavigationAction>

/**
 * Makes `navigate` go back to a route that is already open in the stack, and close the screens above it. Remove when
 * React Navigation has an option for it.
 */
export const returnToOpenRoutes = (original: AnyRouter): Partial<AnyRouter> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? {...action, payload: {...action.payload, pop: true}} : action,
      options,
    ),
})

/** On a slow phone, the second tap of a double tap still reaches the screen that the first one has covered. */
const isFromCoveredScreen = ({routes, index}: NavigationState, {source}: NavigationAction) =>
  routes.some(({key}, place) => key === source && place < index)

const mostScreens = 12

/** Products lead to further products without end, and every open screen takes memory. Keeps the first and the latest. */
const withoutMiddle = (state: ReturnType<AnyRouter['getStateForAction']>) => {
  if (!state || state.routes.length <= mostScreens) return state
  const routes = [state.routes[0], ...state.routes.slice(1 - mostScreens)]
  return {...state, routes, index: mostScreens - 1} as NavigationState
}

/**
 * Also ignores a `push` from a covered screen, closes the oldest of many screens, and remounts a screen that is reopened
 * with other parameters. The stack's first screen only gets the new ones.
 */
const startAnew = (original: AnyRouter): Partial<AnyRouter> => {
  const {getStateForAction} = returnToOpenRoutes(original)
  return {
    getStateForAction: (state, action, options) => {
      if (action.type === 'PUSH' && isFromCoveredScreen(state, action)) return state
      const next = withoutMiddle(getStateForAction!(state, action, options))
      const top = next?.routes.at(-1)
      if (action.type !== 'NAVIGATE' || !next || !top || next.routes.length === 1) return next
      const open = state.routes.find(({key}) => key === top.key)
      if (!open || JSON.stringify(open.params ?? {}) === JSON.stringify(top.params ?? {})) return next
      const fresh = {...top, key: `${top.key}+`, state: undefined}
      return {...next, routes: [...next.routes.slice(0, -1), fresh]} as NavigationState
    },
  }
}

export type StackRow = {
  name: RouteName
  // biome-ignore lint/suspicious/noExplicitAny: each screen has its own props
  screen: ComponentType<any>
  options?: NativeStackNavigationOptions
}

export type ScreenFrameProps = {route: {name: string}; children: ReactElement; fallback?: ReactElement}

/** Shows a screen once its code has loaded, and catches its errors. The test id names the screen. */
export const ScreenFrame = ({route, children, fallback}: ScreenFrameProps) => (
  <ScreenBoundary name={route.name}>
    <CodeSuspense fallback={fallback}>
      <View style={styles.screen} testID={`Screen:${route.name}`}>
        {children}
      </View>
    </CodeSuspense>
  </ScreenBoundary>
)

const LoadingFrame = (props: ScreenFrameProps) => <ScreenFrame {...props} fallback={<LoadingScreen />} />

export function RouteStack({root, rows}: {root: RouteName; rows: StackRow[]}) {
  return (
    <Stack.Navigator
      initialRouteName={root}
      screenLayout={LoadingFrame}
      screenOptions={{headerShown: false}}
      UNSTABLE_router={startAnew as never}
    >
      {rows.map(({name, screen, options}) => (
        <Stack.Screen key={name} name={name} component={screen} options={options} />
      ))}
    </Stack.Navigator>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
})
