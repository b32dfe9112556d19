/*
 * Makes the order history from a fixed table, with dates counted from the time passed in. Each row
 * gives what differs between orders; the mapping at the end fills in the shared defaults and then
 * lets the row override them.
 */
import type {OrderStatus} from '@/types/order'
import {longDate, shortDate} from './clock'
import type {OrderData, OrderItemData} from './types'

/**
 * The third element adds or replaces fields of the item. For KX10125, 3 pieces are ordered, of
 * which 1 is cancelled and 2 are shipped.
 */
type ItemRow = [productId: string, quantity: number, more?: Partial<OrderItemData>]
/**
 * The days in estimate count from now, not from the order date: the order placed 14 days ago has
 * -13, so it was picked up a day later.
 */
type Row = [
  daysAgo: number,
  status: OrderStatus,
  /** The "*" in the text is replaced by the date in this number of days. */
  estimate: [text: string, days: number],
  items: ItemRow[],
  more?: Partial<OrderData>,
]

const visa = {type: 'Credit Card', cardType: 'visa', lastFourDigits: '1111', cardExpiry: '12/29'} as const
const mastercard = {
  type: 'Credit Card',
  cardType: 'mastercard',
  lastFourDigits: '4444',
  cardExpiry: '08/28',
} as const
/**
 * wallet and home are partial orders to use or spread as a row's last element, while visa and
 * mastercard are values for its payment field.
 */
const wallet = {payment: {type: 'PAYPAL'}} as const
const home = {sentTo: 'a3'}

// biome-ignore format: one order a block
const rows: Row[] = [
  [1, 'ReadyForPickup', ['Ready since *', 0],
    [['KX10001', 2], ['KX10217', 3], ['KX10416', 1]]],
  [1, 'Processing', ['Estimated pickup: *', 1],
    [['KX10601', 1], ['KX10603', 2]], wallet],
  [2, 'Ready for pickup now', ['Pick up by *', 5],
    [['KX10131', 1], ['KX10209', 2, {cancelQuantity: 2, itemStatus: 'Canceled', estimatedStatus: 'Sold out at your store'}], ['KX10125', 3, {cancelQuantity: 1, shipQuantity: 2}]], {discount: 1}],
  [5, 'Shipped', ['Arrives by *', 2],
    [['KX10423', 1, {shipQuantity: 1}], ['KX10410', 4, {shipQuantity: 4}]], {...home, orderTrackingNumber: 'KXT4100283355', payment: mastercard}],
  [6, 'ShipToStore', ['Arrives at your store by *', 1],
    [['KX10806', 1, {shipQuantity: 1}]], {orderTrackingNumber: 'KXT4100279012'}],
  [8, 'ShipToHome', ['Arrives by *', 1],
    [['KX10811', 1, {shipQuantity: 1}], ['KX10801', 1, {shipQuantity: 1}]], {...home, orderTrackingNumber: 'KXT4100270447', ...wallet}],
  [14, 'PickedUp', ['Picked up on *', -13],
    [['KX10307', 1], ['KX10003', 2], ['KX10313', 1]]],
  [27, 'Picked Up', ['Picked up on *', -26],
    [['KX11001', 2], ['KX11006', 1], ['KX11007', 1], ['KX11004', 1]], {discount: 2, payment: mastercard}],
  [35, 'Delivered', ['Delivered on *', -31],
    [['KX11106', 1, {shipQuantity: 1}]], {...home, orderTrackingNumber: 'KXT4100201893'}],
  [48, 'Canceled', ['Canceled on *', -47],
    [['KX10004', 1, {cancelQuantity: 1}]], wallet],
  [63, 'Partially Returned', ['Picked up on *', -62],
    [['KX11205', 2, {shipQuantity: 2, returnQuantity: 1}], ['KX11201', 1, {itemStatus: 'PickedUp'}]]],
  // The app shows an item as returned only if all shipped pieces were returned.
  [90, 'Returned', ['Returned on *', -80],
    [['KX10411', 1, {shipQuantity: 1, returnQuantity: 1}]], {payment: mastercard}],
]

/**
 * more is spread last, so it replaces defaults such as payment and the empty tracking number; a
 * row without it keeps them. Numbers grow with the row: the first order is KX90001 with receipt
 * 174900012345, the second KX90002 with 174900012382.
 */
export const orders = (now: Date): OrderData[] =>
  rows.map(([daysAgo, orderStatus, [estimate, days], items, more], index) => ({
    orderId: `KX${90001 + index}`,
    ciamId: 'ciam-ann',
    orderDate: longDate(now, -daysAgo),
    orderStatus,
    estimatedStatus: estimate.replace('*', shortDate(now, days)),
    receiptNumber: `1749000${12345 + index * 37}`,
    orderTrackingNumber: '',
    storeId: '21749',
    items: items.map(([productId, quantity, changes]) => ({productId, quantity, ...changes})),
    payment: visa,
    ...more,
  }))
