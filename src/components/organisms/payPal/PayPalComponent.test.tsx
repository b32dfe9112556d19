/*
 * Checks how PayPalComponent reacts to the addresses that its web view reports. Each case feeds in
 * a series of addresses, then counts payments, declines and analytics events.
 */
import {act, screen} from '@testing-library/react-native'
import {openWidget} from '@/test/openScreen'
import {eventsNamed} from '@/test/steps'
import {PayPalComponent} from './PayPalComponent'

const returnURL = 'https://shop.example/done'
const cancelURL = 'https://shop.example/cancel'
/**
 * The paymentId in this address differs from the expected 'PAY-1', which comes from payPalData.
 * The encoded values must arrive decoded: EC%2D1 as EC-1 and A%20B as A B, without the fragment.
 */
const approved = `${returnURL}?paymentId=other&token=EC%2D1&PayerID=A%20B#top`
const payment = {
  payPalToken: 'EC-1',
  payPalPayerID: 'A B',
  paymentId: 'PAY-1',
  total: '15.11',
  payerStatus: 'VERIFIED',
}

// A case names only the outcomes it expects, and the defaults demand none of the others. The first
// outcome settles the matter: an approval after a cancellation yields no payment.
it.each([
  {name: 'an approval told twice', addresses: [approved, approved], payments: [payment], events: 1},
  {name: 'a cancellation before an approval', addresses: [cancelURL, approved], declines: 1},
  {name: 'an address with both marks', addresses: [`${approved}${cancelURL}`], declines: 1},
  {name: 'a return without a token', addresses: [returnURL], events: 1},
  {name: 'any page, with empty marks', marks: {returnURL: '', cancelURL: ''}, addresses: [approved]},
])('answers $name', async ({marks, addresses, payments = [], declines = 0, events = 0}) => {
  const [onPayment, onDeclined] = [jest.fn(), jest.fn()]
  openWidget(
    <PayPalComponent
      showModal
      payPalData={{
        redirectURL: 'https://pay.example',
        returnURL,
        cancelURL,
        paymentId: 'PAY-1',
        total: '15.11',
        ...marks,
      }}
      setPayPalPaymentInformation={onPayment}
      setShowPaypalDeclinedError={onDeclined}
    />,
  )
  const {onAddressChange} = (await screen.findByTestId('PayPalComponent:WebView')).props
  // One act per address lets the updates from the first finish before the next arrives.
  for (const address of addresses) act(() => onAddressChange(address))
  // Flattening the calls gives a list of payments, whose length must match too, so a second report
  // would fail.
  expect(onPayment.mock.calls.flat()).toMatchObject(payments)
  expect(onDeclined).toHaveBeenCalledTimes(declines)
  expect(eventsNamed('add_payment_info')).toHaveLength(events)
})
