import {expect, expectScreen, openTab, shown, test} from './shell'

type Case = [
  brand: 'KX' | 'ZV',
  isShopOpen: boolean,
  email: string | null,
  tabs: [tab: string, label: string, screen: string][],
]

const home = ['Home', 'Home', 'Home'] as [string, string, string]
const coupons = ['Coupons', 'Coupons', 'coupons'] as [string, string, string]
const more = ['More', 'More', 'Plp'] as [string, string, string]
const cart = ['Cart', 'Cart', 'Cart'] as [string, string, string]
const ann = 'ann@example.com'

// biome-ignore format: one line per bar
const cases: Case[] = [
  ['KX', true,  ann,  [home, ['Shop', 'Shop', 'Shop'],                    coupons, cart,                               more]],
  ['KX', false, ann,  [home, ['Shop', 'Explore', 'Shop'],                 coupons, ['MyAccount', 'Account', 'Account'], more]],
  ['KX', false, null, [home, ['Shop', 'Explore', 'Shop'],                 coupons, ['MyAccount', 'Sign In', 'Account'], more]],
  ['ZV', true,  null, [home, ['AdsAndBooks', 'Ads & Books', 'AdsBooks'],  coupons, cart,                               more]],
  ['ZV', false, ann,  [home, ['AdsAndBooks', 'Ads & Books', 'AdsBooks'],  coupons, ['MyAccount', 'Account', 'Account'], more]],
]

for (const [brand, isShopOpen, email, tabs] of cases) {
  const shopper = email ? 'a shopper' : 'a guest'
  test(`${shopper} opens each tab (${brand}, shop ${isShopOpen ? 'open' : 'closed'})`, async ({
    page,
    enter,
  }) => {
    await enter({brand, email, configuration: {IS_ECOMMERCE_ENABLED: String(isShopOpen)}})
    await expect(page.getByTestId(/^Tab:/)).toHaveText(tabs.map(([, label]) => label))
    for (const [tab, , screen] of [...tabs, home]) {
      await openTab(page, tab)
      await expectScreen(page, screen)
      await expect(shown(page, `Tab:${tab}`)).toHaveAttribute('aria-selected', 'true')
    }
  })
}
