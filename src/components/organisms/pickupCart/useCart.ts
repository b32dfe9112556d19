import {isEcommerceEnabled} from '@/config/switches'
import {getSessionNumber} from '@/localStorage/session'
import {
  CREATE_CART_ACTION,
  GET_CART_ACTION,
  REMOVE_ITEM_CART_ACTION,
  UPDATE_CART_ACTION,
} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {CartRequest} from '@/types/cart'
import {readUserCredentials} from '@/utils/userStorage'

export type CartOptions = Omit<CartRequest, 'ecommToken' | 'itemId'>

/** Undefined without a stored token, or if the shopper has logged out in the meantime. */
export const readEcommToken = async () => {
  const session = getSessionNumber()
  const {ecommToken} = await readUserCredentials()
  return getSessionNumber() === session ? ecommToken : undefined
}

/** Updates the cart if it has an id, otherwise creates one. */
export const getAddAction = (request: CartRequest) =>
  request.cartId ? UPDATE_CART_ACTION(request) : CREATE_CART_ACTION(request)

/** The responses go to the cart slice. All functions return whether a request was sent. */
export const useCart = (options: CartOptions = {}) => {
  const dispatch = useAppDispatch()
  const {productId = '', quantity, deliveryOption, checkout, isUpdateQuantity} = options
  const place = {storeId: options.storeId ?? '', zipCode: options.zipCode ?? '', cartId: options.cartId ?? ''}

  const addToCart = async (givenQuantity?: number | null, givenProductId?: string | null) => {
    const ecommToken = await readEcommToken()
    if (!ecommToken) return false
    const item = {productId: givenProductId ?? productId, quantity: givenQuantity ?? quantity, deliveryOption}
    dispatch(getAddAction({ecommToken, ...item, checkout, ...place, isUpdateQuantity}))
    return true
  }

  const getCartDetail = async () => {
    const ecommToken = await readEcommToken()
    if (!ecommToken || !isEcommerceEnabled()) return false
    dispatch(GET_CART_ACTION({ecommToken, checkout, ...place}))
    return true
  }

  /** The id of one cart item, or several ids joined by commas. */
  const removeItemFromCart = async (itemId: string) => {
    const ecommToken = await readEcommToken()
    if (!ecommToken) return false
    dispatch(REMOVE_ITEM_CART_ACTION({ecommToken, ...place, itemId}))
    return true
  }

  return {addToCart, getCartDetail, removeItemFromCart}
}
