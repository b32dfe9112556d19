/*
 * Describes how to open each screen that requests data, and which text proves that it has loaded.
 * For each load a test sets the fault first, then runs `prepare`, opens the screen with `open` and
 * runs `steps`; at least one request must follow. Helpers that store data therefore belong in
 * `prepare`, and those that wait, press or navigate belong in `steps`. The two inbox helpers read
 * `line.fault` themselves, so they depend on the fault being set before they run.
 */
import '../sandbox'
import {act, fireEvent, screen} from '@testing-library/react-native'
import {getLocalizedString} from '@/localization/localization'
import {LocalStorage} from '@/localStorage/kxStorage'
import {navigationRef} from '@/navigation/navigationRef'
import {screens} from '@/navigation/screens'
import {device} from '@/platform/__mocks__/device'
import {GET_WHATS_NEW_DATA} from '@/requests/actions'
import {store} from '@/requests/store'
import {saveMyFavourites} from '@/utils/deviceFavorites'
import {productOf} from '../fixtures'
import type {openScreen} from '../openScreen'
import {sandbox} from '../sandbox'
import {press} from '../steps'
import {line, spoilBody, untilQuiet} from './faults'

/**
 * The `satisfies` clause of `rows` accepts these names, alone or followed by a colon and a label,
 * so a misspelt screen doesn't compile.
 */
export type ScreenName = keyof typeof screens

/**
 * `isRoot` and `isStep` both lift the demand for a way back, but only `isRoot` replaces closing
 * and reopening with a pull and a change of focus. `offersRetry` is checked only for faults whose
 * answer has `drop`. Even with `skipsRecovery`, a screen must recover after the refusals and the
 * offline fault, and a root screen also after 'missing texts and numbers'.
 */
export type Row = {
  /**
   * Spread into `openScreen` as the route's name, its params and further options. `undefined`
   * holds the place of the params when only options follow.
   */
  open: Parameters<typeof openScreen>
  /** A text that shows only after a valid response. The page's first text is the route's name. */
  shows: string | RegExp
  /** The path of the screen's main request, if it sends others too. */
  ownCall?: RegExp
  /** By default Ann is signed in. */
  isGuest?: boolean
  /** The screen can't be closed. It needs no back button, and must recover without being opened again. */
  isRoot?: boolean
  /** A step of a flow, without a back button. */
  isStep?: boolean
  /** Without a response the screen would be empty, so it must show a "Try Again" button. */
  offersRetry?: boolean
  /** Not opened again after each kind of invalid data, because that is slow or the screen caches the data. */
  skipsRecovery?: boolean
  /** The page may be empty. */
  mayBeBlank?: boolean
  /** By default Kovex only. */
  brands?: 'both' | 'ZV'
  /** Runs each time before the screen is opened. */
  prepare?: () => unknown
  /** What the shopper does so that the screen sends its requests. */
  steps?: () => unknown
}

/**
 * `byLink({dataID: 'chips'})` gives `{params: {isComingFromDeepLink: true, dataID: 'chips'}}`. The
 * values are spread last, so one with the flag's name would replace it.
 */
export const byLink = (values: object) => ({params: {isComingFromDeepLink: true, ...values}})
/**
 * Scanned as `ean13`, so the last digit is a check digit: the odd places add up to 8 and the even
 * ones to 3, 8 + 3 × 3 = 17, and 3 more makes 20. Another code needs its own check digit to be
 * valid.
 */
const towels = '2000115100013'
/**
 * `ownCall` is tested against the URL's path without its query, so the `$` still matches a request
 * with parameters, but not a longer path such as `v2/coupons/500120`.
 */
const coupons = /v2\/coupons$/
const productSearch = /search\/products$/
export const currentStore = {storeId: '21749', address: {postalCode: '23510'}}
const currentAd = {selectedAd: {id: 1, name: 'Weekly Ad'}}
const orderLink = {isFullOrder: true, isComingFromDeepLink: true, orderDetails: {orderId: 'KX90003'}}

/**
 * Shared by the three `ScanProductScreen` rows: two scan different codes, and the third scans
 * nothing and relies on the stored history.
 */
