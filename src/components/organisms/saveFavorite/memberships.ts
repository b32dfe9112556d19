import {isDefaultList} from '@/slices/favorite'
import type {StoreState} from '@/slices/reducers'
import type {FavoriteListEntry, ProductRecord} from '@/types/product'

type FavoriteState = StoreState['favoriteReducer']

/** The list to which an empty heart adds the product. The one in its record may have been deleted since. */
export const getListToAddTo = (
  {primaryFavoriteId, deletedLists, listOfLists}: FavoriteState,
  product: Pick<ProductRecord, 'primaryFavoriteId'>,
) =>
  [primaryFavoriteId, product.primaryFavoriteId].find(id => id && !deletedLists[id]) ??
  listOfLists?.find(isDefaultList)?.favoriteId

/** The lists that contain a product. A pending change is included before its response arrives. */
export const getMemberships = (
  {confirmedLists, deletedLists, pendingChange}: FavoriteState,
  {id, favorites = []}: Pick<ProductRecord, 'id' | 'favorites'>,
): FavoriteListEntry[] => {
  const {value, number} = confirmedLists[id] ?? {value: favorites, number: 0}
  const lists = value.filter(({favoriteId}) => (deletedLists[favoriteId] ?? 0) <= number)
  if (!pendingChange || pendingChange.productId !== id) return lists
  return [
    ...lists.filter(({favoriteId}) => !pendingChange.removeFromLists.includes(favoriteId)),
    ...pendingChange.addToLists.map(favoriteId => ({favoriteId})),
  ]
}
