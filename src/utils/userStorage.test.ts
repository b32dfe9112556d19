/*
 * Checks how a shopper's data reaches the device: profile, flags, wallet and store synchronously,
 * the credential record through an asynchronous queue. The credential tests seed a record with
 * saveCredentials, call the function under test and compare the whole record, so a field kept by
 * mistake fails just like a lost one. Storage and secrets live in one mocked device that the tests
 * share, which is why it is reset before each of them.
 */
import {StorageKeys} from '@/localStorage/constants'
import {getCredentials, saveCredentials} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {secureStore} from '@/platform/secureStore'
import type {UserCredentials, UserRecord} from '@/types/user'
import {
  saveUserDataInStorage,
  saveUserPasswordInStorage,
  updateEcommTokenInStorage,
  updateUserProfileData,
} from './userStorage'

const {USER_CREDENTIALS, USER_STORE, STORE_ID, IBOTTA_COUPON_WALLET} = StorageKeys
const readRecord = () => getCredentials<UserCredentials>(USER_CREDENTIALS)

beforeEach(() => {
  resetDevice()
  // Mutes the log for each test. restoreAllMocks below gives it back, together with the spy on
  // secureStore, which would otherwise reach into later tests.
  jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => jest.restoreAllMocks())

it('has profile, flags, wallet and store in place when the call returns', () => {
  // The function returns no promise, so the expectations below run in the same turn and see just
  // what is stored synchronously.
  saveUserDataInStorage(
    {
      cid: '7',
      email: 'ann@example.com',
      token: 'token',
      city: 'Gallatin',
      couponWallet: {savingsHistory: {monthlySavings: 250}, clippedSummary: {clippedCount: 3}},
      store: {storeId: '21749', name: 'Gallatin'},
    },
    'login',
    true,
  )
  // City and token aren't among the copied profile fields. Fields that the user lacks are
  // undefined, which toEqual ignores.
  expect(LocalStorage.getItem(StorageKeys.USER_PROFILE)).toEqual({cid: '7', email: 'ann@example.com'})
  expect(LocalStorage.getItem(StorageKeys.USER_EMAIL)).toBe('ann@example.com')
  expect(LocalStorage.getItem(StorageKeys.IS_USER_LOGGED_IN)).toBe(true)
  expect(LocalStorage.getItem(StorageKeys.IS_USER_GUEST)).toBe(false)
  expect(LocalStorage.getItem(StorageKeys.COUPON_WALLET)).toEqual({
    monthlySavings: 250,
    clippedData: {clippedCount: 3},
  })
  expect(LocalStorage.getItem(STORE_ID)).toBe('21749')
  // The list is compared as a whole, so a repeated or reordered event fails, while
  // objectContaining tolerates further parameters.
  expect(device.events).toEqual([
    {
      name: 'store_retrieved_result',
      data: expect.objectContaining({
        event_parameter1: '21749',
        event_parameter3: 'login',
        store_search: true,
      }),
    },
    {name: 'Store_Ids', data: expect.objectContaining({event_parameter1: '21749'})},
  ])

  // A store with a single key counts as no store: the length check needs more than one, so both
  // entries saved by the first call are removed.
  saveUserDataInStorage({cid: '7', store: {storeId: '1'}}, 'home')
  expect([LocalStorage.getItem(STORE_ID), LocalStorage.getItem(USER_STORE)]).toEqual([null, null])
})

// A number is turned into text before the country code is cut off, and null ends as undefined
// instead of the text "null".
it.each([
  ['+17575550101', '7575550101'],
  [7575550101, '7575550101'],
  [null, undefined],
])('stores the phone number %j as %j', async (phoneNumber, stored) => {
  await updateUserProfileData({phoneNumber} as UserRecord)
  expect(LocalStorage.getItem(StorageKeys.USER_PROFILE)).toEqual({phoneNumber: stored})
})

// The user brings the token "new" and the record holds "old"; both have the same ciamId, so the
// flag alone decides which one stays. Without biometrics the password field is left out, not
// blanked.
it.each([
  ['a login takes the token of its answer', true, undefined, {ecommToken: 'new'}],
  ['a refresh keeps the stored token', false, undefined, {ecommToken: 'old'}],
  ['biometrics keep the password', false, {value: true}, {ecommToken: 'old', usr_pswd: 'Kovex2026!'}],
  ['no biometrics, no password', false, {value: false}, {ecommToken: 'old'}],
])('rebuilds the credential record: %s', async (_, isFromLogin, biometrics, kept) => {
  await saveCredentials(USER_CREDENTIALS, {ecommToken: 'old', usr_pswd: 'Kovex2026!', ciamId: 'ciam'})
  if (biometrics) LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, biometrics)
  await updateUserProfileData({cid: '7', ciamId: 'ciam', token: 'access', ecommToken: 'new'}, isFromLogin)
  expect(await readRecord()).toEqual({accessToken: 'access', cid: '7', ciamId: 'ciam', ...kept})
})

