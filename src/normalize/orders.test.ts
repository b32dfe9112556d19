/*
 * Checks how the order history is made from a response: how lines are grouped into rows and
 * sorted, which fields a row takes from its order, and what is skipped. `rowsOf` reduces each row
 * to its id, product ids and estimated status, which keeps the expected values short.
 */
import type {OrderItemRecord} from '@/types/order'
import {normalizeGetAllOrdersResponse} from './orders'

/**
 * The estimated status names the product, so a row reveals which line it was taken from.
 */
const line = (productId: string, itemStatus: string, quantity: number, deliveryType = 'bopis') =>
  ({productId, itemStatus, quantity, deliveryType, estimatedStatus: `of ${productId}`}) as OrderItemRecord

const rowsOf = (orders: {orderId: string; items?: OrderItemRecord[]}[]) =>
  normalizeGetAllOrdersResponse({status: 200, headers: {}, data: {orders}}).responseData?.map(row => [
    row.orderItemStatusId,
    row.items.map(({productId}) => productId).join(),
    row.estimatedStatus,
  ])

it('makes one row of the lines that share a status and a way of delivery, the most urgent first', () => {
  const orders = [
    {orderId: 'A', items: [line('1', 'Delivered', 1), line('2', 'Processing', 1, 'ship')]},
    {
      orderId: 'B',
      items: [
        line('3', 'Processing', 1),
        line('4', 'Processing', 5),
        line('5', 'ReadyForPickup', 1),
        line('6', 'Lost', 1),
        line('7', '', 1),
        line('8', 'Processing', 1, 'ship'),
      ],
    },
    {orderId: 'C'},
  ]
  expect(rowsOf(orders)).toEqual([
    ['B_ReadyForPickup', '5', 'of 5'],
    ['A_Processing', '2', 'of 2'],
    ['B_Processing', '4,3', 'of 3'],
    ['B_Processing', '8', 'of 8'],
    ['A_Delivered', '1', 'of 1'],
    ['B_Lost', '6', 'of 6'],
    ['B_', '7', 'of 7'],
  ])
})

it('passes on what else is known of an order, but the address of the line', () => {
  // The order has an address but its line has none, so the row must have none either.
  const order = {
    orderId: 'A',
    pickupUntil: 'Friday',
    shippingDetails: {},
    items: [line('1', 'Processing', 1)],
  }
  const {responseData} = normalizeGetAllOrdersResponse({status: 200, headers: {}, data: {orders: [order]}})
  expect(responseData).toMatchObject([{pickupUntil: 'Friday', shippingDetails: undefined}])
})

it('leaves out the orders and lines that can’t be read', () => {
  const orders = [null, {orderId: 'A', items: 'none'}, {orderId: 'B', items: [null, line('1', 'Shipped', 1)]}]
  expect(rowsOf(orders as never)).toEqual([['B_Shipped', '1', 'of 1']])
})
