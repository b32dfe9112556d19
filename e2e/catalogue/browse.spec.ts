/*
 * Tests product lists in the browser: filtering, sorting, loading further pages, returning from a
 * product and reusing tiles while scrolling. The helpers on top read the list's state from the
 * page, and `searches` reads from the sandbox what was asked of the server. Comparing the two
 * shows whether the list kept its products or fetched them again. `loadMore` builds on
 * `scrollToEnd`, as the button sits at the end of a list whose length keeps changing.
 */
import type {Page} from '@playwright/test'
import type {ProductRecord} from '@/sandbox/services/productRecord'
import {expect, expectScreen, openTab, press, sendLink, shown, test} from '../journey'
import type {Sandbox} from '../launch'

const SEARCH = '/search-exp-svc/v1/search/products'

const searches = (sandbox: Sandbox) =>
  sandbox.requests.filter(({path}) => path === SEARCH).map(({query}) => new URLSearchParams(query))
const tiles = (page: Page) =>
  page.getByTestId(/^ProductTile:touchableFeedbackTestID:/).filter({visible: true})
const scrollTop = (page: Page) => shown(page, 'ProductList:List').evaluate(list => list.scrollTop)
/**
 * Takes the last match in document order, since the same text may also be visible further up, such
 * as in a heading or on another screen.
 */
const tap = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).filter({visible: true}).last().click()

/** The heights of rows are only known once they are rendered, so reaching the end takes several steps. */
const scrollToEnd = (page: Page) =>
  expect
    .poll(
      () =>
        shown(page, 'ProductList:List').evaluate(async list => {
          // Suppose the list is 5000 px high and shows 700, so this scrolls to 4300. If newly
          // rendered rows then make it 5600 px high, 5600 - 4300 - 700 leaves 600, and the poll
          // scrolls again.
          list.scrollTop = list.scrollHeight
          // Two frames give the list time to react to the scroll and render rows before its height
          // is read again.
          await new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done)))
          // Tolerates a remainder below 2 px, because `scrollTop` can be fractional while the two
          // heights are rounded.
          const isAtEnd = list.scrollHeight - list.scrollTop - list.clientHeight < 2
          return isAtEnd && list.querySelector('[data-testid="LoadMore:Text"]') !== null
        }),
      {intervals: [50], timeout: 30_000},
    )
    .toBe(true)

const loadMore = async (page: Page) => {
  await scrollToEnd(page)
  // The footer's text changes with the number of products shown. Waiting for another text makes
  // sure that the new page has arrived before the caller scrolls on or counts requests.
  const before = await shown(page, 'LoadMore:Text').innerText()
  await press(page, 'LoadMore:Button')
  await expect(shown(page, 'LoadMore:Text')).not.toHaveText(before)
}

test('from the shop through a filter, a sort and three pages to a product and back', async ({
  page,
  launch,
  sandbox,
}) => {
  await launch({as: 'ann@example.com'})
  await openTab(page, 'Shop')
  await tap(page, 'Food & Drinks')
  await tap(page, 'All Food & Drinks Products')
  await expect(tiles(page).first()).toBeVisible()

  await press(page, 'FilterAndSorting:FilterButton')
  await tap(page, 'Average Rating And Up')
  await page.getByRole('radio', {name: '1 star'}).click()
  await expect(page.getByRole('radio', {name: '1 star'})).toHaveAttribute('aria-busy', 'false')
  await press(page, 'ProductFilter:Button')
  await press(page, 'FilterAndSorting:SortButton')
  await press(page, 'SortOptions:Name: A to Z')
  await press(page, 'SortModal:ShowResultsButton')

  await loadMore(page)
  await loadMore(page)
  await scrollToEnd(page)
  await expect(shown(page, 'FilterAndSorting:SortButton')).toBeInViewport()
  // The last three searches must be the three pages of one list, with sort and filter kept
  // throughout. Earlier searches, made before the sort was chosen, are cut off by `slice(-3)`.
  expect(
    searches(sandbox)
      .slice(-3)
      .map(query => ['page', 'sortBy', 'dimension'].map(name => query.get(name))),
  ).toEqual(['1', '2', '3'].map(number => [number, 'TITLE_A_TO_Z', '1200+rating.1']))

  const footer = await shown(page, 'LoadMore:Text').innerText()
  // Passes over tiles that start less than 150 px below the top of the window, and takes the first
  // one after them.
  const ids = await tiles(page).evaluateAll(all =>
    all.filter(tile => tile.getBoundingClientRect().top > 150).map(tile => tile.getAttribute('data-testid')),
  )
  const tile = shown(page, ids[0]!)
  await tile.scrollIntoViewIfNeeded()
  // Read after the scrolling and before the click, so these are the values that the shopper leaves
  // behind and has to find again.
  const [place, box, asked] = [await scrollTop(page), await tile.boundingBox(), searches(sandbox).length]
  await tile.click()
  await expectScreen(page, 'ProductDetail')
  await page.getByRole('button', {name: /back/i}).filter({visible: true}).last().click()

  await expectScreen(page, 'ProductList')
  // Polls because the screen may still be moving back into place. The exact box also catches a
  // list that has the right scroll position but different row heights.
  await expect.poll(() => tile.boundingBox()).toEqual(box)
  expect(await scrollTop(page)).toBe(place)
  await expect(shown(page, 'LoadMore:Text')).toHaveText(footer)
  await expect(shown(page, 'FilterAndSorting:SelectedSort')).toHaveText('Name: A to Z')
  // No new search may have been made: the list comes back from what was already loaded.
  expect(searches(sandbox)).toHaveLength(asked)

  // With a new sort order the list starts at its first product, right below the bar.
  await press(page, 'FilterAndSorting:SortButton')
  await press(page, 'SortOptions:Top-Rated')
  await press(page, 'SortModal:ShowResultsButton')
  await expect.poll(() => scrollTop(page)).toBeLessThan(400)
})

