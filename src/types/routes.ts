import type {NativeStackNavigationProp} from '@react-navigation/native-stack'
import type {CategoryRecord} from './category'
import type {CouponRecord} from './coupon'
import type {FavoriteListRecord} from './favorite'
import type {OrderRecord, ShownOrder} from './order'
import type {PaymentInstrumentsCBS, PayPalPaymentInformation} from './payment'
import type {StoreRecord} from './store'
import type {RegistrationRecord} from './user'
import type {AdPageRecord, PublicationRecord} from './weeklyAd'

/** The params that a link passes to its screen: as route params, or nested in `params` next to `screen`. */
export type DeepLinkParams = {
  isComingFromDeepLink?: boolean
  /** The link as received, or a marker of `CustomScreenNavigation`. */
  deepLinkData?: string
  dataID?: string
  /** The weekly ad was opened above another screen, not as the tab's first screen. */
  isNotComingFromBottomTab?: boolean
  productId?: string
  occasionName?: string
  link?: string
  brand?: string
  /** The screen name that a brand's product list sends to analytics. */
  screenName?: string
  couponListType?: string
  isExpiringSoonTab?: boolean
  title?: string
  url?: string
  messageId?: string
  /** From a password-reset mail. */
  code?: string
  isFullOrder?: boolean
  orderDetails?: {orderId?: string}
}

/** Where the sign-in started. Every screen passes these params on to the next. */
export type OnboardingEntryParams = {
  isComingFromAccount?: boolean
  isComingFromPDP?: boolean
  /** The number of screens between the product page and the current one. */
  screenCount?: number
  isComingFromCart?: boolean
  navigateToSameScreen?: boolean
}

type FromLink = Pick<DeepLinkParams, 'isComingFromDeepLink' | 'deepLinkData'>

/** Some links pass their values nested in `params`. */
type BelowParams = {screen?: string; params?: DeepLinkParams}

type ShowBack = {showBack?: boolean}

type WebPageParams = {title?: string; url?: string}

export type LoginParams = OnboardingEntryParams & {
  /** After an upgrade the password must be typed once. */
  isNoPassSaveNav?: boolean
}

export type PhoneVerificationParams = OnboardingEntryParams & {
  /** The new account's id. */
  ciamId?: string
  /** The registration request. It is sent again with the code, and to request a new code. */
  loginResponse?: RegistrationRecord
}

export type StoreFinderParams = OnboardingEntryParams &
  BelowParams & {
    updateStore?: (store: StoreRecord) => void
    currentStore?: StoreRecord
    isLocationShared?: boolean
    currentLocation?: {latitude: number; longitude: number}
    isOnboardingJourney?: boolean
  }

export type StoreDetailsParams = OnboardingEntryParams & {
  selectedStore?: StoreRecord
  selectedStoreId?: string
  isOnboardingJourney?: boolean
  setMyStore?: (store: StoreRecord) => void
}

export type ChooseAStoreParams = {
  /** The product whose stock is shown. The cart doesn't set it. */
  productId?: string
  currentStore?: StoreRecord
  isCartScreen?: boolean
  updateStore?: (store: StoreRecord) => void
}

type CouponsParams = FromLink & {isExpiringSoonTab?: boolean; couponListType?: string}

type CouponDetailParams = BelowParams & {
  couponDetail?: CouponRecord
  couponListType?: string
  showRelated?: boolean
}

type CouponCategoryListParams = BelowParams & {
  category?: {id?: string | number; name?: string; isExpiringSoonTab?: boolean}
  /** For related coupons: category ids, joined by commas. */
  couponCategories?: string
  parentCouponId?: string
  couponListType?: string
}

type AdsBooksParams = FromLink & {
  isNotComingFromBottomTab?: boolean
  isComingFromStoreDetail?: boolean
  /** The store's number. */
  storeId?: string
  storeAddress?: string
}

type AdsBooksLandingParams = {
  selectedAd?: PublicationRecord
  /** The store's number. */
  storeId?: string
  isComingFromStoreDetail?: boolean
}

type FullAdViewParams = {
  publicationName?: string
  publicationUrl?: string
  pages: AdPageRecord[]
  categories?: PublicationRecord['categories']
  clickedPageIndex?: number
}

/** A category, or the row for all products of a category, which has its own text as `name`. */
export type CategoryRow = Partial<CategoryRecord> & {categoryName?: string; showAll?: boolean}

/** The parent categories, for the ad network's events. */
type CategoryTrail = {parentCategoryName?: string; fromL3Category?: boolean; l2Category?: string}

export type SubCategoryRouteParams = BelowParams & {rowItem?: CategoryRow; title?: string}

export type QualifyingCoupon = Pick<CouponRecord, 'id' | 'offerGroup'>

export type ProductListRouteParams = BelowParams &
  CategoryTrail & {
    rowItem?: CategoryRow
    parentDimensionId?: string
    isGlobalSearch?: boolean
    showQualifyingProducts?: boolean
    /** With `showQualifyingProducts`: the coupon whose products are shown. */
    coupon?: QualifyingCoupon
  }

export type ProductDetailRouteParams = FromLink &
  CategoryTrail & {
    productId: string
    category?: string | null
    keyword?: string | null
    /** The id of a section of the page. */
    scrollToDestination?: string
    fromScan?: boolean
    mmsPrice?: {listPrice?: number}
  }

type SearchEntryParams = {screenName?: string; ScreenNameComingFrom?: string; screen?: string}

type SearchResultParams = {
  keyword?: string
  /** Lists the brand's products in place of a search. */
  brand?: string
  screenName?: string
  isGlobalSearch?: boolean
  rowItem?: CategoryRow
}

