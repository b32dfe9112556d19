/*
 * Asks the shopper to confirm, sends the deletion request and, on success, signs out and restarts
 * navigation on the account page. The request's state lives in the store: the loading flag holds
 * the screen in place, and the success flag reaches `onAnswer`. A refusal leads back to the
 * account page with that flag as a route parameter and leaves the session untouched. The other
 * brand's path sends no request from here.
 */
import {usePreventRemove} from '@react-navigation/native'
import {View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {isAppZV} from '@/config/brand'
import {useOnFocus} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {reportScreen} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {logOutUser} from '@/localStorage/session'
import {buildSettings} from '@/platform/buildSettings'
import {DELETE_ACCOUNT_ACTION} from '@/requests/actions'
import {deleteAccountAPICallReset} from '@/slices/deleteAccount'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetLogin} from '@/slices/login'
import {verifyPhoneNumberAPIReset} from '@/slices/phoneNumberVerification'
import type {ScreenProps} from '@/types/routes'
import {showTwoHorizontalButtonAlert} from '@/utils/alerts'
import {buttonName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {fetchUserCIAMIdFromStorage} from '@/utils/userStorage'
import {DeleteAccount} from './DeleteAccount'
import {pageStyles} from './pageStyles'
import {restartOnAccount} from './restartOnAccount'

/** Zolvane deletes the account in the app; Kovex opens its privacy form instead. */
export function DeleteAccountScreen({navigation}: ScreenProps<'DeleteAccount'>) {
  const dispatch = useAppDispatch()
  useOnFocus(() => reportScreen(screenName.DELETE_ACCOUNT))

  // If the screen closed before the response, the app would stay signed in to a deleted account.
  const isDeleting = useAppSelector(state => state.deleteAccountReducer.deleteAccountLoading)
  // The empty callback swallows a blocked attempt to leave, so the shopper gets no message from
  // here while the request runs.
  usePreventRemove(isDeleting, () => {})

  const {send, isBusy} = useRequest(DELETE_ACCOUNT_ACTION, {
    select: state => state.deleteAccountReducer.deleteAccountSuccess,
    evenWhenHidden: true,
    onAnswer: deleteAccountSuccess => {
      // The result is already held in the argument, so the slice can be reset first, on success
      // and on refusal alike.
      dispatch(deleteAccountAPICallReset())
      if (!deleteAccountSuccess) {
        navigation.navigate(RouteNames.account, {deleteAccountSuccess})
        return
      }
      GAManager.trackButtonClick(buttonName.DELETE_ACCOUNT)
      dispatch(resetLogin())
      dispatch(verifyPhoneNumberAPIReset())
      logOutUser()
      restartOnAccount(navigation, {deleteAccountSuccess})
    },
  })

  const leave = () => navigation.goBack()

  // The id is read from storage when the send callback runs, not when the alert opens.
  const confirm = () =>
    showTwoHorizontalButtonAlert(
      getLocalizedString('deleteAccount.deleteConfirmation'),
      '',
      getLocalizedString('deleteAccount.cancel'),
      getLocalizedString('deleteAccount.continue'),
      () => send({ciamId: fetchUserCIAMIdFromStorage()}),
      leave,
    )

  // Merely navigates: nothing is dispatched on this path and the shopper stays signed in.
  const openPrivacyForm = () =>
    navigation.navigate(RouteNames.webview, {
      url: `${buildSettings.privacyRequestHost}/privacy-requests`,
      title: getLocalizedString('deleteAccount.headerTitle'),
    })

  const keep = () => {
    GAManager.trackButtonClick(buttonName.KEEP_MY_ACCOUNT)
    leave()
  }

  return (
    <View style={pageStyles.container}>
      {isBusy ? (
        <KXLoader />
      ) : (
        <DeleteAccount onBack={leave} onDelete={isAppZV() ? confirm : openPrivacyForm} onKeep={keep} />
      )}
    </View>
  )
}
