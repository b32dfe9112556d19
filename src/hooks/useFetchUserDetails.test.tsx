/*
 * Runs the hook with the app's store against a sandbox server and checks which requests follow a
 * token refresh and what they leave behind. Each test starts from a reset store and a newly saved
 * shopper. Special answers and tokens have to be set before `refresh`, which mounts the hook and
 * starts the request; `paths` then shows what was sent.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native'
import type {PropsWithChildren} from 'react'
import {Provider} from 'react-redux'
import {sandbox} from '@/test/sandbox'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readPreferredStore, readProfile} from '@/localStorage/profile'
import {logOutUser, setSessionPassword} from '@/localStorage/session'
import {resetDevice} from '@/platform/__mocks__/device'
import {RESET_ALL_STATE, USER_LOGIN_API} from '@/requests/actions'
import {store} from '@/requests/store'
import {resetAuthToastError} from '@/slices/error'
import {setShowPayPalModal} from '@/slices/payPal'
import {
  savePreferredStoreInStorage,
  saveUserDataInStorage,
  updateEcommTokenInStorage,
  updateUserProfileData,
} from '@/utils/userStorage'
import {useFetchUserDetails} from './useFetchUserDetails'

/**
 * Waits inside act, so that state updates in that time are applied. Used before checks that
 * nothing more has happened.
 */
const pause = (milliseconds: number) => act(() => new Promise(resolve => setTimeout(resolve, milliseconds)))

const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>

/**
 * Resolves once the request has been dispatched, not answered, so the tests wait for the outcome
 * with waitFor.
 */
const refresh = async () => {
  const {result} = renderHook(useFetchUserDetails, {wrapper})
  await act(() => result.current.refreshEcommToken())
}

/**
 * Drops the service and version: "/profile-exp-svc/v3/users/refresh-token" becomes
 * "users/refresh-token".
 */
const paths = () => sandbox.requests().map(({path}) => path.split('/').slice(3).join('/'))

// The hook waits for a second after a refresh; here that takes 50 ms.
const {setTimeout: start} = global
// Only a delay of exactly 1000 is shortened. The replacement calls the saved `start`, since
// calling setTimeout by name would lead back to itself.
beforeAll(() => {
  global.setTimeout = ((step: () => void, delay?: number) =>
    start(step, delay === 1000 ? 50 : delay)) as typeof setTimeout
})
afterAll(() => {
  global.setTimeout = start
})

beforeEach(() => {
  resetDevice()
  logOutUser()
  store.dispatch(RESET_ALL_STATE())
  store.dispatch(resetAuthToastError())
  // Without this switch the hook sends neither the token refresh nor the cart request.
  LocalStorage.saveItem('IS_ECOMMERCE_ENABLED', {value: true})
  saveUserDataInStorage(sandbox.user(), 'test', true)
})

it('reads the shopper and the cart again once the token is fresh', async () => {
  await refresh()
  await waitFor(() => expect(paths()).toEqual(expect.arrayContaining(['users/880001', 'cart'])))
  await waitFor(() => expect(store.getState().cartReducer.cartCount).toBeGreaterThan(0))

  // A screen that opens later must not react to an old result.
  renderHook(useFetchUserDetails, {wrapper})
  // Twice the shortened delay, so a timer started by the second hook would have fired by now.
  await pause(100)
  // The refresh, the details and the cart, each once.
  expect(paths()).toHaveLength(3)
})

it.each([
  ['refused', {status: 500}],
  ['lost', {drop: true}],
])('reads the cart with the stored token when the refresh is %s', async (_, answer) => {
  sandbox.answer({method: 'PUT', path: '/profile-exp-svc/v3/users/refresh-token', ...answer})
  await refresh()
  await waitFor(() => expect(store.getState().cartReducer.cartCount).toBeGreaterThan(0))
})

it('leaves the cart alone while the approval sheet is open', async () => {
  store.dispatch(setShowPayPalModal(true))
  await refresh()
  // The refresh must have succeeded first; otherwise the missing cart request would prove nothing.
  await waitFor(() => expect(store.getState().ecommTokenReducer.ecommTokenSuccess).toBe(true))
  await pause(100)
  expect(paths()).toEqual(['users/refresh-token'])
})

it.each([
  ['gone', ''],
  ['no longer accepted', 'expired'],
])('signs in again with the typed password when the cart token is %s', async (_, ecommToken) => {
  LocalStorage.saveItem('isBiometricSaved', {value: true})
  setSessionPassword('Kovex2026!')
  // With an empty token the hook signs in at once; with an expired one it tries a refresh first.
  await updateEcommTokenInStorage(ecommToken)
  await refresh()
  await waitFor(() => expect(store.getState().cartReducer.cartCount).toBeGreaterThan(0))
  expect(paths()).toContain('users/login')
  // The hook falls back to the details only if there is no password for a silent sign-in.
  expect(paths()).not.toContain('users/880001')
})

it.each([
  ['tells a shopper whose tokens have all expired', false, 401],
  ['tells nothing to one who has signed in meanwhile', true, 0],
])('%s', async (_, signsIn, authErrorCode) => {
  await updateEcommTokenInStorage('expired')
  const details = {method: 'POST', path: '/profile-exp-svc/v1/users/*'}
  // The delay holds the refusal back until the new sign-in has finished.
  sandbox.answer({...details, status: 401, delay: signsIn ? 500 : 0})
  await refresh()
  await waitFor(() => expect(paths()).toContain('users/880001'))
  if (signsIn) {
    store.dispatch(USER_LOGIN_API({email: 'ann@example.com', password: 'Kovex2026!'}))
    await waitFor(() => expect(store.getState().userLoginReducer.isLogin).toBe(true))
  }
  const isFailed = () => store.getState().getUserDetailsReducer.error !== undefined
  // The details request fails in both cases and only the reported code differs. Without this wait,
  // 0 could be read before the refusal arrives.
  await waitFor(() => expect(isFailed()).toBe(true))
  expect(store.getState().errorReducer.authErrorCode).toBe(authErrorCode)
})

it('asks for the details of a shopper without a token by the identity id', async () => {
  // The empty token skips the refresh, and the empty `cid` makes the hook send the identity id
  // with the extra flag.
  saveUserDataInStorage({...sandbox.user(), ecommToken: '', cid: ''}, 'test', true)
  await refresh()
  await waitFor(() => expect(paths()).toEqual(['users/ciam-ann']))
  expect(sandbox.requests()[0].body).toMatchObject({nonTavloCouponUser: true})
})

it('keeps the store and the name that the shopper saves while the details are on their way', async () => {
  const before = sandbox.user()
  // The delayed answer still holds the old store and name, so it arrives after both saves below
  // with outdated values.
  sandbox.answer({method: 'POST', path: '/profile-exp-svc/v1/users/*', delay: 300, status: 200, body: before})
  const {result} = renderHook(useFetchUserDetails, {wrapper})
  await act(() => result.current.fetchUserDetails())
  savePreferredStoreInStorage({storeId: '7', storeNumber: '7'})
  await updateUserProfileData({...before, firstName: 'Annie'})
  // Storage is read only after the response has been handled, when it could have overwritten the
  // saves.
  await waitFor(() => expect(store.getState().getUserDetailsReducer.data).toMatchObject({isSuccess: true}))
  expect(readPreferredStore()?.storeId).toBe('7')
  expect(readProfile()?.firstName).toBe('Annie')
})
