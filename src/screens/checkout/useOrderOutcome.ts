/*
 * Turns the state that an order leaves in the store into a confirmation screen, an alert, or
 * nothing if the open screen handles it. The returned function waits for `whenActive`, and `tell`
 * then reads the store and the current route as they are at that moment. It looks for a found
 * order first, then for an error, then for success. A success or error told here is cleared with
 * `resetPlaceOrder`, but an error is left in place for an open checkout.
 */
import {NavigationContainerRefContext, StackActions} from '@react-navigation/native'
import {use, useEffect, useRef} from 'react'
import {useStore} from 'react-redux'
import type {PlaceOrderRequest} from '@/api/orders'
import {getCartRecord} from '@/components/organisms/pickupCart/cartRecord'
import {useFoundOrder} from '@/components/organisms/pickupCart/useFoundOrder'
import {useOpenOrders} from '@/components/organisms/pickupCart/useOpenOrders'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {GET_CART_ACTION} from '@/requests/actions'
import {takeFoundOrder} from '@/requests/openOrder'
import {resetPlaceOrder} from '@/slices/placeOrder'
import type {StoreState} from '@/slices/reducers'
import type {OrderRecord} from '@/types/order'
import {showSingleButtonAlert} from '@/utils/alerts'
import {eventName} from '@/utils/analyticsNames'
import {reportPurchase} from '@/utils/cartEvents'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {whenActive} from '@/utils/whenActive'
import type {PaymentRecord} from './createOrderRequest'
import {getErrorTexts, getOrderErrorCause} from './errorCause'

/** Tells how an order has ended, whichever screen the shopper is on. */
export const useOrderOutcome = () => {
  const {getState, dispatch} = useStore<StoreState>()
  const navigation = useNavigation()
  const container = use(NavigationContainerRefContext)
  const openOrders = useOpenOrders()
  // A ref, because the returned function may run after unmounting and needs the current value, not
  // the one from its render.
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])

  /** Removes this checkout from its stack, even below other screens or in a hidden tab. */
  const close = () => {
    // `target` is the key of the stack that holds this checkout, so that stack handles the pop
    // whichever navigator has focus. After unmounting, nothing is popped.
    if (isOpen.current) navigation.dispatch({...StackActions.pop(), target: navigation.getState().key})
  }
  useFoundOrder(close)

  /**
   * An open checkout handles the error itself, even if an earlier checkout sent the order. An open cart asks for the
   * password itself.
   */
  const tellError = (placeOrderError: string, shownRoute?: string) => {
    GAManager.trackEvent(eventName.ERROR_MESSAGE, {event_parameter3: placeOrderError})
    if (shownRoute === RouteNames.checkout) return
    // The cause is derived from the store, so it must be read before the reset.
    const cause = getOrderErrorCause(getState())
    dispatch(resetPlaceOrder())
    const isCartShown = shownRoute === RouteNames.cart || shownRoute === RouteNames.cartScreen
    // A server error has already shown its alert.
    if (placeOrderError === '' || (isCartShown && cause === 'session')) return
    const [title, description] = getErrorTexts(cause)
    showSingleButtonAlert(title, description, getLocalizedString('error.okBtnTitle'))
  }

  const tell = ({ecommToken, orderId, queryParam}: PlaceOrderRequest, paidWith: PaymentRecord) => {
    const shownRoute = container?.getCurrentRoute()?.name
    const isCheckoutShown = shownRoute === RouteNames.checkout
    // While a checkout is shown, `takeFoundOrder` isn't even called, and the outcome is read from
    // the store.
    if (!isCheckoutShown && takeFoundOrder()) {
      openOrders({email: readProfile()?.email, ecommToken})
      return close()
    }
    const {placeOrderSuccess, placeOrderData, placeOrderError} = getState().placeOrderReducer
    // Compared with undefined because an empty string is an error too, one whose alert has already
    // been shown.
    if (placeOrderError !== undefined) return tellError(placeOrderError, shownRoute)
    if (!placeOrderSuccess) return
    const order: Partial<OrderRecord> = placeOrderData ?? {}
    dispatch(resetPlaceOrder())
    const cart = getCartRecord(getState().cartReducer.cartData)
    // The confirmation screen is only for the order that the visible checkout waits for. If the
    // order was for cart A and the checkout now holds cart B, the shopper gets the alert below
    // instead. With no cart in the store, the order counts as the awaited one.
    const isAwaited = isCheckoutShown && (!cart || cart.cartId === orderId)
    if (isAwaited) {
      container?.navigate(RouteNames.orderConfirmation, {orderData: order, paymentInstrumentsCBS: paidWith})
      return
    }
    close()
    dispatch(GET_CART_ACTION({...queryParam, ecommToken, checkout: true}))
    reportPurchase(order, Boolean(paidWith.cardDetails))
    showSingleButtonAlert(
      `${getLocalizedString('orderConfirmation.orderId')}${order.orderId ?? ''}`,
      getLocalizedString('orderStatus.orderPlaced'),
      getLocalizedString('error.okBtnTitle'),
    )
  }

  /** Called when the order's workflow ends. By then this checkout may be closed, and another one open. */
  return (request: PlaceOrderRequest, paidWith: PaymentRecord) => whenActive(() => tell(request, paidWith))
}
