/*
 * Runs the checkout against a sandbox server and checks what the shopper sees, which routes remain
 * and which requests went out. Most cases open a checkout whose PayPal payment is already
 * approved, script the answer to the order and press the button. Delays in those answers hold a
 * request open while the test leaves the screen, drops to the background or presses again. Route
 * lists matter as much as texts, because a finished checkout has to leave the stack even when
 * another screen covers it.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {genericText} from '@/test/fixtures'
import {configureApp, openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, fill, press, waitUntilGone} from '@/test/steps'
import {getCart} from '@/api/cart'
import {getPayPalPayment} from '@/api/payment'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readPreferredStore, readProfile} from '@/localStorage/profile'
import {navigationRef} from '@/navigation/navigationRef'
import {screens} from '@/navigation/screens'
import {device, openAlert, setAppState, setConnected} from '@/platform/__mocks__/device'
import {GET_CART_ACTION} from '@/requests/actions'
import {store} from '@/requests/store'
import {userLoginAPISuccess} from '@/slices/login'
import {readUserCredentials, updateEcommTokenInStorage} from '@/utils/userStorage'
import {runWaitingSteps} from '@/utils/whenActive'

const ORDERS = '/order-exp-svc/v1/orders/*'
const PLACED = 'Your order was placed'
const PAYMENT_MESSAGE = 'Please review payment details and try again.'

/**
 * Counts requests of every method, so a later GET to the order service shows up here beside the
 * POST.
 */
const orders = () => sandbox.requests('/order-exp-svc')
const profileUpdates = () => sandbox.requests('/profile-exp-svc').filter(({method}) => method === 'PUT')
/**
 * Expects exactly one request, so a second one sent too early fails the wait as well. Tests call
 * this before leaving the screen, to be sure that the order is already under way.
 */
const orderSent = () => waitFor(() => expect(orders()).toHaveLength(1))
const button = () => screen.getByTestId('KXSubTotalItemButton:Button')
/**
 * Names of the root stack from bottom to top. Nested screens don't appear, only the tab that holds
 * them.
 */
const openRoutes = () => navigationRef.getRootState()?.routes.map(({name}) => name)
const settled = () => waitUntilGone('CheckoutComponent:Loader')
const fillCart = (email: string, quantity: number) =>
  sandbox.state('carts', {[email]: {items: [{productId: 'KX10001', quantity}]}})
/**
 * Changes the server's cart. The app goes on showing its old one until it reads the cart again.
 */
const emptyCart = () => sandbox.state('carts', {'ann@example.com': {items: []}})

/** Opens Ann's checkout with a PayPal payment that is approved on the server. */
const openPaidCheckout = async (place?: Parameters<typeof openScreen>[2]) => {
  // Signing in has to come first, because the token and the ciamId are read from the stored
  // credentials, and the payment is then created for the cart that this token returns.
  await signIn()
  const {ecommToken, ciamId} = await readUserCredentials()
  const cartId = (await getCart({ecommToken}))?.data?.cart?.cartId ?? ''
  const {paymentId, total} = (await getPayPalPayment({ecommToken, orderId: cartId}))?.data ?? {}
  const payPalPaymentInformation = {payPalToken: 'EC-1', payPalPayerID: `P${ciamId}`, paymentId, total}
  openScreen('checkout', {payPalPaymentInformation}, place)
  await screen.findByTestId('KXSubTotalItemButton:SubTotal')
  // Returned so that a test can open a second checkout with the same approval, or compare it with
  // what the confirmation receives.
  return payPalPaymentInformation
}

it('can’t order before a payment is chosen', async () => {
  fillCart('bob@example.com', 1)
  await signIn('bob@example.com')
  openScreen('checkout')
  const add = await screen.findByTestId('CartCheckoutHeader:RightAction')
  expect(add).toHaveTextContent('Add')
  expect(button()).toBeDisabled()
  expect(screen.queryByText('Text Updates')).toBeNull()
  // A double tap reaches the button twice before the sheet covers it.
  fireEvent.press(add)
  fireEvent.press(add)
  expect(await screen.findByTestId('PaymentOptionModal:Sheet')).toBeVisible()
})

