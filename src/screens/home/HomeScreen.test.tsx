/*
 * Opens the home screen against a sandbox that answers its requests, then checks what the shopper
 * sees, which events are counted and what is stored. Blocks are put in the content document
 * through showHome, which writes them before it opens the screen. Tests about refreshing change an
 * answer afterwards and send the app to the background and back. Alerts, events and the crash log
 * are read from the mocked device, the rest from the store and local storage.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {LocalStorage} from '@/localStorage/kxStorage'
import {setFirstTimeLoginFlag} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {device, openAlert, setAppState} from '@/platform/__mocks__/device'
import {GET_HOME_CONTENT_API} from '@/requests/actions'
import {store} from '@/requests/store'
import {savePreferredStoreInStorage} from '@/utils/userStorage'

/**
 * The blocks must be in the sandbox before the screen opens, so that the first request already
 * finds them. It waits just for the search row, so a test still has to await its own blocks.
 */
const showHome = async (...blocks: unknown[]) => {
  sandbox.state('content', {'KX/mapp/screens/home/homeV3.json': blocks})
  openScreen('home')
  await screen.findByTestId('SearchContainer')
}
/**
 * Searches from the end, so a repeated event gives its latest data. It is undefined while the
 * event hasn't been sent, which lets waitFor try again.
 */
const eventOf = (name: string) => device.events.findLast(event => event.name === name)?.data
const quickTiles = {type: 'Quick Tiles', tiles: [{title: 'Free pickup'}]}

// The faulty block stands before a good one, so a fault that stopped the feed would hide "Free
// pickup" as well.
it.each([
  ['has no type', {tiles: []}],
  ['is named like a method of every record', {type: 'constructor'}],
  ['has no list where one belongs', {type: 'Hot Buttons', buttons: 'none'}],
  ['has entries that are no records', {type: 'Content Carousel', homeBanner: [null, 3]}],
  ['throws while it is drawn', {type: 'Product Carousal', promoTitle: {text: 'Sale'}}],
])('draws the next block when one %s', async (fault, block) => {
  // React reports an error thrown while drawing to console.error, and the spy keeps that expected
  // noise out of the test output.
  const complaints = jest.spyOn(console, 'error').mockImplementation()
  await showHome(block, quickTiles)
  expect(await screen.findByText('Free pickup')).toBeVisible()
  expect(openAlert()).toBeUndefined()
  // splice(0) empties the crash log while reading it, so the expected error isn't left behind for
  // a later check. Just the block that throws while drawn is logged: 1 for that case, 0 for the
  // other four.
  expect(device.crashLog.errors.splice(0)).toHaveLength(fault.startsWith('throws') ? 1 : 0)
  complaints.mockRestore()
})

it('asks for its document first on Android, where the second request counts', async () => {
  device.system = 'android'
  // Has to be in place before the screen opens, or the first requests would be missed. The spy
  // still calls the real dispatch, so the screen works as usual.
  const dispatch = jest.spyOn(store, 'dispatch')
  await showHome(quickTiles)
  // Drops actions that aren't requests but keeps the order, so the first two left are the first
  // two things asked for.
  const asked = dispatch.mock.calls.map(([action]) => action.type).filter(type => /^(GET|FETCH)_/.test(type))
  dispatch.mockRestore()
  expect(asked.slice(0, 2)).toEqual([GET_HOME_CONTENT_API.type, GET_HOME_CONTENT_API.type])
})

it('offers to try again when its document doesn’t come', async () => {
  // Affects the first request; the retry below then finds the blocks that showHome has stored.
  sandbox.answer({method: 'GET', path: '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fhome*', drop: true})
  await showHome(quickTiles)
  fireEvent.press(await screen.findByTestId('LoadFailure:TryAgain'))
  expect(await screen.findByText('Free pickup')).toBeVisible()
  expect(screen.queryByTestId('LoadFailure')).toBeNull()
})

// Both the empty array and the text "[]" arrive with status 200, yet they count as a failure: the
// alert opens and the earlier rows stay.
it.each([[[]], ['[]']])('keeps its feed when a refresh is answered %j', async body => {
  const path = '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fhome*'
  await showHome(quickTiles)
  await screen.findByText('Free pickup')
  sandbox.answer({method: 'GET', path, status: 200, body})
  act(() => setAppState('background'))
  act(() => setAppState('active'))
  await waitFor(() => expect(openAlert()?.message).toBe('An error occurred. Please try again later.'))
  expect(screen.getByText('Free pickup')).toBeVisible()
})

it('hides the buttons that make no sense, counts them, and asks a guest for a profile', async () => {
  sandbox.state('content', {'KX/mapp/fragment/whatsNewCarousel/whatsNew.json': {newItems: []}})
  const buttons = [
    {title: "What's New", ctaURL: 'kxshop://whatNew'},
    {title: 'My Favorites'},
    {title: 'List', ctaURL: 'kxshop://shoppingList'},
    {title: 'Help', ctaType: 'webview', ctaURL: 'kxshop://iframe', iframeUrl: 'https://kovex.example/help'},
  ]
  await showHome({type: 'Hot Buttons', buttons})
  // Four buttons go in and two stay, List and Help, which the presses below rely on.
  await waitFor(() => expect(screen.getAllByTestId('KXQuickButtonTestId')).toHaveLength(2))

  fireEvent.press(screen.getByText('List'))
  expect(openAlert()?.title).toBe('Profile Incomplete')
  // The position is counted in the document, not among the buttons on screen: List is the third of
  // four there, so 3 and 4 are expected although two are drawn.
  await waitFor(() =>
    expect(eventOf('hot_button_clicks')).toMatchObject({event_parameter11: '3', event_parameter12: '4'}),
  )
  fireEvent.press(screen.getByText('Help'))
  expect(shownRoute()).toMatchObject({
    name: 'iFrameScreen',
    params: {url: buttons[3].iframeUrl, title: 'Help'},
  })
})

