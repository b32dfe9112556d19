/*
 * Checks that workflows don't mistake a malformed answer with status 200 for a success. Each row
 * of the dispatch table is run as a saga against a sandbox that gives every request the same
 * answer, with the real reducers collecting the state. A run with status 502 supplies the expected
 * outcome for the run with the bad body. The later tests use records that lack the needed fields
 * or break the code that reads them.
 */
import type {UnknownAction} from '@reduxjs/toolkit'
import {waitFor} from '@testing-library/react-native'
import {runSaga} from 'redux-saga'
import {genericText} from '@/test/fixtures'
import {sandbox} from '@/test/sandbox'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {cartSuccess} from '@/slices/cart'
import {placeOrderFailure} from '@/slices/placeOrder'
import {rootReducer} from '@/slices/reducers'
import {readUserCredentials, saveUserDataInStorage} from '@/utils/userStorage'
import * as actions from './actions'
import {store} from './store'
import {dispatchTable} from './watcherSaga'

/**
 * The word "hotel" marks this text, so a check can tell whether any of the page ended up in the
 * state.
 */
const page = '<html>Welcome to the hotel</html>'

/** Contains the fields without which some of the requests wouldn't be sent. */
// biome-ignore format: by subject
const payload = {
  email: 'ann@example.com', password: 'p', newPassword: 'n', cid: 'C1', ciamId: 'I1', ecommToken: 'E1', userInfo: {},
  id: '7', couponId: '7', selectionToken: 'K1', actionType: 'CLIP', upc: '1', upcs: ['1'],
  storeId: '1', storeid: '1', categoryId: '1', categoryIds: '1', channel: 'c', productId: '1', ids: ['1'], params: {},
  keyword: 'tea', typeAhead: 'tea', menuName: 'm', occasionName: 'o', name: 'n', favoriteId: 'L1',
  orderId: 'O1', requestPayload: {}, searchText: 's', addressId: 'A1', adId: 'A1', reviewId: 'R1',
  feedbackType: 'helpfulness', vote: 'positive', placement: 'home', cartId: 'C1', itemId: 'I1',
}
/**
 * This action's payload is a bare array, which the shared record above can't stand in for.
 */
const payloads: Record<string, unknown> = {[actions.GET_BRANDED_BANNER_PRODUCT_LIST.type]: ['1']}

const answerAllWith = (status: number, body?: unknown) => {
  sandbox.reset()
  for (const method of ['GET', 'POST', 'PUT', 'DELETE', 'PATCH']) {
    // The high count lets a workflow send several requests and get the same answer to each.
    sandbox.answer({method, path: '/*', status, body, times: 1000})
  }
}

/** Runs one row of the dispatch table. Returns the actions that it put and the resulting state. */
const run = async ([{type}, workflow]: (typeof dispatchTable)[number]) => {
  // Passing undefined makes the reducers return their initial state, so no run sees what an
  // earlier row left.
  let state = rootReducer(undefined, {type: 'start'})
  const puts: string[] = []
  const dispatch = (action: UnknownAction) => {
    puts.push(action.type)
    // Updated at once, so a workflow that reads the state after a put sees the effect of that put.
    state = rootReducer(state, action)
  }
  await runSaga({dispatch, getState: () => state}, workflow, {
    type,
    payload: payloads[type] ?? payload,
  }).toPromise()
  return {puts, state}
}

const stored = async () => {
  // A copy, so the deletion below leaves the device's own store untouched.
  const values = Object.fromEntries(device.store)
  // It is written before the request, not from the response.
  delete values[StorageKeys.VISIBLE_BANNER_AD_COUNT]
  return {values, credentials: await readUserCredentials()}
}

const signIn = () => saveUserDataInStorage({...sandbox.user(), ecommToken: 'E1'}, 'test', true)

beforeEach(() => {
  resetDevice()
})

const {USER_EMAIL_VALIDATION, USER_EMPLOYEE_ID_VALIDATION, RESET_PASSWORD_API, CHANGE_PASSWORD_ACTION} =
  actions
/** Only the status of their response matters. */
const commands = [
  USER_EMAIL_VALIDATION,
  USER_EMPLOYEE_ID_VALIDATION,
  RESET_PASSWORD_API,
  CHANGE_PASSWORD_ACTION,
  actions.PROFILE_CHANGE_PASSWORD_ACTION,
  actions.EDIT_EXISTING_MOBILE_NUMBER_API,
  actions.MAKE_MY_STORE,
  actions.DELETE_ACCOUNT_ACTION,
  actions.DELETE_SHOPPING_LIST,
]
const lists = [actions.FETCH_FAVORITE_LISTS_ACTION, actions.TOP_CATEGORIES_DATA_CALL]

