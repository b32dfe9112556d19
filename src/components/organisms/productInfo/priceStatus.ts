import {isKXApp} from '@/config/brand'
import type {ProductRecord} from '@/types/product'

/** The services send both spellings of "in stock" and "out of stock". Only the app itself sets PRICE_UNAVAILABLE. */
export const priceStatusType = {
  IN_STORE_ONLY: 'IN_STORE_ONLY',
  OUTOFSTOCK: 'OUTOFSTOCK',
  OUT_OF_STOCK: 'OUT_OF_STOCK',
  IN_STOCK: 'IN_STOCK',
  INSTOCK: 'INSTOCK',
  PRICE_UNAVAILABLE: 'PRICE_UNAVAILABLE',
} as const

/** The status for the price components. A missing price overrides every stock status except "in store only". */
export const getPriceStatus = ({price, stockStatus}: Pick<ProductRecord, 'price' | 'stockStatus'>) =>
  !price && stockStatus !== priceStatusType.IN_STORE_ONLY ? priceStatusType.PRICE_UNAVAILABLE : stockStatus

export const isOutOfStock = (status?: string) =>
  status === priceStatusType.OUT_OF_STOCK || status === priceStatusType.OUTOFSTOCK

/** The text shown instead of a price. */
export const getMessage = (status?: string) => {
  if (status === priceStatusType.IN_STORE_ONLY) return 'In Store Only'
  if (isOutOfStock(status)) return 'Out of Stock'
  return status === priceStatusType.PRICE_UNAVAILABLE || isKXApp() ? 'Price Unavailable' : undefined
}
