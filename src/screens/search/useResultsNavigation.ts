/*
 * Takes the shopper from the results back, to the search field, or on to a product. The first two
 * share `leave`, which raises the cancel flag that `useSearchChoice` reads and clears the results
 * in the store before it pops. Opening a product keeps the list in the stack and saves its sort
 * and filters.
 */
import {getBannerAdPayload} from '@/components/organisms/bannerAds/adExchange'
import {useProducts} from '@/components/organisms/productList/useProducts'
import {useNavigation} from '@/hooks/useNavigation'
import {POST_BANNER_ADS_IMPRESSION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {navigationOnClickOfCancel} from '@/slices/search'
import {resetSearchPlpData} from '@/slices/searchPlp'
import type {ProductRecord} from '@/types/product'
import type {RouteParams} from '@/types/routes'
import {BANNER_EVENT_TYPE} from '@/utils/constants/bannerAds'
import RouteNames from '@/utils/routeNames'

/**
 * Navigation from the search results. Usually the search screen is directly below. Not so if a link has opened a brand's
 * list, or if the stack has closed the search because of many screens above it.
 */
export const useResultsNavigation = (
  {keyword, brand, rowItem}: RouteParams['PlpSearchResultScreen'],
  sponsored: ProductRecord[],
) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const {addSortAndFiltersToHistory, handleBackInPlpStack} = useProducts()

  const leave = (screens: number) => {
    dispatch(navigationOnClickOfCancel({isCancel: true}))
    dispatch(resetSearchPlpData())
    navigation.pop(screens)
  }

  // Negative places count from the top of the stack: -1 is the top screen, -2 the one below it.
  const isSearchAt = (place: number) =>
    navigation.getState().routes.at(place)?.name === RouteNames.searchProductListing

  return {
    goBack: () => {
      handleBackInPlpStack()
      // From Home, search, results it pops two and shows Home. For a brand, or with another screen
      // below, it pops one.
      leave(!brand && isSearchAt(-2) ? 2 : 1)
    },
    goToSearchEntry: () => {
      leave(1)
      // The results are already popped here, so the screen that was below them is now at -1.
      if (brand || !isSearchAt(-1)) navigation.navigate(RouteNames.searchProductListing)
    },
    openProduct: (productId: string) => {
      // A product without an ad reports nothing, and one with several ads reports a click for
      // each.
      for (const ad of sponsored.filter(({id}) => id === productId)) {
        dispatch(POST_BANNER_ADS_IMPRESSION(getBannerAdPayload(ad, BANNER_EVENT_TYPE.CLICK)))
      }
      addSortAndFiltersToHistory()
      navigation.push(RouteNames.productDetail, {
        productId,
        keyword: keyword || null,
        category: rowItem?.id ?? null,
      })
    },
  }
}
