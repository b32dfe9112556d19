/*
 * Puts the account page together: header, status banner and account body in one scroll view. The
 * outcome of an account deletion comes in as a route param, is shown once as a banner and is then
 * cleared. The scroll view's ref comes from the banner hook and also serves `useScrollToTop`.
 * Signing out resets the login slice and the stored session before navigation restarts.
 */
import {useScrollToTop} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {ScrollView, View} from 'react-native'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {useRestoredStore} from '@/components/organisms/storeHeader/useRestoredStore'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {logOutUser} from '@/localStorage/session'
import {useAppDispatch} from '@/slices/hooks'
import {resetLogin, setLoggedOut} from '@/slices/login'
import type {ScreenProps} from '@/types/routes'
import {buttonName, eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {AccountComponent} from './AccountComponent'
import {pageStyles} from './pageStyles'
import {restartOnAccount} from './restartOnAccount'
import {useStatusBanner} from './useStatusBanner'

export function AccountScreen({navigation, route}: ScreenProps<'Account'>) {
  const dispatch = useAppDispatch()
  const currentStore = useRestoredStore()
  const storeAddress = currentStore?.address?.address1
  const {scrollViewRef, banner, showBanner} = useStatusBanner()
  useScrollToTop(scrollViewRef)
  useOnFocus(() => reportScreen(screenName.ACCOUNT))

  const deleteAccountSuccess = route.params?.deleteAccountSuccess
  // As an effect event it sees the current `navigation` and `showBanner` without being a
  // dependency, so a new render alone does not show the banner again.
  const showDeletion = useEffectEvent((isDeleted: boolean) => {
    showBanner(
      isDeleted,
      getLocalizedString(isDeleted ? 'deleteAccount.successMessage' : 'deleteAccount.failureMessage'),
    )
    // Reset, so that the effect also runs for a second failure.
    navigation.setParams({deleteAccountSuccess: undefined})
  })
  useEffect(() => {
    // Compared with undefined, because false is a real outcome: the failed deletion. Clearing the
    // param runs the effect once more, and this check ends it there.
    if (deleteAccountSuccess !== undefined) showDeletion(deleteAccountSuccess)
  }, [deleteAccountSuccess])

  // A store without a first address line is treated like no store, and the finder opens without
  // params.
  const openStoreFinder = () =>
    navigation.push(RouteNames.storeFinder, storeAddress ? {currentStore} : undefined)

  const signOut = () => {
    GAManager.trackButtonClick(buttonName.SIGN_OUT)
    GAManager.trackEvent(eventName.USER_SIGNOUT, {user_id: ''})
    dispatch(resetLogin())
    dispatch(setLoggedOut())
    logOutUser()
    restartOnAccount(navigation)
  }

  return (
    <View style={pageStyles.container}>
      <KXAppHeader showTitle title={getLocalizedString('account.accountTitle')} showDivider />
      <ScrollView ref={scrollViewRef} showsVerticalScrollIndicator={false}>
        {banner}
        <AccountComponent storeAddress={storeAddress} onStorePress={openStoreFinder} onSignOut={signOut} />
      </ScrollView>
    </View>
  )
}
