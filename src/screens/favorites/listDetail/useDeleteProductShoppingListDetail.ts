import {useStore} from 'react-redux'
import {getSessionNumber} from '@/localStorage/session'
import {FAVORITE_PRODUCT_ACTION} from '@/requests/actions'
import {whenRequestEnds} from '@/requests/requestEnds'
import {defaultShoppingListKey, isDefaultList} from '@/slices/favorite'
import type {StoreState} from '@/slices/reducers'
import {favoriteProductSelector} from '@/slices/selectors'
import type {ProductRecord} from '@/types/product'
import {eventName, favoriteEventPageName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

type Removal = {productId: string; send: () => void}

// A new request cancels the running one, so removals are sent one by one, even after their screen has closed.
const waiting: Removal[] = []

const sendInTurn = (isBusy: () => boolean) => {
  if (isBusy()) {
    whenRequestEnds(
      ({type}) => type === FAVORITE_PRODUCT_ACTION.type,
      // Deferred, so that the list is updated for the last change first.
      () => setTimeout(() => sendInTurn(isBusy)),
    )
    return
  }
  waiting.shift()?.send()
  if (waiting.length > 0) sendInTurn(isBusy)
}

/** Removes a product from the displayed list, but not from other lists. */
export const useDeleteProductShoppingListDetail = (shownId: string) => {
  const store = useStore<StoreState>()

  const onPressDeleteProductFromList = ({id, favorites}: ProductRecord) => {
    const isBusy = () => favoriteProductSelector(store.getState()).favoriteProductLoading
    const running = favoriteProductSelector(store.getState()).pendingChange?.productId
    if (running === id || waiting.some(({productId}) => productId === id)) return
    const listId =
      (shownId === defaultShoppingListKey && favorites?.find(isDefaultList)?.favoriteId) || shownId
    GAManager.trackEvent(eventName.REMOVE_FROM_FAVORITE_LIST, {
      event_parameter7: listId,
      event_parameter8: favoriteEventPageName.SHOPPING_LIST,
      event_parameter17: id,
    })
    const session = getSessionNumber()
    const change = {productId: id, productIndex: 0, addToLists: [], removeFromLists: [listId]}
    waiting.push({
      productId: id,
      send: () => session === getSessionNumber() && store.dispatch(FAVORITE_PRODUCT_ACTION(change)),
    })
    if (waiting.length === 1) sendInTurn(isBusy)
  }

  return {onPressDeleteProductFromList}
}
