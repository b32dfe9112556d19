/*
 * Checks the coupon rows, the tap filter and the carousels. The first two tests call the code
 * directly with plain data, while the others render a carousel and look at the screen, the
 * analytics tags, the recorded requests or the route. The strips that load coupons need a
 * signed-in user and a first-login flag set before rendering, because `useCouponCarousel` waits
 * until that flag reads false.
 */
import {fireEvent, renderHook, screen, waitFor} from '@testing-library/react-native'
import {openWidget, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {pressText} from '@/test/steps'
import {setFirstTimeLoginFlag} from '@/localStorage/session'
import {device} from '@/platform/__mocks__/device'
import {IN_VIEW_TEST_ID, InViewPort} from '../InViewPort'
import {CouponCarousel} from './CouponCarousel'
import {couponRowsOf} from './couponRows'
import {KXCouponCarousel} from './KXCouponCarousel'
import {useDebounce} from './useDebounce'

const path = '/coupons-exp-svc/v2/coupons'

// Here a and b share the first row. Then c opens a pair at index 2, which the ad at 3 leaves half
// filled, so d opens a new pair at 4 instead of joining c. In the list view, five entries give
// five rows.
it('pairs coupons in the grid, and gives an ad its own row wherever it stands', () => {
  const entries = [{id: 'a'}, {id: 'b'}, {id: 'c'}, {id: 'ad', headingText: 'Promo'}, {id: 'd'}]
  expect(couponRowsOf(entries, false)).toMatchObject([
    {kind: 'pair', index: 0, second: {id: 'b'}},
    {kind: 'pair', index: 2, coupon: {id: 'c'}},
    {kind: 'ad', index: 3},
    {kind: 'pair', index: 4, coupon: {id: 'd'}},
  ])
  expect(couponRowsOf(entries, true)).toHaveLength(5)
})

it('drops a tap within two seconds of the one before', () => {
  const {debounce} = renderHook(useDebounce).result.current
  // With a mocked clock, the taps fall on exact times without any waiting. Each callback records
  // its own time, so `taken` lists the taps that got through.
  const clock = jest.spyOn(Date, 'now')
  const taken: number[] = []
  for (const time of [0, 1500, 2500, 3600, 3700]) {
    clock.mockReturnValue(time)
    debounce(() => taken.push(time))
  }
  // Restored before the assertion, so that a failure can't leave later tests with a fixed clock.
  clock.mockRestore()
  expect(taken).toEqual([0, 2500, 3600])
})

it('labels the tiles of a sponsored carousel and reports each ad once', () => {
  // The spaces and capitals in `' NO '` check that the carousel trims and lowercases the value
  // before comparing it.
  const ads = ['1', '2'].map(id => ({id: `ad${id}`, inHouseAd: ' NO ' as 'no', coupons: [{id}]}))
  const onImpression = jest.fn()
  openWidget(<KXCouponCarousel isSponseredCarousal data={ads} handleBannerAdImpression={onImpression} />)
  expect(screen.getAllByText('Sponsored')).toHaveLength(2)
  expect(screen.getAllByTestId(IN_VIEW_TEST_ID)).toHaveLength(2)
  const [first, second] = screen.UNSAFE_getAllByType(InViewPort).map(({props}) => props.onChange)
  // Each tile reports in, out, in and out again. These eight reports must lead to only two
  // impressions, one per ad, in the order of the tiles.
  for (const report of [first, second]) for (const isVisible of [true, false, true, false]) report(isVisible)
  expect(onImpression.mock.calls.map(([ad]) => ad.id)).toEqual(['ad1', 'ad2'])
  expect(device.tags.filter(({name}) => name === 'coupon_clip_view')).toHaveLength(2)
})

// The flag starts as true, so no loader may appear. Setting it to false while the strip is mounted
// has to start the load without a new render by the test.
it('loads a strip only once the welcome is over, and keeps its five coupons through a clip', async () => {
  await signIn()
  setFirstTimeLoginFlag(true)
  openWidget(<CouponCarousel isComingFromHome />)
  expect(screen.queryByLabelText('loading')).toBeNull()
  await waitFor(() => setFirstTimeLoginFlag(false))
  fireEvent.press((await screen.findAllByText('Clip Coupon'))[0])
  await screen.findByText('Unclip')
  // Of five buttons one now reads "Unclip", which leaves four. The single GET shows that the clip
  // didn't make the strip load again.
  expect(screen.getAllByText('Clip Coupon')).toHaveLength(4)
  expect(sandbox.requests(path).filter(({method}) => method === 'GET')).toHaveLength(1)
})

// Signing in matters here, because a guest is sent to the hub without the parameter for the tab.
it('leads from the expiring strip to that tab of the hub', async () => {
  await signIn()
  setFirstTimeLoginFlag(false)
  openWidget(<CouponCarousel isComingFromHome isExpiringSoonHome />)
  await pressText('All Coupons')
  expect(shownRoute()).toMatchObject({
    name: 'TabCoupons',
    params: {screen: 'coupons', params: {isExpiringSoonTab: true}},
  })
})
