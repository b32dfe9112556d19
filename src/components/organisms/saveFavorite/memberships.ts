import {isDefaultList} from '@/slices/favorite'
import type {StoreState} from '@/slices/reducers'
import type {FavoriteListEntry, ProductRecord} from '@/types/product'

type FavoriteState = StoreState['favoriteReducer']

/** The list to which an empty heart adds the product. The one named last may have been deleted on another device. */
export const getListToAddTo = (
  {primaryFavoriteId, listOfLists}: FavoriteState,
  product: Pick<ProductRecord, 'primaryFavoriteId'>,
) => {
  const namedIds = [primaryFavoriteId, product.primaryFavoriteId]
  const exists = (id?: string) => listOfLists?.some(({favoriteId}) => favoriteId === id)
  return namedIds.find(exists) ?? listOfLists?.find(isDefaultList)?.favoriteId ?? namedIds.find(Boolean)
}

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
