import {useAppSelector} from '@/slices/hooks'
import type {ShownOrder} from '@/types/order'
import type {ScreenProps} from '@/types/routes'
import {useFullOrder} from '../useOrderDetail'

export type OrderStatusParams = ScreenProps<'OrderStatus'>['route']['params']

/** A full order has its own status; the delivery type, estimate and address are those of its first item. */
const asStatusRow = (order: ShownOrder): ShownOrder => {
  const {deliveryType, estimatedStatus, shippingDetails} = order.items?.[0] ?? {}
  return {...order, deliveryType, estimatedStatus, shippingDetails, itemStatus: order.orderStatus}
}

/** The full order once it has loaded, or the row of the order history; an empty object if there is neither. */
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
