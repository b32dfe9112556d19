/*
 * Checks how answers to favorite requests change the favorite slice, using the real store and a
 * sandbox in place of the server. Nearly every test sets an answer, dispatches a request and waits
 * for the slice to show the end. The order test dispatches numbered answers directly, without a
 * request.
 */
import {waitFor} from '@testing-library/react-native'
import {sandbox} from '@/test/sandbox'
import {resetDevice, setConnected} from '@/platform/__mocks__/device'
import {resetAuthToastError} from '@/slices/error'
import {LIST_UPDATE_TYPE, membershipsAnswered} from '@/slices/favorite'
import {DELETE_SHOPPING_LIST, FAVORITE_PRODUCT_ACTION, RESET_ALL_STATE} from './actions'
import {store} from './store'

const {ADD, REMOVE, CHANGE} = LIST_UPDATE_TYPE
/**
 * The path contains guest because no test here signs a user in.
 */
const itemPath = '/profile-exp-svc/v1/users/guest/favorites/items/7'
/**
 * The request is the same each time; what a test checks depends on the answer that it gives the
 * sandbox.
 */
const change = () =>
  store.dispatch(FAVORITE_PRODUCT_ACTION({productId: '7', addToLists: ['L1'], removeFromLists: []}))
const favorites = () => store.getState().favoriteReducer

beforeEach(() => {
  resetDevice()
  store.dispatch(RESET_ALL_STATE())
  store.dispatch(resetAuthToastError())
})

// ADD and REMOVE stand for exactly one list on one side and none on the other. Everything else is
// CHANGE, including two lists at once and, in the last row, no list at all.
it.each([
  ['into one list', ['L1'], [], ADD],
  ['out of one list', [], ['L1'], REMOVE],
  ['from one list to another', ['L1'], ['L2'], CHANGE],
  ['into two lists', ['L1', 'L2'], [], CHANGE],
  ['into a full list', [], [], CHANGE],
])('tells how a product went %s', async (_, added, removed, updateType) => {
  const toEntries = (ids: string[]) => ids.map(favoriteId => ({favoriteId}))
  const body = {itemId: '7', addedToLists: toEntries(added), removedFromLists: toEntries(removed)}
  sandbox.answer({method: 'POST', path: itemPath, status: 200, body})
  change()
  await waitFor(() => expect(favorites().favoriteProductSuccess).toBe(true))
  expect(favorites()).toMatchObject({listUpdateType: updateType, isRemovedFromList: removed.length > 0})
})

// A null list counts as 0, so one added and none removed still gives ADD.
it('takes lists that are null for empty ones', async () => {
  const body = {itemId: '7', addedToLists: [{favoriteId: 'L1'}], removedFromLists: null}
  sandbox.answer({method: 'POST', path: itemPath, status: 200, body})
  change()
  await waitFor(() => expect(favorites().listUpdateType).toBe(ADD))
})

it('ends a change with an empty text when the device is offline', async () => {
  setConnected(false)
  change()
  // The exact comparison matters: an empty text marks a failed change, while undefined would not.
  await waitFor(() => expect(favorites().favoriteProductError).toBe(''))
  expect(favorites()).toMatchObject({favoriteProductLoading: false, favoriteProductId: '7'})
})

it('frees the hearts and raises the toast when the session has expired', async () => {
  sandbox.answer({method: 'POST', path: itemPath, status: 401, body: {title: 'Log in again'}})
  change()
  await waitFor(() => expect(favorites().favoriteProductError).toBe('Log in again'))
  expect(favorites().favoriteProductLoading).toBe(false)
  expect(store.getState().errorReducer.authErrorCode).toBe(401)
})

// The answer with number 2 arrives first, and the older number 1 must not replace its L2.
it('lets hearts add to the list that the latest request named, whichever response arrives last', () => {
  const answer = (number: number, primaryFavoriteId: string) =>
    store.dispatch(membershipsAnswered({products: [{id: '7', favorites: [], primaryFavoriteId}], number}))
  answer(2, 'L2')
  answer(1, 'L1')
  expect(favorites().primaryFavoriteId).toBe('L2')
})

// Even a 200 is a failure here, and since the body has no message the text is Error.
it('takes only 204 for a deleted list', async () => {
  sandbox.answer({
    method: 'DELETE',
    path: '/profile-exp-svc/v1/users/guest/favorites/L1',
    status: 200,
    body: {},
  })
  store.dispatch(DELETE_SHOPPING_LIST({favoriteId: 'L1'}))
  await waitFor(() => expect(favorites().deleteFavoriteListError).toBe('Error'))
})
