/*
 * Checks the store as a whole: how it routes actions to workflows, replaces and cancels running
 * ones, survives a failing one, and resets at logout. The tests dispatch real actions and let the
 * sandbox delay or refuse chosen answers. To prove that something does not happen, a test waits
 * until the late answer has been sent and then a little longer before it looks at the state.
 */
import {waitFor} from '@testing-library/react-native'
import {sandbox} from '@/test/sandbox'
import {logOutUser, setLogoutHandler} from '@/localStorage/session'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {setAuthToastError, setError} from '@/slices/error'
import {rootReducer} from '@/slices/reducers'
import {saveUserDataInStorage} from '@/utils/userStorage'
import * as actions from './actions'
import {
  GET_BARCODE_SEARCH_PRODUCT_CAROUSEL_API,
  GET_COUPONS,
  GET_EXPIRING_SOON_COUPONS_ACTION,
  GET_SEARCH_PLP_DATA_API,
  GET_STORE_DETAILS_API,
  GET_STORES,
  GET_USER_DETAILS_ACTION,
  GET_WHATS_NEW_DATA,
  MAKE_MY_STORE,
  RESET_ALL_STATE,
  USER_LOGIN_API,
} from './actions'
import {endSession, store} from './store'
import {dispatchTable} from './watcherSaga'

/**
 * Gives an answer that has already been sent time to pass through a workflow.
 */
const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

beforeEach(() => {
  resetDevice()
  store.dispatch(RESET_ALL_STATE())
  // Makes logOutUser end the session as in the app, with nothing to do for the query cache. A test
  // that watches the cache sets its own handler.
  setLogoutHandler(() => endSession(() => undefined))
})

// Both lists are sorted because their order doesn't matter. Duplicates are kept, so an action that
// stands in the table twice makes the first list longer and fails the test, just as a missing one
// does.
it('handles every action but the reset, once', () => {
  const handled = [RESET_ALL_STATE, ...dispatchTable.map(([action]) => action)]
  expect(handled.map(({type}) => type).sort()).toEqual(
    Object.values(actions)
      .map(({type}) => type)
      .sort(),
  )
})

it('drops the answer to a request that a newer one of its kind has replaced', async () => {
  const path = '/store-exp-svc/v2/stores/21749'
  // Holds back the answer for 21749 by 100 milliseconds, so the later request for 21750 is
  // answered first.
  sandbox.answer({method: 'GET', path, delay: 100})
  const shown: unknown[] = []
  // Notes the store id after each state change. Looking at the final state alone would miss an old
  // answer that showed up for a moment.
  const stop = store.subscribe(() => shown.push(store.getState().storeDetailsReducer.data?.storeId))
  const forgotten = jest.fn()
  store.dispatch(GET_STORE_DETAILS_API({storeId: '21749', callback: forgotten}))
  store.dispatch(GET_STORE_DETAILS_API({storeId: '21750'}))
  await waitFor(() => expect(shown).toContain('21750'))
  // Without waiting for the late answer, the test would pass simply because it ended too early.
  await waitFor(() => expect(sandbox.requests(path)[0].status).toBe(200))
  await pause(50)
  stop()
  // The undefined ids from before the first answer are filtered out.
  expect(new Set(shown.filter(Boolean))).toEqual(new Set(['21750']))
  expect(forgotten).not.toHaveBeenCalled()
})

it('tells of every accepted choice of a store, also of two alike', async () => {
  const {cid, ciamId, storeLocatorToken} = sandbox.user()
  const choose = async () => {
    // Choosing the same store twice gives equal data, so the wait compares identity: the second
    // choice has to put a new object into the slice too.
    const before = store.getState().preferredStoreReducer.data
    store.dispatch(MAKE_MY_STORE({cid, ciamId, storeLocatortoken: storeLocatorToken, storeid: '1749'}))
    await waitFor(() => expect(store.getState().preferredStoreReducer.data).not.toBe(before))
    expect(store.getState().preferredStoreReducer.success).toBe(true)
  }
  await choose()
  await choose()
})

it('runs the requests of different kinds side by side', async () => {
  store.dispatch(GET_COUPONS({size: 5}))
  store.dispatch(GET_EXPIRING_SOON_COUPONS_ACTION({size: 5, expiringSoon: true}))
  // Both lists have to fill. If the second request replaced the first, the coupons would stay
  // empty.
  await waitFor(() => {
    const {coupons, expiringSoonCoupons} = store.getState().couponsReducer
    expect(coupons).toHaveLength(5)
    expect(expiringSoonCoupons).not.toEqual([])
  })
})

