/*
 * Drives the checkout in a browser against a sandbox server, and checks what the shopper sees and
 * how many orders the server holds after Place Order. Each row of `outcomes` describes a
 * disturbance as steps, which a shared test body runs at fixed points: during the approval, before
 * the double press and after the request. The steps plan a server answer, intercept a single
 * request, change the server's state or act as the shopper. The order count at the end shows
 * whether a retry has placed the same order twice.
 */
import type {Page, Request} from '@playwright/test'
import {expect, expectScreen, loseAnswer, openTab, press, sendLink, shown, test} from '../journey'
import type {Sandbox} from '../launch'
import {stayAway, time} from '../shell/shell'
import {countOrders, expectCheckout, expireToken, openCart, placeOrder, renewToken} from './checkout'
import {approvePayPal} from './payment'

const ORDERS = '/order-exp-svc/v1/orders/'

const approveInCart = async (page: Page) => {
  await press(page, 'KXButton:PayPal')
  await approvePayPal(page)
  await expectCheckout(page)
}

/**
 * Looks up the cart's id at each call, so a step has to call it while the account still has the
 * cart, before the order is placed.
 */
const orderPath = (sandbox: Sandbox) =>
  `${ORDERS}${sandbox.state.accounts.byEmail('ann@example.com')?.cart.cartId}`

/**
 * The check for one item holds only if the cart was empty before. In `orderAnew` it therefore also
 * shows that the first order has emptied the cart.
 */
const addToCart = async (page: Page) => {
  await sendLink(page, 'kxshop://product/KX10005')
  await page.getByTestId('addToCart:Action').first().click()
  await press(page, 'PDPAddToCartModalAddToCartBtn:TestID')
  await expect(shown(page, 'KXCartHeaderSubHeadingItem:TestID')).toHaveText('(1 Items)')
}

test('a shopper goes from a product to the confirmation', async ({page, launch, sandbox}) => {
  await launch({as: 'bob@example.com'})
  await addToCart(page)
  await approveInCart(page)
  await placeOrder(page)
  await expectScreen(page, 'orderConfirmation')
  await expect(shown(page, 'Tab:Cart')).toHaveText('Cart')
  expect(countOrders(sandbox)).toBe(1)
})

type Step = (page: Page, sandbox: Sandbox) => unknown

/**
 * The test runs `approving`, `prepare` and `steps` in this order, and compares the other fields
 * with the page and the server at the end.
 */
type Outcome = {
  /** Runs while PayPal's approval page is open. */
  approving?: Step
  /** Runs before Place Order is pressed. */
  prepare?: Step
  /** Runs after the order request has been sent. */
  steps?: Step
  /** The number of orders on the server in the end. */
  orders: number
  screen: string
  /** All messages that are visible in the end. */
  reads: string[]
  /**
   * The text in front of the tab's label: '3' expects "3Cart", and '' expects plain "Cart".
   */
  badge: string
}

/**
 * `planned` is spread last, so it could also replace the method or the path.
 */
const answer =
  (planned: object): Step =>
  (_, sandbox) =>
    sandbox.answer({method: 'POST', path: `${ORDERS}*`, ...planned})

/** The server accepts the order, but the app gets a proxy's timeout as the response. */
const giveUpOnWay: Step = (page, sandbox) =>
  page.route(
    `**${orderPath(sandbox)}*`,
    async route => {
      // Sends the order on to the server and drops the real response, so the order exists although
      // the app reads a 504.
      await route.fetch()
      await route.fulfill({status: 504, body: 'Gateway Timeout'})
    },
    {times: 1},
  )

const loseOrderAnswer: Step = (page, sandbox) => loseAnswer(page, orderPath(sandbox))
/**
 * Aborts the request before it reaches the server. With `times: 1` the next try goes through.
 */
const loseRequest: Step = page => page.route(`**${ORDERS}*`, route => route.abort(), {times: 1})
/**
 * The delay of one second leaves time for `tapHome`, so that the failure arrives after the shopper
 * has left the checkout.
 */
const loseRequestLate: Step = page =>
  page.route(`**${ORDERS}*`, route => setTimeout(() => route.abort(), 1000), {times: 1})

const orderAgain: Step = async page => {
  // The first try has to end before the second press, and the loader may stay until the app gives
  // up waiting.
  await expect(page.getByTestId('CheckoutComponent:Loader')).toBeHidden({timeout: 15_000})
  await placeOrder(page)
}

