/*
 * Tests the banner ads from the network request to the drawn ad and the reports sent back. `serve`
 * and `sandbox.answer` set up the ad service's answers, a small widget or page runs the real
 * hooks, and `reports` reads which interactions reached the service. Visibility isn't measured:
 * `setInView` calls the `InViewPort` callbacks directly. The cases cover single banners, changes
 * of store, the kept place, links, the drawing of each kind of ad, the carousel and the list page.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {useState} from 'react'
import {configureApp, openWidget, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {press, pressText} from '@/test/steps'
import {Text} from '@/components/text/Text'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {navigateToPage} from '@/navigation/links/navigateToPage'
import {navigationRef} from '@/navigation/navigationRef'
import {device} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import type {BannerAdRecord} from '@/types/bannerAd'
import {setLinkRouter} from '@/utils/linkRouter'
import {IN_VIEW_TEST_ID, InViewPort} from '../InViewPort'
import {BannerAdCarousel, InViewTestID} from './BannerAdCarousel'
import {BannerAds} from './BannerAds'
import {scrollMarkOf} from './useBannerAdCarousel'
import {useBannerAds} from './useBannerAds'
import {useCategoryBannerAds} from './useCategoryBannerAds'

const platform = '/marketing-exp-svc/v1/platform/'
/**
 * The slot id must match the one in the answer of `serve`.
 */
const params = {placement: 'run-of-site', bannerSlotIds: [{slotId: 'medium-banner', maxNumberOfAds: 5}]}
const coupons = [{id: '500130', offer: 'Save $2.00', brand: 'Glowette'}]

/**
 * Wraps the banners in a single slot. Called without banners, it answers with a slot that is there
 * but empty.
 */
const serve = (...banners: object[]) =>
  sandbox.answer({
    method: 'POST',
    path: `${platform}*`,
    status: 200,
    body: {ads: [{slotId: 'medium-banner', banners}]},
  })

/**
 * Takes the ad's id from the path: split at its slashes, '/marketing-exp-svc/v1/ads/a' has 'a' at
 * index 4. With the event type this gives entries such as 'a click'.
 */
const reports = () =>
  sandbox
    .requests('/marketing-exp-svc/v1/ads/')
    .map(({path, body}) => `${path.split('/')[4]} ${(body as {eventType: string}).eventType}`)

/** Replaces the measurements of all `InViewPort`s. */
const setInView = (isVisible: boolean) =>
  act(() => {
    // Reaches nested viewports too, so in a carousel both the outer one and those of the slides
    // are told the same.
    for (const {props} of screen.UNSAFE_getAllByType(InViewPort))
      if (!props.disabled) props.onChange(isVisible)
  })

/**
 * Connects `useBannerAds` to `BannerAds` as a page would. Pressing Refresh changes the count,
 * which makes the hook load again for the same store.
 */
function Banner() {
  const [refreshCount, setRefreshCount] = useState(0)
  const {bannerAds, isAwaited, handleBannerAdImpression} = useBannerAds(params, refreshCount)
  return (
    <>
      <BannerAds
        adData={bannerAds?.[0]?.banners?.[0]}
        isAwaited={isAwaited}
        type="medium-banner"
        handleBannerAdImpression={handleBannerAdImpression}
      />
      <Text onPress={() => setRefreshCount(count => count + 1)}>Refresh</Text>
    </>
  )
}

const shownPlaces = () => screen.queryAllByTestId('BannerAdPlace')
/**
 * The store is changed through storage alone, so the hook has to notice it there.
 */
const changeStore = () => act(() => LocalStorage.saveItem(StorageKeys.STORE_ID, '21750'))

