/*
 * Receives a placed order through the route and hands it to the container without loading it.
 * Opening the screen records the screen view, reports the purchase and fetches the cart.
 */
import {useEffect, useEffectEvent} from 'react'
import {getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {useCart} from '@/components/organisms/pickupCart/useCart'
import {useHardwareBack} from '@/hooks/useHardwareBack'
import {useScreenView} from '@/hooks/useScreenView'
import {usePreferredStore} from '@/hooks/useStored'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {reportPurchase} from '@/utils/cartEvents'
import {OrderConfirmationContainer} from './OrderConfirmationContainer'

/**
 * A handler that does nothing, kept outside the component so that its identity is the same on each
 * render.
 */
const stayHere = () => undefined

export function OrderConfirmationScreen({route}: ScreenProps<'orderConfirmation'>) {
  const {orderData: order, paymentInstrumentsCBS: payment} = route.params
  const {getCartDetail} = useCart({checkout: false, ...getPickupQuery(usePreferredStore())})
  useScreenView(screenName.ORDER_CONFIRMATION)
  useHardwareBack(stayHere)

  const onOpen = useEffectEvent(() => {
    reportPurchase(order, Boolean(payment?.cardDetails))
    // The order has emptied the cart, so the badge and the cart tab need the new one.
    getCartDetail()
  })
  // The empty list runs this once per mount. The effect event still reads the current order and
  // payment, so a rerender cannot report the purchase again.
  useEffect(() => onOpen(), [])

  return <OrderConfirmationContainer order={order} payment={payment} />
}
