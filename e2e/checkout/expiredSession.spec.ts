import type {Page} from '@playwright/test'
import {expect, expectScreen, openTab, press, sendLink, shown, test} from '../journey'
import type {Sandbox} from '../launch'
import {leaveApp, stayAway, time} from '../shell/shell'
import {expectCheckout, expireToken, openCart, placeOrder, renewToken} from './checkout'
import {approvePayPal} from './payment'

const ANN = 'ann@example.com'
const sheet = 'KXRefreshTokenLogin:Sheet'

const expectItems = (page: Page, count: number) =>
  expect(shown(page, 'KXCartHeaderSubHeadingItem:TestID')).toHaveText(`(${count} Items)`)

/** Leaves the app until the server has rejected the token, and returns so late that Home opens. */
const returnAfterRefusal = async (page: Page, sandbox: Sandbox, path: string) => {
  await leaveApp(page)
  const rejected = () =>
    sandbox.requests.some(request => request.path.startsWith(path) && request.status === 401)
  await expect.poll(rejected).toBe(true)
  await stayAway(page, 6 * time.minute)
  await expectScreen(page, 'Home')
}

for (const brand of ['KX', 'ZV'] as const) {
  test(`${brand}: the next press after a refused cart token asks for the password`, async ({
    page,
    launch,
    sandbox,
  }) => {
    await launch({as: ANN, brand})
    await sendLink(page, 'kxshop://product/KX10005')
    await expect(shown(page, 'addToCart:Action')).toBeVisible()
    expireToken(sandbox)
    await press(page, 'addToCart:Action')
    await expect(page.getByTestId('Alert:Title')).toHaveText('Try Again!')
    await press(page, 'Alert:Button-0')
    await press(page, 'addToCart:Action')
    await renewToken(page)
    await expect(shown(page, 'PDPAddToCartModal:TestID')).toContainText('Added to Cart')

    expireToken(sandbox)
    await press(page, 'PDPAddToCartModalAddToCartBtn:TestID')
    await expect(shown(page, 'PlpNoItems:Title')).toHaveText('Your Cart is Empty')
    await openTab(page, 'Cart')
    await renewToken(page)
    await expectItems(page, 4)
  })

  test(`${brand}: the cart is read when its password sheet was closed before the answer`, async ({
    page,
    launch,
    sandbox,
  }) => {
    await launch({as: ANN, brand})
    expireToken(sandbox)
    await openTab(page, 'Cart')
    await expect(shown(page, 'PlpNoItems:Title')).toBeVisible()
    await openTab(page, 'Cart')
    const version = brand === 'KX' ? 'v3' : 'v1'
    sandbox.answer({method: 'POST', path: `/profile-exp-svc/${version}/users/login`, delay: 1000})
    await renewToken(page)
    await press(page, 'KXRefreshTokenLogin:Close')
    await expectItems(page, 3)
  })

  test(`${brand}: an order refused while the shopper is away is told on the return`, async ({
    page,
    launch,
    sandbox,
  }) => {
    await launch({as: ANN, brand})
    await openCart(page)
    await press(page, 'KXButton:PayPal')
    await approvePayPal(page)
    await expectCheckout(page)
    expireToken(sandbox)
    sandbox.answer({method: 'POST', path: '/order-exp-svc/*', delay: 1000})
    await placeOrder(page)
    await openTab(page, 'Cart')
    await returnAfterRefusal(page, sandbox, '/order-exp-svc')
    await expect(page.getByTestId('Alert:Message')).toHaveText(
      'Your session has expired. Please log in to continue.',
    )
  })

  test(`${brand}: the password is asked once after a checkout that was left`, async ({
    page,
    launch,
    sandbox,
  }) => {
    await launch({as: ANN, brand})
    await openCart(page)
    expireToken(sandbox)
    sandbox.answer({method: 'GET', path: '/cart-exp-svc/*', delay: 1000})
    await press(page, 'KXButton:Checkout')
    await expectScreen(page, 'Checkout')
    await returnAfterRefusal(page, sandbox, '/cart-exp-svc')
    await openTab(page, 'Cart')
    await renewToken(page)
    await expectItems(page, 3)
    await expect(page.getByTestId(sheet)).toBeHidden()
    await page.waitForTimeout(500)
    await expect(page.getByTestId(sheet)).toBeHidden()
  })
}

test('a link that arrives during the sign-in keeps its page', async ({page, launch, sandbox}) => {
  await launch({as: ANN})
  expireToken(sandbox)
  await openTab(page, 'Cart')
  await expect(shown(page, 'PlpNoItems:Title')).toBeVisible()
  await openTab(page, 'Cart')
  sandbox.answer({method: 'POST', path: '/profile-exp-svc/v3/users/login', delay: 1000})
  await renewToken(page)
  await sendLink(page, 'kxshop://product/KX10005')
  await expect(page.getByTestId(sheet)).toBeHidden()
  await expectScreen(page, 'ProductDetail')
  await openTab(page, 'Cart')
  await expectItems(page, 3)
})

test('a token that expires again isn’t taken from the earlier sign-in', async ({page, launch, sandbox}) => {
  await launch({as: ANN})
  expireToken(sandbox)
  await openTab(page, 'Cart')
  await expect(shown(page, 'PlpNoItems:Title')).toBeVisible()
  await openTab(page, 'Cart')
  await renewToken(page)
  await expectItems(page, 3)
  expireToken(sandbox)
  await press(page, 'KXButton:Checkout')
  await expect(shown(page, sheet)).toBeVisible()
  await press(page, 'KXRefreshTokenLogin:Close')
  await sendLink(page, 'kxshop://product/KX10005')
  await press(page, 'addToCart:Action')
  await expect(shown(page, sheet)).toBeVisible()
})
