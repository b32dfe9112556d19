/*
 * Decides which routes each navigation stack offers, with which screen and which presentation.
 * Each row of the table pairs a route with a screen and carries one mark per stack, where a dot
 * leaves the route out and the other marks select options. `markOf` picks the mark for one stack
 * and `isRegistered` turns it into yes or no, so `rowsOf`, which builds a stack's list, and
 * `stackHolds`, which answers for a single name, agree. `rootOf` finds the row that a stack starts
 * with. The tab names are a separate list that `isTab` searches.
 */
import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'
import {isAppZV} from '@/config/brand'
import RouteNames, {myFavoriteScreen, type RouteName} from '@/utils/routeNames'
import {CouponsRootScreen} from './CouponsRootScreen'
import {ShopScreen} from './ShopScreen'
import type {StackRow} from './Stack'
import {screens} from './screens'

// The columns of the table, in order
const stackNames = ['home', 'shop', 'weeklyAd', 'coupons', 'cart', 'account', 'more', 'onboarding'] as const

/**
 * A name's position in the array is its column in the table: 'home' is column 0 and 'onboarding'
 * is column 7. Adding or moving a name therefore needs the same change in the marks of each row,
 * and the compiler won't ask for it.
 */
export type StackName = (typeof stackNames)[number]

/** How a stack presents a route. "R" is the stack's first screen, "z" a card that only Zolvane has. */
const marks = {
  R: {},
  x: {},
  z: {},
  // No swipe closes it
  s: {gestureEnabled: false},
  // Slides up, and no swipe closes it
  m: {presentation: 'modal', gestureEnabled: false},
} satisfies Record<string, NativeStackNavigationOptions>

/**
 * The marks are plain text, so the compiler checks neither their number nor their letters. A route
 * may have several rows as long as no stack gets it twice: `enableNotification` opens one screen
 * in the first seven stacks and another in onboarding, and the dots keep the two rows apart.
 */
type Row = [name: RouteName, screen: StackRow['screen'], marks: string]

