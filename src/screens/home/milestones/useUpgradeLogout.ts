/*
 * Checks once, when the calling component mounts, whether the stored login may be kept. If not, it
 * clears the login in the slice and in storage and only then opens the login screen, so that
 * screen starts without the old session.
 */
import {CommonActions} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {isKXApp} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn, logOutUserOnUpgrade} from '@/localStorage/session'
import {useAppDispatch} from '@/slices/hooks'
import {resetLogin} from '@/slices/login'
import RouteNames from '@/utils/routeNames'

const isLoginOfOlderVersion = () =>
  isKXApp() && isUserAlreadyLoggedIn() && !LocalStorage.getItem(StorageKeys.IS_ECOMM_APP_UPGRADED)

/** Logs out a shopper whose login is from a version without ordering, because it lacks the cart's token. */
export const useUpgradeLogout = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()

  const check = useEffectEvent(() => {
    if (!isLoginOfOlderVersion()) return
    dispatch(resetLogin())
    logOutUserOnUpgrade()
    const login = {name: RouteNames.login, params: {isNoPassSaveNav: true}}
    // Replaces the whole navigation state instead of adding a screen, so going back can't return
    // to the home screen of the ended session.
    navigation.dispatch(
      CommonActions.reset({routes: [{name: RouteNames.onBoardingStack, state: {routes: [login]}}]}),
    )
  })
  useEffect(() => check(), [])
}
