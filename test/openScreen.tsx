import './sandbox'
import {type NavigationAction, NavigationContainer, useIsFocused, useRoute} from '@react-navigation/native'
import {QueryClientProvider} from '@tanstack/react-query'
import {render} from '@testing-library/react-native'
import type {ComponentType, ReactElement, ReactNode} from 'react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider} from 'react-redux'
import {StorageKeys} from '@/localStorage/constants'
import {getCredentials} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {logOutUser, setLogoutHandler} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {createQueryClient} from '@/navigation/queryClient'
import {isReadyRef} from '@/navigation/rootNavigation'
import {rootOf, rowsOf, type StackName, stackHolds} from '@/navigation/routes'
import {RouteStack, type StackRow} from '@/navigation/Stack'
import {handInServices} from '@/navigation/startup/handInServices'
import {updateRemoteConfiguration} from '@/navigation/startup/remoteConfiguration'
import {UIProvider} from '@/navigation/UIProvider'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {endSession, store} from '@/requests/store'
import RouteNames, {myFavoriteScreen, type RouteName} from '@/utils/routeNames'
import {saveUserDataInStorage} from '@/utils/userStorage'
import {sandbox} from './sandbox'

const queryClient = createQueryClient()

/** What `App` provides to the navigation. */
export const AppProviders = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider>
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>{children}</Provider>
    </QueryClientProvider>
  </SafeAreaProvider>
)

/** Loads the sandbox's remote configuration into the app. `values` override it. */
export const configureApp = async (values: Record<string, string> = {}) => {
  device.remoteConfig = {...sandbox.remoteConfig(), ...values}
  await updateRemoteConfiguration()
}

/** Signs in with an account of the sandbox, and stores the same data as a login. */
export const signIn = async (email?: string) => {
  saveUserDataInStorage(sandbox.user(email), 'login', true)
  LocalStorage.saveItem(StorageKeys.IS_ECOMM_APP_UPGRADED, true)
  // Reading waits until the credentials have been saved.
  await getCredentials(StorageKeys.USER_CREDENTIALS)
}

beforeEach(async () => {
  resetDevice()
  setLogoutHandler(() => endSession(() => queryClient.clear()))
  logOutUser()
  handInServices()
  await configureApp()
})

const allStacks: StackName[] = [
  'home',
  'shop',
  'weeklyAd',
  'coupons',
  'cart',
  'account',
  'more',
  'onboarding',
]

const tabStacks: {[tab in RouteName]?: StackName} = {
  [RouteNames.tabHome]: 'home',
  [RouteNames.tabShop]: 'shop',
  [RouteNames.tabAdsAndBook]: 'weeklyAd',
  [RouteNames.tabCoupons]: 'coupons',
  [RouteNames.tabCart]: 'cart',
  [RouteNames.tabMyAccount]: 'account',
  [RouteNames.tabMore]: 'more',
}

/** Routes that every stack can reach: those of the main stack, the tabs, and Home, which is always mounted. */
const outerRoutes = [
  RouteNames.dashboard,
  RouteNames.onBoardingStack,
  RouteNames.whatsNewScreen,
  RouteNames.home,
  ...(Object.keys(tabStacks) as RouteName[]),
]

/** Routes to which the test navigated although the stack lacks them. In the app nothing would happen. */
const missedRoutes: string[] = []

const noteMiss = ({type, payload}: NavigationAction) => {
  if (payload && 'name' in payload) missedRoutes.push(`${type} ${payload.name}`)
}

const checkTabTarget = () => {
  const {name, params} = shownRoute() ?? {}
  const stack = tabStacks[name as RouteName]
  const {screen} = (params ?? {}) as {screen?: RouteName}
  if (stack && screen && !stackHolds(stack, screen)) missedRoutes.push(`${screen} in ${name}`)
}

afterEach(() => {
  const missed = missedRoutes.splice(0)
  if (missed.length > 0) throw new Error(`The stack lacks the route: ${missed.join(', ')}`)
})

/** The placeholder for all other screens. Shows the route's name while it has focus. */
function NamePlate() {
  const {name} = useRoute()
  return useIsFocused() ? <Text>{name}</Text> : null
}

type Place = {
  /** The stack in which the screen opens. By default the first one that has the route. */
  stack?: StackName
  /** The routes below the screen, lowest first. By default the stack's root. */
  above?: RouteName[]
  /** Routes that show a real screen instead of a placeholder. */
  beside?: {[route in RouteName]?: StackRow['screen']}
}

type Opened = {name: RouteName; screen: ComponentType; params?: object}

const renderStack = ({name, screen, params}: Opened, stack: StackName, {above, beside}: Place = {}) => {
  const root = rootOf(stack)
  const beneath = above ?? (name === root ? [] : [root])
  const names = new Set([...rowsOf(stack).map(row => row.name), ...outerRoutes])
  const rows = [...names].map(other => ({
    name: other,
    screen: other === name ? screen : (beside?.[other] ?? NamePlate),
  }))

  return render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{routes: [...beneath.map(lower => ({name: lower})), {name, params}]}}
      onReady={() => {
        isReadyRef.current = true
      }}
      onStateChange={checkTabTarget}
      onUnhandledAction={noteMiss}
    >
      <UIProvider>
        <RouteStack root={root} rows={rows} />
      </UIProvider>
    </NavigationContainer>,
    {wrapper: AppProviders},
  )
}

/**
 * Renders a route's screen with the real store, HTTP client, navigation and sandbox. All other routes are
 * placeholders that show the route's name, so that a test can check where the shopper goes:
 * `await screen.findByText('ProductDetail')`. Navigating to a route that the stack lacks fails the test.
 */
export const openScreen = (
  route: keyof typeof RouteNames | 'myFavoriteScreen',
  params?: object,
  {stack, ...place}: Place = {},
) => {
  const name = route === 'myFavoriteScreen' ? myFavoriteScreen : RouteNames[route]
  const holder = stack ?? allStacks.find(candidate => stackHolds(candidate, name))
  const opened = holder && rowsOf(holder).find(row => row.name === name)
  if (!opened) throw new Error(`No stack has the route ${name}`)
  return renderStack({name, screen: opened.screen, params}, holder, place)
}

/** Renders a component as the root screen of a stack, with the same setup as `openScreen`. */
export const openWidget = (widget: ReactElement, {stack = 'home'}: Pick<Place, 'stack'> = {}) =>
  renderStack({name: rootOf(stack), screen: () => widget}, stack)

/** The route on top, with its parameters; for another tab `{name: 'TabCoupons', params: {screen, params}}`. */
export const shownRoute = () => navigationRef.getCurrentRoute()
