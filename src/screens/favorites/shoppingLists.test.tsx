/*
 * Tests the overview of shopping lists and the page of a single list against a sandbox that
 * records requests. The checks look both at what is shown and at what was sent, since a double
 * press may look right on screen and still send two requests. The shopper is signed in before each
 * test. Failures, delays and lists of a test's own are set up before the screen opens, so that
 * they apply from its first request.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventNames, fill, press} from '@/test/steps'
import {navigationRef} from '@/navigation/navigationRef'
import {setAppState} from '@/platform/__mocks__/device'

const lists = '/profile-exp-svc/v1/users/880001/favorites'
/**
 * Also finds requests below this path, such as a DELETE for L2, which the tests of a single list
 * rely on.
 */
const sent = (method: string) => sandbox.requests(lists).filter(request => request.method === method)

const apply = async (name: string) => {
  await fill('ListManipulationOverlay:list-name-input', name)
  // Looked up once and pressed twice with no wait between, so the second press comes before the
  // first request can be answered.
  const button = screen.getByTestId('ListManipulationOverlay:apply-button')
  fireEvent.press(button)
  fireEvent.press(button)
}

/**
 * Numbering starts at 1: giveLists(2) makes L1 'List 1' and L2 'List 2'. Every list gets the same
 * items, which lets a test remove a product from one list while another still holds it.
 */
const giveLists = (count: number, items: object[] = []) =>
  sandbox.state('users', {
    'ann@example.com': {
      favoriteLists: Array.from({length: count}, (_, index) => ({
        favoriteId: `L${index + 1}`,
        name: `List ${index + 1}`,
        items,
      })),
    },
  })

/**
 * The name is handed over with the route and need not match the one the sandbox holds for L2.
 */
const openDetail = () => openScreen('shoppingListDetail', {selectedItem: {favoriteId: 'L2', name: 'Party'}})

beforeEach(() => signIn())

describe('the lists', () => {
  it('creates a list once for two presses', async () => {
    openScreen('shoppingList')
    await screen.findByText('3 Lists')
    expect(screen.getByText('6/50 Items')).toBeVisible()
    await press('ShoppingList:createNew')
    await apply(' Picnic ')
    await screen.findByText('Picnic')
    expect(screen.getByText('Your list has been created.')).toBeOnTheScreen()
    // The spaces typed around the name are gone, and two presses have led to one request.
    expect(sent('POST').map(({body}) => body)).toEqual([{name: 'Picnic'}])
    expect(eventNames().filter(name => name === 'create_list')).toHaveLength(1)
    expect(screen.queryByTestId('ListManipulationOverlay:list-name-input')).toBeNull()
  })

  // The last value is the number of POST requests expected. The first name is refused without
  // asking the server, even with spaces around it. The other two are sent, once each despite the
  // double press.
  it.each([
    [' Shopping List ', 'List name already exists. Favorites list names must be unique.', 0],
    ['camping', 'You already have a list with this name', 1],
    ['  ', 'Please enter a name for your list', 1],
  ])('refuses the name "%s" and keeps it', async (name, message, requests) => {
    openScreen('shoppingList')
    await screen.findByText('3 Lists')
    await press('ShoppingList:createNew')
    await apply(name)
    await screen.findByText(message)
    // The name stays exactly as typed, spaces included, so that the shopper can correct it.
    expect(screen.getByTestId('ListManipulationOverlay:list-name-input').props.value).toBe(name)
    expect(sent('POST')).toHaveLength(requests)
  })

  it('keeps the chosen order over a return to the app', async () => {
    openScreen('shoppingList')
    await screen.findByText('3 Lists')
    // Calls the onApplySort handler directly with the chosen option, without going through the
    // sort dialog.
    fireEvent(screen.getByTestId('ShoppingList:SortButton'), 'applySort', 'Name: Z to A')
    await waitFor(() => expect(sent('GET')).toHaveLength(2))
    act(() => setAppState('background'))
    act(() => setAppState('active'))
    // Index 2 is the third GET, after the first load and the one for the new order. Coming back to
    // the app must not fall back to the default order.
    await waitFor(() => expect(sent('GET')[2]?.query).toContain('sortBy=NAME_DESC'))
  })

  it('offers no seventeenth list', async () => {
    // With 16 lists the limit is reached, so the press brings a message and no name field.
    giveLists(16)
    openScreen('shoppingList')
    await screen.findByText('16 Lists')
    await press('ShoppingList:createNew')
    expect(screen.getByText('Oops! Maximum number of lists reached.')).toBeOnTheScreen()
    expect(screen.queryByTestId('ListManipulationOverlay:list-name-input')).toBeNull()
  })

  it('tells of a failed load', async () => {
    sandbox.fail('GET', lists, 503)
    openScreen('shoppingList')
    await screen.findByTestId('ShoppingList:LoadFailure')
    // A failed load must not pass for a shopper without lists.
    expect(screen.queryByText('0 Lists')).toBeNull()
  })
})

