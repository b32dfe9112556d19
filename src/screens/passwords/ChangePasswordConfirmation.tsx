import {useEffect} from 'react'
import {GAManager} from '../../utils/GAManager'
import {passwordScreenNames, RESET_PSWD_COMPLETE} from './analyticsNames'
import {ChangePasswordConfirmComponent} from './ChangePasswordConfirmComponent'
import {navigateToLogin, type PasswordScreenProps} from './toLogin'

export function ChangePasswordConfirmation({navigation}: PasswordScreenProps) {
  useEffect(() => {
    GAManager.trackScreenView(passwordScreenNames.CHANGE_PSWD_CONFIRM)
    GAManager.trackEvent(RESET_PSWD_COMPLETE)
  }, [])
  return <ChangePasswordConfirmComponent returnToLogin={() => navigateToLogin(navigation)} />
}
