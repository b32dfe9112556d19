import {TypesOfOrderStatus} from './constants/orders'

const labels = new Map<string | undefined, string>(Object.entries(TypesOfOrderStatus))

/** The label of a status on a tile. Empty for an unknown status. */
export const getOrderStatusLabel = (status?: string) => labels.get(status) ?? ''

type HistoryRow = {orderItemStatusId: string; orderId: string; deliveryType?: string}

/** The status screen's params for a row of the history. Rows of an order may differ only in their delivery type. */
export const getOrderStatusParams = ({orderItemStatusId, orderId, deliveryType}: HistoryRow) => ({
  orderItemStatusId,
  orderDetails: {orderId, deliveryType},
})