/** Orders again after the first order has reached the server, which is after the app's timeout. */
const orderAgainAfterLanding: Step = async (page, sandbox) => {
  await expect.poll(() => countOrders(sandbox), {timeout: 20_000}).toBe(1)
  await orderAgain(page, sandbox)
}

/** As if the shopper had changed the cart on another device. */
const changeCart: Step = (_, sandbox) =>
  sandbox.patch('carts', {'ann@example.com': {items: [{productId: 'KX10001', quantity: 5}]}})

const tapCart: Step = page => openTab(page, 'Cart')
const tapHome: Step = page => openTab(page, 'Home')

/**
 * Set by the route in `holdBack` and read by `land`, so an order must have been held back before
 * `land` runs.
 */
let heldBack: Request
/** The order reaches the server only with `land`. */
const holdBack: Step = page =>
  page.route(
    `**${ORDERS}*`,
    route => {
      // The route is neither continued nor aborted, so the request stays pending and the server
      // sees nothing of it.
      heldBack = route.request()
    },
    {times: 1},
  )
/**
 * Sends a new request with the URL, method, headers and body of the held one. It doesn't depend on
 * the page's own pending request, so it works after a reload too.
 */
const land = (page: Page) => page.request.fetch(heldBack)

const restart: Step = async page => {
  // The reload discards the pending request, so the app gets no answer to the order that lands
  // next.
  await page.reload()
  await land(page)
  await openTab(page, 'Cart')
}

const restartAndOrderAgain: Step = async page => {
  await page.reload()
  await openCart(page)
  await approveInCart(page)
  // The first order lands between the new approval and the new press. The server must still end
  // with one order, not two.
  await land(page)
  await placeOrder(page)
}

const orderAnew: Step = async page => {
  // Waits for the message about the first order, which comes with the slow answer, and closes it
  // before shopping on.
  await press(page, 'Alert:Button-0')
  await addToCart(page)
  await approveInCart(page)
  await placeOrder(page)
}

const signInAndOrderAgain: Step = async page => {
  await expectScreen(page, 'Cart')
  await renewToken(page)
  await expect(shown(page, 'KXRefreshTokenLogin:Sheet')).toBeHidden()
  // The 401 left no order behind, so PayPal has to be approved again, and the order placed again,
  // once the sign-in sheet is gone.
  await approveInCart(page)
  await placeOrder(page)
}

/** The order has reached the server, but the app learns neither that nor that the cart is gone. */
const loseAllAnswers: Step = (page, sandbox) =>
  page.route(
    `**${orderPath(sandbox)}*`,
    async route => {
      // The order lands first, then the next cart request is set to fail, and only then does the
      // app see the broken connection. If the abort came first, the app could read the cart before
      // that second route exists.
      await route.fetch()
      // Not earlier, because the app may still be reading the cart for another reason.
      await page.route('**/cart-exp-svc/**', cart => cart.abort(), {times: 1})
      await route.abort('connectionreset')
    },
    {times: 1},
  )

const orderAgainExpired: Step = async (page, sandbox) => {
  // If the token expired earlier, the first order could be refused as well, and there would be no
  // lost answer to recover from.
  await expect.poll(() => countOrders(sandbox)).toBe(1)
  expireToken(sandbox)
  await orderAgain(page, sandbox)
  await renewToken(page)
}

const confirmed = {screen: 'orderConfirmation', reads: ['Thank you for Your Order!'], badge: ''}
const listed = {screen: 'OrderList', reads: [], badge: ''}
const told = {reads: ['Your order was placed'], badge: ''}
/**
 * Rows that spread this and then set `screen` or `badge` override it, because the later value
 * wins: `...kept, badge: '5'` expects 5 instead of 3.
 */
const kept = {screen: 'Checkout', orders: 0, badge: '3'}
const slow = answer({delay: 2000})

