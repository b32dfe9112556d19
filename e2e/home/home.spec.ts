/*
 * Follows shoppers through Home: its feed and links, late banners, the carousel, a missing
 * document, the savings card, an outdated login and occasion links. Most tests launch the app as a
 * returning shopper, act, and then check which screen is on top. Requests that matter are held
 * back or answered by the test itself. Whatever shapes the start, such as a route, a fake clock or
 * a planned answer, has to be in place before the launch.
 */
import type {Locator, Page, Route} from '@playwright/test'
import {expect, expectScreen, openTab, press, sendLink, shown, stored, test} from '../journey'
import {scrollTo, withSavings} from './home'

const ann = 'ann@example.com'
const homePath = '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fhome%2FhomeV3.json'

/**
 * Drags down 160 pixels in small moves, starting near the top of the page. The list must be at its
 * top for this to count as a pull.
 */
const pull = async (page: Page) => {
  await page.mouse.move(200, 140)
  await page.mouse.down()
  await page.mouse.move(200, 300, {steps: 6})
  await page.mouse.up()
}

test('a shopper scrolls the whole feed and follows a link of each kind', async ({page, launch}) => {
  test.setTimeout(180_000)
  await launch({as: ann})
  const feed = page.getByTestId('FlatListTestID')
  const button = (name: string) => feed.getByRole('button', {name})
  await expect(button("What's New")).toBeVisible()
  await expect(feed.getByText('Our Family Of Brands'), 'the far end waits').toHaveCount(0)

  // These follow the order of the feed, because `scrollTo` only scrolls down and would miss a
  // block further up that is no longer mounted.
  const links: [Locator, string][] = [
    [feed.getByTestId('MenuBannerComponent:MenuButtonParty'), 'LandingOccasion'],
    [feed.getByTestId('ZVStoreSelectedLinkButton:TestId'), 'StoreFinder'],
    [feed.getByTestId('hotButtonHomeComponent:TestId').getByRole('button', {name: 'Help'}), 'iFrameScreen'],
    [button('All Coupons'), 'CouponCategoryListScreen'],
    [button('View Weekly Ad'), 'AdsBooksLanding'],
    [feed.getByTestId('TopCategories:CategoryTile'), 'SubCategory'],
    [feed.getByTestId('BannerAd:Button'), 'SubCategory'],
    [feed.getByTestId('productClick:TestID'), 'ProductDetail'],
    [feed.getByTestId('OccasionBanner:OccasionBannerTestID'), 'LandingOccasion'],
    [button('Small changes at home'), 'SubCategory'],
    [feed.getByTestId('thrilling:CategoriesTileTestIDCandy'), 'ProductList'],
    [feed.getByTestId('CouponsCategories:CategoryTile:Pottersby'), 'PlpSearchResultScreen'],
  ]
  for (const [link, screen] of links) {
    await test.step(`${link} opens ${screen}`, async () => {
      await (await scrollTo(page, link)).click()
      await expectScreen(page, screen)
      await openTab(page, 'Home')
      await expectScreen(page, 'Home')
    })
  }

  // The feed is still far down after the last link, yet the search stays in view. Home is already
  // the current tab, so the next press is the second tap.
  await expect(shown(page, 'SearchContainer')).toBeInViewport()
  await openTab(page, 'Home')
  await expect(shown(page, 'Header:Title'), 'a second tap on the tab leads to the top').toBeInViewport()
  await (await scrollTo(page, feed.getByTestId('TopCategoryExploreView:MainView').nth(1))).click()
  await expectScreen(page, 'Shop')
})

test('banners that arrive late, or not at all, don’t move what is below them', async ({page, launch}) => {
  // A request waits in here, unanswered, until the test continues or fulfils it, so the test
  // decides when a banner arrives.
  const held: Route[] = []
  await page.route(/announcementsBanner/, route => void held.push(route))
  // Other banners are requested further down on the same pages.
  await page.route(/\/banners\?/, async route => {
    if (route.request().postData()?.includes('pdp-pencil-banner')) held.push(route)
    else await route.continue()
  })
  const place = (testId: string) => shown(page, testId).boundingBox()
  /** Without `banner`, the response has none. */
  const staysBelow = async (testId: string, banner?: string) => {
    // Exactly one held request means that the page is now waiting for its banner. Each call takes
    // that request out again, so the next call starts from none.
    await expect.poll(() => held.length).toBe(1)
    const before = await place(testId)
    if (banner) {
      await held.pop()?.continue()
      await expect(shown(page, banner)).toBeVisible()
    } else {
      // By now the shopper may be reaching for something on the page.
      await page.waitForTimeout(700)
      await held.pop()?.fulfill({json: {ads: []}})
      await page.waitForTimeout(300)
    }
    // Compares the whole box, so a change of size fails as well as a move.
    expect(await place(testId), `${testId} below ${banner ?? 'no banner'}`).toEqual(before)
    return before!.y
  }

  await launch({as: ann})
  await staysBelow('Header:Title', 'announcementContainerTestID')
  await page.reload()
  await staysBelow('Header:Title')

  for (const [link, testId] of [
    ['kxshop://product/KX10002', 'ProductTile:Title'],
    ['kxshop://coupon/500118', 'couponTile:Container'],
  ]) {
    await sendLink(page, link)
    await staysBelow(testId, 'BannerAdClickTestID')
    // It has no caption, so it stands in the middle of its place.
    const banner = page.getByTestId('BannerAdClickTestID').filter({visible: true}).first()
    const [ad, area] = [await banner.boundingBox(), await banner.locator('..').boundingBox()]
    // The space above the banner must be half of what is left over: an area of 100 with a banner
    // of 60 needs 20 above it.
    expect(ad!.y - area!.y).toBeCloseTo((area!.height - ad!.height) / 2)
    await openTab(page, 'Home')
    await sendLink(page, link)
    // While the page is in view, the empty place stays open, so nothing moves under the shopper's
    // finger. It may close only once another tab covers the page, and then the content has to rise
    // by more than 60 pixels.
    const before = await staysBelow(testId)
    await openTab(page, 'Shop')
    await openTab(page, 'Home')
    await expect(shown(page, testId)).toBeVisible()
    expect((await place(testId))!.y, 'the place closes below another tab').toBeLessThan(before - 60)
    // The press before returned to the page that the link had opened. This second one leads back
    // to the tab's first screen, where the next link starts.
    await openTab(page, 'Home')
  }
})

