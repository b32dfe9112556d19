import './sandbox'
import {NavigationContainer, useIsFocused, useRoute} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {QueryClientProvider} from '@tanstack/react-query'
import {render} from '@testing-library/react-native'
import {type ComponentType, Suspense} from 'react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider} from 'react-redux'
import {StorageKeys} from '../src/localStorage/constants'
import {getCredentials} from '../src/localStorage/credentials'
import {logOutUser, setLogoutHandler} from '../src/localStorage/session'
import {navigationRef} from '../src/navigation/navigationRef'
import {createQueryClient} from '../src/navigation/queryClient'
import {isReadyRef} from '../src/navigation/rootNavigation'
import {rowsOf, type StackName, stackHolds} from '../src/navigation/routes'
import {handInServices} from '../src/navigation/startup/handInServices'
import {updateRemoteConfiguration} from '../src/navigation/startup/remoteConfiguration'
import {UIProvider} from '../src/navigation/UIProvider'
import {device, resetDevice} from '../src/platform/__mocks__/device'
import {endSession, store} from '../src/requests/store'
import RouteNames, {myFavoriteScreen, type RouteName} from '../src/utils/routeNames'
import {saveUserDataInStorage} from '../src/utils/userStorage'
import {sandbox} from './sandbox'

const queryClient = createQueryClient()
const Stack = createNativeStackNavigator()

/** Lets the phone work with the sandbox's configuration, changed by `values`. */
export const configureApp = async (values: Record<string, string> = {}) => {
  device.remoteConfig = {...sandbox.remoteConfig(), ...values}
  await updateRemoteConfiguration()
}

/** Signs a shopper of the sandbox in, as a login would. */
export const signIn = async (email?: string) => {
  saveUserDataInStorage(sandbox.user(email), 'login', true)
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

const allRoutes: RouteName[] = [...Object.values(RouteNames), myFavoriteScreen]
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

/** Stands for every other screen: its name shows while it is on top. */
function NamePlate() {
  const {name} = useRoute()
  return useIsFocused() ? <Text>{name}</Text> : null
}

type Place = {
  /** The stack whose screen it is: few routes differ from stack to stack. */
  stack?: StackName
  /** The routes beneath the screen, lowest first. */
  above?: RouteName[]
}

/**
 * Shows a route's screen with the true store, HTTP client and sandbox. The routes around it are name plates, so
 * that a test tells where the shopper goes: `await screen.findByText('ProductDetail')`.
 */
export const openScreen = (
  route: keyof typeof RouteNames | 'myFavoriteScreen',
  params?: object,
  {stack, above = [RouteNames.home]}: Place = {},
) => {
  const name = route === 'myFavoriteScreen' ? myFavoriteScreen : RouteNames[route]
  const holder = stack ?? allStacks.find(candidate => stackHolds(candidate, name))
  const opened = holder && rowsOf(holder).find(row => row.name === name)
  if (!opened) throw new Error(`No stack has the route ${name}`)
  const componentOf = (other: RouteName): ComponentType => (other === name ? opened.screen : NamePlate)

  return render(
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <Provider store={store}>
          <NavigationContainer
            ref={navigationRef}
            initialState={{routes: [...above.map(beneath => ({name: beneath})), {name, params}]}}
            onReady={() => {
              isReadyRef.current = true
            }}
          >
            <UIProvider>
              <Stack.Navigator
                screenLayout={({children}) => <Suspense>{children}</Suspense>}
                screenOptions={{headerShown: false}}
              >
                {allRoutes.map(other => (
                  <Stack.Screen key={other} name={other} component={componentOf(other)} />
                ))}
              </Stack.Navigator>
            </UIProvider>
          </NavigationContainer>
        </Provider>
      </QueryClientProvider>
    </SafeAreaProvider>,
  )
}

/** The route on top, with its parameters. */
export const shownRoute = () => navigationRef.getCurrentRoute()
