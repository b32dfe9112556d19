import {View} from 'react-native'
import {RowBoundary} from '../../components/layout/RowBoundary'
import {SwipeToDeleteRow} from '../../components/lists/SwipeToDeleteRow'
import {ThinLine} from '../../components/organisms/orderBlocks/dividers'
import {describeCartLine} from '../../components/organisms/pickupCart/cartEvents'
import {useNavigation} from '../../hooks/useNavigation'
import {getLocalizedString} from '../../localization/localization'
import type {CartItemRecord, CartRecord} from '../../types/cart'
import {eventName} from '../../utils/analyticsNames'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'
import {CartItem} from './CartItem'
import {useCartLines} from './useCartLines'

const reportRemoval = (item: CartItemRecord) =>
  GAManager.cartTagging(eventName.REMOVE_CART_ITEM, describeCartLine(item, item.quantity))

/** The lines of the cart. */
export function CartProduct({cartData}: {cartData: CartRecord}) {
  const navigation = useNavigation()
  const {addToCart, removeLines} = useCartLines(cartData)

  const remove = (item: CartItemRecord) => {
    if (removeLines([item])) reportRemoval(item)
  }

  return (
    <View testID="CartProduct:List">
      {cartData.items?.map((item, index) => (
        <RowBoundary key={item.itemId} item={item}>
          {index > 0 && <ThinLine />}
          <SwipeToDeleteRow
            id={item.itemId}
            onDelete={() => remove(item)}
            deleteLabel={getLocalizedString('accessibilityLabel.swipeLeftToDelete')}
            deleteHint={getLocalizedString('cart.swipeToDelete')}
            deleteTestID={`CartProduct:SwipeDelete-${item.itemId}`}
            testID={`CartProduct:Row-${item.itemId}`}
          >
            <CartItem
              item={item}
              handleDeleteItem={() => remove(item)}
              addToCart={addToCart}
              navigateToPDP={productId => navigation.navigate(RouteNames.productDetail, {productId})}
            />
          </SwipeToDeleteRow>
        </RowBoundary>
      ))}
    </View>
  )
}
