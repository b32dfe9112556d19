import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {configureApp, openScreen, shownRoute, signIn} from '../../../test/openScreen'
import {sandbox} from '../../../test/sandbox'
import {eventsNamed, waitUntilGone} from '../../../test/steps'
import {getCart} from '../../api/cart'
import {getPayPalPayment} from '../../api/payment'
import {StorageKeys} from '../../localStorage/constants'
import {LocalStorage} from '../../localStorage/kxStorage'
import {readProfile} from '../../localStorage/profile'
import {navigationRef} from '../../navigation/navigationRef'
import {device, setAppState, setConnected} from '../../platform/__mocks__/device'
import {store} from '../../requests/store'
import {readUserCredentials} from '../../utils/userStorage'

const ORDERS = '/order-exp-svc/v1/orders/*'
const PAYMENT_MESSAGE = 'Please review payment details and try again.'

const orders = () => sandbox.requests('/order-exp-svc')
const profileUpdates = () => sandbox.requests('/profile-exp-svc').filter(({method}) => method === 'PUT')
const orderSent = () => waitFor(() => expect(orders()).toHaveLength(1))
const button = () => screen.getByTestId('KXSubTotalItemButton:Button')
const settled = () => waitUntilGone('CheckoutComponent:Loader')

/** Ann's checkout, with a PayPal payment that the service knows as approved. */
const openPaidCheckout = async () => {
  await signIn()
  const {ecommToken, ciamId} = await readUserCredentials()
  const cartId = (await getCart({ecommToken}))?.data?.cart?.cartId ?? ''
  const {paymentId, total} = (await getPayPalPayment({ecommToken, orderId: cartId}))?.data ?? {}
  const payPalPaymentInformation = {payPalToken: 'EC-1', payPalPayerID: `P${ciamId}`, paymentId, total}
  openScreen('checkout', {payPalPaymentInformation})
  await screen.findByTestId('KXSubTotalItemButton:SubTotal')
  return payPalPaymentInformation
}

it('can’t order before a payment is chosen', async () => {
  await signIn('bob@example.com')
  openScreen('checkout')
  expect(await screen.findByTestId('CartCheckoutHeader:RightAction')).toHaveTextContent('Add')
  expect(button()).toBeDisabled()
  expect(screen.queryByText('Text Updates')).toBeNull()
})

it('places one order for many presses, and confirms it', async () => {
  const payment = await openPaidCheckout()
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
  act(() => navigationRef.goBack())
  act(() => navigationRef.navigate('Checkout', {payPalPaymentInformation}))
  fireEvent.press(button())
  await screen.findByText('orderConfirmation')
  expect(orders()).toHaveLength(1)
})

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
  expect(store.getState().cartReducer.cartCount).toBe(3)
  expect(screen.queryAllByText(PAYMENT_MESSAGE)).toHaveLength(Number(showsMessage))
  expect(button().props.accessibilityState.disabled).toBe(showsMessage)
  expect(device.alerts).toHaveLength(alerts)
  // The service's reason, then the message that shows.
  expect(eventsNamed('error_message')).toHaveLength(showsMessage ? 2 : 0)
})

it('sends nothing without a connection, and is ready again when it is back', async () => {
  await openPaidCheckout()
  act(() => setConnected(false))
  fireEvent.press(button())
  expect(await screen.findByText('Network Error.')).toBeVisible()
  expect(button()).toBeDisabled()
  act(() => setConnected(true))
  expect(button()).toBeEnabled()
  expect([...orders(), ...profileUpdates()]).toEqual([])
})

it('forgets the payment when the shopper looks at the cart', async () => {
  await openPaidCheckout()
  fireEvent.press(screen.getByText('Return to Cart'))
  await screen.findByText('CartScreen')
  act(() => navigationRef.goBack())
  expect(button()).toBeDisabled()
  expect(eventsNamed('begin_checkout')).toHaveLength(2)
})

it.each([
  ['15', true],
  ['0', false],
])('with %s minutes allowed, holds the payment over a moment away: %s', async (minutes, isHeld) => {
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
  const stored = {...readProfile(), smsOptInOrder: false, smsOptinApp: false, email: 'new@example.com'}
  act(() => LocalStorage.saveItem(StorageKeys.USER_PROFILE, stored))
  fireEvent.press(screen.getByTestId('KXSMSNotificationHeader:RightCTA'))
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
