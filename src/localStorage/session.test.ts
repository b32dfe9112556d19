/*
 * Checks what a logout removes and keeps, in which order it does so, and that no late or
 * overlapping write brings the tokens back. Storage, secrets and the push contact are read from
 * the mocked device, while credentials are also read through the app's own function. The logout
 * functions return before the credentials are cleared, so the tests await a read to see the
 * outcome. The last group replays logins, logouts and server answers in every order.
 */
import {device, resetDevice} from '@/platform/__mocks__/device'
import {secureStore} from '@/platform/secureStore'
import type {UserCredentials} from '@/types/user'
import {
  saveUserDataInStorage,
  saveUserPasswordInStorage,
  updateEcommTokenInStorage,
} from '@/utils/userStorage'
import {StorageKeys} from './constants'
import {getCredentials, saveCredentials} from './credentials'
import {LocalStorage} from './kxStorage'
import {
  getSessionNumber,
  getSessionPassword,
  isAppOpenedFirstTime,
  isUserAlreadyLoggedIn,
  logOutUser,
  logOutUserOnUpgrade,
  setLogoutHandler,
  setSessionPassword,
} from './session'

// Deriving the real key is slow, and the many orders of steps below need it a thousand times.
jest.mock('@/platform/crypto', () => ({
  ...jest.requireActual('@/platform/crypto'),
  deriveKey: async () => new Uint8Array(32),
}))

const readRecord = () => getCredentials<UserCredentials>(StorageKeys.USER_CREDENTIALS)

beforeEach(() => {
  resetDevice()
  // The handler is a variable of the session module and would otherwise stay set for the following
  // tests.
  setLogoutHandler(() => {})
  jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => jest.restoreAllMocks())

it('spares at a logout only what the device needs for the next shopper', () => {
  for (const key of Object.values(StorageKeys)) LocalStorage.saveItem(key, {value: true})
  // A logout goes through the values of `StorageKeys` only, so keys that are built at run time,
  // such as a name with an id at its end, stay.
  const outsideTheTable = ['sortValuesOnScreen', 'myFavoriteListciam-1', 'ANNOUNCEMENT_BANNER_IDS42']
  for (const key of outsideTheTable) LocalStorage.saveItem(key, [1])

  logOutUser()

  // `ANNOUNCEMENT_BANNER_IDS` isn't in the list of kept keys. It is spared by the separate check
  // for keys that contain this name.
  expect([...device.store.keys()].sort()).toEqual(
    [
      ...outsideTheTable,
      'ANNOUNCEMENT_BANNER_IDS',
      'CURRENT_APP_TYPE',
      'IS_ASSOCIATE_OFFERS_ENABLED',
      'IS_ECOMMERCE_ENABLED',
      'IS_PROMOTION_REDEMPTION_ENABLED',
      'IS_SHOPPINGLIST_ENABLED',
      'IS_YEXT_ENABLED',
      'SMS_OPT_IN_ENABLED',
      'apiKey',
      'defaultStoreId',
      'ibottaCouponWallet',
      'ibottaLifetimeSavingsThreshold1',
      'ibottaLifetimeSavingsThreshold2',
      'ibottaLifetimeSavingsThreshold3',
      'ibottaLifetimeSavingsThreshold4',
      'isBannerAdEnabled',
      'isBiometricSaved',
      'isFirstTimeLogin',
      'isRemoteConfigDownloaded',
      'isReturningUser',
      'lifetimeSavingsThreshold1',
      'lifetimeSavingsThreshold2',
      'lifetimeSavingsThreshold3',
      'lifetimeSavingsThreshold4',
      'monthlyThreshold1',
      'monthlyThreshold2',
      'onboardingStackList',
      'pushNotifications',
      'userEmail',
      'yearlyThreshold',
    ].sort(),
  )
})

it('ends a logout with the handler, when nothing of the session is left', () => {
  // The number is never set back between tests, so only its increase can be checked.
  const session = getSessionNumber()
  saveUserDataInStorage({cid: '7', hashedEmail: 'hash'}, 'login', true)
  setSessionPassword('Kovex2026!')
  // The expectations run inside the handler because the order matters: it must be the last step,
  // after the storage, the password and the push contact are reset. The logout calls it
  // synchronously, so a failed expectation makes `logOutUser` throw and fails the test.
  const handler = jest.fn(() => {
    expect(getSessionNumber()).toBe(session + 1)
    expect(isUserAlreadyLoggedIn()).toBe(false)
    expect(getSessionPassword()).toBe('')
    expect(device.push.contact).toBeNull()
  })
  setLogoutHandler(handler)
  expect(device.push.contact).toBe('hash')

  logOutUser()

  // Without this, a logout that never called the handler would pass.
  expect(handler).toHaveBeenCalledTimes(1)
})

// Only a normal logout with biometrics on may keep something, and then only the password. The
// upgrade logout deletes that too.
it.each([
  ['logOutUser, biometrics on', logOutUser, true, {usr_pswd: 'Kovex2026!'}],
  ['logOutUser, biometrics off', logOutUser, false, null],
  ['logOutUserOnUpgrade, biometrics on', logOutUserOnUpgrade, true, null],
])('leaves no token behind: %s', async (_, logOut, value, left) => {
  LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value})
  await saveCredentials(StorageKeys.USER_CREDENTIALS, {accessToken: 'token', usr_pswd: 'Kovex2026!'})
  // The next two attempts to clear the secure store fail, so a logout that tried once and gave up
  // would leave the token.
  jest.spyOn(secureStore, 'clear').mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error())
  logOut()
  expect(await readRecord()).toEqual(left)
})