// Each row holds the name for the title, the body and the actions that may accept it, which are
// skipped.
it.each<[string, unknown, {type: string}[]]>([
  ['a page', page, []],
  ['null', null, []],
  ['no body', undefined, commands],
  ['an empty record', {}, commands],
  // Home keeps its feed when the document is empty.
  ['an empty list', [], [...lists, actions.GET_HOME_CONTENT_API]],
])('no request takes %s for its answer', async (_, body, thoseThatMay) => {
  signIn()
  // Taken once for the whole loop, as the device is reset only between tests. A row that damages
  // the stored data fails the last check.
  const before = await stored()
  const unsent: string[] = []
  for (const row of dispatchTable.filter(([action]) => !thoseThatMay.includes(action))) {
    const {type} = row[0]
    // The server error comes first, to record how this workflow ends when it fails.
    answerAllWith(502)
    const failure = await run(row)
    answerAllWith(200, body)
    const {puts, state} = await run(row)
    // A row that sends nothing would pass without having met the bad body. Such rows are collected
    // and compared with the known two.
    if (sandbox.requests().length === 0) unsent.push(type)
    // The request must end as it does after a server error, or with its own failure action.
    if (!/fail/i.test(puts.at(-1) ?? '')) expect({type, puts, state}).toEqual({type, ...failure})
    // "Cannot read" and "is not" are typical of JavaScript's own error messages, which must not
    // reach the state. The type in front names the row when the check fails.
    expect(`${type} ${JSON.stringify(state)}`).not.toMatch(/hotel|Cannot read|is not/)
    // A workflow can end with its failure action and still have logged a crash on the way, so the
    // log is checked too.
    expect({type, crashes: device.crashLog.lines.filter(line => line.includes('failed:'))}).toEqual({
      type,
      crashes: [],
    })
  }
  // The first calls no API. The second has no URL until the remote configuration sets it.
  expect(unsent).toEqual([actions.RESET_ONBOARDING_STATE.type, actions.GET_BROWSE_CONTENT_API.type])
  // `toMatchObject` allows new entries, but the earlier ones must keep their values.
  expect(await stored()).toMatchObject(before)
})

describe('a record without what it is asked for', () => {
  const rowOf = (action: {type: string}) => dispatchTable.find(([other]) => other === action)!
  // Runs after the outer `beforeEach`. The body is a valid record, so a check for an empty answer
  // alone wouldn't reject it.
  beforeEach(() => answerAllWith(200, {message: 'OK'}))

  it('signs nobody in', async () => {
    const login = await run(rowOf(actions.USER_LOGIN_API))
    const signUp = await run(rowOf(actions.USER_REGISTER_API))
    const verification = await run(rowOf(actions.PHONE_NUMBER_VERIFICATION_ACTION))
    expect(login.state.userLoginReducer.isLogin).toBe(false)
    expect(signUp.state.userRegisterReducer).toMatchObject({isSignUp: false, signUpError: genericText})
    // Compares the whole array, so the workflow may put just this one action and no success before
    // it.
    expect(verification.puts).toEqual([expect.stringMatching(/Failed$/)])
    expect(LocalStorage.getItem(StorageKeys.IS_USER_LOGGED_IN)).toBeFalsy()
  })

  it('leaves the shopper’s profile and tokens alone', async () => {
    signIn()
    const before = await stored()
    const {GET_USER_DETAILS_ACTION, UPDATE_USER_ACTION, REFRESH_ECOMM_TOKEN} = actions
    for (const action of [GET_USER_DETAILS_ACTION, UPDATE_USER_ACTION, REFRESH_ECOMM_TOKEN])
      await run(rowOf(action))
    expect(await stored()).toMatchObject(before)
  })

  it('leaves open whether the order was placed until the cart is read', async () => {
    const {puts} = await run(rowOf(actions.PLACE_NEW_ORDER))
    // The order matters: the cart is read first, and only then is the failure put.
    expect(puts.slice(-2)).toEqual([cartSuccess.type, placeOrderFailure.type])
  })
})

it('gives the general text for a record that breaks its reader', async () => {
  // An id that can't be converted to a string.
  answerAllWith(200, {orders: [{orderId: {toString: 0}, items: [{}]}]})
  // Converting that id throws a TypeError inside the reader. The state must then hold the general
  // text.
  const {state} = await run(dispatchTable.find(([action]) => action === actions.GET_ALL_ORDERS_ACTION)!)
  expect(JSON.stringify(state)).toContain(genericText)
})

it('is not left loading by top categories without ids', async () => {
  // Uses the real store and its running watchers, because the test is about two dispatches in a
  // row. The second, without ids, must not leave the first one's loading flag set.
  store.dispatch(actions.TOP_CATEGORIES_DATA_CALL({categoryIds: '1'}))
  store.dispatch(actions.TOP_CATEGORIES_DATA_CALL({categoryIds: ''}))
  await waitFor(() => expect(store.getState().categoryReducer.dataLoading).toBe(false))
})
