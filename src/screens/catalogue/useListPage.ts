/*
 * Ties a list page's life to its stack. Gaining focus reports the screen, opening a product
 * records the click and the current sort and filters before navigating, and removal from the stack
 * undoes the search state. The stored PLPToPDP flag links the last two: it is true once a product
 * was opened from here and false once the page has closed.
 */
import {useEffect, useEffectEvent} from 'react'
import {getBannerAdPayload} from '@/components/organisms/bannerAds/adExchange'
import {useProducts} from '@/components/organisms/productList/useProducts'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {reportScreen} from '@/hooks/useScreenView'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {POST_BANNER_ADS_IMPRESSION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {resetSearchPlpData} from '@/slices/searchPlp'
import type {ProductRecord} from '@/types/product'
import type {ProductListRouteParams} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {BANNER_EVENT_TYPE} from '@/utils/constants/bannerAds'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/** What both kinds of list page do when they gain focus, open a product or close. */
export const useListPage = (params: ProductListRouteParams, sponsored: ProductRecord[] = []) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const {addSortAndFiltersToHistory, handleBackInPlpStack} = useProducts()

  useOnFocus(() => {
    reportScreen(screenName.PRODUCT_LIST)
    GAManager.searchResultScreen = screenName.PRODUCT_LIST
  })

  // By the back arrow, the back button or a swipe.
  const onLeave = useEffectEvent(() => {
    // Clears the flag that onViewProduct set, so it doesn't outlive the page.
    LocalStorage.saveItem(StorageKeys.PLPToPDP, false)
    dispatch(resetSearchPlpData())
    handleBackInPlpStack()
  })
  // addListener returns its unsubscribe function, which the effect hands back as cleanup. Pushing
  // a product on top doesn't fire beforeRemove, so the list state survives that.
  useEffect(() => navigation.addListener('beforeRemove', () => onLeave()), [navigation])

  const onViewProduct = (productId: string) => {
    // A product that isn't sponsored matches nothing and sends no click.
    for (const product of sponsored.filter(({id}) => id === productId)) {
      dispatch(POST_BANNER_ADS_IMPRESSION(getBannerAdPayload(product, BANNER_EVENT_TYPE.CLICK)))
    }
    addSortAndFiltersToHistory()
    LocalStorage.saveItem(StorageKeys.PLPToPDP, true)
    const {rowItem, parentCategoryName, fromL3Category, l2Category} = params
    // A categoryName of null or undefined falls back to name, but an empty string is kept.
    navigation.navigate(RouteNames.productDetail, {
      productId,
      category: rowItem?.categoryName ?? rowItem?.name,
      parentCategoryName,
      fromL3Category,
      l2Category,
    })
  }

  return {onViewProduct}
}
