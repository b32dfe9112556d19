import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {
  failed,
  firstErrorMessageOf,
  isServerFailure,
  isSuccess,
  type NormalizedResult,
  refusalMessageOf,
  succeeded,
} from './result'

type Message = {message?: string}

export type PasswordResetResult = {isPasswordChange: boolean; errorMessage?: string}

export type ProfilePasswordChangeResult = {isPasswordChange: boolean; data: Message; message?: string}

/**
 * An unknown email address counts as a success, so that nobody can find out who has an account. Only the service's own
 * message is returned: without one, the screen shows the generic alert itself.
 */
export const normalizeResetPasswordResponse = (
  answer: ApiCallResult<Message>,
): NormalizedResult<string | undefined> => {
  if (isSuccess(answer)) return succeeded(answer.data?.message)
  if (answer?.status === STATUS_CODE.NOT_FOUND) return succeeded(answer.response?.data?.message)
  return failed(isServerFailure(answer) ? undefined : firstErrorMessageOf(answer))
}

export const normalizeChangePasswordResponse = (answer: ApiCallResult): PasswordResetResult =>
  isSuccess(answer)
    ? {isPasswordChange: true, errorMessage: ''}
    : {isPasswordChange: false, errorMessage: refusalMessageOf(answer)}

export const normalizeProfileChangePasswordResponse = (
  answer: ApiCallResult<Message>,
): ProfilePasswordChangeResult =>
  isSuccess(answer)
    ? {isPasswordChange: true, data: answer.data, message: answer.data?.message}
    : {isPasswordChange: false, data: {}, message: refusalMessageOf(answer)}
