import {getSessionNumber} from '../localStorage/session'
import type {CartData} from '../normalize/cart'
import {REMOVE_ITEM_CART_ACTION} from './actions'

type OpenOrder = {cartId?: string; session: number; isFound: boolean}

/** The last order that was neither confirmed nor surely refused. Its cart tells: one that became an order is gone. */
let openOrder: OpenOrder | undefined

export const keepOrderOpen = (cartId?: string) => {
  openOrder = {cartId, session: getSessionNumber(), isFound: false}
}

/** No longer once its cart is known to be gone. */
export const isOrderOpen = (cartId?: string) =>
  openOrder?.session === getSessionNumber() && openOrder.cartId === cartId && !openOrder.isFound

export const closeOrder = () => {
  openOrder = undefined
}

/** Sees each cart that the service has told, with the type of the request that brought it. */
export const compareWithOrder = (type: string, cart: CartData) => {
  if (!openOrder || openOrder.isFound || !cart) return
  // The service removes nothing from a cart that was ordered: this one was emptied by the shopper.
  if (type === REMOVE_ITEM_CART_ACTION.type) closeOrder()
  else openOrder.isFound = Array.isArray(cart) || cart.cartId !== openOrder.cartId
}

/** True once, when the cart of the open order is gone: who asks tells the shopper. */
export const takeFoundOrder = () => {
  const isFound = openOrder?.isFound === true && openOrder.session === getSessionNumber()
  if (isFound) closeOrder()
  return isFound
}
