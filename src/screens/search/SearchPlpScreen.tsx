/*
 * Connects the route's params to the data and actions that `SearchPlp` displays. `SearchResults`
 * collects products, coupons and navigation from hooks and hands them down, keeping no state of
 * its own. Coupons are loaded from here on focus, and a pull reloads them along with the first
 * page of products.
 */
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useShowCouponError} from '@/components/organisms/couponClip/useShowCouponError'
import {useProductList} from '@/components/organisms/productList/useProductList'
import {FavoriteOverlays} from '@/components/organisms/saveFavorite/FavoriteOverlays'
import {Core, readColor} from '@/components/tokens/colors'
import {useIsFocused} from '@/hooks/useFocus'
import {useAudience} from '@/hooks/useOnNewAudience'
import type {RouteParams, ScreenProps} from '@/types/routes'
import {SearchPlp} from './SearchPlp'
import {useSearchReports} from './searchReports'
import {useCouponSearch} from './useCouponSearch'
import {useResultsNavigation} from './useResultsNavigation'

/** The products and coupons found for a term, or the products of a brand. */
export const SearchPlpScreen = ({route: {params}}: ScreenProps<'PlpSearchResultScreen'>) => (
  <SafeAreaView edges={['top']} style={styles.screen}>
    {/* A brand link reuses the open results screen with other params, so the key remounts its content. */}
    <SearchResults key={JSON.stringify([params.brand, params.keyword])} params={params} />
    <FavoriteOverlays />
  </SafeAreaView>
)

function SearchResults({params}: {params: RouteParams['PlpSearchResultScreen']}) {
  const {keyword = '', brand, screenName} = params
  // A brand takes precedence over a keyword as the product query. A brand link without a keyword
  // leaves `keyword` at '', for which `useCouponSearch` sends no request.
  const products = useProductList({
    query: brand ? {brand} : {keyword},
    sponsoredFor: {keyword},
    hasBanners: Boolean(brand),
  })
  const coupons = useCouponSearch(keyword)
  const {goBack, goToSearchEntry, openProduct} = useResultsNavigation(params, products.sponsored)
  useSearchReports(keyword, screenName)
  useShowCouponError()

  const isFocused = useIsFocused()
  const audience = useAudience()
  // `coupons.reload` is a new function at each render. As a dependency it would run the effect
  // again after every render, and each load would cause the next one. The effect event reads the
  // latest version instead, with the current sort order.
  const loadCoupons = useEffectEvent((_audience: string) => coupons.reload())
  useEffect(() => {
    // While the screen is covered, a new audience loads nothing. The coupons are fetched when
    // focus returns.
    if (isFocused) loadCoupons(audience)
  }, [isFocused, audience])

  const refresh = () => {
    products.refreshFirstPage()
    coupons.reload()
  }

  return (
    <SearchPlp
      term={brand || keyword}
      screenName={screenName}
      products={products}
      coupons={coupons}
      onPullToRefresh={refresh}
      onBackPress={goBack}
      onCancel={goToSearchEntry}
      onViewProduct={openProduct}
    />
  )
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: readColor(Core.white)}})
