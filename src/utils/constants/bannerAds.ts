// Banner ads
export const BANNER_AD_IMPRESSION = 'banner_ad_impression'
export const BANNER_AD_CLICK = 'banner_ad_click'
export const BANNER_EVENT_TYPE = {CLICK: 'click', IMPRESSION: 'impression'} as const
/**
 * `as const` keeps every value as a literal type, so a union of placements can be derived from
 * this object.
 */
export const BANNER_PLACEMENT = {
  HOME_PAGE: 'homepage-app',
  CATEGORY: 'category',
  SEARCH: 'search',
  BRAND_PAGE: 'brand-page',
  COUPON: 'coupon',
  PRODUCT_PAGE: 'product-page',
  RUN_OF_SITE: 'run-of-site',
  STORE_LOCATOR: 'store-locator',
} as const
/**
 * Values can't be worked out from the keys: MID_PAGE_BANNER is 'midpage-banner', and
 * HERO_CAROUSEL_BANNER ends in '-app'. BRAND_PAGE has the same value as in BANNER_PLACEMENT, so
 * that string alone doesn't tell a type from a placement.
 */
export const BANNER_TYPE = {
  LARGE_BANNER: 'large-banner',
  PENCIL_BANNER: 'pencil-banner',
  THIN_BANNER: 'thin-banner',
  MEDIUM_BANNER: 'medium-banner',
  SQUARE_BANNER: 'square-banner',
  ADDITIONAL_MEDIUM: 'additional-medium',
  ADDITIONAL_THIN: 'additional-thin',
  ADDITIONAL_SQUARE: 'additional-square',
  MID_PAGE_BANNER: 'midpage-banner',
  HERO_CAROUSEL_BANNER: 'hero-carousel-banner-app',
  COUPON_NAVIGATION_BANNER: 'coupon-navigation-banner',
  CATEGORY_HERO_BANNER: 'category-hero-banner',
  BRAND_PAGE: 'brand-page',
  PDP_PENCIL_BANNER: 'pdp-pencil-banner',
  STORE_LOCATOR_BANNER: 'store-locator-banner',
} as const