it('reports one impression a visit, none from a hidden screen, and every click', async () => {
  serve({id: 'a', appCTAUrl: 'HTTPS://ads.example/a'})
  openWidget(<Banner />)
  await press('BannerAdClickTestID')
  expect(shownRoute()).toMatchObject({name: 'WebView', params: {url: 'HTTPS://ads.example/a', title: ''}})
  // The web view now covers the banner. `BannerAds` ignores this because its screen isn't focused,
  // and doesn't mark the ad as seen either, so the ad can still count after the return.
  setInView(true)
  await waitFor(() => expect(reports()).toEqual(['a click']))

  act(() => navigationRef.goBack())
  // The ad leaves the window and comes back, which makes `BannerAds` call its reporter twice. One
  // impression is expected all the same, so the limit for a visit has to hold beyond that
  // component.
  for (const isVisible of [true, false, true]) setInView(isVisible)
  fireEvent.press(screen.getByTestId('BannerAdClickTestID'))
  // Sorted, because the order in which the reports go out doesn't matter here.
  await waitFor(() => expect(reports().sort()).toEqual(['a click', 'a click', 'a impression']))
})

it('takes no late ad for the previous store', async () => {
  const picture = (altText: string) => ({id: altText, altText})
  const late = {ads: [{slotId: 'medium-banner', banners: [picture('Chesapeake')]}]}
  // The first store's answer takes 500 ms, long enough for the second store's answer to overtake
  // it.
  sandbox.answer({method: 'POST', path: `${platform}*`, status: 200, body: late, delay: 500})
  serve(picture('Norfolk'))
  openWidget(<Banner />)
  // The first request must be under way before the store changes, or there would be no late answer
  // to ignore.
  await waitFor(() => expect(sandbox.requests(platform)).toHaveLength(1))
  changeStore()
  await screen.findByLabelText('Norfolk')
  // After 700 ms the delayed answer has arrived and had its chance to replace the picture.
  await act(() => new Promise(resolve => setTimeout(resolve, 700)))
  expect(screen.getByLabelText('Norfolk')).toBeVisible()
})

it('keeps a place for the ad of another store, if the page had none', async () => {
  serve()
  openWidget(<Banner />)
  // The place has closed because the first store has no ad. This is the starting point for the
  // next step.
  await waitFor(() => expect(shownPlaces()).toEqual([]))
  serve({id: 'a', altText: 'Norfolk'})
  changeStore()
  // Checked without waiting: the place has to be back before the new answer arrives, or the page
  // would jump.
  expect(shownPlaces()).toHaveLength(1)
  await screen.findByLabelText('Norfolk')
})

// Each row gives the verb, the event, the action that causes it and the number of ads left. An
// empty answer keeps the old ad after a reload, but not after a change of store, where that ad
// belongs to the other store.
it.each([
  ['keeps', 'a reload', () => pressText('Refresh'), 1],
  ['drops', 'a change of store', changeStore, 0],
])('%s its ad if there is none after %s', async (_, __, reload, ads) => {
  const shownAds = () => screen.queryAllByLabelText('Chesapeake')
  serve({id: 'a', altText: 'Chesapeake'})
  openWidget(<Banner />)
  await screen.findByLabelText('Chesapeake')
  serve()
  await reload()
  await waitFor(() => expect(sandbox.requests(platform)).toHaveLength(2))
  // The second request has been sent, but its answer may still be on the way. Without this pause
  // the check for a kept ad could pass too early.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)))
  expect(shownAds()).toHaveLength(ads)
})

// The second column is the delay of the empty answer in milliseconds, the third the number of
// places left afterwards.
it.each([
  ['closes its place at once if it soon turns out that there is no ad', 0, 0],
  ['keeps its place without an ad, also below another screen', 700, 1],
])('%s', async (_, delay, places) => {
  sandbox.answer({method: 'POST', path: `${platform}*`, status: 200, body: {ads: []}, delay})
  openWidget(<Banner />)
  // Before any answer the place is there in both cases.
  expect(shownPlaces()).toHaveLength(1)
  // In steps, because React renders only at the end of each `act`.
  for (let time = 0; time < 1000; time += 200)
    await act(() => new Promise(resolve => setTimeout(resolve, 200)))
  expect(shownPlaces()).toHaveLength(places)
  // Going to another screen and back must neither reopen a closed place nor close a kept one, so
  // the count stays the same.
  act(() => navigationRef.navigate('WebView' as never))
  act(() => navigationRef.goBack())
  expect(shownPlaces()).toHaveLength(places)
})

