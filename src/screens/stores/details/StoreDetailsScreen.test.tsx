/*
 * Tests the store details screen through real navigation, with the server and the device replaced
 * by test doubles. A shared helper opens the screen above the home and finder screens, so that
 * going back and closing have somewhere to lead. The tests then press controls as a shopper would
 * and check what is shown, which links open, which route is on top and which store is stored as
 * preferred.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {press, pressText} from '@/test/steps'
import {readPreferredStore} from '@/localStorage/profile'
import {navigationRef} from '@/navigation/navigationRef'
import {device, openAlert} from '@/platform/__mocks__/device'
import {GET_STORE_DETAILS_API} from '@/requests/actions'
import {store} from '@/requests/store'

const BUTTON = 'StoreDetails:MakeThisMyStoreButton'

/**
 * The id is the number with a 2 in front: '1753' opens store '21753'. `more` adds route parameters
 * such as a callback.
 */
const openDetails = (storeNumber: string, more = {}) => {
  const selectedStore = {storeId: `2${storeNumber}`, storeNumber, distance: 2.4, distanceUom: 'mi'}
  openScreen(
    'storeDetails',
    {selectedStore, selectedStoreId: selectedStore.storeId, ...more},
    {above: ['Home', 'StoreFinder']},
  )
}

it('shows distance, hours and amenities, and leads to the store’s ads', async () => {
  openDetails('1753')
  expect(await screen.findByText('2.4mi')).toBeVisible()
  const labels = screen.getAllByTestId('AminitiesSection:IconLabel')
  expect(labels.map(label => label.props.children)).toEqual(['EBT', 'Ice', 'Helium'])
  fireEvent.press(screen.getByTestId('StoreOpenCloseTime:MainView'))
  // Pressing the hours unfolds them into one time for each day of the week.
  expect(screen.getAllByTestId('TimeSlots:Time')).toHaveLength(7)
  expect(screen.getByText('Today')).toBeVisible()

  fireEvent.press(screen.getByText('Current Ads & Books'))
  expect(shownRoute()?.params).toMatchObject({storeId: '1753', storeAddress: '2040 Old Mill Road'})
})

it.each([
  ['ios', 'maps://?q=', 'telprompt:'],
  ['android', 'geo:0,0?q=', 'tel:'],
] as const)('keeps a store’s texts from changing the links (%s)', async (system, map, call) => {
  device.system = system
  const address = {
    address1: '5 Main St #12',
    city: 'Dover',
    state: 'DE',
    postalCode: '19901',
    phone: '*21#555',
  }
  // Keyed by store id, so it must match the number opened below: 21750 for '1750'.
  sandbox.state('stores', {21750: {address}})
  openDetails('1750')
  await pressText('Get Directions')
  fireEvent.press(screen.getByText('Call Store'))
  // An unescaped '#' would start the URL's fragment and cut off the rest of the address, hence
  // '%23'. The phone '*21#555' loses its symbols and is dialed as 21555.
  expect(device.openedUrls.map(({url}) => url)).toEqual([
    `${map}5 Main St %2312,Dover, DE 19901`,
    `${call}21555`,
  ])
})

it.each([
  ['a store without a phone', '1762', 'Call Store'],
  ['a store that has not opened', '1758', 'Make This My Store'],
  ['the shopper’s own store', '1749', 'Make This My Store'],
])('%s lacks a control', async (_, number, text) => {
  await signIn()
  openDetails(number)
  // Waits for the loaded page first; while it is loading the text would be missing anyway and the
  // test would prove nothing.
  await screen.findByText('Get Directions')
  expect(screen.queryByText(text)).toBeNull()
})

it('reads its store again when another screen’s request has taken the place of its own', async () => {
  const path = '/store-exp-svc/v2/stores/21750'
  // The long delay keeps the screen's own request unanswered until the other one has replaced it.
  sandbox.answer({method: 'GET', path, delay: 5000})
  openDetails('1750')
  // The request must be on its way before the screen is left, or there would be nothing to
  // replace.
  await waitFor(() => expect(sandbox.requests(path)).toHaveLength(1))
  act(() => navigationRef.navigate('TabShop'))
  act(() => void store.dispatch(GET_STORE_DETAILS_API({storeId: '21749'})))
  act(() => navigationRef.goBack())
  // On return the screen must not take the replaced request for a failure; the details then appear
  // from a new read.
  expect(screen.queryByText('Try Again')).toBeNull()
  expect(await screen.findByText('Get Directions')).toBeVisible()
})

it('tells why a store is unknown, and keeps a way back', async () => {
  openDetails('0000')
  expect(screen.getByLabelText('loading')).toBeVisible()
  await waitFor(() => expect(openAlert()?.message).toBe('We could not find this store'))
  // A retry goes back to the loading state, and the header still works while it lasts.
  await pressText('Try Again')
  expect(screen.getByLabelText('loading')).toBeVisible()
  await press('KXCategoryHeader:BackIcon')
  expect(shownRoute()?.name).toBe('StoreFinder')
})

it('closes the finder too for a guest', async () => {
  // No sign-in comes first, so the choice is made as a guest, and one press closes both the
  // details and the finder.
  openDetails('1750')
  await press(BUTTON)
  expect(shownRoute()?.name).toBe('Home')
  expect(readPreferredStore()?.storeId).toBe('21750')
})

it('shows the server’s refusal, and returns to the finder once it agrees', async () => {
  await signIn()
  const setMyStore = jest.fn()
  sandbox.fail('PUT', '/profile-exp-svc/*', 400, 'Not this one')
  openDetails('1750', {setMyStore})
  await press(BUTTON)
  await waitFor(() => expect(openAlert()?.message).toBe('Not this one'))
  // A refused change leaves the former preferred store in place.
  expect(readPreferredStore()?.storeId).toBe('21749')

  // The same button works again after the refusal, and this time the change goes through.
  fireEvent.press(screen.getByTestId(BUTTON))
  expect(await screen.findByText('StoreFinder')).toBeVisible()
  // The callback receives the store as it was saved, not the short record that opened the screen.
  expect(setMyStore).toHaveBeenCalledWith(readPreferredStore())
  expect(readPreferredStore()?.storeId).toBe('21750')
})
