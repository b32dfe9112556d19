/*
 * Counts how many times in a row a screen has to wait for the server before its content shows, a
 * figure that doesn't depend on network speed. For each entry in `screens`, `countRounds` opens a
 * new phone, goes to the starting place and then holds the app's requests to the services. It
 * releases them in batches, and each batch is one round. An added screen needs a selector that
 * matches only once its real content is there.
 */
import type {Page, Route} from '@playwright/test'
import {openTab, press, sendLink} from '@/e2e/journey'
import {searchFor, searchInput} from '@/e2e/search/steps'
import {isChainPath} from '@/sandbox/serviceRoutes'
import {listTile} from './lists'
import {type Bench, byId, isShown, openPhone, type Row, settle, withText} from './phone'

type Screen = {
  name: string
  /** Navigates to the place where the screen is opened. */
  before?: (page: Page) => Promise<unknown>
  /**
   * Without it, the launch itself is measured: requests are held from the beginning, and `before`
   * isn't called.
   */
  open?: (page: Page) => Promise<unknown>
  /**
   * A selector for `isShown`, which wants a match that is in view and not covered, so content
   * under a loader doesn't count yet.
   */
  content: string
}

const openCoupons = (page: Page) => openTab(page, 'Coupons')
const openAllCoupons = (page: Page) => press(page, 'CouponsCategories:AllCoupons')
const openCart = (page: Page) => openTab(page, 'Cart')
const openList = (page: Page) => sendLink(page, 'kxshop://products/snacks')
/**
 * `join()` puts a comma between the two selectors, which in CSS matches either kind of tile.
 */
const couponTile = ['CouponInfo: ImageTestID', 'CouponGridTile: ImageTestID'].map(byId).join()

const screens: Screen[] = [
  {name: 'start', content: byId('HomeBanner:OnBannerPress')},
  {name: 'Shop', open: page => openTab(page, 'Shop'), content: byId('MainCategory:featured')},
  {
    name: 'category list',
    before: async page => {
      await openTab(page, 'Shop')
      await withText(page, 'Pets').click()
    },
    open: page => withText(page, 'Dogs').click(),
    content: listTile,
  },
  {
    name: 'product',
    before: openList,
    open: page => page.locator(listTile).first().click(),
    content: byId('Pdp:AllSectionsList'),
  },
  {
    name: 'search results',
    // Opening the search field belongs to the preparation, so its requests aren't counted.
    before: page => press(page, searchInput),
    open: page => searchFor(page, 'paper'),
    content: listTile,
  },
  {name: 'Coupons', open: openCoupons, content: byId('AvailableCoupon:CouponButton')},
  {name: 'all coupons', before: openCoupons, open: openAllCoupons, content: couponTile},
  {
    name: 'coupon',
    before: async page => {
      await openCoupons(page)
      await openAllCoupons(page)
    },
    open: page => page.locator(couponTile).filter({visible: true}).first().click(),
    content: byId('couponTile:Container'),
  },
  {
    name: 'weekly ad',
    before: page => sendLink(page, 'kxshop://flyers'),
    open: page =>
      page.getByRole('button', {name: 'Weekly Ad', exact: true}).filter({visible: true}).last().click(),
    content: byId('AdsAndBooksCarousel: PageTestId_PageNo_1'),
  },
  {
    name: 'list',
    before: page => sendLink(page, 'kxshop://shoppingList'),
    open: page => page.getByTestId('FavoriteListCard:ListName').filter({hasText: 'Shopping List'}).click(),
    content: listTile,
  },
  {name: 'cart', open: openCart, content: byId('CartProduct:List')},
  {
    name: 'checkout',
    before: openCart,
    open: page => press(page, 'KXButton:Checkout'),
    content: byId('KXSubTotalItemButton:SubTotal'),
  },
  {
    name: 'orders',
    before: page => openTab(page, 'More'),
    open: page => press(page, 'MoreTopTabsOrderContainer:TestID'),
    content: `${byId('Screen:OrderList')} ${byId('OrderTile:Container')}`,
  },
]

/** Android's limit of simultaneous requests to one host. */
const mostAtOnce = 5

/** Counts round trips until the content shows: responses are held, and released together once the app is idle. */
const countRounds = async (bench: Bench, {before, open, content}: Screen) => {
  const {page, launchSignedIn, close} = await openPhone(bench)
  const held: Route[] = []
  // The handler only stores the route, which leaves the request waiting. Paths that `isChainPath`
  // rejects go through as usual.
  const holdAnswers = () =>
    page.route(
      ({pathname}) => isChainPath(pathname),
      route => void held.push(route),
    )
  // Takes the oldest five and leaves the rest for later rounds. Of seven held requests, five are
  // answered in the first round, and the other two in the second, together with up to three that
  // the first answers led to.
  const release = async () => {
    const now = held.splice(0, mostAtOnce)
    await Promise.all(now.map(async route => route.fulfill({response: await route.fetch()})))
  }

  // The start screen sends its requests during the launch, so they must be held before it.
  if (!open) await holdAnswers()
  await launchSignedIn({system: 'android'})
  if (open) {
    await settle(page)
    await before?.(page)
    // Lets the requests of the preparation finish, otherwise they would be held and counted for
    // the screen.
    await settle(page)
    await holdAnswers()
    await open(page)
  }
  await settle(page)
  let rounds = 0
  // Content that shows without any answer gives 0 rounds. A screen that needs one answer to ask
  // for the next gives 2.
  while (!(await isShown(page, content))) {
    // With nothing left to release, the screen can't change any more, and the loop would go on
    // forever.
    if (held.length === 0) throw new Error(`Nothing is asked for, and ${content} doesn't show`)
    rounds += 1
    await release()
    await settle(page)
  }
  // Requests may still be held or under way when the content shows. Their errors no longer matter.
  await page.unrouteAll({behavior: 'ignoreErrors'})
  await close()
  return rounds
}

export const measureRounds = async (bench: Bench): Promise<Row[]> => {
  const rows: Row[] = []
  for (const screen of screens) {
    const rounds = await countRounds(bench, screen)
    rows.push({
      what: `round trips to content: ${screen.name}`,
      measured: String(rounds),
      target: 'at most 1',
      isReached: rounds <= 1,
    })
  }
  return rows
}
