/*
 * Turns a product from the server into the flat record that the scanner shows.
 */
import type {ProductPriceRecord, ProductRecord} from '@/types/product'

const amounts = ['listPrice', 'salePrice', 'displayPrice', 'strikePrice'] as const

/** Keeps the existing amounts as numbers, because the server may send them as strings. */
export const setPriceData = (price?: ProductPriceRecord): ProductPriceRecord => {
  const result: ProductPriceRecord = {currency: 'USD'}
  for (const name of amounts) {
    // A missing amount becomes the text "undefined" and parses to NaN. NaN and 0 are both falsy,
    // so neither gets a key, while "2.50" is kept as 2.5.
    const amount = Number.parseFloat(String(price?.[name]))
    if (amount) result[name] = amount
  }
  if (price?.subtext) result.subtext = price.subtext
  return result
}

/**
 * `upc` is the code that was looked up, not a field of the product, so it identifies the scan.
 */
export const normalizeProductData = (product: ProductRecord, code: string) => ({
  name: product.name,
  upc: code,
  id: product.id,
  isSale: true,
  isTavloCoupon: true,
  numberOfReviews: product.rating?.numberOfReviews,
  averageRating: product.rating?.averageRating,
  longDescription: product.description,
  imageURL: product.images?.[0]?.url ?? '',
  brand: product.brand,
  price: setPriceData(product.price),
  fromOcc: product.fromOcc,
  stockStatus: product.stockStatus,
})

export type ScannedProductRecord = ReturnType<typeof normalizeProductData>
