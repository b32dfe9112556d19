/*
 * Draws the pickup box of the product page. With a store, `AtStore` asks `getPickupOffer` what
 * applies and turns the answer into a stock line, a counter, a notice and a button for nearby
 * stores; without one, `NoStore` leads to the store finder. The counter's state comes from
 * outside, while the box itself remembers only the store picked last in the chooser.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {KXBopisInStock} from '@/components/organisms/pickupCart/KXBopisInStock'
import {useRestoredStore} from '@/components/organisms/storeHeader/useRestoredStore'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isEcommerceEnabled} from '@/config/switches'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {ProductDetailRecord} from '@/types/product'
import type {StoreRecord} from '@/types/store'
import {buttonName} from '@/utils/analyticsNames'
import {PRODUCT_COUNTER_MAX_COUNT} from '@/utils/constants/cart'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {ProductCounterAddToCart} from '../addToCart/ProductCounterAddToCart'
import type {CounterState} from '../addToCart/useAddToCart'
import {KXProductStockStatus} from './KXProductStockStatus'
import {getPickupOffer, getStatusType} from './pickupRules'
import {StatusBannerComponent} from './StatusBannerComponent'

type Props = {data: ProductDetailRecord; counter: CounterState}

/** Whether and how the product can be picked up at the shopper's store. */
export function BopisFulfilmentContainer(props: Props) {
  const store = useRestoredStore()
  // Two components rather than one, so that the hooks and rules in `AtStore` can count on a store.
  return <View style={styles.box}>{store ? <AtStore {...props} store={store} /> : <NoStore />}</View>
}

/**
 * Stays mounted when one store replaces another, as it has no key. `chosenStore` depends on that,
 * because it is set for a store that the page is about to show.
 */
function AtStore({data, counter, store}: Props & {store: StoreRecord}) {
  const navigation = useNavigation()
  // Turns the stored value into the plain boolean that `getPickupOffer` takes.
  const canOrder = Boolean(useStored(isEcommerceEnabled))
  // The store chooser returns the stock at the new store before the product has reloaded.
  const [chosenStore, updateStore] = useState<StoreRecord>()
  // False as well when the product has no inventory.
  const isReloaded = data.inventory?.storeId === store.storeId
  // Used only until the product's own inventory is for this store, and only if the choice was this
  // store. If the inventory is for store 12 and the shopper picks 40, the chooser's status shows
  // until the inventory's `storeId` is 40. After that the product's data wins.
  const chosenStock =
    !isReloaded && chosenStore?.storeId === store.storeId ? chosenStore?.stockStatus : undefined
  // These all come from the product's data. The chooser's status replaces just the text of the
  // stock line.
  const {status, showsPickupInfo, notice, canAdd, offersNearbyStores} = getPickupOffer(data, store, canOrder)

  const checkNearbyStores = () => {
    // Reports the store that the shopper is leaving, not the one picked afterwards.
    GAManager.trackButtonClick(`${buttonName.CHECK_NEAR_BY_STORES}-${store.storeId}`)
    // `updateStore` goes along so that the chooser can hand its result back to this box.
    // `KXBopisInStock` gets the same setter, so both ways of changing the store end up in
    // `chosenStore`.
    navigation.navigate(RouteNames.chooseAStore, {
      productId: data.id,
      currentStore: store,
      isCartScreen: false,
      updateStore,
    })
  }

  // The counter and a notice never appear together, since `canAdd` needs an open store with the
  // product in stock and offered for pickup, and `getNotice` returns nothing then. The banner
  // about the maximum needs `canAdd` too, so it shows only with the counter. Low stock gets the
  // warning colours, and the other notices get the error colours.
  return (
    <>
      <View style={styles.heading}>
        <KXBopisInStock
          storeData={store}
          headerLabel={getLocalizedString(
            canOrder ? 'bopisInStorePickup.inStorePickupLabel' : 'bopisInStorePickup.inStore',
          )}
          showPickupInfo={showsPickupInfo}
          productID={data.id}
          isCartScreen={false}
          updateStore={updateStore}
        />
        {store.address?.address1 ? (
          <KXProductStockStatus stockStatus={chosenStock ? getStatusType(chosenStock) : status} />
        ) : null}
      </View>
      {canAdd && counter.count === PRODUCT_COUNTER_MAX_COUNT && (
        <StatusBannerComponent description={getLocalizedString('bopisInStorePickup.maxItemPerOrder')} />
      )}
      {canAdd && <ProductCounterAddToCart {...counter} />}
      {notice && (
        <StatusBannerComponent
          description={getLocalizedString(`bopisInStorePickup.${notice}`)}
          errorType={notice !== 'stockInLowAvailabilityBopis'}
        />
      )}
      {offersNearbyStores && (
        <KXButton
          type="emphasisSubtle"
          size="small"
          title={getLocalizedString('bopisInStorePickup.checkNearByStore')}
          onPress={checkNearbyStores}
          testID="BopisFulfilmentContainer:CheckNearbyStores"
        />
      )}
    </>
  )
}

/**
 * Needs nothing from the product, so it takes no props.
 */
function NoStore() {
  const navigation = useNavigation()
  const heading = getLocalizedString('bopisInStorePickup.noStoreSelected')
  const title = getLocalizedString('noStoreSelectedBannerHomeScreen.linkText')
  // The tracked name is the button's localized title, so it changes with the language.
  const selectStore = () => {
    GAManager.trackButtonClick(title)
    navigation.push(RouteNames.storeFinder)
  }
  return (
    <>
      <Text accessibilityLabel={heading} style={KXStyle.preset07_bold} testID="inStorePickupTestId">
        {heading}
      </Text>
      <KXButton
        type="emphasisBrand"
        size="small"
        title={title}
        onPress={selectStore}
        testID="BopisFulfilmentContainer:SelectAStore"
      />
    </>
  )
}

/**
 * An error banner adds HD(4) of its own below this gap of HD(12), so adjust the two together.
 */
const styles = StyleSheet.create({
  box: {gap: HD(12), paddingVertical: HD(16), paddingHorizontal: WD(20)},
  heading: {gap: HD(4)},
})
