/*
 * Runs sign-in, token refresh, sign-up and password changes through the real store against a
 * sandbox that plays the service. A test sets up storage and the sandbox's answer, dispatches an
 * action, and waits for a slice to show the outcome. Only then does it look at what is left in
 * local storage, the credentials and the request log. The waits matter because dispatch returns
 * before the workflow has finished. Storage and store are shared by the tests, so they are reset
 * before each one.
 */
import {waitFor} from '@testing-library/react-native'
import {ann, genericText, gina} from '@/test/fixtures'
import {sandbox} from '@/test/sandbox'
import {getCredentials} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readPreferredStore} from '@/localStorage/profile'
import {getSessionPassword, isUserAlreadyLoggedIn, logOutUser} from '@/localStorage/session'
import {device, resetDevice, setConnected} from '@/platform/__mocks__/device'
import {secureStore} from '@/platform/secureStore'
import {
  savePreferredStoreInStorage,
  saveUserDataInStorage,
  saveUserPasswordInStorage,
} from '@/utils/userStorage'
import {
  PHONE_NUMBER_VERIFICATION_ACTION,
  PROFILE_CHANGE_PASSWORD_ACTION,
  REFRESH_ECOMM_TOKEN,
  RESET_ALL_STATE,
  RESET_PASSWORD_API,
  USER_EMPLOYEE_ID_VALIDATION,
  USER_LOGIN_API,
  USER_REGISTER_API,
} from './actions'
import {store} from './store'

const loginPath = '/profile-exp-svc/v3/users/login'
const refreshPath = '/profile-exp-svc/v3/users/refresh-token'

const state = () => store.getState()
const credentials = () => getCredentials<Record<string, string>>('userCredentials')

// The store is a single instance that outlives a test, so emptying the device alone would leave
// the last test's slices in place.
beforeEach(() => {
  resetDevice()
  logOutUser()
  store.dispatch(RESET_ALL_STATE())
})

describe('login', () => {
  it('signs the shopper in on the device too', async () => {
    store.dispatch(USER_LOGIN_API(ann))
    await waitFor(() => expect(state().userLoginReducer).toMatchObject({isLogin: true, loginError: ''}))
    expect(LocalStorage.getItem('userProfile')).toMatchObject({email: ann.email})
    // Also fails if no timestamp was saved: Number(null) is 0, and the difference is then far
    // above 5000 milliseconds.
    expect(Date.now() - Number(LocalStorage.getItem('userSessionTimestamp'))).toBeLessThan(5000)
    expect(await credentials()).toMatchObject({ecommToken: state().userLoginReducer.userData.ecommToken})
  })

  // The service's message is shown for a 401 that has one. The 503 has one too, 'Stack', but a
  // server error's text must not reach the shopper.
  it.each([
    [
      'the service’s own words',
      {status: 401, body: {errors: [{message: 'Wrong password'}]}},
      'Wrong password',
    ],
    ['the general text for a refusal without words', {status: 400, body: {}}, genericText],
    ['the general text for a server error', {status: 503, body: {errors: [{message: 'Stack'}]}}, genericText],
    ['the general text without an answer', {drop: true}, genericText],
  ])('shows %s', async (_, answer, text) => {
    sandbox.answer({method: 'POST', path: loginPath, ...answer})
    store.dispatch(USER_LOGIN_API(ann))
    await waitFor(() => expect(state().userLoginReducer).toMatchObject({isLogin: false, loginError: text}))
    // A refused sign-in must leave no session on the device, and the error belongs to the slice
    // alone, so no alert may appear either.
    expect(isUserAlreadyLoggedIn()).toBe(false)
    expect(device.alerts).toEqual([])
  })

  // Both cases choose store 21750 while the request is under way. Ann was signed in before and
  // signs in again, so her choice stays; for bob the stored choice belongs to someone else, and he
  // ends up with 21749.
  it.each([
    ['the same shopper keeps', ann.email, '21750'],
    ['another shopper doesn’t get', 'bob@example.com', '21749'],
  ])('%s a store that was chosen before the answer', async (_, email, storeId) => {
    saveUserDataInStorage(sandbox.user(), 'test', true)
    // The delay of 200 milliseconds holds the answer back, so that the store is saved before it
    // arrives.
    sandbox.answer({method: 'POST', path: loginPath, delay: 200})
    store.dispatch(USER_LOGIN_API({...ann, email}))
    // The spread keeps the other fields of the stored store, so just the id differs.
    savePreferredStoreInStorage({...readPreferredStore(), storeId: '21750'})
    await waitFor(() => expect(state().userLoginReducer.isLogin).toBe(true))
    expect(readPreferredStore()).toMatchObject({storeId})
    expect(LocalStorage.getItem('userProfile')).toMatchObject({email})
  })

  it('fails when the secure store refuses the tokens', async () => {
    // Rejects a single write. The service has accepted the sign-in, but without stored tokens it
    // must still count as failed, and the device must not look signed in.
    jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('Keystore locked'))
    store.dispatch(USER_LOGIN_API(ann))
    await waitFor(() => expect(state().userLoginReducer.loginError).toBe(genericText))
    expect(isUserAlreadyLoggedIn()).toBe(false)
  })

  it('fails offline', async () => {
    setConnected(false)
    store.dispatch(USER_LOGIN_API(ann))
    await waitFor(() => expect(state().userLoginReducer.loginError).toBe(genericText))
    // The empty request log shows that the failure comes from the missing connection and not from
    // an answer of the service.
    expect(sandbox.requests(loginPath)).toEqual([])
  })

  // A 401 means that the password is wrong, so the stored copy is emptied. A 429 or a 500 says
  // nothing about the password, and 'old' has to survive it.
  it.each([
    [401, ''],
    [429, 'old'],
    [500, 'old'],
  ])('answered %d leaves the stored password "%s"', async (status, left) => {
    saveUserDataInStorage(sandbox.user(), 'test', true)
    await saveUserPasswordInStorage('old')
    sandbox.fail('POST', loginPath, status)
    store.dispatch(USER_LOGIN_API({...ann, password: 'old'}))
    // The text differs from case to case, so any non-empty error marks the end of the attempt.
    await waitFor(() => expect(state().userLoginReducer.loginError).toBeTruthy())
    expect((await credentials())?.usr_pswd).toBe(left)
  })
})

