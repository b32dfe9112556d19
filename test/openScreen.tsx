import './sandbox'
import {type NavigationAction, NavigationContainer, useIsFocused, useRoute} from '@react-navigation/native'
import {QueryClientProvider} from '@tanstack/react-query'
import {render} from '@testing-library/react-native'
import type {ComponentType, ReactElement} from 'react'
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

/** Lets the phone work with the sandbox's configuration, changed by `values`. */
export const configureApp = async (values: Record<string, string> = {}) => {
  device.remoteConfig = {...sandbox.remoteConfig(), ...values}
  await updateRemoteConfiguration()
}

/** Signs a shopper of the sandbox in, as a login would. */
export const signIn = async (email?: string) => {
  saveUserDataInStorage(sandbox.user(email), 'login', true)
  LocalStorage.saveItem(StorageKeys.IS_ECOMM_APP_UPGRADED, true)
  // The record is complete once it can be read.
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

/** What every stack reaches beyond itself: the main stack, the tabs, and Home, which is always mounted. */
const outerRoutes = [
  RouteNames.dashboard,
  RouteNames.onBoardingStack,
  RouteNames.whatsNewScreen,
  RouteNames.home,
  ...(Object.keys(tabStacks) as RouteName[]),
]

/** Routes that were asked for where they aren't. In the app such a press does nothing. */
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

/** Stands for every other screen: its name shows while it is on top. */
function NamePlate() {
  const {name} = useRoute()
  return useIsFocused() ? <Text>{name}</Text> : null
}

type Place = {
  /** The stack to open it in; else the first that has the route. */
  stack?: StackName
  /** The routes beneath the screen, lowest first; else the stack's root. */
  above?: RouteName[]
  /** Routes that show these screens in place of name plates. */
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
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <Provider store={store}>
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
          </NavigationContainer>
        </Provider>
      </QueryClientProvider>
    </SafeAreaProvider>,
  )
}

/**
 * Shows a route's screen with the true store, HTTP client, router and sandbox. The other routes of its stack, the
 * tabs and the main stack's routes are name plates, so that a test tells where the shopper goes:
 * `await screen.findByText('ProductDetail')`. Going to a route that the stack lacks fails the test.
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

/** Shows a widget as the root screen of a stack, with all that `openScreen` gives. */
export const openWidget = (widget: ReactElement, {stack = 'home'}: Pick<Place, 'stack'> = {}) =>
  renderStack({name: rootOf(stack), screen: () => widget}, stack)

/** The route on top, with its parameters; for another tab `{name: 'TabCoupons', params: {screen, params}}`. */
export const shownRoute = () => navigationRef.getCurrentRoute()
