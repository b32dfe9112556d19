import {LocalStorage} from '@/localStorage/kxStorage'
import type {ProductRecord} from '@/types/product'
import {getMyFavWithCiamId} from './account'

/** The current shopper's favourites in the Zolvane app, oldest first. Throws if the stored value can't be parsed. */
export const readMyFavourites = (): ProductRecord[] => {
  const stored = LocalStorage.getItem<(ProductRecord | null)[]>(getMyFavWithCiamId()) ?? []
  return stored.filter((product): product is ProductRecord => Boolean(product?.id))
}

export const getMyFavouriteList = () => {
  try {
    return readMyFavourites()
  } catch {
    return []
  }
}

let favouriteIds: Set<string> | undefined
LocalStorage.subscribe(() => {
  favouriteIds = undefined
})

/** The ids are cached, because every heart in a list calls this after each change of the storage. */
export const isMyFavourite = ({id}: ProductRecord) => {
  favouriteIds ??= new Set(getMyFavouriteList().map(product => product.id))
  return favouriteIds.has(id)
}

export const saveMyFavourites = (products: ProductRecord[]) =>
  LocalStorage.saveItem(getMyFavWithCiamId(), products)

const othersThan = ({id}: ProductRecord) => getMyFavouriteList().filter(other => other.id !== id)

export const addToMyFavorites = (product: ProductRecord) =>
  saveMyFavourites([...othersThan(product), product])

export const removeFromMyFavourite = (product: ProductRecord) => saveMyFavourites(othersThan(product))
