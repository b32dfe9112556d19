import {useEffect, useEffectEvent, useState} from 'react'
import {useStore} from 'react-redux'
import {getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {readEcommToken} from '@/components/organisms/pickupCart/useCart'
import {useIsFocused} from '@/hooks/useFocus'
import {useOnePress} from '@/hooks/useOnePress'
import {useProfileUpdate} from '@/hooks/useProfileUpdate'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {getReachability, onReachabilityChange} from '@/platform/reachability'
import {PLACE_NEW_ORDER} from '@/requests/actions'
import type {TextChoices} from '@/requests/profilePayloads'
import {whenRequestEnds} from '@/requests/requestEnds'
import {useAppSelector} from '@/slices/hooks'
import {setSignInTarget} from '@/slices/login'
import {resetPlaceOrder} from '@/slices/placeOrder'
import type {StoreState} from '@/slices/reducers'
import type {CartRecord} from '@/types/cart'
import type {StoreRecord} from '@/types/store'
import {showSingleButtonAlert} from '@/utils/alerts'
import RouteNames from '@/utils/routeNames'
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
}

/** Names the subject, because the alert may lie over the confirmation of the order. */
const tellUnsavedChoices = (error: string) =>
  showSingleButtonAlert(
    getLocalizedString('smsNotification.smsUpdates'),
    error || getLocalizedString('error.message'),
    getLocalizedString('error.okBtnTitle'),
  )

/** Places the order, one at a time, and handles an error. */
export const useCheckout = ({cart, pickupStore, payment, textChoices, onPaymentError}: CheckoutState) => {
  const store = useStore<StoreState>()
  const isFocused = useIsFocused()
  const order = useAppSelector(state => state.placeOrderReducer)
  const [showErrorMessageNetwork, setShowErrorMessageNetwork] = useState(false)
  const [isAnswerLost, setIsAnswerLost] = useState(false)
  const {runOnce} = useOnePress()
  const tellOutcome = useOrderOutcome()
  const {saveTextChoices} = useProfileUpdate({
    // The choices go out with every order, but only a shopper who has changed one waits for the outcome.
    onRefused: error => {
      if (Object.keys(textChoices).length > 0 && typeof error === 'string') tellUnsavedChoices(error)
    },
  })

  useEffect(
    () =>
      onReachabilityChange(isConnected => {
        if (isConnected) setShowErrorMessageNetwork(false)
      }),
    [],
  )

  // Runs after `tellOutcome`, which has reset the slice if the shopper is on another screen.
  const showError = useEffectEvent(() => {
    const state = store.getState()
    if (state.placeOrderReducer.placeOrderError === undefined) return
    const cause = getOrderErrorCause(state)
    if (cause === 'network') setIsAnswerLost(true)
    if (cause === 'payment') onPaymentError()
    store.dispatch(resetPlaceOrder())
  })
  const hasError = order.placeOrderError !== undefined
  useEffect(() => {
    if (isFocused && hasError) whenActive(() => showError())
  }, [isFocused, hasError])

  const placeOrder = async (record: PaymentRecord) => {
    const ecommToken = await readEcommToken()
    if (!ecommToken && isUserAlreadyLoggedIn()) store.dispatch(setSignInTarget(RouteNames.tabCart))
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
