/*
 * Tests the store header and its selected-store bar against the stored store, the slice and the
 * navigator. The first two tests mount the whole header, the last one only the bar with a store
 * made by hand.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {openWidget, shownRoute, signIn} from '@/test/openScreen'
import {Core} from '@/components/tokens/colors'
import {store} from '@/requests/store'
import {savePreferredStoreInStorage} from '@/utils/userStorage'
import {KXStoreHeader} from './KXStoreHeader'
import {ZVStoreSelected} from './ZVStoreSelected'

it('follows the kept store, also one without an address, and hands it to the finder', () => {
  openWidget(<KXStoreHeader />)
  expect(screen.getByText('No Store Selected')).toBeVisible()
  const bareStore = {storeId: '21750', storeNumber: '1750'}
  // Saving notifies the mounted header, so it runs inside `act` to have the new render done before
  // the link is looked up. "Change" appears only once a store is kept.
  act(() => savePreferredStoreInStorage(bareStore))
  fireEvent.press(screen.getByText('Change'))
  expect(shownRoute()).toMatchObject({name: 'StoreFinder', params: {currentStore: bareStore}})
})

it('restores the kept store into the slice while it names another', async () => {
  await signIn()
  openWidget(<KXStoreHeader hideChangeStore storeAddress="12 Market Street" />)
  expect(screen.getByText('12 Market Street')).toBeVisible()
  expect(screen.queryByText('Change')).toBeNull()
  // `storeAddress` is display only; what reaches the slice is the number of the kept store.
  expect(store.getState().preferredStoreReducer.currentSelectedStoreNumber).toBe('1749')
})

it('says that a store is open without a colour of warning', () => {
  // `temporarilyClosed` has to be a boolean here, because the bar leaves out the status when it is
  // undefined.
  const store = {storeId: '21749', temporarilyClosed: false, currentlyOpen: true}
  openWidget(<ZVStoreSelected currentStore={store} />)
  expect(screen.getByText('Open')).toHaveStyle({color: Core.Neutral.n90})
})
