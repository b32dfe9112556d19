/*
 * Exercises the hearts and their bottom sheet through the real store, with the server and the
 * device replaced by `sandbox` and mocks. Tests sign in or configure the app, mount hearts next to
 * `FavoriteOverlays`, press, and then check three things: which hearts are filled, which requests
 * went out, and which sheet or route is shown. A heart fills before the answer arrives, so many
 * tests check it once right after the press and again after `answered()`. Sandbox answers that
 * concern a press must be set up before that press.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {configureApp, openWidget, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {pressText} from '@/test/steps'
import {deleteShoppingList} from '@/api/favorites'
import {logOutUser} from '@/localStorage/session'
import {device, setConnected} from '@/platform/__mocks__/device'
import {DELETE_SHOPPING_LIST, FETCH_FAVORITE_LISTS_ACTION, GET_SEARCH_PLP_DATA_API} from '@/requests/actions'
import {store} from '@/requests/store'
import type {ProductRecord} from '@/types/product'
import {FavoriteOverlays} from './FavoriteOverlays'
import {KXSaveFavoriteButton} from './KXSaveFavoriteButton'

const items = '/profile-exp-svc/v1/users/880001/favorites/items/'
/**
 * Has no `favorites`, so its heart starts empty, and `primaryFavoriteId` names the list that a
 * first press adds to.
 */
const tea = {id: 'KX10005', description: 'tea', primaryFavoriteId: 'L1'}
/**
 * Is in two lists, with the default one in second place on purpose: code that simply took the
 * first membership would remove `L2` instead of `L1`.
 */
const soap = {
  id: 'KX10001',
  description: 'soap',
  primaryFavoriteId: 'L1',
  favorites: [{favoriteId: 'L2'}, {favoriteId: 'L1', category: ['default']}],
}

/**
 * Keyed by position and not by product id, because a test may show the same product twice.
 */
const open = (...products: ProductRecord[]) =>
  openWidget(
    <>
      {[...products.entries()].map(([place, product]) => (
        <KXSaveFavoriteButton key={place} productData={product} pageName="PLP" />
      ))}
      <FavoriteOverlays />
    </>,
  )
const hearts = () => screen.queryAllByTestId(/^FavoriteButton:/)
const filled = () => hearts().map(heart => heart.props.testID === 'FavoriteButton:Selected')
/**
 * Passes at once when no change is under way, so it belongs after the press that starts one.
 */
const answered = () =>
  waitFor(() => expect(store.getState().favoriteReducer.favoriteProductLoading).toBe(false))
/**
 * Reduces each request to the product id, which is what follows `items` in the path, and its body.
 */
const sent = () => sandbox.requests(items).map(({path, body}) => [path.slice(items.length), body])

/**
 * `void` keeps the promise from `act`, so the read is still running when this returns. That lets a
 * test press a heart before the response arrives; `isRead` waits for the end.
 */
const readProducts = () => act(() => void store.dispatch(GET_SEARCH_PLP_DATA_API({keyword: 'tea'})))
const isRead = () => waitFor(() => expect(store.getState().searchPlpReducer.success).toBe(true))

/**
 * Leaves the chooser open with tea just saved to `L1`. That save is already the first entry of
 * `sent()`, so callers have to skip it or look at the last entry.
 */
const openChooser = async () => {
  await signIn()
  open(tea, soap)
  fireEvent.press(hearts()[0])
  await pressText('Move or add to more lists')
  await screen.findByText('Camping')
}

it('fills every heart of the product at once, and sends one request for two presses', async () => {
  await signIn()
  open(tea, tea)
  fireEvent.press(hearts()[0])
  // Ignored, because the first press has already set `favoriteProductLoading` and the handler
  // reads the store at the moment of the press.
  fireEvent.press(hearts()[1])
  expect(filled()).toEqual([true, true])
  await screen.findByText('Saved to Shopping List')
  expect(filled()).toEqual([true, true])
  expect(sent()).toEqual([['KX10005', {addToLists: ['L1'], removeFromLists: []}]])
  expect(device.events).toContainEqual({
    name: 'addTo_favorites',
    data: expect.objectContaining({event_parameter8: 'PLP', event_parameter17: 'KX10005'}),
  })
})

it('follows a record that was read after the change, not an older one', async () => {
  const search = '/search-exp-svc/v1/search/products'
  const body = {products: [{...tea, name: 'Tea', favorites: []}], count: 1}
  await signIn()
  open(tea)
  // The read starts before the press but answers 1.5 seconds later, so its empty `favorites`
  // describe the time before the change and must not empty the heart.
  sandbox.answer({method: 'GET', path: search, status: 200, body, delay: 1500, times: 1})
  readProducts()
  fireEvent.press(hearts()[0])
  await answered()
  await isRead()
  expect(filled()).toEqual([true])

  // This read starts after the change, so the same body now counts as news and empties the heart.
  sandbox.answer({method: 'GET', path: search, status: 200, body})
  readProducts()
  await waitFor(() => expect(filled()).toEqual([false]))
})

