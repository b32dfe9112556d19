/*
 * Lists the cart items as rows that can be swiped away, edited and opened, and reports removals.
 * useCartLines supplies the functions that change the cart, and CartLine wraps them so that each
 * change first marks its item in awaited. The memo comparison reads that mark, so a touched line
 * renders again with the next response while equal, untouched lines are skipped.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {SwipeToDeleteRow} from '@/components/lists/SwipeToDeleteRow'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import type {CartItemRecord, CartRecord} from '@/types/cart'
import {eventName} from '@/utils/analyticsNames'
import {describeCartLine} from '@/utils/cartEvents'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {CartItem} from './CartItem'
import {useCartLines} from './useCartLines'

const reportRemoval = (item: CartItemRecord) =>
  GAManager.cartTagging(eventName.REMOVE_CART_ITEM, describeCartLine(item, item.quantity))

type CartLineProps = {item: CartItemRecord; isFirst: boolean} & ReturnType<typeof useCartLines>

/** Items with a change under way. They must re-render after the next response, even if it contains an equal item. */
const awaited = new WeakSet<CartItemRecord>()

function CartLine({item, isFirst, addToCart, removeLines}: CartLineProps) {
  const navigation = useNavigation()

  // The removal is reported only when removeLines resolves to a truthy value, with the quantity
  // from the item as it was before.
  const remove = async () => {
    awaited.add(item)
    if (await removeLines([item])) reportRemoval(item)
  }

  // If 5 is chosen for a line of 2 and the response says 2 again, both items have the same JSON.
  // Without the mark the memo would skip the render, and CartItem would go on showing 5.
  const changeQuantity = (quantity: number, productId: string) => {
    awaited.add(item)
    return addToCart(quantity, productId)
  }

  return (
    <RowBoundary item={item}>
      {!isFirst && <ThinLine />}
      <SwipeToDeleteRow
        id={item.itemId}
        onDelete={remove}
        deleteLabel={getLocalizedString('accessibilityLabel.swipeLeftToDelete')}
        deleteHint={getLocalizedString('cart.swipeToDelete')}
        deleteTestID={`CartProduct:SwipeDelete-${item.itemId}`}
        testID={`CartProduct:Row-${item.itemId}`}
      >
        <CartItem
          item={item}
          handleDeleteItem={remove}
          addToCart={changeQuantity}
          navigateToPDP={productId => navigation.navigate(RouteNames.productDetail, {productId})}
        />
      </SwipeToDeleteRow>
    </RowBoundary>
  )
}

// Each response replaces all items, so only the lines whose content has changed re-render.
const SteadyCartLine = memo(
  CartLine,
  ({item: shown, ...before}, {item, ...now}) =>
    shallowEqual(before, now) && !awaited.has(shown) && JSON.stringify(shown) === JSON.stringify(item),
)

/** The lines of the cart. */
export function CartProduct({cartData}: {cartData: CartRecord}) {
  // These values go to every line and are compared by shallowEqual, so a function created anew on
  // each render would make all lines render again.
  const changes = useCartLines(cartData)
  return (
    <View testID="CartProduct:List">
      {cartData.items?.map((item, index) => (
        <SteadyCartLine key={item.itemId} item={item} isFirst={index === 0} {...changes} />
      ))}
    </View>
  )
}
