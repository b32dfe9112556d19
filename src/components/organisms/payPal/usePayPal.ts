import {useEffect, useRef, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {STATUS_CODE} from '@/network/statusCodes'
import {showAlert} from '@/platform/alert'
import {PAYPAL_PAYMENT_API_CALL_ACTION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {setSignInTarget} from '@/slices/login'
import {resetPaymentAPIFailureV2} from '@/slices/payPal'
import type {PayPalPaymentRecord} from '@/types/order'
import RouteNames from '@/utils/routeNames'
import {readEcommToken} from '../pickupCart/useCart'

/**
 * Starts a PayPal payment. `payPalData` is the response to the caller's own request, but a failure reaches all callers,
 * and a rejected token makes the cart ask for the password. With `endsOnClose` neither happens if the caller has unmounted
 * in the meantime.
 */
export const usePayPal = ({endsOnClose = false} = {}) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const payPal = useAppSelector(state => state.payPalPaymentReducer)
  const {payPalLoading, showPayPalModal, paymentAPIFailureV2: paypalPaymentFailure = {}} = payPal
  const [payPalData, setPayPalData] = useState<PayPalPaymentRecord>({})

  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])

  const {send} = useRequest(PAYPAL_PAYMENT_API_CALL_ACTION, {
    select: state => state.payPalPaymentReducer,
    evenWhenHidden: true,
    onSettled: ({paymentAPIFailureV2: failure}) => {
      const isForgotten = endsOnClose && !isOpen.current
      const mustSignIn = failure?.status === STATUS_CODE.AUTHORIZATION_ERROR
      if (isForgotten || mustSignIn) dispatch(resetPaymentAPIFailureV2())
      if (mustSignIn && !isForgotten) dispatch(setSignInTarget(RouteNames.orderListScreen))
    },
    onAnswer: ({payPalDataResponse, payPalApiError}) => {
      // The approval page must not be open when the shopper comes back from another screen.
      if (!isFocused) return
      if (payPalApiError) showAlert({title: 'Error: ', message: payPalApiError})
      if (payPalDataResponse) setPayPalData(Array.isArray(payPalDataResponse) ? {} : payPalDataResponse)
    },
  })

  const onPayPalCheckout = async (orderId: string | undefined, requestPayload: object) => {
    const ecommToken = await readEcommToken().catch(() => undefined)
    if (!orderId) return
    if (ecommToken) return send({ecommToken, orderId, requestPayload})
    if (isUserAlreadyLoggedIn()) dispatch(setSignInTarget(RouteNames.orderListScreen))
  }

  return {onPayPalCheckout, payPalLoading, showPayPalModal, payPalData, paypalPaymentFailure}
}
