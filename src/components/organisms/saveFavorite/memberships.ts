import {isDefaultList} from '@/slices/favorite'
import type {StoreState} from '@/slices/reducers'
import type {FavoriteListEntry, ProductRecord} from '@/types/product'

type FavoriteState = StoreState['favoriteReducer']

/** Whether a list that the answer with this number names still exists. Later answers know of its deletion. */
const exists = ({deletedLists, listOfLists, listsNumber}: FavoriteState, id: string, number: number) =>
  (deletedLists[id] ?? 0) <= number &&
  (listsNumber <= number || listOfLists?.some(({favoriteId}) => favoriteId === id))

/** The list to which an empty heart adds the product. */
export const getListToAddTo = (
  favorite: FavoriteState,
  product: Pick<ProductRecord, 'primaryFavoriteId'>,
) => {
  const {primaryFavoriteId = product.primaryFavoriteId, primaryNumber, listOfLists} = favorite
  if (primaryFavoriteId && exists(favorite, primaryFavoriteId, primaryNumber)) return primaryFavoriteId
  return listOfLists?.find(isDefaultList)?.favoriteId ?? primaryFavoriteId
}

/** The lists that contain a product. A pending change is included before its response arrives. */
export const getMemberships = (
  favorite: FavoriteState,
  {id, favorites = []}: Pick<ProductRecord, 'id' | 'favorites'>,
): FavoriteListEntry[] => {
  const {confirmedLists, pendingChange} = favorite
  const {value, number} = confirmedLists[id] ?? {value: favorites, number: 0}
  const lists = value.filter(({favoriteId}) => exists(favorite, favoriteId, number))
  if (!pendingChange || pendingChange.productId !== id) return lists
  return [
    ...lists.filter(({favoriteId}) => !pendingChange.removeFromLists.includes(favoriteId)),
    ...pendingChange.addToLists.map(favoriteId => ({favoriteId})),
  ]
}
