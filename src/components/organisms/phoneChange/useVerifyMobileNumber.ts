/*
 * Runs the step in which a shopper enters the code sent to a phone number. A press on verify reads
 * the sender and posts the code, and the answer becomes `responseString` and `failureText` for the
 * view. A success starts a short pause, after which the change is reset and the parent is told.
 * Another code is requested through useCodeRequest, and both actions look at `isIdle` first, so
 * neither starts while a request is reported as running or after a success.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {isAppZV} from '@/config/brand'
import {useIsLeaving} from '@/hooks/useIsLeaving'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {PHONE_NUMBER_VERIFICATION_ACTION} from '@/requests/actions'
import {readSender} from '@/requests/profilePayloads'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetVerifyPhoneNumber} from '@/slices/phoneNumberVerification'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {useCodeRequest} from './useCodeRequest'
import type {PhoneNumberEditProps} from './usePhoneNumberEdit'

/**
 * Milliseconds between a success and the call of `complete`.
 */
const successShownFor = 2000

/**
 * One brand shows a fixed text whatever the error is. Otherwise the error's own message wins, and
 * `||` lets an empty message fall back to the general text as well as a missing one.
 */
const failureTextOf = (error: unknown) =>
  isAppZV()
    ? getLocalizedString('phoneNumberEdit.otpErrorMessage')
    : (error as {errorMessage?: string} | undefined)?.errorMessage || getLocalizedString('error.message')

/** Verifies the code or requests a new one, and calls `onUpdate` after a success. */
export const useVerifyMobileNumber = ({closeModal, onUpdate, isSmsOptInScreen}: PhoneNumberEditProps) => {
  const dispatch = useAppDispatch()
  const {phoneNumber, mobileVerificationId} = useAppSelector(state => state.updateUserReducer)
  // "Send Again" clears the id in the slice, but the last code stays valid until a new one has been sent.
  const [verificationId, setVerificationId] = useState(mobileVerificationId)
  // Setting state during render doesn't loop here, because the condition turns false once the copy
  // is equal. With the ids 'a', then none, then 'b', the copy is 'a', 'a', 'b'.
  if (mobileVerificationId && mobileVerificationId !== verificationId) setVerificationId(mobileVerificationId)
  const [smsCode, setSmsCode] = useState('')
  const [isContainerFocus, setIsContainerFocus] = useState(false)
  const [failureText, setFailureText] = useState('')
  const [responseString, setResponseString] = useState<'' | 'success' | 'failure'>('')
  const isSuccess = responseString === 'success'

  const {requestCode, isLoading, resetChange} = useCodeRequest({
    onCodeSent: () => showApiErrorAlert(getLocalizedString('phoneVerification.resendCodeSuccess')),
    onRefused: setFailureText,
  })

  const {send, isBusy} = useRequest(PHONE_NUMBER_VERIFICATION_ACTION, {
    select: state => state.phoneNumberVerificationReducer,
    onSettled: ({isVerificationDone}) => {
      // The response contains tokens, which must not stay in the slice.
      dispatch(resetVerifyPhoneNumber())
      if (isVerificationDone && isSmsOptInScreen) GAManager.trackEvent(eventName.TEXT_OPTIN_SUCCESS)
    },
    onAnswer: ({isVerificationDone, verifyPhoneNumberError}) => {
      setIsContainerFocus(false)
      setResponseString(isVerificationDone ? 'success' : 'failure')
      setFailureText(isVerificationDone ? '' : failureTextOf(verifyPhoneNumberError))
    },
  })
  // Stays false after a success, so a used code isn't sent again during the pause.
  const isIdle = !isBusy && !isLoading && !isSuccess

  // An effect event sees the latest props, so a new `onUpdate` from the parent doesn't restart the
  // timer.
  const complete = useEffectEvent(() => {
    if (isSmsOptInScreen) closeModal()
    resetChange()
    onUpdate?.(
      true,
      getLocalizedString('phoneNumberEdit.phoneNumber'),
      getLocalizedString('phoneNumberEdit.updatedSuccessfully'),
    )
  })
  // Also after an unmount, because the code has been used.
  const forgetCode = useEffectEvent(resetChange)
  const isLeaving = useIsLeaving()
  useEffect(() => {
    // If `isLeaving` turns true during the pause, the cleanup stops the timer and resets the
    // change, and the next run ends here, so `onUpdate` isn't called.
    if (!isSuccess || isLeaving) return
    const timer = setTimeout(() => complete(), successShownFor)
    return () => {
      clearTimeout(timer)
      forgetCode()
    }
  }, [isSuccess, isLeaving])

  const onVerifyPress = async () => {
    // Evaluated from left to right: no sender is read while a request runs or without an id.
    const sender = isIdle && verificationId && (await readSender())
    if (!sender) return
    const {cid, nonTavloCouponUser} = sender.identity
    send({
      userInfo: {phoneNumber, smsCode, cid, termsApproved: true, nonTavloCouponUser},
      authToken: sender.token,
      shopperToken: sender.shopperToken,
      id: verificationId,
    })
  }

  return {
    phoneNumber,
    smsCode,
    handleOtpChange: setSmsCode,
    isContainerFocus,
    setIsContainerFocus,
    responseString,
    isSuccess,
    failureText,
    isLoading: isBusy || isLoading,
    onVerifyPress,
    handleSendAgain: () => {
      if (!isIdle) return
      // The old failure goes first, so that it isn't shown while the new code is on its way.
      setFailureText('')
      setResponseString('')
      requestCode(phoneNumber)
    },
    handleCancel: () => {
      closeModal()
      resetChange()
    },
  }
}
