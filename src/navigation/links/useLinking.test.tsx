/*
 * Runs the whole app for a signed-in shopper, feeds it URLs through the mocked device and checks
 * the route or stack that is shown. The cases differ in when a link arrives: at launch, on a tab,
 * in the background, or while the onboarding stack still covers the app.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {shownRoute, signIn} from '@/test/openScreen'
import {shownStack} from '@/test/steps'
import {App} from '@/App'
import {device, sendUrl, setAppState} from '@/platform/__mocks__/device'
import RouteNames, {type RouteName} from '@/utils/routeNames'
import {tabsTestID} from '../KXTabs'
import {navigationRef} from '../navigationRef'
import {reset} from '../rootNavigation'
import {navigateToMessageCentre} from './navigateToPage'

/**
 * Waiting for the shop tab matters, because navigate and reset do nothing until the navigation is
 * ready.
 */
const startApp = async () => {
  await signIn()
  render(<App />)
  await screen.findByTestId(tabsTestID.shop)
}

it('opens the link that started the app', async () => {
  // Must be set before the app renders, since useLinking asks for the launch URL only once, on
  // mount.
  device.launchUrl = 'https://www.kovex.example/product/KX10005'
  await startApp()
  await act(async () => undefined)
  expect(shownRoute()).toMatchObject({name: 'ProductDetail', params: {productId: 'KX10005'}})
})

// The login form opens here although the shopper is signed in: updateUrl drops that link only if
// the sign-in happened while the link waited.
it.each([
  ['kxshop://flyers', 'AdsBooks'],
  ['kxshop://home', 'Home'],
  ['kxshop://users/RESET1', 'ChangePassd'],
  ['kxshop://login', 'Login'],
  ['kxshop://order/5', 'LinkingErrorScreen'],
  ['kxshop://message/inbox', 'Plp'],
])('opens %s from the cart tab', async (url, name) => {
  await startApp()
  await act(async () => fireEvent.press(screen.getByTestId(tabsTestID.cart)))
  expect(shownRoute()?.name).toBe('Cart')
  await act(async () => sendUrl(url))
  expect(shownRoute()?.name).toBe(name)
})

it('keeps what arrives while the app is away until it is back', async () => {
  await startApp()
  setAppState('background')
  sendUrl('kxshop://product/KX10005')
  // Arrives after the product link, and its screen is the one expected on top in the end.
  navigateToMessageCentre('7')
  expect(shownRoute()?.name).toBe('Home')
  // The first return has no stored time and resets the navigation to the home screen.
  await act(async () => setAppState('active'))
  await waitFor(() =>
    expect(shownRoute()).toMatchObject({name: 'inboxMessageDetailScreen', params: {messageId: '7'}}),
  )
})

const {onBoardingStack, biometric, storeFinder, signUp, webview, productDetail, resetPassd} = RouteNames

/**
 * Puts a signed-in shopper back into the onboarding stack without tabs, the state in which
 * openWithTabs may hold a link back.
 */
const inOnboarding = (...routes: {name: RouteName; params?: object}[]) =>
  act(async () => reset({routes: [{name: onBoardingStack, state: {routes}}]}))

// biome-ignore format: one line per page
it.each([
  ['the store finder of a step', [{name: storeFinder, params: {isOnboardingJourney: true}}], 'kxshop://flyers',       'OnBoardingStack', 'StoreFinder'],
  ['the policy above a form',    [{name: signUp}, {name: webview}],                          'kxshop://flyers',       'OnBoardingStack', 'WebView'],
  ['the form that awaits it',    [{name: resetPassd}],                                       'kxshop://users/RESET1', 'OnBoardingStack', 'ChangePassd'],
  ['a product page',             [{name: productDetail, params: {productId: 'KX10101'}}],    'kxshop://flyers',       'Dashboard',       'AdsBooks'],
])('a link that arrives on %s before the tabs', async (_, routes, url, root, shown) => {
  await startApp()
  await inOnboarding(...routes)
  await act(async () => sendUrl(url))
  // The root tells the outcomes apart: it stays OnBoardingStack while a link waits or opens over
  // its form, and becomes Dashboard when the page gave way to the tabs.
  expect([navigationRef.getRootState()?.routes.at(-1)?.name, shownRoute()?.name]).toEqual([root, shown])
})

it('keeps a link until the steps after a sign-in have led to the tabs', async () => {
  await startApp()
  await inOnboarding({name: biometric})
  await act(async () => sendUrl('kxshop://coupons'))
  expect(shownRoute()?.name).toBe('Biometric')
  // This state change wakes the waiting link, which now finds tabs and opens.
  await act(async () => reset({routes: [{name: RouteNames.home}]}))
  await waitFor(() => expect(shownStack()).toBe('TabCoupons: coupons'))
})

it('opens one screen for a double tap on a link or a button', async () => {
  await startApp()
  // Order matters: the second button is looked up after the first has opened AdsBooks, and its
  // expected stack builds on that.
  for (const [label, stack] of [
    ['Weekly Ad', 'TabHome: Home, AdsBooks'],
    ['Change', 'TabHome: Home, AdsBooks, StoreFinder'],
  ]) {
    const [button] = await screen.findAllByText(label)
    // A slow phone still shows the old screen at the second tap.
    await act(async () => {
      fireEvent.press(button)
      fireEvent.press(button)
    })
    expect(shownStack()).toBe(stack)
  }
})
