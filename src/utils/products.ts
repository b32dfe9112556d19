/*
 * Pure helpers that normalise category ids, cut the SKU out of product ids and decide whether a
 * product counts as in stock.
 */
import {CATEGORY_PREFIX, CATEGORY_SUFFIX, IN_STOCK, INSTOCK} from './constants/catalogue'

/** "toys-kx" becomes "kx-toys"; other ids stay as they are. */
export const reorderCategoryId = (categoryId: string) => {
  const id = categoryId.trim()
  return id.endsWith(CATEGORY_SUFFIX)
    ? `${CATEGORY_PREFIX}${id.slice(0, -CATEGORY_SUFFIX.length)}`
    : categoryId
}

/**
 * Takes the text between the first and the second "KX": "aKX12KX3" gives "12". Without an id or a
 * "KX" the result is empty.
 */
export const getSkuFromProductId = (productId?: string) => productId?.split('KX')[1] ?? ''

export const checkProductStockStatus = (stockStatus?: string, product?: {price?: unknown} | null) =>
  stockStatus === INSTOCK || stockStatus === IN_STOCK || Boolean(product?.price)
