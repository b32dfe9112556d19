import {CommonActions} from '@react-navigation/native'
import {isEcommerceEnabled} from '@/config/switches'
import type {Navigation, RouteParams} from '@/types/routes'
import RouteNames from '@/utils/routeNames'

/**
 * Resets all tabs after a logout, so that none keeps the shopper's data. The account screen stays where it is: in its
 * own tab, or above Home.
 */
export const restartOnAccount = (navigation: Navigation, params?: RouteParams['Account']) => {
  const account = {name: RouteNames.account, params}
  const hasOwnTab = navigation.getState().routes[0].name === RouteNames.account && !isEcommerceEnabled()
  const tab = hasOwnTab
    ? {name: RouteNames.tabMyAccount, state: {routes: [account]}}
    : {name: RouteNames.tabHome, state: {routes: [{name: RouteNames.home}, account]}}
  navigation.dispatch(CommonActions.reset({routes: [{name: RouteNames.dashboard, state: {routes: [tab]}}]}))
}
