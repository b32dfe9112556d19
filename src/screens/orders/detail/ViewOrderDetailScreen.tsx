/*
 * Picks which record of the order to show, and passes it on with the matching address and back
 * action. The full order is read from the store by id, so later updates reach the page.
 */
import {useScreenView} from '@/hooks/useScreenView'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {useOrderBack} from '../useOrderBack'
import {useFullOrder} from '../useOrderDetail'
import {ViewOrderDetail} from './ViewOrderDetail'

/** Sends no request, because the screen that opens it has already loaded the order. */
export function ViewOrderDetailScreen({route}: ScreenProps<'ViewOrderDetails'>) {
  const {orderDetails, isFullOrder = true, isComingFromDeepLink} = route.params
  const fullOrder = useFullOrder(orderDetails?.orderId)
  const handleBack = useOrderBack(isComingFromDeepLink)
  useScreenView(screenName.VIEW_ORDER_DETAILS)

  // An order that is not in the store becomes an empty object, and the page renders with blank
  // values.
  const order = (isFullOrder ? fullOrder : orderDetails) ?? {}
  // A full order takes its address from the first item; a record passed through the route carries
  // its own.
  const place = isFullOrder ? order.items?.[0]?.shippingDetails : order.shippingDetails
  return <ViewOrderDetail order={order} place={place} onBackPress={handleBack} />
}
