/*
 * Runs the store finder as a whole screen, from the first search to the saved store and the route
 * that follows. The sandbox answers the requests, the mocked device supplies permissions,
 * position, connection and alerts, and the real Redux store and navigation are checked at the end.
 * Most tests first wait for a row, so that the opening search is over before they change an answer
 * or press something. Delayed answers create the moments in which the shopper leaves, taps again
 * or another request comes between.
 */
import {StackActions} from '@react-navigation/native'
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {configureApp, openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {pressText} from '@/test/steps'
import {readPreferredStore} from '@/localStorage/profile'
import {navigationRef} from '@/navigation/navigationRef'
import {device, openAlert, setAppState} from '@/platform/__mocks__/device'
import {MAKE_MY_STORE} from '@/requests/actions'
import {store} from '@/requests/store'
import {setError} from '@/slices/error'

const SEARCH = '/store-exp-svc/v2/stores/search'
const PROFILE = '/profile-exp-svc/v1/users/'
const BANNERS = '/marketing-exp-svc/v1/platform/'

/**
 * The bodies of the searches so far, so a test can check both what was sent and how often.
 */
const searches = () => sandbox.requests(SEARCH).map(({body}) => body)
/**
 * Waits for the row to appear. The `^` matters, because the info button's label, "store info Kovex
 * Dallas", also contains the store's name.
 */
const row = (name: string) => screen.findByLabelText(new RegExp(`^Kovex ${name}, Store`))
const search = (text: string) => {
  const field = screen.getByTestId('StoreFinder:SearchBarTextInput')
  fireEvent.changeText(field, text)
  fireEvent(field, 'submitEditing')
}

// Without a position the finder starts from a ZIP code. Tests that need a position set the answer
// to "granted" themselves.
beforeEach(() => {
  device.permissionAnswers.location = 'blocked'
})

// A position is sent as coordinates with an empty text. Without one, the postal code of the
// opener's store is searched. A store without an address, as in the third case, leads to 23320.
it.each([
  ['the position', 'granted', undefined, {latitude: 36.3, longitude: -86.62, searchValue: ''}],
  ['the opener’s store', 'blocked', {address: {postalCode: '23510'}}, {latitude: '', searchValue: '23510'}],
  ['the default ZIP code', 'blocked', {storeId: '1'}, {latitude: '', searchValue: '23320'}],
] as const)('starts at %s', async (_, answer, currentStore, body) => {
  device.permissionAnswers.location = answer
  // An error left behind by another screen must not count here. Taken as the finder's own, the 503
  // would replace the whole list.
  store.dispatch(setError({statusCode: 503, screenName: 'searchPLP'}))
  openScreen('storeFinder', {currentStore})
  expect(await screen.findByText('Nearby Stores')).toBeVisible()
  // Arrays must match in length too, so this also proves that opening the screen sends a single
  // search.
  expect(searches()).toMatchObject([body])
})

it('keeps the list when a search finds nothing or is not allowed', async () => {
  openScreen('storeFinder')
  await row('Norfolk')
  search('St. Louis')
  expect(openAlert()?.message).toBe('Special Characters Not Allowed.')
  search('Atlantis')
  await waitFor(() => expect(openAlert()?.message).toMatch(/^No Stores Available/))
  // A successful status without a `stores` list is treated as an error, not as an empty result,
  // hence the different alert.
  sandbox.answer({method: 'POST', path: SEARCH, status: 200, body: {message: 'OK'}})
  search('Dallas')
  await waitFor(() => expect(openAlert()?.message).toMatch(/^An error occurred/))
  expect(await row('Norfolk')).toBeVisible()
  // The three are the opening search, Atlantis and Dallas. "St. Louis" was turned down before a
  // request was sent.
  expect(searches()).toHaveLength(3)
})

it('takes the same text again only after a failure', async () => {
  openScreen('storeFinder')
  await row('Norfolk')
  // The failure applies to the next search alone, so the second "Dallas" gets its stores.
  sandbox.fail('POST', SEARCH, 404)
  search('Dallas')
  expect(await screen.findByText('No Results')).toBeVisible()
  search('Dallas')
  await row('Dallas')
  search('Dallas')
  // No loader right after submitting means that the third "Dallas", which repeats a successful
  // search, started nothing.
  expect(screen.queryByLabelText('loading')).toBeNull()
})

it.each([
  ['is refused', () => sandbox.fail('POST', SEARCH, 400), /^An error occurred/],
  ['gets no answer', () => sandbox.answer({method: 'POST', path: SEARCH, drop: true}), /^An error occurred/],
  ['starts offline', () => Object.assign(device, {isConnected: false}), /^Service interruption/],
])('says once that a search failed when it %s', async (_, spoil, message) => {
  // The list loads before `spoil` runs, so the failure hits the typed search and there are rows
  // left to keep.
  openScreen('storeFinder')
  await row('Norfolk')
  spoil()
  search('Dallas')
  await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
  // The full list of alerts is compared, so a second message for the same failure would break the
  // test.
  expect(device.alerts.map(alert => alert.message)).toEqual([expect.stringMatching(message)])
  expect(await row('Norfolk')).toBeVisible()
})

it('reports a search and the opened result', async () => {
  openScreen('storeFinder')
  await row('Norfolk')
  search('Dallas')
  fireEvent.press(await screen.findByLabelText('store info Kovex Dallas'))
  // The filter takes in both names, `store_search_result` and `search_result_click`, and the match
  // also checks their order.
  const reported = device.events.filter(({name}) => name.includes('search_result'))
  expect(reported).toMatchObject([
    {name: 'store_search_result', data: {event_parameter1: 'Dallas', event_parameter3: 'global search'}},
    {name: 'search_result_click', data: {event_parameter1: 'Dallas', event_parameter4: 'Kovex Dallas'}},
  ])
})

it('leads home when the service is down', async () => {
  sandbox.fail('POST', SEARCH, 503)
  openScreen('storeFinder')
  await pressText('Back To Home')
  expect(shownRoute()?.name).toBe('Home')
})

it('keeps the old store after a refusal, and saves the new one at the second try', async () => {
  await configureApp({IS_YEXT_ENABLED: 'true'})
  await signIn('cleo@example.com')
  const updateStore = jest.fn()
  // Kept for comparison: the refused save below must leave the stored record as it was.
  const before = readPreferredStore()
  sandbox.fail('PUT', `${PROFILE}*`, 400)
  openScreen('storeFinder', {updateStore})

  fireEvent.press(await row('Norfolk'))
  await waitFor(() => expect(openAlert()?.message).toBe('An error occurred. Please try again later.'))
  expect(readPreferredStore()).toEqual(before)

  fireEvent.press(await row('Norfolk'))
  expect(await screen.findByText('Home')).toBeVisible()
  expect(readPreferredStore()?.storeNumber).toBe('1750')
  // One call after two tries shows that the opener isn't told about the refused one.
  expect(updateStore).toHaveBeenCalledTimes(1)
  // The last request is the second try; the refused one came before it.
  expect(sandbox.requests(PROFILE).at(-1)?.body).toMatchObject({storeid: '1750', nonTavloCouponUser: true})
})

it('asks for no other banner while a choice closes it', async () => {
  await signIn()
  openScreen('storeFinder')
  fireEvent.press(await row('Norfolk'))
  expect(await screen.findByText('Home')).toBeVisible()
  // The one request dates from opening the screen. While the choice is saved, `StoreFinder` passes
  // a request without slots.
  expect(sandbox.requests(BANNERS)).toHaveLength(1)
})

it('takes over the store that the profile got although the shopper went back before the answer', async () => {
  await signIn()
  const updateStore = jest.fn()
  // The delay holds the answer back until the finder has been left.
  sandbox.answer({method: 'PUT', path: `${PROFILE}*`, delay: 300})
  openScreen('storeFinder', {updateStore})
  fireEvent.press(await row('Norfolk'))
  act(() => navigationRef.goBack())
  expect(shownRoute()?.name).toBe('Home')

  await waitFor(() => expect(readPreferredStore()?.storeNumber).toBe('1750'))
  expect(store.getState().preferredStoreReducer.currentSelectedStoreNumber).toBe('1750')
  expect(updateStore).toHaveBeenCalledTimes(1)
  // The late answer updates the stored data but must not navigate again, so the shopper stays on
  // Home.
  expect(shownRoute()?.name).toBe('Home')
})

it('closes only itself when another page covers it before the answer', async () => {
  await signIn()
  sandbox.answer({method: 'PUT', path: `${PROFILE}*`, delay: 300})
  openScreen('storeFinder')
  fireEvent.press(await row('Norfolk'))
  act(() => navigationRef.dispatch(StackActions.push('ProductDetail')))
  // The stack was Home, StoreFinder, ProductDetail. The finder has to be taken out from beneath
  // the top page; simply going back would close ProductDetail instead.
  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes.map(({name}) => name)).toEqual(['Home', 'ProductDetail']),
  )
  expect(readPreferredStore()?.storeNumber).toBe('1750')
})