const scanner: Row['open'] = ['scanProductScreen', {showBack: true}]
export const clippedTab: Row['open'] = [
  'coupons',
  {isComingFromDeepLink: true, deepLinkData: 'kxshop://coupons/clipped'},
]

/**
 * Stores one scan of each type before the scanner opens. The result is returned so that `open` can
 * await it.
 */
const keepScans = () =>
  LocalStorage.saveItem('scanHistoryData', [
    {id: 'KX10001', type: 'PRODUCT'},
    {id: '500101', type: 'COUPON'},
  ])

const focusSearch = async () => fireEvent(await screen.findByTestId('KXPlpSearchHeader:searchInput'), 'focus')

/**
 * Returns a step, so a row can fix the code in advance while the camera is looked up only after
 * the screen has opened.
 */
const scan = (data: string, symbology: string) => async () => {
  // Without this option the query would skip a camera that is hidden from accessibility.
  const camera = await screen.findByTestId('BarcodeScanner:Camera', {includeHiddenElements: true})
  // Calls the camera's `onCode` handler. The symbology is given under both names, so a handler
  // that reads either one gets it.
  fireEvent(camera, 'code', {data, symbologyType: symbology, symbology})
}

/** A feed mounts one more block whenever its end is in view. */
const showWholeFeed = async () => {
  await untilQuiet()
  // A query that returns `null` instead of throwing, because a fault can leave the screen without
  // a feed. The loop is then skipped.
  const feed = screen.queryByLabelText(getLocalizedString('accessibilityLabel.homeScreenElementsList'))
  // Nothing here tells whether more blocks are left, so the number of rounds is fixed. A feed that
  // needs more than 20 would be shown only in part.
  for (let block = 0; feed && block < 20; block++) {
    // The list is told that it is 1000 high and its content only 1, so before any scrolling the
    // end is at 1 − 1000 = −999, well inside the view, in each round.
    fireEvent(feed, 'layout', {nativeEvent: {layout: {height: 1000}}})
    fireEvent(feed, 'contentSizeChange', 400, 1)
  }
}

/**
 * The row opens `plp` with `OrderList` beside it, and its `shows` begins with that route's name,
 * so it matches only if this press has led there.
 */
const openHistory = async () => {
  await untilQuiet()
  await press('MoreTopTabsOrderContainer:TestID')
}

/**
 * Runs as `prepare`, so the story is in place before `openStories` requests it.
 */
const tellOneStory = () =>
  sandbox.state('content', {
    'KX/mapp/fragment/whatsNewCarousel/whatsNew.json': {
      duration: 60,
      newItems: [{image: 'a.svg', productTitle: 'Cereal', couponId: 500110}],
    },
  })

/** Opens the stories as a link does, after Home has requested them. */
const openStories = async () => {
  // The row opens `linkingError` instead of Home, so the request is dispatched here. `void` keeps
  // a returned promise from `act`, which would then have to be awaited; `untilQuiet` waits for the
  // response instead.
  act(() => void store.dispatch(GET_WHATS_NEW_DATA()))
  await untilQuiet()
  act(() => navigationRef.navigate('WhatsNewScreen' as never))
}

const openAdPage = async () => {
  await untilQuiet()
  // Finding no page is allowed, since a fault may leave none to press. The step then ends on the
  // landing screen, and only the row's `shows`, which is the name of the route behind the page,
  // demands that the press has worked.
  const [page] = screen.queryAllByTestId(/^AdsAndBooksCarousel: PageTestId/)
  if (page) fireEvent.press(page)
}

/** The mocked push service doesn't use HTTP, so the fault is applied to its messages here. */
const fillInbox = () => {
  const messages = [
    {id: 'm1', title: 'Fresh deals', text: 'Save', date: '', sentDate: '1709812800000', isRead: false},
  ]
  // With a good server there is no fault, and the empty object leaves both `answer` and `spoil`
  // undefined.
  const {answer, spoil} = line.fault ?? {}
  // A fault with an `answer` leaves `false` instead of a list, and one with `spoil` leaves a
  // changed copy: 'null and empty list entries' turns the single message into `null`, `{}` and the
  // message. `sparesOwnCall` plays no part, because the inbox rows have no `ownCall` and so aren't
  // tested with that fault.
  device.push.messages = !answer && (spoil ? spoilBody(messages, spoil) : messages)
}

