/*
 * Opens links into the app from many starting points and checks the screen reached, its text and
 * the way back. A table drives the bulk of it, with one test for each group of links; separate
 * tests cover links that arrive while the app is away, that start it, or that follow one another.
 * The steps for leaving and returning come from the shell helpers, which let minutes pass without
 * a real wait.
 */
import {
  backArrow,
  expect,
  expectScreen,
  leaveApp,
  openTab,
  returnToApp,
  sendLink,
  shown,
  stayAway,
  test,
  time,
} from './shell'

const site = 'https://www.kovex.example'

/**
 * The tab is where the shopper stands when the link arrives. Without a text, only the screen
 * itself is checked.
 */
type Case = [tab: string, link: string, screen: string, text?: string]

// biome-ignore format: one line per link
const links: Record<string, Case[]> = {
  'of the app to offers (KX)': [
    ['Shop',        'kxshop://flyers',                         'AdsBooks',                 'Party Book'],
    ['Cart',        'kxshop://flyers',                         'AdsBooks',                 'Party Book'],
    ['More',        'kxshop://coupons',                        'coupons',                  'Your Digital ID'],
    ['Cart',        'kxshop://coupons/expiring',               'coupons',                  'Your Digital ID'],
    ['Coupons',     'kxshop://coupon/500101',                  'CouponDetailComponent',    'Plumefold'],
    ['Home',        'kxshop://coupons/pets',                   'CouponCategoryListScreen', 'Waggsby'],
    ['More',        'kxshop://occasionLanding/birthday',       'LandingOccasion',          'Make a wish'],
    ['Home',        'kxshop://product/KX10005',                'ProductDetail',            'SKU: 10005'],
    ['Cart',        'kxshop://products/candy',                 'ProductList',              'Chocolate & Candy'],
    ['Cart',        'kxshop://brands/Waggsby',                 'PlpSearchResultScreen',    'Relevance'],
  ],
  'of the app to other pages (KX)': [
    ['Home',        'kxshop://message/inbox',                  'inboxMessageScreen'],
    ['Cart',        'kxshop://store',                          'StoreFinder',              'Store #1749'],
    ['Coupons',     'kxshop://shoppingList',                   'ShoppingList',             'Camping'],
    ['Cart',        'kxshop://account',                        'Account',                  'Hello, Ann'],
    ['Coupons',     'kxshop://iframe',                         'iFrameScreen'],
    ['More',        'kxshop://order/5',                        'LinkingErrorScreen',       'Page Not Found'],
    ['Cart',        'kxshop://home',                           'Home',                     'Hi Ann'],
  ],
  'of the web site (KX)': [
    ['Shop',        `${site}/product/KX10005?utm_source=mail`, 'ProductDetail',            'SKU: 10005'],
    ['Cart',        `${site}/store-locator`,                   'StoreFinder',              'Store #1749'],
    ['More',        `${site}/tavlo-coupon/500101`,             'CouponDetailComponent',    'Plumefold'],
    ['Shop',        `${site}/brand/waggsby`,                   'BrandedLandingScreen',     'Potato Chips'],
    ['Shop',        `${site}/categories/toys-kx`,              'SubCategory',              'Games & Puzzles'],
    ['Home',        `${site}/orderHistory?orderId=KX90004`,    'OrderStatus',              'Your order has shipped'],
    ['Cart',        `${site}/resetpwdredirect?code=RESET1`,    'ChangePassd',              'Password'],
    ['Shop',        `${site}/about-us`,                        'Home',                     'Hi Ann'],
  ],
  'of both (ZV)': [
    ['AdsAndBooks', 'kxshop://product/KX10005',                'ProductDetail',            'Potato Chips'],
    ['Cart',        `${site}/weekly-ads`,                      'AdsBooks',                 'Party Book'],
    ['AdsAndBooks', `${site}/categories/toys-kx`,              'SubCategory',              'Games & Puzzles'],
    ['More',        'kxshop://order/5',                        'Home',                     'Hi Ann'],
    ['AdsAndBooks', 'kxshop://coupons',                        'coupons',                  'Your Digital ID'],
  ],
}

