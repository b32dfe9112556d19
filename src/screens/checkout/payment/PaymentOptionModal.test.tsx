/*
 * Runs the payment option sheet inside the real checkout screen, with server answers supplied by
 * the sandbox. The tests check that PayPal results the sheet didn't request are ignored, and that
 * a failed request can be repeated.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {device} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {payPalPaymentSuccess} from '@/slices/payPal'

// The sheet can only be reached through checkout, so each test signs in, waits for the subtotal
// and opens the sheet from the payment header.
beforeEach(async () => {
  await signIn()
  openScreen('checkout')
  await screen.findByTestId('KXSubTotalItemButton:SubTotal')
  const header = within(screen.getByTestId('CheckoutComponent:PaymentHeader'))
  fireEvent.press(header.getByTestId('CartCheckoutHeader:RightAction'))
  await screen.findByTestId('PaymentOptionModal:Sheet')
})

it.each([
  ['an approval page', {responseData: {redirectURL: 'https://pay.example'}, paymentAPIFailureV2: {}}],
  ['a refusal', {responseData: [], paymentAPIFailureV2: {status: 404}}],
])('pays no heed to %s that the cart had asked for', (_, answer) => {
  // `void` drops the result of the dispatch, so that `act` gets no value back that it might await.
  act(() => void store.dispatch(payPalPaymentSuccess({...answer, errorMessage: ''})))
  expect(screen.queryByTestId('PayPalComponent:Sheet')).toBeNull()
  expect(shownRoute()?.name).toBe('Checkout')
})

it('stays open after a server error, for another try', async () => {
  sandbox.answer({method: 'POST', path: '/payment-exp-svc/*', status: 502})
  fireEvent.press(screen.getByText('Pay With PayPal'))
  fireEvent.press(screen.getByText('Continue'))
  await waitFor(() => expect(device.alerts).toHaveLength(1))
  // PayPal isn't picked again before this press, so the test also proves that the choice survives
  // the error.
  fireEvent.press(screen.getByText('Continue'))
  expect(await screen.findByTestId('PayPalComponent:Sheet')).toBeVisible()
  expect(device.events.findLast(({name}) => name === 'payment_info_initiate')?.data).toMatchObject({
    event_parameter5: 'Continue',
    event_parameter2: 'PaypalPayment',
  })
})
