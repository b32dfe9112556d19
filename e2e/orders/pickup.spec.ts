/*
 * Follows an order past the checkout. One test changes the order's status in the sandbox and reads
 * the pickup barcode off the screen; the other opens order links while the order's details are
 * still open in the cart tab. Both place an order first, which gets the number KX950001 that later
 * steps look for.
 */
import {expect, expectScreen, press, sendLink, shown, test} from '../journey'
import {readBarcode} from '../readBarcode'
import {openHistory, orderLink, orderTheCart} from './orders'

test('a placed order becomes ready for pickup, and a register reads its barcode', async ({
  page,
  launch,
  sandbox,
}) => {
  await launch({as: 'ann@example.com'})
  await orderTheCart(page)
  await expect(shown(page, 'KXOrderConfirmation:OrderId')).toHaveText('Order #KX950001')
  await press(page, 'KXOrderConfirmation:ViewOrderDetails')
  await expect(shown(page, 'OrderDetail:OrderId')).toHaveText('KX950001')

  // The status changes in the sandbox's own state before the history opens, so the list and the
  // details read the new one.
  sandbox.state.orders.patch('KX950001', {orderStatus: 'ReadyForPickup'})
  await openHistory(page)
  await page.getByTestId('OrderTile:Container').filter({hasText: 'KX950001'}).click()
  await expect(shown(page, 'OrderStatusHeader:Status')).toHaveText('Your order is ready for pickup')
  await press(page, 'OrderStatusHeader:PickupButton')
  // Polling takes new screenshots until the barcode can be read; before that the result is
  // undefined.
  await expect.poll(() => readBarcode(page)).toBe(sandbox.state.orders.get('KX950001')?.receiptNumber)
  await press(page, 'BarcodeBottomSheet:Close')

  await press(page, 'OrderStatus:ItemsInOrder')
  await expectScreen(page, 'ViewOrderDetails')
  await press(page, 'ItemsOrder:BuyAgain')
  await expectScreen(page, 'ProductDetail')
})

test('an order link leaves the confirmation in the cart tab alone', async ({page, launch}) => {
  await launch({as: 'ann@example.com'})
  await orderTheCart(page)
  await press(page, 'KXOrderConfirmation:ViewOrderDetails')
  await expectScreen(page, 'ViewOrderDetails')

  await sendLink(page, orderLink('KX90004'))
  await expect(shown(page, 'OrderStatusHeader:Status')).toHaveText('Your order has shipped')
  // The linked order opened elsewhere, so the cart tab must still show the order just placed.
  await press(page, 'Tab:Cart')
  await expect(shown(page, 'OrderDetail:OrderId')).toHaveText('KX950001')

  await sendLink(page, orderLink('KX1'))
  await expect(shown(page, 'Alert:Message')).toHaveText('We could not find this order')
  await press(page, 'Alert:Button-0')
  await expectScreen(page, 'Home')
})
