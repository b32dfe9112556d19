import {useEffect, useRef, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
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
  const navigation = useNavigation()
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

  const askForPassword = () => dispatch(setSignInTarget(RouteNames.orderListScreen))

  /** Undefined without a token. Then the cart asks for the password. */
  const requireEcommToken = async () => {
    const ecommToken = await readEcommToken().catch(() => undefined)
    if (!ecommToken && isUserAlreadyLoggedIn()) askForPassword()
    return ecommToken
  }

  const {send} = useRequest(PAYPAL_PAYMENT_API_CALL_ACTION, {
    select: state => state.payPalPaymentReducer,
    evenWhenHidden: true,
    onSettled: ({paymentAPIFailureV2: failure}) => {
      const isForgotten = endsOnClose && !isOpen.current
      const mustSignIn = failure?.status === STATUS_CODE.AUTHORIZATION_ERROR
      if (isForgotten || mustSignIn) dispatch(resetPaymentAPIFailureV2())
      if (!mustSignIn || isForgotten) return
      // Other refusals count as a rejected token too. They must not interrupt what the shopper does by now.
      if (navigation.isFocused()) askForPassword()
      else requireEcommToken()
    },
    onAnswer: ({payPalDataResponse, payPalApiError}) => {
      // The approval page must not be open when the shopper comes back from another screen.
      if (!isFocused) return
      if (payPalApiError) showAlert({title: 'Error: ', message: payPalApiError})
      if (payPalDataResponse) setPayPalData(Array.isArray(payPalDataResponse) ? {} : payPalDataResponse)
    },
  })

  const onPayPalCheckout = async (orderId: string | undefined, requestPayload: object) => {
    if (!orderId) return
    const ecommToken = await requireEcommToken()
    if (ecommToken) send({ecommToken, orderId, requestPayload})
  }

  return {onPayPalCheckout, payPalLoading, showPayPalModal, payPalData, paypalPaymentFailure}
}
