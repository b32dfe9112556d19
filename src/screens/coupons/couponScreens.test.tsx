/*
 * Runs the coupon list, the coupon page, the history and the category explorer as whole screens
 * against a sandboxed service. A test usually signs in where it needs a shopper, opens a screen
 * with route params, and then checks the visible text, the recorded requests or the analytics
 * events. Failures and delays are set on the sandbox before the request they are meant for, so
 * their place in a test matters. The store is used directly where a test needs state that another
 * screen would have left behind.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {View} from 'react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, press, pressText, waitUntilGone} from '@/test/steps'
import {InViewPort} from '@/components/organisms/InViewPort'
import {navigationRef} from '@/navigation/navigationRef'
import {screens} from '@/navigation/screens'
import {device, pressAlertButton} from '@/platform/__mocks__/device'
import {GET_QUALIFYING_PRODUCTS} from '@/requests/actions'
import {store} from '@/requests/store'
import {setError} from '@/slices/error'
import {categoryRequestOf} from './list/categoryRequest'

const path = '/coupons-exp-svc/v2/coupons'
const queries = () => sandbox.requests(path).map(({query}) => query)
const byLink = (base: string, dataID: string) => ({
  params: {isComingFromDeepLink: true, deepLinkData: `${base}${dataID}`, dataID},
})

describe('the list of a category', () => {
  const allCoupons = {category: {id: 'ALL_COUPONS', name: 'All Coupons'}, couponListType: 'ALL_COUPON_LIST'}

  it.each([
    [allCoupons, {showAds: true, couponListType: 'ALL_COUPON_LIST'}],
    [{category: {id: 'COUPONS_FOR_YOU'}}, {showAds: false, couponListType: 'ALL_COUPON_LIST'}],
    [{category: {id: 'COUPONS_FOR_YOU', isExpiringSoonTab: true}}, {states: ['CLIPPED'], expiringSoon: true}],
    [
      {category: {id: 'RELATED_COUPONS'}, couponCategories: 'a,b'},
      {showRelated: true, category: 'a,b'},
    ],
    [byLink('kxshop://coupons/', 'pets?utm=1'), {category: 'pets', showAds: true}],
  ])('asks for %j', (params, request) => {
    // Only the listed keys are compared, so a request may carry more. The last row shows that the
    // query of a link is cut off: 'pets?utm=1' asks for 'pets'.
    expect(categoryRequestOf(params)).toMatchObject(request)
  })

  it('counts no ads, and shows none of the old list when a sort fails', async () => {
    await signIn()
    openScreen('couponCategoryListScreen', allCoupons)
    await screen.findAllByText('47 Coupons')
    expect(device.events.find(({name}) => name === 'coupons_viewed')?.data.metric2).toBe(47)
    // Set after the first list has arrived, so that only the sorted request fails and there are 47
    // old coupons to clear away.
    sandbox.fail('GET', path, 503)
    fireEvent.press(screen.getAllByTestId('SortClick')[0])
    await pressText('Biggest Savings')
    fireEvent.press(screen.getByText('Show Results'))
    await screen.findAllByText('0 Coupons')
    // The last query must be the sorted one; otherwise the 0 could come from some other request.
    expect(queries().at(-1)).toContain('sortBy=BIGGEST_SAVINGS')
    expect(screen.queryByTestId('CouponCategoryList:Loader')).toBeNull()
  })

  it('takes an unclipped coupon off the clipped ones that expire soon', async () => {
    await signIn()
    openScreen('couponCategoryListScreen', {category: {id: 'COUPONS_FOR_YOU', isExpiringSoonTab: true}})
    const unclipButtons = () => screen.queryAllByRole('button', {name: 'Unclip'})
    await waitFor(() => expect(unclipButtons()).toHaveLength(2))
    fireEvent.press(unclipButtons()[0])
    act(() => pressAlertButton('Unclip'))
    await waitFor(() => expect(unclipButtons()).toHaveLength(1))
    // One Unclip button fewer could also mean that the coupon stayed and now offers a clip.
    // Finding no Clip Coupon button rules that out.
    expect(screen.queryByRole('button', {name: 'Clip Coupon'})).toBeNull()
  })

  it('reports no ad as seen below its loader', async () => {
    await signIn()
    // The three seconds keep the loader up long enough for the check in the middle of the test.
    sandbox.answer({method: 'GET', path, delay: 3000})
    openScreen('couponCategoryListScreen', allCoupons)
    await screen.findByTestId('BannerAdClickTestID')
    // Each watcher's view is made to report a box at x 0 and y 100, 300 wide and 60 high. The ads
    // then have a size and a place near the top of the window, which leaves the loader as the
    // reason for any missing report.
    for (const watcher of screen.UNSAFE_getAllByType(InViewPort)) {
      watcher.findByType(View).instance.measureInWindow = (report: (...box: number[]) => void) =>
        report(0, 100, 300, 60)
    }
    const reports = () => sandbox.requests('/marketing-exp-svc/v1/ads/')
    // The 400 ms give a wrong report time to go out, yet end well within the 3000 ms delay, so the
    // loader is still there for the next check.
    await act(() => new Promise(done => setTimeout(done, 400)))
    expect(screen.getByTestId('CouponCategoryList:Loader')).toBeVisible()
    expect(reports()).toEqual([])
    await waitUntilGone('CouponCategoryList:Loader')
    await waitFor(() => expect(reports()).toHaveLength(1))
  })

  it('takes its title from the category that a link names', async () => {
    // The link holds only the id, so the readable title has to come from the category data.
    openScreen('couponCategoryListScreen', byLink('kxshop://coupons/', 'kx-toys'))
    expect(await screen.findByText('Toys & Games')).toBeVisible()
    expect(await screen.findByText('Snugglekin')).toBeVisible()
  })

  it('ends its loader when a link names no category', async () => {
    openScreen('couponCategoryListScreen', byLink('kxshop://coupons/', 'nothing'))
    await screen.findAllByText('0 Coupons')
    await waitUntilGone('CouponCategoryList:Loader')
    // The zero coupons and the end of the loader must come about without any answer, since no
    // coupon request is sent for an unknown category.
    expect(queries()).toEqual([])
  })
})

describe('a coupon’s page', () => {
  it('shows the coupon of a link with its products and others like it, whatever failed before', async () => {
    await signIn()
    // Files a 503 under the name that the coupon page reads as its own. The page has to clear it
    // before its request, or it would show the error in place of the coupon.
    store.dispatch(setError({statusCode: 503, screenName: 'couponDetail'}))
    // The tail carries a second parameter after the id. Only 500120 may reach the service, which
    // the check for 777 proves.
    openScreen('couponDetail', byLink('kxshop://coupon/', '500120&cid=777'))
    expect(await screen.findByText('Qualifying Products')).toBeVisible()
    expect(await screen.findByText('Related Tavlo Coupons')).toBeVisible()
    expect(queries().join()).not.toContain('777')
    fireEvent.press(screen.getByTestId('couponTile:ShareCouponButton'))
    // The patterns are anchored at the end: the message closes with the coupon's offer and the
    // address with its bare id, without the cid of the link.
    expect(device.shared).toMatchObject([
      {
        message: expect.stringMatching(/\? \$1\.00 cash back$/),
        url: expect.stringMatching(/\/tavlo-coupon\/500120$/),
      },
    ])
  })

  it('counts a coupon just clipped on the barcode sheet', async () => {
    await signIn()
    openScreen('couponDetail', {couponDetail: {id: '500120'}})
    await press('couponTile:clipCouponButton')
    // This link is rendered only while the coupon is clipped, so reaching it shows that the page
    // has taken in the clip.
    await pressText('Scan To Redeem Clipped Coupons')
    expect(await screen.findByText('6 Coupons Clipped')).toBeVisible()
  })

  it('never shows the products of the coupon before', async () => {
    const earlier = openScreen('couponDetail', {couponDetail: {id: '500120'}})
    await screen.findByText('Qualifying Products')
    // Unmounting drops the page's own state but not the store, where the products of 500120 may
    // remain.
    earlier.unmount()
    openScreen('couponDetail', {couponDetail: {id: '500104'}})
    // Waiting for the related coupons gives the second page time to load; checked at once, the
    // missing products would prove nothing.
    await screen.findByText('Related Tavlo Coupons')
    expect(screen.queryByText('Qualifying Products')).toBeNull()
  })

  it('lists all of its own products after a look at another coupon', async () => {
    const beside = {ProductList: screens.ProductListScreen}
    openScreen('couponDetail', {couponDetail: {id: '500101'}}, {beside})
    await screen.findByText('Qualifying Products')
    // Replaces the product list in the store behind the page's back, as a visit to 500110 would.
    // The wait for two products makes sure of this before Show All is pressed.
    act(() => void store.dispatch(GET_QUALIFYING_PRODUCTS({id: '500110'})))
    await waitFor(() => expect(store.getState().couponsReducer.qualifyingProducts).toHaveLength(2))
    // The first Show All belongs to the qualifying products, whose carousel stands above the
    // related coupons.
    fireEvent.press(screen.getAllByText('Show All')[0])
    const list = within(await screen.findByTestId('ProductList:List'))
    expect(await list.findByText(/Bath Tissue/)).toBeVisible()
    expect(list.queryByText(/Honey Oat Cereal/)).toBeNull()
  })

  it('takes its products away with the coupon when it is gone on the way back', async () => {
    openScreen('couponDetail', {couponDetail: {id: '500101'}})
    await screen.findByText('Qualifying Products')
    act(() => navigationRef.navigate('Login' as never))
    // Set while another screen covers the page, so the first load succeeds and the reload on the
    // way back meets the 410.
    sandbox.fail('GET', path, 410)
    act(() => navigationRef.goBack())
    expect(await screen.findByText('Coupon Not Available')).toBeVisible()
    expect(screen.queryByText('Qualifying Products')).toBeNull()
    expect(screen.queryByText('Related Tavlo Coupons')).toBeNull()
  })

  it('opens all related coupons in the tab of the weekly ad too', async () => {
    openScreen('couponDetail', {couponDetail: {id: '500104'}}, {stack: 'weeklyAd'})
    await pressText('Show All')
    expect(shownRoute()).toMatchObject({name: 'CouponCategoryListScreen', params: {parentCouponId: '500104'}})
  })

  it('says so when the coupon is gone', async () => {
    sandbox.fail('GET', path, 410)
    openScreen('couponDetail', {couponDetail: {id: '500160'}})
    expect(await screen.findByText('Coupon Not Available')).toBeVisible()
    expect(screen.queryByLabelText('loading')).toBeNull()
  })
})

it.each([
  [false, 'REDEEMED', 'Redeemed Coupons'],
  [true, 'EXPIRED', 'Expired & Unused Coupons'],
])(
  'offers similar coupons in the history, and no clip (expired: %s)',
  async (isExpiredListing, state, title) => {
    await signIn()
    openScreen('RedeemExpiredCouponScreen', {isExpiredListing})
    await screen.findAllByTestId('CouponGridTile: ImageTestID')
    expect(screen.getByText(title)).toBeVisible()
    // The first query is the history's own; later ones may ask for similar coupons.
    expect(queries()[0]).toContain(`states=${state}`)
    // Only the redeemed list reports a view, here with its five coupons; the expired one sends no
    // such event.
    expect(eventsNamed('view_item_list').map(({data}) => data.quantity)).toEqual(isExpiredListing ? [] : [5])
    // The switch is named after the view it leads to, so its name changes with the press while it
    // stays unchecked.
    fireEvent.press(screen.getByRole('switch', {name: 'List View', checked: false}))
    expect(screen.getByRole('switch', {name: 'Grid View', checked: false})).toBeVisible()
    const [expander] = await screen.findAllByText('Suggested Similar Coupons')
    // The coupons of the history offer no clip themselves. The buttons appear only once the
    // similar coupons are unfolded.
    expect(screen.queryByText('Clip Coupon')).toBeNull()
    fireEvent.press(expander)
    expect(screen.getAllByText('Clip Coupon')).not.toEqual([])
  },
)

it('explores only the categories that have coupons', async () => {
  openScreen('exploreCouponCategoriesScreen')
  await pressText('Pets')
  // Hidden elements are searched too, so a category that is merely out of sight would also fail
  // the test.
  expect(screen.queryByText('Clothing', {includeHiddenElements: true})).toBeNull()
  expect(shownRoute()).toMatchObject({name: 'CouponCategoryListScreen', params: {category: {name: 'Pets'}}})
})
