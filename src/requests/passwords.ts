/*
 * Handles a reset requested by email, a new password set with a token, and a change made from the
 * profile. Each sends its request, lets a normalizer judge the answer and puts the matching
 * action. Only the profile change also updates the password kept on the device; the other two
 * leave it alone.
 */
import {call, put} from 'redux-saga/effects'
import {changeProfilePassword, setChangePassword, setResetPassword} from '@/api/profile'
import {logFailure} from '@/localStorage/credentials'
import {isBiometricSaved, setSessionPassword} from '@/localStorage/session'
import type {ApiCallResult} from '@/network/AppRepository'
import {
  normalizeChangePasswordResponse,
  normalizeProfileChangePasswordResponse,
  normalizeResetPasswordResponse,
} from '@/normalize/passwords'
import {changePasswordAPIFailed, changePasswordAPISuccess} from '@/slices/changePassword'
import * as profileChange from '@/slices/profileChangePassword'
import {resetPasswordAPIFailure, resetPasswordAPISuccess} from '@/slices/resetPassword'
import {saveUserPasswordInStorage} from '@/utils/userStorage'
import type {CHANGE_PASSWORD_ACTION, PROFILE_CHANGE_PASSWORD_ACTION, RESET_PASSWORD_API} from './actions'
import {workflow} from './workflow'

export const resetPassword = workflow(
  () => resetPasswordAPIFailure(),
  function* ({payload}: ReturnType<typeof RESET_PASSWORD_API>) {
    // The answer goes to the normalizer unchecked, so the normalizer must cope with a missing one.
    const result = normalizeResetPasswordResponse(yield call(setResetPassword, payload.email))
    yield put(result.isSuccess ? resetPasswordAPISuccess(result) : resetPasswordAPIFailure(result))
  },
)

export const changePassword = workflow(
  () => changePasswordAPIFailed({isPasswordChange: false}),
  function* ({payload}: ReturnType<typeof CHANGE_PASSWORD_ACTION>) {
    const answer: ApiCallResult = yield call(setChangePassword, payload.token, payload.newPassword)
    const result = normalizeChangePasswordResponse(answer)
    yield put(result.isPasswordChange ? changePasswordAPISuccess(result) : changePasswordAPIFailed(result))
  },
)

/** Otherwise the biometric sign-in would keep using the old password. */
const keepNewPassword = async (password: string) => {
  // The session copy is replaced in any case, the stored copy only if a biometric sign-in relies
  // on it.
  setSessionPassword(password)
  if (isBiometricSaved()) {
    // The server has already accepted the new password at this point, so a failed local write is
    // only logged. If it were thrown, the shopper would be told that the change had failed.
    await saveUserPasswordInStorage(password).catch(logFailure('Changed password not saved:'))
  }
}

export const profileChangePassword = workflow(
  () => profileChange.changePasswordAPIFailed(),
  function* ({payload}: ReturnType<typeof PROFILE_CHANGE_PASSWORD_ACTION>) {
    const answer: ApiCallResult<{message?: string}> = yield call(changeProfilePassword, payload)
    if (!answer) {
      yield put(profileChange.changePasswordAPIFailed())
      return
    }
    const result = normalizeProfileChangePasswordResponse(answer)
    if (result.isPasswordChange) yield call(keepNewPassword, payload.newPassword)
    // Put for a refused change too, with `isPasswordChange` telling the difference. It comes after
    // the local copies are updated, so a sign-in that follows uses the new password.
    yield put(profileChange.changePasswordAPISuccess(result))
  },
)
