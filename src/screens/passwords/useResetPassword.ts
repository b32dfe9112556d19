import {useEffect, useEffectEvent, useState} from 'react'
import {Keyboard} from 'react-native'
import {reportScreen, useScreenView} from '../../components/organisms/useScreenView'
import {RESET_PASSWORD_API} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import {resetPasswordEmailReset} from '../../slices/resetPassword'
import {buttonName, screenName} from '../../utils/analyticsNames'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'
import {isEmailValid} from '../../utils/validators'
import {navigateToLogin, type PasswordScreenProps} from './toLogin'
import {showUnansweredAlert} from './unansweredAlert'

export const useResetPassword = (navigation: PasswordScreenProps['navigation']) => {
  const dispatch = useAppDispatch()
  const result = useAppSelector(state => state.resetPasswordReducer)
  const [email, setEmail] = useState('')
  const [isBusy, setIsBusy] = useState(false)
  const [showInlineError, setShowInlineError] = useState(false)

  useScreenView(screenName.RESET_PSWD)

  const receiveAnswer = useEffectEvent(() => {
    if (!isBusy) return
    setIsBusy(false)
    reportScreen(screenName.RESET_PSWD)
    // A refusal leads on too, so that nobody learns which addresses have an account.
    if (result.success || result.failure) {
      navigation.navigate(RouteNames.resetPassdRecoveryLink)
      setEmail('')
      dispatch(resetPasswordEmailReset())
    } else {
      showUnansweredAlert()
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at whenever an answer has come
  useEffect(() => receiveAnswer(), [result])

  return {
    email,
    emailHandler: (text: string) => {
      setEmail(text.trim())
      setShowInlineError(!isEmailValid(text))
    },
    showInlineError,
    isBusy,

    handleResetPassword: () => {
      if (isBusy) return
      GAManager.trackButtonClick(buttonName.SEND_ME_RECOVERY_LINK)
      const isValid = isEmailValid(email)
      setShowInlineError(!isValid)
      if (!isValid) return
      Keyboard.dismiss()
      setIsBusy(true)
      dispatch(RESET_PASSWORD_API({email}))
    },

    handleLogIn: () => {
      GAManager.trackButtonClick(buttonName.LOGIN)
      navigateToLogin(navigation)
    },

    handleBack: () => {
      GAManager.trackButtonClick(buttonName.BACK)
      navigation.goBack()
    },
  }
}
