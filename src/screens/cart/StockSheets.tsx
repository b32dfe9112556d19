import {useState} from 'react'
import {getMissingItems} from '@/components/organisms/pickupCart/cartRecord'
import {KXOutOfStockBottomSheet} from '@/components/organisms/pickupCart/KXOutOfStockBottomSheet'
import {useNavigation} from '@/hooks/useNavigation'
import {usePreferredStore} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {CartRecord} from '@/types/cart'
import RouteNames from '@/utils/routeNames'
import {getStoreStatus} from '@/utils/stores'
import {useCartLines} from './useCartLines'

/**
 * Open as long as the pickup store can't supply the cart. Each button changes the cart or leaves the screen. If the
 * shopper must sign in to change it, the sheet closes until the cart has been loaded again.
 */
export function StockSheets({cart}: {cart?: CartRecord}) {
  const navigation = useNavigation()
  const currentStore = usePreferredStore() ?? undefined
  const {removeLines} = useCartLines(cart)
  const [unchangedCart, setUnchangedCart] = useState<CartRecord>()
  const missing = getMissingItems(cart, currentStore)
  const lacksPickup = getStoreStatus(currentStore)
  const isOpen = missing.length > 0 && cart !== unchangedCart

  const removeMissing = async () => {
    if (!(await removeLines(missing))) setUnchangedCart(cart)
  }

  return (
    <>
      <KXOutOfStockBottomSheet
        isModalOpen={!lacksPickup && isOpen}
        status={getLocalizedString('bottomSheet.outOfStock')}
        description={getLocalizedString('bottomSheet.outOfStockDescription')}
        data={missing}
        removeItemFromCart={removeMissing}
      />
      <KXOutOfStockBottomSheet
        isModalOpen={lacksPickup && isOpen}
        status={getLocalizedString('bottomSheet.productsNotAvailable')}
        description={getLocalizedString('bottomSheet.productNotAvailableDescription')}
        data={missing}
        removeItemFromCart={removeMissing}
        onCheckNearByStorePress={() =>
          navigation.navigate(RouteNames.chooseAStore, {isCartScreen: true, currentStore})
        }
      />
    </>
  )
}
