// Catalogue and search
export const CHANNEL_ID = 'kovex-2'
export const MAIN_CATEGORY_ID = 'shop-by-department'
export const TRENDING_ID = 'type=TRENDING'
export const KEYWORD = 'keyword='
/**
 * Starts with an ampersand, unlike TRENDING_ID, so it goes after another parameter: KEYWORD,
 * 'milk' and this give 'keyword=milk&type=TYPEAHEAD'.
 */
export const TYPEAHEAD_ID = '&type=TYPEAHEAD'
export const SEARCH_PLP_PAGE_SIZE = 15
export const EMPTY_SEARCH_RESULT_DELAY = 1000
export const SEARCH_COUPON = 'SearchCoupons'
export const PRODUCT_LISTING = 'searchProductListing'
export const CATEGORY_SUFFIX = '-kx'
export const CATEGORY_PREFIX = 'kx-'
export const HTTP = 'http'

// Stock
export const INSTOCK = 'INSTOCK'
/**
 * Not equal to INSTOCK, which lacks the underscore.
 */
export const IN_STOCK = 'IN_STOCK'
export const StockStatusType = {
  InStock: 'In Stock',
  LowStock: 'Limited Stock',
  OutOfStock: 'Out of Stock',
} as const
/**
 * Has the same keys as StockStatusType, so the key leads from one to the other: 'LIMITED_STOCK' is
 * LowStock, whose label is 'Limited Stock'.
 */
export const StockStatusTypeAPI = {
  InStock: 'IN_STOCK',
  LowStock: 'LIMITED_STOCK',
  OutOfStock: 'OUT_OF_STOCK',
} as const

// Badges of product and coupon tiles
export const SALE = 'Sale'
export const CLEARANCE = 'Clearance'
export const TAVLO_COUPON = 'TAVLO COUPON'
export const NEW_COUPON = 'NEW'
export const BESTSELLER_COUPON = 'BESTSELLER'
export const TRENDING_COUPON = 'TRENDING'
