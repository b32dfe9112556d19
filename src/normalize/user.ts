/*
 * Turns the answers to login, user details and token refresh into results, and stores the user
 * after the first two succeed. A failure writes nothing to storage here. Login and refresh return
 * the text to show, whereas user details leave server failures to the generic alert.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {saveUserSessionTimestamp, setFirstTimeLoginFlag} from '@/localStorage/session'
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {UserRecord} from '@/types/user'
import {saveUserDataInStorage} from '@/utils/userStorage'
import {
  firstErrorMessageOf,
  genericErrorMessage,
  isServerFailure,
  isSuccess,
  refusalMessageOf,
} from './result'

export type LoginResult = {isLoginSuccessful: boolean; loginResponse: UserRecord; errorMessage: string}

export type UserDetailsResult = {
  isSuccess: boolean
  data: UserRecord
  errorMessage?: string
  statusCode?: number
}

export type RefreshTokenResult = {tokenRefreshSuccess: boolean; ecommToken: string; errorMessage: string}

/**
 * Falls back to the generic text for server failures and for a missing or empty service message.
 */
const shownMessageOf = (answer: ApiCallResult) =>
  (!isServerFailure(answer) && firstErrorMessageOf(answer)) || genericErrorMessage()

export const normalizeLoginResponse = (answer: ApiCallResult<UserRecord>): LoginResult => {
  if (!isSuccess(answer)) {
    return {isLoginSuccessful: false, loginResponse: {}, errorMessage: shownMessageOf(answer)}
  }
  // These writes come before the return, so a caller that gets a successful result can already
  // read the stored user and timestamp.
  setFirstTimeLoginFlag(false)
  LocalStorage.saveItem(StorageKeys.IS_ECOMM_APP_UPGRADED, true)
  saveUserDataInStorage(answer.data, 'login', true)
  saveUserSessionTimestamp(String(Date.now()))
  return {isLoginSuccessful: true, loginResponse: answer.data, errorMessage: ''}
}

export const normalizeGetUserDetailsResponse = (answer: ApiCallResult<UserRecord>): UserDetailsResult => {
  const statusCode = answer?.status
  if (!isSuccess(answer)) {
    // From status 500 on, this call also shows the alert, and the message is empty.
    return {isSuccess: false, data: {}, errorMessage: refusalMessageOf(answer), statusCode}
  }
  // Unlike login, this doesn't call `saveUserSessionTimestamp`.
  saveUserDataInStorage(answer.data, 'userDetail')
  return {isSuccess: true, data: answer.data, errorMessage: '', statusCode}
}

export const normalizeRefreshTokenAPIResponse = (
  answer: ApiCallResult<{ecommToken?: string}>,
): RefreshTokenResult => {
  if (isSuccess(answer)) {
    // A body without a token still counts as a success, with an empty `ecommToken`.
    return {tokenRefreshSuccess: true, ecommToken: answer.data.ecommToken ?? '', errorMessage: ''}
  }
  // An expired session is reported without a text. Other failures carry one, which lets the caller
  // tell them apart.
  const isExpired = answer?.status === STATUS_CODE.AUTHORIZATION_ERROR
  return {tokenRefreshSuccess: false, ecommToken: '', errorMessage: isExpired ? '' : shownMessageOf(answer)}
}
