// Links to the brand's web site, recognised by a part of their path
export const UNIVERSAL_LINK = {
  HOME: '/home',
  RESET_PASSWORD_REDIRECT: '/resetpwdredirect',
  RESET_PASSWORD_REDIRECT_NEW: '=resetPasswordRequestCode',
  WEEKLY_ADS: '/weekly-ads',
  STORE_LOCATOR: '/store-locator',
  TAVLO_COUPONS: '/tavlo-coupons',
  TAVLO_COUPONS_ACTIVITY: '/tavlo-coupons-activity',
  PRODUCT: '/product/',
  PRODUCTS: '/products/',
  CATEGORIES: '/categories/',
  COUPON: '/tavlo-coupon/',
  BRAND: '/brand/',
  ORDER_HISTORY: '/orderHistory',
  COUPON_DETAILS: '/coupon-details/',
} as const
export const CODE = 'code'
