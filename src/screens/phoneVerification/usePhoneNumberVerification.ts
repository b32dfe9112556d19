import {useEffect, useEffectEvent, useState} from 'react'
import {openStep} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {useRegistration} from '@/components/organisms/useRegistration'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {getOTPTimeout} from '@/config/configuration'
import {useIsFocused} from '@/hooks/useFocus'
import {useHardwareBack} from '@/hooks/useHardwareBack'
import {getLocalizedString} from '@/localization/localization'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {phoneNumberFormat} from '@/utils/formats'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {useCodeCheck} from './useCodeCheck'

export const codeLength = 6

/** How long the success message is shown. */
const successMs = 1500

export const usePhoneNumberVerification = ({navigation, route}: ScreenProps<'PhoneVerification'>) => {
  const {ciamId, loginResponse, isComingFromPDP, screenCount = 0, isComingFromCart} = route.params ?? {}
  const origin = {isComingFromPDP, screenCount: screenCount + 1, isComingFromCart}
  const isFocused = useIsFocused()
  const [id, setId] = useState(ciamId)
  const [otpTimeout] = useState(getOTPTimeout)
  const [verificationCode, setVerificationCode] = useState('')
  const [isVerificationCodeAvailable, setIsVerificationCodeAvailable] = useState(false)
  const [isContainerFocus, setIsContainerFocus] = useState(false)
  const [showAlert, setShowAlert] = useState(false)
  const {isRegistering, register} = useRegistration({
    onSuccess: newId => {
      setId(newId)
      showApiErrorAlert(getLocalizedString('phoneVerification.resendCodeSuccess'))
    },
    onFailure: showApiErrorAlert,
  })

  const {verify, isVerifying, result} = useCodeCheck(isAccepted => {
    setIsContainerFocus(false)
    if (!isAccepted) setIsVerificationCodeAvailable(false)
  })
  const isLoading = isVerifying || isRegistering
  const isVerified = result?.isSuccess === true
  const isBusy = isLoading || isVerified

  useEffect(() => {
    GAManager.trackScreenView(screenName.PHONE_NUMBER_VERIFICATION)
  }, [])

  useEffect(() => {
    if (isFocused) GAManager.currentScreenName = screenName.PHONE_NUMBER_VERIFICATION
  }, [isFocused])

  const openNextStep = useEffectEvent(() => openStep(navigation, RouteNames.biometric, origin))
  // If the shopper has opened another screen meanwhile, the next step opens once that is closed.
  useEffect(() => {
    if (!isVerified || !isFocused) return
    const timer = setTimeout(() => openNextStep(), successMs)
    return () => clearTimeout(timer)
  }, [isVerified, isFocused])

  // The shopper is signed in by now: the form, the guest path and the login are behind them.
  const unlessVerified = (step: () => void) => () => {
    if (!isVerified) step()
  }
  // Nor may they leave while the response is awaited, which may sign them in. The loader covers the back arrow.
  const mustStay = isVerifying || isVerified
  useHardwareBack(() => undefined, mustStay)
  useEffect(() => navigation.setOptions({gestureEnabled: !mustStay}), [navigation, mustStay])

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
      verify({id, userInfo: {...loginResponse, smsCode: verificationCode}})
    },
    onSendAgainPress: () => {
      if (!isBusy && loginResponse) register(loginResponse)
    },
    onbackPress: unlessVerified(() => navigation.goBack()),
    // Not `navigate`, which returns to an open form: that one closes, as Zolvane's registration has signed in meanwhile.
    onLoginPress: unlessVerified(() => navigation.push(RouteNames.login)),
    handleGuestAlertVisibility: (isShown: boolean) => setShowAlert(isShown && !isVerified),
    navigateToNotificationHandler: () => navigation.navigate(RouteNames.enableMyLocation, origin),
    /** Returns to the sign-up form below, which keeps its values. */
    navigateToSignUpHandler: () => navigation.navigate(RouteNames.signUp, undefined, {merge: true}),
  }
}

export type PhoneNumberVerification = ReturnType<typeof usePhoneNumberVerification>
