/*
 * Turns the answers to account calls into flat results with a success flag and a message, so that
 * callers needn't interpret statuses or bodies. Only an accepted profile update has a side effect:
 * its record is also handed to the user storage, and the result is returned without waiting for
 * that.
 */
import {logFailure} from '@/localStorage/credentials'
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {UserRecord} from '@/types/user'
import {updateUserProfileData} from '@/utils/userStorage'
import {
  firstErrorMessageOf,
  genericErrorMessage,
  isServerFailure,
  isSuccess,
  refusalMessageOf,
} from './result'

export type UpdateUserResult = {isSuccess: boolean; data: UserRecord; errorMessage?: string}

export type PhoneNumberResult = {
  isSuccess: boolean
  /** The id for verifying the code from the text message, or an empty string. */
  apiResponse: string
  errorMessage?: string
  status?: number
}

export type DeleteAccountResult = {isSuccess: boolean; errorMessage?: string}

export const normalizeUpdateUserResponse = (
  answer: ApiCallResult<UserRecord & {error?: string}>,
): UpdateUserResult => {
  // An `error` field in the body of a successful response counts as a refusal, so such a record is
  // neither stored nor returned.
  if (isSuccess(answer) && !answer.data.error) {
    updateUserProfileData(answer.data).catch(logFailure('Credentials of the updated user not saved:'))
    return {isSuccess: true, data: answer.data, errorMessage: ''}
  }
  // The first text that isn't empty wins, so the generic message is only used if the answer names
  // no reason.
  const message = firstErrorMessageOf(answer) || answer?.data?.error || genericErrorMessage()
  // Empty for a server failure. Its alert is left to the caller, because some updates are silent.
  return {isSuccess: false, data: {}, errorMessage: isServerFailure(answer) ? '' : message}
}

/**
 * A successful body without an id still gives `isSuccess: true`, with an empty `apiResponse`.
 */
export const normalizeEditExistingMobileNumber = (
  answer: ApiCallResult<{ciamuuid?: string}>,
): PhoneNumberResult => ({
  isSuccess: isSuccess(answer),
  apiResponse: (isSuccess(answer) && answer.data?.ciamuuid) || '',
  errorMessage: isSuccess(answer) ? '' : refusalMessageOf(answer),
  status: answer?.status,
})

/**
 * Any status but the one for no content is a failure, even another success status.
 */
export const normalizeDeleteAccountResponse = (answer: ApiCallResult): DeleteAccountResult =>
  answer?.status === STATUS_CODE.SUCCESS_NO_CONTENT
    ? {isSuccess: true, errorMessage: ''}
    : {isSuccess: false, errorMessage: firstErrorMessageOf(answer)}
