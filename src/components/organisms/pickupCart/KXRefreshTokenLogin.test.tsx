/*
 * These tests mount the password sheet in a small caller and follow a sign-in from the typed
 * password to the step that was interrupted: opening the cart, the orders or one order, or adding
 * a product. They judge the result by the requests that reach the sandbox, the analytics events
 * and the shown route. The usual start is a signed-in shopper whose stored e-commerce token has
 * been emptied, so that step has to come before the sheet is mounted.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {useState} from 'react'
import {openWidget, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, fill, pressText, waitUntilGone} from '@/test/steps'
import {setConnected} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {userLoginAPISuccess} from '@/slices/login'
import type {UserRecord} from '@/types/user'
import {readUserCredentials, updateEcommTokenInStorage} from '@/utils/userStorage'
import {KXRefreshTokenLogin} from './KXRefreshTokenLogin'
import type {ResumeTarget} from './useResumeAfterLogin'

const SHEET = 'KXRefreshTokenLogin:Sheet'

/**
 * Holds the open flag in real state, so that a call of `setShowModalOpen(false)` inside the sheet
 * unmounts it as it would on a screen. With `isOpen` false the sheet is never mounted.
 */
function Caller({isOpen = true, ...target}: ResumeTarget & {isOpen?: boolean}) {
  const [showModalOpen, setShowModalOpen] = useState(isOpen)
  return <KXRefreshTokenLogin {...target} showModalOpen={showModalOpen} setShowModalOpen={setShowModalOpen} />
}

const logIn = async (password = 'Kovex2026!') => {
  await fill('KXSecureTextInput:InputText', password)
  fireEvent.press(screen.getByTestId('KXRefreshTokenLogin:LoginButton'))
}
const closed = () => waitUntilGone(SHEET)
/**
 * Puts a sign-in straight into the store, as if it had succeeded elsewhere, without a login
 * request from the sheet.
 */
const holdSignIn = (loginResponse: UserRecord) =>
  store.dispatch(userLoginAPISuccess({isLoginSuccessful: true, loginResponse, errorMessage: ''}))
/**
 * Reading the cart is part of the way to adding, so GET requests are left out and only creating or
 * updating counts.
 */
const cartChanges = () => sandbox.requests('/cart-exp-svc').filter(({method}) => method !== 'GET')

/**
 * The order matters: signing in comes first, and then only the stored e-commerce token is replaced
 * by an empty one.
 */
const loseToken = async (email?: string) => {
  await signIn(email)
  await updateEcommTokenInStorage('')
}

it('stays open for another try after no password and after a wrong one', async () => {
  await loseToken()
  openWidget(<Caller targetScreenName="TabCart" />)
  await logIn('')
  expect(screen.getByText('Please enter your password')).toBeVisible()
  // An empty password is refused before `send`, so the login service must not have been asked.
  expect(sandbox.requests('/profile-exp-svc')).toEqual([])

  await logIn('Wrong2026!')
  await waitFor(() => expect(eventsNamed('signin_failed')).toHaveLength(1))
  expect(screen.getByTestId('KXRefreshTokenLogin:Error')).toBeVisible()
  expect(screen.queryByTestId('KXRefreshTokenLogin:Loader')).toBeNull()

  // The same sheet is used again: typing clears the old error, and the right password then leads
  // on.
  await logIn()
  await waitFor(() => expect(shownRoute()?.name).toBe('TabCart'))
  expect(await readUserCredentials()).toMatchObject({
    ecommToken: expect.stringMatching(/./),
    accessToken: expect.stringMatching(/./),
  })
  // The effect and `onSettled` both report this sign-in, but the set of reported users lets just
  // one event through.
  expect(eventsNamed('signin_succeeded')).toHaveLength(1)
})

it('reports a sign-in that is answered after the sheet was closed', async () => {
  await loseToken()
  openWidget(<Caller targetScreenName="OrderList" />)
  // The delay keeps the answer outstanding while the sheet is closed. Once unmounted, the sheet
  // can still report the success but no longer resumes, so the route stays on Home.
  sandbox.answer({method: 'POST', path: '/profile-exp-svc/v3/users/login', delay: 300})
  await logIn()
  fireEvent.press(screen.getByTestId('KXRefreshTokenLogin:Close'))
  await closed()
  await waitFor(() => expect(eventsNamed('signin_succeeded')).toHaveLength(1))
  expect(shownRoute()?.name).toBe('Home')
})

