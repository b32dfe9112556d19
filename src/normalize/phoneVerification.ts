/*
 * Completes the verification of a phone number. A refusal only becomes a message, while a success
 * also sets up the session on the device: flags for a first login, then the profile and the time
 * of the session.
 */
import {StorageKeys} from '@/localStorage/constants'
import {logFailure} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {
  endSessionOfAnother,
  isUserAlreadyLoggedIn,
  saveUserSessionTimestamp,
  setFirstTimeLoginFlag,
} from '@/localStorage/session'
import type {ApiCallResult} from '@/network/AppRepository'
import type {UserRecord} from '@/types/user'
import {setCouponsTabToolTipFlag, setRedeemCouponsToolTipFlag} from '@/utils/couponTooltips'
import {updateUserProfileData} from '@/utils/userStorage'
import {isSuccess, refusalMessageOf} from './result'

export type PhoneVerificationResult = {
  isVerificationSuccessful: boolean
  verificationResponse: UserRecord
  errorMessage?: string
  /** Only set for a status below 300. */
  status?: number
}

export const normalizeVerifyPhoneNumberResponse = (
  answer: ApiCallResult<UserRecord>,
): PhoneVerificationResult => {
  // A `response` marks a failed request, whose status is withheld.
  const status = answer?.response ? undefined : answer?.status
  if (!isSuccess(answer)) {
    return {
      isVerificationSuccessful: false,
      verificationResponse: {},
      errorMessage: refusalMessageOf(answer),
      status,
    }
  }
  // Must precede the login check: with another shopper's session still open, the new one could
  // pass for logged in and miss the first-login settings.
  endSessionOfAnother(answer.data)
  if (!isUserAlreadyLoggedIn()) {
    setFirstTimeLoginFlag(true)
    setRedeemCouponsToolTipFlag(true)
    setCouponsTabToolTipFlag(true)
    // The last shopper's biometric setting and password must not pass to a new account, which decides for itself.
    LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value: false})
  }
  LocalStorage.saveItem(StorageKeys.IS_ECOMM_APP_UPGRADED, true)
  // Not awaited: the result is returned even if the profile is still being stored or can't be.
  updateUserProfileData(answer.data).catch(logFailure('Credentials of the verified user not saved:'))
  saveUserSessionTimestamp(String(Date.now()))
  return {isVerificationSuccessful: true, verificationResponse: answer.data, errorMessage: '', status}
}
