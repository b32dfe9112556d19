/*
 * Opens the confirmation screen with a fixed order and checks it from the outside: the texts
 * shown, the purchase event, the requests sent, the stored profile and the maps links. The open
 * helper signs in, opens the screen and waits for the cart request, so the tests start from a
 * settled screen.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, press, waitUntilGone} from '@/test/steps'
import {readProfile} from '@/localStorage/profile'
import {device, openAlert} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {getOrderDetailAPISuccess} from '@/slices/orderDetail'

/**
 * The street contains a # on purpose for the maps test, and the totals need padding to two
 * decimals, as in 10.5 to $10.50.
 */
const orderData = {
  orderId: 'KX90001',
  cart: {items: [{productId: 'KX10001', quantity: 2, priceInfo: {unitPrice: 5}}]},
  totalPriceInfo: {subTotal: 10, tax: 0.5, total: 10.5},
  payment: {type: 'Credit Card'},
  shippingAddress: {address1: '1 Elm St #4'},
}
const card = {
  cardDetails: {type: 'visa', number: '411111XXXXXX1234', expirationMonth: '07', expirationYear: '2027'},
}

/**
 * Pays by card unless a test passes another payment.
 */
const open = async (paymentInstrumentsCBS: object = card) => {
  await signIn()
  openScreen('orderConfirmation', {orderData, paymentInstrumentsCBS})
  await screen.findByText('Order #KX90001')
  // Opening the screen must fetch the new cart exactly once. Waiting for it here also keeps that
  // request from overlapping the steps of the test.
  await waitFor(() => expect(sandbox.requests('/cart-exp-svc')).toHaveLength(1))
}

// The card row expects the last four digits of the number and a two-digit year, so 07 and 2027
// become 07/27.
it.each([
  [card, /Visa \*1234.*07\/27/, 'PaymentInformation:TestID', 'Credit Card'],
  [{payPalToken: 'EC-1'}, /Paid via PayPal\$10\.50/, 'OrderConfirmation:PayPal', 'PayPal'],
])('shows the payment and reports the purchase once', async (payment, text, testID, type) => {
  await open(payment)
  expect(screen.getByTestId(testID)).toHaveTextContent(text)
  expect(screen.getByTestId('KXOrderSummary:Container')).toHaveTextContent(
    'Order SummaryItem Total$10.00Estimated Tax$0.50Estimated Total$10.50',
  )
  // Matching against an array of one also checks its length, so a second purchase event would
  // fail. The order's own payment type is Credit Card in both cases, so the PayPal case proves
  // that the reported type follows the payment parameter.
  expect(eventsNamed('purchase')).toMatchObject([
    {
      data: {
        transaction_id: 'KX90001',
        tax: 0.5,
        value: 10.5,
        items: [{item_id: 'KX10001', quantity: 2, price: 5}],
        payment_type: type,
        screen_name: 'orderConfirmation',
      },
    },
  ])
})

it('tells when the details aren’t there yet, and opens them only for its own request', async () => {
  await open()
  // The failure is used up by the first press; the second one below gets its order.
  sandbox.fail('GET', '/order-exp-svc/*', 404)
  fireEvent.press(screen.getByText('View Order Details'))
  await waitFor(() => expect(openAlert()?.title).toBe('Order #KX90001'))

  // Another order reaches the store while this screen is open. It must not be taken for the answer
  // to the failed request, so the route stays the same.
  act(() => void store.dispatch(getOrderDetailAPISuccess({responseData: {orders: [{orderId: 'KX90002'}]}})))
  expect(shownRoute()?.name).toBe('orderConfirmation')

  fireEvent.press(screen.getByText('View Order Details'))
  await screen.findByText('ViewOrderDetails')
  expect(shownRoute()?.params).toMatchObject({orderDetails: {orderId: 'KX90001'}, isFullOrder: true})
})

// Closes the sheet with its cross in the first round and saves in the second, so the switch has to
// be turned off again in between.
it('keeps a choice of texts only when it is saved', async () => {
  await open()
  const switchOff = async () => {
    fireEvent.press(screen.getByTestId('buttonTestId'))
    fireEvent(await screen.findByTestId('notificationSectionTestId:toggle'), 'valueChange', false)
  }
  await switchOff()
  fireEvent.press(screen.getByTestId('SmsUpdatesCrossTestID'))
  await switchOff()
  fireEvent.press(screen.getByTestId('SmsUpdatesBtnTestID'))
  await waitUntilGone('SmsUpdatesModal:TestID')
  expect(readProfile()?.smsOptInOrder).toBe(false)
  // With the opt-in now false the header counts as not opted in, and its button offers Add instead
  // of Edit.
  expect(screen.getByTestId('KXSMSNotificationHeader:RightCTA')).toHaveTextContent('Add')
})

it('stays when the shopper goes back from the phone number', async () => {
  await open()
  // The presses open the settings sheet, move on to the phone number prompt and go back from it.
  for (const testID of ['buttonTestId', 'button:TestId', 'SmsUpdatesOnBackPressTestID']) await press(testID)
  await waitUntilGone('SmsUpdatesOnBackPressTestID')
  expect(shownRoute()?.name).toBe('orderConfirmation')
})

// The # of the street has to arrive as %23, so "#4" becomes "%234". A bare # would begin the
// fragment of the URL and cut the address short.
it.each([
  ['ios', 'maps://0,0?q=1 Elm St %234@1 Elm St %234'],
  ['android', 'geo:0,0?q=1 Elm St %234(1 Elm St %234)'],
] as const)('shows the whole street in the maps app of %s', async (system, url) => {
  await open()
  // The system is switched after the screen has opened and before the press that builds the link.
  device.system = system
  fireEvent.press(screen.getByText('Get Directions'))
  expect(device.openedUrls).toMatchObject([{url}])
})