it('keeps to the first store when another row lies under the second tap', async () => {
  await signIn()
  sandbox.answer({method: 'PUT', path: `${PROFILE}*`, delay: 300})
  openScreen('storeFinder')
  // Both rows are found before the first press, so that the second press falls into the 300 ms in
  // which the first choice is being saved.
  const [first, second] = [await row('Norfolk'), await row('Chesapeake')]
  fireEvent.press(first)
  fireEvent.press(second)
  await screen.findByText('Home')
  expect(readPreferredStore()?.storeNumber).toBe('1750')
  expect(sandbox.requests(PROFILE)).toHaveLength(1)
})

it('does not take the answer to another chooser for its own', async () => {
  await signIn()
  const before = readPreferredStore()
  // The finder's own request stays open for two seconds, long enough for another one to be
  // answered first.
  sandbox.answer({method: 'PUT', path: `${PROFILE}*`, delay: 2000})
  openScreen('storeFinder')
  fireEvent.press(await row('Norfolk'))
  // The request must have gone out before the sandbox gets a new answer, or the finder itself
  // would receive the quick one.
  await waitFor(() => expect(sandbox.requests(PROFILE)).toHaveLength(1))

  sandbox.answer({method: 'PUT', path: `${PROFILE}*`, status: 200, body: {message: 'Saved'}})
  act(() => void store.dispatch(MAKE_MY_STORE({cid: '1', storeid: '1752'})))
  // Both choosers share this reducer, so its `success` turns true for the other request. The
  // finder must not save its store or close because of that, and its loader has to end as well.
  await waitFor(() => expect(store.getState().preferredStoreReducer.success).toBe(true))
  expect(readPreferredStore()).toEqual(before)
  expect(shownRoute()?.name).toBe('StoreFinder')
  expect(screen.queryByLabelText('loading')).toBeNull()
})