test('the banners turn only while the shopper can see them', async ({page, launch}) => {
  // The app must start with the fake clock, or its timers would run on real time and `runFor`
  // could not advance them.
  await page.clock.install()
  await launch({as: 'guest'})
  const feed = page.getByTestId('FlatListTestID')
  const pages = feed.getByTestId('carousel').locator('[role=slider]')
  const turnsInAWhile = async () => {
    // A page change that has already begun ends first.
    await page.clock.runFor(1000)
    const before = await pages.getAttribute('aria-valuenow')
    // Five seconds are enough for a turn, as the check in view proves, so an unchanged value
    // elsewhere means that the carousel has stopped.
    await page.clock.runFor(5000)
    return before !== (await pages.getAttribute('aria-valuenow'))
  }
  await expect(pages).toBeVisible()
  await openTab(page, 'Cart')
  expect(await turnsInAWhile(), 'under another tab').toBe(false)
  await openTab(page, 'Home')
  expect(await turnsInAWhile(), 'in view').toBe(true)
  await (await scrollTo(page, feed.getByText('Top Categories'))).scrollIntoViewIfNeeded()
  expect(await turnsInAWhile(), 'scrolled away').toBe(false)
})

test('without its document the home keeps search and store, and a pull brings the feed back', async ({
  page,
  launch,
  sandbox,
}) => {
  // Planned before the launch, so that the first load of the feed fails. The pull later has to get
  // the real document.
  sandbox.answer({method: 'GET', path: homePath, status: 404, body: {error: 'Not found'}})
  await launch({as: 'guest'})
  await expect(shown(page, 'storeSelectedBanner:TestID')).toBeVisible()
  await expect(page.getByTestId('hotButtonHomeComponent:TestId')).toHaveCount(0)

  await pull(page)
  await expect(shown(page, 'hotButtonHomeComponent:TestId')).toBeVisible()
  await press(page, 'KXPlpSearchHeader:searchInput')
  await expectScreen(page, 'SearchProductListing')
})

test('a savings milestone takes the feed’s place and leads to the coupons', async ({page, launch}) => {
  // These values are laid over those that mark each milestone as seen, so the `null` makes the
  // card for $60 due again.
  await launch({as: ann, storage: withSavings})
  await expect(shown(page, 'MilestoneCard:Title')).toHaveText('Keep up the clipping, Ann!')
  await press(page, 'savingsMilestoneModalHeader:OpenCouponButton')
  await expectScreen(page, 'coupons')
  // The card must not come back: after the visit to the coupons, the feed has its place again.
  await openTab(page, 'Home')
  await expect(shown(page, 'hotButtonHomeComponent:TestId')).toBeVisible()
})

test('a login of an older version ends, and asks for the password', async ({page, launch}) => {
  // `launch` waits for the tabs, which may be gone before it finds them.
  launch({as: ann, storage: {IS_ECOMM_APP_UPGRADED: false}}).catch(() => undefined)
  await expect(page.getByTestId('Screen:Login')).toBeVisible({timeout: 40_000})
  expect(await stored(page, 'userLoggedIn')).toBeNull()
})

test('a second occasion link replaces the first one’s page', async ({page, launch}) => {
  await launch({as: 'guest', brand: 'ZV'})
  await sendLink(page, 'kxshop://occasionLanding/birthday')
  await expect(page.getByText('Party Bestsellers')).toBeVisible()
  await sendLink(page, 'kxshop://occasionLanding/picnic')
  await expect(page.getByText('Picnic Bestsellers')).toBeVisible()
  // Screens below the current one stay mounted, so a page that was merely covered would still be
  // counted. Going back must therefore lead straight to Home.
  await expect(page.getByText('Party Bestsellers')).toHaveCount(0)
  await press(page, 'KXPlpSearchHeader:backIcon')
  await expectScreen(page, 'Home')
})
