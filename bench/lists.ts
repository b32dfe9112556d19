/*
 * Measures how product lists and product pages behave under use: components drawn again by one
 * tap, blank frames in a fast scroll, and memory after many visits. Each exported function opens
 * its own phone on the shared bench, signs in, drives the app and returns rows with a figure and
 * its target. `openPhone` resets the sandbox, so test data is prepared after it. The render counts
 * rest on `settle`, which returns what was rendered since its last call and starts a new count, so
 * an added or removed call changes the result.
 */
import type {Locator, Page} from '@playwright/test'
import {openTab, press, sendLink, shown} from '@/e2e/journey'
import type {Brand} from '@/e2e/launch'
import {stockAt} from '@/sandbox/services/stores'
import {type Bench, byId, fling, openPhone, type Row, settle, withText} from './phone'

export const listTile = byId('ProductTile:touchableFeedbackTestID')
const productList = (page: Page) => shown(page, 'ProductList:List')

type Visit = {brand?: Brand; isLong?: boolean}

/** Opens screens in the other tabs, which stay mounted in the background. */
const lookAround = async (page: Page) => {
  await openTab(page, 'Coupons')
  await press(page, 'CouponsCategories:AllCoupons')
  await openTab(page, 'Shop')
  for (const text of ['Pets', 'Dogs']) await withText(page, text).click()
  await page.locator(listTile).first().click()
  // Waits for the product page itself, so that it is really mounted before the tab changes.
  await page.locator(byId('Pdp:AllSectionsList')).waitFor()
  await openTab(page, 'More')
  await openTab(page, 'Home')
}

/** Opens a product list whose first page has `length` products. */
const openProducts = async (bench: Bench, length: number, {brand, isLong = false}: Visit = {}) => {
  // The order matters: sign in, let the start screen come to rest, visit other tabs if asked, and
  // only then change the search answers. The visits thus get ordinary lists, and only the list
  // under test is lengthened.
  const phone = await openPhone(bench)
  const {page} = phone
  await phone.launchSignedIn({brand})
  await settle(page)
  if (isLong) await lookAround(page)
  await settle(page)
  // Answers a search with several sandbox pages merged into one. If a page held 20 products, a
  // length of 150 would take pages 1 to 8, and `slice` would cut the last 10. The page number
  // asked for is overwritten, and the fields beside `products` come from the first page.
  await page.route('**/v1/search/products?*', async route => {
    const url = new URL(route.request().url())
    const pages: {products: unknown[]}[] = []
    while (pages.flatMap(({products}) => products).length < length) {
      url.searchParams.set('page', String(pages.length + 1))
      pages.push(await (await route.fetch({url: url.href})).json())
      // An empty page means that the sandbox has no more products. Without this check the loop
      // would never end.
      if (pages.at(-1)?.products.length === 0) throw new Error(`The sandbox lacks ${length} products`)
    }
    await route.fulfill({
      json: {...pages[0], products: pages.flatMap(({products}) => products).slice(0, length)},
    })
  })
  await sendLink(page, 'kxshop://products/shop-by-department')
  // A visible tile shows that the merged answer has arrived, so the route can be removed
  // afterwards. The filter is needed because `lookAround` leaves another list mounted in the Shop
  // tab.
  await page.locator(listTile).filter({visible: true}).first().waitFor()
  // While a route is set, every image request is passed through Playwright.
  await page.unrouteAll()
  return phone
}

/**
 * Returns the components drawn again between the click and the next quiet moment. The `settle`
 * before the click discards what scrolling to the control has rendered. `dispatchEvent` sends the
 * click straight to the element, without mouse movements that could cause renders of their own.
 */
const rendersBy = async (page: Page, control: Locator) => {
  await control.waitFor()
  await settle(page)
  await control.scrollIntoViewIfNeeded()
  await settle(page)
  await control.dispatchEvent('click')
  return settle(page)
}

const rendersInList = async (
  bench: Bench,
  length: number,
  controlIn: (list: Locator) => Locator,
  visit?: Visit,
) => {
  const {page, close} = await openProducts(bench, length, visit)
  const renders = await rendersBy(page, controlIn(productList(page)).first())
  await close()
  return renders
}

const clipButton = (list: Locator) => list.getByRole('button', {name: 'Clip Coupon', exact: true})
const emptyHeart = (list: Locator) => list.getByTestId('FavoriteButton:UnSelected')
const emptyHeartZV = (list: Locator) => list.getByRole('button', {name: 'Favorite', exact: true})

/**
 * Fills the cart through the sandbox account instead of the screens. This must come after
 * `openPhone`, which resets the sandbox, and before the sign-in, so that the app starts with the
 * full cart.
 */
