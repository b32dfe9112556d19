/*
 * Tests the hub mostly through the whole app: a test signs in, opens the coupons screen and checks
 * what appears, while the sandbox stands in for the services and can delay or fail an answer. Two
 * tables at the start test tabAskedFor and savingsOf directly. Most tests wait for a text of the
 * loaded screen before they act, because requests are still running when openScreen returns.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {configureApp, openScreen, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {CouponListType} from '@/localStorage/constants'
import {navigationRef} from '@/navigation/navigationRef'
import {device, pressAlertButton, setAppState} from '@/platform/__mocks__/device'
import {saveCouponsInStorage} from '@/utils/couponStorage'
import {HubTab, tabAskedFor} from './hubTabs'
import {savingsOf} from './savings'

const path = '/coupons-exp-svc/v2/coupons'
const link = (deepLinkData: string) => ({isComingFromDeepLink: true, deepLinkData})
const clippedLink = link('kxshop://coupons/clipped')
/**
 * A tab's test ID is its full label, count included. More than one element may match, so the first
 * is pressed.
 */
const pressTab = async (label: string) => fireEvent.press((await screen.findAllByTestId(label))[0])

// One link is the beginning of another, "tavlo-coupons" and "tavlo-coupons-activity", yet they
// lead to different tabs. Without params no tab is asked for, which is not the same as asking for
// the recommended one.
it.each([
  [clippedLink, HubTab.CLIPPED],
  [link('https://example.com/tavlo-coupons-activity'), HubTab.CLIPPED],
  [link('kxshop://coupons/expiring'), HubTab.EXPIRING_SOON],
  [link('https://example.com/tavlo-coupons'), HubTab.RECOMMENDED],
  [{isExpiringSoonTab: true}, HubTab.EXPIRING_SOON],
  [undefined, undefined],
])('opens for %j on tab %s', (params, tab) => {
  expect(tabAskedFor(params)).toBe(tab)
})

// Available is the maximum less the clipped value: 2000 - 1250 = 750 cents. The first row also
// checks that the fill stops at 100, and the last that missing amounts count as zero.
it.each([
  [1250, 2000, {clipped: '$12.50', available: '$7.50', fill: 100}],
  [500, 2500, {clipped: '$5.00', available: '$20.00', fill: 25}],
  [undefined, undefined, {clipped: '$0.00', available: '$0.00', fill: 0}],
])('shows %s cents clipped of %s', (clippedValue, maxAvailableSavings, shown) => {
  const wallet = {
    clippedSummary: {clippedValue},
    maxAvailableSavings,
    savingsHistory: {lifetimeSavings: 123456},
  }
  expect(savingsOf(wallet)).toEqual({lifetime: '$1,234.56', ...shown})
})

it('asks for a phone number before it shows the hub', async () => {
  await signIn('bob@example.com')
  openScreen('coupons')
  expect(await screen.findByText('Complete Your Profile')).toBeVisible()
  expect(screen.queryByText('Your Digital ID')).toBeNull()
})

it('offers associates their tab only while the switch is on', async () => {
  await signIn()
  await configureApp({IS_ASSOCIATE_OFFERS_ENABLED: 'false'})
  openScreen('coupons')
  // Waits for the tab's content first. Otherwise the check for the missing tab would pass simply
  // because nothing had been rendered.
  await screen.findByText('Trending')
  expect(screen.queryByText('Associate Offers')).toBeNull()
})

it('asks for the trending coupons beside the categories', async () => {
  const categories = '/category-exp-svc/v1/categories/'
  await signIn()
  // Holds the categories back for two seconds, so that a coupon request made only after their
  // answer would come too late for the check.
  sandbox.answer({method: 'GET', path: `${categories}*`, delay: 2000})
  openScreen('coupons')
  await waitFor(() => expect(sandbox.requests(path)).toHaveLength(1))
  // Status 0 marks the request as still unanswered, which proves that the coupons didn't wait for
  // it.
  expect(sandbox.requests(categories)).toMatchObject([{status: 0}])
})

it('takes an unclipped coupon off the clipped tab and out of its count', async () => {
  await signIn()
  openScreen('coupons', clippedLink)
  await screen.findByText('5 Coupons')
  // Picks the last enabled button, which belongs to the Waggsby coupon whose absence is checked
  // below.
  fireEvent.press(screen.getAllByRole('button', {name: 'Unclip', disabled: false}).at(-1)!)
  act(() => pressAlertButton('Unclip'))
  expect(await screen.findByText('1 Coupon has been unclipped')).toBeVisible()
  // Read without waiting: the list must already be shorter when the message appears. Only the
  // count in the tab's label may follow later.
  expect(screen.getByText('4 Coupons')).toBeVisible()
  expect(screen.queryByText('Waggsby')).toBeNull()
  expect(await screen.findAllByText('Clipped (4)')).not.toEqual([])
})