it('shows a change made on another device, once any response contains it', async () => {
  await signIn()
  open({...tea, favorites: [{favoriteId: 'L1'}]})
  expect(filled()).toEqual([true])
  const body = {products: [{...tea, name: 'Tea', favorites: []}], count: 1}
  sandbox.answer({method: 'GET', path: '/search-exp-svc/v1/search/products', status: 200, body})
  readProducts()
  await waitFor(() => expect(filled()).toEqual([false]))
})

it.each([
  ['an empty heart', tea, true],
  ['a filled heart', {...tea, favorites: [{favoriteId: 'L1'}]}, false],
])('lets %s work again after its list was deleted on another device', async (_, product, isFilled) => {
  await signIn()
  open(soap, product)
  // The slice learns the default list.
  fireEvent.press(hearts()[0])
  await screen.findByText('Removed from Shopping List')
  // Calls the API directly instead of dispatching an action, so the server loses the list while
  // the store still believes in it.
  await deleteShoppingList({cid: '880001'}, 'L1')
  fireEvent.press(hearts()[1])
  await answered()
  expect(filled()[1]).toBe(false)
  // Only the row that expects a filled heart presses again. The first press ended with an empty
  // heart in both rows, and this one must find a list that still exists.
  if (isFilled) fireEvent.press(hearts()[1])
  await answered()
  expect(filled()[1]).toBe(isFilled)
})

const deleteDefaultList = () => deleteShoppingList({cid: '880001'}, 'L1')
const readLists = async () => {
  store.dispatch(FETCH_FAVORITE_LISTS_ACTION())
  await waitFor(() => expect(store.getState().favoriteReducer.fetchAllFavoritesLoading).toBe(false))
}

// biome-ignore format: one case a line
it.each<[string, ProductRecord, (() => unknown)[], object]>([
  ['adds to the new default list, known from the lists',     tea,  [deleteDefaultList, readLists],                       {addToLists: ['L2'], removeFromLists: []}],
  ['adds to the new default list, known from later products', tea,  [readLists, deleteDefaultList, readProducts, isRead], {addToLists: ['L2'], removeFromLists: []}],
  ['removes from the list that is left',                     soap, [deleteDefaultList, readLists],                       {addToLists: [], removeFromLists: ['L2']}],
])('%s, after the default list was deleted on another device', async (_, product, steps, change) => {
  await signIn()
  open(product)
  // The steps run strictly one after the other. In the second row the lists are read before the
  // deletion, so only the later product read can reveal that `L2` is the default now.
  for (const step of steps) await act(async () => void (await step()))
  fireEvent.press(hearts()[0])
  await answered()
  expect(sent()).toEqual([[product.id, change]])
})

it('takes a product out of the default list first', async () => {
  await signIn()
  open(soap)
  fireEvent.press(hearts()[0])
  // The heart stays filled, because soap is still in `L2` after leaving `L1`.
  expect(filled()).toEqual([true])
  await screen.findByText('Removed from Shopping List')
  expect(sent()).toEqual([['KX10001', {addToLists: [], removeFromLists: ['L1']}]])
})

it.each<[string, () => void]>([
  ['a refusal', () => sandbox.answer({method: 'POST', path: `${items}*`, status: 400, body: {title: 'No'}})],
  ['an expired session', () => sandbox.fail('POST', `${items}*`, 401)],
  ['a server failure', () => sandbox.fail('POST', `${items}*`, 500)],
  ['a lost answer', () => sandbox.answer({method: 'POST', path: `${items}*`, drop: true})],
  ['no connection', () => setConnected(false)],
])('puts only the pressed heart back after %s', async (_, arrange) => {
  await signIn()
  open(tea, soap)
  // Comes after signing in and mounting, so that the failure hits only what follows, above all the
  // change sent by the press.
  arrange()
  fireEvent.press(hearts()[0])
  expect(filled()).toEqual([true, true])
  await answered()
  expect(filled()).toEqual([false, true])
  expect(screen.queryByTestId('BottomSheet:SheetTitle')).toBeNull()
})

it('empties the heart again when the list is full', async () => {
  await signIn()
  // The status is 200, yet `addItemErrorLists` names the list that took nothing, so success can't
  // be judged by the status alone.
  const body = {itemId: tea.id, updatedLists: [], addItemErrorLists: [{favoriteId: 'L1'}]}
  sandbox.answer({method: 'POST', path: `${items}*`, status: 200, body})
  open(tea)
  fireEvent.press(hearts()[0])
  await screen.findByText('Oops! Looks like your list is full')
  expect(filled()).toEqual([false])
})

