/*
 * Holds the state of the new-password form and sends the password with the code from the link. A
 * press on the button goes through `onChangePassword` to `send`, and the answer comes back through
 * the slice to `onAnswer`, which opens the confirmation or shows an alert. The form stays open
 * after a failure and keeps its password, so the shopper can press again.
 */
import {useEffect, useState} from 'react'
import {Keyboard} from 'react-native'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {useRequest} from '@/hooks/useRequest'
import {CHANGE_PASSWORD_ACTION} from '@/requests/actions'
import {changePasswordAPICall, resetChangePassWord} from '@/slices/changePassword'
import {useAppDispatch} from '@/slices/hooks'
import type {Navigation} from '@/types/routes'
import {buttonName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {showUnansweredAlert} from './unansweredAlert'

export const useChangePassword = (navigation: Navigation, code?: string) => {
  const dispatch = useAppDispatch()
  const [newPassword, setNewPassword] = useState('')
  const [showPasswordError, setShowPasswordError] = useState(false)

  useEffect(() => {
    GAManager.trackScreenView(screenName.CHANGE_PSWD)
    return () => {
      dispatch(changePasswordAPICall())
    }
  }, [dispatch])

  const {send, isBusy} = useRequest(CHANGE_PASSWORD_ACTION, {
    select: state => state.changePasswordReducer,
    onAnswer: result => {
      if (result.data?.isPasswordChange) {
        // The success is taken out of the slice before the confirmation opens, so it does not stay
        // there for a later visit.
        dispatch(resetChangePassWord())
        GAManager.trackButtonClick(buttonName.NAVIGATE_TO_CHANGE_PSWD)
        navigation.navigate(RouteNames.changePassdConfirmation)
      } else if (result.error) {
        showApiErrorAlert(result.error)
      } else if (result.error === undefined) {
        // An empty string means that a server failure has already shown its alert.
        showUnansweredAlert()
      }
    },
  })

  return {
    isBusy,
    setNewPassword,
    showPasswordError,
    setShowPasswordError,

    onChangePassword: () => {
      if (isBusy) return
      // An empty string is the only value refused here; whatever else was passed to
      // `setNewPassword` is sent as it is.
      setShowPasswordError(newPassword === '')
      if (newPassword === '') return
      Keyboard.dismiss()
      send({token: code, newPassword})
    },

    onClose: () => navigation.goBack(),
  }
}