it('places one order for many presses, and confirms it', async () => {
  const payment = await openPaidCheckout()
  expect(screen.getByTestId('KXOrderSummary:Container')).toHaveTextContent(
    'Order SummaryItem Total$14.25Tax$0.86Order Total$15.11',
  )
  // The item total of 14.25 and the tax of 0.86 give 15.11, and the quantities 2 and 1 below give
  // the 3 items.
  expect(screen.getByTestId('KXSubTotalItemButton:Container')).toHaveTextContent(/^\$15\.11 .*\(3 Items\)/)
  const quantities = screen.getAllByTestId('HorizontalFlatList:Quantity')
  expect(quantities.map(({props}) => props.children)).toEqual([2, 1])
  // The second of delay keeps the order running through all three presses: two in a row, and one
  // after the request has reached the server.
  sandbox.answer({method: 'POST', path: ORDERS, delay: 1000})
  fireEvent.press(button())
  fireEvent.press(button())
  await orderSent()
  fireEvent.press(button())
  await screen.findByText('orderConfirmation')
  expect(shownRoute()?.params).toMatchObject({
    orderData: {orderId: 'KX950001'},
    paymentInstrumentsCBS: payment,
  })
  expect(orders()).toHaveLength(1)
  expect(profileUpdates()).toHaveLength(1)
})

it('lets a second checkout wait for the order that the first one left running', async () => {
  const payPalPaymentInformation = await openPaidCheckout()
  sandbox.answer({method: 'POST', path: ORDERS, delay: 1000})
  fireEvent.press(button())
  await orderSent()
  // Leaves while the order is still running. The checkout opened next is a new one with the same
  // payment, and its press has to join the running order instead of sending another.
  act(() => navigationRef.goBack())
  act(() => navigationRef.navigate('Checkout', {payPalPaymentInformation}))
  fireEvent.press(button())
  await screen.findByText('orderConfirmation')
  expect(orders()).toHaveLength(1)
})

it('tells at once of an order that its checkout did not wait for, and no later checkout', async () => {
  const payPalPaymentInformation = await openPaidCheckout()
  sandbox.answer({method: 'POST', path: ORDERS, delay: 500})
  fireEvent.press(button())
  await orderSent()
  act(() => navigationRef.goBack())
  await waitFor(() => expect(openAlert()).toMatchObject({title: 'Order #KX950001', message: PLACED}))
  // The order also empties the cart in the store, although no checkout is open to do it.
  await waitFor(() => expect(store.getState().cartReducer).toMatchObject({cartData: [], cartCount: 0}))
  expect(eventsNamed('purchase')).toMatchObject([
    {data: {transaction_id: 'KX950001', payment_type: 'PayPal'}},
  ])
  // With the cart already ordered, a new checkout falls back to the cart and doesn't present the
  // earlier order as its own.
  act(() => navigationRef.navigate('Checkout', {payPalPaymentInformation}))
  await waitFor(() => expect(shownRoute()?.name).toBe('Cart'))
})

it('closes behind another screen when its order was placed while the app was away', async () => {
  await openPaidCheckout()
  sandbox.answer({method: 'POST', path: ORDERS, delay: 500})
  fireEvent.press(button())
  await orderSent()
  act(() => setAppState('background'))
  // The answer arrives in the background. The store knows of the success, but the route must not
  // change before the app is active again.
  await waitFor(() => expect(store.getState().placeOrderReducer.placeOrderSuccess).toBe(true))
  expect(shownRoute()?.name).toBe('Checkout')
  act(() => navigationRef.navigate('TabHome'))
  act(() => setAppState('active'))
  // Runs the steps that were held back until the app became active. By then TabHome covers the
  // checkout, so an alert tells of the order and the checkout is taken out from beneath.
  act(runWaitingSteps)
  await waitFor(() => expect(openAlert()).toMatchObject({message: PLACED}))
  expect(openRoutes()).toEqual(['Cart', 'TabHome'])
})

/**
 * With initial set to false, React Navigation keeps the tab's first screen below OrderList, so
 * that going back leads there.
 */
const yourOrders = {name: 'TabMore', params: {screen: 'OrderList', initial: false}}

