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

type Case = [tab: string, link: string, screen: string]

// biome-ignore format: one line per link
const links: Record<string, Case[]> = {
  'of the app (KX)': [
    ['Home',    'kxshop://product/KX10005',               'ProductDetail'],
    ['Shop',    'kxshop://flyers',                        'AdsBooks'],
    ['Cart',    'kxshop://flyers',                        'AdsBooks'],
    ['More',    'kxshop://coupons',                       'coupons'],
    ['Cart',    'kxshop://coupons/expiring',              'coupons'],
    ['Coupons', 'kxshop://coupon/500101',                 'CouponDetailComponent'],
    ['Home',    'kxshop://coupons/pets',                  'CouponCategoryListScreen'],
    ['More',    'kxshop://occasionLanding/birthday',      'LandingOccasion'],
    ['Home',    'kxshop://message/inbox',                 'inboxMessageScreen'],
    ['Coupons', 'kxshop://shoppingList',                  'ShoppingList'],
    ['Coupons', 'kxshop://iframe',                        'iFrameScreen'],
    ['More',    'kxshop://order/5',                       'LinkingErrorScreen'],
    ['Cart',    'kxshop://home',                          'Home'],
  ],
  'of the web site (KX)': [
    ['Shop',    `${site}/product/KX10005?utm_source=mail`, 'ProductDetail'],
    ['Cart',    `${site}/store-locator`,                  'StoreFinder'],
    ['More',    `${site}/tavlo-coupon/500101`,            'CouponDetailComponent'],
    ['Shop',    `${site}/brand/waggsby`,                  'BrandedLandingScreen'],
    ['Shop',    `${site}/categories/toys-kx`,             'SubCategory'],
    ['Home',    `${site}/orderHistory?orderId=KX90001`,   'OrderStatus'],
    ['Cart',    `${site}/resetpwdredirect?code=RESET1`,   'ChangePassd'],
    ['Shop',    `${site}/about-us`,                       'Home'],
  ],
  'of both (ZV)': [
    ['AdsAndBooks', 'kxshop://product/KX10005',           'ProductDetail'],
    ['Cart',        'kxshop://flyers',                    'AdsBooks'],
    ['AdsAndBooks', `${site}/categories/toys-kx`,         'SubCategory'],
    ['More',        'kxshop://order/5',                   'Home'],
    ['AdsAndBooks', 'kxshop://coupons',                   'coupons'],
  ],
}

for (const [kind, cases] of Object.entries(links)) {
  test(`links ${kind} open their screens from any tab`, async ({page, enter}) => {
    await enter({brand: kind.includes('ZV') ? 'ZV' : 'KX'})
    for (const [tab, link, screen] of cases) {
      await test.step(`${link} in ${tab}`, async () => {
        await openTab(page, tab)
        await sendLink(page, link)
        await expectScreen(page, screen)
      })
    }
  })
}

test('a link that brings the shopper back after a while is not lost', async ({page, enter}) => {
  await enter()
  await openTab(page, 'Shop')
  await leaveApp(page)
  await sendLink(page, `${site}/resetpwdredirect?code=RESET1`)
  await expectScreen(page, 'Shop')
  await stayAway(page, 6 * time.minute)
  await expectScreen(page, 'ChangePassd')
  await leaveApp(page)
  await sendLink(page, 'kxshop://product/KX10005')
  await returnToApp(page)
  await expectScreen(page, 'ProductDetail')
})

test('a link starts the app at its screen', async ({page, enter}) => {
  await enter({device: {launchUrl: 'kxshop://product/KX10005'}})
  await expectScreen(page, 'ProductDetail')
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
  // The same link twice is one page.
  await sendLink(page, 'kxshop://product/KX10005')
  await sendLink(page, 'kxshop://product/KX10005')
  await back.click()
  await expectScreen(page, 'Shop')
  await expect(back).toBeHidden()
})

test('a page that is gone leads on to the categories', async ({page, enter}) => {
  await enter()
  await sendLink(page, 'kxshop://games')
  await shown(page, 'KXPlpSearchHeader:searchInput').click()
  await expectScreen(page, 'SearchProductListing')
  await shown(page, 'KXPlpSearchHeader:cancel').click()
  await page.getByText('Explore Product Categories').dblclick()
  await expectScreen(page, 'MainCategory')
  await openTab(page, 'Shop')
  await expectScreen(page, 'Shop')
  await openTab(page, 'Home')
  await shown(page, 'KXPlpSearchHeader:backIcon').click()
  await expectScreen(page, 'Home')
})
