import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useStore} from 'react-redux'
import {getCartRecord, getPickupQuery} from '../../components/organisms/pickupCart/cartRecord'
import {readEcommToken} from '../../components/organisms/pickupCart/useCart'
import {useIsFocused} from '../../hooks/useFocus'
import {useNavigation} from '../../hooks/useNavigation'
import {useOnePress} from '../../hooks/useOnePress'
import {readPreferredStore, readProfile} from '../../localStorage/profile'
import {getReachability, onReachabilityChange} from '../../platform/reachability'
import {PLACE_NEW_ORDER, UPDATE_USER_ACTION} from '../../requests/actions'
import {buildTextChoicesUpdate, type TextChoices} from '../../requests/profilePayloads'
import {useAppSelector} from '../../slices/hooks'
import {resetPlaceOrder} from '../../slices/placeOrder'
import type {StoreState} from '../../slices/reducers'
import {updateUserResetError} from '../../slices/updateUser'
import {eventName} from '../../utils/analyticsNames'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'
import {getCreateOrderRequestPayload, type PaymentRecord} from './createOrderRequest'

type CheckoutState = {
  payment?: PaymentRecord
  /** Those saved in this checkout; without them the stored ones go out. */
  textChoices?: TextChoices
  onPaymentError: () => void
}

/** Places the order, one at a time, and answers its outcome. */
export const useCheckout = ({payment, textChoices, onPaymentError}: CheckoutState) => {
  const store = useStore<StoreState>()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const order = useAppSelector(state => state.placeOrderReducer)
  const [showErrorMessageNetwork, setShowErrorMessageNetwork] = useState(false)
  const {runOnce} = useOnePress()
  const paidWith = useRef<PaymentRecord>({})

  useEffect(
    () =>
      onReachabilityChange(isConnected => {
        if (isConnected) setShowErrorMessageNetwork(false)
      }),
    [],
  )

  // An outcome waits in the slice until a checkout shows, also one that an earlier checkout has left running.
  const answer = useEffectEvent(({placeOrderSuccess, placeOrderError, placeOrderData}: typeof order) => {
    if (placeOrderSuccess) {
      navigation.navigate(RouteNames.orderConfirmation, {
        orderData: placeOrderData ?? {},
        paymentInstrumentsCBS: paidWith.current,
      })
      store.dispatch(resetPlaceOrder())
      store.dispatch(updateUserResetError())
    } else if (placeOrderError !== undefined) {
      GAManager.trackEvent(eventName.ERROR_MESSAGE, {event_parameter3: placeOrderError})
      onPaymentError()
      store.dispatch(resetPlaceOrder())
    }
  })
  useEffect(() => {
    if (isFocused) answer(order)
  }, [isFocused, order])

  const onSmsOptinOrder = async () => {
    const update = await buildTextChoicesUpdate(textChoices)
    if (update) store.dispatch(UPDATE_USER_ACTION(update))
  }

  const placeOrder = async (record: PaymentRecord) => {
    const ecommToken = await readEcommToken()
    const cart = getCartRecord(store.getState().cartReducer.cartData)
    if (!ecommToken || !cart?.cartId) return
    paidWith.current = record
    const pickupStore = readPreferredStore() ?? {}
    const parts = {cart, payment: record, profile: readProfile() ?? {}, store: pickupStore}
    store.dispatch(
      PLACE_NEW_ORDER({
        ecommToken,
        orderId: cart.cartId,
        queryParam: getPickupQuery(pickupStore),
        requestPayload: getCreateOrderRequestPayload(parts),
      }),
    )
  }

  const checkAndOrder = async () => {
    if ((await getReachability()) === false) return setShowErrorMessageNetwork(true)
    onSmsOptinOrder()
    if (payment?.cardDetails || payment?.payPalToken) await placeOrder(payment)
    else onPaymentError()
  }

  // `runOnce` holds further presses off until the request is out, the slice from then on.
  const onPlaceOrderClick = async () => {
    const {orderCreating, placeOrderSuccess} = store.getState().placeOrderReducer
    if (orderCreating || placeOrderSuccess) return
    await runOnce(() => checkAndOrder().catch(() => setShowErrorMessageNetwork(true)))
  }

  return {onPlaceOrderClick, creatingOrder: order.orderCreating, showErrorMessageNetwork}
}