it('opens the orders when a lost answer has left no cart, also when that is read later', async () => {
  await openPaidCheckout()
  sandbox.answer({method: 'POST', path: ORDERS, drop: true})
  // The cart is what tells whether a lost order went through. With this read lost too, the
  // question stays open: the message shows and the button stays enabled for another try.
  sandbox.answer({method: 'GET', path: '/cart-exp-svc/*', drop: true})
  fireEvent.press(button())
  expect(await screen.findByText('Network Error.')).toBeVisible()
  expect(button()).toBeEnabled()
  emptyCart()
  fireEvent.press(button())
  await waitFor(() => expect(shownRoute()).toMatchObject(yourOrders))
  await waitFor(() => expect(openRoutes()).toEqual(['Cart', 'TabMore']))
  // The second press doesn't repeat the POST, so an order that did go through isn't placed twice.
  expect(orders().map(({method}) => method)).toEqual(['POST', 'GET'])
})

it('opens the orders over whatever shows when the answer of a closed checkout is lost', async () => {
  await openPaidCheckout()
  sandbox.answer({method: 'POST', path: ORDERS, drop: true, delay: 500})
  fireEvent.press(button())
  await orderSent()
  act(() => navigationRef.navigate('TabHome'))
  // Falls within the 500 ms before the answer is lost, so the cart read that follows finds nothing
  // left.
  emptyCart()
  await waitFor(() => expect(openRoutes()).toEqual(['Cart', 'TabHome', 'TabMore']))
  expect(device.alerts).toEqual([])
})

it('forgets an approval when the cart has another total, even after a lost answer', async () => {
  await openPaidCheckout()
  sandbox.answer({method: 'POST', path: ORDERS, drop: true})
  fireEvent.press(button())
  await screen.findByText('Network Error.')
  // Five items cost something other than the total that PayPal approved, so the approval no longer
  // fits the cart.
  fillCart('ann@example.com', 5)
  act(() => void store.dispatch(GET_CART_ACTION({ecommToken: sandbox.user().ecommToken})))
  expect(await screen.findByText('Payment Information Needed')).toBeVisible()
  expect(button()).toBeDisabled()
})

// Each row gives the answer, whether the payment message appears, and the number of alerts. The
// 500 and the HTML page bring both a message and an alert, while a 400 without a reason brings
// neither.
it.each([
  ['a refusal', {status: 402, body: {errors: [{message: 'Declined'}]}}, true, 0],
  ['a refusal without a reason', {status: 400, body: {errors: []}}, false, 0],
  ['a server error', {status: 500}, true, 1],
  ['an unknown success', {status: 201, body: {orderId: 'KX1'}}, false, 0],
  ['a page in place of an order', {status: 200, body: '<html></html>'}, true, 1],
])('keeps the cart and confirms nothing after %s', async (_, answer, showsMessage, alerts) => {
  await openPaidCheckout()
  sandbox.answer({method: 'POST', path: ORDERS, ...answer})
  fireEvent.press(button())
  await orderSent()
  await settled()
  expect(shownRoute()?.name).toBe('Checkout')
  // Still the 2 and 1 items from the start, so nothing was treated as ordered.
  expect(store.getState().cartReducer.cartCount).toBe(3)
  expect(screen.queryAllByText(PAYMENT_MESSAGE)).toHaveLength(Number(showsMessage))
  // The button is disabled exactly in the cases that show the message. In the others the shopper
  // can press again.
  expect(button().props.accessibilityState.disabled).toBe(showsMessage)
  expect(device.alerts).toHaveLength(alerts)
  // One for the server's reason, one for the message on the screen.
  expect(eventsNamed('error_message')).toHaveLength(showsMessage ? 2 : 0)
})

it.each([
  ['refused', () => sandbox.fail('POST', ORDERS, 401), 1],
  ['missing', () => updateEcommTokenInStorage(''), 0],
])('asks for the password in the cart when the token for the order is %s', async (_, prepare, count) => {
  // Registers the real cart screen, because the password prompt and the product list expected
  // below belong to it.
  await openPaidCheckout({beside: {Cart: screens.CartScreen}})
  const earlier = {isLoginSuccessful: true, loginResponse: sandbox.user(), errorMessage: ''}
  // Leaves an earlier successful login in the store. The prompt has to appear nevertheless and
  // wait for a new one.
  act(() => void store.dispatch(userLoginAPISuccess(earlier)))
  await prepare()
  fireEvent.press(button())
  expect(await screen.findByText('Login Required')).toBeVisible()
  expect(openRoutes()).toEqual(['Cart'])
  expect(screen.getByTestId('CartProduct:List')).toBeVisible()
  // A refused token was sent once to be refused, whereas a missing one stops the order before any
  // request.
  expect(orders()).toHaveLength(count)

  await fill('KXSecureTextInput:InputText', 'Kovex2026!')
  await press('KXRefreshTokenLogin:LoginButton')
  await waitFor(() => expect(openRoutes()).toEqual(['TabCart']))
  expect((await readUserCredentials()).ecommToken).toBeTruthy()
})

