import '../sandbox'
import {fireEvent, screen} from '@testing-library/react-native'
import {getLocalizedString} from '../../src/localization/localization'
import type {screens} from '../../src/navigation/screens'
import {saveMyFavourites} from '../../src/utils/deviceFavorites'
import type {openScreen} from '../openScreen'
import {untilQuiet} from './faults'

type ScreenName = keyof typeof screens

export type Row = {
  open: Parameters<typeof openScreen>
  /** A text that only a good answer brings. */
  shows: string | RegExp
  /** The path of the call that the screen lives on, where it makes others too. */
  ownCall?: RegExp
  /** Else Ann is signed in. */
  isGuest?: boolean
  /** It can't be closed and opened again: it needs no way back, and must recover where it stands. */
  isRoot?: boolean
  /** A step of a journey, which only leads on. */
  isStep?: boolean
  /** Without an answer it would be an empty page, so it says so and has a button. */
  offersRetry?: boolean
  /** Else Kovex only. */
  brands?: 'both' | 'ZV'
  prepare?: () => unknown
  /** What the shopper does to make the screen ask. */
  steps?: () => Promise<unknown>
}

const byLink = (values: object) => ({params: {isComingFromDeepLink: true, ...values}})
const towels = '2000115100013'
const coupons = /v2\/coupons$/
const productSearch = /search\/products$/
const currentStore = {storeId: '21749', address: {postalCode: '23510'}}
const orderLink = {isFullOrder: true, isComingFromDeepLink: true, orderDetails: {orderId: 'KX90003'}}

const focusSearch = async () => fireEvent(await screen.findByTestId('KXPlpSearchHeader:searchInput'), 'focus')

const scanTowels = async () => {
  const camera = await screen.findByTestId('BarcodeScanner:Camera', {includeHiddenElements: true})
  fireEvent(camera, 'code', {data: towels, symbologyType: 'ean13', symbology: 'ean13'})
}

/** A feed mounts one more block whenever its end is in view. */
const showWholeFeed = async () => {
  await untilQuiet()
  const feed = screen.queryByLabelText(getLocalizedString('accessibilityLabel.homeScreenElementsList'))
  for (let block = 0; feed && block < 20; block++) {
    fireEvent(feed, 'layout', {nativeEvent: {layout: {height: 1000}}})
    fireEvent(feed, 'contentSizeChange', 400, 1)
  }
}

