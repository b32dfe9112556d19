export const UNCLIP_SUCCESS = '1 Coupon has been unclipped'

// Sections of the coupon detail, in their order, and the refinement of the category filter
export const EXPIRING = 'Expiring'
export const ASSOCIATE_OFFER = 'Associate Offer'
export const OFFER = 'Offer'
export const BRAND = 'Brand'
export const EXP_DATE = 'ExpirationDate'
export const DESCRIPTION = 'Description'
export const CATEGORY = 'Category'

// Coupons
export const AVAILABLE = 'AVAILABLE'
export const CLIPPED = 'CLIPPED'
export const REDEEMED = 'REDEEMED'
export const EXPIRED = 'EXPIRED'
export const CLIP = 'CLIP'
export const UNCLIP = 'UNCLIP'
export const ALL_COUPONS = 'ALL_COUPONS'
export const RELATED_COUPONS = 'RELATED_COUPONS'
export const COUPONS_FOR_YOU = 'COUPONS_FOR_YOU'
export const SPONSORED_COUPON_FLAG = 'featured'
/** The number of product codes for which one request loads a coupon's products. */
export const QUALIFYING_PAGE_SIZE = 30
/** The value of the shopper token if the coupon service issued none. */
export const ERROR_TOKEN = 'errorToken'
/** The coupons hub shows the number of clipped coupons in the second title, once the wallet has loaded. */
export const SEARCH_COUPONS_IBOTTA_TABS: readonly string[] = [
  'Recommended',
  'Clipped(0)',
  'Associate Offers',
  'Expiring Soon',
]
