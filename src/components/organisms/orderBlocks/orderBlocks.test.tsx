/*
 * Checks the order summary, the payment row and the promo code list through what they show on
 * screen. The tables of cases vary the input, and each test opens one widget and waits for its
 * content before it reads further.
 */
import {act, screen} from '@testing-library/react-native'
import {openWidget} from '@/test/openScreen'
import {press} from '@/test/steps'
import {pressAlertButton} from '@/platform/__mocks__/device'
import {KXOrderSummary} from './KXOrderSummary'
import {KXPromoCode, samplePromoCodes} from './KXPromoCode'
import {getShownCard, PaymentInformation} from './PaymentInformation'

// The expected strings are the texts of all rows joined in order, so they also pin the order of
// the rows. They show the fallback to $0, the string '12.50' next to the number 12.5, and shipping
// without a dollar sign.
it.each([
  [{}, 'Order SummaryItem Total$0Estimated Tax$0Estimated Total$0'],
  [
    {itemTotalValueText: '12.50', estimatedTotalValueText: 12.5, taxText: 'Tax', titleText: 'Order Total'},
    'Order SummaryItem Total$12.50Tax$0Order Total$12.5',
  ],
  [
    {discounts: true, shippingValueText: '1.00'},
    'Order SummaryItem Total$0DiscountsBOGO One Item-$2.00Bag Fees1.00Estimated Tax$0Estimated Total$0',
  ],
])('sums up %j', async (amounts, text) => {
  openWidget(<KXOrderSummary {...amounts} />)
  expect(await screen.findByTestId('KXOrderSummary:Container')).toHaveTextContent(text)
})

it.each([
  ['Amex', 'Amex *0005', true],
  ['american express', 'Amex *0005', true],
  ['mastercard', 'Master *0005', true],
  ['jcb', 'jcb *0005', false],
])('names a card of type %s', async (type, heading, hasMark) => {
  // Runs the raw card through getShownCard first, so the test covers the shortening together with
  // the brand lookup.
  const card = getShownCard({type, number: '378282XXXXX0005', expirationMonth: '04', expirationYear: '2031'})
  openWidget(<PaymentInformation paymentType="CYBER_SOURCE" cardDetails={card} />)
  expect(await screen.findByText(heading)).toBeVisible()
  expect(screen.getByText('Expires 04/31')).toBeVisible()
  // Number turns the flag into the expected count: true asks for one mark, false for none.
  expect(screen.queryAllByTestId('PaymentInformation:cardLogo')).toHaveLength(Number(hasMark))
})

it.each([
  ['Cancel', 1],
  ['Remove', 0],
])('asks before it removes a promo code: %s', async (answer, left) => {
  openWidget(<KXPromoCode promoData={samplePromoCodes} />)
  await press('KXPromoCode:Remove1')
  // The answer triggers a state update outside a rendered element, hence act.
  act(() => pressAlertButton(answer))
  expect(screen.queryAllByText(/CYBER23/)).toHaveLength(left)
  expect(screen.getByText(/BOGO23/)).toBeVisible()
})