// The answer mixes two complete stores, a `null` and a store without id or coordinates. The last
// one still gets a row, but pressing it stores nothing.
it('pins the stores that have coordinates, and never saves one without an id', async () => {
  const stores = [
    {storeId: '1', geodata: {latitude: 36, longitude: -76}},
    {storeId: '2', geodata: {latitude: 37, longitude: -76.5}},
    null,
    {name: 'Kovex Nowhere', storeNumber: '3'},
  ]
  sandbox.answer({method: 'POST', path: SEARCH, status: 200, body: {stores}})
  openScreen('storeFinder')
  fireEvent.press(await row('Nowhere'))
  expect(readPreferredStore()).toBeNull()

  const pins = screen.getAllByTestId(/^pin /, {includeHiddenElements: true})
  expect(pins).toHaveLength(2)
  fireEvent.press(pins[1])
  // The first move fits both pins: latitudes 36 and 37 give the center 36.5 and a span of 1,
  // longitudes -76 and -76.5 give -76.25 and 0.5. The second centers on the pressed pin with a
  // closer view.
  expect(device.mapMoves).toEqual([
    {latitude: 36.5, longitude: -76.25, latitudeDelta: 1, longitudeDelta: 0.5},
    {latitude: 37, longitude: -76.5, latitudeDelta: 0.08, longitudeDelta: 0.06},
  ])
})

describe('in onboarding', () => {
  it('lists no guessed stores, locates after the settings, and leads a guest on', async () => {
    openScreen('storeFinder', {isOnboardingJourney: true, screenCount: 2})
    await screen.findByTestId('pin 0', {includeHiddenElements: true})
    // The pins are already there at this point, so the missing heading means a hidden list and not
    // a search still under way.
    expect(screen.queryByText('Nearby Stores')).toBeNull()

    device.permissions.location = 'granted'
    device.permissionAnswers.location = 'granted'
    // Plays the return from the settings app. The finder then notices the new permission and
    // searches around the position.
    act(() => ['background' as const, 'inactive' as const, 'active' as const].forEach(setAppState))
    fireEvent.press(await row('Gallatin'))
    expect(shownRoute()).toMatchObject({name: 'EnableNotification', params: {screenCount: 3}})
    expect(readPreferredStore()?.storeNumber).toBe('1841')
    // A guest's choice is kept on the device, so no profile request may be sent.
    expect(sandbox.requests(PROFILE)).toEqual([])
  })

  it('offers to turn on location when the button is pressed, not on each return to the app', async () => {
    // Location is permitted, but the device has no position to give, as when location is turned
    // off.
    Object.assign(device, {position: undefined})
    device.permissionAnswers.location = 'granted'
    openScreen('storeFinder', {isOnboardingJourney: true})
    await screen.findByTestId('pin 0', {includeHiddenElements: true})
    await act(async () => (['background', 'active'] as const).forEach(setAppState))
    // Coming back to the app alone must not bring up the offer; the press on the button below
    // does.
    expect(device.locationOffers).toBe(0)
    const button = 'StoreFinderMap:MapComponentCurrentLocationButton'
    fireEvent.press(screen.getByTestId(button, {includeHiddenElements: true}))
    await waitFor(() => expect(device.locationOffers).toBe(1))
  })

  // Two stacks of different depth show that skipping removes the steps down to ProductDetail,
  // however many there are, and puts the notification step on top.
  it.each([
    [['Login', 'enableMyLocation']],
    [['Login', 'SignUp', 'PhoneVerification', 'WelcomeScreen', 'enableMyLocation']],
  ] as const)('closes %j down to the product page when it is skipped', async steps => {
    openScreen(
      'storeFinder',
      {isOnboardingJourney: true, isComingFromPDP: true},
      {above: ['Home', 'ProductDetail', ...steps]},
    )
    await pressText('Skip')
    expect(navigationRef.getRootState()?.routes.map(({name}) => name)).toEqual([
      'Home',
      'ProductDetail',
      'EnableNotification',
    ])
  })
})
