import {getSessionNumber} from '@/localStorage/session'
import type {CartData} from '@/normalize/cart'
import {REMOVE_ITEM_CART_ACTION} from './actions'

type OpenOrder = {cartId?: string; session: number; isFound: boolean}

/** The last order whose outcome is unknown. If its cart no longer exists, the order was placed. */
let openOrder: OpenOrder | undefined

export const keepOrderOpen = (cartId?: string) => {
  openOrder = {cartId, session: getSessionNumber(), isFound: false}
}

/** False once its cart is known to be gone. */
export const isOrderOpen = (cartId?: string) =>
  openOrder?.session === getSessionNumber() && openOrder.cartId === cartId && !openOrder.isFound

export const closeOrder = () => {
  openOrder = undefined
}

/** Called with each cart that the server returns, and with the type of the request. */
export const compareWithOrder = (type: string, cart: CartData) => {
  if (!openOrder || openOrder.isFound || !cart) return
  // The server rejects removals from an ordered cart, so this one was emptied by the shopper.
  if (type === REMOVE_ITEM_CART_ACTION.type) closeOrder()
  else openOrder.isFound = Array.isArray(cart) || cart.cartId !== openOrder.cartId
}

/** Whether the open order turned out to be placed. True only once: the caller must tell the shopper. */
export const takeFoundOrder = () => {
  const isFound = openOrder?.isFound === true && openOrder.session === getSessionNumber()
  if (isFound) closeOrder()
  return isFound
}
