import {getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {useCart} from '@/components/organisms/pickupCart/useCart'
import {usePreferredStore} from '@/hooks/useStored'
import {useAppDispatch} from '@/slices/hooks'
import {setSignInTarget} from '@/slices/login'
import type {CartItemRecord, CartRecord} from '@/types/cart'
import {DELIVERY_OPTION_PICKUP} from '@/utils/constants/cart'
import RouteNames from '@/utils/routeNames'

// The server would reject a second removal, and a failed request empties the slice. Each response has new objects.
const removed = new WeakSet<CartItemRecord>()

/** Changes the lines of the given cart, or asks for the password. Both functions return whether a request was sent. */
export const useCartLines = (cart?: CartRecord) => {
  const dispatch = useAppDispatch()
  const {addToCart, removeItemFromCart} = useCart({
    ...getPickupQuery(usePreferredStore()),
    deliveryOption: DELIVERY_OPTION_PICKUP,
    checkout: true,
    cartId: cart?.cartId,
    isUpdateQuantity: true,
  })

  const askForPassword = () => dispatch(setSignInTarget(RouteNames.tabCart))

  const removeLines = async (lines: CartItemRecord[]) => {
    const remaining = lines.filter(line => !removed.has(line))
    if (remaining.length === 0) return false
    for (const line of remaining) removed.add(line)
    const isSent = await removeItemFromCart(remaining.map(({itemId}) => itemId).join(','))
    if (isSent) return true
    for (const line of remaining) removed.delete(line)
    askForPassword()
    return false
  }

  const changeQuantity: typeof addToCart = async (...item) => {
    const isSent = await addToCart(...item)
    if (!isSent) askForPassword()
    return isSent
  }

  return {addToCart: changeQuantity, removeLines}
}