it('forgets a deleted list, and the shopper who has left', async () => {
  await signIn()
  open({...tea, favorites: [{favoriteId: 'L2'}]}, soap)
  act(() => void store.dispatch(DELETE_SHOPPING_LIST({favoriteId: 'L2'})))
  await waitFor(() => expect(filled()).toEqual([false, true]))
  await act(async () => logOutUser())
  // Soap's record still lists its favorites, but a heart is only filled while somebody is signed
  // in.
  expect(filled()).toEqual([false, false])
  fireEvent.press(hearts()[0])
  expect(shownRoute()?.name).toBe('Login')
})

it('asks a shopper without a customer id to complete the profile', async () => {
  await signIn('cleo@example.com')
  open(tea)
  fireEvent.press(hearts()[0])
  expect(device.alerts.at(-1)?.message).toMatch(/^To favorite products/)
  expect(filled()).toEqual([false])
})

it('draws no heart while lists are switched off', async () => {
  await configureApp({IS_SHOPPINGLIST_ENABLED: 'false'})
  open(tea)
  expect(hearts()).toEqual([])
})

it('moves the product with one request, and starts from the answer afterwards', async () => {
  await openChooser()
  fireEvent.press(screen.getByText('Camping'))
  // The second press takes the first one back. No list differs from the saved state any more, so
  // Apply disappears.
  fireEvent.press(screen.getByText('Camping'))
  expect(screen.queryByText('Apply')).toBeNull()
  fireEvent.press(screen.getByText('Camping'))
  fireEvent.press(screen.getByText('Shopping List'))
  fireEvent.press(screen.getByText('Apply'))
  // Sends nothing, since the first Apply is still loading.
  fireEvent.press(screen.getByText('Apply'))
  await screen.findByText('Changes saved to your lists')

  fireEvent.press(screen.getByText('Move or add to more lists'))
  // After the move the product is in `L3`, so the same press that added it before now means
  // removal. Had the old ticks survived, it would have cancelled one of them instead.
  fireEvent.press(screen.getByText('Camping'))
  fireEvent.press(screen.getByText('Apply'))
  await screen.findByText('Removed from Camping')
  expect(sent().slice(1)).toEqual([
    ['KX10005', {addToLists: ['L3'], removeFromLists: ['L1']}],
    ['KX10005', {addToLists: [], removeFromLists: ['L3']}],
  ])
})

it('leaves a list that was deleted on another device out of the next Apply', async () => {
  await openChooser()
  fireEvent.press(screen.getByText('Camping'))
  fireEvent.press(screen.getByText('Mia’s Birthday'))
  await deleteShoppingList({cid: '880001'}, 'L3')
  fireEvent.press(screen.getByText('Apply'))
  await answered()
  // The sheet collapses whenever a change ends, so the chooser has to be opened again. The ticks
  // survive a failure, and the one for the deleted list is dropped from them.
  fireEvent.press(screen.getByText('Move or add to more lists'))
  fireEvent.press(screen.getByText('Apply'))
  await screen.findByText('Saved to Mia’s Birthday')
})

it('keeps the ticks for their own product when another heart is refused', async () => {
  await openChooser()
  fireEvent.press(screen.getByText('Camping'))
  sandbox.fail('POST', `${items}*`, 400)
  // Refuses a change to soap while tea has an unsent tick. The next Apply must still send tea's
  // id, not that of the product pressed last.
  fireEvent.press(hearts()[1])
  await answered()
  fireEvent.press(screen.getByText('Move or add to more lists'))
  fireEvent.press(screen.getByText('Apply'))
  await screen.findByText('Saved to Camping')
  expect(sent().at(-1)).toEqual(['KX10005', {addToLists: ['L3'], removeFromLists: []}])
})

it('shows no sign of success after a refused Apply', async () => {
  await openChooser()
  expect(screen.getByTestId('BottomSheet:SuccessBadge')).toBeVisible()
  fireEvent.press(screen.getByText('Camping'))
  sandbox.fail('POST', `${items}*`, 400)
  fireEvent.press(screen.getByText('Apply'))
  await answered()
  expect(screen.getByTestId('BottomSheet:SheetTitle')).toBeVisible()
  expect(screen.queryByTestId('BottomSheet:SuccessBadge')).toBeNull()
})

it('closes the sheet after five seconds, unless it was pulled up', async () => {
  // `advanceTimers` lets the fake clock run along with real time, so that the waiting steps in
  // `openChooser` can finish.
  jest.useFakeTimers({advanceTimers: true})
  await openChooser()
  // Opening the chooser moved the sheet to its full height, which ended its timer. The next change
  // opens a timed sheet again.
  act(() => jest.advanceTimersByTime(6000))
  expect(screen.getByText('Camping')).toBeOnTheScreen()
  fireEvent.press(hearts()[0])
  await screen.findByText('Removed from Shopping List')
  act(() => jest.advanceTimersByTime(5000))
  expect(screen.queryByTestId('BottomSheet:SheetTitle')).toBeNull()
})

// Runs after a failed test too, so the fake clock can't leak into the next one.
afterEach(() => jest.useRealTimers())
