/*
 * Opens the store chooser as a whole screen against a sandbox server and a mocked device, and
 * checks which requests go out, which store ends up saved and where the shopper lands. The first
 * tests cover the search for a product and for a cart; the group with a cart covers what happens
 * when the chosen store lacks some of its items. Most outcomes are read from the recorded requests
 * and the saved store instead of from the hook's state.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {configureApp, openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, pressText} from '@/test/steps'
import {readPreferredStore} from '@/localStorage/profile'
import {navigationRef} from '@/navigation/navigationRef'
import {device, openAlert} from '@/platform/__mocks__/device'

const CART = '/cart-exp-svc/'
const forProduct = {productId: 'KX10001', currentStore: {storeId: '21750', address: {postalCode: '23510'}}}
/**
 * Starts from 21749 while the tests choose 21750, so the saved id shows whether the store was
 * changed.
 */
const forCart = {isCartScreen: true, currentStore: {storeId: '21749', address: {postalCode: '23510'}}}

const searches = () => sandbox.requests('/store-exp-svc/').map(({body}) => body)
/**
 * Passes as soon as one search so far has these fields; it needn't be the latest one.
 */
const expectSearch = (fields: object) =>
  waitFor(() => expect(searches()).toContainEqual(expect.objectContaining(fields)))
const clicks = () => eventsNamed('store_click').map(({data}) => data.event_parameter5)
/**
 * Resolves only when the list is on screen, since a loader stands in its place during a search or
 * a save. Awaiting it therefore also waits for those to end.
 */
const norfolk = () => screen.findByLabelText('Shop from this Store, Kovex Norfolk')

/** Sets the stock of the two products in Ann's cart. */
const stockInNorfolk = (first: string, second: string) =>
  sandbox.state('products', {KX10001: {stock: {21750: first}}, KX10217: {stock: {21750: second}}})

beforeEach(() => {
  // Without a position the search falls back to the current store's postal code, which is why the
  // first test expects 23510 and empty coordinates. Tests that need a position grant the
  // permission themselves.
  device.permissionAnswers.location = 'blocked'
})

it.each([
  [
    'a product',
    forProduct,
    'true',
    {storeId: '21750', productId: 'KX10001', filterOnInStock: false, filterOnStoreBopis: false},
  ],
  [
    'a product without the shop',
    forProduct,
    'false',
    {storeId: '21750', productId: 'KX10001', filterOnInStock: false},
  ],
  ['the cart', forCart, 'true', {filterOnStoreBopis: false}],
])('asks for the stores of %s', async (_, params, isShopOn, fields) => {
  await configureApp({IS_ECOMMERCE_ENABLED: isShopOn})
  openScreen('chooseAStore', params)
  await norfolk()
  // toEqual also fails on additional fields, so this proves that the pickup filter isn't sent
  // without the shop, and that the cart's search carries no product, store or stock filter.
  expect(searches()[0]).toEqual({
    latitude: '',
    longitude: '',
    searchValue: '23510',
    searchRadius: '',
    ...fields,
  })
})

it('searches with the filters, and by position once the text is cleared', async () => {
  device.permissionAnswers.location = 'granted'
  openScreen('chooseAStore', forProduct)
  const field = await screen.findByTestId('searchStoreInput:testID')
  fireEvent(field, 'focus')
  fireEvent.changeText(field, 'Norfolk')
  fireEvent(field, 'submitEditing')
  fireEvent.press(screen.getByText('In Stock'))
  fireEvent.press(screen.getByText('Distance'))
  await pressText('25 Miles')
  // The option '25 Miles' reaches the server as the bare number '25'.
  const filters = {searchRadius: '25', filterOnInStock: true}
  await expectSearch({...filters, searchValue: 'Norfolk'})

  // The filters have to outlive the cleared text; only the search value gives way to the position.
  fireEvent.press(screen.getByLabelText('Clear Search'))
  await expectSearch({...filters, searchValue: '', latitude: 36.3})
})

it('offers to turn on location only to a shopper who asks for it', async () => {
  // The permission is granted but the device has no position, the case in which turning on
  // location can be offered.
  Object.assign(device, {position: undefined})
  device.permissionAnswers.location = 'granted'
  openScreen('chooseAStore', forProduct)
  await norfolk()
  fireEvent.press(screen.getByText('In Stock'))
  await expectSearch({filterOnInStock: true})
  // A changed filter searches again without a prompt; the offer comes only after the location
  // button is pressed.
  expect(device.locationOffers).toBe(0)
  fireEvent.press(screen.getByLabelText('Use my location'))
  await waitFor(() => expect(device.locationOffers).toBe(1))
})