it('goes on after a workflow that broke down', async () => {
  const callback = () => {
    throw new TypeError('secret')
  }
  store.dispatch(GET_BARCODE_SEARCH_PRODUCT_CAROUSEL_API({upcs: ['1'], callback}))
  // The log line names the action and the kind of error but leaves out its message, here 'secret',
  // which could hold personal data.
  await waitFor(() =>
    expect(device.crashLog.lines).toContain('GET_BARCODE_SEARCH_PRODUCT_CAROUSEL failed: TypeError'),
  )

  // A different action now has to succeed, which shows that the failure didn't stop the saga that
  // listens for actions.
  store.dispatch(GET_WHATS_NEW_DATA())
  await waitFor(() => expect(store.getState().whatsNewReducer.whatsNewContentSuccess).toBe(true))
})

it('resets every slice but the last error', async () => {
  store.dispatch(GET_WHATS_NEW_DATA())
  await waitFor(() => expect(store.getState().whatsNewReducer.whatsNewContentSuccess).toBe(true))
  store.dispatch(setAuthToastError({statusCode: 401, errorMessage: 'Expired'}))
  store.dispatch(RESET_ALL_STATE())
  // Calling the root reducer with undefined and an unknown action gives the initial state of each
  // slice, so the comparison also covers slices that are added later.
  expect(store.getState()).toEqual({
    ...rootReducer(undefined, {type: 'start'}),
    errorReducer: expect.objectContaining({authErrorCode: 401, authErrorMessage: 'Expired'}),
  })
})

it('does not take another screen’s old error for that of a search whose session has expired', async () => {
  // Leaves a 404 from another screen in the error slice. After the search's 401 the errorCode has
  // to be 0, or the search screen would show that old 404 as its own.
  store.dispatch(setError({statusCode: 404, screenName: 'WeeklyAds'}))
  sandbox.fail('GET', '/search-exp-svc/v1/search/products', 401)
  store.dispatch(GET_SEARCH_PLP_DATA_API({page: 1, pageSize: 15, keyword: 'tea'}))
  await waitFor(() => expect(store.getState().searchPlpReducer.statusCode).toBe(401))
  expect(store.getState().errorReducer).toMatchObject({
    authErrorCode: 401,
    errorCode: 0,
    screenName: 'searchPLP',
  })
})

describe('a logout', () => {
  const logIn = async () => {
    store.dispatch(USER_LOGIN_API({email: 'ann@example.com', password: 'Kovex2026!'}))
    await waitFor(() => expect(store.getState().userLoginReducer.isLogin).toBe(true))
  }

  it('is not undone by user details that were on their way', async () => {
    await logIn()
    const {cid, ciamId, token, shopperToken} = sandbox.user()
    const path = `/profile-exp-svc/v1/users/${cid}`
    sandbox.answer({method: 'POST', path, delay: 100})
    store.dispatch(GET_USER_DETAILS_ACTION({cid, ciamId, token, shopperToken}))
    // The request must have left before the logout, or there would be no running workflow to
    // cancel.
    await waitFor(() => expect(sandbox.requests(path)).toHaveLength(1))
    logOutUser()
    await waitFor(() => expect(sandbox.requests(path)[0].status).toBe(200))
    await pause(50)
    // A late answer could bring the shopper back in three places: local storage, the secure store
    // and the slices. All of them have to stay empty.
    expect(device.store.has('userProfile')).toBe(false)
    expect(device.secrets.size).toBe(0)
    expect(store.getState()).toMatchObject({
      getUserDetailsReducer: {data: {}},
      userLoginReducer: {userData: {}},
    })
  })

  it('empties the query cache before the screens load anew, and leaves the table at work', async () => {
    await logIn()
    // Collects both events in one list, so that their order can be compared. The subscription
    // starts after the sign-in and ends right after the logout, so 'reset' stands for the logout's
    // dispatch alone.
    const steps: string[] = []
    const stop = store.subscribe(() => steps.push('reset'))
    setLogoutHandler(() => endSession(() => steps.push('cache')))
    logOutUser()
    stop()
    expect(steps).toEqual(['cache', 'reset'])
    // Signing in again proves that the logout cancelled the running workflows but not the saga
    // that starts them.
    await logIn()
  })

  it('brings back the guests’ coupon order', () => {
    const label = () => store.getState().searchPlpReducer.selectedCouponSortValue
    saveUserDataInStorage(sandbox.user(), 'test', true)
    // The initial sort order depends on whether someone is signed in at the moment of the reset.
    // The logout therefore has to clear the session before it resets the slices, or guests would
    // get 'For You'.
    store.dispatch(RESET_ALL_STATE())
    expect(label()).toBe('For You')
    logOutUser()
    expect(label()).toBe('Expiring Soon')
  })

  it('may come from the callback of a running request', async () => {
    const callback = jest.fn(logOutUser)
    store.dispatch(
      GET_STORES({latitude: '', longitude: '', searchValue: '23320', searchRadius: '', callback}),
    )
    // Here the workflow is cancelled from within its own callback. Exactly one call shows that
    // this isn't taken for an error, since the failure handler would call the callback again.
    await waitFor(() => expect(callback).toHaveBeenCalledTimes(1))
    await logIn()
  })
})
