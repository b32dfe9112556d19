/*
 * Mounts the coupon buttons with `openWidget`, lets `sandbox` answer their requests and checks
 * what a shopper would see, along with the events, alerts and requests that result. An answer is
 * set up before the press or dispatch that asks for it, and delays decide which of two answers
 * comes first. Tests of clipping sign in first, because a guest's press leads elsewhere. Titles
 * serve as the sign of a coupon's state: "Clip Coupon" before a clip and "Unclip" after it.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {Profiler} from 'react'
import {View} from 'react-native'
import {openWidget, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventNames, press, pressText} from '@/test/steps'
import {getWebBaseUrl} from '@/config/configuration'
import {device, pressAlertButton} from '@/platform/__mocks__/device'
import {GET_COUPONS} from '@/requests/actions'
import {store} from '@/requests/store'
import type {CouponRecord} from '@/types/coupon'
import {ClipButton} from './ClipButton'
import {CouponSection} from './CouponSection'
import {KXClipCouponButton} from './KXClipCouponButton'
import {couponsLinkOf} from './useCouponSection'

const path = '/coupons-exp-svc/v2/coupons'
/**
 * `more` is spread last, so even an explicit `selectionToken: undefined` replaces the default
 * token.
 */
const offer = (id: string, more?: Partial<CouponRecord>): CouponRecord => ({
  id,
  offer: 'Save $1.00',
  state: 'AVAILABLE',
  selectionToken: `select-${id}`,
  offerGroup: 'IBOTTA',
  fromIBotta: true,
  ...more,
})
const [popcorn, juice] = [offer('500118'), offer('500109')]

/**
 * The named view lets a test tell apart buttons that have the same title.
 */
const listButton = (name: string, coupon: CouponRecord) => (
  <View testID={name}>
    <ClipButton couponDetail={coupon} />
  </View>
)
const buttonIn = (name: string) => within(screen.getByTestId(name)).getByRole('button')
const expectTitle = (name: string, title: string) =>
  waitFor(() => expect(buttonIn(name)).toHaveTextContent(title))
/**
 * Reading the list uses the same path with GET, so only PUT requests count as clips and unclips.
 */
const clips = () => sandbox.requests(path).filter(({method}) => method === 'PUT')

it('shows a clip on every button of that coupon, and renders no other row', async () => {
  await signIn()
  const onOtherRender = jest.fn()
  openWidget(
    <>
      {listButton('row', popcorn)}
      <KXClipCouponButton couponDetail={popcorn} />
      <CouponSection coupons={[popcorn]} />
      <Profiler id="other" onRender={onOtherRender}>
        {listButton('other', juice)}
      </Profiler>
    </>,
  )
  // Mounting has already called the profiler. Without this reset the last check would fail
  // whatever the press did.
  onOtherRender.mockClear()
  fireEvent.press(buttonIn('row'))
  await waitFor(() => expect(screen.getAllByText('Unclip')).toHaveLength(3))
  expect(onOtherRender).not.toHaveBeenCalled()
  expect(device.events.find(({name}) => name === 'coupon_clip_attempt')?.data.event_parameter1).toBe('500118')
})

// The events are filtered by name and compared as a whole list, so a second attempt or success
// would fail the test. The number inside the clip's own id varies, hence the pattern.
it('reports a carousel’s clip once as an attempt and once as a success', async () => {
  await signIn()
  const coupon = offer('500118', {badges: ['expiringSoon'], categories: ['snacks', 'party']})
  openWidget(<KXClipCouponButton couponDetail={coupon} sourceInfo={{sourceName: 'Trending'}} />)
  fireEvent.press(screen.getByText('Clip Coupon'))
  await screen.findByText('Unclip')
  const names = ['coupon_clip_attempt', 'coupon_clip_success']
  const data = {
    event_parameter4: 'expiring_soon_badge',
    event_parameter6: 'snacks,party',
    event_parameter7: 'Trending',
    event_parameter22: expect.stringMatching(/^CLIP_\d+_500118$/),
  }
  expect(device.events.filter(({name}) => names.includes(name))).toMatchObject(
    names.map(name => ({name, data})),
  )
  expect(device.tags).toMatchObject(names.map(name => ({name, data: {coupon_id: '500118'}})))
})

