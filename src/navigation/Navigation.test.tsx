/*
 * Checks where navigation ends up by moving through the real navigation tree and comparing the
 * stack that is then shown. Expectations are written as the tab, a colon and the routes open in
 * it, from the root to the top. Where it matters whether a screen was kept or rebuilt, the tests
 * compare route keys, because a new key makes React mount the screen again. The last group drives
 * the login notice through the shared store instead of through navigation calls.
 */
import {CommonActions} from '@react-navigation/native'
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, signIn} from '@/test/openScreen'
import {startAtHome} from '@/test/startAtHome'
import {shownStack} from '@/test/steps'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {store} from '@/requests/store'
import {resetAuthToastError, setAuthToastError} from '@/slices/error'
import RouteNames, {type RouteName} from '@/utils/routeNames'
import {navigate, navigationRef, push} from './navigationRef'
import {renewOtherScreens, reset} from './rootNavigation'

const product = {productId: 'KX1'}

// biome-ignore format: one line per way
it.each<[string, RouteName, () => void, string]>([
  ['another tab’s screen opens above home',     'TabMore', () => navigate('LandingOccasion'),                    'TabHome: Home, LandingOccasion'],
  ['also when it is pushed',                    'TabCart', () => push('LandingOccasion'),                        'TabHome: Home, LandingOccasion'],
  ['a screen of the shown tab stays there',     'TabShop', () => push('ProductDetail', product),                 'TabShop: Shop, ProductDetail'],
  ['home returns to the home tab',              'TabShop', () => navigate('Home', {screen: 'Home'}),             'TabHome: Home'],
  ['a tab that was never shown keeps its root', 'TabHome', () => navigate('TabMore', {screen: 'OrderStatus'}),   'TabMore: Plp, OrderStatus'],
  ['a tab’s root is not doubled',               'TabHome', () => navigate('TabCoupons', {screen: 'coupons'}),    'TabCoupons: coupons'],
])('%s', async (_, tab, open, expected) => {
  // The tab is shown in an `act` of its own, so that the move under test starts from a rendered
  // tab.
  await startAtHome()
  act(() => navigate(tab))
  act(open)
  expect(shownStack()).toBe(expected)
})

it('returns to an open screen, starts it anew for another product, and pushes a second one', async () => {
  await startAtHome()
  // The key tells a kept screen from a remounted one, which the names in the stack cannot show.
  const keyOfTop = () => navigationRef.getCurrentRoute()?.key
  act(() => navigate('ProductDetail', product))
  const first = keyOfTop()
  // StoreDetails now covers the product. Navigating to the same product closes StoreDetails and
  // keeps the product's key, as the parameters are equal.
  act(() => navigate('StoreDetails'))
  act(() => navigate('ProductDetail', product))
  expect(shownStack()).toBe('TabHome: Home, ProductDetail')
  expect(keyOfTop()).toBe(first)
  // Other parameters for the same route name replace the screen in its place: the stack is as long
  // as before, but the key is new.
  act(() => navigate('ProductDetail', {productId: 'KX2'}))
  expect(shownStack()).toBe('TabHome: Home, ProductDetail')
  expect(keyOfTop()).not.toBe(first)
  act(() => push('ProductDetail', product))
  expect(shownStack()).toBe('TabHome: Home, ProductDetail, ProductDetail')
})

it('closes the oldest of many products, but not the first screen', async () => {
  await startAtHome()
  // A stack holds at most 12 screens: its first and the latest 11. After 14 pushes above Home, KX1
  // to KX3 are gone and KX4 to KX14 remain.
  for (let id = 1; id <= 14; id++) act(() => push('ProductDetail', {productId: `KX${id}`}))
  const tabs = navigationRef.getRootState()?.routes.at(-1)?.state
  // Home has no product id, so the first entry is undefined.
  const products = tabs?.routes[0].state?.routes.map(({params}) => (params as typeof product)?.productId)
  expect(products).toEqual([undefined, ...Array.from({length: 11}, (_, place) => `KX${place + 4}`)])
  // Closing KX14 uncovers KX13, so the shortened list still works as a history.
  act(() => navigationRef.goBack())
  expect(navigationRef.getCurrentRoute()?.params).toEqual({productId: 'KX13'})
})

it('opens a screen right after a reset, above a new home tab', async () => {
  await startAtHome()
  act(() => navigate('StoreDetails'))
  // Both calls share one `act`, so the second one runs before the reset has been rendered.
  // StoreDetails must not survive below the new screen.
  act(() => {
    reset({routes: [{name: RouteNames.home}]})
    navigate('ChangePassd', {code: 'RESET1'})
  })
  expect(shownStack()).toBe('TabHome: Home, ChangePassd')
})

