/*
 * Fills the detail screen of a shopping list without products: an icon, a title, a message and a
 * button that leads to the main category screen. It takes no props and reads no list data, so the
 * parent has to decide when the list counts as empty.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {HD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

export function EmptyShoppingDetailList() {
  const navigation = useNavigation()
  // The empty dependency array ties the event to mounting, so a re-render of the parent doesn't
  // count the same empty list again.
  useEffect(() => {
    GAManager.trackEvent(eventName.SHOPPING_DETAIL_LIST_EMPTY)
  }, [])

  return (
    <EmptyPage
      drawing={
        <View testID="ShoppingDetail:Icon">
          <Icons.BigShoppingListIcon />
        </View>
      }
      title={getLocalizedString('shoppingList.emptyListTitle')}
      description={getLocalizedString('shoppingList.emptyList')}
      descriptionHint="List is Empty"
      action={{
        title: getLocalizedString('plp.exploreProductCategories2'),
        onPress: () => navigation.navigate(RouteNames.mainCategory, {showBack: true}),
        testID: 'ShoppingDetail:Button',
      }}
      style={styles.page}
      testID="ShoppingDetail:MainContainer"
      titleTestID="ShoppingDetail:Title"
      descriptionTestID="ShoppingDetail:Message"
    />
  )
}

const styles = StyleSheet.create({page: {paddingBottom: HD(24)}})
