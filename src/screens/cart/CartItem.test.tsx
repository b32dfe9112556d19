/*
 * Checks that a name with an HTML entity is decoded in the text and in the delete label, while
 * analytics gets the raw name.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {openWidget} from '@/test/openScreen'
import {eventsNamed} from '@/test/steps'
import {CartItem} from './CartItem'

it('decodes the name for the shopper, and reports it as it came', async () => {
  openWidget(
    <CartItem
      item={{itemId: 'L1', productId: 'P1', displayName: 'Mac &amp; Cheese', quantity: 2}}
      handleDeleteItem={() => undefined}
      addToCart={async () => true}
      navigateToPDP={() => undefined}
    />,
  )
  expect(await screen.findByText('Mac & Cheese')).toBeVisible()
  expect(screen.getByLabelText('Delete, Mac & Cheese')).toBeVisible()
  // The item has no price, so the report has to work without one too.
  fireEvent.press(screen.getByLabelText('add quantity'))
  expect(eventsNamed('update_quantity')).toMatchObject([{data: {product_name: 'Mac &amp; Cheese'}}])
})
