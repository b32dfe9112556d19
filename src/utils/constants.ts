/*
 * Gathers the fixed values that the app compares, shows or puts into addresses. The brand and the
 * store addresses are copied from the build settings once, when the module loads. Display texts
 * and service codes often differ only in case or spacing, so they can't replace each other. Some
 * values contain others: '/tavlo-coupons-activity' contains '/tavlo-coupons', so code that looks
 * for a part of a path must try the longer one first. `as const` fixes the types only and doesn't
 * freeze the objects at run time.
 */
import {buildSettings} from '../config/buildSettings'

/** The brand of this build. */
export const AppType = buildSettings.AppType

// Upgrade prompt and the app's store pages
export const UPDATE_NOW = 'Update now'
export const LATER = 'Later'
export const UPDATE = 'Update'
/**
 * The keys are those of `UpgradeTexts` in alerts.ts, so the object can be passed to
 * `showUpgradeAppAlert` as it is. All keys are optional there, so renaming one here would still
 * compile but leave that alert without its title or message.
 */
export const UPDATE_MESSAGE = {
  FORCE_UPGRADE_TITLE: 'App Update Required',
  FORCE_UPGRADE_MESSAGE: 'An update is required to continue using the app. Please update now.',
  UPDATE_TITLE: 'App Update Available',
  UPDATE_MESSAGE: 'An update is available. Would you like to update now?',
} as const
export const IOS_APP_STORE_URL = buildSettings.iosAppStoreUrl
export const ANDROID_APP_STORE_URL = buildSettings.androidAppStoreUrl
export const IOS_APP_URL = buildSettings.iosAppUrl
export const ANDROID_APP_URL = buildSettings.androidAppUrl

// Account
export const EDIT = 'Edit'
export const CHANGE = 'Change'
export const SELECT = 'Select'
export const SELECT_A_STORE = 'Select a Store'
export const COMMUNICATIONS = 'Communications'
export const APP_SETTINGS = 'App Settings'
export const PRIVACY_OPTIONS = 'Privacy Options'
/**
 * The full stop belongs to the value, so a comparison with 'Privacy Policy' fails.
 */
export const PRIVACY_POLICY = 'Privacy Policy.'
export const FACE_ID_SWITCH_ENABLED = 'Yes'
/**
 * Both switch values are non-empty texts and therefore truthy. Compare with the constant instead
 * of testing the value itself.
 */
export const FACE_ID_SWITCH_DISABLED = 'No'
export const EMBED_PDF_ANDROID = buildSettings.EMBED_PDF_ANDROID

// Ratings
export const OUT_OF = 'out of'
export const REVIEWS_RECOMMENDED_THIS_PRODUCT = 'reviews recommended this product.'
/**
 * A text, not a number: adding 1 to it gives '51', so convert it before calculating.
 */
export const MAX_RATING_VALUE = '5'
export const STAR = 'star'

// Notices and titles
export const UNCLIP_SUCCESS = '1 Coupon has been unclipped'
export const MY_FAVORITE_TITLE = 'My Favorites'

// Kinds of the profile alert banner
export const PROFILE_ERROR = 'Error'
export const PROFILE_SUCCESS = 'Success'
export const PROFILE_WARNING = 'Warning'
export const PROFILE_INFORMATIONAL = 'Informational'

// Sections of the coupon detail, in their order, and the refinement of the category filter
export const EXPIRING = 'Expiring'
export const ASSOCIATE_OFFER = 'Associate Offer'
export const OFFER = 'Offer'
export const BRAND = 'Brand'
export const EXP_DATE = 'ExpirationDate'
export const DESCRIPTION = 'Description'
export const CATEGORY = 'Category'

// Icon names
export const EMAIL = 'email-outline'
export const CLOSE_BLACK_SHARP = 'close-sharp'

// Catalogue and search
export const CHANNEL_ID = 'kovex-2'
export const MAIN_CATEGORY_ID = 'shop-by-department'
export const TRENDING_ID = 'type=TRENDING'
export const KEYWORD = 'keyword='
/**
 * Begins with '&' because it follows another parameter: 'keyword=' with 'milk' and this gives
 * 'keyword=milk&type=TYPEAHEAD'. The search word must be encoded first, or an '&' in it would end
 * the keyword early.
 */
export const TYPEAHEAD_ID = '&type=TYPEAHEAD'
export const SEARCH_PLP_PAGE_SIZE = 15
export const EMPTY_SEARCH_RESULT_DELAY = 1000
export const SEARCH_COUPON = 'SearchCoupons'
export const PRODUCT_LISTING = 'searchProductListing'
export const CATEGORY_SUFFIX = '-kx'
export const CATEGORY_PREFIX = 'kx-'
/**
 * Also the beginning of 'https', so a test for this beginning accepts both schemes. It is looser
 * than `isWebAddress`, which requires '://' as well.
 */
export const HTTP = 'http'

// Stock
export const INSTOCK = 'INSTOCK'
/**
 * Equal to `StockStatusTypeAPI.InStock`. The spelling without the underscore is a different value,
 * and a comparison with one misses the other.
 */
export const IN_STOCK = 'IN_STOCK'
export const StockStatusType = {
  InStock: 'In Stock',
  LowStock: 'Limited Stock',
  OutOfStock: 'Out of Stock',
} as const
/**
 * Has the same keys as `StockStatusType`, so the key leads from code to text: 'LIMITED_STOCK' is
 * `LowStock`, which reads 'Limited Stock'. Add a new status to both objects.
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

// Coupons
export const AVAILABLE = 'AVAILABLE'
export const CLIPPED = 'CLIPPED'
export const REDEEMED = 'REDEEMED'
export const EXPIRED = 'EXPIRED'
/**
 * Compare the whole value: 'CLIPPED' and, apart from its first letters, 'UNCLIP' contain this text
 * too.
 */
