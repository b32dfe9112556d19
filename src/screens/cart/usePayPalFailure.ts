import {useEffect, useEffectEvent, useState} from 'react'
import {usePayPal} from '@/components/organisms/payPal/usePayPal'
import {isAndroid} from '@/config/device'
import {useIsFocused} from '@/hooks/useFocus'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetPaymentAPIFailureV2, setShowPayPalModal} from '@/slices/payPal'
import RouteNames from '@/utils/routeNames'

/** Handles a rejected PayPal start, from this cart or from the checkout above it, which then closes. */
export const usePayPalFailure = (route: {name: string}, reloadCart: () => void) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const {status} = usePayPal().paypalPaymentFailure
  const [showPaypalPaymentError, setShowPaypalPaymentError] = useState(false)

  // An error about one cart doesn't apply to the next one.
  const isCartEmpty = useAppSelector(state => Array.isArray(state.cartReducer.cartData))
  if (isCartEmpty && showPaypalPaymentError) setShowPaypalPaymentError(false)

  useEffect(() => {
    if (!isAndroid()) dispatch(setShowPayPalModal(false))
  }, [dispatch])

  const answer = useEffectEvent(() => {
    dispatch(resetPaymentAPIFailureV2())
    if (route.name === RouteNames.cart) {
      setShowPaypalPaymentError(true)
      reloadCart()
    }
  })
  useEffect(() => {
    if (isFocused && status) answer()
  }, [isFocused, status])

  return {showPaypalPaymentError, setShowPaypalPaymentError}
}