// biome-ignore format: one line per screen
export const rows = {
  start: {
    OnBoardingScreen:         {open: ['onBoarding', undefined, {above: []}], shows: 'Log In', isGuest: true, isRoot: true},
    WelcomeScreen:            {open: ['welcomeScreen'], shows: 'Let’s Go', isStep: true},
    LoginScreen:              {open: ['login'], shows: 'Forgot Password?', isGuest: true},
    SignUpScreen:             {open: ['signUp'], shows: 'First Name', isGuest: true},
    HomeScreen:               {open: ['home'], shows: 'Featured Weekly Ad', ownCall: /screens%2Fhome/, steps: showWholeFeed, isRoot: true, brands: 'both'},
    LandingScreen:            {open: ['landingOccasion', byLink({occasionName: 'birthday'})], shows: 'Party Bestsellers', ownCall: /occasions/, steps: showWholeFeed, offersRetry: true},
    StoreFinderScreen:        {open: ['storeFinder'], shows: /Store #1841/, ownCall: /stores\/search/},
    StoreDetailsScreen:       {open: ['storeDetails', {selectedStoreId: '21750'}], shows: 'Store #1750', offersRetry: true},
    ChooseAStoreScreen:       {open: ['chooseAStore', {productId: 'KX10001', currentStore}], shows: 'Store #1841'},
  },
  offers: {
    CouponScreen:             {open: ['coupons'], shows: 'Save $5.00', ownCall: coupons, isRoot: true},
    CouponGuestScreen:        {open: ['coupons'], shows: 'Cleaning', isGuest: true, isRoot: true},
    CouponDetailScreen:       {open: ['couponDetail', {couponDetail: {id: '500120'}}], shows: /on Froth & Fold softener/, ownCall: coupons, offersRetry: true},
    CouponCategoryListScreen: {open: ['couponCategoryListScreen', {category: {id: 'pets', name: 'Pets'}}], shows: /Waggsby/, ownCall: coupons},
    ExploreCouponCategories:  {open: ['exploreCouponCategoriesScreen'], shows: 'Cleaning', offersRetry: true},
    RedeemExpiredCouponScreen: {open: ['RedeemExpiredCouponScreen'], shows: 'Mintaro'},
    AdsBooksScreen:           {open: ['adsAndBooks', undefined, {stack: 'weeklyAd'}], shows: 'Party Book', ownCall: /publications/, isRoot: true, offersRetry: true},
    AdsBooksLandingScreen:    {open: ['adsAndBooksLanding', {selectedAd: {id: 1, name: 'Weekly Ad'}}], shows: 'Featured'},
  },
  catalogue: {
    MainCategoryScreen:       {open: ['shop'], shows: 'Cleaning', ownCall: /shop-by-department/, isRoot: true, offersRetry: true},
    SubCategoryScreen:        {open: ['subCategory', byLink({dataID: 'toys-kx'})], shows: 'Plush', ownCall: /categories/, offersRetry: true},
    ProductListScreen:        {open: ['productList', byLink({dataID: 'chips'})], shows: /Potato Chips/, ownCall: /categories|search\/products$/, brands: 'both', offersRetry: true},
    BrandedLandingScreen:     {open: ['brandedLandingScreen', byLink({dataID: 'crackleford'})], shows: /Potato Chips/, ownCall: /v1\/products$/},
    SearchPlpScreen:          {open: ['plpSearchResultScreen', {keyword: 'crackleford'}], shows: /Potato Chips/, ownCall: productSearch, brands: 'both'},
    SearchProductListing:     {open: ['searchProductListing'], shows: 'Dish Soap', steps: focusSearch},
    ScanProductScreen:        {open: ['scanProductScreen', {showBack: true}], shows: /Paper Towels/, ownCall: /products$/, steps: scanTowels, brands: 'both'},
  },
  buying: {
    ProductDetailScreen:      {open: ['productDetail', {productId: 'KX10217'}], shows: /Fruity Gummy Bears/, ownCall: /KX10217$/, brands: 'both', offersRetry: true},
    ShoppingListScreen:       {open: ['shoppingList'], shows: 'Camping'},
    ShoppingListDetailScreen: {open: ['shoppingListDetail', {selectedItem: {favoriteId: 'L1', name: 'Shopping List'}}], shows: /Paper Towels/},
    MyFavoriteScreen:         {open: ['myFavoriteScreen'], shows: /Paper Towels/, brands: 'ZV', prepare: () => saveMyFavourites([{id: 'KX10001'}, {id: 'KX10217'}])},
    CartScreen:               {open: ['cart'], shows: /Paper Towels/, isRoot: true},
    CheckOutScreen:           {open: ['checkout'], shows: /\$14\.25/},
    OrderConfirmationScreen:  {open: ['orderConfirmation', {orderData: {orderId: 'KX90001'}}], shows: 'Order #KX90001', isStep: true},
    OrderStatusScreen:        {open: ['orderStatusScreen', orderLink], shows: 'Items In Order (3)'},
    PlpScreen:                {open: ['plp'], shows: 'Ready for Pickup', isRoot: true},
  },
} satisfies Record<string, Partial<Record<ScreenName, Row>>>

const asksNothing = 'asks the server nothing'
const form = 'asks only when its form is sent; the refusals are tested beside the screen'
const pushService = 'reads the push service’s message centre; its failures are tested beside the screen'

// biome-ignore format: one line per screen
export const withoutRow = {
  BiometricScreen:               asksNothing,
  EnableMyLocationScreen:        'asks only once the location is shared',
  EnableNotification:            asksNothing,
  EnableNotificationScreen:      asksNothing,
  PhoneNumberVerificationScreen: form,
  ResetPasswordScreen:           form,
  RecoveryLinkScreen:            asksNothing,
  ChangePassword:                form,
  ChangePasswordConfirmation:    asksNothing,
  WhatsNewScreen:                'shows the stories that Home has read',
  WebViewScreen:                 'shows a web page, which is no answer of the services',
  IFrameScreen:                  'shows a web page, which is no answer of the services',
  LinkingErrorScreen:            asksNothing,
  FullAdViewScreen:              'shows the pages that it is handed',
  OrderListScreen:               'shows the orders that the More tab has read',
  ViewOrderDetailScreen:         'shows the order that it is handed',
  KXRefreshTokenLogin:           form,
  AccountScreen:                 asksNothing,
  ProfileScreen:                 form,
  AccountSubSettings:            form,
  DeleteAccountScreen:           form,
  MobileSmsCommunication:        form,
  LegalScreen:                   asksNothing,
  InboxMessageScreen:            pushService,
  InboxMessageDetailScreen:      pushService,
} satisfies Partial<Record<ScreenName, string>>
