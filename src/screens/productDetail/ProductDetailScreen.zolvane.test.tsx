/*
 * Opens the product detail screen on one prepared product answer and checks three things: the
 * scanned price wins, the SNAP and weekly deal texts stay out, and the specification rows come in
 * the expected order.
 */
import {fireEvent, screen, within} from '@testing-library/react-native'
import {openScreen} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'

it('shows the scanned price and the case quantity first, and none of Kovex’s offers', async () => {
  // Sorting by order alone would give Unseen, Size, Case, so the order of 48 on Case proves that
  // it is moved to the front.
  const product = {
    id: 'KX1',
    price: {currency: 'USD', listPrice: 2},
    snapEligible: true,
    weeklyDeals: [{priceText: '1'}],
    specifications: [
      {label: 'Size', value: 'S &amp; M', order: 3},
      {label: 'Case', value: '24', order: 48},
      {label: 'Unseen', value: 'Imported', order: 0},
    ],
  }
  sandbox.answer({method: 'GET', path: '/product-exp-svc/v1/products/KX1', status: 200, body: product})
  openScreen('productDetail', {productId: 'KX1', fromScan: true, mmsPrice: {listPrice: 1.25}})
  expect(await screen.findByLabelText(/\$1\.25/)).toBeVisible()
  expect(screen.queryByText(/SNAP Eligible|Weekly Deals/)).toBeNull()

  fireEvent.press(screen.getByText('Specifications'))
  const texts = within(screen.getByTestId('Pdp:Specifications')).getAllByText(/./)
  // The row labelled Unseen shows only its value, and the ampersand in Size arrives decoded.
  expect(texts.map(({props}) => props.children)).toEqual(['Case', '24', 'Imported', 'Size', 'S & M'])
})
