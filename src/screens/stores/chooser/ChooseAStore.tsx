/*
 * Lays out the store chooser from the values and handlers of its hook and keeps no state of its
 * own. The search header stays mounted while the area below it switches between loader, empty page
 * and list, so typed text survives a search. Choosing a store in a tile goes to the hook, and when
 * that answers with short items the bottom sheet opens for the shopper's decision.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {RecycledList} from '@/components/lists/RecycledList'
import {KXLoader} from '@/components/loader/KXLoader'
import {KXOutOfStockBottomSheet} from '@/components/organisms/pickupCart/KXOutOfStockBottomSheet'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {SearchStoreHeader} from './SearchStoreHeader'
import {StoreListTile} from './StoreListTile'
import type {useChooseAStore} from './useChooseAStore'

type ChooseAStoreProps = ReturnType<typeof useChooseAStore>

/**
 * The sheet is open as long as shortItems is defined, so even an empty array would open it; the
 * hook closes it by going back to undefined.
 */
export function ChooseAStore(chooser: ChooseAStoreProps) {
  return (
    <View style={styles.page}>
      <KXAppHeader
        showBackIcon
        onBackPress={chooser.onBackPress}
        showTitle
        title={getLocalizedString('store.storeScreenHeading')}
        showDivider
      />
      <SearchStoreHeader
        filters={chooser.filters}
        onChange={chooser.changeFilters}
        isCartScreen={chooser.isCartScreen}
      />
      <Stores {...chooser} />
      <KXOutOfStockBottomSheet
        isModalOpen={chooser.shortItems !== undefined}
        status={getLocalizedString('bottomSheet.changeStore')}
        description={getLocalizedString('bottomSheet.changeStoreDescription')}
        data={chooser.shortItems}
        updateStoreRemoveItem={chooser.updateStoreRemoveItem}
        returnToPrevStore={chooser.returnToPrevStore}
      />
    </View>
  )
}

function Stores({
  stores,
  isSearching,
  isMakeMyStoreLoading,
  isCartScreen,
  onShopFromThisStorePress,
}: ChooseAStoreProps) {
  // The loader also replaces the list while a choice is being saved, which keeps a second store
  // from being pressed meanwhile.
  if (isSearching || isMakeMyStoreLoading) return <KXLoader style={styles.loader} />
  // Only a missing list leads to the empty page. An empty array is truthy and would render a list
  // without rows.
  if (!stores) {
    return (
      <EmptyPage
        drawing={<Icons.NoStoreIcon />}
        title={getLocalizedString('store.noStoreFound')}
        titleTestID="StoreListNotFoundTestID:TestID"
      />
    )
  }
  // Rows are identified by storeId, so it has to be unique within the list. With "handled", a tap
  // on a tile's button works at once while the keyboard is still open.
  return (
    <RecycledList
      data={stores}
      getId={store => store.storeId}
      keyboardShouldPersistTaps="handled"
      renderItem={({item}) => (
        <RowBoundary item={item}>
          <StoreListTile
            item={item}
            isCartScreen={isCartScreen}
            onShopFromThisStorePress={onShopFromThisStorePress}
          />
        </RowBoundary>
      )}
    />
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  loader: {alignItems: 'center', marginTop: HD(100)},
})
