import {useStore} from 'react-redux'
import {isDefaultList} from '../../../components/organisms/saveFavorite/memberships'
import {FAVORITE_PRODUCT_ACTION} from '../../../requests/actions'
import {defaultShoppingListKey} from '../../../slices/favorite'
import type {StoreState} from '../../../slices/reducers'
import {favoriteProductSelector} from '../../../slices/selectors'
import type {ProductRecord} from '../../../types/product'
import {eventName, favoriteEventPageName} from '../../../utils/analyticsNames'
import {GAManager} from '../../../utils/GAManager'

/** Takes a product out of the list that is shown, whichever other lists hold it. */
export const useDeleteProductShoppingListDetail = (shownId: string) => {
  const store = useStore<StoreState>()

  const onPressDeleteProductFromList = ({id, favorites}: ProductRecord) => {
    if (favoriteProductSelector(store.getState()).favoriteProductLoading) return
    const listId =
      (shownId === defaultShoppingListKey && favorites?.find(isDefaultList)?.favoriteId) || shownId
    GAManager.trackEvent(eventName.REMOVE_FROM_FAVORITE_LIST, {
      event_parameter7: listId,
      event_parameter8: favoriteEventPageName.SHOPPING_LIST,
      event_parameter17: id,
    })
    store.dispatch(
      FAVORITE_PRODUCT_ACTION({productId: id, productIndex: 0, addToLists: [], removeFromLists: [listId]}),
    )
  }

  return {onPressDeleteProductFromList}
}