// biome-ignore format: one line per route
const table: Row[] = [
  //                                                                                  Home
  //                                                                                  | Shop
  //                                                                                  | | Weekly ad
  //                                                                                  | | | Coupons
  //                                                                                  | | | | Cart
  //                                                                                  | | | | | Account
  //                                                                                  | | | | | | More
  //                                                                                  | | | | | | | Onboarding
  // First run, onboarding steps and sign-in
  [RouteNames.onBoarding,                     screens.OnBoardingScreen,              '. . . . . . . R'],
  [RouteNames.login,                          screens.LoginScreen,                   'x x x x x x x x'],
  [RouteNames.signUp,                         screens.SignUpScreen,                  'x x x x x x x x'],
  [RouteNames.phoneVerification,              screens.PhoneNumberVerificationScreen, 'x x x x x x x x'],
  [RouteNames.biometric,                      screens.BiometricScreen,               'x m x x x x m m'],
  [RouteNames.welcomeScreen,                  screens.WelcomeScreen,                 'x x x x x x x x'],
  [RouteNames.enableMyLocation,               screens.EnableMyLocationScreen,        's s s s s s s s'],
  [RouteNames.enableNotification,             screens.EnableNotification,            's s s s s s s .'],
  [RouteNames.enableNotification,             screens.EnableNotificationScreen,      '. . . . . . . m'],
  [RouteNames.enableBiometrics,               screens.EnableNotificationScreen,      '. . . . . . . m'],
  [RouteNames.resetPassd,                     screens.ResetPasswordScreen,           'x x x x x x x x'],
  [RouteNames.resetPassdRecoveryLink,         screens.RecoveryLinkScreen,            'x x x x x x x x'],
  [RouteNames.changePassd,                    screens.ChangePassword,                'x x x x x x x x'],
  [RouteNames.changePassdConfirmation,        screens.ChangePasswordConfirmation,    'x x x x x x x x'],

  // Home and web pages
  [RouteNames.home,                           screens.HomeScreen,                    'R . . . . . . .'],
  [RouteNames.landingOccasion,                screens.LandingScreen,                 'x . . . . . . .'],
  [RouteNames.linkingError,                   screens.LinkingErrorScreen,            'x . . . . . . .'],
  [RouteNames.iFrameScreen,                   screens.IFrameScreen,                  'x . . . . . . .'],
  [RouteNames.webview,                        screens.WebViewScreen,                 'x x x x x x x x'],

  // Stores
  [RouteNames.storeFinder,                    screens.StoreFinderScreen,             'x x x x x x x x'],
  [RouteNames.storeDetails,                   screens.StoreDetailsScreen,            'x x x x x x x x'],
  [RouteNames.chooseAStore,                   screens.ChooseAStoreScreen,            'x x x x x x x x'],

  // Coupons
  [RouteNames.coupons,                        CouponsRootScreen,                     '. . . R . . . .'],
  [RouteNames.couponsGuestScreen,             screens.CouponGuestScreen,             '. . . x . . . .'],
  [RouteNames.couponDetail,                   screens.CouponDetailScreen,            'x x x x x x x x'],
  [RouteNames.couponCategoryListScreen,       screens.CouponCategoryListScreen,      'x x x x x x x x'],
  [RouteNames.exploreCouponCategoriesScreen,  screens.ExploreCouponCategories,       'x x x x x x x x'],
  [RouteNames.RedeemExpiredCouponScreen,      screens.RedeemExpiredCouponScreen,     '. . . x . . . .'],

  // Weekly ad
  [RouteNames.adsAndBooks,                    screens.AdsBooksScreen,                'x x R x x x x x'],
  [RouteNames.adsAndBooksLanding,             screens.AdsBooksLandingScreen,         'x x x x x x x x'],
  [RouteNames.fullAdView,                     screens.FullAdViewScreen,              'x x x x x x x x'],
  [RouteNames.tabAdsAndBook,                  screens.AdsBooksScreen,                '. . . . . . . x'],

  // Catalogue, search and scanning
  [RouteNames.shop,                           ShopScreen,                            '. R . . . . . .'],
  [RouteNames.mainCategory,                   screens.MainCategoryScreen,            'x x x x x x x x'],
  [RouteNames.subCategory,                    screens.SubCategoryScreen,             'x x x x x x x x'],
  [RouteNames.productList,                    screens.ProductListScreen,             'x x x x x x x x'],
  [RouteNames.productDetail,                  screens.ProductDetailScreen,           'x x x x x x x x'],
  [RouteNames.brandedLandingScreen,           screens.BrandedLandingScreen,          'x x x x . x x .'],
  [RouteNames.plpSearchResultScreen,          screens.SearchPlpScreen,               'x x x x x x x x'],
  [RouteNames.searchProductListing,           screens.SearchProductListing,          'x x x x x x x x'],
  [RouteNames.scanProductScreen,              screens.ScanProductScreen,             'x x x x x x x x'],

  // Favourites
  [RouteNames.shoppingList,                   screens.ShoppingListScreen,            'x . . . . . x .'],
  [RouteNames.shoppingListDetail,             screens.ShoppingListDetailScreen,      'x . . . . . x .'],
  [myFavoriteScreen,                          screens.MyFavoriteScreen,              'z z z z z z z .'],

  // Cart, checkout and orders
  [RouteNames.cart,                           screens.CartScreen,                    '. . . . R . . .'],
  [RouteNames.cartScreen,                     screens.CartScreen,                    '. . . . x . . .'],
  [RouteNames.checkout,                       screens.CheckOutScreen,                '. . . . x . . .'],
  [RouteNames.orderConfirmation,              screens.OrderConfirmationScreen,       '. . . . s . . .'],
  [RouteNames.orderListScreen,                screens.OrderListScreen,               '. . . . . . x .'],
  [RouteNames.orderStatusScreen,              screens.OrderStatusScreen,             '. . . . . . x .'],
  [RouteNames.viewOrderDetails,               screens.ViewOrderDetailScreen,         '. . . . x . x .'],

  // Account, More tab and inbox
  [RouteNames.plp,                            screens.PlpScreen,                     '. . . . . . R .'],
  [RouteNames.account,                        screens.AccountScreen,                 'x . . . . R . .'],
  [RouteNames.profile,                        screens.ProfileScreen,                 'x x x x x x x .'],
  [RouteNames.subSettings,                    screens.AccountSubSettings,            'x . . . . x x x'],
  [RouteNames.deleteAccount,                  screens.DeleteAccountScreen,           'x . . . . x x .'],
  [RouteNames.mobileSmsCommunication,         screens.MobileSmsCommunication,        'x . . . . x x .'],
  [RouteNames.legal,                          screens.LegalScreen,                   '. . . . . . x .'],
  [RouteNames.inboxMessageScreen,             screens.InboxMessageScreen,            '. . . . . . x .'],
  [RouteNames.inboxMessageDetailScreen,       screens.InboxMessageDetailScreen,      '. . . . . . x .'],
]

