import type {BannerAdRecord} from '@/types/bannerAd'
import type {CouponRecord} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'
import {getCombinedProductsWithAds, isBannerAd} from '@/utils/couponStorage'

export type ProductListItem = ProductRecord | BannerAdRecord | CouponRecord

export const isCoupon = (item: ProductListItem): item is CouponRecord =>
  !isBannerAd(item) && 'clipped' in item

export const getAdId = (item: ProductListItem) => ('adId' in item ? item.adId : undefined)

/** A product and its sponsored record are two separate entries. */
export const getItemKey = (item: ProductListItem) => `${item.id}:${getAdId(item) ?? ''}`

/** Removes invalid records and duplicates: pages overlap if the catalogue changes between two requests. */
export const getNewProducts = (products: ProductRecord[], listed: ProductListItem[] = []) => {
  const keys = new Set(listed.map(getItemKey))
  return products.filter(product => {
    if (!product?.id || product.message || keys.has(getItemKey(product))) return false
    keys.add(getItemKey(product))
    return true
  })
}

/** A shorter page gets no banner. */
const FEWEST_FOR_BANNERS = 4

export const placeBanners = (products: ProductRecord[], banners: BannerAdRecord[]): ProductListItem[] =>
  banners.length > 0 && products.length >= FEWEST_FOR_BANNERS
    ? (getCombinedProductsWithAds([...banners], products) ?? products)
    : products

/** Two sponsored products lead the list, two follow its third entry, one its fifth. */
export const placeSponsored = (items: ProductListItem[], sponsored: ProductRecord[]) => [
  ...sponsored.slice(0, 2),
  ...items.slice(0, 3),
  ...sponsored.slice(2, 4),
  ...items.slice(3, 5),
  ...sponsored.slice(4, 5),
  ...items.slice(5),
]