it('asks for the password in the cart if that is open when the token for the order is refused', async () => {
  await openPaidCheckout({beside: {Cart: screens.CartScreen}})
  // The delay lets the shopper reach the cart before the 401 arrives. The prompt then has to open
  // there, without an alert.
  sandbox.fail('POST', ORDERS, 401, 'Expired', {delay: 500})
  fireEvent.press(button())
  await orderSent()
  act(() => navigationRef.goBack())
  expect(await screen.findByText('Login Required')).toBeVisible()
  expect(device.alerts).toEqual([])
})

it.each([
  ['is refused', () => sandbox.fail('GET', '/cart-exp-svc/*', 401)],
  ['is missing', () => updateEcommTokenInStorage('')],
])('asks for the password before a payment is chosen when the token for the cart %s', async (_, prepare) => {
  await signIn()
  await prepare()
  openScreen('checkout', undefined, {beside: {Cart: screens.CartScreen}})
  expect(await screen.findByText('Login Required')).toBeVisible()
  expect(openRoutes()).toEqual(['Cart'])
})

// The last column holds the expected alerts and also steers the test: where it is empty, the
// switch isn't touched. A 400 shows the server's own text, a 500 the generic one.
it.each([
  [400, 'nobody has changed', []],
  [500, 'nobody has changed', []],
  [400, 'the shopper has changed', [{title: 'Text Updates', message: 'Refused'}]],
  [500, 'the shopper has changed', [{title: 'Text Updates', message: genericText}]],
])('after a %s for text choices that %s, alerts %j', async (status, _, alerts) => {
  await openPaidCheckout()
  if (alerts.length > 0) {
    fireEvent.press(screen.getByTestId('KXSMSNotificationHeader:RightCTA'))
    fireEvent(await screen.findByTestId('marketingStatusTestID:toggle'), 'valueChange', false)
    await press('SmsUpdatesBtnTestID')
  }
  sandbox.fail('PUT', '/profile-exp-svc/*', status, 'Refused', {delay: 500})
  fireEvent.press(button())
  // The confirmation opens although saving the text choices fails, so the profile update can't
  // hold up an order.
  await screen.findByText('orderConfirmation')
  await waitFor(() => expect(profileUpdates()).toMatchObject([{status}]))
  // The failure must not stay in the slice, where a later screen could take it for its own.
  await waitFor(() => expect(store.getState().updateUserReducer.error).toBeNull())
  expect(device.alerts).toMatchObject(alerts)
})

it('sends nothing without a connection, and is ready again when it is back', async () => {
  await openPaidCheckout()
  act(() => setConnected(false))
  fireEvent.press(button())
  expect(await screen.findByText('Network Error.')).toBeVisible()
  expect(button()).toBeDisabled()
  act(() => setConnected(true))
  // No further press is needed: the returning connection alone enables the button.
  expect(button()).toBeEnabled()
  expect([...orders(), ...profileUpdates()]).toEqual([])
})

it('forgets the payment when the shopper looks at the cart', async () => {
  await openPaidCheckout()
  fireEvent.press(screen.getByText('Return to Cart'))
  await screen.findByText('CartScreen')
  // The checkout was still below the cart and comes back into view, now without its payment. This
  // return counts as a second begin_checkout, hence the 2.
  act(() => navigationRef.goBack())
  expect(button()).toBeDisabled()
  expect(eventsNamed('begin_checkout')).toHaveLength(2)
})

it.each([
  ['15', true],
  ['0', false],
])('with %s minutes allowed, holds the payment over a moment away: %s', async (minutes, isHeld) => {
  // With 0 minutes even an immediate return is too late, while 15 leaves ample time for it.
  await configureApp({PAYMENT_INFO_RESET_DURATION: minutes})
  await openPaidCheckout()
  act(() => setAppState('background'))
  act(() => setAppState('active'))
  expect(screen.queryAllByTestId('CheckoutComponent:PayPal')).toHaveLength(Number(isHeld))
})

