/*
 * Runs the product list inside the whole app against a sandbox server, and checks what is shown
 * together with what was requested. The helpers read the queries of the search requests, the
 * entries of the last list on screen, and its ids without the sponsored ones. Most tests open a
 * category, set up a delay or a failure for what comes next, act, wait for the loaders to go, and
 * compare. The order matters: an answer must be set before the press that needs it.
 */
import {FlashList} from '@shopify/flash-list'
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {press} from '@/test/steps'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {navigationRef} from '@/navigation/navigationRef'
import {GET_QUALIFYING_PRODUCTS, GET_SEARCH_PLP_DATA_API} from '@/requests/actions'
import {store} from '@/requests/store'
import type {ProductRecord} from '@/types/product'
import {GAManager} from '@/utils/GAManager'

const SEARCH = '/search-exp-svc/v1/search/products'
const COUPONS = '/coupons-exp-svc/v2/coupons'

/**
 * Gives one string for each search request, with the named query fields in order. A field that the
 * query lacks becomes an empty piece, so a request with just dimension 1500 reads '  1500' for
 * page, pageSize and dimension.
 */
const asked = (...fields: string[]) =>
  sandbox
    .requests(SEARCH)
    .map(({query}) => fields.map(name => new URLSearchParams(query).get(name)).join(' '))
/**
 * Several screens can be mounted at once, so the last list is taken as the one on top.
 */
const entries = (): ProductRecord[] => screen.UNSAFE_getAllByType(FlashList).at(-1)?.props.data
/**
 * An entry to leave out becomes an empty array, which flatMap drops, so the remaining ids keep
 * their order.
 */
const plainIds = () =>
  entries().flatMap(entry => (entry.adId || entry.id.includes('shotgun') ? [] : entry.id))
/**
 * A text may also occur on a page below, so the last match is pressed.
 */
const tap = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!)
/**
 * Passes at once if no loader is up yet, so it must follow a step that has already started
 * loading.
 */
const settled = () => waitFor(() => expect(screen.queryAllByLabelText('loading')).toHaveLength(0))

/**
 * The button is in the footer, which needs at least one product, so its presence shows that the
 * first page has arrived.
 */
const openFood = async () => {
  openScreen('productList', {rowItem: {id: 'food', name: 'Food & Drinks'}}, {stack: 'shop'})
  await screen.findByTestId('LoadMore:Button')
}

const loadMore = async () => {
  await press('LoadMore:Button')
  await settled()
}

/**
 * Returns without a wait for the new order, so that a test can set up or check something first.
 */
const sortBy = async (label: string) => {
  await press('FilterAndSorting:SortButton')
  await press(`SortOptions:${label}`)
  await press('SortModal:ShowResultsButton')
}

// Two pages of 15 are on screen when the order changes. One request for 30 replaces them, and the
// next page is then 30 / 15 + 1 = 3, again with 15.
it('keeps its length in a new order, without sponsored products, and pages on from there', async () => {
  await openFood()
  expect(entries()[0].adId).toBeTruthy()
  await loadMore()
  await sortBy('Top-Rated')
  await settled()
  await loadMore()
  expect(asked('page', 'pageSize', 'sortBy')).toEqual([
    '1 15 RELEVANCE',
    '2 15 RELEVANCE',
    '1 30 TOP_RATED',
    '3 15 TOP_RATED',
  ])
  // A product repeated across pages would make the set smaller than 30 + 15 = 45.
  expect(new Set(plainIds()).size).toBe(45)
  expect(entries().some(entry => entry.adId)).toBe(false)
})

// A row that brings its dimensionId lets the product request go out before the category's own
// answer.
it('asks for a tapped row’s products and ads at once, and for the products once', async () => {
  const category = '/category-exp-svc/v1/categories/'
  const ads = '/marketing-exp-svc/v1/platform/ios/ads/product-page/banners'
  // The delay keeps the category unanswered while the other two requests are checked.
  sandbox.answer({method: 'GET', path: `${category}*`, delay: 2000})
  openScreen(
    'productList',
    {rowItem: {id: 'food', name: 'Food & Drinks', dimensionId: '1200'}},
    {stack: 'shop'},
  )
  await waitFor(() => {
    for (const path of [category, SEARCH, ads]) expect(sandbox.requests(path)).toHaveLength(1)
  })
  // Status 0 marks the category request as still open, although the products and ads have already
  // been asked for.
  expect(sandbox.requests(category)).toMatchObject([{status: 0}])
  await screen.findByTestId('LoadMore:Button')
  // This title comes with the category's answer. The count of search requests after it shows that
  // the answer caused no second one.
  expect(await screen.findByText('Explore By Category')).toBeVisible()
  expect(asked('page', 'dimension')).toEqual(['1 1200'])
})

