/*
 * Central table of the names under which screens are registered and opened. The set of valid names
 * comes from RouteParams, and the table is checked against it at compile time. The import is a
 * type only, so it leaves no dependency at run time.
 */
import type {RouteParams} from '@/types/routes'

/**
 * The keys are for use in code, the values are the actual route names, and the two often differ:
 * adsAndBooks is "AdsBooks" and orderListScreen is "OrderList". Spelling and case of a value
 * count, as in "enableBiometrics" beside "EnableNotification". "as const" keeps each value as a
 * literal type, and "satisfies" rejects a value that is no key of RouteParams. A key of
 * RouteParams without an entry here raises no error.
 */
const RouteNames = {
  // Root stack and tabs
  dashboard: 'Dashboard',
  onBoardingStack: 'OnBoardingStack',
  whatsNewScreen: 'WhatsNewScreen',
  tabHome: 'TabHome',
  tabShop: 'TabShop',
  tabAdsAndBook: 'TabAdsAndBooks',
  tabCoupons: 'TabCoupons',
  tabCart: 'TabCart',
  tabMyAccount: 'TabMyAccount',
  tabMore: 'TabMore',

  // Onboarding and sign-in
  onBoarding: 'OnBoarding',
  login: 'Login',
  signUp: 'SignUp',
  phoneVerification: 'PhoneVerification',
  welcomeScreen: 'WelcomeScreen',
  enableNotification: 'EnableNotification',
  enableBiometrics: 'enableBiometrics',
  enableMyLocation: 'enableMyLocation',
  biometric: 'Biometric',
  resetPassd: 'ResetPassd',
  resetPassdRecoveryLink: 'ResetPassdRecoveryLink',
  changePassd: 'ChangePassd',
  changePassdConfirmation: 'changePassdConfirmation',

  // Home and content
  home: 'Home',
  webview: 'WebView',
  iFrameScreen: 'iFrameScreen',
  landingOccasion: 'LandingOccasion',
  brandedLandingScreen: 'BrandedLandingScreen',
  authToastError: 'authToastError',
  linkingError: 'LinkingErrorScreen',

  // Weekly ad
  adsAndBooks: 'AdsBooks',
  adsAndBooksLanding: 'AdsBooksLanding',
  fullAdView: 'FullAdView',

  // Coupons
  coupons: 'coupons',
  couponDetail: 'CouponDetailComponent',
  couponsGuestScreen: 'couponsGuestScreen',
  couponCategoryListScreen: 'CouponCategoryListScreen',
  exploreCouponCategoriesScreen: 'ExploreCouponCategoriesScreen',
  RedeemExpiredCouponScreen: 'RedeemExpiredCouponScreen',

  // Catalogue, search and scanning
  shop: 'Shop',
  mainCategory: 'MainCategory',
  subCategory: 'SubCategory',
  productList: 'ProductList',
  productDetail: 'ProductDetail',
  searchProductListing: 'SearchProductListing',
  plpSearchResultScreen: 'PlpSearchResultScreen',
  scanProductScreen: 'ScanProductScreen',

  // Stores
  storeFinder: 'StoreFinder',
  storeDetails: 'StoreDetails',
  chooseAStore: 'KXChooseAStore',

  // Favourite lists
  shoppingList: 'ShoppingList',
  shoppingListDetail: 'ShoppingListDetail',

  // Cart, checkout and orders
  cart: 'Cart',
  cartScreen: 'CartScreen',
  checkout: 'Checkout',
  orderConfirmation: 'orderConfirmation',
  orderListScreen: 'OrderList',
  orderStatusScreen: 'OrderStatus',
  viewOrderDetails: 'ViewOrderDetails',

  // Account, More tab and inbox
  plp: 'Plp',
  account: 'Account',
  profile: 'Profile',
  subSettings: 'SubSettings',
  deleteAccount: 'DeleteAccount',
  mobileSmsCommunication: 'MobileSmsCommunication',
  legal: 'Legal',
  inboxMessageScreen: 'inboxMessageScreen',
  inboxMessageDetailScreen: 'inboxMessageDetailScreen',
} as const satisfies Record<string, keyof RouteParams>

/**
 * Stands apart from the table, so the check against RouteParams does not cover it.
 */
export const myFavoriteScreen = 'MyFavoriteScreen'

/**
 * Derived from RouteParams and not from the table, so it also admits routes that have no entry
 * above.
 */
export type RouteName = keyof RouteParams

export default RouteNames