it.each([forProduct, forCart])('ends a failed search with a message', async params => {
  sandbox.fail('POST', '/store-exp-svc/*', 503)
  openScreen('chooseAStore', params)
  expect(await screen.findByText('No stores found')).toBeVisible()
})

it('saves a guest’s choice on the device alone', async () => {
  const updateStore = jest.fn()
  openScreen('chooseAStore', {...forProduct, updateStore})
  fireEvent.press(await norfolk())
  expect(shownRoute()?.name).toBe('Home')
  // The route's callback gets the store just as it was saved on the device.
  expect(updateStore).toHaveBeenCalledWith(readPreferredStore())
  expect(clicks()).toEqual(['ShopFromThisStore'])
  expect(sandbox.requests('/profile-exp-svc/')).toEqual([])
})

describe('with a cart', () => {
  const choose = async () => {
    await signIn()
    openScreen('chooseAStore', forCart)
    fireEvent.press(await norfolk())
  }
  // Keeps only the deletions, because reading the cart uses the same path.
  const removals = () => sandbox.requests(CART).filter(({method}) => method === 'DELETE')

  it('changes the store at once when it has everything', async () => {
    stockInNorfolk('IN_STOCK', 'IN_STOCK')
    await choose()
    expect(await screen.findByText('Home')).toBeVisible()
    expect(readPreferredStore()?.storeId).toBe('21750')
    expect(removals()).toEqual([])
  })

  // The stock differs for the two products, yet both lines are in the one DELETE, so LIMITED_STOCK
  // counts as short for this cart too.
  it('removes the short items in one request once the shopper agrees', async () => {
    stockInNorfolk('OUT_OF_STOCK', 'LIMITED_STOCK')
    await choose()
    await pressText('Update Store and Remove Items')
    expect(await screen.findByText('Home')).toBeVisible()
    expect(readPreferredStore()?.storeId).toBe('21750')
    expect(removals()).toMatchObject([
      {path: expect.stringMatching(/items\/line-KX10001,line-KX10217$/), status: 204},
    ])
    // Only the sheet's button is reported here; the press on the tile that opened the sheet adds
    // no click.
    expect(clicks()).toEqual(['UpdateStoreAndRemoveItems'])
  })

  it.each([
    ['returns to the previous store', () => fireEvent.press(screen.getByText('Return to Previous Store'))],
    [
      'leaves the open sheet and comes back',
      () => {
        // Two separate act calls let the first navigation take effect before the way back; the
        // sheet must be gone on return.
        act(() => navigationRef.navigate('StoreFinder'))
        act(() => navigationRef.goBack())
      },
    ],
    [
      'is refused by the profile server',
      () => {
        // Set only once the sheet is open, so it hits the update that follows the shopper's
        // consent. No deletion may have gone out by then: the items are removed only after the
        // profile server accepts the store.
        sandbox.fail('PUT', '/profile-exp-svc/*', 400)
        fireEvent.press(screen.getByText('Update Store and Remove Items'))
      },
    ],
  ])('keeps store and items when the shopper %s', async (_, step) => {
    stockInNorfolk('OUT_OF_STOCK', 'IN_STOCK')
    await choose()
    await screen.findByText('Continue to Change Store?')
    step()
    // The sheet's absence means little while something is still loading, so the loader has to go
    // first.
    await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
    expect(screen.queryByText('Continue to Change Store?')).toBeNull()
    expect(readPreferredStore()?.storeId).toBe('21749')
    expect(removals()).toEqual([])
  })

  // A 401 for the cart doesn't block the change and raises no alert, hence the undefined message.
  // A 403 stops it, and the old store 21749 stays.
  it.each([
    ['changes the store when the cart’s token has expired', 401, undefined, '21750'],
    ['says so when the cart is refused', 403, 'An error occurred. Please try again later.', '21749'],
  ])('%s', async (_, status, message, storeId) => {
    sandbox.fail('GET', `${CART}*`, status)
    await choose()
    await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
    expect(openAlert()?.message).toBe(message)
    expect(readPreferredStore()?.storeId).toBe(storeId)
  })

  it('changes no store while the cart cannot be read', async () => {
    await signIn()
    // Fails exactly two reads, one for each press below.
    sandbox.fail('GET', `${CART}*`, 500, 'Down', {times: 2})
    openScreen('chooseAStore', forProduct)
    fireEvent.press(await norfolk())
    // The list has to come back after the first failure, or there would be nothing to press.
    fireEvent.press(await norfolk())
    await norfolk()
    // Two presses make two cart requests, so a failed read isn't repeated on its own, and neither
    // press gets as far as the profile server.
    expect(sandbox.requests(CART)).toHaveLength(2)
    expect(sandbox.requests('/profile-exp-svc/')).toEqual([])
  })
})