// The email of a row goes to the new user and the rest into the old record. A differing ciamId
// rules the record out at once; without a ciamId, the last stored address decides. With biometrics
// on, a password that isn't taken over becomes an empty text.
it.each([
  ['the tokens of another shopper', {ecommToken: 'ann', ciamId: 'ciam-ann'}, {usr_pswd: ''}],
  ['what a logout has left of another', {}, {usr_pswd: ''}],
  ['what a logout has left of the same shopper', {email: 'ann@example.com'}, {usr_pswd: 'Kovex2026!'}],
])('takes over %s: %j', async (_, {email, ...left}: Record<string, string>, kept) => {
  LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value: true})
  // This address has to be read before updateUserProfileData overwrites it. Compared afterwards,
  // it would match any shopper, and the second row would inherit the password.
  LocalStorage.saveItem(StorageKeys.USER_EMAIL, 'ann@example.com')
  await saveCredentials(USER_CREDENTIALS, {...left, usr_pswd: 'Kovex2026!'})
  await updateUserProfileData({ciamId: 'ciam-new', email: email ?? 'bob@example.com'})
  expect(await readRecord()).toEqual({ciamId: 'ciam-new', ...kept})
})

it('signs in over a record that the system refuses, where the rewrite of one field changes nothing', async () => {
  device.secrets.set(USER_CREDENTIALS, 'refused')
  // Changing one field needs the other ones. If they can't be read, the error ends the call before
  // the write, so the record stays as it was.
  await expect(updateEcommTokenInStorage('fresh')).rejects.toThrow('Failed to get token')
  expect(device.secrets.get(USER_CREDENTIALS)).toBe('refused')

  // A login brings a full set of values, so it treats the unreadable record as empty and replaces
  // it.
  await updateUserProfileData({token: 'access', ecommToken: 'new'}, true)
  expect(await readRecord()).toEqual({accessToken: 'access', ecommToken: 'new'})
})

it('keeps the stored token when a read fails only once', async () => {
  await saveCredentials(USER_CREDENTIALS, {ecommToken: 'old'})
  // Fails just the next read. The second try finds the record; without it, the record would count
  // as empty and the token "old" would be lost.
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error())
  await updateUserProfileData({token: 'access'})
  await saveUserPasswordInStorage('Kovex2026!')
  expect(await readRecord()).toEqual({accessToken: 'access', ecommToken: 'old', usr_pswd: 'Kovex2026!'})
})

it('removes the last shopper’s wallet at a sign-in, not at a refresh', async () => {
  LocalStorage.saveItem(IBOTTA_COUPON_WALLET, {maxAvailableSavings: 100})
  // The reset device has no logged-in user, so this call drops the wallet and then sets the login
  // flag. That flag, not the second argument, makes the call below a refresh.
  await updateUserProfileData({cid: '7'}, true)
  expect(LocalStorage.getItem(IBOTTA_COUPON_WALLET)).toBeNull()
  LocalStorage.saveItem(IBOTTA_COUPON_WALLET, {maxAvailableSavings: 200})
  await updateUserProfileData({cid: '7'})
  expect(LocalStorage.getItem(IBOTTA_COUPON_WALLET)).toEqual({maxAvailableSavings: 200})
})
