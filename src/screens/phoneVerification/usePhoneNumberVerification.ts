import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent, useState} from 'react'
import type {RegistrationRecord} from '../../api/profile'
import type {
  JourneyScreenProps,
  OnboardingEntryParams,
} from '../../components/organisms/onboardingFlow/onboardingFlow'
import {useRegistration} from '../../components/organisms/useRegistration'
import {showApiErrorAlert} from '../../components/toasts/KXErrorView'
import {isKXApp} from '../../config/brand'
import {getOTPTimeout} from '../../config/configuration'
import {getLocalizedString} from '../../localization/localization'
import {PHONE_NUMBER_VERIFICATION_ACTION} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import {resetVerifyPhoneNumber, verifyPhoneNumberAPIReset} from '../../slices/phoneNumberVerification'
import {displayGenericErrorIfRequired} from '../../utils/alerts'
import {screenName} from '../../utils/analyticsNames'
import {ERROR_TOKEN} from '../../utils/constants/coupons'
import {EpsilonEvents, sendEventToEpsilon} from '../../utils/epsilon'
import {phoneNumberFormat} from '../../utils/formats'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'

export type PhoneVerificationParams = OnboardingEntryParams & {
  /** The new account's id. */
  ciamId?: string
  /** The registration as it was sent: the code goes with it, and a new code is asked for with it. */
  loginResponse?: RegistrationRecord
}

export type PhoneVerificationProps = {
  navigation: JourneyScreenProps['navigation']
  route: {params?: PhoneVerificationParams}
}

export const codeLength = 6

/** Time to read that the number is verified. */
const successMs = 1500

export const usePhoneNumberVerification = ({navigation, route}: PhoneVerificationProps) => {
  const {ciamId, loginResponse, isComingFromPDP, screenCount = 0, isComingFromCart} = route.params ?? {}
  const origin = {isComingFromPDP, screenCount: screenCount + 1, isComingFromCart}
  const dispatch = useAppDispatch()
  const verification = useAppSelector(state => state.phoneNumberVerificationReducer)
  const isFocused = useIsFocused()
  const [id, setId] = useState(ciamId)
  const [otpTimeout] = useState(getOTPTimeout)
  const [verificationCode, setVerificationCode] = useState('')
  const [isVerificationCodeAvailable, setIsVerificationCodeAvailable] = useState(false)
  const [isContainerFocus, setIsContainerFocus] = useState(false)
  const [showAlert, setShowAlert] = useState(false)
  const [isVerifying, setIsVerifying] = useState(false)
  const [result, setResult] = useState<{isSuccess: boolean; failureText?: string}>()
  const {isRegistering, register} = useRegistration({
    onSuccess: newId => {
      setId(newId)
      showApiErrorAlert(getLocalizedString('phoneVerification.resendCodeSuccess'))
    },
    onFailure: showApiErrorAlert,
  })
  const isLoading = isVerifying || isRegistering
  const isVerified = result?.isSuccess === true
  const isBusy = isLoading || isVerified

  // An answer that nobody took must not show on the next screen that verifies a number.
  useEffect(() => {
    GAManager.trackScreenView(screenName.PHONE_NUMBER_VERIFICATION)
    dispatch(resetVerifyPhoneNumber())
    return () => {
      dispatch(resetVerifyPhoneNumber())
    }
  }, [dispatch])

  useEffect(() => {
    if (isFocused) GAManager.currentScreenName = screenName.PHONE_NUMBER_VERIFICATION
  }, [isFocused])

  const showFailure = () => {
    const error = verification.verifyPhoneNumberError
    const reason = isKXApp() && typeof error === 'object' && 'errorMessage' in error && error.errorMessage
    setResult({isSuccess: false, failureText: reason || getLocalizedString('error.message')})
    setIsVerificationCodeAvailable(false)
  }

  const showSuccess = () => {
    const {cid, shopperToken} = verification.verifyPhoneNumberData
    dispatch(verifyPhoneNumberAPIReset())
    if (cid && shopperToken === ERROR_TOKEN) {
      displayGenericErrorIfRequired()
      return
    }
    sendEventToEpsilon(EpsilonEvents.CreateAccount)
    setResult({isSuccess: true})
  }

  const receiveVerification = useEffectEvent(() => {
    const {isVerificationDone, verifyPhoneNumberError} = verification
    if (!isVerifying || !(isVerificationDone || verifyPhoneNumberError)) return
    setIsVerifying(false)
    setIsContainerFocus(false)
    if (isVerificationDone) showSuccess()
    else showFailure()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at when a code is sent or answered
  useEffect(() => receiveVerification(), [isVerifying, verification])

  const openNextStep = useEffectEvent(() => navigation.replace(RouteNames.biometric, origin))
  // Another screen that the shopper has opened meanwhile stays; the step follows when it is closed.
  useEffect(() => {
    if (!isVerified || !isFocused) return
    const timer = setTimeout(() => openNextStep(), successMs)
    return () => clearTimeout(timer)
  }, [isVerified, isFocused])

  return {
    formattedPhoneNumber: phoneNumberFormat(loginResponse?.phoneNumber) ?? '',
    otpTimeout,
    verificationCode,
    setVerificationCode,
    isVerificationCodeAvailable,
    setIsVerificationCodeAvailable,
    isContainerFocus,
    setIsContainerFocus,
    isLoading,
    result,
    showAlert,

    onVerifyPress: () => {
      if (isBusy || verificationCode.length < codeLength) return
      dispatch(resetVerifyPhoneNumber())
      setIsVerifying(true)
      dispatch(
        PHONE_NUMBER_VERIFICATION_ACTION({id, userInfo: {...loginResponse, smsCode: verificationCode}}),
      )
    },
    onSendAgainPress: () => {
      if (!isBusy && loginResponse) register(loginResponse)
    },
    onbackPress: () => navigation.goBack(),
    onLoginPress: () => navigation.navigate(RouteNames.login),
    handleGuestAlertVisibility: () => setShowAlert(!showAlert),
    navigateToNotificationHandler: () => navigation.navigate(RouteNames.enableMyLocation, origin),
    /** The form lies beneath, filled in as it was. */
    navigateToSignUpHandler: () => navigation.navigate(RouteNames.signUp, undefined, {merge: true}),
  }
}

export type PhoneNumberVerification = ReturnType<typeof usePhoneNumberVerification>
