/*
 * Creates, reads and changes a cart through one shared repository. Each call takes a single
 * request object, from which the URL, the token header and, for creating and updating, a body with
 * one item are built. The only state kept between calls is a map of numbers that lets an update
 * notice a newer quantity for the same product.
 */
import {CREATE_CART_API, GET_CART_API, REMOVE_ITEMS_CART_API, UPDATE_CART_API} from '@/config/urls'
import {AppRepository, nextNumber} from '@/network/AppRepository'
import type {CartRequest, CartResponse} from '@/types/cart'

const repository = new AppRepository()

const tokenHeader = ({ecommToken}: CartRequest) => ({token: ecommToken})

const oneItem = ({productId, quantity, deliveryOption}: CartRequest) => ({
  cart: {items: [{productId, quantity, deliveryOption}]},
})

export const createCart = async (request: CartRequest) =>
  repository.postRequest<CartResponse>(CREATE_CART_API(request), oneItem(request), tokenHeader(request))

export const getCart = async (request: CartRequest) =>
  repository.getResponse<CartResponse>(GET_CART_API(request), tokenHeader(request))

/** The number of the last new quantity for each product of a cart. It replaces all earlier changes of that product. */
const lastQuantities = new Map<string, number>()

export const updateCart = async (request: CartRequest) => {
  const product = `${request.cartId} ${request.productId}`
  // Stored before the request is sent, so earlier updates of this product count as overtaken from
  // here on.
  if (request.isUpdateQuantity) lastQuantities.set(product, nextNumber())
  const lastQuantity = lastQuantities.get(product)
  // Reads the map when it is called, not now. If one update stored 4 and a later one stores 5, the
  // check of the first gives true and that of the second false.
  const isOvertaken = () => lastQuantities.get(product) !== lastQuantity
  const headers = tokenHeader(request)
  return repository.putRequest<CartResponse>(UPDATE_CART_API(request), oneItem(request), headers, isOvertaken)
}

export const removeItemCart = async (request: CartRequest) =>
  repository.deleteRequest<CartResponse>(REMOVE_ITEMS_CART_API(request), {headers: tokenHeader(request)})