/**
 * Splits at single spaces, so a double space would add an empty entry and shift the columns after
 * it. Example: `biometric` has 'x m x x x x m m', and 'more' is at index 6, so its mark there is
 * 'm'. A row with too few marks gives undefined for the last stacks.
 */
const markOf = ([, , text]: Row, stack: StackName) => text.split(' ')[stackNames.indexOf(stack)]

/**
 * The brand is asked at each call, not when the module loads, so the answer follows `isAppZV` at
 * that moment.
 */
const isRegistered = (row: Row, stack: StackName) => {
  const mark = markOf(row, stack)
  // Whatever isn't a dot counts as registered, even an undefined mark, so each row needs all
  // eight. Example: `myFavoriteScreen` has 'z' for 'cart' and is there only if `isAppZV()` is
  // true, while for 'onboarding' its dot decides and the brand isn't asked.
  return mark !== '.' && (mark !== 'z' || isAppZV())
}

/**
 * The filter must run first: `marks` has no key for a dot, and the cast relies on none getting
 * through. The list keeps the order of the table, so the root isn't always at its start; for
 * 'cart', `login` comes before it, and callers take the root from `rootOf`. Example:
 * `orderConfirmation` has 's' for 'cart' and gets `{gestureEnabled: false}`.
 */
export const rowsOf = (stack: StackName): StackRow[] =>
  table
    .filter(row => isRegistered(row, stack))
    .map(row => ({name: row[0], screen: row[1], options: marks[markOf(row, stack) as keyof typeof marks]}))

/**
 * The `!` holds because each column of the table has an 'R'; a new stack without one would throw
 * here. With two, the upper row would win. Example: for 'more' the search ends at `plp`, whose 'R'
 * is at index 6. The brand plays no part, so the mark is read without `isRegistered`.
 */
export const rootOf = (stack: StackName): RouteName => table.find(row => markOf(row, stack) === 'R')![0]

/**
 * Name and mark must match in the same row, because a name can have two. For `enableNotification`
 * in 'onboarding', the first row fails on its dot and the second matches with 'm'. Rows that a
 * stack gets from outside the table, such as the coupons tab in onboarding, aren't seen here.
 */
export const stackHolds = (stack: StackName, name: RouteName) =>
  table.some(row => row[0] === name && isRegistered(row, stack))

/**
 * Only membership is read from this list, so its order has no effect on `isTab`.
 */
const tabs: RouteName[] = [
  RouteNames.tabHome,
  RouteNames.tabShop,
  RouteNames.tabAdsAndBook,
  RouteNames.tabCoupons,
  RouteNames.tabCart,
  RouteNames.tabMyAccount,
  RouteNames.tabMore,
]

/**
 * True doesn't rule out a stack: `tabAdsAndBook` is in the list and also has a row in the
 * onboarding stack.
 */
export const isTab = (name: RouteName) => tabs.includes(name)
