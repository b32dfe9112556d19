/*
 * Covers login, registration, account data, passwords, phone number, preferred store and the
 * renewal of the shop token. Four repositories differ only in their check on the response body, so
 * picking one decides which responses a call accepts. Nothing is stored here; records and tokens
 * are returned to the caller. A phone change takes two calls in order: `updatePhoneNumber` yields
 * the id that `verifyPhoneNumber` needs.
 */
import {
  CHANGE_PASSWORD_API,
  CHANGE_PROFILE_PASSWORD_API,
  DELETE_ACCOUNT_API,
  EMAIL_VALIDATION_API,
  EMPLOYEE_ID_VALIDATION_API,
  GET_USER_DETAILS_API,
  LOGIN_API,
  PHONE_NUMBER_VERIFICATION_API,
  REFRESH_ECOMM_TOKEN_API,
  REGISTER_USER_API,
  RESET_PASSWORD_API,
  SET_PREFERRED_STORE_API,
  UPDATE_PHONE_NUMBER_API,
  UPDATE_USER_API,
} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import {isAcknowledgement, isRecordWith} from '@/network/bodies'
import type {RegistrationRecord, UserRecord} from '@/types/user'
import {reportStorePassedOn} from './storePassedOn'

const commands = new AppRepository(isAcknowledgement)
const users = new AppRepository(isRecordWith('cid', 'ciamId'))
/**
 * Names `error` in addition to the fields for `users`. A caller of `updateProfileData` must look
 * at that field before treating the result as an updated record.
 */
const updates = new AppRepository(isRecordWith('cid', 'ciamId', 'error'))
const tokens = new AppRepository(isRecordWith('ecommToken'))

export type ProfileIdentity = {
  cid?: string
  ciamId?: string
  /** Set if the customer isn't in the coupon programme and has no `cid`. */
  nonTavloCouponUser?: boolean
}

type ProfileTokens = {token?: string; shopperToken?: string}

/**
 * Every field of the user record may be left out, so an update can consist of the changed fields
 * alone.
 */
export type ProfileUpdate = ProfileIdentity & ProfileTokens & Partial<UserRecord>
export type PasswordChange = ProfileIdentity & ProfileTokens & {password: string; newPassword: string}
export type PhoneNumberUpdate = ProfileIdentity & {
  phoneNumber: string
  authToken?: string
  shopperToken?: string
}
export type PhoneVerification = {
  /** The identity id during sign-up, the verification id during a phone change. */
  id?: string
  authToken?: string
  shopperToken?: string
  userInfo: object
}
export type StoreChoice = ProfileIdentity & {storeLocatortoken?: string; storeid?: string}

/**
 * The flag alone decides, with no fallback. With the flag set, `cid` 'a' and `ciamId` 'b' give
 * 'b'; without it they give 'a', and a missing `cid` gives undefined even if `ciamId` is set.
 */
const userIdOf = ({nonTavloCouponUser, cid, ciamId}: ProfileIdentity) => (nonTavloCouponUser ? ciamId : cid)

/**
 * Both parameters are optional strings, so the compiler doesn't notice if they are swapped. The
 * access token comes first.
 */
const tokenHeaders = (accessToken?: string, shopperToken?: string) => ({
  'x-auth-token': accessToken,
  'x-shopper-token': shopperToken,
})

export const getUserData = async (email: string, password: string) =>
  users.postRequest<UserRecord>(LOGIN_API, {email, password})

export const validateEmailId = async (email: string) => commands.postRequest(EMAIL_VALIDATION_API, {email})

export const registerUser = async (user: RegistrationRecord) =>
  users.postRequest<UserRecord>(REGISTER_USER_API, user)

export const validateEmployeeId = async (lastName: string, iamAssociateCode: string) =>
  commands.postRequest(EMPLOYEE_ID_VALIDATION_API, {lastName, iamAssociateCode})

export const setResetPassword = async (email: string) =>
  commands.postRequest<{message?: string}>(RESET_PASSWORD_API, {email})

/**
 * The token stands for the user here, and no user id is sent. `changeProfilePassword` is the
 * counterpart for a known profile and sends the current password along with the new one.
 */
export const setChangePassword = async (token: string | undefined, newPassword: string) =>
  commands.postRequest<{message?: string}>(CHANGE_PASSWORD_API, {token, newPassword})

/**
 * The whole object is the body, including the tokens, and no token headers are set.
 */
export const getUserDetailsApi = async (user: ProfileIdentity & ProfileTokens) =>
  users.postRequest<UserRecord>(GET_USER_DETAILS_API(userIdOf(user)), user)

/** A response with `error` is a failure, whatever its status. */
export const updateProfileData = async (update: ProfileUpdate) =>
  updates.putRequest<UserRecord & {error?: string}>(
    UPDATE_USER_API(userIdOf(update)),
    update,
    tokenHeaders(update.token, update.shopperToken),
  )

export const changeProfilePassword = async (change: PasswordChange) =>
  commands.postRequest<{message?: string}>(CHANGE_PROFILE_PASSWORD_API(userIdOf(change)), change)

/** Requests a code by text message. `ciamuuid` is the id for verifying it. */
export const updatePhoneNumber = async (update: PhoneNumberUpdate) => {
  const {phoneNumber, nonTavloCouponUser, authToken, shopperToken} = update
  // An acknowledgement is enough here, since the user record comes only with the verification.
  return commands.putRequest<{ciamuuid?: string}>(
    UPDATE_PHONE_NUMBER_API(userIdOf(update)),
    {phoneNumber, nonTavloCouponUser},
    tokenHeaders(authToken, shopperToken),
  )
}

/**
 * For a phone change, `id` is the `ciamuuid` from `updatePhoneNumber`. `userInfo` is sent
 * unchanged as the body.
 */
export const verifyPhoneNumber = async ({id, userInfo, authToken, shopperToken}: PhoneVerification) =>
  users.postRequest<UserRecord>(
    PHONE_NUMBER_VERIFICATION_API(id),
    userInfo,
    tokenHeaders(authToken, shopperToken),
  )

export const makeMyStore = async (choice: StoreChoice) => {
  reportStorePassedOn('makeMyStore', choice.storeid)
  // The store id goes to the URL builder and is also part of the body, as the whole choice is
  // sent.
  return commands.putRequest<{message?: string}>(
    SET_PREFERRED_STORE_API(userIdOf(choice), choice.storeid),
    choice,
  )
}

/**
 * Takes `ciamId` directly and not through `userIdOf`, so a `cid` alone isn't enough to name the
 * account.
 */
export const deleteAccountApi = async ({ciamId}: ProfileIdentity) =>
  commands.deleteRequest(DELETE_ACCOUNT_API(ciamId))

/**
 * The current token travels in a header called `ecommToken`, not `token` as for carts and orders.
 * The caller has to keep the new token from the response.
 */
export const refreshEcommToken = async ({ecommToken}: {ecommToken?: string}) =>
  tokens.putRequest<{ecommToken?: string}>(REFRESH_ECOMM_TOKEN_API(), {}, {ecommToken})