it('shows the clipped coupons of the last visit when the service fails', async () => {
  await signIn()
  // Stands for the list saved at an earlier visit, with a brand that can't come from the failing
  // request.
  saveCouponsInStorage([{id: '1', brand: 'Plumefold', state: 'CLIPPED'}], CouponListType.CLIPPED_COUPONS_LIST)
  sandbox.fail('GET', path, 400, 'Not now')
  openScreen('coupons', clippedLink)
  // The array has one element, so a second alert for the same failure would break the test.
  await waitFor(() => expect(device.alerts).toMatchObject([{message: 'Not now'}]))
  expect(await screen.findByText('Plumefold')).toBeVisible()
})

it('misses a coupon that was unclipped on the web site, once the shopper returns to the app', async () => {
  await signIn()
  openScreen('coupons', clippedLink)
  await screen.findByText('5 Coupons')
  act(() => setAppState('background'))
  // Changes the clipped coupons on the service while the app is in the background, leaving two of
  // five. Only a new request on return can show that count.
  sandbox.state('users', {'ann@example.com': {clipped: ['500101', '500111']}})
  act(() => setAppState('active'))
  expect(await screen.findByText('2 Coupons')).toBeVisible()
})

it('ends the loader of a tab whose first request fails', async () => {
  await signIn()
  // With no coupons and no answer to come, the tab must show its empty page instead of loading on.
  // The button there then has to lead to the recommended tab.
  sandbox.fail('GET', path, 503)
  openScreen('coupons', {isExpiringSoonTab: true})
  expect(await screen.findByText('No Coupons Expiring Soon')).toBeVisible()
  fireEvent.press(screen.getByText('Explore Coupon Categories'))
  expect(await screen.findByText('Explore By Category')).toBeVisible()
})

it('follows the same link a second time', async () => {
  await signIn()
  openScreen('coupons', clippedLink)
  await pressTab('Recommended')
  await screen.findByText('Explore By Category')
  // The copy has the same content but a new identity, as when a link is opened again. Comparing
  // the params by value would miss it and leave the recommended tab open.
  act(() => navigationRef.navigate('coupons', {...clippedLink}))
  expect(await screen.findByText('Redeemed Coupons')).toBeVisible()
})

it('reloads the wallet and the shown tab at a pull', async () => {
  await signIn()
  openScreen('coupons', clippedLink)
  await screen.findByText('5 Coupons')
  expect(await screen.findByText('$156.00')).toBeVisible()
  expect(screen.getByTestId('Wallet:clippedValue')).toHaveTextContent(/^\$5\.00 /)
  expect(screen.getByTestId('Wallet:Max')).toHaveTextContent(/^\$63\.00 /)
  // Looks the control up at each call, because the props read before a render keep their old
  // values.
  const refreshControl = () => screen.getByTestId('couponsComponent:Container').props.refreshControl.props
  act(() => refreshControl().onRefresh())
  // One request from opening the tab and one from the pull.
  await waitFor(() => expect(sandbox.requests(path)).toHaveLength(2))
  await waitFor(() => expect(refreshControl().refreshing).toBe(false))
  // Likewise two for the wallet: the first at focus, the second at the pull.
  expect(sandbox.requests('/coupons-exp-svc/v2/users')).toHaveLength(2)
})

it('lists and counts a clip that is answered when the clipped tab shows', async () => {
  await signIn()
  openScreen('coupons')
  const [clip] = await screen.findAllByRole('button', {name: 'Clip Coupon', disabled: false})
  // Delays the answer to the clip by 1.5 seconds, long enough for the clipped tab to open first.
  sandbox.answer({method: 'PUT', path: `${path}/*`, delay: 1500})
  fireEvent.press(clip)
  await pressTab('Clipped (5)')
  // Seeing the old count first proves that the clip was still pending. The list and the tab's
  // label must then both go from 5 to 6 without a pull or another change of tab.
  await screen.findByText('5 Coupons')
  expect(await screen.findByText('6 Coupons')).toBeVisible()
  expect(await screen.findAllByText('Clipped (6)')).not.toEqual([])
})