it('keeps what it shows when a page or a sort fails, and asks for the same page again', async () => {
  await openFood()
  // Taken before the failures, to compare with afterwards.
  const [ids, footer] = [plainIds(), screen.getByTestId('LoadMore:Text').props.children]
  // One failure is for the second page, the other for the sort.
  sandbox.fail('GET', SEARCH, 500, 'Down', {times: 2})
  await loadMore()
  expect(screen.getByTestId('ProductList:Failure')).toBeVisible()
  await sortBy('Top-Rated')
  await settled()
  expect(plainIds()).toEqual(ids)
  expect(screen.getByText(footer)).toBeVisible()
  // The label goes back to the old order along with the list, so it names what is shown.
  expect(screen.getByTestId('FilterAndSorting:SelectedSort')).toHaveTextContent('Relevance')

  await loadMore()
  // The failed page wasn't counted, so the next press asks for page 2 again, in the order still
  // shown, and the list grows from 15 to 30.
  expect(asked('page', 'sortBy').at(-1)).toBe('2 RELEVANCE')
  expect(plainIds()).toHaveLength(30)
})

it('drops a page whose ads come after a new sort', async () => {
  await openFood()
  const path = '/marketing-exp-svc/v1/platform/ios/ads/product-page/banners'
  sandbox.answer({method: 'POST', path, delay: 2500})
  await press('LoadMore:Button')
  // The first page accounts for one ad request, so the second shows that the new page is now held
  // up by its ads.
  await waitFor(() => expect(sandbox.requests(path)).toHaveLength(2))
  await sortBy('Name: Z to A')
  await settled()
  const sorted = plainIds()
  // Longer than the delay of 2500, so the late ads have come in before the list is compared again.
  await act(() => new Promise(done => setTimeout(done, 2700)))
  // The order changed while one page was shown, so 15 products are asked for, not 30.
  expect(sorted).toHaveLength(15)
  expect(plainIds()).toEqual(sorted)
})

it.each([
  ['gives no answer', {drop: true}],
  ['is slow', {delay: 9000}],
])('shows its products when the ad service %s', async (_, trouble) => {
  // The wildcard covers the ad requests made by GET, whichever path they use.
  sandbox.answer({method: 'GET', path: '/marketing-exp-svc/*', ...trouble})
  openScreen('productList', {rowItem: {id: 'food', name: 'Food & Drinks'}}, {stack: 'shop'})
  await screen.findByTestId('LoadMore:Button')
  // The full page is there without its ads, so a silent or slow ad service costs no products.
  expect(plainIds()).toHaveLength(15)
  expect(entries().some(entry => entry.adId)).toBe(false)
})

it('reports its list, and a tapped product as sponsored or plain', async () => {
  const trackEvent = jest.spyOn(GAManager, 'trackEvent')
  const sent = (event: string) =>
    trackEvent.mock.calls.filter(([name]) => name === event).map(call => call[1])
  await openFood()
  const [sponsored] = entries()
  // A sale price is needed, because the checks below compare it with the list price.
  const plain = entries().find(({adId, price}) => !adId && price?.salePrice)!
  const {listPrice, salePrice} = plain.price!
  expect(screen.getByTestId(`ProductTile:touchableFeedbackTestID:${plain.id}`)).toHaveTextContent(
    `$${salePrice?.toFixed(2)}was $${listPrice?.toFixed(2)}`,
    {exact: false},
  )
  // The list report names the entries in their order, sponsored ones included, with the list
  // price. The report of a tapped plain product has the sale price instead.
  expect(sent('view_item_list')).toMatchObject([
    {items: entries().map(({id, price}) => ({item_id: id, price: price?.listPrice}))},
  ])
  expect(screen.getByTestId('FilterAndSorting:ProductCount')).toHaveTextContent('56 Products')
  // A page asks for 15 products, so 18 also counts entries beyond those.
  expect(screen.getByTestId('LoadMore:Text')).toHaveTextContent('Showing 18 of 56 Products')

  // The way back after each press brings the list up again for the next one.
  for (const {id} of [sponsored, plain]) {
    fireEvent.press(screen.getAllByTestId(`ProductTile:touchableFeedbackTestID:${id}`)[0])
    act(() => navigationRef.goBack())
  }
  expect(sent('sponsored_products_click')).toMatchObject([
    {event_parameter1: sponsored.id, event_parameter3: 'tile1', event_parameter4: 'Food & Drinks'},
  ])
  expect(sent('list_product_click')).toMatchObject([
    {event_parameter4: plain.name, event_parameter5: plain.id},
  ])
  expect(sent('select_item')).toMatchObject([
    {items: [{item_id: sponsored.id, item_category5: 'sponsored_product'}]},
    {items: [{item_id: plain.id, price: salePrice, item_category5: 'non_sponsored_product'}]},
  ])
})

