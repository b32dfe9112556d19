/*
 * Tests the cart from changing its lines to paying and renewing an expired token. Two kinds of
 * state have to agree: what the screen shows in lines, header and tab badge, and what the chosen
 * store has in stock. `shortInNorfolk` prepares the sandbox before the launch, and moving to
 * Norfolk then leaves a cart from which one item remains.
 */
import {expect, expectScreen, openTab, press, shown, test} from '../journey'
import {chooseInFinder, inChesapeake, shopFrom, shortInNorfolk, withoutLocation} from '../stores/stores'
import {countOrders, openCart, openCheckout, placeOrder, renewToken} from './checkout'
import {approvePayPal} from './payment'

test('badge, header and lines follow a new quantity and a swipe', async ({page, launch}) => {
  await launch({as: 'ann@example.com'})
  await openCart(page)
  const [first, second] = ['KX10001', 'KX10217'].map(id => shown(page, `CartProduct:Row-line-${id}`))
  const count = shown(page, 'KXCartHeaderSubHeadingItem:TestID')

  await first.getByTestId('pressCount:Touchable').click()
  await press(page, 'setPopupCountAction:TestID_6')
  // The cart starts with 3 items in two lines. Setting the first line to 6 gives 6 + 1 = 7, and 6
  // are left once the second line is deleted.
  await expect(count).toHaveText('(7 Items)')
  await expect(first.getByTestId('CountAction:AddButton')).toBeDisabled()
  await expect(shown(page, 'Tab:Cart')).toContainText('7')

  const {x, y, width} = (await second.boundingBox())!
  // Drags from 40 px inside the right edge to 200 px inside it, so 160 px to the left. The ten
  // steps produce a series of moves, as a finger would.
  await page.mouse.move(x + width - 40, y + 40)
  await page.mouse.down()
  await page.mouse.move(x + width - 200, y + 40, {steps: 10})
  await page.mouse.up()
  await press(page, 'CartProduct:SwipeDelete-line-KX10217')
  await expect(count).toHaveText('(6 Items)')

  await press(page, 'CartProduct:Delete')
  await expect(shown(page, 'PlpNoItems:Title')).toHaveText('Your Cart is Empty')
  // The exact text matters: with a badge the tab would also contain a number.
  await expect(shown(page, 'Tab:Cart')).toHaveText('Cart')
})

test('another pickup store takes what it lacks out of the cart', async ({page, launch, sandbox}) => {
  shortInNorfolk(sandbox)
  await launch({as: 'ann@example.com', device: withoutLocation})
  await openCart(page)
  await press(page, 'bopisInStorePickup:pickupAddess')
  await shopFrom(page, 'Norfolk')
  await page.getByRole('button', {name: 'Update Store and Remove Items'}).click()
  await expectScreen(page, 'Cart')
  await expect(shown(page, 'bopisInStorePickup:pickupAddess')).toContainText('Norfolk')
  await expect(shown(page, 'KXCartHeaderSubHeadingItem:TestID')).toHaveText('(1 Items)')
})

for (const brand of ['KX', 'ZV'] as const) {
  test(`${brand}: nobody pays in an open checkout for what a new store lacks`, async ({
    page,
    launch,
    sandbox,
  }) => {
    shortInNorfolk(sandbox)
    await launch({as: 'ann@example.com', brand, device: inChesapeake})
    await openCheckout(page)
    await openTab(page, 'Home')
    // The checkout is still open in the Cart tab while the store is changed from Home, so its
    // contents are out of date by then.
    await page.getByRole('button', {name: 'Change', exact: true}).last().click()
    await chooseInFinder(page, 'Norfolk')
    await openTab(page, 'Cart')
    await expectScreen(page, 'Cart')
    await page.getByRole('button', {name: 'Remove this item from cart'}).click()
    await expect(shown(page, 'KXCartHeaderSubHeadingItem:TestID')).toHaveText('(1 Items)')

    await press(page, 'KXButton:PayPal')
    await approvePayPal(page)
    await placeOrder(page)
    await expectScreen(page, 'orderConfirmation')
    // Counts on the server, where an order sent twice would show up even though the screen looks
    // right.
    expect(countOrders(sandbox)).toBe(1)
  })
}

test('an expired cart token is renewed by the password', async ({page, launch, sandbox}) => {
  const refresh = '/profile-exp-svc/v3/users/refresh-token'
  // Has to be prepared before the launch, because the app tries to renew the token by itself after
  // its start. The poll below waits for that attempt.
  sandbox.answer({method: 'PUT', path: refresh, status: 401, body: {errors: [{message: 'Expired'}]}})
  await launch({as: 'ann@example.com'})
  await expect.poll(() => sandbox.requests.some(({path}) => path === refresh)).toBe(true)

  // Visits Coupons first, so that the test can tell which tab the password link leads to: the one
  // left for the cart.
  await openTab(page, 'Coupons')
  await openTab(page, 'Cart')
  await press(page, 'KXRefreshTokenLogin:ForgotPassword')
  await expectScreen(page, 'ResetPassd')
  await expect(shown(page, 'Tab:Coupons')).toHaveAttribute('aria-selected', 'true')

  await openTab(page, 'Cart')
  await expect(shown(page, 'KXRefreshTokenLogin:Email')).toHaveText('ann@example.com')
  await renewToken(page)
  await expectScreen(page, 'Cart')
  await expect(shown(page, 'KXCartHeaderSubHeadingItem:TestID')).toHaveText('(3 Items)')
})
