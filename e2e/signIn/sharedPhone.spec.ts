/*
 * Checks that nothing of one shopper, Ann, stays on a phone that another shopper takes over. Each
 * entry of roads is one way to hand the phone over and becomes one test: Ann fills the app with
 * her data, the road runs, the tabs are opened one by one, and then the screens and the request
 * log are searched for her traces. Every road empties the request log on its way, so that Ann's
 * own earlier requests don't count. A separate test signs out in one browser tab and expects the
 * other to follow.
 */
import type {Page} from '@playwright/test'
import {hashEmail} from '@/sandbox/accounts'
import {openCheckout} from '../checkout/checkout'
import {addCard} from '../checkout/payment'
import {expect, expectScreen, openTab, press, sendLink, shown, stored} from '../journey'
import {type Sandbox, storePrefix} from '../launch'
import {orderLink} from '../orders/orders'
import {searchFor, searchInput} from '../search/steps'
import {logIn, loginPath, newPassword, skipStores, test, typePassword} from './signIn'

const bob = {email: 'bob@example.com', password: 'Kovex2026!'}
const annsOrder = 'KX90004'
const annsProduct = 'KX11402'

/** Leaves Ann's data everywhere: ends on an order with her name and address, after she has added a card. */
const useEverything = async (page: Page) => {
  await sendLink(page, `kxshop://product/${annsProduct}`)
  await expectScreen(page, 'ProductDetail')
  // Waits until the visit has been stored. Leaving the product earlier could mean that there is
  // nothing to clean up, and the test would prove less.
  await expect.poll(() => stored(page, 'RECENTLY_VIEWED_PRODUCTS')).toContain(annsProduct)
  await openTab(page, 'Home')
  await press(page, searchInput)
  await searchFor(page, 'teapot for Ann')
  await openTab(page, 'Coupons')
  await expect(page.getByText('Clipped (5)')).toBeVisible()
  await sendLink(page, 'kxshop://shoppingList')
  await expect(page.getByText('Camping').last()).toBeVisible()
  await openCheckout(page)
  await addCard(page)
  await sendLink(page, orderLink(annsOrder))
  await expect(shown(page, 'Screen:OrderStatus')).toContainText('Ann')
}

const signOut = async (page: Page) => {
  await openTab(page, 'More')
  await press(page, 'MoreTopTabsProfileContainer:TestID')
  await press(page, 'ProfileView:SignOutButtonTestId')
}

const continueAsGuest = async (page: Page) => {
  await page.getByRole('button', {name: 'Continue as Guest'}).click()
  await press(page, 'KXAlert:CancelBtnClick')
}

type Road = (page: Page, sandbox: Sandbox) => Promise<void>

/** From Ann's last screen to Home with another shopper. The request log starts with that shopper. */
const roads: Record<string, Road> = {
  'Bob logs in over her session': async (page, sandbox) => {
    await sendLink(page, 'kxshop://login')
    sandbox.forgetRequests()
    await logIn(page, bob)
    await expect(page.getByText('Hi Bob')).toBeVisible()
  },

  'Bob leaves the login before it is answered': async (page, sandbox) => {
    await sendLink(page, 'kxshop://login')
    // The delay of 1000 ms keeps the login unanswered while Bob goes back, so he is on Ann's order
    // again when the answer arrives. It must still turn the app into his.
    sandbox.answer({method: 'POST', path: loginPath.KX, delay: 1000})
    await logIn(page, bob)
    await press(page, 'KxAppHeader:BackIcon')
    await expectScreen(page, 'OrderStatus')
    sandbox.forgetRequests()
    await expect(page.getByText('Hi Bob')).toBeVisible()
  },

  'Bob logs in after her password was reset': async (page, sandbox) => {
    await sendLink(page, 'kxshop://users/RESET1')
    await typePassword(page, newPassword)
    await press(page, 'ChangePassword:PasswordButton')
    await press(page, 'ChangePasswordConfirm:ReturnToLogin')
    sandbox.forgetRequests()
    await logIn(page, bob)
    await expect(page.getByText('Hi Bob')).toBeVisible()
  },

  'she signs out while the ciphers do not arrive': async (page, sandbox) => {
    // A handler that neither fulfils, continues nor aborts the request leaves it pending, so the
    // script stays on its way for the rest of the test.
    await page.route(/\/ciphers-\w+\.js/, () => undefined)
    // The page never finishes loading.
    await page.reload({waitUntil: 'commit'})
    await signOut(page)
    sandbox.forgetRequests()
    // Polls because the press on the sign-out button can return before the entries are removed.
    await expect.poll(() => secrets(page)).toEqual([])
    await continueAsGuest(page)
    await expectScreen(page, 'Home')
  },

  'the app is installed anew, and the keychain has outlived it': async (page, sandbox) => {
    // The callback runs in the browser and can't see variables of the test, so the prefix is
    // passed as an argument. Object.keys returns a finished list, so removing entries in the loop
    // skips none.
    await page.evaluate(prefix => {
      const keys = Object.keys(window.localStorage).filter(key => key.startsWith(prefix))
      for (const key of keys) window.localStorage.removeItem(key)
    }, storePrefix(page))
    // Proves that the removal above spared the one secure entry. Without it this road would be an
    // ordinary first start.
    expect(await secrets(page)).toHaveLength(1)
    sandbox.forgetRequests()
    await page.reload()
    await continueAsGuest(page)
    await press(page, 'EnableMyLocation:HandleShareMyLocation')
    await skipStores(page)
    await press(page, 'EnableNotification:NotNow')
    await expectScreen(page, 'Home')
  },
}

