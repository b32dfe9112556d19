/*
 * Asks the shopper to sign up or go on as a guest, by giving `KXAlert` its texts and handlers.
 * Both answers run their handler before hiding the alert; the cross only hides it.
 */
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {saveGuestFlagInStorage} from '@/localStorage/session'
import {KXAlert} from './KXAlert'

type KXGuestAlertProps = {
  signupClick: () => void
  continueAsGuestClick: () => void
  /** Hides the alert. */
  guestAlertVisibility: () => void
}

export function KXGuestAlert({signupClick, continueAsGuestClick, guestAlertVisibility}: KXGuestAlertProps) {
  // Not offered when `isAppZV()` is true: the title is then `false`, which leaves out the primary
  // button.
  const signUp = () => {
    signupClick()
    guestAlertVisibility()
  }
  const continueAsGuest = () => {
    // Has to come first, so that whatever the handler opens already finds the flag in storage.
    saveGuestFlagInStorage(true)
    continueAsGuestClick()
    guestAlertVisibility()
  }
  return (
    <KXAlert
      title={getLocalizedString('guestAlert.title')}
      subtitle={getLocalizedString('guestAlert.subtitle')}
      okBtnTitle={!isAppZV() && getLocalizedString('guestAlert.okBtnTitle')}
      okBtnClick={signUp}
      cancelBtnTitle={getLocalizedString('guestAlert.cancelBtnTitle')}
      cancelBtnClick={continueAsGuest}
      crossBtnClick={guestAlertVisibility}
    />
  )
}
