/*
 * Shows the default shopping list as a product carousel with a link to the full list. The list
 * hook supplies the products, the list itself and the loading state, and a chain of early returns
 * then chooses between nothing, a loader and the carousel.
 */
import {StyleSheet} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {KXProductCarouselType} from '@/components/organisms/productCarousel/carouselTypes'
import {KXProductCarousel} from '@/components/organisms/productCarousel/KXProductCarousel'
import {ReloadCover} from '@/components/organisms/saveFavorite/ReloadCover'
import {useShoppingListDetail} from '@/components/organisms/saveFavorite/useShoppingListDetail'
import {HD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {defaultShoppingListKey} from '@/slices/favorite'
import {screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/**
 * Three products hide the carousel, four show it.
 */
const FEWEST_PRODUCTS = 4

/** The products of the shopper's default list. */
export function FavoriteShoppingListCarousel() {
  const navigation = useNavigation()
  const isSignedIn = useUserLoginStatus()
  // Called before the sign-in check, because hooks must run in the same order at each render. The
  // fixed key keeps the carousel on the default list while other lists are opened elsewhere.
  const {shoppingListData, record, loading, defaultList} = useShoppingListDetail(
    defaultShoppingListKey,
    'RECENTLY_ADDED',
    false,
  )
  const title = getLocalizedString('Home.FavoriteItemList')

  const onViewAllPress = () => {
    GAManager.trackScreenView(screenName.SHOPPING_LIST_Detail)
    navigation.navigate(RouteNames.shoppingListDetail, {selectedItem: defaultList})
  }

  // Comes first, so that a guest sees neither the loader nor the carousel.
  if (!isSignedIn) return null
  // The full loader is for the first load only. Once there is a record, the products stay on
  // screen under the reload cover.
  if (loading && !record) return <KXLoader style={styles.loader} />
  // Checked after the loader, as a list that has not arrived yet would also count as too short.
  if (shoppingListData.length < FEWEST_PRODUCTS) return null
  return (
    <ReloadCover isLoading={loading}>
      <KXProductCarousel
        title={title}
        linkText={getLocalizedString('shoppingList.ViewAll')}
        onPressLink={onViewAllPress}
        data={shoppingListData}
        analyticsData={{carouselType: KXProductCarouselType.FAVORITE_LIST_CAROUSEL, carouselName: title}}
      />
    </ReloadCover>
  )
}

const styles = StyleSheet.create({loader: {height: HD(320), alignItems: 'center', justifyContent: 'center'}})
