import {useEffect, useEffectEvent, useState} from 'react'
import {useStore} from 'react-redux'
import {getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {readEcommToken} from '@/components/organisms/pickupCart/useCart'
import {useIsFocused} from '@/hooks/useFocus'
import {useOnePress} from '@/hooks/useOnePress'
import {useProfileUpdate} from '@/hooks/useProfileUpdate'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {expiredSessionMessage} from '@/normalize/orders'
import {getReachability, onReachabilityChange} from '@/platform/reachability'
import {PLACE_NEW_ORDER} from '@/requests/actions'
import type {TextChoices} from '@/requests/profilePayloads'
import {whenRequestEnds} from '@/requests/requestEnds'
import {useAppSelector} from '@/slices/hooks'
import {placeOrderFailure, resetPlaceOrder} from '@/slices/placeOrder'
import type {StoreState} from '@/slices/reducers'
import type {CartRecord} from '@/types/cart'
import type {StoreRecord} from '@/types/store'
import {whenActive} from '@/utils/whenActive'
import {getCreateOrderRequestPayload, type PaymentRecord} from './createOrderRequest'
import {getOrderErrorCause} from './errorCause'
import {useOrderOutcome} from './useOrderOutcome'

type CheckoutState = {
  /** The order contains the items and the store that the checkout shows, even if others are stored by now. */
  cart?: CartRecord
  pickupStore?: StoreRecord | null
  payment?: PaymentRecord
  /** The choices saved in this checkout. For the others the stored ones are sent. */
  textChoices: TextChoices
  onPaymentError: () => void
  onExpiredSession: () => void
}

/** Places the order, one at a time, and handles an error. */
export const useCheckout = ({
  cart,
  pickupStore,
  payment,
  textChoices,
  onPaymentError,
  onExpiredSession,
}: CheckoutState) => {
  const store = useStore<StoreState>()
  const isFocused = useIsFocused()
  const order = useAppSelector(state => state.placeOrderReducer)
  const [showErrorMessageNetwork, setShowErrorMessageNetwork] = useState(false)
  const [isAnswerLost, setIsAnswerLost] = useState(false)
  const {runOnce} = useOnePress()
  const tellOutcome = useOrderOutcome()
  const {saveTextChoices} = useProfileUpdate({isSilent: true})

  useEffect(
    () =>
      onReachabilityChange(isConnected => {
        if (isConnected) setShowErrorMessageNetwork(false)
      }),
    [],
  )

  // Runs after `tellOutcome`, which has reset the slice if the shopper is on another screen.
  const showError = useEffectEvent(() => {
    const {placeOrderError} = store.getState().placeOrderReducer
    if (placeOrderError === undefined) return
    const cause = getOrderErrorCause(placeOrderError)
    // The error stays in the slice for the cart screen, which asks for the password.
    if (cause === 'session') return onExpiredSession()
    if (cause === 'network') setIsAnswerLost(true)
    else onPaymentError()
    store.dispatch(resetPlaceOrder())
  })
  const hasError = order.placeOrderError !== undefined
  useEffect(() => {
    if (isFocused && hasError) whenActive(() => showError())
  }, [isFocused, hasError])

  const placeOrder = async (record: PaymentRecord) => {
    const ecommToken = await readEcommToken()
    if (!ecommToken && isUserAlreadyLoggedIn()) {
      store.dispatch(placeOrderFailure({errorMessage: expiredSessionMessage()}))
    }
    if (!ecommToken || !cart?.cartId) return
    const parts = {cart, payment: record, profile: readProfile() ?? {}, store: pickupStore ?? {}}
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
    saveTextChoices(textChoices)
    if (payment?.cardDetails || payment?.payPalToken) await placeOrder(payment)
    else onPaymentError()
  }

  // `runOnce` blocks further presses until the request is sent, the slice's `orderCreating` from then on.
  const onPlaceOrderClick = async () => {
    if (store.getState().placeOrderReducer.orderCreating) return
    setIsAnswerLost(false)
    await runOnce(() => checkAndOrder().catch(() => setShowErrorMessageNetwork(true)))
  }

  return {
    onPlaceOrderClick,
    creatingOrder: order.orderCreating,
    showErrorMessageNetwork,
    isAnswerLost,
    forgetLostAnswer: () => setIsAnswerLost(false),
  }
}