export type ScanRouteParams = ShowBack & {couponId?: string; checkIfProductQualify?: boolean}

type OrderConfirmationParams = {
  orderData: Partial<OrderRecord>
  paymentInstrumentsCBS?: PaymentInstrumentsCBS & PayPalPaymentInformation
}

type OrderParams = FromLink & {orderDetails?: ShownOrder; isFullOrder?: boolean}

/** The route params of each screen. `undefined` means that they may be omitted. */
// biome-ignore format: one line per route
type ScreenParams = {
  // Onboarding and sign-in
  OnBoarding:                    undefined
  Login:                         LoginParams | undefined
  SignUp:                        OnboardingEntryParams | undefined
  PhoneVerification:             PhoneVerificationParams | undefined
  WelcomeScreen:                 OnboardingEntryParams | undefined
  EnableNotification:            OnboardingEntryParams | undefined
  enableBiometrics:              OnboardingEntryParams | undefined
  enableMyLocation:              OnboardingEntryParams | undefined
  Biometric:                     OnboardingEntryParams | undefined
  ResetPassd:                    undefined
  ResetPassdRecoveryLink:        undefined
  ChangePassd:                   {code?: string} | undefined
  changePassdConfirmation:       undefined

  // Home and content
  Home:                          BelowParams | undefined
  WhatsNewScreen:                BelowParams | undefined
  WebView:                       WebPageParams | undefined
  iFrameScreen:                  WebPageParams | undefined
  LandingOccasion:               BelowParams | undefined
  BrandedLandingScreen:          BelowParams | undefined
  authToastError:                undefined
  LinkingErrorScreen:            undefined

  // Weekly ad
  AdsBooks:                      AdsBooksParams | undefined
  AdsBooksLanding:               AdsBooksLandingParams | undefined
  FullAdView:                    FullAdViewParams

  // Coupons
  coupons:                       CouponsParams | undefined
  CouponDetailComponent:         CouponDetailParams
  couponsGuestScreen:            undefined
  CouponCategoryListScreen:      CouponCategoryListParams | undefined
  ExploreCouponCategoriesScreen: ShowBack | undefined
  RedeemExpiredCouponScreen:     {isExpiredListing?: boolean} | undefined

  // Catalogue, search and scanning
  Shop:                          undefined
  MainCategory:                  (ShowBack & FromLink & {categoryId?: string}) | undefined
  SubCategory:                   SubCategoryRouteParams
  ProductList:                   ProductListRouteParams
  ProductDetail:                 ProductDetailRouteParams
  SearchProductListing:          SearchEntryParams | undefined
  PlpSearchResultScreen:         SearchResultParams
  ScanProductScreen:             ScanRouteParams | undefined

  // Stores
  StoreFinder:                   StoreFinderParams | undefined
  StoreDetails:                  StoreDetailsParams | undefined
  KXChooseAStore:                ChooseAStoreParams

  // Favourite lists
  ShoppingList:                  ShowBack | undefined
  ShoppingListDetail:            {selectedItem: Partial<FavoriteListRecord>}
  MyFavoriteScreen:              ShowBack | undefined

  // Cart, checkout and orders
  Cart:                          undefined
  CartScreen:                    undefined
  Checkout:                      {payPalPaymentInformation?: PayPalPaymentInformation} | undefined
  orderConfirmation:             OrderConfirmationParams
  OrderList:                     ShowBack | undefined
  OrderStatus:                   OrderParams & {orderItemStatusId?: string}
  ViewOrderDetails:              OrderParams

  // Account, More tab and inbox
  Plp:                           (FromLink & {dataID?: string; messageId?: string}) | undefined
  Account:                       (ShowBack & {deleteAccountSuccess?: boolean}) | undefined
  Profile:                       (ShowBack & {isComingFromAccount?: boolean}) | undefined
  SubSettings:                   {title: string; url?: string}
  DeleteAccount:                 undefined
  MobileSmsCommunication:        undefined
  Legal:                         ShowBack | undefined
  inboxMessageScreen:            ShowBack | undefined
  inboxMessageDetailScreen:      {messageId: string}
}

export type ScreenName = keyof ScreenParams

export type TabName =
  'TabHome' | 'TabShop' | 'TabAdsAndBooks' | 'TabCoupons' | 'TabCart' | 'TabMyAccount' | 'TabMore'

/** Names the screen to show inside a navigator. `initial: false` keeps the navigator's first screen beneath it. */
type Inside<Routes> = {
  [Name in keyof Routes]: {screen: Name; initial?: boolean} & (undefined extends Routes[Name]
    ? {params?: Routes[Name]}
    : {params: Routes[Name]})
}[keyof Routes]

type TabParams = Record<TabName, Inside<ScreenParams> | undefined>

export type RouteParams = ScreenParams &
  TabParams & {
    Dashboard: Inside<TabParams> | undefined
    OnBoardingStack: Inside<ScreenParams> | undefined
  }

/** The arguments after a route's name: its parameters, where it needs any. */
export type ParamsOf<Name extends keyof RouteParams> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]]

/** The navigation object of any screen. */
export type Navigation = Omit<
  NativeStackNavigationProp<RouteParams>,
  'setParams' | 'replaceParams' | 'pushParams'
>

export type ScreenProps<Name extends ScreenName> = {
  navigation: Navigation & {setParams(params: Partial<NonNullable<RouteParams[Name]>>): void}
  route: {key: string; name: string} & (undefined extends RouteParams[Name]
    ? {params?: RouteParams[Name]}
    : {params: RouteParams[Name]})
}
