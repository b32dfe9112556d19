import {useEffect, useEffectEvent, useState} from 'react'
import {Keyboard} from 'react-native'
import {showApiErrorAlert} from '../../components/toasts/KXErrorView'
import {CHANGE_PASSWORD_ACTION} from '../../requests/actions'
import {changePasswordAPICall, resetChangePassWord} from '../../slices/changePassword'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import {buttonName, screenName} from '../../utils/analyticsNames'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'
import type {PasswordScreenProps} from './toLogin'
import {showUnansweredAlert} from './unansweredAlert'

export const useChangePassword = (navigation: PasswordScreenProps['navigation'], code?: string) => {
  const dispatch = useAppDispatch()
  const result = useAppSelector(state => state.changePasswordReducer)
  const [newPassword, setNewPassword] = useState('')
  const [isBusy, setIsBusy] = useState(false)
  const [showPasswordError, setShowPasswordError] = useState(false)

  useEffect(() => {
    GAManager.trackScreenView(screenName.CHANGE_PSWD)
    return () => {
      dispatch(changePasswordAPICall())
    }
  }, [dispatch])

  const receiveAnswer = useEffectEvent(() => {
    if (!isBusy) return
    setIsBusy(false)
    if (result.data?.isPasswordChange) {
      dispatch(resetChangePassWord())
      GAManager.trackButtonClick(buttonName.NAVIGATE_TO_CHANGE_PASSWORD)
      navigation.navigate(RouteNames.changePassdConfirmation)
    } else if (result.error) {
      showApiErrorAlert(result.error)
    } else if (result.error === undefined) {
      // An empty text means that the alert for a server's failure has been shown.
      showUnansweredAlert()
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at whenever an answer has come
  useEffect(() => receiveAnswer(), [result])

  return {
    isBusy,
    setNewPassword,
    showPasswordError,
    setShowPasswordError,

    onChangePassword: () => {
      if (isBusy) return
      setShowPasswordError(newPassword === '')
      if (newPassword === '') return
      Keyboard.dismiss()
      setIsBusy(true)
      dispatch(CHANGE_PASSWORD_ACTION({token: code, newPassword}))
    },

    onClose: () => navigation.goBack(),
  }
}