it('leaves no token behind while a read is waiting for its ciphers', async () => {
  await saveCredentials(StorageKeys.USER_CREDENTIALS, {accessToken: 'token'})
  // Replaced as soon as the promise below is created, because its executor runs synchronously.
  // Calling it later ends the read.
  let answer = (_: string | null) => {}
  const stored = new Promise<string | null>(resolve => {
    answer = resolve
  })
  jest.spyOn(secureStore, 'get').mockReturnValueOnce(stored)
  const read = readRecord()
  logOutUser()
  // A timer runs after the promise callbacks that are already due, so the immediate clearing gets
  // its turn while the read is still waiting. A logout that only queued its clearing would still
  // have the token here.
  await new Promise(resolve => setTimeout(resolve, 0))
  expect(device.secrets.size).toBe(0)
  answer(null)
  await read
})

it('clears a record that can’t be read, although biometrics are on', async () => {
  LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value: true})
  // This text isn't valid JSON. When the record can't be read, the password can't be separated
  // from the tokens, so the logout deletes both.
  device.secrets.set(StorageKeys.USER_CREDENTIALS, 'no JSON')
  logOutUser()
  expect(await readRecord()).toBeNull()
})

it('reports the first start after an install and after each logout', () => {
  // The array is evaluated from left to right: the first call stores the flag that makes the
  // second return false. A logout removes that flag.
  expect([isAppOpenedFirstTime(), isAppOpenedFirstTime()]).toEqual([true, false])
  logOutUser()
  expect(isAppOpenedFirstTime()).toBe(true)
})

describe('writes that overlap', () => {
  const user = {cid: '7', ciamId: 'ciam-7'}

  /** A response may only be saved in the session in which its request was sent. */
  const answers = {
    details: () => saveUserDataInStorage({...user, token: 'refreshed', ecommToken: 'stale'}, 'home'),
    ecommToken: () => updateEcommTokenInStorage('fresh'),
    password: () => saveUserPasswordInStorage('Kovex2026!'),
  }
  const steps = {
    logout: logOutUser,
    login: () => saveUserDataInStorage({...user, token: 'login', ecommToken: 'login'}, 'login', true),
  }
  type Step = keyof typeof answers | keyof typeof steps

  // All orders of the names: two names give 2 orders, four give 24. The names must differ, because
  // the filter drops every equal one.
  const ordersOf = (names: Step[]): Step[][] =>
    names.length < 2
      ? [names]
      : names.flatMap(first => ordersOf(names.filter(name => name !== first)).map(rest => [first, ...rest]))

  // Signs in, then runs the steps in the given order. `wait` decides what happens between them:
  // `readRecord` lets the credentials settle, while a function that returns nothing lets the next
  // step start almost at once.
  const run = async (order: Step[], isBiometricOn: boolean, wait: () => unknown) => {
    resetDevice()
    LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value: isBiometricOn})
    steps.login()
    await readRecord()
    const session = getSessionNumber()
    for (const name of order) {
      if (name === 'logout' || name === 'login') steps[name]()
      else if (session === getSessionNumber()) answers[name]()
      await wait()
    }
    return {record: await readRecord(), isLoggedIn: isUserAlreadyLoggedIn()}
  }

  it.each<[string, boolean, Step]>([
    ['the fresh token, biometrics off', false, 'ecommToken'],
    ['the password, biometrics on', true, 'password'],
  ])('end as if they had waited for each other: %s', async (_, isBiometricOn, write) => {
    for (const order of ordersOf(['details', write, 'logout', 'login'])) {
      const overlapping = await run(order, isBiometricOn, () => undefined)
      expect({order, ...overlapping}).toEqual({order, ...(await run(order, isBiometricOn, readRecord))})

      // The later of the two decides. In details, logout, password, login, the logout wipes the
      // details, the password is dropped, and the second login leaves its own token.
      const endsSignedOut = order.indexOf('logout') > order.indexOf('login')
      expect({order, isLoggedIn: overlapping.isLoggedIn}).toEqual({order, isLoggedIn: !endsSignedOut})
      // `refreshed` can't be left in any order: details saved before the logout are deleted by it,
      // and later ones are dropped.
      expect({order, token: overlapping.record?.accessToken}).toEqual({
        order,
        token: endsSignedOut ? undefined : 'login',
      })
    }
  })

  // The details answer carries the token `stale`, which must not win even when it is saved after
  // the fresh one.
  it('keep the fresh e-commerce token when the details answer comes at the same time', async () => {
    for (const order of ordersOf(['details', 'ecommToken'])) {
      const {record} = await run(order, false, () => undefined)
      expect(record).toMatchObject({accessToken: 'refreshed', ecommToken: 'fresh'})
    }
  })
})
