/*
 * Draws the favourites page and joins the stored list, the product data and the removal state. The
 * stored favourites feed two hooks: one requests their product data in the chosen order, the other
 * selects among them and writes the shortened list back. A swipe or the remove button only asks;
 * the list changes once the question is confirmed. With no favourites stored, NoFavorites takes
 * the place of the bar, the count and the rows.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {KXAlert} from '@/components/alerts/KXAlert'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {RecycledList} from '@/components/lists/RecycledList'
import {SwipeToDeleteRow} from '@/components/lists/SwipeToDeleteRow'
import {PageLoader} from '@/components/loader/PageLoader'
import {FailureNotice} from '@/components/organisms/productList/FailureNotice'
import {Core, readColor} from '@/components/tokens/colors'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import type {ProductRecord} from '@/types/product'
import {eventName} from '@/utils/analyticsNames'
import {customerTags} from '@/utils/customerTags'
import {getMyFavouriteList} from '@/utils/deviceFavorites'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {CountAndSort} from '../CountAndSort'
import {DeleteAlert} from './DeleteAlert'
import {itemCountText} from './itemCountText'
import {KXNoInternetAlert} from './KXNoInternetAlert'
import {MyFavoritesTile} from './MyFavoritesTile'
import {NoFavorites} from './NoFavorites'
import {SelectionBar} from './SelectionBar'
import {useFavoriteProducts} from './useFavoriteProducts'
import {useFavoriteRemoval} from './useFavoriteRemoval'

export function MyFavorites() {
  const navigation = useNavigation()
  const favorites = useStored(getMyFavouriteList)
  const sortOptions = getLocalizedString('myFavorites.sortOptions')
  const [selectedSort, setSelectedSort] = useState(sortOptions[0])
  // The option at index 0 stands for the stored order, and any other choice asks for the reversed
  // one. The state holds the text of the option, so it has to be compared with an entry of the
  // same array.
  const {products, isLoading, hasFailed} = useFavoriteProducts(favorites, selectedSort !== sortOptions[0])
  // Works on the stored list and not on the loaded products. Select all therefore also covers a
  // favourite for which no product came back, and a removal never drops such a favourite from
  // storage by accident.
  const removal = useFavoriteRemoval(favorites)

  const openProduct = ({id, name}: ProductRecord) => {
    tagManager.trackEvent('add_to_favorites', customerTags(readProfile()))
    GAManager.trackEvent(eventName.LIST_PRODUCT_CLICK, {event_parameter4: name, event_parameter5: String(id)})
    navigation.navigate(RouteNames.productDetail, {productId: id})
  }

  // A swipe passes its id to ask, so the question is about that product alone and the ticks of the
  // others are left as they are. Each tile gets the whole selection and looks up its own id in it.
  const renderItem = ({item}: {item: ProductRecord}) => (
    <RowBoundary item={item}>
      <SwipeToDeleteRow
        id={item.id}
        deleteLabel="Swipe row to delete Product"
        deleteTestID={`MyFavorite:SwipeDelete${item.id}`}
        onDelete={() => removal.ask(item.id)}
      >
        <MyFavoritesTile
          item={item}
          selectedIds={removal.selectedIds}
          onPress={() => openProduct(item)}
          handleCheckboxPress={removal.toggle}
        />
      </SwipeToDeleteRow>
    </RowBoundary>
  )

  // The removal alert stands outside the choice between empty and filled list, because undo must
  // stay in reach after the last favourite is gone. The bar calls ask through an arrow function
  // without an argument: a press event passed on would be taken for a swiped id. The count comes
  // from the stored list, so with 3 favourites and 2 products returned it still says 3. The
  // failure notice waits until loading has ended, and both the cancel and the cross button drop
  // the question unchanged.
  return (
    <View style={styles.screen}>
      <View testID="MyFavorite:Header">
        <KXCategoryHeader
          showBackIcon
          showDivider
          title={getLocalizedString('myFavorites.myList')}
          onBackPress={() => navigation.goBack()}
        />
      </View>
      {removal.removedCount !== undefined && (
        <DeleteAlert count={removal.removedCount} onUndoPress={removal.undo} onTimeUp={removal.hideToast} />
      )}
      <KXNoInternetAlert />
      {favorites.length === 0 ? (
        <NoFavorites />
      ) : (
        <>
          <SelectionBar
            canRemove={removal.selectedIds.length > 0}
            isAllSelected={removal.isAllSelected}
            onRemovePress={() => removal.ask()}
            onSelectAllPress={removal.toggleAll}
          />
          <CountAndSort
            isFavoriteSort
            count={itemCountText(favorites.length)}
            countLabel={`${favorites.length}${getLocalizedString('myFavorites.items')}`}
            sortOptions={sortOptions}
            selectedSort={selectedSort}
            onApplySort={setSelectedSort}
            testIDs={{
              count: 'MyFavorites:ItemCount',
              sort: 'MyFavorites:SortClick',
              selectedSort: 'MyFavorites:SelectedSort',
            }}
          />
          {hasFailed && !isLoading && <FailureNotice />}
          {isLoading ? <PageLoader /> : <RecycledList data={products} renderItem={renderItem} />}
        </>
      )}
      {removal.isAsking && (
        <KXAlert
          title={getLocalizedString('locationSkipAlert.title')}
          subtitle={getLocalizedString('myFavorites.deleteSubTitle')}
          okBtnTitle={getLocalizedString('myFavorites.removeCta')}
          cancelBtnTitle={getLocalizedString('myFavorites.cancel')}
          okBtnClick={removal.confirm}
          cancelBtnClick={removal.cancel}
          crossBtnClick={removal.cancel}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
})
