import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {shownRoute, signIn} from '@/test/openScreen'
import {App} from '@/App'
import {device, sendUrl, setAppState} from '@/platform/__mocks__/device'
import {tabsTestID} from '../KXTabs'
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
