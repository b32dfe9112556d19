/*
 * Shows the rows of one category and leads from them to product lists. The category id comes from
 * a deep link or from the pressed row, and useSubCategory turns it into the category and its rows.
 * Pressing a row first clears what earlier lists left in the slices and in the screen memory, then
 * reports the click, and only then pushes the list page.
 */
import {ScrollView, View} from 'react-native'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {KXLoader} from '@/components/loader/KXLoader'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {useStackKey} from '@/components/organisms/productList/useSharedListState'
import {ServiceError} from '@/components/toasts/ServiceError'
import {isAppZV} from '@/config/brand'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {useAppDispatch} from '@/slices/hooks'
import {
  resetFilterHistory,
  resetSelectedProductFilters,
  setLastAppliedFilterUrl,
  setPlpStackLength,
} from '@/slices/productFilter'
import {resetSortHistory} from '@/slices/searchPlp'
import type {CategoryRow, ScreenProps} from '@/types/routes'
import {eventName, screenName} from '@/utils/analyticsNames'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'
import {GAManager} from '@/utils/GAManager'
import {reorderCategoryId} from '@/utils/products'
import RouteNames from '@/utils/routeNames'
import {removeFilterSelectionForScreen, removeSortSelectionForScreen} from '@/utils/screenMemory'
import {CategoryRows} from './CategoryRows'
import {getLinkedId} from './linkedId'
import {pageStyles} from './pageStyles'
import {TrendingCoupons} from './TrendingCoupons'
import {useSubCategory} from './useSubCategory'

/**
 * Kept outside the component so the hook gets the same object on every render; one built inside
 * would look changed each time to anything that depends on it.
 */
const bottomBanner = {
  placement: BANNER_PLACEMENT.CATEGORY,
  bannerSlotIds: [{slotId: BANNER_TYPE.CATEGORY_HERO_BANNER, maxNumberOfAds: 1}],
}

export function SubCategoryScreen({navigation, route}: ScreenProps<'SubCategory'>) {
  const dispatch = useAppDispatch()
  const stackKey = useStackKey()
  const linkedId = getLinkedId(route.params?.params)
  // A linked id wins over the row's and is first passed through reorderCategoryId. In the deep
  // link test, 'toys-kx?utm=1' is cut to 'toys-kx', and the row opened from this page has the id
  // 'kx-toys'.
  const {category, rows, isLoading, error, isUnanswered, load} = useSubCategory(
    linkedId ? reorderCategoryId(linkedId) : route.params?.rowItem?.id,
  )
  const {bannerAds, handleBannerAdImpression} = useBannerAds(bottomBanner)
  useOnFocus(() => reportScreen(screenName.SUB_CATEGORY))

  // Clears only the selected filters; the filter and sort histories stay as they are.
  const openSearch = () => {
    dispatch(resetSelectedProductFilters())
    navigation.navigate(RouteNames.searchProductListing)
  }

  // Opens the first list page of a stack, so all remembered filters and sort orders are reset.
  const openList = (rowItem: CategoryRow) => {
    // A second quick tap arrives after the first has moved focus to the list. Returning here
    // avoids a duplicate page and a second click event.
    if (!navigation.isFocused()) return
    // The resets come before the push so that the new page doesn't start with an earlier list's
    // selection. The length is 1 because the page about to open is the first list of its stack.
    dispatch(resetSelectedProductFilters())
    dispatch(resetFilterHistory())
    dispatch(setPlpStackLength(1))
    dispatch(setLastAppliedFilterUrl(''))
    dispatch(resetSortHistory())
    // The selections remembered under this stack's key are separate from the dispatched state
    // above, so they have to be removed as well.
    removeSortSelectionForScreen(stackKey)
    removeFilterSelectionForScreen(stackKey)
    GAManager.trackEvent(eventName.SUB_CATEGORY_CLICK, {event_parameter4: rowItem.name})
    sendEventToEpsilon(EpsilonEvents.Category, {department: category?.name, category: rowItem.name})
    // Unlike navigate, push adds a new page even when the stack already holds a product list.
    navigation.push(RouteNames.productList, {
      rowItem,
      parentDimensionId: category?.dimensionId,
      parentCategoryName: category?.name,
      isGlobalSearch: false,
    })
  }

  // An error replaces the whole scroll area, and only a numeric one is passed on as a status code.
  // Otherwise the parts show independently: rows can stand beside the loader, while the coupons
  // wait for loading to end.
  return (
    <View style={pageStyles.screen}>
      <KXCategoryHeader
        testID="SubCategory:Header"
        title={route.params?.title ?? category?.name}
        showBackIcon
        showRightIcon
        showDivider
        onBackPress={() => navigation.goBack()}
        onRightIconPress={openSearch}
      />
      {error ? (
        <ServiceError forScreen="SubCategory" statusCode={typeof error === 'number' ? error : undefined} />
      ) : (
        <ScrollView contentContainerStyle={pageStyles.content}>
          {isLoading && <KXLoader style={pageStyles.loader} />}
          {isUnanswered && <LoadFailure onRetry={load} />}
          <CategoryRows rows={rows} hasImages={!isAppZV()} onPress={openList} />
          {!isLoading && <TrendingCoupons />}
          <BannerAds
            adData={bannerAds?.[0]?.banners?.[0]}
            type={BANNER_TYPE.THIN_BANNER}
            handleBannerAdImpression={handleBannerAdImpression}
          />
        </ScrollView>
      )}
    </View>
  )
}
