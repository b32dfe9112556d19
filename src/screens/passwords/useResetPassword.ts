/*
 * Holds the state of the form that asks for a recovery link. Typing stores the trimmed address, a
 * press validates it and sends it, and `onAnswer` either opens the next screen or shows an alert.
 * Only one request runs at a time, since presses are dropped while `isBusy` is true.
 */
import {useState} from 'react'
import {Keyboard} from 'react-native'
import {useRequest} from '@/hooks/useRequest'
import {reportScreen, useScreenView} from '@/hooks/useScreenView'
import {RESET_PASSWORD_API} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {resetPasswordEmailReset} from '@/slices/resetPassword'
import type {Navigation} from '@/types/routes'
import {buttonName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {isEmailValid} from '@/utils/validators'
import {navigateToLogin} from './toLogin'
import {showUnansweredAlert} from './unansweredAlert'

export const useResetPassword = (navigation: Navigation) => {
  const dispatch = useAppDispatch()
  const [email, setEmail] = useState('')
  const [showInlineError, setShowInlineError] = useState(false)

  useScreenView(screenName.RESET_PSWD)

  const {send, isBusy} = useRequest(RESET_PASSWORD_API, {
    select: state => state.resetPasswordReducer,
    onAnswer: result => {
      reportScreen(screenName.RESET_PSWD)
      // Also after an error, so that nobody can find out which addresses have an account.
      if (result.success || result.failure) {
        navigation.navigate(RouteNames.resetPassdRecoveryLink)
        // Emptied only on this path. After a lost answer the address stays, so the shopper can
        // send it again without typing.
        setEmail('')
        dispatch(resetPasswordEmailReset())
      } else {
        showUnansweredAlert()
      }
    },
  })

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
      // Checked again here because `emailHandler` runs only on typing. On an untouched form the
      // address is still empty and no error is shown until this press.
      const isValid = isEmailValid(email)
      setShowInlineError(!isValid)
      if (!isValid) return
      Keyboard.dismiss()
      send({email})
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
