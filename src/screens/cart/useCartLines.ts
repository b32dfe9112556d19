import {getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {useCart} from '@/components/organisms/pickupCart/useCart'
import {usePreferredStore} from '@/hooks/useStored'
import type {CartItemRecord, CartRecord} from '@/types/cart'
import {DELIVERY_OPTION_PICKUP} from '@/utils/constants/cart'

// The server would reject a second removal, and a failed request empties the slice. Each response has new objects.
const removed = new WeakSet<CartItemRecord>()

/** Changes the lines of the given cart. Both functions return whether a request was sent. */
export const useCartLines = (cart?: CartRecord) => {
  const {addToCart, removeItemFromCart} = useCart({
    ...getPickupQuery(usePreferredStore()),
    deliveryOption: DELIVERY_OPTION_PICKUP,
    checkout: true,
    cartId: cart?.cartId,
    isUpdateQuantity: true,
  })

  const removeLines = (lines: CartItemRecord[]) => {
    const remaining = lines.filter(line => !removed.has(line))
    if (remaining.length === 0) return false
    for (const line of remaining) removed.add(line)
    removeItemFromCart(remaining.map(({itemId}) => itemId).join(','))
    return true
  }

  return {addToCart, removeLines}
}