const secrets = (page: Page) =>
  page.evaluate(() => Object.keys(window.localStorage).filter(key => key.includes('secure')))

const expectNothingOfAnn = async (page: Page, sandbox: Sandbox) => {
  // Includes the hidden screens.
  await expect(page.getByText(/\bAnn\b|ann@example|Maple|\*1111|teapot|Camping|Wildflower/)).toHaveCount(0)
  // The whole text must match, so a count next to the label would fail the test too.
  await expect(page.getByTestId('Tab:Cart')).toHaveText('Cart')
  const ann = sandbox.state.accounts.byEmail('ann@example.com')!
  // Undefined values are dropped because includes would turn them into the word "undefined" and
  // search for that.
  const traces = [
    ...[ann.cid, ann.ciamId, ann.token, ann.storeLocatorToken, ann.shopperToken, ann.phoneNumber],
    ...[ann.email, hashEmail(ann.email), annsProduct, 'teapot'],
  ].filter(text => text !== undefined)
  // As JSON, a request can be searched in one go, whether the trace is in its path, query, headers
  // or body.
  const sent = sandbox.requests.map(({status: _, ...request}) => JSON.stringify(request))
  expect(sent.filter(text => traces.some(trace => text.includes(trace)))).toEqual([])
}

test('a sign-out in one browser tab reaches the other', async ({page, launch}) => {
  await launch({as: 'ann@example.com'})
  await sendLink(page, orderLink(annsOrder))
  await expect(shown(page, 'Screen:OrderStatus')).toContainText('Ann')
  // A page of the same context shares the local storage with the first one, as two tabs of a
  // browser do.
  const otherTab = await page.context().newPage()
  await otherTab.goto(page.url())
  await signOut(otherTab)
  await expect(shown(page, 'Onboarding:LoginBtn')).toBeVisible()
})

for (const [road, takePhone] of Object.entries(roads)) {
  test(`nothing of Ann’s is left when ${road}`, async ({page, sandbox, launch}) => {
    // Triples the timeout: the five tabs alone wait 5 × 1200 ms, which is 6 seconds.
    test.slow()
    await launch({as: 'ann@example.com'})
    await useEverything(page)
    await takePhone(page, sandbox)
    for (const tab of ['Shop', 'Coupons', 'Cart', 'More', 'Home']) {
      await openTab(page, tab)
      await expect(shown(page, `Tab:${tab}`)).toHaveAttribute('aria-selected', 'true')
      // Some screens send requests a second later.
      await page.waitForTimeout(1200)
    }
    await expectNothingOfAnn(page, sandbox)
    await sendLink(page, orderLink(annsOrder))
    await expect(page.getByText(/\bAnn\b|ann@example/)).toHaveCount(0)
  })
}
