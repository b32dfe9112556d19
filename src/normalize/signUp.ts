/*
 * Interprets the answers to creating an account and to checking an email address or associate id
 * beforehand. Nothing here raises an alert: server failures come back as the generic text in
 * `errorMessage`. The checks store nothing, while a successful sign-up also writes session data.
 */
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {endSessionOfAnother, isUserAlreadyLoggedIn, saveUserSessionTimestamp} from '@/localStorage/session'
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {UserRecord} from '@/types/user'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {saveUserDataInStorage} from '@/utils/userStorage'
import {firstErrorMessageOf, genericErrorMessage, isServerFailure, isSuccess} from './result'

export type SignUpResult = {isSignUpSuccessful: boolean; signUpResponse: UserRecord; errorMessage?: string}

export type EmailCheckResult = {isEmailExist: boolean; errorMessage?: string}

export type AssociateIdCheckResult = {isEmpIdValid: boolean; errorMessage?: string}

/**
 * A response without an `errors` field gets the generic text, because there is nothing to quote.
 * If there is no response at all and the status is below 500, the message stays undefined.
 */
const signUpErrorOf = (answer: ApiCallResult) => {
  const isExplained = answer?.response?.data?.errors !== undefined
  const isRefused = answer?.response !== undefined
  return isServerFailure(answer) || (isRefused && !isExplained)
    ? genericErrorMessage()
    : firstErrorMessageOf(answer)
}

export const normalizeCreateUserResponse = (answer: ApiCallResult<UserRecord>): SignUpResult => {
  if (!isSuccess(answer)) {
    return {isSignUpSuccessful: false, signUpResponse: {}, errorMessage: signUpErrorOf(answer)}
  }
  // This brand signs the shopper in before the phone is verified.
  if (isAppZV()) {
    // The order matters: another shopper's session ends first, then the login check runs, and only
    // then is the new shopper stored. Storing earlier would let the check see this sign-up instead
    // of the state before it.
    endSessionOfAnother(answer.data)
    // The last shopper's biometric setting and password must not pass to a new account, which decides for itself.
    if (!isUserAlreadyLoggedIn()) LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value: false})
    saveUserDataInStorage(answer.data, 'signUp')
    GAManager.trackEvent(eventName.SIGNUP_COMPLETE)
  }
  // Outside the brand branch, so each successful sign-up sets the timestamp, in milliseconds as
  // text.
  saveUserSessionTimestamp(String(Date.now()))
  return {isSignUpSuccessful: true, signUpResponse: answer.data, errorMessage: ''}
}

/**
 * Only the ALREADY_EXIST status means that the address is taken. On a server failure the flag is
 * false too, so the message is what tells the caller that the check gave no answer.
 */
export const normalizeEmailValidationResponse = (answer: ApiCallResult): EmailCheckResult =>
  answer?.status === STATUS_CODE.ALREADY_EXIST
    ? {isEmailExist: true, errorMessage: firstErrorMessageOf(answer)}
    : {isEmailExist: false, errorMessage: isServerFailure(answer) ? genericErrorMessage() : ''}

/**
 * The service's own message goes before the local texts, which are chosen by status. Other
 * refusals without a message give undefined.
 */
const associateIdErrorOf = (answer: ApiCallResult) => {
  if (isServerFailure(answer)) return genericErrorMessage()
  const message = firstErrorMessageOf(answer)
  if (message) return message
  if (answer?.status === STATUS_CODE.NOT_FOUND) return getLocalizedString('signUP.employeeIDError')
  if (answer?.status === STATUS_CODE.ALREADY_EXIST) {
    return getLocalizedString('signUP.associateIdAlreadyExistErrorMessage')
  }
}

export const normalizeEmpIDValidationResponse = (answer: ApiCallResult): AssociateIdCheckResult =>
  isSuccess(answer)
    ? {isEmpIdValid: true, errorMessage: ''}
    : {isEmpIdValid: false, errorMessage: associateIdErrorOf(answer)}
