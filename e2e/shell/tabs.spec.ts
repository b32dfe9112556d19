/*
 * Opens the tabs of both brands under each listed mix of shop state and shopper, and checks label,
 * screen and selection. The table of bars is the expectation: its order is the order on the
 * screen, and one test is made from each row. Two more tests cover a burst of presses and a cart
 * whose token can't be renewed.
 */
import {fill, press} from '../journey'
import {expect, expectScreen, openTab, shown, test} from './shell'

/**
 * The three names may differ, as in AdsAndBooks, Ads & Books and AdsBooks. The first goes into the
 * test id, the second is the visible text, which may follow the digits of a badge, and the third
 * is given to expectScreen.
 */
type TabRow = [tab: string, label: string, screen: string]
type Bar = [brand: 'KX' | 'ZV', isShopOpen: boolean, email: string | null, tabs: TabRow[]]

const home: TabRow = ['Home', 'Home', 'Home']
const coupons: TabRow = ['Coupons', 'Coupons', 'coupons']
const more: TabRow = ['More', 'More', 'Plp']
const cart: TabRow = ['Cart', 'Cart', 'Cart']
const ann = 'ann@example.com'

// biome-ignore format: one line per bar
const bars: Bar[] = [
  ['KX', true,  ann,  [home, ['Shop', 'Shop', 'Shop'],                    coupons, cart,                               more]],
  ['KX', false, ann,  [home, ['Shop', 'Explore', 'Shop'],                 coupons, ['MyAccount', 'Account', 'Account'], more]],
  ['KX', false, null, [home, ['Shop', 'Explore', 'Shop'],                 coupons, ['MyAccount', 'Sign In', 'Account'], more]],
  ['ZV', true,  null, [home, ['AdsAndBooks', 'Ads & Books', 'AdsBooks'],  coupons, cart,                               more]],
  ['ZV', false, ann,  [home, ['AdsAndBooks', 'Ads & Books', 'AdsBooks'],  coupons, ['MyAccount', 'Account', 'Account'], more]],
]

for (const [brand, isShopOpen, email, tabs] of bars) {
  const shopper = email ? 'a shopper' : 'a guest'
  test(`${shopper} opens each tab (${brand}, shop ${isShopOpen ? 'open' : 'closed'})`, async ({
    page,
    enter,
  }) => {
    await enter({brand, email, configuration: {IS_ECOMMERCE_ENABLED: String(isShopOpen)}})
    // The cart's badge comes a moment later.
    await expect(page.getByTestId(/^Tab:/)).toHaveText(tabs.map(([, label]) => new RegExp(`^\\d*${label}$`)))
    // Home is already open after the start, so it is added at the end to be reached from another
    // tab as well.
    for (const [tab, , screen] of [...tabs, home]) {
      await openTab(page, tab)
      await expectScreen(page, screen)
      await expect(shown(page, `Tab:${tab}`)).toHaveAttribute('aria-selected', 'true')
    }
  })
}

test('the last of many quick presses decides', async ({page, enter}) => {
  await enter()
  for (const [tab, screen] of [
    ['More', 'Plp'],
    ['Cart', 'Cart'],
  ]) {
    // The clicks run in one loop inside the page, with none of the waiting that Playwright does
    // before each click. The last two go to the same tab, so the first round ends Home, More, More
    // and must show Plp.
    await page.evaluate(
      names => {
        for (const name of names) document.querySelector<HTMLElement>(`[data-testid="Tab:${name}"]`)?.click()
      },
      ['Cart', 'Coupons', 'Shop', 'Cart', 'Home', tab, tab],
    )
    await expectScreen(page, screen)
  }
})

test('a shopper whose cart token is gone logs in on the way to the cart', async ({page, enter, sandbox}) => {
  const refresh = '/profile-exp-svc/v3/users/refresh-token'
  sandbox.answer({method: 'PUT', path: refresh, status: 401, body: {errors: [{message: 'Expired'}]}})
  await enter()
  // The refused renewal has to be over before the cart is opened, as the test is about a token
  // already gone.
  await expect
    .poll(() => sandbox.requests.some(({path, status}) => path === refresh && status === 401))
    .toBe(true)
  await openTab(page, 'Cart')
  await fill(page, 'KXSecureTextInput:InputText', 'Kovex2026!')
  await press(page, 'KXRefreshTokenLogin:LoginButton')
  await expectScreen(page, 'Cart')
})
