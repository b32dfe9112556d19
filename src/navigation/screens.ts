// biome-ignore-all format: one line per screen
import {lazyComponent as lazyScreen} from '@/components/layout/lazyComponent'
import {OnBoardingScreen} from '@/screens/onboarding/OnBoardingScreen'

/** The screens by name. The code of each is loaded when it first opens; the second argument is its export. */
export const screens = {
  // First run, onboarding steps and sign-in. The first-run screen isn't lazy, because its start-up checks must run before links open.
  OnBoardingScreen:              OnBoardingScreen,
  WelcomeScreen:                 lazyScreen(() => import('@/screens/onboarding/WelcomeScreen'), 'WelcomeScreen'),
  BiometricScreen:               lazyScreen(() => import('@/screens/onboarding/BiometricScreen'), 'BiometricScreen'),
  EnableMyLocationScreen:        lazyScreen(() => import('@/screens/onboarding/EnableMyLocationScreen'), 'EnableMyLocationScreen'),
  EnableNotification:            lazyScreen(() => import('@/screens/onboarding/EnableNotification'), 'EnableNotification'),
  EnableNotificationScreen:      lazyScreen(() => import('@/screens/onboarding/EnableNotification'), 'EnableNotificationScreen'),
  LoginScreen:                   lazyScreen(() => import('@/screens/login/LoginScreen'), 'LoginScreen'),
  SignUpScreen:                  lazyScreen(() => import('@/screens/signUp/SignUpScreen'), 'SignUpScreen'),
  PhoneNumberVerificationScreen: lazyScreen(() => import('@/screens/phoneVerification/PhoneNumberVerificationScreen'), 'PhoneNumberVerificationScreen'),
  ResetPasswordScreen:           lazyScreen(() => import('@/screens/passwords/ResetPasswordScreen'), 'ResetPasswordScreen'),
  RecoveryLinkScreen:            lazyScreen(() => import('@/screens/passwords/RecoveryLinkScreen'), 'RecoveryLinkScreen'),
  ChangePassword:                lazyScreen(() => import('@/screens/passwords/ChangePassword'), 'ChangePassword'),
  ChangePasswordConfirmation:    lazyScreen(() => import('@/screens/passwords/ChangePasswordConfirmation'), 'ChangePasswordConfirmation'),

  // App shell
  WhatsNewScreen:                lazyScreen(() => import('@/screens/whatsNew/WhatsNewScreen'), 'WhatsNewScreen'),
  WebViewScreen:                 lazyScreen(() => import('@/screens/webPages/WebViewScreen'), 'WebViewScreen'),
  IFrameScreen:                  lazyScreen(() => import('@/screens/webPages/IFrameScreen'), 'IFrameScreen'),
  LinkingErrorScreen:            lazyScreen(() => import('@/screens/linkingError/LinkingErrorScreen'), 'LinkingErrorScreen'),

  // Home
  HomeScreen:                    lazyScreen(() => import('@/screens/home/HomeScreen'), 'HomeScreen'),
  LandingScreen:                 lazyScreen(() => import('@/screens/home/occasion/LandingScreen'), 'LandingScreen'),

  // Stores
  StoreFinderScreen:             lazyScreen(() => import('@/screens/stores/finder/StoreFinderScreen'), 'StoreFinderScreen'),
  StoreDetailsScreen:            lazyScreen(() => import('@/screens/stores/details/StoreDetailsScreen'), 'StoreDetailsScreen'),
  ChooseAStoreScreen:            lazyScreen(() => import('@/screens/stores/chooser/ChooseAStoreScreen'), 'ChooseAStoreScreen'),

  // Coupons
  CouponScreen:                  lazyScreen(() => import('@/screens/coupons/CouponScreen'), 'CouponScreen'),
  CouponGuestScreen:             lazyScreen(() => import('@/screens/coupons/CouponGuestScreen'), 'CouponGuestScreen'),
  CouponDetailScreen:            lazyScreen(() => import('@/screens/coupons/CouponDetailScreen'), 'CouponDetailScreen'),
  CouponCategoryListScreen:      lazyScreen(() => import('@/screens/coupons/CouponCategoryListScreen'), 'CouponCategoryListScreen'),
  ExploreCouponCategories:       lazyScreen(() => import('@/screens/coupons/ExploreCouponCategories'), 'ExploreCouponCategories'),
  RedeemExpiredCouponScreen:     lazyScreen(() => import('@/screens/coupons/RedeemExpiredCouponScreen'), 'RedeemExpiredCouponScreen'),

  // Weekly ad
  AdsBooksScreen:                lazyScreen(() => import('@/screens/weeklyAd/AdsBooksScreen'), 'AdsBooksScreen'),
  AdsBooksLandingScreen:         lazyScreen(() => import('@/screens/weeklyAd/AdsBooksLandingScreen'), 'AdsBooksLandingScreen'),
  FullAdViewScreen:              lazyScreen(() => import('@/screens/weeklyAd/FullAdViewScreen'), 'FullAdViewScreen'),

  // Catalogue, search and scanning
  MainCategoryScreen:            lazyScreen(() => import('@/screens/catalogue/MainCategoryScreen'), 'MainCategoryScreen'),
  SubCategoryScreen:             lazyScreen(() => import('@/screens/catalogue/SubCategoryScreen'), 'SubCategoryScreen'),
  ProductListScreen:             lazyScreen(() => import('@/screens/catalogue/ProductListScreen'), 'ProductListScreen'),
  ProductDetailScreen:           lazyScreen(() => import('@/screens/productDetail/ProductDetailScreen'), 'ProductDetailScreen'),
  BrandedLandingScreen:          lazyScreen(() => import('@/screens/catalogue/BrandedLandingScreen'), 'BrandedLandingScreen'),
  SearchPlpScreen:               lazyScreen(() => import('@/screens/search/SearchPlpScreen'), 'SearchPlpScreen'),
  SearchProductListing:          lazyScreen(() => import('@/screens/search/SearchProductListing'), 'SearchProductListing'),
  ScanProductScreen:             lazyScreen(() => import('@/screens/scanner/ScanProductScreen'), 'ScanProductScreen'),

  // Favourites
  ShoppingListScreen:            lazyScreen(() => import('@/screens/favorites/lists/ShoppingListScreen'), 'ShoppingListScreen'),
  ShoppingListDetailScreen:      lazyScreen(() => import('@/screens/favorites/listDetail/ShoppingListDetailScreen'), 'ShoppingListDetailScreen'),
  MyFavoriteScreen:              lazyScreen(() => import('@/screens/favorites/myFavorites/MyFavoriteScreen'), 'MyFavoriteScreen'),

  // Cart, checkout and orders
  CartScreen:                    lazyScreen(() => import('@/screens/cart/CartScreen'), 'CartScreen'),
  CheckOutScreen:                lazyScreen(() => import('@/screens/checkout/CheckOutScreen'), 'CheckOutScreen'),
  OrderConfirmationScreen:       lazyScreen(() => import('@/screens/orders/confirmation/OrderConfirmationScreen'), 'OrderConfirmationScreen'),
  OrderListScreen:               lazyScreen(() => import('@/screens/orders/history/OrderListScreen'), 'OrderListScreen'),
  OrderStatusScreen:             lazyScreen(() => import('@/screens/orders/status/OrderStatusScreen'), 'OrderStatusScreen'),
  ViewOrderDetailScreen:         lazyScreen(() => import('@/screens/orders/detail/ViewOrderDetailScreen'), 'ViewOrderDetailScreen'),

  /** Opens above the tabs and asks a signed-in shopper for the password if the cart's token is missing. */
  KXRefreshTokenLogin:           lazyScreen(() => import('@/components/organisms/pickupCart/KXRefreshTokenLogin'), 'KXRefreshTokenLogin'),

  // Account, More tab and inbox
  PlpScreen:                     lazyScreen(() => import('@/screens/more/PlpScreen'), 'PlpScreen'),
  AccountScreen:                 lazyScreen(() => import('@/screens/account/AccountScreen'), 'AccountScreen'),
  ProfileScreen:                 lazyScreen(() => import('@/screens/account/profile/ProfileScreen'), 'ProfileScreen'),
  AccountSubSettings:            lazyScreen(() => import('@/screens/account/settings/AccountSubSettings'), 'AccountSubSettings'),
  DeleteAccountScreen:           lazyScreen(() => import('@/screens/account/DeleteAccountScreen'), 'DeleteAccountScreen'),
  MobileSmsCommunication:        lazyScreen(() => import('@/screens/account/settings/MobileSmsCommunication'), 'MobileSmsCommunication'),
  LegalScreen:                   lazyScreen(() => import('@/screens/account/LegalScreen'), 'LegalScreen'),
  InboxMessageScreen:            lazyScreen(() => import('@/screens/more/inbox/InboxMessageScreen'), 'InboxMessageScreen'),
  InboxMessageDetailScreen:      lazyScreen(() => import('@/screens/more/inbox/InboxMessageDetailScreen'), 'InboxMessageDetailScreen'),
}