it.each([
  ['more', {name: 'OrderList'}],
  ['cart', {name: 'TabMore', params: {screen: 'OrderList', initial: false}}],
] as const)('opens the order history from the %s tab', async (stack, route) => {
  await loseToken()
  // The stack of the first case has the order list and opens it directly. From the cart stack the
  // route goes through the More tab, hence the nested params.
  openWidget(<Caller targetScreenName="OrderList" />, {stack})
  await logIn()
  await waitFor(() => expect(shownRoute()).toMatchObject(route))
  await waitFor(() => expect(sandbox.requests('/order-exp-svc')).toMatchObject([{status: 200}]))
})

it('reads the order of the status screen again', async () => {
  await loseToken()
  // This target equals the localized title that selects reading an order. Without
  // `sendOrderRequest` the hook dispatches the request itself, so exactly one for KX1 is expected.
  openWidget(<Caller targetScreenName="Order Status" orderId="KX1" />)
  await logIn()
  await closed()
  await waitFor(() =>
    expect(sandbox.requests('/order-exp-svc')).toMatchObject([{path: '/order-exp-svc/v1/orders/KX1'}]),
  )
})

it.each([
  ['ann@example.com', 'PUT'],
  ['bob@example.com', 'POST'],
])('adds the product once for %s, by %s, after the cart was read', async (email, method) => {
  await loseToken(email)
  // A slow cart response proves that adding waits for it: the method depends on the cart id, PUT
  // with one and POST without.
  sandbox.answer({method: 'GET', path: '/cart-exp-svc/*', delay: 100})
  // Returns the loading flag at the moment of the call. The value true, checked below, shows that
  // the request to add was dispatched before the callback ran.
  const onAdding = jest.fn(() => store.getState().cartReducer.cartLoading)
  openWidget(<Caller targetScreenName="" data={{id: 'KX10005'}} count={2} toggleAddToCartModal={onAdding} />)
  await logIn()
  await closed()
  await waitFor(() => expect(cartChanges()).toMatchObject([{method, status: 200}]))
  expect(cartChanges()[0].body).toEqual({
    cart: {items: [{productId: 'KX10005', quantity: 2, deliveryOption: 'bopis'}]},
  })
  expect(onAdding.mock.results).toEqual([{type: 'return', value: true}])
})

it('closes without adding when the cart can’t be read', async () => {
  await loseToken()
  const onAdding = jest.fn()
  openWidget(<Caller targetScreenName="" data={{id: 'KX10005'}} count={1} toggleAddToCartModal={onAdding} />)
  await screen.findByTestId(SHEET)
  // Both changes go into one `act`, so the phone is already offline when the sign-in makes the
  // sheet read the cart.
  act(() => {
    setConnected(false)
    holdSignIn(sandbox.user())
  })
  await closed()
  expect(onAdding).not.toHaveBeenCalled()
  expect(cartChanges()).toEqual([])
})

it.each([
  ['goes on with a sign-in that still holds a token', true, true, 1],
  ['asks although a sign-in without a token is held', true, false, 0],
  ['heeds no sign-in while it is closed', false, true, 0],
])('%s', async (_, isOpen, hasToken, resumes) => {
  await signIn()
  // Held before the sheet is mounted, so it is the earlier sign-in, which counts only with a
  // token. The last number in the table is how many times the sheet goes on.
  holdSignIn({...sandbox.user(), ...(!hasToken && {ecommToken: ''})})
  openWidget(<Caller isOpen={isOpen} targetScreenName="Order Status" orderId="KX1" />)
  // Gives effects and pending promises a chance to run, without which the cases that expect no
  // event would pass too early.
  await act(readUserCredentials)
  expect(eventsNamed('signin_succeeded')).toHaveLength(resumes)
})

it('leads to the password recovery', async () => {
  await loseToken()
  openWidget(<Caller targetScreenName="TabCart" />)
  await pressText('Forgot Password?')
  expect(shownRoute()?.name).toBe('ResetPassd')
})
