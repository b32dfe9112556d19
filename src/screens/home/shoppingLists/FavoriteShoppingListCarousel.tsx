import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {KXLoader} from '../../../components/loader/KXLoader'
import {KXProductCarouselType} from '../../../components/organisms/productCarousel/carouselTypes'
import {KXProductCarousel} from '../../../components/organisms/productCarousel/KXProductCarousel'
import {useShoppingListDetail} from '../../../components/organisms/saveFavorite/useShoppingListDetail'
import {HD} from '../../../components/tokens/scaling'
import {useNavigation} from '../../../hooks/useNavigation'
import {useIsSignedIn} from '../../../hooks/useStored'
import {getLocalizedString} from '../../../localization/localization'
import {defaultShoppingListKey} from '../../../slices/favorite'
import {screenName} from '../../../utils/analyticsNames'
import {GAManager} from '../../../utils/GAManager'
import RouteNames from '../../../utils/routeNames'

const FEWEST_PRODUCTS = 4

/** The products of the shopper's default list. */
export function FavoriteShoppingListCarousel() {
  const navigation = useNavigation()
  const isSignedIn = useIsSignedIn()
  const {shoppingListData, loading, defaultList} = useShoppingListDetail(
    defaultShoppingListKey,
    'RECENTLY_ADDED',
    false,
  )
  // Every heart and clip reloads the list: the loader keeps the row's place, so that the page doesn't jump.
  const [height, setHeight] = useState(HD(320))
  const isTooShort = shoppingListData.length < FEWEST_PRODUCTS
  if (!loading && isTooShort && height > 0) setHeight(0)
  const title = getLocalizedString('Home.FavoriteItemList')

  const onViewAllPress = () => {
    GAManager.trackScreenView(screenName.SHOPPING_LIST_Detail)
    navigation.navigate(RouteNames.shoppingListDetail, {selectedItem: defaultList})
  }

  if (!isSignedIn) return null
  if (loading && height > 0) return <KXLoader style={[styles.loader, {height}]} />
  if (isTooShort) return null
  return (
    // A hidden screen is laid out without a size.
    <View onLayout={({nativeEvent: {layout}}) => layout.height > 0 && setHeight(layout.height)}>
      <KXProductCarousel
        title={title}
        linkText={getLocalizedString('shoppingList.ViewAll')}
        onPressLink={onViewAllPress}
        data={shoppingListData}
        analyticsData={{carouselType: KXProductCarouselType.FAVORITE_LIST_CAROUSEL, carouselName: title}}
      />
    </View>
  )
}

const styles = StyleSheet.create({loader: {alignItems: 'center', justifyContent: 'center'}})
