/*
 * Drives the favourites screen through presses and checks the rows shown, the ids stored and the
 * messages. All tests but the guest one begin with open, which signs in and stores three products
 * before it opens the screen.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {press} from '@/test/steps'
import {logOutUser} from '@/localStorage/session'
import {setConnected} from '@/platform/__mocks__/device'
import {getMyFavouriteList, saveMyFavourites} from '@/utils/deviceFavorites'

const ids = ['KX10003', 'KX10001', 'KX10117']
/**
 * The part after the colon is the product id, so 'MyFavoriteTileClick:KX10003' gives 'KX10003'.
 * The ids come in the order of the rows on screen.
 */
const rows = () => screen.getAllByTestId(/^MyFavoriteTileClick:/).map(row => row.props.testID.split(':')[1])
const storedIds = () => getMyFavouriteList().map(({id}) => id)

const open = async () => {
  await signIn()
  saveMyFavourites(ids.map(id => ({id})))
  openScreen('myFavoriteScreen')
  // Waits for the rows because they are drawn only after the product request has been answered.
  await waitFor(() => expect(rows()).toEqual(ids))
}

it('turns the order round', async () => {
  await open()
  expect(screen.getByTestId('MyFavorites:ItemCount')).toHaveTextContent('3 Items')
  await press('MyFavorites:SortClick')
  await press('SortOptions:Newest First')
  await press('SortModal:ShowResultsButton')
  await waitFor(() => expect(rows()).toEqual([...ids].reverse()))
})

it('removes all and brings them back in their order', async () => {
  await open()
  // Select all, remove, confirm. The storage is not touched before the last of the three.
  for (const testId of ['MyFavorite:CheckboxClick', 'MyFavorite:CrossBtn', 'KXALert:PrimaryButton'])
    await press(testId)
  expect(screen.getByText('3 Items deleted')).toBeOnTheScreen()
  expect(screen.getByText('Your list is empty')).toBeOnTheScreen()
  expect(storedIds()).toEqual([])
  await press('MyFavorite:Undo')
  await waitFor(() => expect(rows()).toEqual(ids))
})

it('unticks a product that is swiped away', async () => {
  await open()
  fireEvent.press(screen.getAllByTestId('MyFavoriteTile:RightIcon')[0])
  await press(`MyFavorite:SwipeDelete${ids[0]}`)
  await press('KXALert:PrimaryButton')
  await waitFor(() => expect(rows()).toEqual(ids.slice(1)))
  // The swiped product was the only one ticked. A tick that outlived it would leave this button
  // enabled.
  expect(screen.getByTestId('MyFavorite:CrossBtn')).toBeDisabled()
})

it('shows the next shopper nothing of the last one’s list', async () => {
  await open()
  await press(`MyFavorite:SwipeDelete${ids[0]}`)
  await press('KXALert:PrimaryButton')
  // The shopper changes while the screen stays open, so the selection and the undo offer have to
  // go without any navigation.
  await act(async () => {
    logOutUser()
    await signIn('bob@example.com')
  })
  expect(screen.getByText('Your list is empty')).toBeOnTheScreen()
  expect(screen.queryByText('Undo')).toBeNull()
})

it('tells of a lost connection', async () => {
  await open()
  act(() => setConnected(false))
  await press('NoInternetAlert:CloseButton')
  expect(screen.queryByText('No Internet Connection')).toBeNull()
})

it('sends a guest back', async () => {
  openScreen('myFavoriteScreen')
  await waitFor(() => expect(shownRoute()?.name).toBe('Home'))
})
