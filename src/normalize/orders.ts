/*
 * Converts order responses for the history, the order detail and the checkout. For the history,
 * `readOrders` drops unreadable data, `toEntries` splits each order into rows, and the rows of all
 * orders are sorted together by rank, so those of one order may end up apart. The detail keeps its
 * orders whole, and a placed order is held against the same shape.
 */
import {getLocalizedString} from '@/localization/localization'
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {OrderItemRecord, OrderRecord, OrderStatus, OrdersResponse, ShownOrder} from '@/types/order'
import {keepShape, type Shape} from '@/utils/contentDocument'
import {
  alertServerFailure,
  entriesWith,
  failed,
  genericErrorMessage,
  isSuccess,
  type ListResult,
  type NormalizedResult,
  refusalMessageOf,
  succeeded,
} from './result'

/** One row of the order history: the items of an order with the same status and delivery type. */
export type OrderStatusEntry = ShownOrder & {
  orderId: string
  /** Largest quantity first. */
  items: OrderItemRecord[]
  /**
   * Contains no delivery type, so two rows of an order can share it, such as one for pickup and
   * one for shipping.
   */
  orderItemStatusId: string
}

const lineShape: Shape = {
  displayName: 'text',
  description: 'text',
  estimatedStatus: 'text',
  shippingDetails: {},
}
/**
 * Lines can lie directly in the order or in its cart, and both are held against the same shape.
 */
const orderShape: Shape = {orderDate: 'text', items: [lineShape], cart: {items: [lineShape]}}

/** Leaves out orders and items with invalid data, so that the others still show. */
const readOrders = (body: unknown): OrdersResponse => {
  // If nothing is readable, `orders` is undefined rather than an empty list, and the history
  // passes that on.
  const read = keepShape<OrdersResponse>(body, {orders: [orderShape]}) ?? {}
  return read.orders ? {...read, orders: entriesWith(read.orders, 'orderId')} : read
}

// biome-ignore format: one row per status
const ranks: Record<OrderStatus, number> = {
  'ReadyForPickup':       1,
  'Ready for pickup now': 1,
  'Processing':           2,
  'Shipped':              3,
  'ShipToStore':          4,
  'ShipToHome':           5,
  'PickedUp':             6,
  'Picked Up':            6,
  'Returned':             7,
  'Partially Returned':   7,
  'Canceled':             8,
  'Delivered':            9,
}

/**
 * An unknown or missing status gets 10 and so comes after `Delivered` with 9.
 */
const rankOf = ({itemStatus}: OrderStatusEntry) => ranks[itemStatus as OrderStatus] ?? 10

/**
 * Quantities that arrive as text are compared as numbers, so '10' comes before '9'. A missing one
 * counts as 0.
 */
const byQuantity = (a: OrderItemRecord, b: OrderItemRecord) =>
  Number(b.quantity ?? 0) - Number(a.quantity ?? 0)

/**
 * The fields of the line must follow the spread. They replace those of the order even if
 * undefined, so a line without an address doesn't show the order's.
 */
const toEntry = (order: OrderRecord, line: OrderItemRecord): OrderStatusEntry => ({
  ...order,
  deliveryType: line.deliveryType,
  itemStatus: line.itemStatus,
  estimatedStatus: line.estimatedStatus,
  shippingDetails: line.shippingDetails,
  items: [line],
  orderItemStatusId: `${order.orderId}_${line.itemStatus}`,
})

/**
 * An order without items gives no rows and so doesn't appear in the history.
 */
const toEntries = (order: OrderRecord) => {
  const entries: OrderStatusEntry[] = []
  for (const line of order.items ?? []) {
    const entry = entries.find(
      ({deliveryType, itemStatus}) => deliveryType === line.deliveryType && itemStatus === line.itemStatus,
    )
    // The row keeps the estimate and address of the line that opened it. If a line with quantity 1
    // is followed by one with 5, the second is listed first, but the estimate remains that of the
    // first.
    if (entry) entry.items = [...entry.items, line].sort(byQuantity)
    else entries.push(toEntry(order, line))
  }
  // Rows are in the order of their first lines. The sort by rank is stable and keeps this order
  // within a rank.
  return entries
}

/** A failed request gives an empty history, without an alert. */
export const normalizeGetAllOrdersResponse = (
  answer: ApiCallResult<OrdersResponse>,
): ListResult<OrderStatusEntry[] | undefined> => ({
  responseData: isSuccess(answer)
    ? readOrders(answer.data)
        .orders?.flatMap(toEntries)
        .sort((a, b) => rankOf(a) - rankOf(b))
    : [],
  errorMessage: isSuccess(answer) || answer?.status === STATUS_CODE.SUCCESS_NO_CONTENT ? '' : undefined,
})

/** The whole error response if screens need its status. Otherwise a message, which may be empty. */
export type OrderDetailError = string | NonNullable<ApiCallResult>['response']

export type OrderDetailResult = {responseData: OrdersResponse; errorMessage?: OrderDetailError}

export const normalizeGetOrderDetailResponse = (answer: ApiCallResult<OrdersResponse>): OrderDetailResult => {
  if (isSuccess(answer)) {
    // A success without a body gives an empty record and the generic message.
    return {responseData: readOrders(answer.data), errorMessage: answer.data ? '' : genericErrorMessage()}
  }
  // Without a response the status counts as 0, which is below the range that follows.
  const status = answer?.response?.status ?? 0
  // Both ends belong to the range: 400 and 502 hand on the response, 503 goes to
  // `alertServerFailure`.
  if (status >= STATUS_CODE.BAD_REQUEST && status <= STATUS_CODE.BAD_GATEWAY) {
    return {responseData: {}, errorMessage: answer?.response}
  }
  return {responseData: {}, errorMessage: alertServerFailure(answer) ? '' : undefined}
}

/** Undefined for an unexpected success status or an empty list of errors: then the checkout shows no message. */
const orderRefusalOf = ({response, code, status}: NonNullable<ApiCallResult>) => {
  // Must come first: a lost connection has no response, so the test further down would return
  // undefined for it.
  if (code === 'ERR_NETWORK') return getLocalizedString('errorMessage.networkError')
  if (status === STATUS_CODE.AUTHORIZATION_ERROR) return getLocalizedString('refreshTokenLogin.title')
  const errors = response?.data?.errors
  // An empty list of errors gives undefined, but a response without the list gets the generic
  // message.
  if (!response || errors?.length === 0) return undefined
  return errors?.[0]?.message || genericErrorMessage()
}

/**
 * An order that doesn't fit the shape is returned as received, so a placed order is still reported
 * as a success.
 */
export const normalizePlaceOrderResponse = (
  answer: NonNullable<ApiCallResult<OrderRecord>>,
): NormalizedResult<OrderRecord> =>
  isSuccess(answer)
    ? succeeded(keepShape<OrderRecord>(answer.data, orderShape) ?? answer.data)
    : failed(refusalMessageOf(answer, orderRefusalOf(answer)))