it('keeps a dismissed announcement away, and forgets one that is no longer listed', async () => {
  await signIn()
  LocalStorage.saveItem('ANNOUNCEMENT_BANNER_IDS880001', ['gone', 'store-hours'])
  await showHome()
  expect(await screen.findByText('Coupons end this week')).toBeVisible()
  // The second tap hits the cross of the next announcement.
  for (const _ of ['double', 'tap']) fireEvent.press(screen.getByTestId('closeAnnouncementTestID'))
  // Although the second tap lands on it, the next announcement must survive. The stored list
  // therefore gains "coupons-end" alone, keeps "store-hours", and loses "gone", which is no longer
  // listed.
  expect(screen.getByText('Deals in your inbox')).toBeVisible()
  expect(screen.getAllByTestId('announcementStripTestID')).toHaveLength(1)
  expect(LocalStorage.getItem('ANNOUNCEMENT_BANNER_IDS880001')).toEqual(['store-hours', 'coupons-end'])
})

it('doesn’t let late store details undo the choice of another store', async () => {
  await signIn()
  // The delay of 1500 ms makes the details arrive after the other store has been chosen.
  sandbox.answer({method: 'GET', path: '/store-exp-svc/v2/stores/*', delay: 1500})
  await showHome()
  await screen.findByText('Kovex Chesapeake')
  act(() => savePreferredStoreInStorage({storeId: '7', storeNumber: '7', name: 'Kovex Elsewhere'}))
  // Waits until the late answer has reached the store. Checking the name earlier would pass
  // without the two ever having competed.
  await waitFor(() => expect(JSON.stringify(store.getState().storeDetailsReducer)).toContain('Chesapeake'))
  expect(screen.getByText('Kovex Elsewhere')).toBeVisible()
})

it('refreshes document, wallet and boosted coupons when the app comes back', async () => {
  await signIn()
  await showHome()
  await waitFor(() => expect(LocalStorage.getItem('boostedCouponsIds')).toContain(500105))
  // Replaced while the screen is already open, so the new tile can only come from a request made
  // on return.
  sandbox.state('content', {'KX/mapp/screens/home/homeV3.json': [quickTiles]})
  act(() => setAppState('background'))
  act(() => setAppState('active'))
  expect(await screen.findByText('Free pickup')).toBeVisible()
  await waitFor(() => expect(LocalStorage.getItem('ibottaCouponWallet')).toHaveProperty('savingsHistory'))
})

it('shows the next weekly ad when the app comes back, and keeps the shown one if that fails', async () => {
  savePreferredStoreInStorage(sandbox.user().store!)
  const publications = {method: 'GET', path: '/marketing-exp-svc/v2/publications/*'}
  // Wraps one product in a publication and gives it the ad's name, so the text on screen tells
  // which answer is shown.
  const adOf = (name: string) => {
    const pages = [{products: [{id: name, name}]}]
    return {status: 200, body: {publicationList: [{id: 'ad', name, categories: [{name: 'Featured', pages}]}]}}
  }
  sandbox.answer({...publications, ...adOf('Last week’s tea')})
  await showHome({type: 'Featured Weekly Ad'})
  await screen.findByText('Last week’s tea')
  const returnWith = (answer: object) => {
    sandbox.answer({...publications, ...answer})
    act(() => setAppState('background'))
    act(() => setAppState('active'))
  }
  returnWith({status: 500})
  await waitFor(() => expect(sandbox.requests('/marketing-exp-svc/v2')).toMatchObject([{}, {status: 500}]))
  // Gives the screen 50 ms to react to the failed answer. A check right after the request could
  // pass before the failure had any effect.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(screen.getByText('Last week’s tea')).toBeVisible()

  returnWith(adOf('This week’s tea'))
  expect(await screen.findByText('This week’s tea')).toBeVisible()
})

it('greets a new shopper with a coupon once; the coupon carousel loads afterwards', async () => {
  await signIn()
  setFirstTimeLoginFlag(true)
  await showHome({type: 'Tavlo Coupons Carousal'})
  expect(await screen.findByTestId('CouponInfo: SavingPriceTestID')).toBeOnTheScreen()
  fireEvent.press(screen.getByTestId('WelcomeCoupon:CloseButton'))
  expect(await screen.findByText('Trending Tavlo Coupons')).toBeVisible()
  expect(screen.queryByText('Welcome Ann!')).toBeNull()
  // The flag stays true after the greeting is closed, so it can't be read as "on screen now".
  expect(store.getState().newUserReducer.isWelcomeScreenVisible).toBe(true)
})

/**
 * The same entry serves morning, afternoon and evening, so the result doesn't depend on the hour
 * at which the test runs.
 */
const coffee = {carouselTitle: 'Now', productList: ['KX10109']}

it.each([
  [
    'time of day',
    {type: 'Time of Day Product Carousel', morning: coffee, afternoon: coffee, evening: coffee},
  ],
  ['weekly ad', {type: 'Featured Weekly Ad'}],
])('reads the products of its %s again for a guest who has signed in', async (_, block) => {
  savePreferredStoreInStorage(sandbox.user().store!)
  await showHome(block)
  await screen.findAllByText('Sign In to Clip Coupon')
  act(() => navigationRef.navigate('Login' as never))
  await signIn()
  act(() => navigationRef.goBack())
  // "Unclip" depends on the coupons of the signed-in shopper, so products read for the guest
  // couldn't show it.
  expect(await screen.findAllByText('Unclip')).not.toEqual([])
})
