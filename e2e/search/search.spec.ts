/*
 * Follows searches from the first letters to results, filters and products, and checks coupons
 * against scanned goods. Several tests hold back an answer or read the sandbox's list of requests,
 * because what matters is which request was made last and which answer the screen keeps. The
 * search box must be opened before `searchFor` is called, since that step starts by expecting the
 * search screen.
 */
import {productOf} from '@/test/fixtures'
import {scrollTo} from '../home/home'
import {expect, expectScreen, fill, openTab, press, shown, test} from '../journey'
import {paperCoupon, paperTowels, searchFor, searchInput, showCode, swipe, withCamera} from './steps'

test('from typeahead over the results to a product, and back', async ({page, launch, sandbox}) => {
  await launch({as: 'ann@example.com'})
  await press(page, searchInput)
  await expect(page.getByText('Trending Searches')).toBeVisible()

  // The response for the first letters arrives last.
  sandbox.answer({method: 'GET', path: '/search-exp-svc/v1/search/keywords', delay: 1500})
  await fill(page, searchInput, 'pa')
  // The slow request must have left before more is typed. The closing `&` keeps longer words such
  // as `paper` from matching.
  await expect.poll(() => sandbox.requests.some(({query}) => query.includes('keyword=pa&'))).toBe(true)
  await fill(page, searchInput, 'paper to')
  await expect(page.getByTestId('List:Title')).toHaveText(['Paper Towels'])

  await openTab(page, 'Shop')
  await press(page, searchInput)
  await fill(page, searchInput, 'sponge')
  await expect(shown(page, 'List:Title')).toContainText('Sponge')
  await openTab(page, 'Home')
  // Each tab keeps its own search: the word typed in Shop has not changed the suggestions in Home.
  await expect(shown(page, 'List:Title')).toHaveText('Paper Towels')
  await press(page, 'List:Title')

  await shown(page, 'ProductTile:ContentContainer:KX10001').getByText(productOf('KX10001').name).click()
  await expectScreen(page, 'ProductDetail')
  await shown(page, 'Screen:ProductDetail').getByRole('button', {name: /^back/i}).click()
  await expectScreen(page, 'PlpSearchResultScreen')

  await press(page, searchInput)
  // The box holds the term of the chosen suggestion, not the letters typed. Cancelling leads back
  // to the results that were open.
  await expect(shown(page, searchInput)).toHaveValue('Paper Towels')
  await expect(shown(page, searchInput)).toBeFocused()
  await press(page, 'KXPlpSearchHeader:cancel')
  await expect(shown(page, 'ProductTile:ContentContainer:KX10001')).toBeVisible()
  await press(page, 'KXPlpSearchHeader:backIcon')
  await expectScreen(page, 'Home')
})

test('the tabs stay under the finger when a search has no banner', async ({page, launch}) => {
  await page.route(/\/ads\/search\/banners/, async route => {
    // The empty answer comes a second late, so the tabs are already on the screen when it turns
    // out that there is no banner.
    await new Promise(resolve => setTimeout(resolve, 1000))
    await route.fulfill({json: {ads: []}})
  })
  await launch({as: 'ann@example.com'})
  await press(page, searchInput)
  // Waiting starts before the search, so the answer cannot slip by unnoticed. It is awaited only
  // after the first position has been measured.
  const answer = page.waitForResponse(/\/ads\/search\/banners/)
  await searchFor(page, 'paper')
  const coupons = shown(page, 'KXTwoTopTabs:Tab2')
  const place = await coupons.boundingBox()
  await answer
  await coupons.click()
  await expect(shown(page, 'FilterAndSorting:SortButton')).toBeVisible()
  // An equal box means that nothing moved the tabs between aiming and pressing.
  expect(await coupons.boundingBox()).toEqual(place)
})