const openMessage = async () => {
  // The id is the one from `fillInbox`. Each `spoil` in `faults` keeps ids, so it still fits a
  // spoiled message.
  act(() => navigationRef.navigate('inboxMessageDetailScreen', {messageId: 'm1'}))
  // The test reports the outcome of loading itself: a failure for a fault with an `answer`, and
  // success otherwise, even if the messages are spoiled.
  fireEvent(
    await screen.findByTestId('InboxMessageDetail:Message'),
    line.fault?.answer ? 'loadFailed' : 'loadFinished',
  )
}

// biome-ignore format: one line per screen
export const rows = {
  OnBoardingScreen:         {open: ['onBoarding', undefined, {above: []}], shows: 'Log In', isGuest: true, isStep: true},
  WelcomeScreen:            {open: ['welcomeScreen'], shows: 'Let’s Go', skipsRecovery: true, isStep: true},
  LoginScreen:              {open: ['login'], shows: 'Forgot Password?', isGuest: true},
  SignUpScreen:             {open: ['signUp'], shows: 'First Name', isGuest: true},
  HomeScreen:               {open: ['home'], shows: 'Featured Weekly Ad', ownCall: /screens%2Fhome/, steps: showWholeFeed, isRoot: true, brands: 'both', skipsRecovery: true},
  LandingScreen:            {open: ['landingOccasion', byLink({occasionName: 'birthday'})], shows: 'Party Bestsellers', ownCall: /occasions/, steps: showWholeFeed, offersRetry: true, skipsRecovery: true},
  StoreFinderScreen:        {open: ['storeFinder'], shows: /Store #1841/, ownCall: /stores\/search/},
  StoreDetailsScreen:       {open: ['storeDetails', {selectedStoreId: '21750'}], shows: 'Store #1750', offersRetry: true},
  ChooseAStoreScreen:       {open: ['chooseAStore', {productId: 'KX10001', currentStore}], shows: 'Store #1841'},

  CouponScreen:             {open: ['coupons'], shows: 'Save $5.00', ownCall: coupons, isRoot: true},
  CouponGuestScreen:        {open: ['coupons'], shows: 'Cleaning', isGuest: true, isRoot: true},
  CouponDetailScreen:       {open: ['couponDetail', {couponDetail: {id: '500120'}}], shows: /on Froth & Fold softener/, ownCall: coupons, offersRetry: true, skipsRecovery: true},
  CouponCategoryListScreen: {open: ['couponCategoryListScreen', {category: {id: 'pets', name: 'Pets'}}], shows: /Waggsby/, ownCall: coupons},
  ExploreCouponCategories:  {open: ['exploreCouponCategoriesScreen'], shows: 'Cleaning', offersRetry: true},
  RedeemExpiredCouponScreen: {open: ['RedeemExpiredCouponScreen'], shows: 'Mintaro'},
  AdsBooksScreen:           {open: ['adsAndBooks', undefined, {stack: 'weeklyAd'}], shows: 'Party Book', ownCall: /publications/, isRoot: true, offersRetry: true},
  AdsBooksLandingScreen:    {open: ['adsAndBooksLanding', currentAd], shows: 'Featured'},

  MainCategoryScreen:       {open: ['shop'], shows: 'Cleaning', ownCall: /shop-by-department/, isRoot: true, offersRetry: true},
  SubCategoryScreen:        {open: ['subCategory', byLink({dataID: 'toys-kx'})], shows: 'Plush', ownCall: /categories/, offersRetry: true},
  ProductListScreen:        {open: ['productList', byLink({dataID: 'chips'})], shows: /Potato Chips/, ownCall: /categories|search\/products$/, brands: 'both', offersRetry: true, skipsRecovery: true},
  BrandedLandingScreen:     {open: ['brandedLandingScreen', byLink({dataID: 'crackleford'})], shows: /Potato Chips/, ownCall: /v1\/products$/},
  SearchPlpScreen:          {open: ['plpSearchResultScreen', {keyword: 'crackleford'}], shows: /Potato Chips/, ownCall: productSearch, brands: 'both', skipsRecovery: true},
  SearchProductListing:     {open: ['searchProductListing'], shows: 'Dish Soap', steps: focusSearch},
  ScanProductScreen:        {open: scanner, shows: /Paper Towels/, ownCall: /products$/, steps: scan(towels, 'ean13'), brands: 'both'},

  ProductDetailScreen:      {open: ['productDetail', {productId: 'KX10217'}], shows: /Fruity Gummy Bears/, ownCall: /KX10217$/, brands: 'both', offersRetry: true, skipsRecovery: true},
  ShoppingListScreen:       {open: ['shoppingList'], shows: 'Camping'},
  ShoppingListDetailScreen: {open: ['shoppingListDetail', {selectedItem: {favoriteId: 'L1', name: 'Shopping List'}}], shows: /Paper Towels/},
  MyFavoriteScreen:         {open: ['myFavoriteScreen'], shows: productOf('KX10001').description, brands: 'ZV', prepare: () => saveMyFavourites([{id: 'KX10001'}, {id: 'KX10217'}])},
  CartScreen:               {open: ['cart'], shows: /Paper Towels/, isRoot: true},
  CheckOutScreen:           {open: ['checkout'], shows: /\$14\.25/},
  OrderConfirmationScreen:  {open: ['orderConfirmation', {orderData: {orderId: 'KX90001'}}], shows: 'Order #KX90001', isStep: true},
  OrderStatusScreen:        {open: ['orderStatusScreen', orderLink], shows: 'Items In Order (3)'},
  PlpScreen:                {open: ['plp'], shows: 'Ready for Pickup', isRoot: true},
  OrderListScreen:          {open: ['plp', undefined, {beside: {OrderList: screens.OrderListScreen}}], shows: /OrderList\n.*KX90001/s, steps: openHistory},

  WhatsNewScreen:           {open: ['linkingError', undefined, {beside: {WhatsNewScreen: screens.WhatsNewScreen}}], shows: 'Clip Coupon', prepare: tellOneStory, steps: openStories},
  FullAdViewScreen:         {open: ['adsAndBooksLanding', currentAd, {beside: {FullAdView: screens.FullAdViewScreen}}], shows: 'FullAdView', steps: openAdPage},
  InboxMessageScreen:       {open: ['inboxMessageScreen'], shows: 'Fresh deals', prepare: fillInbox},
  InboxMessageDetailScreen: {open: ['inboxMessageScreen', undefined, {beside: {inboxMessageDetailScreen: screens.InboxMessageDetailScreen}}], shows: 'inboxMessageDetailScreen', prepare: fillInbox, steps: openMessage, mayBeBlank: true},

  // Tabs and sheets that send their own requests
  'CouponScreen: clipped':            {open: clippedTab, shows: /Waggsby/, isRoot: true, skipsRecovery: true},
  'ProductListScreen: of a coupon':   {open: ['productList', {showQualifyingProducts: true, coupon: {id: '500101'}}], shows: /Paper Towels/, ownCall: /upcs$|search\/products$/, offersRetry: true, skipsRecovery: true},
  'SearchPlpScreen: coupons':         {open: ['plpSearchResultScreen', {keyword: 'paper', screenName: 'SearchCoupons'}], shows: /Plumefold/, skipsRecovery: true},
  'ScanProductScreen: a coupon':      {open: scanner, shows: /Froth & Fold/, steps: scan('https://shop.example/coupon-details/500120', 'qr'), skipsRecovery: true},
  'ScanProductScreen: history':       {open: scanner, shows: productOf('KX10001').description, prepare: keepScans, skipsRecovery: true},
  'ChooseAStoreScreen: for the cart': {open: ['chooseAStore', {isCartScreen: true, currentStore}], shows: 'Store #1841', skipsRecovery: true},
} satisfies Partial<Record<ScreenName | `${ScreenName}: ${string}`, Row>>

/** They show built-in content, device settings or a web page, without a request to the API. */
export const screensThatAskNothing: ScreenName[] = [
  'BiometricScreen',
  'EnableMyLocationScreen',
  'EnableNotification',
  'EnableNotificationScreen',
  'RecoveryLinkScreen',
  'ChangePasswordConfirmation',
  'WebViewScreen',
  'IFrameScreen',
  'LinkingErrorScreen',
  'AccountScreen',
  'LegalScreen',
]
