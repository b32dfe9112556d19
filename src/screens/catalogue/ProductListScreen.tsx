/*
 * Chooses the list body from the route params: a coupon together with its flag gives the coupon's
 * products, and any other combination falls to the category list, with the favorite overlays
 * mounted beside either one.
 */
import {View} from 'react-native'
import {FavoriteOverlays} from '@/components/organisms/saveFavorite/FavoriteOverlays'
import type {ScreenProps} from '@/types/routes'
import {CategoryProductList} from './CategoryProductList'
import {pageStyles} from './pageStyles'
import {QualifyingProductList} from './QualifyingProductList'

/** The products of a category, or those that a coupon applies to. */
export function ProductListScreen({route}: ScreenProps<'ProductList'>) {
  // A route opened without params lands on the category list.
  const params = route.params ?? {}
  return (
    <View style={pageStyles.screen}>
      {params.showQualifyingProducts && params.coupon ? (
        <QualifyingProductList coupon={params.coupon} />
      ) : (
        <CategoryProductList params={params} />
      )}
      <FavoriteOverlays />
    </View>
  )
}
