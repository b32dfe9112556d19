import {useEffect, useState} from 'react'
import {FAVORITE_PRODUCT_ACTION, FETCH_FAVORITE_LISTS_ACTION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'
import type {FavoriteListRecord} from '@/types/favorite'
import {eventName, favoriteEventPageName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {getListsRequest} from './listsRequest'
import {useOnRise} from './useOnRise'

/** Collects list changes for the product that was saved last, and sends them in one request. */
export const useListOfLists = () => {
  const dispatch = useAppDispatch()
  const favorite = useAppSelector(favoriteProductSelector)
  const {favoriteProductId, favoriteProductSuccess, listOfLists, updatedFavLists} = favorite
  // The lists whose tick differs from the saved state, in the order of the presses.
  const [pressedIds, setPressedIds] = useState<string[]>([])
  const [savedId, setSavedId] = useState(favoriteProductId)

  useOnRise(favoriteProductSuccess, () => {
    setPressedIds([])
    setSavedId(favoriteProductId)
  })
  useEffect(() => {
    if (favoriteProductSuccess) dispatch(FETCH_FAVORITE_LISTS_ACTION(getListsRequest()))
  }, [dispatch, favoriteProductSuccess])

  // A list that was deleted on another device would let every Apply fail.
  const changedIds = pressedIds.filter(id => listOfLists?.some(({favoriteId}) => favoriteId === id))
  const holdsProduct = (id: string) => Boolean(updatedFavLists?.some(({favoriteId}) => favoriteId === id))

  // Not `favoriteProductId`, which also changes when saving another product fails.
  const onApplyPress = () => {
    if (favorite.favoriteProductLoading || !savedId) return
    const removeFromLists = changedIds.filter(holdsProduct)
    const addToLists = changedIds.filter(id => !holdsProduct(id))
    const params = {event_parameter8: favoriteEventPageName.BOTTOM_SHEET, event_parameter17: savedId}
    if (removeFromLists.length > 0) GAManager.trackEvent(eventName.REMOVE_FROM_FAVORITE_LIST, params)
    if (addToLists.length > 0) GAManager.trackEvent(eventName.ADD_TO_FAVORITE_LIST, params)
    dispatch(FAVORITE_PRODUCT_ACTION({productId: savedId, productIndex: 0, addToLists, removeFromLists}))
  }

  return {
    listOfLists,
    loading: favorite.fetchAllFavoritesLoading,
    applyVisible: changedIds.length > 0,
    isTicked: ({favoriteId}: FavoriteListRecord) =>
      holdsProduct(favoriteId) !== changedIds.includes(favoriteId),
    onPressItem: ({favoriteId}: FavoriteListRecord) =>
      setPressedIds(ids =>
        ids.includes(favoriteId) ? ids.filter(id => id !== favoriteId) : [...ids, favoriteId],
      ),
    onApplyPress,
  }
}
