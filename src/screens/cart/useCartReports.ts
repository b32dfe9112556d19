/*
 * Two effects watch the cart in the store. The screen view depends on focus as well as on the
 * cart, so a return to the tab reports it again; the event depends on the cart alone and merely
 * reads the focus, so a return sends no second one.
 */
import {useEffect, useEffectEvent} from 'react'
import {getCartRecord} from '@/components/organisms/pickupCart/cartRecord'
import {useIsFocused} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {useAppSelector} from '@/slices/hooks'
import {getCartSelector} from '@/slices/selectors'
import type {CartRecord} from '@/types/cart'
import {eventName, screenName} from '@/utils/analyticsNames'
import {describeCart} from '@/utils/cartEvents'
import {GAManager} from '@/utils/GAManager'

/** Reports a screen view for the full or empty cart, and an event for each loaded cart that includes its tax. */
export const useCartReports = () => {
  const isFocused = useIsFocused()
  const {cartData} = useAppSelector(getCartSelector)

  useEffect(() => {
    if (!isFocused) return
    // An array stands for the empty cart; a missing cart, or a record without items, reports
    // nothing.
    if (Array.isArray(cartData)) reportScreen(screenName.CART_EMPTY)
    else if (cartData?.items?.length) reportScreen(screenName.CART)
  }, [isFocused, cartData])

  const reportCart = useEffectEvent((cart?: CartRecord) => {
    const isTaxed = (cart?.totalPriceInfo?.totalTax ?? 0) > 0
    if (isFocused && isTaxed && cart?.items?.length) {
      GAManager.trackEvent(eventName.VIEW_CART_ITEMS, describeCart(cart))
    }
  })
  useEffect(() => reportCart(getCartRecord(cartData)), [cartData])
}
