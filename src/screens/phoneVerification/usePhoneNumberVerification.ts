import {useEffect, useEffectEvent, useState} from 'react'
import {useRegistration} from '../../components/organisms/useRegistration'
import {showApiErrorAlert} from '../../components/toasts/KXErrorView'
import {isKXApp} from '../../config/brand'
import {getOTPTimeout} from '../../config/configuration'
import {useIsFocused} from '../../hooks/useFocus'
import {useRequest} from '../../hooks/useRequest'
import {getLocalizedString} from '../../localization/localization'
import {PHONE_NUMBER_VERIFICATION_ACTION} from '../../requests/actions'
import {useAppDispatch} from '../../slices/hooks'
import {resetVerifyPhoneNumber, verifyPhoneNumberAPIReset} from '../../slices/phoneNumberVerification'
import type {StoreState} from '../../slices/reducers'
import type {ScreenProps} from '../../types/routes'
import {displayGenericErrorIfRequired} from '../../utils/alerts'
import {screenName} from '../../utils/analyticsNames'
import {ERROR_TOKEN} from '../../utils/constants/coupons'
import {EpsilonEvents, sendEventToEpsilon} from '../../utils/epsilon'
import {phoneNumberFormat} from '../../utils/formats'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'

type Verification = StoreState['phoneNumberVerificationReducer']

export const codeLength = 6

/** Time to read that the number is verified. */
const successMs = 1500

export const usePhoneNumberVerification = ({navigation, route}: ScreenProps<'PhoneVerification'>) => {
  const {ciamId, loginResponse, isComingFromPDP, screenCount = 0, isComingFromCart} = route.params ?? {}
  const origin = {isComingFromPDP, screenCount: screenCount + 1, isComingFromCart}
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const [id, setId] = useState(ciamId)
  const [otpTimeout] = useState(getOTPTimeout)
  const [verificationCode, setVerificationCode] = useState('')
  const [isVerificationCodeAvailable, setIsVerificationCodeAvailable] = useState(false)
  const [isContainerFocus, setIsContainerFocus] = useState(false)
  const [showAlert, setShowAlert] = useState(false)
  const [result, setResult] = useState<{isSuccess: boolean; failureText?: string}>()
  const {isRegistering, register} = useRegistration({
    onSuccess: newId => {
      setId(newId)
      showApiErrorAlert(getLocalizedString('phoneVerification.resendCodeSuccess'))
    },
    onFailure: showApiErrorAlert,
  })

  const showFailure = (error: Verification['verifyPhoneNumberError']) => {
    const reason = isKXApp() && typeof error === 'object' && 'errorMessage' in error && error.errorMessage
    setResult({isSuccess: false, failureText: reason || getLocalizedString('error.message')})
    setIsVerificationCodeAvailable(false)
  }

  const showSuccess = ({cid, shopperToken}: Verification['verifyPhoneNumberData']) => {
    dispatch(verifyPhoneNumberAPIReset())
    if (cid && shopperToken === ERROR_TOKEN) {
      displayGenericErrorIfRequired()
      return
    }
    sendEventToEpsilon(EpsilonEvents.CreateAccount)
    setResult({isSuccess: true})
  }

  const {send: verify, isBusy: isVerifying} = useRequest(PHONE_NUMBER_VERIFICATION_ACTION, {
    select: state => state.phoneNumberVerificationReducer,
    onAnswer: ({isVerificationDone, verifyPhoneNumberData, verifyPhoneNumberError}) => {
      setIsContainerFocus(false)
      if (isVerificationDone) showSuccess(verifyPhoneNumberData)
      else showFailure(verifyPhoneNumberError)
    },
    // The new account is reported even if the shopper never comes back.
    evenWhenHidden: true,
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
      verify({id, userInfo: {...loginResponse, smsCode: verificationCode}})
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