it('keeps clips apart that are answered out of order, and sends a double press once', async () => {
  await signIn()
  sandbox.answer({method: 'PUT', path: `${path}/500118`, status: 503, delay: 600})
  openWidget(
    <>
      {listButton('slow', popcorn)}
      {listButton('fast', juice)}
    </>,
  )
  const slow = buttonIn('slow')
  // The shared `act` holds back rendering until both presses are done, so the second one meets a
  // button that isn't disabled yet. Something other than `disable` has to stop it.
  act(() => {
    fireEvent.press(slow)
    fireEvent.press(slow)
  })
  fireEvent.press(buttonIn('fast'))
  await expectTitle('fast', 'Unclip')
  expect(buttonIn('slow')).toBeDisabled()
  // The failed clip returns to its first title about 600 ms later, and the other coupon must keep
  // its own result.
  await expectTitle('slow', 'Clip Coupon')
  expect(buttonIn('fast')).toHaveTextContent('Unclip')
  // Three presses lead to two requests, one for each coupon.
  expect(clips()).toHaveLength(2)
})

it.each([
  [{status: 409}, 'Coupon Already Clipped'],
  [{status: 410}, 'Coupon Not Available'],
  [{status: 500}, 'Something Has Gone Wrong'],
  [{drop: true}, 'Something Has Gone Wrong'],
  [{status: 401}, 'You are not logged in'],
])('tells the shopper of the refusal %j, and clips at the next press', async (answer, toast) => {
  await signIn()
  sandbox.answer({method: 'PUT', path: `${path}/500118`, ...answer})
  openWidget(<KXClipCouponButton couponDetail={popcorn} />)
  fireEvent.press(screen.getByText('Clip Coupon'))
  expect(await screen.findByText(toast)).toBeVisible()
  // The refusal set above is used up by the first press, so this one succeeds.
  await pressText('Clip Coupon')
  expect(await screen.findByText('Unclip')).toBeVisible()
  expect(screen.queryByText(/unable to clip|already saved|no longer available/)).toBeNull()
})

it('tells the shopper of a second refusal after the toast of the first was closed', async () => {
  await signIn()
  sandbox.fail('PUT', `${path}/500118`, 500)
  sandbox.answer({method: 'PUT', path: `${path}/500109`, status: 500, delay: 500})
  openWidget(
    <>
      {listButton('fast', popcorn)}
      {listButton('slow', juice)}
    </>,
  )
  // The slow coupon is pressed first but refused last, 500 ms after its request. That leaves time
  // to close the first toast and see it gone before the second appears.
  fireEvent.press(buttonIn('slow'))
  fireEvent.press(buttonIn('fast'))
  await press('KXError:CrossButton')
  expect(screen.queryByText('Something Has Gone Wrong')).toBeNull()
  expect(await screen.findByText('Something Has Gone Wrong')).toBeVisible()
})

it('shows the service’s reason once, however many buttons there are', async () => {
  await signIn()
  sandbox.fail('PUT', `${path}/500118`, 400, 'Limit reached')
  openWidget(
    <>
      <KXClipCouponButton couponDetail={popcorn} />
      <KXClipCouponButton couponDetail={juice} />
    </>,
  )
  fireEvent.press(screen.getAllByText('Clip Coupon')[0])
  // The list must match in length too, so an alert from each of the two buttons would fail here.
  await waitFor(() => expect(device.alerts).toMatchObject([{message: 'Limit reached'}]))
  expect(store.getState().couponsReducer.clipCouponError).toBeNull()
})

it('tells the shopper of a coupon that can’t be clipped', async () => {
  await signIn()
  openWidget(listButton('row', offer('500104', {selectionToken: undefined})))
  fireEvent.press(buttonIn('row'))
  expect(await screen.findByText('Coupon Not Available')).toBeVisible()
  // Without a selection token the press ends in the toast and no request is sent.
  expect(clips()).toEqual([])
})

