/*
 * Reports the finished password change to analytics and shows the confirmation, whose controls
 * lead to the login.
 */
import {useEffect} from 'react'
import type {ScreenProps} from '@/types/routes'
import {eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {ChangePasswordConfirmComponent} from './ChangePasswordConfirmComponent'
import {navigateToLogin} from './toLogin'

export function ChangePasswordConfirmation({navigation}: ScreenProps<'changePassdConfirmation'>) {
  // The empty dependency list ties both reports to mounting, so later renders don't repeat them.
  useEffect(() => {
    GAManager.trackScreenView(screenName.CHANGE_PSWD_CONFIRM)
    GAManager.trackEvent(eventName.RESET_PSWD_COMPLETE)
  }, [])
  return <ChangePasswordConfirmComponent returnToLogin={() => navigateToLogin(navigation)} />
}
