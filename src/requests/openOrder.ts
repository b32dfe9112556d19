import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {CartData} from '@/normalize/cart'
import {REMOVE_ITEM_CART_ACTION} from './actions'

type OpenOrder = {
  cartId?: string
  sentAt: number
  /** The run of the app that still waits for the response. It tells the outcome itself. */
  awaitedBy?: number
  isFound?: boolean
}

const run = Date.now()
const DAY = 24 * 60 * 60_000

/**
 * The last order whose outcome is unknown. If its cart no longer exists, the order was placed. It is stored, because the
 * shopper may restart the app on a slow connection, and removed by a logout. After a day it no longer counts, because by
 * then the cart may have been emptied on the web site. An order found before that is still told.
 */
const readOpenOrder = () => {
  const order = LocalStorage.getItem<OpenOrder>(StorageKeys.OPEN_ORDER)
  return order && (order.isFound || Date.now() - order.sentAt < DAY) ? order : null
}
const saveOpenOrder = (order?: OpenOrder) => LocalStorage.saveItem(StorageKeys.OPEN_ORDER, order)

/** Called before an order is sent. */
export const awaitOrder = (cartId?: string) => saveOpenOrder({cartId, sentAt: Date.now(), awaitedBy: run})

export const keepOrderOpen = (cartId?: string) => saveOpenOrder({cartId, sentAt: Date.now()})

/** False once its cart is known to be gone. */
export const isOrderOpen = (cartId?: string) => {
  const order = readOpenOrder()
  return order !== null && order.cartId === cartId && !order.isFound
}

export const closeOrder = () => saveOpenOrder()

/** Called with each cart that the server returns, and with the type of the request. */
export const compareWithOrder = (type: string, cart: CartData) => {
  const order = readOpenOrder()
  if (!order || order.isFound || order.awaitedBy === run || !cart) return
  // The server rejects removals from an ordered cart, so this one was emptied by the shopper.
  if (type === REMOVE_ITEM_CART_ACTION.type) closeOrder()
  else if (Array.isArray(cart) || cart.cartId !== order.cartId) saveOpenOrder({...order, isFound: true})
}

/** Whether the open order turned out to be placed. True only once: the caller must tell the shopper. */
export const takeFoundOrder = () => {
  const isFound = readOpenOrder()?.isFound === true
  if (isFound) closeOrder()
  return isFound
}
