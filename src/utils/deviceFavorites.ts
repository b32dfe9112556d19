import {LocalStorage} from '@/localStorage/kxStorage'
import type {ProductRecord} from '@/types/product'
import {getMyFavWithCiamId} from './account'

/** Zolvane's favourites of the present shopper, oldest first. Throws when what is stored can't be read. */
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

/** Each heart of a list asks after every change of the storage: the text is parsed once for all. */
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
