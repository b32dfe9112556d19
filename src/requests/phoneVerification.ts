/*
 * Sends a phone number for verification and, during a sign-up, reports the outcome to analytics. A
 * failure arrives either as a thrown error or as an answer that the normalizer finds unsuccessful,
 * and both are tracked and end in the same failure action. After a success the session password is
 * set before the slice is told.
 */
import {call, put} from 'redux-saga/effects'
import {verifyPhoneNumber} from '@/api/profile'
import {setSessionPassword} from '@/localStorage/session'
import {normalizeVerifyPhoneNumberResponse} from '@/normalize/phoneVerification'
import {requireCiphers} from '@/platform/crypto'
import {verifyPhoneNumberAPIFailed, verifyPhoneNumberAPISuccess} from '@/slices/phoneNumberVerification'
import {eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import type {PHONE_NUMBER_VERIFICATION_ACTION} from './actions'
import {workflow} from './workflow'

/** The account settings use the same verification when the phone number changes. */
const isSignUp = () => GAManager.currentScreenName === screenName.PHONE_NUMBER_VERIFICATION

const reportFailure = (errorMessage?: string) => {
  if (isSignUp()) GAManager.trackEvent(eventName.SIGNUP_ERROR, {event_parameter3: errorMessage})
}

export const phoneNumberVerification = workflow(
  error => {
    // A thrown error is tracked without its message; only a normalized answer supplies one.
    reportFailure()
    return verifyPhoneNumberAPIFailed(error)
  },
  function* ({payload}: ReturnType<typeof PHONE_NUMBER_VERIFICATION_ACTION>) {
    yield call(requireCiphers)
    const result = normalizeVerifyPhoneNumberResponse(yield call(verifyPhoneNumber, payload))
    if (!result.isVerificationSuccessful) {
      reportFailure(result.errorMessage)
      yield put(verifyPhoneNumberAPIFailed(result))
      return
    }
    const {password} = payload.userInfo as {password?: string}
    // A payload without a password leaves the session's current one unchanged.
    if (password) setSessionPassword(password)
    if (isSignUp()) GAManager.trackEvent(eventName.SIGNUP_COMPLETE)
    yield put(verifyPhoneNumberAPISuccess(result))
  },
)
