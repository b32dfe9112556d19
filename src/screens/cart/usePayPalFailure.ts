import {useEffect, useEffectEvent, useState} from 'react'
import {usePayPal} from '@/components/organisms/payPal/usePayPal'
import {isAndroid} from '@/config/device'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {STATUS_CODE} from '@/network/statusCodes'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetLogin} from '@/slices/login'
import {resetPaymentAPIFailureV2, setShowPayPalModal} from '@/slices/payPal'
import RouteNames from '@/utils/routeNames'

const {AUTHORIZATION_ERROR, BAD_REQUEST, NOT_FOUND} = STATUS_CODE
const refusals: (number | undefined)[] = [AUTHORIZATION_ERROR, BAD_REQUEST, NOT_FOUND]

/** Handles a rejected PayPal start, from this cart or from the checkout above it, which then closes. */
export const usePayPalFailure = (route: {key: string; name: string}, reloadCart: () => void) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const {paypalPaymentFailure} = usePayPal()
  const [dueStatus, setDueStatus] = useState<number>()
  const [showModalOpen, setShowModalOpen] = useState(false)
  const [showPaypalPaymentError, setShowPaypalPaymentError] = useState(false)

  // An error about one cart doesn't apply to the next one.
  const isCartEmpty = useAppSelector(state => Array.isArray(state.cartReducer.cartData))
  if (isCartEmpty && showPaypalPaymentError) setShowPaypalPaymentError(false)

  useEffect(() => {
    if (!isAndroid()) dispatch(setShowPayPalModal(false))
  }, [dispatch])

  const note = useEffectEvent(({status}: {status?: number}) => {
    const nearest = navigation.getState().routes.findLast(({name}) => name !== RouteNames.checkout)
    if (refusals.includes(status) && nearest?.key === route.key) setDueStatus(status)
  })
  useEffect(() => note(paypalPaymentFailure), [paypalPaymentFailure])

  const answer = useEffectEvent((status: number) => {
    setDueStatus(undefined)
    dispatch(resetPaymentAPIFailureV2())
    if (status === AUTHORIZATION_ERROR) {
      // Otherwise the sheet would take the previous sign-in for a new one.
      dispatch(resetLogin())
      setShowModalOpen(true)
    } else if (route.name === RouteNames.cart) {
      setShowPaypalPaymentError(true)
      reloadCart()
    }
  })
  useEffect(() => {
    if (isFocused && dueStatus) answer(dueStatus)
  }, [isFocused, dueStatus])

  return {showModalOpen, setShowModalOpen, showPaypalPaymentError, setShowPaypalPaymentError}
}