describe('token refresh', () => {
  // Signs a shopper in on the device, runs one refresh to its end, whichever way it goes, and
  // returns the token from before it, for the tests to compare with the stored one.
  const refresh = async () => {
    const user = sandbox.user()
    saveUserDataInStorage(user, 'test', true)
    // Has to be stored before the dispatch, since the workflow may read it as soon as the refresh
    // is answered with 401.
    await saveUserPasswordInStorage(ann.password)
    const {cid, ecommToken = ''} = user
    store.dispatch(REFRESH_ECOMM_TOKEN({cid, ecommToken}))
    await waitFor(() => expect(state().ecommTokenReducer.ecommTokenGetting).toBe(false))
    return ecommToken
  }

  it('replaces the stored token', async () => {
    const old = await refresh()
    const {ecommToken, ecommTokenSuccess} = state().ecommTokenReducer
    expect(ecommTokenSuccess).toBe(true)
    expect(ecommToken).not.toBe(old)
    expect(await credentials()).toMatchObject({ecommToken})
  })

  // The password is stored here as well, so the empty log of sign-in requests shows that having
  // one isn't enough without the biometric setting.
  it('drops an expired token, and asks for nothing while biometrics are off', async () => {
    sandbox.fail('PUT', refreshPath, 401)
    await refresh()
    expect(await credentials()).toMatchObject({ecommToken: ''})
    expect(sandbox.requests(loginPath)).toEqual([])
  })

  it('signs in again without a prompt while biometrics are on', async () => {
    LocalStorage.saveItem('isBiometricSaved', {value: true})
    sandbox.fail('PUT', refreshPath, 401)
    await refresh()
    // The refresh is reported as failed while the new sign-in is still running, so the wait inside
    // the helper doesn't cover it.
    await waitFor(() => expect(state().userLoginReducer.isLogin).toBe(true))
    // The request is put together from storage: the email of the saved profile and the saved
    // password.
    expect(sandbox.requests(loginPath)[0].body).toEqual(ann)
    expect((await credentials())?.ecommToken).toBeTruthy()
  })

  // Unlike a 401, none of these answers says that the token has expired, so it has to stay in
  // storage. The error text follows the same rule as at sign-in: the service's words for the 400,
  // the general text otherwise.
  it.each([
    [{status: 503}, genericText],
    [{status: 400, body: {errors: [{message: 'No such token'}]}}, 'No such token'],
    [{drop: true}, genericText],
  ])('keeps the token after %j', async (answer, ecommTokenError) => {
    sandbox.answer({method: 'PUT', path: refreshPath, ...answer})
    const old = await refresh()
    expect(state().ecommTokenReducer).toMatchObject({ecommTokenSuccess: false, ecommTokenError})
    expect(await credentials()).toMatchObject({ecommToken: old})
  })
})

