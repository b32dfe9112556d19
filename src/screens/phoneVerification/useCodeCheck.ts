/*
 * Sends the code, and turns the answer into a banner result, an alert or an event. `verify` clears
 * the slice and sends; the answer reaches `onAnswer`, which informs the caller first and then
 * shows success or failure. The result is kept in local state, so clearing the slice after a
 * success does not remove the banner.
 */
import {useEffect, useState} from 'react'
import {isKXApp} from '@/config/brand'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {PHONE_NUMBER_VERIFICATION_ACTION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {resetVerifyPhoneNumber, verifyPhoneNumberAPIReset} from '@/slices/phoneNumberVerification'
import type {StoreState} from '@/slices/reducers'
import {lacksShopperToken} from '@/utils/account'
import {displayGenericErrorIfRequired} from '@/utils/alerts'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'

type Verification = StoreState['phoneNumberVerificationReducer']

/** Verifies the code from the text message, and returns the result for the banner. */
export const useCodeCheck = (onAnswer: (isAccepted: boolean) => void) => {
  const dispatch = useAppDispatch()
  const [result, setResult] = useState<{isSuccess: boolean; failureText?: string}>()

  const showFailure = (error: Verification['verifyPhoneNumberError']) => {
    // The type is tested before `in`, which throws on a string or undefined. The service's own
    // words are used only in the KX app; elsewhere, or when the message is empty, the general text
    // appears.
    const reason = isKXApp() && typeof error === 'object' && 'errorMessage' in error && error.errorMessage
    setResult({isSuccess: false, failureText: reason || getLocalizedString('error.message')})
  }

  const showSuccess = (user: Verification['verifyPhoneNumberData']) => {
    dispatch(verifyPhoneNumberAPIReset())
    // An accepted code can still come without a shopper token. Then `isSuccess` is not set, so the
    // caller does not move on to the next step.
    if (lacksShopperToken(user)) displayGenericErrorIfRequired()
    else setResult({isSuccess: true})
  }

  const {send, isBusy} = useRequest(PHONE_NUMBER_VERIFICATION_ACTION, {
    select: state => state.phoneNumberVerificationReducer,
    onSettled: ({isVerificationDone, verifyPhoneNumberData}) => {
      // The same token test as in `showSuccess`, so the event is sent only for an account that can
      // be used.
      if (isVerificationDone && !lacksShopperToken(verifyPhoneNumberData))
        sendEventToEpsilon(EpsilonEvents.CreateAccount)
    },
    onAnswer: ({isVerificationDone, verifyPhoneNumberData, verifyPhoneNumberError}) => {
      onAnswer(isVerificationDone)
      if (isVerificationDone) showSuccess(verifyPhoneNumberData)
      else showFailure(verifyPhoneNumberError)
    },
  })

  // An old result must not appear on the next screen that verifies a number.
  useEffect(() => {
    dispatch(resetVerifyPhoneNumber())
    return () => {
      dispatch(resetVerifyPhoneNumber())
    }
  }, [dispatch])

  const verify: typeof send = request => {
    // Clears the previous answer before the new request, so that a repeated failure starts from an
    // empty slice.
    dispatch(resetVerifyPhoneNumber())
    send(request)
  }

  return {verify, isVerifying: isBusy, result}
}
