import {useAppSelector} from '@/slices/hooks'
import type {ShownOrder} from '@/types/order'
import type {ScreenProps} from '@/types/routes'
import {useFullOrder} from '../useOrderDetail'

export type OrderStatusParams = ScreenProps<'OrderStatus'>['route']['params']

/** A whole order has its own status; delivery, estimate and address are those of its first line. */
const asStatusRow = (order: ShownOrder): ShownOrder => {
  const {deliveryType, estimatedStatus, shippingDetails} = order.items?.[0] ?? {}
  return {...order, deliveryType, estimatedStatus, shippingDetails, itemStatus: order.orderStatus}
}

/** The whole order once it has been read, or the row of the history; empty while there is neither. */
export const useShownOrder = ({
  isFullOrder,
  orderItemStatusId,
  orderDetails,
}: OrderStatusParams): ShownOrder => {
  const fullOrder = useFullOrder(orderDetails?.orderId)
  const history = useAppSelector(state => state.orderReducer.allOrdersData)
  if (isFullOrder) return asStatusRow(fullOrder ?? {})
  const rows = history?.filter(row => row.orderItemStatusId === orderItemStatusId) ?? []
  return rows.find(row => row.deliveryType === orderDetails?.deliveryType) ?? rows[0] ?? {}
}
