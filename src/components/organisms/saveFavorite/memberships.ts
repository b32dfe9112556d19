import {defaultShoppingListKey} from '@/slices/favorite'
import type {StoreState} from '@/slices/reducers'
import type {FavoriteListEntry, ProductRecord} from '@/types/product'

export const isDefaultList = ({category}: {category?: string[]}) =>
  Boolean(category?.includes(defaultShoppingListKey))

/** The lists that contain a product. A pending change is included before its response arrives. */
export const getMemberships = (
  {confirmedLists, deletedListIds, pendingChange}: StoreState['favoriteReducer'],
  {id, favorites}: Pick<ProductRecord, 'id' | 'favorites'>,
): FavoriteListEntry[] => {
  const lists =
    confirmedLists[id] ?? (favorites ?? []).filter(({favoriteId}) => !deletedListIds.includes(favoriteId))
  if (!pendingChange || pendingChange.productId !== id) return lists
  return [
    ...lists.filter(({favoriteId}) => !pendingChange.removeFromLists.includes(favoriteId)),
    ...pendingChange.addToLists.map(favoriteId => ({favoriteId})),
  ]
}