it.each([
  ['Save', 'SmsUpdatesBtnTestID', true],
  ['the cross', 'SmsUpdatesCrossTestID', false],
])('sends the profile as it is stored, with the switches after %s', async (_, testID, isSwitched) => {
  await openPaidCheckout()
  // Written to storage after the checkout has opened. The new email in the request proves that the
  // profile is read when it is sent, not when the screen mounts.
  const stored = {...readProfile(), smsOptInOrder: false, smsOptinApp: false, email: 'new@example.com'}
  act(() => LocalStorage.saveItem(StorageKeys.USER_PROFILE, stored))
  fireEvent.press(screen.getByTestId('KXSMSNotificationHeader:RightCTA'))
  // The first switch is the one for order texts: saved, it sends smsOptInOrder as true; closed by
  // the cross, it stays false. The marketing choice remains as stored in both cases.
  fireEvent((await screen.findAllByRole('switch'))[0], 'valueChange', true)
  fireEvent.press(screen.getByTestId(testID))
  expect(screen.getByTestId('KXSMSNotificationHeader:RightCTA')).toHaveTextContent(
    isSwitched ? 'Edit' : 'Add',
  )
  fireEvent.press(button())
  await screen.findByText('orderConfirmation')
  expect(profileUpdates()).toMatchObject([
    {body: {email: 'new@example.com', smsOptInOrder: isSwitched, smsOptinApp: false}},
  ])
})

it('keeps an opt-out from marketing texts that is still being saved when the confirmation opens', async () => {
  await openPaidCheckout({beside: {orderConfirmation: screens.OrderConfirmationScreen}})
  fireEvent.press(screen.getByTestId('KXSMSNotificationHeader:RightCTA'))
  fireEvent(await screen.findByTestId('marketingStatusTestID:toggle'), 'valueChange', false)
  await press('SmsUpdatesBtnTestID')
  // Two seconds are enough for the confirmation to open and save its own sheet while the first
  // update is still running.
  sandbox.answer({method: 'PUT', path: '/profile-exp-svc/*', delay: 2000})
  fireEvent.press(button())
  await screen.findByText('Thank you for Your Order!')
  await press('buttonTestId')
  await press('SmsUpdatesBtnTestID')
  await waitUntilGone('SmsUpdatesModal:TestID')
  // The second save didn't touch the switch. Had it started from the old stored profile, it would
  // have sent true and undone the opt-out.
  expect(profileUpdates().map(({body}) => body.smsOptinApp)).toEqual([false, false])
})

/**
 * Returns a function, so that the preferred store is read when the case runs and not while the
 * table is being built, before anyone has signed in.
 */
const changeStore = (change: object) => () =>
  LocalStorage.saveItem(StorageKeys.USER_STORE, {...readPreferredStore(), ...change})

it.each([
  ['the store is another one, which lacks an item', changeStore({storeId: '21750'})],
  ['the store takes no more orders', changeStore({temporarilyClosed: true})],
  [
    'nothing is left to order',
    () => {
      emptyCart()
      store.dispatch(GET_CART_ACTION({ecommToken: sandbox.user().ecommToken}))
    },
  ],
  [
    'its order is refused, because the cart was emptied elsewhere',
    () => {
      // No cart read follows here, unlike in the case above. The screen still shows the old items,
      // so the press does send an order, which the server refuses.
      emptyCart()
      fireEvent.press(button())
    },
  ],
])('goes back to the cart when %s', async (_, change) => {
  // Matters to the first case alone, since the others stay with a store that isn't 21750.
  sandbox.state('products', {KX10001: {stock: {21750: 'OUT_OF_STOCK'}}})
  await openPaidCheckout()
  act(change)
  await waitFor(() => expect(openRoutes()).toEqual(['Cart']))
})

it('doesn’t judge by a cart from before its own request', async () => {
  sandbox.state('products', {KX10001: {stock: {21750: 'OUT_OF_STOCK'}}})
  await signIn()
  const {ecommToken} = sandbox.user()
  store.dispatch(GET_CART_ACTION({ecommToken, checkout: true, storeId: '21750', zipCode: '23510'}))
  // Makes sure that the cart with the missing item is in the slice before the checkout opens.
  // Judged by that, the checkout would close at once.
  await waitFor(() => expect(store.getState().cartReducer.cartData).toHaveProperty('outOfStockItems'))
  openScreen('checkout')
  await screen.findByTestId('KXSubTotalItemButton:SubTotal')
  await settled()
  expect(openRoutes()).toEqual(['Cart', 'Checkout'])
})
