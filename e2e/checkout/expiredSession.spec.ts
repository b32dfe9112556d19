/*
 * Tests what happens when the token for cart, orders and payments expires at awkward moments:
 * before a press, during a request, or while the shopper is away. `start` lets the app's own
 * background requests finish, `expireToken` then makes the token invalid on the server, and
 * `renewToken` signs in on the password sheet. Delayed answers from the sandbox keep a request
 * open long enough for the shopper to leave or close something. Most tests run for both brands.
 */
import type {Page} from '@playwright/test'
import {expect, expectScreen, openTab, press, sendLink, shown, test} from '../journey'
import type {LaunchOptions, Sandbox} from '../launch'
import {leaveApp, stayAway, time} from '../shell/shell'
import {expectCheckout, expireToken, openCart, placeOrder, renewToken} from './checkout'
import {approvePayPal} from './payment'

type Launch = (options: LaunchOptions) => Promise<void>

const sheet = 'KXRefreshTokenLogin:Sheet'

/** Starts the app, and waits until it has renewed its token and read in the background what depends on that. */
const start = async (launch: Launch, sandbox: Sandbox, brand: 'KX' | 'ZV' = 'KX') => {
  await launch({as: 'ann@example.com', brand})
  // Puts a request into one line, such as "GET /cart-exp-svc/... 200". The patterns end with the
  // status, so a request that was refused doesn't count.
  const isAnswered = (wanted: RegExp) =>
    sandbox.requests.some(({method, path, status}) => wanted.test(`${method} ${path} ${status}`))
  await expect.poll(() => isAnswered(/^POST .*\/users\/880001 200$/)).toBe(true)
  // For the other brand the cart isn't waited for here.
  if (brand === 'KX') await expect.poll(() => isAnswered(/^GET \/cart-exp-svc\/.* 200$/)).toBe(true)
}

const expectItems = (page: Page, count: number) =>
  expect(shown(page, 'KXCartHeaderSubHeadingItem:TestID')).toHaveText(`(${count} Items)`)

/** Leaves the app until the server has rejected the token, and returns so late that Home opens. */
const returnAfterRefusal = async (page: Page, sandbox: Sandbox, path: string) => {
  await leaveApp(page)
  // Waits for the 401 itself rather than for a fixed time, so the refusal has surely happened
  // while the app was in the background.
  const rejected = () =>
    sandbox.requests.some(request => request.path.startsWith(path) && request.status === 401)
  await expect.poll(rejected).toBe(true)
  await stayAway(page, 6 * time.minute)
  await expectScreen(page, 'Home')
}

/** The first press on the tab finds the token expired, the second opens the password sheet. */
const pressCartWhenExpired = async (page: Page, sandbox: Sandbox) => {
  // The app isn't told about the expiry, it learns of it from the next refused request. That is
  // why the first press shows an empty cart instead of the sheet.
  expireToken(sandbox)
  await openTab(page, 'Cart')
  await expect(shown(page, 'PlpNoItems:Title')).toBeVisible()
  await openTab(page, 'Cart')
}

for (const brand of ['KX', 'ZV'] as const) {
  test(`${brand}: the next press after a refused cart token asks for the password`, async ({
    page,
    launch,
    sandbox,
  }) => {
    await start(launch, sandbox, brand)
    await sendLink(page, 'kxshop://product/KX10005')
    await expect(shown(page, 'addToCart:Action')).toBeVisible()
    expireToken(sandbox)
    await press(page, 'addToCart:Action')
    // The refused press just shows an alert. The second press opens the sheet, and after the
    // sign-in the product is added without another press.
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
    // The 3 items from the start and the one added after the sign-in. The press that was refused
    // must not have added another.
    await expectItems(page, 4)
  })

  test(`${brand}: the cart is read when its password sheet was closed before the answer`, async ({
    page,
    launch,
    sandbox,
  }) => {
    await start(launch, sandbox, brand)
    await pressCartWhenExpired(page, sandbox)
    const version = brand === 'KX' ? 'v3' : 'v1'
    // The login takes a second, so the sheet is closed while the answer is still on its way. The
    // brands use different versions of the login path.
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
    await start(launch, sandbox, brand)
    await openCart(page)
    await press(page, 'KXButton:PayPal')
    await approvePayPal(page)
    await expectCheckout(page)
    expireToken(sandbox)
    // The delay keeps the order open while the shopper changes the tab and leaves the app, so the
    // refusal comes in the background.
    sandbox.answer({method: 'POST', path: '/order-exp-svc/*', delay: 1000})
    await placeOrder(page)
    await openTab(page, 'Cart')
    await returnAfterRefusal(page, sandbox, '/order-exp-svc')
    await expect(page.getByTestId('Alert:Message')).toHaveText(
      'Your session has expired. Please log in to continue.',
    )
  })

  // Both buttons first send a request that needs the token, but to different services. The path
  // serves twice: with a star for the delayed answer, and as a prefix to find the refusal.
  for (const [button, method, path] of [
    ['Checkout', 'GET', '/cart-exp-svc/'],
    ['PayPal', 'POST', '/payment-exp-svc/'],
  ]) {
    test(`${brand}: the password is asked once after a press on ${button} that was left`, async ({
      page,
      launch,
      sandbox,
    }) => {
      await start(launch, sandbox, brand)
      await openCart(page)
      expireToken(sandbox)
      sandbox.answer({method, path: `${path}*`, delay: 1000})
      await press(page, `KXButton:${button}`)
      await returnAfterRefusal(page, sandbox, path)
      await openTab(page, 'Cart')
      await renewToken(page)
      await expectItems(page, 3)
      // `toBeHidden` passes at once if the sheet is gone, so the pause gives a second sheet the
      // time to appear.
      await page.waitForTimeout(500)
      await expect(page.getByTestId(sheet)).toBeHidden()
    })
  }
}

test('a link that arrives during the sign-in keeps its page', async ({page, launch, sandbox}) => {
  await start(launch, sandbox)
  await pressCartWhenExpired(page, sandbox)
  sandbox.answer({method: 'POST', path: '/profile-exp-svc/v3/users/login', delay: 1000})
  await renewToken(page)
  // The link comes while the login is still delayed. Its completion must close the sheet without
  // taking the shopper from the product to the cart.
  await sendLink(page, 'kxshop://product/KX10005')
  await expect(page.getByTestId(sheet)).toBeHidden()
  await expectScreen(page, 'ProductDetail')
  await openTab(page, 'Cart')
  await expectItems(page, 3)
})

test('a token that expires again isn’t taken from the earlier sign-in', async ({page, launch, sandbox}) => {
  await start(launch, sandbox)
  await pressCartWhenExpired(page, sandbox)
  await renewToken(page)
  await expectItems(page, 3)
  // The token that the sign-in has just brought expires as well. An app that still relied on that
  // sign-in would go on without asking.
  expireToken(sandbox)
  await press(page, 'KXButton:Checkout')
  await expect(shown(page, sheet)).toBeVisible()
  await press(page, 'KXRefreshTokenLogin:Close')
  await sendLink(page, 'kxshop://product/KX10005')
  await press(page, 'addToCart:Action')
  // Closing the sheet was no sign-in, so the next action that needs the token has to ask again.
  await expect(shown(page, sheet)).toBeVisible()
})
