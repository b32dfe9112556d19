import {NavigationContainerRefContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent, useState} from 'react'
import {isEcommerceEnabled} from '@/config/switches'
import {useIsLeaving} from '@/hooks/useIsLeaving'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {logFailure} from '@/localStorage/credentials'
import {readPreferredStore, readProfile} from '@/localStorage/profile'
import {GET_CART_ACTION, GET_ORDER_DETAIL_ACTION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {getCartSelector} from '@/slices/selectors'
import type {UserRecord} from '@/types/user'
import {buttonName} from '@/utils/analyticsNames'
import {DELIVERY_OPTION_PICKUP} from '@/utils/constants/cart'
import {GAManager} from '@/utils/GAManager'
import {resetNavigation} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {updateEcommTokenInStorage} from '@/utils/userStorage'
import {getCartRecord, getPickupQuery} from './cartRecord'
import {getAddAction} from './useCart'
import {useOpenOrders} from './useOpenOrders'

export type ResumeTarget = {
  /** "TabCart", "OrderList", the title of the order status screen, or empty to add `data` to the cart. */
  targetScreenName: string
  orderId?: string
  /** Sends the request from the order's screen, which ignores responses to requests from elsewhere. */
  sendOrderRequest?: (ecommToken?: string) => void
  data?: {id?: string}
  count?: number
  /** Called after the request to add the product has been sent. */
  toggleAddToCartModal?: () => void
}

const storeToken = (token = '') =>
  updateEcommTokenInStorage(token).catch(logFailure('E-commerce token not saved:'))

const getPickup = () => {
  const {storeId = '', zipCode = ''} = getPickupQuery(readPreferredStore())
  return {storeId, zipCode, checkout: false}
}

/** Resumes what the shopper was doing before the password was needed. */
export const useResumeAfterLogin = (target: ResumeTarget, close: () => void) => {
  const {targetScreenName, orderId = '', data, count, toggleAddToCartModal} = target
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const openOrders = useOpenOrders()
  const container = use(NavigationContainerRefContext)
  const {cartData, cartLoading} = useAppSelector(getCartSelector)
  const [tokenForAdd, setTokenForAdd] = useState<string>()
  const isLeaving = useIsLeaving()

  // Loads the cart first, because its id decides whether the cart is updated or a new one is created.
  const readCartForAdd = async ({ecommToken}: UserRecord) => {
    GAManager.trackButtonClick(buttonName.ADD_TO_CART)
    await storeToken(ecommToken)
    if (!ecommToken || !isEcommerceEnabled()) return close()
    dispatch(GET_CART_ACTION({ecommToken, ...getPickup()}))
    setTokenForAdd(ecommToken)
  }

  const add = useEffectEvent((ecommToken: string) => {
    setTokenForAdd(undefined)
    close()
    if (!cartData) return
    const item = {productId: data?.id, quantity: count, deliveryOption: DELIVERY_OPTION_PICKUP}
    const cartId = getCartRecord(cartData)?.cartId
    dispatch(getAddAction({ecommToken, ...item, ...getPickup(), cartId, isUpdateQuantity: false}))
    toggleAddToCartModal?.()
  })
  useEffect(() => {
    if (tokenForAdd && !cartLoading && !isLeaving) add(tokenForAdd)
  }, [tokenForAdd, cartLoading, isLeaving])

  const openCart = async ({ecommToken}: UserRecord) => {
    await storeToken(ecommToken)
    close()
    // The sheet is above the tabs, so only the navigation container can reach them.
    resetNavigation(container, RouteNames.tabCart)
  }

  const showOrders = (user: UserRecord) => {
    close()
    openOrders(user, navigation)
  }

  const readOrder = ({ecommToken}: UserRecord) => {
    close()
    if (!isEcommerceEnabled()) return
    if (target.sendOrderRequest) target.sendOrderRequest(ecommToken)
    else dispatch(GET_ORDER_DETAIL_ACTION({orderId, ecommToken, email: readProfile()?.email}))
  }

  return (user: UserRecord) => {
    if (targetScreenName === RouteNames.tabCart) openCart(user)
    else if (targetScreenName === RouteNames.orderListScreen) showOrders(user)
    else if (targetScreenName === getLocalizedString('orderStatus.orderStatusTitle')) readOrder(user)
    else readCartForAdd(user)
  }
}