it('carries a filter into every page until it is reset', async () => {
  await openFood()
  await loadMore()
  await press('FilterAndSorting:FilterButton')
  await tap('Price')
  await tap('$2 to $5')
  await settled()
  await press('ProductFilter:Button')
  await loadMore()
  await press('FilterAndSorting:FilterButton')
  // The number counts the values chosen in the group.
  await screen.findByText('Price (1)')
  await tap('Reset')
  await settled()
  // The first two requests came before the filter. The filter starts again at page 1, the next
  // page keeps it, and the reset drops it from the dimension and returns to page 1.
  expect(asked('page', 'dimension').slice(2)).toEqual(['1 1200+price.2-5', '2 1200+price.2-5', '1 1200'])
})

// The number says how many pages to go back before the reset: 0 stays with the values of the
// group, 1 returns to the list of groups.
it.each([
  ['the group', 0],
  ['all groups', 1],
])('resets a filter on the page of %s though it left neither products nor groups', async (_, pagesBack) => {
  await openFood()
  const ids = plainIds()
  await press('FilterAndSorting:FilterButton')
  await tap('Price')
  // Neither products nor filter groups come back, so the reset can't depend on them being in the
  // answer.
  sandbox.answer({method: 'GET', path: SEARCH, status: 200, body: {products: [], count: 0}})
  await tap('$2 to $5')
  await screen.findByText('No Products Found')
  for (let page = 0; page < pagesBack; page++) await press('FilterHeaderLeftIconTestId:Back')
  await tap('Reset')
  await waitFor(() => expect(plainIds()).toEqual(ids))
  // With no filter left, there is nothing to reset.
  expect(screen.queryByText('Reset')).toBeNull()
})

it('takes a second filter while the ads of the first are on their way', async () => {
  await openFood()
  const unfiltered = plainIds()
  await press('FilterAndSorting:FilterButton')
  await tap('Price')
  const path = '/marketing-exp-svc/v1/platform/ios/ads/product-page/banners'
  // Long enough for the ads of the first filter to be still on their way when the second is
  // chosen.
  sandbox.answer({method: 'POST', path, delay: 20_000})
  await tap('$2 to $5')
  // Checked and no longer busy means that the first filter's answer is in, while the list below
  // still waits for the ads and shows the old products.
  await screen.findByRole('checkbox', {checked: true, busy: false})
  expect(plainIds()).toEqual(unfiltered)
  sandbox.answer({method: 'GET', path: SEARCH, status: 503})
  await tap('Under $2')
  // The second value is added to the first instead of replacing it, which shows that the first one
  // was already accepted.
  await waitFor(() =>
    expect(asked('dimension')).toEqual(['1200', '1200+price.2-5', '1200+price.2-5+price.under-2']),
  )
  // The second one fails, and the first stays.
  await settled()
  expect(plainIds()).not.toEqual(unfiltered)
  // The role query fails on more than one match, so this also proves that the second box is no
  // longer checked.
  expect(screen.getByRole('checkbox', {checked: true})).toHaveAccessibleName('$2 to $5')
})