for (const [kind, cases] of Object.entries(links)) {
  test(`links ${kind} open their screens from any tab`, async ({page, launch}) => {
    // The inbox link stops at the More tab unless the device knows of unread messages.
    const storage = {MESSAGE_UNREAD_COUNT: {value: 3}}
    // The brand is read from the group's name, so a new group for ZV must have those letters in
    // its key.
    await launch({as: 'ann@example.com', brand: kind.includes('ZV') ? 'ZV' : 'KX', storage})
    for (const [tab, link, screen, text] of cases) {
      // A named step tells which link of the group failed, and from which tab.
      await test.step(`${link} in ${tab}`, async () => {
        await openTab(page, tab)
        await sendLink(page, link)
        await expectScreen(page, screen)
        // The text is sought within the expected screen, so a match in another tab's screen does
        // not count.
        if (text) await expect(shown(page, `Screen:${screen}`)).toContainText(text)
      })
    }
  })
}

test('a link that brings the shopper back after a while is not lost', async ({page, enter}) => {
  await enter()
  await openTab(page, 'Shop')
  await leaveApp(page)
  await sendLink(page, `${site}/resetpwdredirect?code=RESET1`)
  // While the app is away the link must wait, and the old screen stays.
  await expectScreen(page, 'Shop')
  await stayAway(page, 6 * time.minute)
  // The link must survive even six minutes away. The second round does the same for a short
  // absence.
  await expectScreen(page, 'ChangePassd')
  await leaveApp(page)
  await sendLink(page, 'kxshop://product/KX10005')
  await returnToApp(page)
  await expectScreen(page, 'ProductDetail')
})

test('a link starts the app at its screen', async ({page, enter}) => {
  await enter({device: {launchUrl: 'kxshop://product/KX10005'}})
  await expectScreen(page, 'ProductDetail')
  // Nothing was open before the link, yet the way back must end at Home and not leave the shopper
  // stuck.
  await backArrow(page).click()
  await expectScreen(page, 'Home')
})

test('the way back from a link leads through what was open', async ({page, enter}) => {
  await enter()
  await openTab(page, 'Shop')
  await sendLink(page, 'kxshop://product/KX10005')
  await expectScreen(page, 'ProductDetail')
  await sendLink(page, 'kxshop://coupon/500101')
  await expectScreen(page, 'CouponDetailComponent')
  const back = backArrow(page)
  await back.click()
  await expectScreen(page, 'ProductDetail')
  // Opening the same link twice adds only one screen.
  await sendLink(page, 'kxshop://product/KX10005')
  await sendLink(page, 'kxshop://product/KX10005')
  // The product was open already, so a single step back must reach Shop, with no copy of the
  // product in between.
  await back.click()
  await expectScreen(page, 'Shop')
  // Shop is the first screen of its tab, so no arrow may remain.
  await expect(back).toBeHidden()
})

test('a page that is gone leads on to the categories', async ({page, enter}) => {
  await enter()
  await sendLink(page, 'kxshop://games')
  await shown(page, 'KXPlpSearchHeader:searchInput').click()
  await expectScreen(page, 'SearchProductListing')
  await shown(page, 'KXPlpSearchHeader:cancel').click()
  // The double click must open the categories only once; the single step back at the end would
  // otherwise not reach Home.
  await page.getByText('Explore Product Categories').dblclick()
  await expectScreen(page, 'MainCategory')
  // The categories were opened in the Home tab, so Shop must still show its own first screen.
  await openTab(page, 'Shop')
  await expectScreen(page, 'Shop')
  await openTab(page, 'Home')
  await shown(page, 'KXPlpSearchHeader:backIcon').click()
  await expectScreen(page, 'Home')
})