// biome-ignore format: one line per outcome
const outcomes: Record<string, Outcome> = {
  'a slow answer':                     {prepare: answer({delay: 500}), orders: 1, ...confirmed},
  'a refusal':                         {prepare: answer({status: 402, body: {errors: [{message: 'No'}]}}), reads: ['Please review payment details and try again.'], ...kept},
  'an expired session':                {prepare: answer({status: 401}), steps: signInAndOrderAgain, orders: 1, ...confirmed},
  'a session that expires after a lost answer': {prepare: loseAllAnswers, steps: orderAgainExpired, orders: 1, ...listed},
  'a server in trouble':               {prepare: answer({status: 504}), reads: ['Please review payment details and try again.', 'An error occurred. Please try again later.'], ...kept},
  'a lost request':                    {prepare: loseRequest, reads: ['Network Error.'], ...kept},
  'a lost request and another try':    {prepare: loseRequest, steps: orderAgain, orders: 1, ...confirmed},
  'a lost answer':                     {prepare: loseOrderAnswer, orders: 1, ...listed},
  'an answer that a proxy gave up on': {prepare: giveUpOnWay, orders: 1, ...listed},
  'an order that lands too late':      {prepare: answer({delay: 13_000}), steps: orderAgainAfterLanding, orders: 1, ...listed},
  'a look at the cart meanwhile':      {prepare: slow, steps: tapCart, screen: 'Cart', orders: 1, ...told},
  'a return to Home meanwhile':        {prepare: slow, steps: page => stayAway(page, 6 * time.minute), screen: 'Home', orders: 1, ...told},
  'a refusal after a step to Home':    {prepare: answer({status: 402, body: {errors: [{message: 'No'}]}, delay: 1000}), steps: tapHome, reads: ['Update your payment information to continue.'], ...kept, screen: 'Home'},
  'a server error after such a step':  {prepare: answer({status: 500, delay: 1000}), steps: tapHome, reads: ['An error occurred. Please try again later.'], ...kept, screen: 'Home'},
  'a request lost after such a step':  {prepare: loseRequestLate, steps: tapHome, reads: ['Please try again.'], ...kept, screen: 'Home'},
  'a restart':                         {prepare: holdBack, steps: restart, orders: 1, ...listed},
  'a restart and another try':         {prepare: holdBack, steps: restartAndOrderAgain, orders: 1, ...listed},
  'a cart that has changed elsewhere': {prepare: changeCart, reads: ['Payment Information Needed'], ...kept, badge: '5'},
  'a cart that changes meanwhile':     {approving: changeCart, reads: ['Payment Information Needed'], ...kept, badge: '5'},
  'a next order after that':           {prepare: slow, steps: async (page, sandbox) => { await tapCart(page, sandbox); await orderAnew(page, sandbox) }, orders: 2, ...confirmed},
}

const messages = /^(KXError:ErrorMessageTitle|KXOrderConfirmation:SuccessMessage|Alert:Message)$/

for (const brand of ['KX', 'ZV'] as const) {
  for (const [name, {approving, prepare, steps, orders, screen, reads, badge}] of Object.entries(outcomes)) {
    test(`${brand}: a double press with ${name} is told`, async ({page, launch, sandbox}) => {
      await launch({as: 'ann@example.com', brand})
      await openCart(page)
      await press(page, 'KXButton:PayPal')
      await approving?.(page, sandbox)
      await approvePayPal(page)
      await expectCheckout(page)
      await prepare?.(page, sandbox)
      const sent: string[] = []
      page.on('request', request => {
        if (request.method() === 'POST' && request.url().includes(ORDERS)) sent.push(request.url())
      })
      // Both clicks run in one browser task, so the second comes before any response or repaint.
      // Two Playwright clicks would leave the page time in between.
      await shown(page, 'KXSubTotalItemButton:Button').evaluate((element: HTMLElement) => {
        element.click()
        element.click()
      })
      // Keeps the steps from starting before the request is out. A cart changed during the
      // approval leads to no request at all, while one changed after it still sends one, which
      // must not become an order.
      await expect.poll(() => sent.length).toBe(approving ? 0 : 1)
      await steps?.(page, sandbox)

      await expectScreen(page, screen)
      if (screen === 'OrderList') await expect(page.getByText(new RegExp(`^${brand}950001 •`))).toBeVisible()
      // A list has to match in number and order, so an extra message fails the test, and []
      // expects none.
      await expect(page.getByTestId(messages).filter({visible: true})).toHaveText(reads)
      await expect(shown(page, 'Tab:Cart')).toHaveText(`${badge}Cart`)
      expect(countOrders(sandbox)).toBe(orders)
    })
  }
}