it.each([
  ['category', () => openFood()],
  ['search', () => void openScreen('plpSearchResultScreen', {keyword: 'chips'}, {stack: 'shop'})],
])('asks once for the products of a %s after a change of store', async (_, open) => {
  await open()
  await waitFor(() => expect(entries().length).toBeGreaterThan(0))
  await settled()
  act(() => navigationRef.navigate('StoreFinder' as never))
  // The store changes while the list is covered by another screen, so the new request has to wait
  // for the return.
  act(() => LocalStorage.saveItem(StorageKeys.STORE_ID, '21750'))
  const category = '/category-exp-svc/v1/categories/'
  // A search may have made no category request; the wait for one below is then left out.
  const known = sandbox.requests(category).length
  sandbox.answer({method: 'GET', path: `${category}*`, delay: 500})
  act(() => navigationRef.goBack())
  await waitFor(() => expect(asked('page')).toHaveLength(2))
  await settled()
  // The category answers after the products here. The count is checked again after it, because
  // that late answer must not cause a third request.
  if (known) await waitFor(() => expect(sandbox.requests(category).at(-1)?.status).toBe(200))
  expect(asked('page')).toHaveLength(2)
})

it.each([
  ['the search', () => navigationRef.navigate('SearchProductListing' as never)],
  ['a product', () => navigationRef.navigate('ProductDetail', {productId: 'KX10001'})],
])('asks once for a page that another list has cancelled, on the return from %s', async (_, leave) => {
  await openFood()
  // Keeps page 2 open long enough for the other list's request to cancel it.
  sandbox.answer({method: 'GET', path: SEARCH, delay: 1000})
  await press('LoadMore:Button')
  act(leave)
  act(() => void store.dispatch(GET_SEARCH_PLP_DATA_API({dimension: '1500'})))
  await waitFor(() => expect(store.getState().searchPlpReducer.success).toBe(true))
  act(() => navigationRef.goBack())
  await waitFor(() => expect(plainIds()).toHaveLength(30))
  await settled()
  // The first page and the cancelled page 2 are cut off. What follows is the other list's request,
  // which has no page or size, and then a single request that brings both pages as one of 30.
  expect(asked('page', 'pageSize', 'dimension').slice(2)).toEqual(['  1500', '1 30 1200'])
})

it('keeps the search results on the way back from a product', async () => {
  openScreen('plpSearchResultScreen', {keyword: 'oz'}, {stack: 'shop'})
  await screen.findByTestId('LoadMore:Button')
  const ids = plainIds()
  fireEvent.press(screen.getAllByTestId(/^ProductTile:touchableFeedbackTestID/)[0])
  expect(shownRoute()?.name).toBe('ProductDetail')
  act(() => navigationRef.goBack())
  await settled()
  expect(plainIds()).toEqual(ids)
  // The first search is still the only one, so the results were kept and not fetched again.
  expect(asked('page')).toHaveLength(1)
})

it('takes no other list’s answer, and asks nothing on the way back from a product', async () => {
  await openFood()
  const ids = plainIds()
  fireEvent.press(screen.getAllByTestId(/^ProductTile:touchableFeedbackTestID/)[0])
  expect(shownRoute()).toMatchObject({name: 'ProductDetail', params: {category: 'Food & Drinks'}})
  // Sent straight to the store, as another list would do while the product covers this one.
  act(() => void store.dispatch(GET_SEARCH_PLP_DATA_API({dimension: '1500'})))
  await waitFor(() => expect(store.getState().searchPlpReducer.success).toBe(true))
  act(() => navigationRef.goBack())
  await settled()
  expect(plainIds()).toEqual(ids)
  // The second entry is the other list's request, so the return added none.
  expect(asked('dimension')).toEqual(['1200', '1500'])
  const reports = sandbox.requests('/marketing-exp-svc/v1/ads/')
  // The first tile of this list is sponsored, so the press on it is also reported to the ad
  // service.
  expect(reports.map(({body}) => body)).toContainEqual(expect.objectContaining({eventType: 'click'}))
})