describe('sign-up', () => {
  // Registration and sign-in are two steps: the account exists after the first, but the device
  // counts as signed in only once the texted code has been accepted.
  it('signs in with the texted code, without the last shopper’s password', async () => {
    LocalStorage.saveItem('isBiometricSaved', {value: true})
    await saveUserPasswordInStorage('password of the last shopper')
    store.dispatch(USER_REGISTER_API(gina))
    await waitFor(() => expect(state().userRegisterReducer.isSignUp).toBe(true))
    expect(isUserAlreadyLoggedIn()).toBe(false)

    // The sandbox hands out the code it has for this phone number, in place of the text message.
    const userInfo = {...gina, smsCode: sandbox.code(gina.phoneNumber)}
    const id = state().userRegisterReducer.userData.ciamId
    store.dispatch(PHONE_NUMBER_VERIFICATION_ACTION({id, userInfo}))
    await waitFor(() => expect(state().phoneNumberVerificationReducer.isVerificationDone).toBe(true))
    expect(isUserAlreadyLoggedIn()).toBe(true)
    expect(getSessionPassword()).toBe(gina.password)
    // With biometrics on, a leftover password could be sent in a silent sign-in together with the
    // new shopper's email, so the property itself has to be gone.
    expect(await credentials()).not.toHaveProperty('usr_pswd')
  })

  it('signs out the shopper who was signed in before', async () => {
    saveUserDataInStorage(sandbox.user(), 'test', true)
    store.dispatch(USER_REGISTER_API(gina))
    await waitFor(() => expect(state().userRegisterReducer.isSignUp).toBe(true))
    const userInfo = {...gina, smsCode: sandbox.code(gina.phoneNumber)}
    const id = state().userRegisterReducer.userData.ciamId
    store.dispatch(PHONE_NUMBER_VERIFICATION_ACTION({id, userInfo}))
    await waitFor(() => expect(state().phoneNumberVerificationReducer.isVerificationDone).toBe(true))
    // The profile has to be the new shopper's, and nothing may remain under the wallet key from
    // the one before.
    expect(LocalStorage.getItem('userProfile')).toMatchObject({email: gina.email})
    expect(LocalStorage.getItem('couponWallet')).toBeNull()
  })

  it('keeps the service’s reason for a refused code', async () => {
    // No registration comes first, so the service doesn't know this id and refuses the code.
    store.dispatch(PHONE_NUMBER_VERIFICATION_ACTION({id: 'unknown', userInfo: {...gina, smsCode: '0'}}))
    await waitFor(() =>
      expect(state().phoneNumberVerificationReducer.verifyPhoneNumberError).toMatchObject({
        errorMessage: expect.any(String),
      }),
    )
    expect(isUserAlreadyLoggedIn()).toBe(false)
  })

  // A message from the service comes first, as in the second case. Without one, 404 and 409 have
  // texts of their own. For the 500 the general text replaces even an existing message.
  it.each([
    [{status: 404, body: {errors: []}}, 'Employee ID is not in the system.'],
    [{status: 404, body: {errors: [{message: 'Unknown'}]}}, 'Unknown'],
    [{status: 409, body: {}}, expect.stringContaining('already associated')],
    [{status: 500, body: {errors: [{message: 'Stack'}]}}, genericText],
  ])('explains an associate id refused with %j', async (answer, errorMessage) => {
    sandbox.answer({method: 'POST', path: '/profile-exp-svc/v1/employees/verify', ...answer})
    const callback = jest.fn()
    store.dispatch(USER_EMPLOYEE_ID_VALIDATION({lastName: 'Hart', iamAssociateCode: '1234567', callback}))
    await waitFor(() => expect(state().userRegisterReducer.empIdValidationError).toEqual(errorMessage))
    // The screen gets the refusal through its callback, with the same text as the slice.
    expect(callback).toHaveBeenCalledWith({isEmpIdValid: false, errorMessage})
  })
})

describe('passwords', () => {
  // A 404 ends in the same state as a 200. A 400 passes on the service's message, while a 500
  // leaves failure undefined, so 'Stack' isn't shown.
  it.each([
    [200, {message: 'Sent'}, {success: true}],
    [404, {message: 'Sent'}, {success: true}],
    [400, {errors: [{message: 'Bad address'}]}, {success: false, failure: 'Bad address'}],
    [500, {errors: [{message: 'Stack'}]}, {success: false, failure: undefined}],
  ])('takes a recovery answered %d as %j', async (status, body, outcome) => {
    sandbox.answer({method: 'POST', path: '/profile-exp-svc/v1/users/password-recovery', status, body})
    const before = state().resetPasswordReducer
    store.dispatch(RESET_PASSWORD_API({email: ann.email}))
    // Compares by identity: a reducer returns a new object when it changes its state, so the wait
    // ends with the first change, whatever it holds.
    await waitFor(() => expect(state().resetPasswordReducer).not.toBe(before))
    expect(state().resetPasswordReducer).toMatchObject(outcome)
  })

  it('moves the biometric sign-in to a changed password', async () => {
    const user = sandbox.user()
    saveUserDataInStorage(user, 'test', true)
    LocalStorage.saveItem('isBiometricSaved', {value: true})
    await saveUserPasswordInStorage(ann.password)
    const {cid, ciamId, token, shopperToken} = user
    const change = {cid, ciamId, token, shopperToken, password: ann.password, newPassword: 'Changed2026!'}
    store.dispatch(PROFILE_CHANGE_PASSWORD_ACTION(change))
    await waitFor(() =>
      expect(state().profileChangePasswordReducer.data).toMatchObject({isPasswordChange: true}),
    )
    // The silent sign-in uses the stored password. If it kept the old one, the next expired token
    // would lead to a refused sign-in.
    expect((await credentials())?.usr_pswd).toBe('Changed2026!')
    expect(getSessionPassword()).toBe('Changed2026!')
  })
})