const rendersInCart = async (bench: Bench, length: number) => {
  const {page, launchSignedIn, close} = await openPhone(bench)
  const {products, accounts} = bench.sandbox.state
  const items = products
    .all()
    .filter(product => product.pickup !== false && product.price && stockAt(product, '21749') === 'IN_STOCK')
    .slice(0, length)
    .map(({id}) => ({productId: id, quantity: 1}))
  accounts.patch('ann@example.com', {cart: {items}})
  await launchSignedIn()
  await openTab(page, 'Cart')
  const renders = await rendersBy(page, page.getByTestId('CountAction:AddButton').first())
  await close()
  return renders
}

/**
 * `most` is an exclusive limit: with 60, a count of 59 passes and 60 doesn't.
 */
type Action = [name: string, most: number, count: (bench: Bench, length: number) => Promise<number>]

// biome-ignore format: one line per action
const actions: Action[] = [
  ['clip',                    60,  (bench, length) => rendersInList(bench, length, clipButton)],
  ['clip after a long visit', 100, (bench, length) => rendersInList(bench, length, clipButton, {isLong: true})],
  ['heart',                   80,  (bench, length) => rendersInList(bench, length, emptyHeart)],
  ['heart in Zolvane',        80,  (bench, length) => rendersInList(bench, length, emptyHeartZV, {brand: 'ZV'})],
  ['quantity step',           160, rendersInCart],
]

/**
 * Counts each action in a short and a long list, because a tap should cost the same in both. For
 * `clip`, 40 and 40 pass, but 40 and 45 miss the target although both are under 60: the work grows
 * with the list.
 */
export const measureRenders = async (bench: Bench): Promise<Row[]> => {
  const rows: Row[] = []
  for (const [name, most, count] of actions) {
    const short = await count(bench, 15)
    const long = await count(bench, 150)
    rows.push({
      what: `components drawn again by one ${name}`,
      measured: `${short} and ${long}`,
      target: `under ${most}, the same for a list of 15 and of 150`,
      isReached: short < most && long <= short,
    })
  }
  return rows
}

export const measureScroll = async (bench: Bench): Promise<Row[]> => {
  const {page, slowDown, close} = await openProducts(bench, 300)
  await settle(page)
  // Slows the processor only now, so that loading the 300 products isn't slowed too.
  await slowDown()
  const pointsPerSecond = 4000
  const seen = await fling(page, {
    list: byId('ProductList:List'),
    tile: byId('IN_VIEW_TEST_ID'),
    pointsPerSecond,
  })
  await close()
  return [
    {
      what: `scroll through 300 products, ${pointsPerSecond} points a second`,
      measured: `${seen.blankFrames} of ${seen.frames} frames with a blank area, ${seen.tiles} tiles`,
      target: 'no blank area, at most 60 tiles',
      isReached: seen.blankFrames === 0 && seen.tiles <= 60,
    },
  ]
}

/**
 * Compares memory after 20 product pages with memory after one. The first visit already includes
 * what is loaded only once, so growth beyond it points to pages that stay in memory. With 50 MB
 * after the first, 60 MB passes and 61 MB doesn't.
 */
export const measureMemory = async (bench: Bench): Promise<Row[]> => {
  const {page, launchSignedIn, usedMB, close} = await openPhone(bench)
  await launchSignedIn()
  await sendLink(page, 'kxshop://products/snacks')
  await page.locator(listTile).first().waitFor()
  const visit = async (ids: string[]) => {
    for (const id of ids) {
      await sendLink(page, `kxshop://product/${id}`)
      // The page's last section is rendered later than the others.
      await page.getByTestId('Pdp:Section:9').waitFor({state: 'attached'})
      await shown(page, 'Screen:ProductDetail').getByRole('button', {name: /back/i}).first().click()
      // The page must have left the document before the next link is sent, otherwise pages could
      // pile up and count as memory in use.
      await page.getByTestId('Screen:ProductDetail').waitFor({state: 'detached'})
    }
    await settle(page)
    return usedMB()
  }
  // The first product sets the baseline. The next 19 bring the total to 20.
  const [one, ...others] = bench.sandbox.state.products.all().map(({id}) => id)
  const first = await visit([one])
  const last = await visit(others.slice(0, 19))
  await close()
  return [
    {
      what: 'memory after opening and closing 20 products',
      measured: `${(last / first).toFixed(2)} x (${first.toFixed(1)} and ${last.toFixed(1)} MB)`,
      target: 'at most 1.2 x that after the first',
      isReached: last <= 1.2 * first,
    },
  ]
}
