/*
 * Connects the page about the sent recovery link to analytics and navigation.
 */
import {useScreenView} from '@/hooks/useScreenView'
import type {ScreenProps} from '@/types/routes'
import {buttonName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {RecoveryLinkSent} from './RecoveryLinkSent'
import {navigateToLogin} from './toLogin'

export function RecoveryLinkScreen({navigation}: ScreenProps<'ResetPassdRecoveryLink'>) {
  useScreenView(screenName.RECOVERY_LINK)

  // Builds a press handler for each control: both end at the login, but the click is reported
  // first under its own button name.
  const leaveBy = (button: string) => () => {
    GAManager.trackButtonClick(button)
    navigateToLogin(navigation)
  }
  return (
    <RecoveryLinkSent
      handleClose={leaveBy(buttonName.CLOSE)}
      handleReturnToLogin={leaveBy(buttonName.RETURN_TO_LOGIN)}
    />
  )
}
