/*
 * Drives the results screen against a sandboxed server and checks what the shopper sees, which
 * requests and events go out, and where the header's controls lead. A test sets its
 * `sandbox.answer` before it opens the screen, because the searches start on mounting. The outcome
 * is then read from the rendered tree, from the sandbox's request log, or from the recorded events
 * and tags.
 */
import {FlashList} from '@shopify/flash-list'
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, press} from '@/test/steps'
import {LocalStorage} from '@/localStorage/kxStorage'
import {navigationRef} from '@/navigation/navigationRef'
import {device} from '@/platform/__mocks__/device'
import type {ProductRecord} from '@/types/product'

const products = '/search-exp-svc/v1/search/products'
const coupons = '/coupons-exp-svc/v2/coupons'
/**
 * `URLSearchParams` decodes the value, so a term with `&` or `#` comes back whole only if the
 * screen encoded it. Unencoded, 'mac & zzz #5' would be cut at the `&`.
 */
const asked = (path: string, name: string) =>
  sandbox.requests(path).map(({query}) => new URLSearchParams(query).get(name))
/**
 * Reads the list's `data` rather than its rendered rows, so items outside the drawn window count
 * too. Banners and products share this array.
 */
const listed = (): ProductRecord[] => screen.UNSAFE_getAllByType(FlashList).at(-1)?.props.data
const isBanner = ({id}: ProductRecord) => id.includes('shotgun')
/**
 * Puts the search directly below the results, as after a normal search. The table of exits further
 * down varies that place itself.
 */
const open = (params: object) =>
  openScreen('plpSearchResultScreen', params, {above: ['Home', 'SearchProductListing']})

it.each([
  ['no hits', {status: 200, body: {products: [], count: 0}}, 'No Products Found'],
  ['a failing service', {status: 503}, 'Something has gone wrong'],
  ['a lost connection', {drop: true}, 'Something has gone wrong'],
  ['an unknown store', {status: 403}, 'Store Not Found'],
])('tells %s from the other outcomes', async (_, answer, title) => {
  // The spread adds a status and body, or a dropped connection, to the product route alone. The
  // coupon search keeps its default answer, so the title can be traced to the products.
  sandbox.answer({method: 'GET', path: products, ...answer})
  open({keyword: 'paper'})
  expect(await screen.findByText(title)).toBeVisible()
})

it('does not blame the products for a failed coupon search, and reports the empty search', async () => {
  sandbox.answer({method: 'GET', path: coupons, status: 503})
  open({keyword: 'mac & zzz #5'})
  expect(await screen.findByText('No Products Found')).toBeVisible()
  await waitFor(() => expect(eventsNamed('empty_search_result')).toHaveLength(1))
  // One entry per service, products first: both must get the whole term, and a repeated request
  // would make the array longer.
  expect([...asked(products, 'keyword'), ...asked(coupons, 'keyword')]).toEqual([
    'mac & zzz #5',
    'mac & zzz #5',
  ])
})

it('never shows the coupons of the last term', async () => {
  // Seeds the coupons of an earlier search. The failing request below brings no list to replace
  // them, so 'Coffee' would show up if the screen fell back on what is stored.
  LocalStorage.saveItem('SEARCH_COUPON_LIST', [{id: '1', brand: 'Coffee', clipped: false}])
  sandbox.answer({method: 'GET', path: coupons, status: 503})
  open({keyword: 'paper', screenName: 'SearchCoupons'})
  expect(await screen.findByText('Something has gone wrong')).toBeVisible()
  expect(screen.queryByText('Coffee')).toBeNull()
  expect(screen.queryByTestId('KXTwoTopTabs:Tab2')).toBeNull()
})

it('lists the products of a second brand link', async () => {
  open({brand: 'Classic'})
  await screen.findAllByText(/Lemon Lime Soda/)
  // Navigates to the route that is already open, with another brand. Without a remount the state
  // of the first list would carry over, which the check for the soda rules out.
  act(() => navigationRef.navigate('PlpSearchResultScreen', {brand: 'Plumefold'}))
  await screen.findAllByText(/Paper Towels/)
  expect(screen.queryByText(/Lemon Lime Soda/)).toBeNull()
})

it('shows banners in a brand’s list, but no sponsored products of an earlier search', async () => {
  const search = open({keyword: 'chips'})
  await screen.findAllByText('Sponsored')
  expect(listed().some(isBanner)).toBe(false)
  search.unmount()
  open({brand: 'Plumefold'})
  await screen.findAllByText(/Paper Towels/)
  expect(listed().some(isBanner)).toBe(true)
  // A sponsored product is known by its `adId`. The first search did show some, so this proves
  // that they do not carry over into the brand's list.
  expect(listed().some(({adId}) => adId)).toBe(false)
})

it('keeps the grid across the tabs, and reports each tab', async () => {
  await signIn()
  open({keyword: 'paper'})
  await press('KXTwoTopTabs:Tab2')
  fireEvent.press(await screen.findByLabelText('Grid View'))
  fireEvent.press(screen.getByTestId('KXTwoTopTabs:Tab1'))
  fireEvent.press(screen.getByTestId('KXTwoTopTabs:Tab2'))
  // The button names the view it switches to, so 'List View' means that the grid is still on after
  // the detour to the first tab.
  expect(screen.getByLabelText('List View')).toBeVisible()
  expect(screen.getByTestId('KXTwoTopTabs:Tab2')).toBeSelected()
  // The coupon tab was opened twice and gives two events. The product tab was also shown twice, at
  // the start and on the way back, but is tagged once.
  await waitFor(() => expect(eventsNamed('coupon_search_result')).toHaveLength(2))
  expect(device.tags.filter(({name}) => name === 'product_search_result')).toHaveLength(1)
})

// The search is not below a brand's list, which a link opens, nor below results that the stack has kept without it.
it.each([
  [{keyword: 'paper'}, 'SearchProductListing', 'backIcon', 'Home'],
  [{keyword: 'paper'}, 'SearchProductListing', 'searchInput', 'SearchProductListing'],
  [{keyword: 'paper'}, 'LandingOccasion', 'backIcon', 'LandingOccasion'],
  [{keyword: 'paper'}, 'LandingOccasion', 'searchInput', 'SearchProductListing'],
  [{brand: 'Classic'}, 'LandingOccasion', 'backIcon', 'LandingOccasion'],
  [{brand: 'Classic'}, 'LandingOccasion', 'searchInput', 'SearchProductListing'],
] as const)('leaves %o above %s by %s for %s', async (params, below, control, route) => {
  // With the search below, the back icon removes two screens and ends at Home. With
  // 'LandingOccasion' below, it removes the results alone.
  openScreen('plpSearchResultScreen', params, {above: ['Home', below]})
  await screen.findByTestId('FilterAndSorting:SortButton')
  fireEvent.press(screen.getByTestId(`KXPlpSearchHeader:${control}`))
  expect(shownRoute()?.name).toBe(route)
})
