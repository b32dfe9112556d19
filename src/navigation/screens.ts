// biome-ignore-all format: one line per screen
import {plainScreen} from '../screens/shared/PlainScreen'

type ReLoginSheetProps = {
  targetScreenName: string
  showModalOpen: boolean
  setShowModalOpen: (isOpen: boolean) => void
}

/** The screens by name. A screen that is there is loaded with `lazyScreen(() => import('…'), 'ItsName')`. */
export const screens = {
  // First run, onboarding steps and sign-in. The first-run screen is not lazy: its start checks come before links.
  OnBoardingScreen:              plainScreen('OnBoardingScreen'),
  WelcomeScreen:                 plainScreen('WelcomeScreen'),
  BiometricScreen:               plainScreen('BiometricScreen'),
  EnableMyLocationScreen:        plainScreen('EnableMyLocationScreen'),
  EnableNotification:            plainScreen('EnableNotification'),
  EnableNotificationScreen:      plainScreen('EnableNotificationScreen'),
  LoginScreen:                   plainScreen('LoginScreen'),
  SignUpScreen:                  plainScreen('SignUpScreen'),
  PhoneNumberVerificationScreen: plainScreen('PhoneNumberVerificationScreen'),
  ResetPasswordScreen:           plainScreen('ResetPasswordScreen'),
  RecoveryLinkScreen:            plainScreen('RecoveryLinkScreen'),
  ChangePassword:                plainScreen('ChangePassword'),
  ChangePasswordConfirmation:    plainScreen('ChangePasswordConfirmation'),

  // App shell
  WhatsNewScreen:                plainScreen('WhatsNewScreen'),
  WebViewScreen:                 plainScreen('WebViewScreen'),
  IFrameScreen:                  plainScreen('IFrameScreen'),
  LinkingErrorScreen:            plainScreen('LinkingErrorScreen'),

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