it('keeps the pages of a filtered list over a visit to a product and to another app', async () => {
  await openFood()
  await press('FilterAndSorting:FilterButton')
  await tap('Price')
  await tap('$2 to $5')
  await settled()
  await press('ProductFilter:Button')
  await loadMore()
  const ids = plainIds()
  fireEvent.press(screen.getAllByTestId(/^ProductTile:touchableFeedbackTestID/)[0])
  // Cleared by hand, so that the list has to keep its pages without help from the stored flag.
  LocalStorage.saveItem(StorageKeys.PLPToPDP, false)
  act(() => navigationRef.goBack())
  // Checked right after the return, with no wait that could hide a short reload.
  expect(store.getState().plpCategoryReducer.dataLoading).toBe(false)
  expect(plainIds()).toEqual(ids)

  act(() => navigationRef.navigate('SearchProductListing' as never))
  act(() => navigationRef.goBack())
  // A visit to the search does cause a new request, but a single one for 30, so both filtered
  // pages come back together.
  await waitFor(() => expect(asked('page', 'pageSize').at(-1)).toBe('1 30'))
  await settled()
  expect(plainIds()).toEqual(ids)
})

it('gives a child category its own list and sort, also right after a product', async () => {
  await openFood()
  await sortBy('Top-Rated')
  await settled()
  // Sets the flag as if a product had just been opened, which must not make the child category
  // keep its parent's list.
  LocalStorage.saveItem(StorageKeys.PLPToPDP, true)
  await press('PLPCategories:CategoryTile-Drinks')
  // The child starts in the default order, although its parent is sorted by rating.
  await waitFor(() => expect(asked('dimension', 'sortBy').at(-1)).toBe('1211 RELEVANCE'))
  await settled()

  act(() => navigationRef.goBack())
  // The parent asks again with its own dimension and the order chosen before.
  await waitFor(() => expect(asked('dimension', 'sortBy').at(-1)).toBe('1200 TOP_RATED'))
  await settled()
  expect(store.getState().productFilterReducer.plpStackLength).toBe(0)
})

it('opens a linked category without the link’s query, and again after a failure', async () => {
  sandbox.fail('GET', SEARCH, 503)
  // The id has to be cut at the question mark, or the category wouldn't be found.
  openScreen('productList', {params: {isComingFromDeepLink: true, dataID: 'snacks?utm=1'}})
  await press('LoadFailure:TryAgain')
  expect(await screen.findByTestId('LoadMore:Button')).toBeVisible()
  expect(screen.getByText('All Snacks & Candy')).toBeVisible()
})

describe('the products of a coupon', () => {
  const open = (id: string) =>
    openScreen('productList', {showQualifyingProducts: true, coupon: {id}}, {stack: 'coupons'})

  it('come once each and to the last, though a batch fails and another coupon is looked at', async () => {
    open('500145')
    await screen.findByTestId('LoadMore:Button')
    const first = plainIds()
    // Puts another coupon's products into the shared store, which must leave the open list
    // unchanged.
    act(() => void store.dispatch(GET_QUALIFYING_PRODUCTS({id: '500101'})))
    await waitFor(() => expect(store.getState().couponsReducer.qualifyingProducts).not.toEqual([]))
    expect(plainIds()).toEqual(first)
    // The coupon's products come in batches through the search service, and one batch is made to
    // fail.
    sandbox.fail('GET', SEARCH, 404)
    // One more press than the batches need, because the failed one has to be asked for again.
    for (let presses = 0; presses < 3; presses++) await loadMore()
    expect(screen.getByText('Showing All 63 Products')).toBeVisible()
    // The footer gives the total, and the set shows that no product stands in for another by being
    // there twice.
    expect(new Set(plainIds()).size).toBe(63)
    expect(screen.queryByTestId('FilterAndSorting:SortButton')).toBeNull()
  })

  it('are asked for again when another coupon’s request has cancelled theirs, or when they fail', async () => {
    sandbox.answer({method: 'GET', path: `${COUPONS}/500101/upcs`, delay: 500})
    sandbox.fail('GET', `${COUPONS}/500101/upcs`, 404)
    open('500101')
    // The request must be out before the other coupon is asked for, or there would be nothing to
    // cancel.
    await waitFor(() => expect(sandbox.requests(COUPONS)).toHaveLength(1))
    act(() => void store.dispatch(GET_QUALIFYING_PRODUCTS({id: '500110'})))
    // A cancelled request is no answer, so it must not be shown as an empty list.
    expect(screen.queryByText('No Products Found')).toBeNull()
    // The button shows that the request was repeated and failed; the press then brings the
    // products.
    await press('LoadFailure:TryAgain')
    await waitFor(() => expect(entries()).not.toEqual([]))
    expect(entries().map(({brand}) => brand)).toContain('Plumefold')
  })
})
