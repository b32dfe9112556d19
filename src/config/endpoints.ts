// Paths end with "/" where an id follows. Documents of the content service are one path segment, so their
// inner slashes are written as %2F.
// biome-ignore format: reads as a table
export const ENDPOINT_URLS = {
  LOGIN_API:                           '/profile-exp-svc/v1/users/login',
  EMAIL_VALIDATION_API:                '/profile-exp-svc/v1/users/email-verification',
  REGISTER_USER_API:                   '/profile-exp-svc/v2/users',
  EMPLOYEE_ID_VALIDATION_API:          '/profile-exp-svc/v1/employees/verify',
  RESET_PASSWORD_API:                  '/profile-exp-svc/v1/users/password-recovery',
  CHANGE_PASSWORD_API:                 '/profile-exp-svc/v1/users/password-reset',
  SET_PREFERRED_STORE_API:             '/profile-exp-svc/v1/users/',
  UPDATE_USER_API:                     '/profile-exp-svc/v2/users/',
  CHANGE_PROFILE_PASSWORD_API:         '/profile-exp-svc/v1/users/',
  GET_USER_DETAILS_API:                '/profile-exp-svc/v1/users/',
  UPDATE_PHONE_NUMBER_API:             '/profile-exp-svc/v2/users/',
  PHONE_NUMBER_VERIFICATION_API:       '/profile-exp-svc/v2/users/',
  DELETE_ACCOUNT_API:                  '/profile-exp-svc/v1/users/',
  LOGIN_API_V3:                        '/profile-exp-svc/v3/users/login',
  PHONE_NUMBER_VERIFICATION_API_V3:    '/profile-exp-svc/v3/users/',
  REFRESH_ECOMM_TOKEN:                 '/profile-exp-svc/v3/users/refresh-token',
  DELETE_ACCOUNT_API_V2:               '/profile-exp-svc/v2/users/',
  SHOPPING_LIST_ENDPOINT:              '/profile-exp-svc/v1/users',
  SHOPPING_LIST_DETAIL_API:            '/profile-exp-svc/v1/users',

  CATEGORY_API:                        '/category-exp-svc/v1/categories/',
  TOP_CATEGORY_API:                    '/category-exp-svc/v1/categories',
  FEATURED_CATEGORY_API:               '/category/featured-categories',

  TRENDING_LIST_API:                   '/search-exp-svc/v1/search/',
  GET_PRODUCTS_API:                    '/search-exp-svc/v1/search/products',
  PRODUCT_SEARCH_BY_UPC_API:           '/search-exp-svc/v1/search/products',

  GET_PRODUCT_DETAILS:                 '/product-exp-svc/v1/products/',
  GET_REVIEW_LISTING:                  '/product-exp-svc/v1/products/',
  SUBMIT_REVIEW_FEEDBACK_API:          '/product-exp-svc/v1/products/',
  GET_PRODUCT_RECOMMENDATIONS:         '/product-exp-svc/v1/products/',
  GET_BRANDED_BANNER_PRODUCT_LIST_API: '/product-exp-svc/v1/products',
  GET_PRODUCT_LIST_API:                '/product-exp-svc/v1/products',

  COUPONS_API:                         '/coupons-exp-svc/v1',
  COUPONS_API_V2:                      '/coupons-exp-svc/v2',
  GET_COUPONS_LIST:                    '/coupons-exp-svc/v1/coupons',
  GET_COUPONS_LIST_V2:                 '/coupons-exp-svc/v2/coupons',
  CLIP_COUPON:                         '/coupons-exp-svc/v1/coupons/',
  CLIP_COUPON_V2:                      '/coupons-exp-svc/v2/coupons/',
  GET_UPCS_ENDPOINT:                   '/coupons-exp-svc/v1/coupons/',
  GET_COUPON_DETAILS:                  '/coupons-exp-svc/v1/coupons',
  GET_COUPON_DETAILS_V2:               '/coupons-exp-svc/v2/coupons',

  ONBOARDING_CONTENT_API:              '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fonboarding%2Fonboarding.json',
  GET_HOME_CONTENT_DETAILS_API_V3:     '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fhome%2FhomeV3.json',
  GET_WELCOME_CONTENT_API:             '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2FonboardingConfirmation%2FonboardingConfirmation.json',
  INSTACART_CONTENT_API:               '/content-exp-svc/v1/content/KX%2Fmapp%2Ffragment%2Finstacart%2Finstacart.json',
  LOGIN_BANNER_CONTENT_API:            '/content-exp-svc/v1/content/KX%2Fmapp%2Ffragment%2FloginBanner%2FloginBanner.json',
  SIGNUP_CONTENT_API:                  '/content-exp-svc/v1/content/KX%2Fmapp%2Ffragment%2FsignupBanner%2FsignupBanner.json',
  CONTENT_VERSION:                     '/content-exp-svc/v1/content/',
  GET_WHATS_NEW_CONTENT_API:           '/content-exp-svc/v1/content/KX%2Fmapp%2Ffragment%2FwhatsNewCarousel%2FwhatsNew.json',
  GET_OCCASION_CONTENT_API:            '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Foccasions',
  GET_ANNOUNCEMENTS_CONTENT_API:       '/content-exp-svc/v1/content/KX%2Fmapp%2Ffragment%2FannouncementsBanner%2FannouncementsBanner.json',
  GET_MENU_CONTENT_DETAILS_API2:       '/content-exp-svc/v1/content/KX%2Fmapp%2Ffragment%2FmenuBanner',
  COUPON_BOOSTED_API:                  '/content-exp-svc/v1/content/KX%2Fmapp%2Ffragment%2FboostedCoupons%2FboostedCoupons.json',

  ADS_AND_BOOKS_API:                   '/marketing-exp-svc/v1/publications/',
  ADS_AND_BOOKS_API_V2:                '/marketing-exp-svc/v2/publications/',
  FEATURED_WEEKLY_ADS_API:             '/marketing-exp-svc/v1/publications/',
  BANNER_ADS_API:                      '/marketing-exp-svc/v1/platform/',
  POST_BANNER_ADS_IMPRESSION_API:      '/marketing-exp-svc/v1/ads/',

  STORE_SEARCH_APIV2:                  '/store-exp-svc/v2/stores/search',
  STORE_DETAILS_APIV2:                 '/store-exp-svc/v2/stores/',
  GET_LAYOUT_CONTENT_DETAILS_API:      '/store/details/',
  GET_ECOMM_STORE_LIST:                '/store-exp-svc/v2/inventory/',

  CREATE_CART:                         '/cart-exp-svc/v1/cart',
  UPDATE_CART:                         '/cart-exp-svc/v1/cart/',
  REMOVE_ITEMS_CART:                   '/cart-exp-svc/v1/cart/',
  GET_CART:                            '/cart-exp-svc/v1/cart',
  REMOVE_ITEMS_CART_V2:                '/cart-exp-svc/v2/cart/',
  GET_CART_V2:                         '/cart-exp-svc/v2/cart',

  PLACE_ORDER:                         '/order-exp-svc/v1/orders/',
  GET_ORDER_DETAIL:                    '/order-exp-svc/v1/orders/',
  GET_ALL_ORDERS:                      '/order-exp-svc/v1/orders',
  GET_ALL_ORDERS_V2:                   '/order-exp-svc/v2/orders',

  PAYPAL_PAYMENT_V2:                   '/payment-exp-svc/v2/payment/',
  PAYPAL_PAYMENT:                      '/payment-exp-svc/v1/payment/',

  GET_ADDRESS_TYPEAHEAD:               '/address-exp-svc/v1/address',
} as const

/**
 * The names in the table, not its paths. Entries with the same path, such as `CREATE_CART` and
 * `GET_CART`, therefore stay separate keys, and a remote table can redirect one without the other.
 * The union follows the table: a new row is accepted by `getEndPointUrl` at once, and removing or
 * renaming one turns its remaining typed uses into compile errors. Names that have no built-in
 * path don't belong here; `RemoteEndpointKey` lists them, and their lookup can give undefined. A
 * remote table is matched by these same names at run time, so a renamed key no longer finds its
 * stored override.
 */
export type EndpointKey = keyof typeof ENDPOINT_URLS
