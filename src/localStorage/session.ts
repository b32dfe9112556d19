import {pushContact} from '@/platform/push'
import type {UserCredentials, UserRecord} from '@/types/user'
import {StorageKeys, type WrappedValue} from './constants'
import {clearRecords, inCredentialQueue, logFailure, readRecord, withTries, writeRecord} from './credentials'
import {LocalStorage} from './kxStorage'
import {readProfile} from './profile'

type LogoutHandler = (end: {isTakenOver: boolean}) => void

let sessionNumber = 0
let sessionPassword = ''
let onLogout: LogoutHandler = () => {}

/**
 * Increases with every logout. Code that stores user data or tokens compares it before the request and after the
 * response, and drops the response if it has changed.
 */
export const getSessionNumber = () => sessionNumber

/**
 * Sets the last step of a logout, which cancels the workflows and clears the query cache and the state. This module
 * can't import them. `isTakenOver` is true while another shopper signs in.
 */
export const setLogoutHandler = (handler: LogoutHandler) => {
  onLogout = handler
}

/** The password of the last successful sign-in, kept until the logout in case biometrics are turned on. */
export const getSessionPassword = () => sessionPassword
export const setSessionPassword = (password: string) => {
  sessionPassword = password
}

export const isUserAlreadyLoggedIn = () =>
  LocalStorage.getItem<boolean>(StorageKeys.IS_USER_LOGGED_IN) ?? false

export const isBiometricSaved = () =>
  LocalStorage.getItem<WrappedValue<boolean>>(StorageKeys.IS_BIOMETRIC_SAVED)?.value === true

export const saveGuestFlagInStorage = (flag: boolean) =>
  LocalStorage.saveItem(StorageKeys.IS_USER_GUEST, flag)

/** Milliseconds since the epoch, as text. */
export const saveUserSessionTimestamp = (time: string) =>
  LocalStorage.saveItem(StorageKeys.USER_SESSION_TIMESTAMP, time)

/** Stored as the string "true" or "false". */
export const setFirstTimeLoginFlag = (flag: boolean) =>
  LocalStorage.saveItem(StorageKeys.IS_FIRST_TIME_LOGIN, JSON.stringify(flag))

export const isAppOpenedFirstTime = () => {
  if (LocalStorage.getItem(StorageKeys.APP_OPENED) !== null) return false
  LocalStorage.saveItem(StorageKeys.APP_OPENED, {value: true})
  return true
}

/** The keys that a logout keeps for the next shopper. */
const keptAtLogout: string[] = [
  StorageKeys.USER_EMAIL,
  StorageKeys.IS_BIOMETRIC_SAVED,
  StorageKeys.IS_RETURNING_USER,
  StorageKeys.ONBOARDING_STACK_LIST,
  StorageKeys.IS_BANNER_AD_ENABLED,
  StorageKeys.PUSH_NOTIFICATIONS,
  StorageKeys.API_KEY,
  StorageKeys.IS_REMOTE_CONFIG_DOWNLOADED,
  StorageKeys.APP_TYPE,
  StorageKeys.IS_ECOMMERCE_ENABLED,
  StorageKeys.IS_PROMOTION_REDEMPTION_ENABLED,
  StorageKeys.THRESHOLD_1_KEY,
  StorageKeys.THRESHOLD_2_KEY,
  StorageKeys.THRESHOLD_3_KEY,
  StorageKeys.THRESHOLD_4_KEY,
  StorageKeys.MS_THRESHOLD_1_KEY,
  StorageKeys.MS_THRESHOLD_2_KEY,
  StorageKeys.YS_THRESHOLD_KEY,
  StorageKeys.IBOTTA_THRESHOLD_1_KEY,
  StorageKeys.IBOTTA_THRESHOLD_2_KEY,
  StorageKeys.IBOTTA_THRESHOLD_3_KEY,
  StorageKeys.IBOTTA_THRESHOLD_4_KEY,
  StorageKeys.IBOTTA_COUPON_WALLET,
  StorageKeys.SMS_OPT_IN_ENABLED,
  StorageKeys.IS_ASSOCIATE_OFFERS_ENABLED,
  StorageKeys.IS_YEXT_ENABLED,
  StorageKeys.IS_FIRST_TIME_LOGIN,
  StorageKeys.IS_SHOPPINGLIST_ENABLED,
  StorageKeys.DEFAULT_STORE_ID,
]

export const removeItems = (list: string[], excluded: string[]) =>
  list.filter(item => !excluded.includes(item))

export const removeItemsFromStorage = (keys: string[]) => {
  for (const key of removeItems(keys, keptAtLogout)) {
    if (!key.includes(StorageKeys.ANNOUNCEMENT_BANNER_IDS)) LocalStorage.removeItem(key)
  }
}

export const clearAllLocalStorage = () => removeItemsFromStorage(Object.values(StorageKeys))

const clearForGood = () => withTries(3, clearRecords)

export const retainPasswordAfterLogoutForBiometricUser = () =>
  inCredentialQueue(async () => {
    try {
      const current = await withTries(2, () => readRecord<UserCredentials>(StorageKeys.USER_CREDENTIALS))
      if (current) await writeRecord(StorageKeys.USER_CREDENTIALS, {usr_pswd: current.usr_pswd})
    } catch {
      // The tokens must be deleted, even if the password is lost with them.
      await clearForGood()
    }
  })

/**
 * Clears at once, because the queue may be busy, and again at its end, because a queued task may restore the tokens.
 */
const clearCredentials = () => {
  clearRecords().catch(() => undefined)
  return inCredentialQueue(clearForGood)
}

/** For a phone on which nobody is signed in. Keeps only the password, and only if biometric sign-in is on. */
export const clearCredentialsOfSession = () =>
  isBiometricSaved() ? retainPasswordAfterLogoutForBiometricUser() : clearCredentials()

const endSession = (clear: () => Promise<void>, {isTakenOver = false} = {}) => {
  sessionNumber += 1
  sessionPassword = ''
  clearAllLocalStorage()
  clear().catch(logFailure('Credentials left after a logout:'))
  pushContact.reset()
  onLogout({isTakenOver})
}

export const logOutUser = () => endSession(clearCredentialsOfSession)

/** Also deletes the password for the biometric sign-in. */
export const logOutUserOnUpgrade = () => endSession(clearCredentials)

/**
 * Call this before storing a shopper who signs in: it signs out any other shopper. It also compares the email address,
 * because repeating a registration creates a new id.
 */
export const endSessionOfAnother = ({ciamId, email}: UserRecord) => {
  const profile = readProfile()
  const isSameShopper = (ciamId && ciamId === profile?.ciamId) || (email && email === profile?.email)
  if (isUserAlreadyLoggedIn() && !isSameShopper) endSession(clearCredentials, {isTakenOver: true})
}
