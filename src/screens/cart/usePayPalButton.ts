/*
 * A press sets a local flag and sends the request; an effect on the response data then opens the
 * sheet if the flag is still set. The flag ties the response to this button, because
 * usePayPalFailure reads the same hook.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {getPayPalRequestPayload} from '@/components/organisms/payPal/getPayPalRequestPayload'
import {usePayPal} from '@/components/organisms/payPal/usePayPal'
import {useAppDispatch} from '@/slices/hooks'
import {setShowPayPalModal} from '@/slices/payPal'
import type {CartRecord} from '@/types/cart'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

/** Starts a PayPal payment for the cart, and opens the approval sheet after the response. */
export const usePayPalButton = (cart: CartRecord) => {
  const dispatch = useAppDispatch()
  const {onPayPalCheckout, payPalLoading, payPalData, showPayPalModal} = usePayPal()
  const [payPalButtonClicked, setPayPalButtonClicked] = useState(false)

  const openSheet = useEffectEvent(({redirectURL}: typeof payPalData) => {
    // A response without a redirect address opens nothing and leaves the flag set. Data that were
    // there before a press, such as on the first render, are passed over.
    if (!redirectURL || !payPalButtonClicked) return
    dispatch(setShowPayPalModal(true))
    // Cleared so that one press opens the sheet once.
    setPayPalButtonClicked(false)
  })
  useEffect(() => openSheet(payPalData), [payPalData])

  const onPressPaypalButton = () => {
    GAManager.trackEvent(eventName.PAYMENT_INFO_INITIATE, {
      event_parameter5: 'PayPalCheckout',
      event_parameter2: 'PaypalPayment',
    })
    setPayPalButtonClicked(true)
    onPayPalCheckout(cart.cartId, getPayPalRequestPayload(cart))
  }

  return {onPressPaypalButton, payPalLoading, payPalData, showPayPalModal, setPayPalButtonClicked}
}
