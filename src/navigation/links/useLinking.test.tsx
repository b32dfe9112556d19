import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {shownRoute, signIn} from '@/test/openScreen'
import {shownStack} from '@/test/steps'
import {App} from '@/App'
import {device, sendUrl, setAppState} from '@/platform/__mocks__/device'
import RouteNames from '@/utils/routeNames'
import {tabsTestID} from '../KXTabs'
import {reset} from '../rootNavigation'
import {navigateToMessageCentre} from './navigateToPage'

const startApp = async () => {
  await signIn()
  render(<App />)
  await screen.findByTestId(tabsTestID.shop)
}

it('opens the link that started the app', async () => {
  device.launchUrl = 'https://www.kovex.example/product/KX10005'
  await startApp()
  await act(async () => undefined)
  expect(shownRoute()).toMatchObject({name: 'ProductDetail', params: {productId: 'KX10005'}})
})

it.each([
  ['kxshop://flyers', 'AdsBooks'],
  ['kxshop://home', 'Home'],
  ['kxshop://users/RESET1', 'ChangePassd'],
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
  navigateToMessageCentre('7')
  expect(shownRoute()?.name).toBe('Home')
  // The first return has no stored time and resets the navigation to the home screen.
  await act(async () => setAppState('active'))
  await waitFor(() =>
    expect(shownRoute()).toMatchObject({name: 'inboxMessageDetailScreen', params: {messageId: '7'}}),
  )
})

it('keeps a link until the steps after a sign-in have led to the tabs', async () => {
  await startApp()
  const steps = {name: RouteNames.onBoardingStack, state: {routes: [{name: RouteNames.biometric}]}}
  act(() => reset({routes: [steps]}))
  await act(async () => sendUrl('kxshop://coupons'))
  expect(shownRoute()?.name).toBe('Biometric')
  await act(async () => reset({routes: [{name: RouteNames.home}]}))
  await waitFor(() => expect(shownStack()).toBe('TabCoupons: coupons'))
})

it('opens one screen for a double tap on a link or a button', async () => {
  await startApp()
  for (const [label, stack] of [
    ['Weekly Ad', 'TabHome: Home, AdsBooks'],
    ['Change', 'TabHome: Home, AdsBooks, StoreFinder'],
  ]) {
    const button = await screen.findByText(label)
    // A slow phone still shows the old screen at the second tap.
    await act(async () => {
      fireEvent.press(button)
      fireEvent.press(button)
    })
    expect(shownStack()).toBe(stack)
  }
})