test('a new search starts without the sort of the last', async ({page, launch}) => {
  await launch({as: 'guest'})
  await press(page, searchInput)
  await searchFor(page, 'paper')
  await press(page, 'FilterAndSorting:SortButton')
  await page.getByText('Top-Rated').click()
  await press(page, 'SortModal:ShowResultsButton')
  await expect(shown(page, 'FilterAndSorting:SelectedSort')).toHaveText('Top-Rated')

  await press(page, searchInput)
  await searchFor(page, 'soda')
  // The sort belongs to one search, so the next one begins with the default.
  await expect(shown(page, 'FilterAndSorting:SelectedSort')).toHaveText('Relevance')
  await expect(page.getByText(productOf('KX10102').name).last()).toBeVisible()
})

test('the results page on, take a filter and start over after a pull', async ({page, launch, sandbox}) => {
  // Gives the parameters of the latest product search as an object, which is empty if there has
  // been none, so it can be polled.
  const lastAsked = () => {
    const query = sandbox.requests.findLast(({path}) => path.endsWith('/search/products'))?.query
    return Object.fromEntries(new URLSearchParams(query))
  }
  const loadMore = async () => {
    await (await scrollTo(page, shown(page, 'LoadMore:Button'), 'scrollElement')).click()
  }
  await launch({as: 'ann@example.com'})
  await press(page, searchInput)
  await searchFor(page, 'oz')
  await shown(page, 'FilterAndSorting:SortButton').waitFor()
  await loadMore()
  // The pattern accepts 30 to 39 products, more than the first page alone brings.
  await expect(shown(page, 'LoadMore:Text')).toContainText(/Showing 3\d of/)
  expect(lastAsked()).toMatchObject({keyword: 'oz', page: '2'})

  await press(page, 'FilterAndSorting:FilterButton')
  await page.getByText('Average Rating And Up').click()
  await page.getByRole('radio', {name: '1 star'}).click()
  // Choosing a star rating starts a request, and the button is pressed only once the option is no
  // longer busy.
  await expect(page.getByRole('radio', {name: '1 star'})).toHaveAttribute('aria-busy', 'false')
  await press(page, 'ProductFilter:Button')
  const filtered = {keyword: 'oz', dimension: expect.stringContaining('rating.1')}
  // A filter changes the list, so paging starts at 1 again; loading more must then keep the
  // filter.
  expect(lastAsked()).toMatchObject({...filtered, page: '1'})
  await loadMore()
  await expect.poll(lastAsked).toMatchObject({...filtered, page: '2'})

  // The list has to be at its top, or the downward swipe would scroll it instead of refreshing it.
  await shown(page, 'scrollElement').evaluate(list => list.scroll({top: 0}))
  await expect(shown(page, 'KXTwoTopTabs:Tab1')).toBeInViewport()
  await swipe(page, 400, 600)
  // The refresh keeps the keyword and the filter but asks for the first page only, at its usual
  // size of 15.
  await expect.poll(lastAsked).toMatchObject({...filtered, page: '1', pageSize: '15'})
})

test('a scanned coupon checks products', async ({page, launch}) => {
  const sheet = shown(page, 'ScanSheet:Panel')
  await launch({as: 'ann@example.com', device: withCamera})
  await press(page, 'KXPlpSearchHeader:scan')

  // The second time, the scanner that is already open checks products for this coupon.
  for (const _ of ['first', 'second']) {
    await showCode(page, paperCoupon, 'qr')
    await sheet.getByText('Save $1.00 on any Plumefold paper product').click()
    await shown(page, 'Screen:CouponDetailComponent').getByText('Scan In-Store Products').click()
    await expectScreen(page, 'ScanProductScreen')
    // The prompt replaces the previous result, so text from an earlier scan cannot satisfy the
    // next check.
    await expect(sheet).toContainText('Scan Bar or QR Codes')
  }
  await showCode(page, paperTowels)
  await expect(sheet).toContainText('This Product Qualifies!')
})
