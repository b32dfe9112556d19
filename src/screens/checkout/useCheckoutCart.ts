import {useEffect} from 'react'
import {getCartRecord, getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {useCart} from '@/components/organisms/pickupCart/useCart'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {usePreferredStore} from '@/hooks/useStored'
import {getLastCartOutcome} from '@/requests/cart'
import {isCartScreen} from '@/slices/cart'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {getCartSelector} from '@/slices/selectors'
import {eventName, screenName} from '@/utils/analyticsNames'
import {describeCart} from '@/utils/cartEvents'
import {GAManager} from '@/utils/GAManager'

/** The cart to order, reported and reloaded each time the checkout gains focus. */
export const useCheckoutCart = (isOpenedByPayPal: boolean) => {
  const dispatch = useAppDispatch()
  const store = usePreferredStore()
  const {cartData, cartLoading} = useAppSelector(getCartSelector)
  const {getCartDetail} = useCart(store ? {checkout: true, ...getPickupQuery(store)} : undefined)
  const cart = getCartRecord(cartData)

  useEffect(() => {
    dispatch(isCartScreen(false))
  }, [dispatch])

  useOnFocus(() => {
    reportScreen(screenName.CHECKOUT)
    const item_category4 = isOpenedByPayPal ? 'paypal_checkout' : 'checkout'
    GAManager.trackEvent(eventName.BEGIN_CHECKOUT, describeCart(cart, {item_category4}))
    getCartDetail()
  })

  /** Reloads the cart if its last request has failed, because checkout needs it. Returns whether it had. */
  const rereadLostCart = () => {
    const isLost = !cart && !cartLoading && getLastCartOutcome()?.isSuccess === false
    if (isLost) getCartDetail()
    return isLost
  }

  return {cart, cartLoading, store, readCart: getCartDetail, rereadLostCart}
}
