/*
 * Gives a function that requests the shopper's orders and then navigates to the list without
 * waiting for the response.
 */
import {NavigationContainerRefContext} from '@react-navigation/native'
import {use} from 'react'
import {isEcommerceEnabled} from '@/config/switches'
import {GET_ALL_ORDERS_ACTION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {Navigation} from '@/types/routes'
import type {UserRecord} from '@/types/user'
import {getOrderLimit} from '@/utils/orderLimit'
import RouteNames from '@/utils/routeNames'

type Shopper = Pick<UserRecord, 'email' | 'ecommToken'>

/** Reloads and opens "Your Orders": in the stack of `navigation` if it has the screen, otherwise in the More tab. */
export const useOpenOrders = () => {
  const dispatch = useAppDispatch()
  // Reaches the tabs even from a component outside them. It may be missing, hence the optional
  // call below.
  const container = use(NavigationContainerRefContext)

  return ({email, ecommToken}: Shopper, navigation?: Navigation) => {
    if (isEcommerceEnabled()) dispatch(GET_ALL_ORDERS_ACTION({email, ecommToken, limit: getOrderLimit()}))
    const screen = RouteNames.orderListScreen
    // `initial: false` keeps the More tab's first screen beneath the list, so going back leads
    // there.
    if (navigation?.getState().routeNames.includes(screen)) navigation.navigate(screen)
    else container?.navigate(RouteNames.tabMore, {screen, initial: false})
  }
}
