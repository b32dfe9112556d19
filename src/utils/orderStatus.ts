import {TypesOfOrderStatus} from './constants/orders'

const labels = new Map<string | undefined, string>(Object.entries(TypesOfOrderStatus))

/** What a tile calls a status; empty for one that the app doesn't know. */
export const getOrderStatusLabel = (status?: string) => labels.get(status) ?? ''

type HistoryRow = {orderItemStatusId: string; orderId: string; deliveryType?: string}

/** Opens the status screen for a row of the history. Two rows of an order may differ only in their delivery type. */
export const getOrderStatusParams = ({orderItemStatusId, orderId, deliveryType}: HistoryRow) => ({
  orderItemStatusId,
  orderDetails: {orderId, deliveryType},
})