export const CLIP = 'CLIP'
export const UNCLIP = 'UNCLIP'
export const ALL_COUPONS = 'ALL_COUPONS'
export const RELATED_COUPONS = 'RELATED_COUPONS'
export const COUPONS_FOR_YOU = 'COUPONS_FOR_YOU'
export const SPONSORED_COUPON_FLAG = 'featured'
/** The shopper token of an account for which the coupon service issued none. */
export const ERROR_TOKEN = 'errorToken'
/** Shared by all screens: each login writes the number of clipped coupons into the second title. */
export const SEARCH_COUPONS_IBOTTA_TABS: string[] = [
  'Recommended',
  'Clipped(0)',
  'Associate Offers',
  'Expiring Soon',
]

// Banner ads
export const BANNER_AD_IMPRESSION = 'banner_ad_impression'
export const BANNER_AD_CLICK = 'banner_ad_click'
export const BANNER_EVENT_TYPE = {CLICK: 'click', IMPRESSION: 'impression'} as const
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
 * Look values up instead of deriving them from the key: `MID_PAGE_BANNER` is 'midpage-banner', and
 * `HERO_CAROUSEL_BANNER` ends in '-app'.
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

// Lengths of inputs
export const MAX_INPUT_LENGTH = 100
export const MAX_ZIP_CODE_LENGTH = 5
export const MAX_PHONE_NUMBER_LENGTH = 12
/**
 * The longest number that `isValidCardNumber` accepts. It leaves no room for spaces between groups
 * of digits.
 */
export const MAX_CARD_LENGTH = 16
/**
 * Fits '03/24'. `isValidCardExpiry` also accepts a year of four digits, but '01/2025' has seven
 * characters and is too long for this limit.
 */
export const MAX_CARD_EXPIRY_LENGTH = 5
export const MAX_PHONE_NUMBER_LENGTH_CARD = 20

// Counts
export const MAX_SHOPPING_LIST_LIMIT = 16
export const maxOrderQuantity = 100
export const PRODUCT_COUNTER_MIN_COUNT = 1
export const PRODUCT_COUNTER_MAX_COUNT = 6
export const PRODUCT_COUNTER_ICON_TYPE_REMOVE = 'remove'
export const PRODUCT_COUNTER_ICON_TYPE_ADD = 'add'

// Place of the quantity pop-up, in design points
export const COUNTER_POPUP_MAX_HEIGHT = 380
export const COUNTER_POPUP_MIN_HEIGHT = 60
export const COUNTER_POPUP_MAX_WIDTH = 120
export const COUNTER_POPUP_MIN_WIDTH = 80
export const COUNTER_POPUP_MAX_WIDTH_OFFSET = 90
export const COUNTER_POPUP_MIN_WIDTH_OFFSET = 15

export const fontPercentage = 0.1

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

/** Reviews from this client offer the helpful votes. */
export const SOURCE_CLIENT = 'kovex'

// Payment
export const CardType = {
  VISA: 'Visa',
  MASTER: 'Master',
  AMEX: 'Amex',
  DISCOVERY: 'Discover',
  amex: 'amex',
} as const
/**
 * These spellings differ from those of `CardType`: 'mastercard' here is 'Master' there, and
 * 'american express' is 'Amex'. A result of `getCardType` must be mapped before it is compared
 * with them.
 */
export const CardTypeCyberSource = {
  visa: 'visa',
  mastercard: 'mastercard',
  amex: 'american express',
  discover: 'discover',
} as const
export const STATUS_AUTHORIZED = 'AUTHORIZED'
export const creditCardType = 'Credit Card'

// Orders
export const TypesOfOrderStatus = {
  ReadyForPickup: 'Ready for Pickup',
  Processing: 'Processing',
  Shipped: 'Shipped',
  ShipToStore: 'Ship To Store',
  ShipToHome: 'Ship To Home',
  PickedUp: 'Picked Up',
  Canceled: 'Canceled',
  Delivered: 'Delivered',
  'Ready for pickup now': 'Ready for pickup',
  'Picked Up': 'Picked Up',
  Returned: 'Returned',
  'Partially Returned': 'Partially Returned',
} as const
/**
 * Each value repeats its key, and the keys are those of `TypesOfOrderStatus`, which holds the text
 * to show: 'ReadyForPickup' leads to 'Ready for Pickup'. 'PickedUp' and 'Picked Up' are separate
 * codes with the same text.
 */
export const OrderItemStatus = {
  ReadyForPickup: 'ReadyForPickup',
  Processing: 'Processing',
  Shipped: 'Shipped',
  ShipToStore: 'ShipToStore',
  ShipToHome: 'ShipToHome',
  PickedUp: 'PickedUp',
  Canceled: 'Canceled',
  Delivered: 'Delivered',
  'Ready for pickup now': 'Ready for pickup now',
  'Picked Up': 'Picked Up',
  Returned: 'Returned',
  'Partially Returned': 'Partially Returned',
} as const
/**
 * 'Cancelled' has two l's here but one in the order statuses, so the two can't be compared
 * directly.
 */
export const OrderQuantityType = {
  Ordered: 'Ordered',
  Cancelled: 'Cancelled',
  Returned: 'Returned',
  Fulfilled: 'Fulfilled',
} as const

// Other
/** Stands in an analytics parameter whose value is missing. */
export const NAN = 'NaN'
export const OccasionDriverTemplateFull = 'full'
/**
 * Lower case and with its dot: an address that ends in '.PDF', or has a query after the extension,
 * doesn't end with this text.
 */
export const PDF_EXT = '.pdf'
