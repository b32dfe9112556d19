/*
 * Checks that the cart read made for the badge after a token renewal doesn't disturb a cart,
 * checkout or PayPal start that is already open. Each test opens a screen and waits for its first
 * read; most then renew the token and compare the recorded reads with the slice and the screen.
 * Delayed or failing answers decide which request finishes first.
 */
import {act, fireEvent, renderHook, screen, waitFor} from '@testing-library/react-native'
import type {PropsWithChildren} from 'react'
import {Provider} from 'react-redux'
import {openScreen, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {press} from '@/test/steps'
import {useFetchUserDetails} from '@/hooks/useFetchUserDetails'
import {navigationRef} from '@/navigation/navigationRef'
import {device} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {userLoginAPISuccess} from '@/slices/login'

const CART = '/cart-exp-svc/*'
/**
 * Counts the screen's own reads together with those for the badge.
 */
const reads = () => sandbox.requests('/cart-exp-svc').filter(({method}) => method === 'GET')
const cart = () => store.getState().cartReducer
const pause = (milliseconds: number) => act(() => new Promise(resolve => setTimeout(resolve, milliseconds)))
/**
 * A request has a status above 0 once it is answered. The extra pause lets the app process the
 * answer before a test checks that nothing changed.
 */
const answered = async (count: number) => {
  await waitFor(() => expect(reads().filter(({status}) => status > 0)).toHaveLength(count))
  await pause(100)
}

/**
 * Gives the hook the same store as the screen, so that a renewed token reaches both.
 */
const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>

/** A new token makes the app load the cart for its badge: at once after a login, a second later after a refresh. */
const renewToken = () => {
  const login = {isLoginSuccessful: true, loginResponse: sandbox.user(), errorMessage: ''}
  act(() => void store.dispatch(userLoginAPISuccess(login)))
}

/**
 * Mounts useFetchUserDetails beside the screen, because that hook is what reacts to a new token.
 * It returns when the first read has been sent, which may be before its answer.
 */
const open = async (route: 'cart' | 'checkout') => {
  await signIn()
  renderHook(useFetchUserDetails, {wrapper})
  openScreen(route)
  await waitFor(() => expect(reads()).toHaveLength(1))
}

const openCart = async () => {
  await open('cart')
  await screen.findByTestId('CartProduct:List')
}

it('lets a PayPal start go on to the approval page', async () => {
  await openCart()
  sandbox.answer({method: 'POST', path: '/payment-exp-svc/*', delay: 300})
  await press('KXButton:PayPal')
  renewToken()
  await waitFor(() => expect(store.getState().payPalPaymentReducer.showPayPalModal).toBe(true))
  expect(await screen.findByTestId('PayPalComponent:WebView')).toBeOnTheScreen()
})

it('brings an open checkout up to date without a loader, and with its tax', async () => {
  await open('checkout')
  await screen.findByTestId('KXSubTotalItemButton:SubTotal')
  // Changes the cart at the service alone, so a count of 5 can only come from the second read.
  sandbox.state('carts', {'ann@example.com': {items: [{productId: 'KX10001', quantity: 5}]}})
  renewToken()
  expect(screen.queryByTestId('CheckoutComponent:Loader')).toBeNull()
  await waitFor(() => expect(cart().cartCount).toBe(5))
  expect(reads()[1].query).toContain('checkout=true')
})

it('leaves an open cart as it is when it fails', async () => {
  await openCart()
  sandbox.fail('GET', CART, 500)
  renewToken()
  await answered(2)
  expect(screen.getByText(/\(3 Items\)/)).toBeVisible()
  expect(device.alerts).toEqual([])
})

it('does not undo a quantity step with its late answer', async () => {
  await openCart()
  // The body is fixed now, with 3 items, and arrives a second later. By then the quantity step has
  // made it 4, and the older answer must not bring back 3.
  sandbox.answer({method: 'GET', path: CART, delay: 1000, status: 200, body: {cart: cart().cartData}})
  renewToken()
  fireEvent.press(screen.getAllByLabelText('add quantity')[0])
  await screen.findByText(/\(4 Items\)/)
  await answered(2)
  expect(cart().cartCount).toBe(4)
})

// The last column is the total number of reads: one if the tab's read succeeds and also serves the
// badge, two if it is refused with 401 and the badge read follows.
it.each([
  ['is saved when that brings the cart', {}, 1],
  ['follows when that is refused', {status: 401}, 2],
])('waits for the tab’s own read, and %s', async (_, answer, count) => {
  sandbox.answer({method: 'GET', path: CART, delay: 500, ...answer})
  await open('cart')
  renewToken()
  await screen.findByTestId('CartProduct:List')
  await answered(count)
  expect(reads().map(({query}) => query.includes('checkout=true'))).toEqual(Array(count).fill(true))
})

it('shows no buttons for an earlier cart that the tab is about to read again', async () => {
  await openCart()
  await press('KXButton:Checkout')
  act(() => navigationRef.goBack())
  // Checked without waiting, straight after the return: the buttons must be gone before the new
  // read is answered, and come back with it.
  expect(screen.queryByTestId('KXButton:PayPal')).toBeNull()
  expect(await screen.findByTestId('KXButton:PayPal')).toBeVisible()
})