test('lists in two tabs keep their own products and sort', async ({page, launch}) => {
  await launch({as: 'guest'})
  await openTab(page, 'Shop')
  await tap(page, 'Pets')
  await tap(page, 'Dogs')
  await press(page, 'FilterAndSorting:SortButton')
  await press(page, 'SortOptions:Top-Rated')
  await press(page, 'SortModal:ShowResultsButton')
  const count = await shown(page, 'FilterAndSorting:ProductCount').innerText()

  await openTab(page, 'Home')
  await sendLink(page, 'kxshop://products/food')
  await expect(shown(page, 'LoadMore:Button')).toBeAttached()
  // The list opened by the link starts with the default sort, although the one in the Shop tab was
  // sorted by rating.
  await expect(shown(page, 'FilterAndSorting:SelectedSort')).toHaveText('Relevance')

  await openTab(page, 'Shop')
  await expect(shown(page, 'KXCategoryHeader:Title')).toHaveText('Dogs')
  await expect(shown(page, 'FilterAndSorting:SelectedSort')).toHaveText('Top-Rated')
  await expect(shown(page, 'FilterAndSorting:ProductCount')).toHaveText(count)
})

/** The id, images, heart, offer and clip state of each mounted tile in the list. */
const readTiles = (page: Page) =>
  shown(page, 'ProductList:List')
    .getByTestId('IN_VIEW_TEST_ID')
    .evaluateAll(all =>
      all.map(tile => {
        const part = (testId: string) => tile.querySelector<HTMLElement>(`[data-testid^="${testId}"]`)
        return {
          id: part('ProductTile:touchableFeedbackTestID')!.dataset.testid!.split(':')[2],
          pictures: [...part('ProductTile:ProductImageTestID')!.querySelectorAll('img')].map(({src}) => src),
          hasHeart: part('FavoriteButton:Selected') !== null,
          offer: part('AddsCoupon:offer')?.textContent,
          isClipped: tile.textContent!.includes('Unclip'),
        }
      }),
    )

/**
 * Compares a tile with the product that the server sent for its id. With two coupons the tile
 * shows the general text and no clip state, even if one of them is clipped; with one coupon it
 * shows that coupon's own offer.
 */
const expectOwnTile = (tile: Awaited<ReturnType<typeof readTiles>>[number], product: ProductRecord) => {
  const coupons = product.productCoupons.flatMap(group => group.coupons)
  expect(tile).toMatchObject({
    hasHeart: Boolean(product.favorites?.length),
    offer: coupons.length > 1 ? 'Tavlo Coupons Available' : coupons[0]?.offer,
    isClipped: coupons.length === 1 && coupons[0].clipped,
  })
}

test('300 products take no more than 60 tiles, each with its own picture, heart and coupon', async ({
  page,
  launch,
}) => {
  test.slow()
  const products = new Map<string, ProductRecord>()
  await launch({as: 'ann@example.com'})
  // Notes down the products of searches and sponsored lists as they pass, and hands the response
  // on unchanged. It has to be in place before the link opens the list, or the first page would be
  // missing from `products`.
  await page.route(
    ({pathname}) => pathname === SEARCH || pathname.endsWith('/sponsored-products'),
    async route => {
      const response = await route.fetch()
      const body = await response.json()
      for (const product of body.products ?? body.sponsoredProducts) products.set(product.id, product)
      await route.fulfill({response})
    },
  )
  await sendLink(page, 'kxshop://products/shop-by-department')
  await expect.poll(async () => (await readTiles(page))[0]?.pictures).toHaveLength(1)
  // This first reading is taken while images still load, so it has the pictures that a reused tile
  // could wrongly keep.
  const seen = await readTiles(page)
  // Blocks all further images, so that one kept by a recycled tile would stay visible.
  await page.route(/\/products\/KX\d+[.\w]*\.svg/, route => route.abort())
  // Starts at 1 because the first page is already there: 19 more make 20 pages.
  for (let pages = 1; pages < 20; pages++) {
    await loadMore(page)
    seen.push(...(await readTiles(page)))
  }
  for (const tile of seen) expectOwnTile(tile, products.get(tile.id)!)
  // If tiles of two products show the same picture, the map keeps the id read last. The tile with
  // the other id then differs from the picture's owner and is reported by the next check.
  const owners = new Map(seen.flatMap(({id, pictures}) => pictures.map(picture => [picture, id] as const)))
  expect(seen.filter(({id, pictures}) => pictures.some(picture => owners.get(picture) !== id))).toEqual([])
  // Guards the comparison above: without a heart or a clipped coupon among the tiles, it would
  // prove nothing about either.
  expect(seen.some(tile => tile.hasHeart) && seen.some(tile => tile.isClipped)).toBe(true)
  await expect(shown(page, 'LoadMore:Text')).toHaveText(/Showing (All )?30\d/)
  // Counts mounted tiles, whether visible or not, as the limit is about the size of the page and
  // not about what is on screen.
  expect(await page.getByTestId(/^ProductTile:touchableFeedbackTestID:/).count()).toBeLessThanOrEqual(60)
})
