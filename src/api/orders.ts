/*
 * Places an order, lists a customer's orders and reads a single one. Each call sends the shop
 * token as the `token` header.
 */
import {GET_All_ORDERS_API, GET_ORDER_DETAIL, PLACE_ORDER_API} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import {isRecordWith} from '@/network/bodies'
import type {OrderRecord, OrdersResponse, PlaceOrderBody} from '@/types/order'

const repository = new AppRepository()
/**
 * A response to placing an order must carry an `orderId` to pass this check.
 */
const placedOrders = new AppRepository(isRecordWith('orderId'))

type WithToken = {ecommToken?: string}

export type PlaceOrderRequest = WithToken & {
  /** The id of the cart that is ordered. */
  orderId?: string
  queryParam?: {storeId?: string; zipCode?: string}
  requestPayload: PlaceOrderBody
}

/**
 * Only `requestPayload` becomes the body; the cart id and the query parameters are for the URL
 * builder.
 */
export const placeOrder = async (order: PlaceOrderRequest) =>
  placedOrders.postRequest<OrderRecord>(PLACE_ORDER_API(order), order.requestPayload, {
    token: order.ecommToken,
  })

export const getAllOrdersData = async (request: WithToken & {email?: string; limit?: number | string}) =>
  repository.getResponse<OrdersResponse>(GET_All_ORDERS_API(request), {token: request.ecommToken})

/**
 * Has the same response type as the list of all orders.
 */
export const getOrderDetail = async (request: WithToken & {orderId?: string; email?: string}) =>
  repository.getResponse<OrdersResponse>(GET_ORDER_DETAIL(request), {token: request.ecommToken})
