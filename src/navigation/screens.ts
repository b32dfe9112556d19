// biome-ignore-all format: one line per screen
import {lazyComponent as lazyScreen} from '../components/layout/lazyComponent'
import {OnBoardingScreen} from '../screens/onboarding/OnBoardingScreen'
import {PlainHomeScreen} from '../screens/shared/PlainHomeScreen'
import {PlainReLogin} from '../screens/shared/PlainReLogin'
import {plainScreen} from '../screens/shared/PlainScreen'
import {PlainStoreFinderScreen} from '../screens/shared/PlainStoreFinderScreen'

/** The screens by name. A screen that is there is loaded with `lazyScreen(() => import('…'), 'ItsName')`. */
export const screens = {
  // First run, onboarding steps and sign-in. The first-run screen is not lazy: its start checks come before links.
  OnBoardingScreen:              OnBoardingScreen,
  WelcomeScreen:                 lazyScreen(() => import('../screens/onboarding/WelcomeScreen'), 'WelcomeScreen'),
  BiometricScreen:               lazyScreen(() => import('../screens/onboarding/BiometricScreen'), 'BiometricScreen'),
  EnableMyLocationScreen:        lazyScreen(() => import('../screens/onboarding/EnableMyLocationScreen'), 'EnableMyLocationScreen'),
  EnableNotification:            lazyScreen(() => import('../screens/onboarding/EnableNotification'), 'EnableNotification'),
  EnableNotificationScreen:      lazyScreen(() => import('../screens/onboarding/EnableNotification'), 'EnableNotificationScreen'),
  LoginScreen:                   lazyScreen(() => import('../screens/login/LoginScreen'), 'LoginScreen'),
  SignUpScreen:                  lazyScreen(() => import('../screens/signUp/SignUpScreen'), 'SignUpScreen'),
  PhoneNumberVerificationScreen: lazyScreen(() => import('../screens/phoneVerification/PhoneNumberVerificationScreen'), 'PhoneNumberVerificationScreen'),
  ResetPasswordScreen:           lazyScreen(() => import('../screens/passwords/ResetPasswordScreen'), 'ResetPasswordScreen'),
  RecoveryLinkScreen:            lazyScreen(() => import('../screens/passwords/RecoveryLinkScreen'), 'RecoveryLinkScreen'),
  ChangePassword:                lazyScreen(() => import('../screens/passwords/ChangePassword'), 'ChangePassword'),
  ChangePasswordConfirmation:    lazyScreen(() => import('../screens/passwords/ChangePasswordConfirmation'), 'ChangePasswordConfirmation'),

  // App shell
  WhatsNewScreen:                lazyScreen(() => import('../screens/whatsNew/WhatsNewScreen'), 'WhatsNewScreen'),
  WebViewScreen:                 lazyScreen(() => import('../screens/webPages/WebViewScreen'), 'WebViewScreen'),
  IFrameScreen:                  lazyScreen(() => import('../screens/webPages/IFrameScreen'), 'IFrameScreen'),
  LinkingErrorScreen:            lazyScreen(() => import('../screens/linkingError/LinkingErrorScreen'), 'LinkingErrorScreen'),

  // Home
  HomeScreen:                    PlainHomeScreen,
  LandingScreen:                 plainScreen('Occasion'),

  // Stores
  StoreFinderScreen:             PlainStoreFinderScreen,
  StoreDetailsScreen:            plainScreen('Store Details'),
  ChooseAStoreScreen:            plainScreen('Choose a Store'),

  // Coupons
  CouponScreen:                  plainScreen('Coupons'),
  CouponGuestScreen:             plainScreen('Coupons'),
  CouponDetailScreen:            plainScreen('Coupon'),
  CouponCategoryListScreen:      plainScreen('Coupon Category'),
  ExploreCouponCategories:       plainScreen('Coupon Categories'),
  RedeemExpiredCouponScreen:     plainScreen('Past Coupons'),

  // Weekly ad
  AdsBooksScreen:                plainScreen('Weekly Ad'),
  AdsBooksLandingScreen:         plainScreen('Ad'),
  FullAdViewScreen:              plainScreen('Ad Page'),

  // Catalogue, search and scanning
  MainCategoryScreen:            plainScreen('Categories'),
  SubCategoryScreen:             plainScreen('Category'),
  ProductListScreen:             plainScreen('Products'),
  ProductDetailScreen:           plainScreen('Product'),
  BrandedLandingScreen:          plainScreen('Brand'),
  SearchPlpScreen:               plainScreen('Search Results'),
  SearchProductListing:          plainScreen('Search'),
  ScanProductScreen:             plainScreen('Scanner'),

  // Favourites
  ShoppingListScreen:            plainScreen('Favorites Lists'),
  ShoppingListDetailScreen:      plainScreen('Favorites List'),
  MyFavoriteScreen:              plainScreen('Favorites'),

  // Cart, checkout and orders
  CartScreen:                    plainScreen('Cart'),
  CheckOutScreen:                plainScreen('Checkout'),
  OrderConfirmationScreen:       plainScreen('Order Confirmation'),
  OrderListScreen:               plainScreen('Orders'),
  OrderStatusScreen:             plainScreen('Order Status'),
  ViewOrderDetailScreen:         plainScreen('Order Details'),

  /** Lies above the tabs and asks a signed-in shopper for the password when the cart's token is gone. */
  KXRefreshTokenLogin:           PlainReLogin,

  // Account, More tab and inbox
  PlpScreen:                     plainScreen('More'),
  AccountScreen:                 plainScreen('Account'),
  ProfileScreen:                 plainScreen('Profile'),
  AccountSubSettings:            plainScreen('Settings'),
  DeleteAccountScreen:           plainScreen('Delete Account'),
  MobileSmsCommunication:        plainScreen('Text Messages'),
  LegalScreen:                   plainScreen('Legal'),
  InboxMessageScreen:            plainScreen('Inbox'),
  InboxMessageDetailScreen:      plainScreen('Message'),
}