it('unclips only after the shopper has confirmed it', async () => {
  await signIn()
  openWidget(listButton('row', offer('500132', {state: 'CLIPPED'})))
  fireEvent.press(buttonIn('row'))
  pressAlertButton('Cancel')
  expect(eventNames()).toEqual(expect.arrayContaining(['coupon_unclip_attempt', 'coupon_unclip_cancel']))
  fireEvent.press(buttonIn('row'))
  act(() => pressAlertButton('Unclip'))
  await expectTitle('row', 'Clip Coupon')
  // The first press was cancelled, so the confirmed one must have sent the only request.
  expect(clips()).toMatchObject([{body: {action: 'UNCLIP'}}])
})

it('lets a later answer overrule a clip, but not one that was asked for before it', async () => {
  await signIn()
  openWidget(listButton('row', popcorn))
  const answerAvailable = (delay: number) => {
    sandbox.answer({method: 'GET', path, status: 200, body: {coupons: [popcorn]}, delay})
    // The executor runs at once, so the list is requested before this function returns. The
    // promise resolves when that list arrives.
    return new Promise(onList => act(() => void store.dispatch(GET_COUPONS({onList}))))
  }
  // This list is asked for before the clip and arrives 600 ms later, still with the coupon as
  // available. It must not undo the clip, whereas the list asked for afterwards may.
  const earlier = answerAvailable(600)
  fireEvent.press(buttonIn('row'))
  await expectTitle('row', 'Unclip')
  await act(() => earlier)
  expect(buttonIn('row')).toHaveTextContent('Unclip')
  answerAvailable(0)
  await expectTitle('row', 'Clip Coupon')
})

it('renders no button again when the same coupons arrive once more', async () => {
  await signIn()
  const onRender = jest.fn()
  openWidget(
    <Profiler id="row" onRender={onRender}>
      {listButton('row', popcorn)}
    </Profiler>,
  )
  onRender.mockClear()
  sandbox.answer({method: 'GET', path, status: 200, body: {coupons: [popcorn]}})
  // Waiting for `onList` matters: checked earlier, the test would pass before the list had
  // arrived.
  await act(() => new Promise(onList => void store.dispatch(GET_COUPONS({onList}))))
  expect(onRender).not.toHaveBeenCalled()
})

it('follows a later answer after a clip whose own answer was lost', async () => {
  await signIn()
  openWidget(listButton('row', popcorn))
  sandbox.answer({method: 'PUT', path: `${path}/500118`, drop: true})
  fireEvent.press(buttonIn('row'))
  await screen.findByText('Something Has Gone Wrong')
  // The service had clipped the coupon although its answer was dropped, so the next list has to
  // correct the button.
  sandbox.answer({method: 'GET', path, status: 200, body: {coupons: [{...popcorn, state: 'CLIPPED'}]}})
  act(() => void store.dispatch(GET_COUPONS({})))
  await expectTitle('row', 'Unclip')
})

it('sends a guest to the login', () => {
  // The record says clipped, yet a guest still gets the sign-in title.
  openWidget(listButton('row', offer('500118', {state: 'CLIPPED'})))
  fireEvent.press(screen.getByText('Sign In to Clip Coupon'))
  expect(shownRoute()?.name).toBe('Login')
  expect(eventNames()).not.toContain('coupon_clip_attempt')
})

it('asks a shopper without a phone number to complete the profile', async () => {
  await signIn('bob@example.com')
  openWidget(listButton('row', popcorn))
  fireEvent.press(buttonIn('row'))
  act(() => pressAlertButton('Complete Your Profile'))
  expect(shownRoute()).toMatchObject({name: 'Profile', params: {isComingFromAccount: true}})
})

it('leads from a product with several coupons to their place on its page', () => {
  // 4 is the id of the coupon carousel in `PDP_SLOT_ID`. A product id is enough for a link; an
  // address on the shop's own site keeps its path and query, so the id is joined with `&`; another
  // site gives no link.
  expect(couponsLinkOf({productId: 123})).toBe('kxshop://product/123?scrollToDestination=4')
  expect(couponsLinkOf({id: 'KX1', appCTAUrl: `${getWebBaseUrl()}/product/soap/7?ad=1`})).toBe(
    'kxshop://product/soap/7?ad=1&scrollToDestination=4',
  )
  expect(couponsLinkOf({appCTAUrl: 'https://example.com/soap'})).toBeUndefined()
})
