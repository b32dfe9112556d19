import {useEffect, useRef, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {showAlert} from '@/platform/alert'
import {PAYPAL_PAYMENT_API_CALL_ACTION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetPaymentAPIFailureV2} from '@/slices/payPal'
import type {PayPalPaymentRecord} from '@/types/order'
import {readEcommToken} from '../pickupCart/useCart'

/**
 * Starts a PayPal payment. `payPalData` answers this use's own start; a refusal reaches every use, or none when
 * `endsOnClose` and the use that started it has closed.
 */
export const usePayPal = ({endsOnClose = false} = {}) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const {payPalLoading, showPayPalModal} = useAppSelector(state => state.payPalPaymentReducer)
  const [payPalData, setPayPalData] = useState<PayPalPaymentRecord>({})
  const paypalPaymentFailure = useLastFailure()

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
    onSettled: () => {
      if (endsOnClose && !isOpen.current) dispatch(resetPaymentAPIFailureV2())
    },
    onAnswer: ({payPalDataResponse, payPalApiError}) => {
      // Who has gone on to another screen must not find the approval page on coming back.
      if (!isFocused) return
      if (payPalApiError) showAlert({title: 'Error: ', message: payPalApiError})
      if (payPalDataResponse) setPayPalData(Array.isArray(payPalDataResponse) ? {} : payPalDataResponse)
    },
  })

  const onPayPalCheckout = async (orderId: string | undefined, requestPayload: object) => {
    const ecommToken = await readEcommToken().catch(() => undefined)
    if (ecommToken && orderId) send({ecommToken, orderId, requestPayload})
  }

  return {onPayPalCheckout, payPalLoading, showPayPalModal, payPalData, paypalPaymentFailure}
}

/** Stays when another use has cleared the slice. One from before the mount doesn't count. */
const useLastFailure = () => {
  const failure = useAppSelector(state => state.payPalPaymentReducer.paymentAPIFailureV2)
  const [seen, setSeen] = useState(failure)
  const [last, setLast] = useState<{status?: number}>({status: 0})
  if (failure !== seen) {
    setSeen(failure)
    if (failure) setLast(failure)
  }
  return last
}
