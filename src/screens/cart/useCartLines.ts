import {getPickupQuery} from '@/components/organisms/pickupCart/cartRecord'
import {useCart} from '@/components/organisms/pickupCart/useCart'
import {usePreferredStore} from '@/hooks/useStored'
import type {CartItemRecord, CartRecord} from '@/types/cart'
import {DELIVERY_OPTION_PICKUP} from '@/utils/constants/cart'

// A second removal would be refused, and a refusal empties the cart. The next answer brings new records.
const removed = new WeakSet<CartItemRecord>()

/** Changes the lines of the cart that shows. Both functions tell whether they have asked the service. */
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
