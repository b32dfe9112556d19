/*
 * Shows one shopping list with its products, price estimate, menu and banners. The sort label and
 * the open state of the price panel live here, while useShoppingListDetail supplies the products
 * and useListManagement the title, the notices and the manage drawer's state. A new sort label
 * changes the argument of the detail hook, and the products come back through it. The body is a
 * loader, the product list, or an empty or failed page, depending on loading and on the number of
 * products.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {PageLoader} from '@/components/loader/PageLoader'
import {RecentlyViewedProductCarousel} from '@/components/organisms/productCarousel/RecentlyViewedProductCarousel'
import {SuccessBanner} from '@/components/organisms/SuccessBanner'
import {KXFavoriteAddedBottomSheet} from '@/components/organisms/saveFavorite/KXFavoriteAddedBottomSheet'
import {ListManipulationManageOverlay} from '@/components/organisms/saveFavorite/ListManipulationManageOverlay'
import {ListManipulationOverlay} from '@/components/organisms/saveFavorite/ListManipulationOverlay'
import {ReloadCover} from '@/components/organisms/saveFavorite/ReloadCover'
import {useShoppingListDetail} from '@/components/organisms/saveFavorite/useShoppingListDetail'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {isAppZV, isKXApp} from '@/config/brand'
import {useOnFocus} from '@/hooks/useFocus'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {defaultShoppingListKey, showManipulationDrawerAction} from '@/slices/favorite'
import {useAppDispatch} from '@/slices/hooks'
import type {ProductRecord} from '@/types/product'
import type {ScreenProps} from '@/types/routes'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {getSortByValue, SORT_OPTION_SHOPPING_DETAIL} from '@/utils/sortOptions'
import {ListsFailure} from '../ListsFailure'
import {NoticeBand} from '../NoticeBand'
import {EmptyShoppingDetailList} from './EmptyShoppingDetailList'
import {ListProducts} from './ListProducts'
import {PriceEstimationDrawer} from './PriceEstimationDrawer'
import {useDeleteProductShoppingListDetail} from './useDeleteProductShoppingListDetail'
import {useListManagement} from './useListManagement'

export const ShoppingListDetailScreen = ({navigation, route}: ScreenProps<'ShoppingListDetail'>) => {
  // The defaults also cover a route opened without params or without a selected item: the default
  // list's key is used, with an empty name.
  const {favoriteId = defaultShoppingListKey, name = ''} = route.params?.selectedItem ?? {}
  const dispatch = useAppDispatch()
  // Holds the option's label, which the menu displays. getSortByValue turns it into the request's
  // value on each render.
  const [selectedSort, setSelectedSort] = useState(SORT_OPTION_SHOPPING_DETAIL[0])
  const [isPriceOpen, setIsPriceOpen] = useState(false)
  const {shoppingListData, record, loading, hasFailed, isWeeklyDeals} = useShoppingListDetail(
    favoriteId,
    getSortByValue(selectedSort),
    false,
  )
  // The name from the route is just the starting title. After a rename the title comes from the
  // hook's state, while the route params keep the old name.
  const {title, notice, deleteError, closeDeleteError, openManageDrawer, manageDrawer} =
    useListManagement(name)
  const {onPressDeleteProductFromList} = useDeleteProductShoppingListDetail(favoriteId)

  // Unchanged during a reload, so that the drawers don't move and the saved-to sheet doesn't flash up.
  const [hasProducts, setHasProducts] = useState(true)
  // The comparison reads as hasProducts !== (length > 0). Setting state during render makes React
  // render again before it shows the result, and the flipped flag then makes the condition false,
  // so it doesn't loop. For example, a load that ends with 0 products turns the initial true into
  // false, and the next pass leaves it alone.
  if (!loading && hasProducts !== shoppingListData.length > 0) setHasProducts(!hasProducts)
  // Both overlays get this margin. It follows hasProducts instead of the current array length, so
  // it doesn't jump while a reload is running.
  const bottomMargin = hasProducts ? 65 : 0

  // Checked on focus, because the session can end while another screen covers this one. The user
  // then returns to the first screen of the stack.
  useOnFocus(() => {
    if (!isUserAlreadyLoggedIn()) navigation.popToTop()
  })

  const closeCreateDrawer = () => dispatch(showManipulationDrawerAction(false))

  // Closes the create drawer and the price panel as well, so that the manage drawer isn't open
  // together with them.
  const onMenuPress = () => {
    closeCreateDrawer()
    openManageDrawer()
    setIsPriceOpen(false)
  }

  // The create drawer's state is in the store and the panel's is local, so opening or closing the
  // panel takes both a dispatch and a state change.
  const onPressEstimation = () => {
    closeCreateDrawer()
    setIsPriceOpen(!isPriceOpen)
  }

  // No request is sent from here. The new label reaches useShoppingListDetail as an argument on
  // the next render.
  const onApplySort = (label: string) => {
    GAManager.trackEvent(eventName.SHOPPING_DETAIL_SORT_CLICK, {event_parameter7: label})
    setSelectedSort(label)
  }

  const onProductClick = (product: ProductRecord) => {
    GAManager.trackEvent(eventName.SHOPPING_DETAIL_ITEM_CLICK, {
      event_parameter4: product.name,
      event_parameter6: String(product.id),
    })
    // Uses push, so a new detail screen is added even if the stack already holds one for another
    // product.
    navigation.push(RouteNames.productDetail, {productId: product.id, keyword: null, category: null})
  }

  // A first load without data shows the loader. A reload with 3 products keeps them on screen
  // under ReloadCover. When a load ends without products, hasFailed chooses between the failure
  // and the empty page; if products are still there after a failure, the list stays. The menu icon
  // depends on the title differing from a localized text, not on the list's id.
  return (
    <View style={styles.screen}>
      <View testID="ShoppingListDetail:Header">
        <KXCategoryHeader
          showBackIcon
          showDivider
          showKebabMenu
          showRightIcon={title !== getLocalizedString('listmanipulation.shoppingList')}
          title={title}
          onBackPress={() => navigation.goBack()}
          onRightIconPress={onMenuPress}
        />
      </View>
      {notice !== undefined && <SuccessBanner title={notice} />}
      {deleteError !== '' && <DeleteErrorBanner title={deleteError} onPressClose={closeDeleteError} />}
      {loading && shoppingListData.length === 0 && <PageLoader />}
      {shoppingListData.length > 0 && (
        <ReloadCover isLoading={loading} style={styles.fill}>
          <ListProducts
            products={shoppingListData}
            isWeeklyDeals={isWeeklyDeals}
            selectedSort={selectedSort}
            onApplySort={onApplySort}
            onProductClick={onProductClick}
            onDelete={onPressDeleteProductFromList}
          />
          <PriceEstimationDrawer
            list={record}
            showModal={isPriceOpen}
            onPressEstimation={onPressEstimation}
          />
        </ReloadCover>
      )}
      {!loading && !hasProducts && (
        <ScrollView contentContainerStyle={styles.empty} testID="ShoppingListDetail: ScrolleView">
          <View testID="ShoppingListDetail: EmptyList" />
          {hasFailed ? (
            <ListsFailure forScreen={RouteNames.shoppingListDetail} />
          ) : (
            <EmptyShoppingDetailList />
          )}
          {!isAppZV() && <RecentlyViewedProductCarousel />}
        </ScrollView>
      )}
      {isKXApp() && (
        <>
          {!hasProducts && <KXFavoriteAddedBottomSheet />}
          <ListManipulationOverlay favoriteId={favoriteId} BOTTOM_MARGIN={bottomMargin} />
          <ListManipulationManageOverlay
            isManageList
            favoriteId={favoriteId}
            BOTTOM_MARGIN={bottomMargin}
            {...manageDrawer}
          />
        </>
      )}
    </View>
  )
}

/**
 * The localized title fills in for a missing title; the description is the same for each error.
 */
const DeleteErrorBanner = ({title, onPressClose}: {title?: string; onPressClose: () => void}) => (
  <NoticeBand
    title={title ?? getLocalizedString('shoppingList.unableToDeleteTitle')}
    description={getLocalizedString('shoppingList.unableToDeleteDesc')}
    onClose={onPressClose}
  />
)

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
  fill: {flex: 1},
  empty: {paddingBottom: HD(24)},
})
