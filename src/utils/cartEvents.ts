/*
 * Turns carts, cart lines and orders into the parameters of analytics events. The two describe
 * functions only return an object and leave the sending to their caller, whereas `reportPurchase`
 * also sends its event. Missing prices or totals become undefined fields, and a missing item list
 * becomes an empty one. Where items carry a location, it is the preferred store stored at the time
 * of the call, not a value from the cart or order.
 */
import {readPreferredStore} from '@/localStorage/profile'
import type {CartItemRecord, CartRecord} from '@/types/cart'
import type {OrderRecord} from '@/types/order'
import {eventName} from './analyticsNames'
import {type AnalyticsItem, GAManager} from './GAManager'

/** The analytics parameters for a whole cart. `more` is added to each item. */
export const describeCart = (cart: Partial<CartRecord> | undefined, more?: AnalyticsItem) => ({
  currency: cart?.totalPriceInfo?.currency,
  tax: cart?.totalPriceInfo?.totalTax,
  value: cart?.totalPriceInfo?.total,
  shipping_tier: cart?.items ? cart.items[0]?.deliveryOption : '',
  items: (cart?.items ?? []).map(item => ({
    item_id: item.productId,
    quantity: item.quantity,
    price: item.price?.listPrice,
    item_name: item.displayName,
    event_parameter5: item.itemId,
    discount: 0,
    location_id: readPreferredStore()?.storeId,
    ...more,
  })),
})

/** The analytics parameters for a cart item that is added or removed. */
export const describeCartLine = ({displayName, price, productId}: CartItemRecord, quantity: number) => ({
  item_name: displayName,
  quantity,
  price: price?.listPrice,
  item_id: productId,
  currency: price?.currency,
  value: (price?.listPrice ?? 0) * quantity,
  discount: 0,
})

/**
 * The caller decides the payment type: if `isPaidByCard` is false, 'PayPal' is reported whatever
 * `order.payment` contains.
 */
export const reportPurchase = (order: Partial<OrderRecord>, isPaidByCard: boolean) => {
  // The empty object keeps an order without totals from throwing, so its event is still sent.
  const {currencyCode, tax, total, discount} = order.totalPriceInfo ?? {}
  GAManager.trackEvent(eventName.ORDER_CONFIRMATION, {
    currency: currencyCode,
    tax,
    value: total,
    transaction_id: order.orderId,
    payment_type: isPaidByCard ? order.payment?.type : 'PayPal',
    items: (order.cart?.items ?? []).map(line => ({
      item_id: line.productId,
      quantity: line.quantity,
      price: line.priceInfo?.unitPrice,
      item_name: line.displayName,
      location_id: readPreferredStore()?.storeId,
      discount,
    })),
  })
}
