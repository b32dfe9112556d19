/*
 * Converts the answers to cart calls into a cart whose items have a quantity, with the items that
 * are short in stock also collected in a list of their own. Success and conflict both lead through
 * `readCart`; they differ in where the cart lies in the answer.
 */
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {CartRecord, CartResponse} from '@/types/cart'
import {entriesWith, isSuccess, type ListResult, normalizeListResponse} from './result'

/** An empty list for an empty cart and after an error response. Undefined if no cart is loaded. */
export type CartData = CartRecord | never[] | undefined

const withOutOfStockItems = (cart?: CartRecord) => {
  // Limited stock counts too. The items found here also stay in `items`.
  const outOfStockItems = cart?.items?.filter(({inventory}) =>
    ['OUT_OF_STOCK', 'LIMITED_STOCK'].includes(inventory?.bopisStockStatus ?? ''),
  )
  return cart && outOfStockItems?.length ? {...cart, outOfStockItems} : cart
}

const readCart = (cart?: CartRecord) => {
  // An undefined cart stays undefined, which callers can tell from the empty list.
  if (!cart?.items) return cart
  const items = entriesWith(cart.items, 'productId').map(item => ({...item, quantity: item.quantity ?? 0}))
  return withOutOfStockItems({...cart, items})
}

/**
 * Wider than `isSuccess`: no content and a conflict also count as answers about the cart.
 */
export const isCartAnswer = (answer: ApiCallResult) =>
  isSuccess(answer) ||
  answer?.status === STATUS_CODE.SUCCESS_NO_CONTENT ||
  answer?.status === STATUS_CODE.ALREADY_EXIST

export const normalizeCartResponse = (answer: ApiCallResult<CartResponse>): ListResult<CartData> => {
  // A conflict response contains the current cart.
  if (answer?.status === STATUS_CODE.ALREADY_EXIST) {
    return {responseData: readCart(answer.response?.data?.cart), errorMessage: ''}
  }
  return normalizeListResponse<CartResponse, CartData>(answer, ({cart}) => readCart(cart), [])
}
