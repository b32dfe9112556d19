import {StorageKeys} from '@/localStorage/constants'
import {
  getCredentials,
  inCredentialQueue,
  logFailure,
  readRecord,
  withTries,
  writeRecord,
} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readEmail, readProfile} from '@/localStorage/profile'
import {getSessionPassword, isBiometricSaved, isUserAlreadyLoggedIn} from '@/localStorage/session'
import {requireCiphers} from '@/platform/crypto'
import {pushContact} from '@/platform/push'
import type {StoreRecord} from '@/types/store'
import type {CouponWalletSummary, UserCredentials, UserProfile, UserRecord} from '@/types/user'
import {eventName} from './analyticsNames'
import {trimPhoneNumber} from './formats'
import {GAManager} from './GAManager'

const {USER_CREDENTIALS} = StorageKeys

const profileOf = (user: UserRecord): UserProfile => ({
  associate: user.associate,
  iamAssociateCode: user.iamAssociateCode,
  cid: user.cid,
  ciamId: user.ciamId,
  firstName: user.firstName,
  lastName: user.lastName,
  // The register's barcode has no country code. Some services send a number instead of a text.
  phoneNumber: trimPhoneNumber(user.phoneNumber?.toString()),
  phoneType: user.phoneType,
  email: user.email,
  hashedEmail: user.hashedEmail,
  emailOptin: user.emailOptin,
  termsApproved: user.termsApproved,
  smsOptin: user.smsOptin,
  dob: user.dob,
  zipcode: user.zipcode,
  smsOptinApp: user.smsOptinApp,
  smsOptInOrder: user.smsOptInOrder,
})

const walletSummaryOf = ({couponWallet}: UserRecord): CouponWalletSummary => ({
  monthlySavings: couponWallet?.savingsHistory?.monthlySavings,
  clippedData: couponWallet?.clippedSummary,
  maxAvailableSavings: couponWallet?.maxAvailableSavings,
  savingsThisYear: couponWallet?.savingsHistory?.savingsThisYear,
  lifetimeSavings: couponWallet?.savingsHistory?.lifetimeSavings,
})

const credentialsOf = (
  user: UserRecord,
  current: UserCredentials,
  isFromLogin: boolean,
): UserCredentials => ({
  accessToken: user.token,
  storeLocatorToken: user.storeLocatorToken,
  shopperToken: user.shopperToken,
  cid: user.cid,
  ecommToken: isFromLogin ? user.ecommToken : current.ecommToken,
  ...(isBiometricSaved() && {usr_pswd: current.usr_pswd ?? ''}),
  ciamId: user.ciamId,
})

// A record that can't be read, such as one from a restored backup, must not prevent a login from saving its own.
const readReplaceable = async (): Promise<UserCredentials> => {
  try {
    return (await withTries(2, () => readRecord<UserCredentials>(USER_CREDENTIALS))) ?? {}
  } catch {
    return {}
  }
}

/**
 * Keeps the stored cart token and password only if they belong to the same shopper. After a logout, the record has only
 * the password, which belongs to the last stored email address.
 */
export const saveUserCredentials = (user: UserRecord, isFromLogin: boolean, lastEmail = readEmail()) =>
  inCredentialQueue(async () => {
    // Otherwise the record would seem unreadable and lose these values.
    await requireCiphers()
    const current = await readReplaceable()
    const isOwn = current.ciamId === user.ciamId || (!current.ciamId && lastEmail === user.email)
    await writeRecord(USER_CREDENTIALS, credentialsOf(user, isOwn ? current : {}, isFromLogin))
  })

/** Stores the profile and the flags synchronously. Resolves when the credential record is stored too. */
export const updateUserProfileData = async (user: UserRecord, isFromLogin = false) => {
  if (user.hashedEmail) pushContact.identify(user.hashedEmail)
  // A logout keeps the wallet; the next shopper must not see it.
  if (!isUserAlreadyLoggedIn()) LocalStorage.removeItem(StorageKeys.IBOTTA_COUPON_WALLET)
  const lastEmail = readEmail()
  LocalStorage.saveItem(StorageKeys.USER_PROFILE, profileOf(user))
  LocalStorage.saveItem(StorageKeys.USER_EMAIL, user.email)
  LocalStorage.saveItem(StorageKeys.IS_USER_LOGGED_IN, true)
  LocalStorage.saveItem(StorageKeys.IS_USER_GUEST, false)

  await saveUserCredentials(user, isFromLogin, lastEmail)
}

export const savePreferredStoreInStorage = (store: StoreRecord, screenName = '') => {
  const event = {event_parameter1: store.storeId, event_parameter3: screenName}
  GAManager.trackEvent(eventName.STORE_RETRIEVED_RESULT, {...event, store_search: true})
  GAManager.trackEvent(eventName.STORE_IDS, event)
  if (store.storeId) LocalStorage.saveItem(StorageKeys.STORE_ID, store.storeId)
  LocalStorage.saveItem(StorageKeys.USER_STORE, store)
}

export const saveUserDataInStorage = (user: UserRecord, screenName: string, isFromLogin = false) => {
  updateUserProfileData(user, isFromLogin).catch(logFailure('Credentials of the user not saved:'))
  LocalStorage.saveItem(StorageKeys.COUPON_WALLET, walletSummaryOf(user))
  if (user.store && Object.keys(user.store).length > 1) {
    savePreferredStoreInStorage(user.store, screenName)
  } else {
    LocalStorage.removeItem(StorageKeys.STORE_ID)
    LocalStorage.removeItem(StorageKeys.USER_STORE)
  }
}

const replaceInCredentials = (fields: Partial<UserCredentials>) =>
  inCredentialQueue(async () => {
    const current = await readRecord<UserCredentials>(USER_CREDENTIALS)
    await writeRecord(USER_CREDENTIALS, {...current, ...fields})
  })

export const saveUserPasswordInStorage = (password: string) => replaceInCredentials({usr_pswd: password})

/** An empty string removes the token. */
export const updateEcommTokenInStorage = (token: string) => replaceInCredentials({ecommToken: token})

/** Removes a token that the server has rejected. Resolves with the stored token if that is another one by now. */
export const forgetEcommToken = (rejectedToken?: string) =>
  inCredentialQueue(async () => {
    const current = await readRecord<UserCredentials>(USER_CREDENTIALS)
    if (!current?.ecommToken || current.ecommToken !== rejectedToken) return current?.ecommToken
    await writeRecord(USER_CREDENTIALS, {...current, ecommToken: ''})
  }).catch(() => undefined)

export const fetchUserCIAMIdFromStorage = () => readProfile()?.ciamId || ''

/**
 * The stored tokens, and the password for the biometric sign-in. Empty if the record can't be read. For a guest without
 * biometrics, it isn't read at all.
 */
export const readUserCredentials = async (): Promise<UserCredentials> => {
  if (!isUserAlreadyLoggedIn() && !isBiometricSaved()) return {}
  return (await getCredentials<UserCredentials>(StorageKeys.USER_CREDENTIALS).catch(() => null)) ?? {}
}

/** The password to renew a session without a prompt, if biometrics are on: stored, or typed since the last logout. */
export const getSilentPassword = ({usr_pswd}: UserCredentials) =>
  isBiometricSaved() ? usr_pswd || getSessionPassword() : ''
