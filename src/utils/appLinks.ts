export const appSchema = 'kxshop://'

// biome-ignore format: one line per link
export const AirshipURL = {
  COUPONS_LANDING_PAGE:          'kxshop://coupons',
  COUPONS_ALL_TAB:               'kxshop://coupons/all',
  COUPONS_CLIPPED_TAB:           'kxshop://coupons/clipped',
  COUPONS_EXPIRING_TAB:          'kxshop://coupons/expiring',
  COUPON_CATEGORY_LIST:          'kxshop://coupons/',
  COUPON_DETAIL:                 'kxshop://coupon/',
  MESSAGE_CENTER_INBOX:          'kxshop://message/inbox',
  STORE_LOCATOR:                 'kxshop://store',
  WEEKLY_AD:                     'kxshop://flyers',
  PRODUCT_CATEGORY_LISTING_PAGE: 'kxshop://products/',
  BRAND_LISTING_PAGE:            'kxshop://brands/',
  PRODUCT_DETAIL_PAGE:           'kxshop://product/',
  BRAND_LANDING_PAGE:            'kxshop://brand/',
  APP_HOME_PAGE:                 'kxshop://home',
  ORDER_DETAIL:                  'kxshop://order/',
  CATEGORY_LISTING_PAGE:         'kxshop://categories/',
  WHATS_NEW:                     'kxshop://whatNew',
  OCCASION_LANDING_PAGE:         'kxshop://occasionLanding/',
  SHOPPING_LIST_PAGE:            'kxshop://shoppingList',
  IFrame:                        'kxshop://iframe',
  Account:                       'kxshop://account',
} as const

/** `deepLinkData` that tells the More tab's first screen to open one inbox message. */
export const CustomScreenNavigation = {MESSAGE_CENTRE_DETAILS: 'MESSAGE_CENTRE_DETAILS'} as const
