import {useEffect, useEffectEvent, useState} from 'react'
import {Keyboard} from 'react-native'
import {
  addStackScreenIfNotVisited,
  launchOnboardingStackScreen,
} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {useGuestForm} from '@/components/organisms/onboardingFlow/useGuestForm'
import {isKXApp} from '@/config/brand'
import {useRunningSignIn} from '@/hooks/runningSignIns'
import {reportScreen} from '@/hooks/useScreenView'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {LOGIN_BANNER_API} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {loginBannerAPICall, setIsLogin} from '@/slices/login'
import type {LoginParams, Navigation} from '@/types/routes'
import {buttonName, eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {resetNavigation} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {
  forgetSearches,
  keepPasswordLater,
  leaveLogin,
  refreshWalletLater,
  reportFailedSignIn,
  reportSignIn,
} from './afterSignIn'
import {useBiometricSignIn} from './useBiometricSignIn'
import {isReturning, useBiometricSwitch} from './useBiometricSwitch'
import {useLoginFields} from './useLoginFields'
import {useSignIn} from './useSignIn'

export const useLoginComponent = (navigation: Navigation, params: LoginParams = {}) => {
  const dispatch = useAppDispatch()
  const {markFaults, ...fields} = useLoginFields(navigation)
  const {email, password} = fields
  const [apiErrorMessage, setApiErrorMessage] = useState('')
  const {isBiometricAssociated, endBiometricSignIn, ...biometricSwitch} = useBiometricSwitch()
  useGuestForm(navigation)

  const {signIn, isLoading: isSigningIn} = useSignIn({
    onSignedIn: user => {
      reportSignIn(user)
      addStackScreenIfNotVisited(false)
      if (!biometricSwitch.faceIdSwitchEnabled) endBiometricSignIn()
      else if (isKXApp() && password !== '') keepPasswordLater()
      refreshWalletLater(dispatch)
    },
    onSuccess: () => leaveLogin(navigation, params),
    onFailure: message => {
      reportFailedSignIn(message)
      setApiErrorMessage(message)
    },
  })

  const {isLoading: isReadingUser} = useBiometricSignIn({
    isWanted: isBiometricAssociated,
    mustTypePassword: params.isNoPassSaveNav,
    signIn,
    onUserFound: () => {
      forgetSearches()
      if (!isReturning() || !isBiometricAssociated) return
      launchOnboardingStackScreen(navigation, false, false, params.navigateToSameScreen)
      setTimeout(() => dispatch(setIsLogin()), 1000)
    },
  })

  const isLoading = isSigningIn || isReadingUser
  useRunningSignIn(isLoading)

  const open = useEffectEvent(() => {
    reportScreen(screenName.LOGIN)
    GAManager.trackEvent(eventName.SIGNIN_ATTEMPT)
    dispatch(loginBannerAPICall())
    dispatch(LOGIN_BANNER_API())
  })
  useEffect(() => open(), [])

  return {
    ...fields,
    ...biometricSwitch,

    apiErrorMessage,
    isLoading,

    onNextClick: () => {
      if (isLoading) return
      setApiErrorMessage('')
      forgetSearches()
      GAManager.trackButtonClick(buttonName.NEXT)

      const faults = markFaults()
      for (const fault of faults) reportFailedSignIn(fault)
      if (faults.length > 0) return
      Keyboard.dismiss()
      LocalStorage.saveItem(StorageKeys.IS_RETURNING_USER, {value: true})
      // Keyboards add a space when they autocomplete the address.
      signIn(email.trim(), password)
    },

    onForgotClick: () => navigation.navigate(RouteNames.resetPassd),

    onSignupClick: () => {
      GAManager.trackButtonClick(buttonName.SIGN_UP)
      navigation.navigate(RouteNames.signUp, {navigateToSameScreen: params.navigateToSameScreen})
    },

    onBackPress: () => {
      GAManager.trackButtonClick(buttonName.BACK)
      // After an expired session this screen is the only one in the stack.
      if (navigation.canGoBack()) navigation.goBack()
      else resetNavigation(navigation, RouteNames.onBoarding)
    },
  }
}
