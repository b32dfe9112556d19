import {useEffect, useEffectEvent, useState} from 'react'
import {useStore} from 'react-redux'
import {getCartRecord, getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {readEcommToken} from '@/components/organisms/pickupCart/useCart'
import {useIsFocused} from '@/hooks/useFocus'
import {useOnePress} from '@/hooks/useOnePress'
import {readPreferredStore, readProfile} from '@/localStorage/profile'
import {lostAnswerMessage} from '@/normalize/orders'
import {getReachability, onReachabilityChange} from '@/platform/reachability'
import {PLACE_NEW_ORDER, UPDATE_USER_ACTION} from '@/requests/actions'
import {buildTextChoicesUpdate, type TextChoices} from '@/requests/profilePayloads'
import {whenRequestEnds} from '@/requests/requestEnds'
import {useAppSelector} from '@/slices/hooks'
import {resetPlaceOrder} from '@/slices/placeOrder'
import type {StoreState} from '@/slices/reducers'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {getCreateOrderRequestPayload, type PaymentRecord} from './createOrderRequest'
import {useOrderOutcome} from './useOrderOutcome'

type CheckoutState = {
  payment?: PaymentRecord
  /** The choices saved in this checkout. Without them the stored ones are sent. */
  textChoices?: TextChoices
  onPaymentError: () => void
}

/** Places the order, one at a time, and handles an error. */
export const useCheckout = ({payment, textChoices, onPaymentError}: CheckoutState) => {
  const store = useStore<StoreState>()
  const isFocused = useIsFocused()
  const order = useAppSelector(state => state.placeOrderReducer)
  const [showErrorMessageNetwork, setShowErrorMessageNetwork] = useState(false)
  const [isAnswerLost, setIsAnswerLost] = useState(false)
  const {runOnce} = useOnePress()
  const tellOutcome = useOrderOutcome()

  useEffect(
    () =>
      onReachabilityChange(isConnected => {
        if (isConnected) setShowErrorMessageNetwork(false)
      }),
    [],
  )

  // An error stays in the slice until a checkout has focus, even if an earlier checkout sent the order.
  const answer = useEffectEvent(({placeOrderError}: typeof order) => {
    if (placeOrderError === undefined) return
    GAManager.trackEvent(eventName.ERROR_MESSAGE, {event_parameter3: placeOrderError})
    if (placeOrderError === lostAnswerMessage()) setIsAnswerLost(true)
    else onPaymentError()
    store.dispatch(resetPlaceOrder())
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
    const pickupStore = readPreferredStore() ?? {}
    const parts = {cart, payment: record, profile: readProfile() ?? {}, store: pickupStore}
    const request = PLACE_NEW_ORDER({
      ecommToken,
      orderId: cart.cartId,
      queryParam: getPickupQuery(pickupStore),
      requestPayload: getCreateOrderRequestPayload(parts),
    })
    whenRequestEnds(
      ended => ended === request,
      (_, isCancelled) => {
        if (!isCancelled) tellOutcome(request.payload, record)
      },
    )
    store.dispatch(request)
  }

  const checkAndOrder = async () => {
    if ((await getReachability()) === false) return setShowErrorMessageNetwork(true)
    onSmsOptinOrder()
    if (payment?.cardDetails || payment?.payPalToken) await placeOrder(payment)
    else onPaymentError()
  }

  // `runOnce` blocks further presses until the request is sent, the slice's `orderCreating` from then on.
  const onPlaceOrderClick = async () => {
    if (store.getState().placeOrderReducer.orderCreating) return
    setIsAnswerLost(false)
    await runOnce(() => checkAndOrder().catch(() => setShowErrorMessageNetwork(true)))
  }

  return {onPlaceOrderClick, creatingOrder: order.orderCreating, showErrorMessageNetwork, isAnswerLost}
}
