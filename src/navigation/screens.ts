// biome-ignore-all format: one line per screen
import {OnBoardingScreen} from '../screens/onboarding/OnBoardingScreen'
import {plainScreen} from '../screens/shared/PlainScreen'
import {lazyScreen} from './lazyScreen'

type ReLoginSheetProps = {
  targetScreenName: string
  showModalOpen: boolean
  setShowModalOpen: (isOpen: boolean) => void
}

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
  HomeScreen:                    plainScreen('HomeScreen'),
  LandingScreen:                 plainScreen('LandingScreen'),

  // Stores
  StoreFinderScreen:             plainScreen('StoreFinderScreen'),
  StoreDetailsScreen:            plainScreen('StoreDetailsScreen'),
  ChooseAStoreScreen:            plainScreen('ChooseAStoreScreen'),

  // Coupons
  CouponScreen:                  plainScreen('CouponScreen'),
  CouponGuestScreen:             plainScreen('CouponGuestScreen'),
  CouponDetailScreen:            plainScreen('CouponDetailScreen'),
  CouponCategoryListScreen:      plainScreen('CouponCategoryListScreen'),
  ExploreCouponCategories:       plainScreen('ExploreCouponCategories'),
  RedeemExpiredCouponScreen:     plainScreen('RedeemExpiredCouponScreen'),

  // Weekly ad
  AdsBooksScreen:                plainScreen('AdsBooksScreen'),
  AdsBooksLandingScreen:         plainScreen('AdsBooksLandingScreen'),
  FullAdViewScreen:              plainScreen('FullAdViewScreen'),

  // Catalogue, search and scanning
  MainCategoryScreen:            plainScreen('MainCategoryScreen'),
  SubCategoryScreen:             plainScreen('SubCategoryScreen'),
  ProductListScreen:             plainScreen('ProductListScreen'),
  ProductDetailScreen:           plainScreen('ProductDetailScreen'),
  BrandedLandingScreen:          plainScreen('BrandedLandingScreen'),
  SearchPlpScreen:               plainScreen('SearchPlpScreen'),
  SearchProductListing:          plainScreen('SearchProductListing'),
  ScanProductScreen:             plainScreen('ScanProductScreen'),

  // Favourites
  ShoppingListScreen:            plainScreen('ShoppingListScreen'),
  ShoppingListDetailScreen:      plainScreen('ShoppingListDetailScreen'),
  MyFavoriteScreen:              plainScreen('MyFavoriteScreen'),

  // Cart, checkout and orders
  CartScreen:                    plainScreen('CartScreen'),
  CheckOutScreen:                plainScreen('CheckOutScreen'),
  OrderConfirmationScreen:       plainScreen('OrderConfirmationScreen'),
  OrderListScreen:               plainScreen('OrderListScreen'),
  OrderStatusScreen:             plainScreen('OrderStatusScreen'),
  ViewOrderDetailScreen:         plainScreen('ViewOrderDetailScreen'),

  /** Lies above the tabs and asks a signed-in shopper for the password when the cart's token is gone. */
  KXRefreshTokenLogin:           (_: ReLoginSheetProps) => null,

  // Account, More tab and inbox
  PlpScreen:                     plainScreen('PlpScreen'),
  AccountScreen:                 plainScreen('AccountScreen'),
  ProfileScreen:                 plainScreen('ProfileScreen'),
  AccountSubSettings:            plainScreen('AccountSubSettings'),
  DeleteAccountScreen:           plainScreen('DeleteAccountScreen'),
  MobileSmsCommunication:        plainScreen('MobileSmsCommunication'),
  LegalScreen:                   plainScreen('LegalScreen'),
  InboxMessageScreen:            plainScreen('InboxMessageScreen'),
  InboxMessageDetailScreen:      plainScreen('InboxMessageDetailScreen'),
}