it('opens a coupon once for two quick taps, and reports both', async () => {
  // The address isn't a web address, so `openAdLink` leaves it to the link router, which is set to
  // the real one here.
  setLinkRouter(navigateToPage)
  serve({id: 'a', appCTAUrl: 'kxshop://coupon/500131'})
  openWidget(<Banner />)
  const banner = await screen.findByTestId('BannerAdClickTestID')
  // Both presses come without a pause, so the second reaches the banner before the shopper could
  // see a new screen. The stack may gain one coupon screen, yet both clicks count.
  fireEvent.press(banner)
  fireEvent.press(banner)
  expect(navigationRef.getRootState()?.routes.map(({name}) => name)).toEqual([
    'Home',
    'CouponDetailComponent',
  ])
  await waitFor(() => expect(reports()).toEqual(['a click', 'a click']))
})

it('keeps a script out of the web view', async () => {
  // The address ends in 'http', so a check that merely looks for those letters somewhere would let
  // it through.
  serve({id: 'a', appCTAUrl: 'javascript:steal()//http'})
  openWidget(<Banner />)
  await press('BannerAdClickTestID')
  // The click is still reported. Waiting for it also makes sure that the press was handled before
  // the route is checked.
  await waitFor(() => expect(reports()).toEqual(['a click']))
  expect(shownRoute()?.name).not.toBe('WebView')
})

it('asks for nothing while banners are switched off', async () => {
  // The switch has to be set before the widget opens, because the hook reads it while loading.
  await configureApp({IS_BANNER_AD_ENABLED: 'false'})
  openWidget(<Banner />)
  // Looks at the loading state right after the first render, when a request that had been started
  // would still be waiting.
  expect(store.getState().bannerAdsReducer.bannerAdsLoading).toBe(false)
})

/**
 * Longer than the 43 characters that `shortHeading` keeps. The programme banner is found by this
 * full text, which proves that its label isn't cut.
 */
const heading = 'x'.repeat(50)

// biome-ignore format: one case a line
it.each<[string, object, object, string | RegExp, boolean]>([
  ['an own picture',          {inHouseAd: 'YES', altText: 'Own'},             {},                               'Own',         false],
  ['a picture of nobody',     {altText: 'Whose'},                             {},                               'Whose',       true],
  ['a branded banner',        {category: 'Branded Banner Ad'},                {},                               'Banner Ad',   true],
  ['a programme banner',      {category: 'Tavlo Coupon Banner Ad'},           {},                               heading,       true],
  ['a promotion',             {category: 'Promo', inHouseAd: 'no'},           {},                               'Sale badge',  false],
  ['a paid coupon as a row',  {coupons, inHouseAd: ' No '},                   {isComingFromCouponScreen: true}, /clip/i,       true],
  ['a coupon of nobody',      {coupons},                                      {},                               /clip/i,       false],
  ['a coupon ad as a pencil', {coupons, altText: 'Thin'},                     {type: 'pencil-banner'},          'Thin',        true],
])('draws %s', async (_, ad, props, label, isSponsored) => {
  // The case's fields come last and may replace the defaults. With no reporter passed, this checks
  // the drawing alone.
  openWidget(<BannerAds adData={{id: 'a', headingText: heading, ...ad} as BannerAdRecord} {...props} />)
  expect(await screen.findAllByLabelText(label)).not.toEqual([])
  // Expects exactly one caption or none. The picture without `inHouseAd` has one, while the coupon
  // without it has none, as it is drawn as a tile.
  expect(screen.queryAllByText('Sponsored')).toHaveLength(Number(isSponsored))
})

