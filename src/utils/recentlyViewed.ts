/*
 * Keeps the stored list of viewed products, cut to a configurable length.
 */
import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'

const DEFAULT_LIMIT = 10

const getLimit = () => {
  const stored = LocalStorage.getItem<WrappedValue<string>>(StorageKeys.RECENTLY_VIEWED_PRODUCTS_LIMIT)
  // NaN from a missing value fails the comparison below just as zero does.
  const limit = Number(stored?.value)
  return limit > 0 ? limit : DEFAULT_LIMIT
}

/** Keeps each product once, the newest last. */
export const saveRecentlyViewedProductInStorage = (productId: string) => {
  const viewed = LocalStorage.getItem<string[]>(StorageKeys.RECENTLY_VIEWED_PRODUCTS) ?? []
  const products = [...viewed.filter(id => id !== productId), productId]
  // The negative slice drops the oldest: with a limit of 3, ids 1 to 4 become 2, 3, 4.
  LocalStorage.saveItem(StorageKeys.RECENTLY_VIEWED_PRODUCTS, products.slice(-getLimit()))
}
