import type {Page} from '@playwright/test'
import {expect, expectScreen, loseAnswer, press, sendLink, shown, test} from '../journey'
import type {Sandbox} from '../launch'
import {countOrders, expectCheckout, openCart, placeOrder} from './checkout'
import {approvePayPal} from './payment'

const ORDERS = '/order-exp-svc/v1/orders/'

const approveInCart = async (page: Page) => {
  await press(page, 'KXButton:PayPal')
  await approvePayPal(page)
  await expectCheckout(page)
}

const orderPath = (sandbox: Sandbox) =>
  `${ORDERS}${sandbox.state.accounts.byEmail('ann@example.com')?.cart.cartId}`

test('a shopper goes from a product to the confirmation', async ({page, launch, sandbox}) => {
  await launch({as: 'bob@example.com'})
  await sendLink(page, 'kxshop://product/KX10005')
  await page.getByTestId('addToCart:Action').first().click()
  await press(page, 'PDPAddToCartModalAddToCartBtn:TestID')
  await expect(shown(page, 'KXCartHeaderSubHeadingItem:TestID')).toHaveText('(1 Items)')
  await approveInCart(page)
  await placeOrder(page)
  await expectScreen(page, 'orderConfirmation')
  await expect(shown(page, 'Tab:Cart')).toHaveText('Cart')
  expect(countOrders(sandbox)).toBe(1)
})

type Outcome = {
  name: string
  prepare?: (page: Page, sandbox: Sandbox) => unknown
  /** Where the first press leaves the shopper. */
  ends: 'confirmed' | 'refused' | 'cart gone' | 'ready again'
  /** After a second press, where that is possible. */
  orders: number
}

const answer = (planned: object) => (_: Page, sandbox: Sandbox) =>
  sandbox.answer({method: 'POST', path: `${ORDERS}*`, ...planned})

const outcomes: Outcome[] = [
  {name: 'a slow answer', prepare: answer({delay: 500}), ends: 'confirmed', orders: 1},
  {
    name: 'a refusal',
    prepare: answer({status: 402, body: {errors: [{message: 'No'}]}}),
    ends: 'refused',
    orders: 0,
  },
  {
    name: 'an answer that is lost',
    prepare: (page, sandbox) => loseAnswer(page, orderPath(sandbox)),
    ends: 'cart gone',
    orders: 1,
  },
  {
    name: 'a request that is lost',
    prepare: page => page.route(`**${ORDERS}*`, route => route.abort(), {times: 1}),
    ends: 'ready again',
    orders: 1,
  },
]

for (const {name, prepare, ends, orders} of outcomes) {
  test(`a double press and ${name} leave ${orders} in the shop`, async ({page, launch, sandbox}) => {
    await launch({as: 'ann@example.com'})
    await openCart(page)
    await approveInCart(page)
    await prepare?.(page, sandbox)
    const sent: string[] = []
    page.on('request', request => {
      if (request.method() === 'POST' && request.url().includes(ORDERS)) sent.push(request.url())
    })
    const button = shown(page, 'KXSubTotalItemButton:Button')
    const amount = page.getByTestId('KXSubTotalItemButton:SubTotal')

    await button.evaluate((element: HTMLElement) => {
      element.click()
      element.click()
    })
    await expect.poll(() => sent.length).toBe(1)
    await expect(page.getByTestId('CheckoutComponent:Loader')).toBeHidden()

    if (ends === 'refused') {
      await expect(page.getByText('Please review payment details and try again.')).toBeVisible()
      await expect(button).toBeDisabled()
      await expect(amount).toBeVisible()
    }
    if (ends === 'cart gone') {
      await expect(amount).toBeHidden()
      await placeOrder(page)
    }
    if (ends === 'ready again') await placeOrder(page)
    await expectScreen(
      page,
      ends === 'confirmed' || ends === 'ready again' ? 'orderConfirmation' : 'Checkout',
    )
    expect(sent).toHaveLength(ends === 'ready again' ? 2 : 1)
    expect(countOrders(sandbox)).toBe(orders)
  })
}