describe('a change whose answer comes after the shopper has gone back', () => {
  const manage = async (row: string) => {
    await press('KXCategoryHeader:RightIcon')
    await press(`ListManipulationOverlay:${row}-list`)
  }

  it.each([
    [
      'rename_list',
      'PUT',
      async () => {
        await manage('rename')
        await apply('Fiesta')
      },
    ],
    ['delete_list', 'DELETE', () => manage('delete')],
  ])('reports "%s" and reads the lists anew', async (event, method, change) => {
    // The delay holds the answer back, so that the shopper has left the page before the change is
    // confirmed.
    sandbox.answer({method, path: `${lists}/L2`, delay: 300})
    openDetail()
    await change()
    act(() => navigationRef.goBack())
    // The last GET must be for all lists and not for L2 alone.
    await waitFor(() => expect(sent('GET').at(-1)?.path).toBe(lists))
    // The event is sent once although the page that started the change is no longer shown.
    expect(eventNames().filter(name => name === event)).toHaveLength(1)
  })
})

describe('one list', () => {
  it('removes a product from the shown list alone', async () => {
    giveLists(2, [{productId: 'KX10001', addedOn: '2026-01-01'}])
    openDetail()
    const button = await screen.findByTestId('ShoppingListDetail: DeleteItem')
    await press('PriceEstimationDrawer:price-drawer-pressable')
    // The total takes off the coupon savings but not the unclipped ones: 6.5 - 1 = 5.5, and the
    // 1.5 is only shown.
    expect(screen.getByTestId('PriceEstimationDrawer:price-drawer-container')).toHaveTextContent(
      /\$6\.5Coupon Savings\$1Unclipped Savings\$1\.5Estimated total \(1 items\):\$5\.5$/,
    )
    fireEvent.press(button)
    fireEvent.press(button)
    await screen.findByText('Oops! No Items in Your List')
    expect(screen.getByText('Item Removed')).toBeOnTheScreen()
    // L1 holds the same product, yet only L2 is named in the request, and the second press has
    // sent nothing.
    expect(sent('POST').map(({body}) => body)).toEqual([{addToLists: [], removeFromLists: ['L2']}])
  })

  it('removes a second product once a slow first removal has ended', async () => {
    giveLists(2, [
      {productId: 'KX10001', addedOn: '2026-01-02'},
      {productId: 'KX10217', addedOn: '2026-01-01'},
    ])
    // Keeps the first removal unanswered while the second button is pressed.
    sandbox.answer({method: 'POST', path: `${lists}/items/*`, delay: 300})
    openDetail()
    const buttons = await screen.findAllByTestId('ShoppingListDetail: DeleteItem')
    for (const button of buttons) fireEvent.press(button)
    await screen.findByText('Oops! No Items in Your List')
    // Both removals reach the server in the order of the presses, so a waiting one is not lost.
    expect(sent('POST').map(({path}) => path.split('/').at(-1))).toEqual(['KX10001', 'KX10217'])
  })

  it('asks again in the chosen order', async () => {
    openDetail()
    await press('ShoppingList:SortClick')
    await press('SortOptions:Oldest to newest')
    await press('SortModal:ShowResultsButton')
    await screen.findByText('4 Products')
    // The query is searched as text, so the check doesn't depend on how it is structured.
    expect(JSON.stringify(sent('GET').at(-1)?.query)).toContain('LATELY_ADDED')
  })

  it('never shows a failed load as an empty list', async () => {
    sandbox.fail('GET', `${lists}/L2`, 503)
    openDetail()
    await screen.findByTestId('ShoppingList:LoadFailure')
    // The event for an empty list belongs to a list that was loaded and has no items, not to a
    // failure.
    expect(eventNames()).not.toContain('favorite_list_empty')
  })

  it('takes its new name at once', async () => {
    openDetail()
    await press('KXCategoryHeader:RightIcon')
    await press('ListManipulationOverlay:rename-list')
    await apply('Fiesta')
    await screen.findByText('List renamed successfully')
    // The title has to change from 'Party' without the page being opened again.
    expect(screen.getByTestId('KXCategoryHeader:Title')).toHaveTextContent('Fiesta')
  })

  it('shows the same refusal twice, then is deleted by one request for two presses', async () => {
    const pressDelete = async () => {
      await press('KXCategoryHeader:RightIcon')
      const row = await screen.findByTestId('ListManipulationOverlay:delete-list')
      fireEvent.press(row)
      fireEvent.press(row)
    }
    // Only the first two DELETE requests are refused; the third succeeds.
    sandbox.fail('DELETE', `${lists}/L2`, 400, 'Not now', {times: 2})
    openDetail()
    for (const _ of ['first', 'second']) {
      await pressDelete()
      await screen.findByText('Not now')
      // Closed in each round, so that finding the message the second time proves it was shown
      // anew.
      await press('MaxLimit:CloseButton')
    }
    await pressDelete()
    await waitFor(() => expect(shownRoute()?.name).toBe('Home'))
    // Three rounds of two presses make six presses but three requests, one for each round.
    expect(sent('DELETE')).toHaveLength(3)
  })
})