describe('the carousel', () => {
  // `autoPlay` is off so that the first slide stays in front while the test looks at it.
  const carousel = (
    <BannerAdCarousel
      bannerPayload={params}
      bannerType="medium-banner"
      autoPlay={false}
      isSponseredCarousal
    />
  )

  it('counts the slide in front only, under its own event', async () => {
    // One in-house ad, one paid coupon and one that is neither: a mix, so slides are expected and
    // not coupon tiles.
    serve({id: 'a', position: 1, inHouseAd: 'Yes'}, {id: 'b', inHouseAd: 'no', coupons}, {id: 'c'})
    openWidget(carousel)
    // Both the carousel's own viewport and those of its slides must be mounted, or `setInView`
    // would miss some of them.
    await screen.findByTestId(InViewTestID)
    await screen.findAllByTestId(IN_VIEW_TEST_ID)
    setInView(true)
    // All slides were told that they are in view, but b and c are off stage, so a alone is
    // reported.
    await waitFor(() => expect(reports()).toEqual(['a impression']))
    // The array must match in length as well, so a second ad event under another name would fail
    // the test.
    expect(device.events.filter(({name}) => /ad_/.test(name))).toMatchObject([
      {
        name: 'ad_carousel_impression',
        data: {event_parameter4: '1', event_parameter6: '3', event_parameter13: 'inhousead'},
      },
    ])
  })

  it('shows coupon tiles when all ads are paid coupons', async () => {
    // The values differ in case and have a leading space; `isPaidAd` trims and lowercases them, so
    // both ads count as paid.
    serve({id: 'a', inHouseAd: 'no', coupons}, {id: 'b', inHouseAd: ' NO', coupons})
    openWidget(carousel)
    expect(await screen.findByTestId('TavloCoupons:TrendingCouponList')).toBeVisible()
  })

  // Each row wraps its marks in another array, because `it.each` spreads a row into arguments. The
  // length of the marks is the number of pages, and 0 stands for a page without a mark. With seven
  // pages, index 3 gives 'scroll_50' and index 2 gives undefined.
  it.each([[[100]], [[25, 50, 100]], [[0, 25, 50, 75, 100]], [[0, 25, 0, 50, 0, 75, 100]]])(
    'marks its pages with %j',
    marks =>
      expect(marks.map((_, index) => scrollMarkOf(index, marks.length))).toEqual(
        marks.map(mark => (mark ? `scroll_${mark}` : undefined)),
      ),
  )
})

/**
 * Puts the hook's results into one line of text, so a test can wait for the category and its
 * banner together.
 */
function ListPage() {
  const {categoryData, bannerData, isCategoryLoading} = useCategoryBannerAds({
    plpCategoryId: 'toys',
    placement: 'category',
  })
  return <Text>{isCategoryLoading ? 'loading' : `${categoryData.name} ${bannerData?.banners?.[0].id}`}</Text>
}

describe('a list page', () => {
  const categories = '/category-exp-svc/v1/categories/'

  it('loads its category even on the way from a product, then one banner for it, and is spared the reload', async () => {
    // Sets the stored flag for the way from a product to its list. The category isn't loaded yet,
    // so the flag must not keep it from loading.
    LocalStorage.saveItem(StorageKeys.PLPToPDP, true)
    sandbox.answer({method: 'GET', path: `${categories}toys`, status: 200, body: {id: 'toys', name: 'Toys'}})
    serve({id: 'a'})
    openWidget(<ListPage />)
    expect(screen.getByText('loading')).toBeVisible()
    await screen.findByText('Toys a')
    // The request carries the category's name, which is known only from the category's answer.
    // That shows the order of the two, and the single entry shows that no banner was requested
    // before.
    expect(sandbox.requests(platform)).toMatchObject([{body: {category: 'Toys'}}])

    // Coming back to the page must not load the category again: nothing is loading, and the count
    // of requests is still one.
    act(() => navigationRef.navigate('WebView' as never))
    act(() => navigationRef.goBack())
    expect(store.getState().plpCategoryReducer.dataLoading).toBe(false)
    expect(sandbox.requests(categories)).toHaveLength(1)
  })

  it('stops loading when its category is refused', async () => {
    sandbox.fail('GET', `${categories}toys`, 404)
    openWidget(<ListPage />)
    // The text appears once loading has ended. Neither a name nor a banner is there, but
    // `categoryData` has to remain an object, or reading its name would throw.
    expect(await screen.findByText('undefined undefined')).toBeVisible()
  })
})