it('builds everything but the shown screen anew for the next shopper', async () => {
  await startAtHome()
  // StoreDetails and Login open above the More tab's root, so the stack is Plp, StoreDetails,
  // Login before the renewal.
  for (const name of ['TabShop', 'TabMore', 'StoreDetails', 'Login'] as const) act(() => navigate(name))
  // Collects the keys of the tabs together with those of the routes inside them. A tab that has no
  // state yet adds just its own key.
  const keys = () => {
    const tabs = navigationRef.getRootState()?.routes.at(-1)?.state
    return tabs?.routes.flatMap(({key, state}) => [key, ...(state?.routes.map(route => route.key) ?? [])])
  }
  const login = navigationRef.getCurrentRoute()?.key
  const before = keys()
  act(renewOtherScreens)
  expect(shownStack()).toBe('TabMore: Plp, Login')
  expect(navigationRef.getCurrentRoute()?.key).toBe(login)
  // Two old keys may remain: the shown screen's and that of the tab around it, without which the
  // screen would be remounted too.
  expect(keys()?.filter(key => before?.includes(key))).toEqual([expect.stringMatching(/^TabMore/), login])
  // Plp is still below Login, although it was built anew.
  act(() => navigationRef.goBack())
  expect(shownStack()).toBe('TabMore: Plp')
})

/**
 * Neither root has a home tab to go to: the first lacks the whole dashboard, the second has the
 * shop tab alone.
 */
const firstRun = {name: RouteNames.onBoardingStack, state: {routes: [{name: RouteNames.resetPassd}]}}
const onlyShop = {name: RouteNames.dashboard, state: {routes: [{name: RouteNames.tabShop}]}}

// biome-ignore format: one line per button
it.each([
  ['Back To Home after a reset to another tab', onlyShop, 'Home',    undefined,        'TabHome: Home'],
  ['Back To Home in a first run',               firstRun, 'Home',    undefined,        'TabHome: Home'],
  ['View Cart in a first run',                  firstRun, 'TabCart', {screen: 'Cart'}, 'TabCart: Cart'],
  ['Complete Your Profile in a first run',      firstRun, 'Profile', undefined,        'TabHome: Home, Profile'],
])('%s arrives', async (_, root, name, params, expected) => {
  await startAtHome()
  act(() => reset({routes: [root]}))
  // Dispatches the plain action, past the `navigate` helper. An action that no navigator handles
  // is passed to the container's `onUnhandledAction`.
  await act(async () => navigationRef.dispatch(CommonActions.navigate(name, params)))
  expect(shownStack()).toBe(expected)
})

// On iOS a modal screen stays above the page that a link opens in another stack.
it.each([
  ['Biometric', 'Biometric:NotNowLink'],
  ['EnableNotification', 'EnableNotification:NotNow'],
] as const)('the question of %s can still be answered above another page', async (name, notNow) => {
  await startAtHome()
  act(() => reset({routes: [{name: RouteNames.onBoardingStack, state: {routes: [{name}]}}]}))
  // The button is looked up before the other page opens, as a search might not find it once it is
  // covered.
  const button = await screen.findByTestId(notNow)
  act(() => navigate('ShoppingList'))
  await act(async () => fireEvent.press(button))
  // Hidden elements are included, because a question that is merely covered would otherwise count
  // as closed.
  expect(screen.queryByTestId(notNow, {includeHiddenElements: true})).toBeNull()
})

// Nothing is rendered here, so the ref has no container to act on.
it('does nothing before there is a navigation', () => {
  for (const move of [navigate, push]) expect(() => move('Home')).not.toThrow()
  expect(() => reset({routes: [{name: 'Home'}]})).not.toThrow()
})

describe('the notice that the shopper is not logged in', () => {
  const title = 'You are not logged in'
  const refuse = () => act(() => store.dispatch(setAuthToastError({statusCode: 401})))

  // The store outlives a test. A 401 left in it would make the next refusal no change, and the
  // notice would stay shut.
  beforeEach(() => store.dispatch(resetAuthToastError()))

  it('comes again after it was closed, and leads to a new login', async () => {
    await startAtHome()
    refuse()
    fireEvent.press(screen.getByTestId('KXError:CrossButton'))
    expect(screen.queryByText(title)).toBeNull()
    // The same code opens the notice again only because closing it also cleared the code in the
    // store.
    refuse()
    fireEvent.press(screen.getByText('Log In'))
    expect(screen.queryByText(title)).toBeNull()
    expect(isUserAlreadyLoggedIn()).toBe(false)
    // The old routes are replaced, so there is no way back to the screens of the expired session.
    expect(navigationRef.getRootState()?.routes).toHaveLength(1)
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Login'))
  })

  it('is not for guests, but for the shopper who signs in after a guest’s refusal', async () => {
    openScreen('storeDetails')
    // A guest's refusal is cleared from the store without a notice. If it stayed, the second 401
    // below would go unnoticed.
    refuse()
    expect(screen.queryByText(title)).toBeNull()
    await signIn()
    refuse()
    expect(screen.getByText(title)).toBeVisible()
  })
})
