/*
 * Turns an in-app link into a navigation call. openPage looks the link up among the whole links,
 * then among texts it may contain, and the row it finds supplies the function to call, the route
 * and the builder of its parameters. Both exported functions leave the timing to openLink: with a
 * source in the extra, the page opens only while that source is focused, otherwise it may wait.
 */
import {isAppZV} from '@/config/brand'
import {CouponListType} from '@/localStorage/constants'
import {AirshipURL, appSchema, CustomScreenNavigation} from '@/utils/appLinks'
import type {LinkExtra} from '@/utils/linkRouter'
import {reorderCategoryId} from '@/utils/products'
import RouteNames, {type RouteName} from '@/utils/routeNames'
import {navigate, push} from '../navigationRef'
import {from, type LinkParameters} from './linkParameters'
import {getSchemaValue, idOf, queryOf, withoutQuery} from './linkParts'
import {openLink} from './openLink'

type Row = [
  recognised: string,
  open: typeof navigate,
  route: RouteName,
  toParameters: (link: string, extra?: LinkExtra) => LinkParameters,
]

const couponsHub = (link: string) => ({screen: RouteNames.coupons, params: from(link)})
/** The first screen of the More tab, which then opens the inbox or the store finder. */
const moreTab = (link: string) => ({screen: RouteNames.plp, params: from(link)})
/**
 * Returns a builder for one screen, so that table rows can share it. The dataID comes after the
 * spread and therefore wins over one from the link.
 */
const pageOfId = (screen: RouteName) => (link: string) => ({
  screen,
  params: {...from(link), dataID: idOf(link)},
})
/**
 * Takes its values from the caller's extra, not from the link. Without an extra, the default
 * object leaves both undefined instead of throwing.
 */
const ownPage = (_link: string, {title, url}: LinkExtra = {}) => ({title, url})

/**
 * The link's own parameters are spread last, so they replace these two defaults wherever the keys
 * are equal.
 */
const expiringCoupons = (link: string) => ({
  screen: RouteNames.coupons,
  params: {
    isExpiringSoonTab: true,
    couponListType: CouponListType.EXPIRING_SOON_COUPONS_LIST,
    ...from(link),
  },
})

/**
 * The couponListType sits beside params, not inside it, so the route receives it at the top level.
 */
const couponCategory = (link: string) => ({
  ...pageOfId(RouteNames.couponCategoryListScreen)(link),
  couponListType: CouponListType.ALL_COUPON_LIST,
})

const brandPage = (link: string) => ({
  screen: RouteNames.brandedLandingScreen,
  params: {...from(link), dataID: idOf(link), link},
})

/**
 * These parameters are flat, with no nested params object. Query entries come last, so one named
 * productId replaces the ID taken from the path.
 */
const productPage = (link: string) => ({
  screen: RouteNames.productDetail,
  ...from(link),
  productId: idOf(withoutQuery(link)),
  ...Object.fromEntries(queryOf(link)),
})

// biome-ignore format: one line per link
const wholeLinks: Row[] = [
  [AirshipURL.COUPONS_LANDING_PAGE, navigate, RouteNames.tabCoupons,     couponsHub],
  [AirshipURL.COUPONS_ALL_TAB,      navigate, RouteNames.tabCoupons,     couponsHub],
  [AirshipURL.COUPONS_CLIPPED_TAB,  navigate, RouteNames.tabCoupons,     couponsHub],
  [AirshipURL.COUPONS_EXPIRING_TAB, navigate, RouteNames.tabCoupons,     expiringCoupons],
  [AirshipURL.WEEKLY_AD,            push,     RouteNames.adsAndBooks,    link => ({isNotComingFromBottomTab: true, ...from(link)})],
  [AirshipURL.MESSAGE_CENTER_INBOX, navigate, RouteNames.tabMore,        moreTab],
  [AirshipURL.STORE_LOCATOR,        navigate, RouteNames.tabMore,        moreTab],
  [AirshipURL.WHATS_NEW,            navigate, RouteNames.whatsNewScreen, link => ({screen: RouteNames.whatsNewScreen, params: {...from(link), isComingFromDeepLink: false}})],
  [AirshipURL.SHOPPING_LIST_PAGE,   navigate, RouteNames.shoppingList,   () => ({screen: RouteNames.shoppingList})],
]

/** Matched by a text that the link contains. The first matching row is used. */
// biome-ignore format: one line per link
const linksWithValue: Row[] = [
  [AirshipURL.COUPON_DETAIL,                 push,     RouteNames.couponDetail,             pageOfId(RouteNames.couponDetail)],
  [AirshipURL.COUPON_CATEGORY_LIST,          push,     RouteNames.couponCategoryListScreen, couponCategory],
  [AirshipURL.BRAND_LANDING_PAGE,            navigate, RouteNames.brandedLandingScreen,     brandPage],
  [AirshipURL.PRODUCT_DETAIL_PAGE,           push,     RouteNames.productDetail,            productPage],
  [AirshipURL.BRAND_LISTING_PAGE,            navigate, RouteNames.plpSearchResultScreen,    link => ({brand: idOf(withoutQuery(link)), screenName: RouteNames.home})],
  [AirshipURL.PRODUCT_CATEGORY_LISTING_PAGE, navigate, RouteNames.productList,              pageOfId(RouteNames.productList)],
  [AirshipURL.CATEGORY_LISTING_PAGE,         navigate, RouteNames.subCategory,              link => ({params: {isComingFromDeepLink: true, dataID: reorderCategoryId(idOf(withoutQuery(link)))}})],
  [AirshipURL.OCCASION_LANDING_PAGE,         navigate, RouteNames.landingOccasion,          link => ({params: {isComingFromDeepLink: true, occasionName: idOf(withoutQuery(link))}})],
  [AirshipURL.IFrame,                        navigate, RouteNames.iFrameScreen,             ownPage],
  [AirshipURL.Account,                       navigate, RouteNames.account,                  ownPage],
]

const openPage = (link?: string, extra?: LinkExtra) => {
  // An undefined or empty link stops here, before its scheme is read.
  if (!link || getSchemaValue(link) !== appSchema) {
    navigate(RouteNames.home, {screen: RouteNames.home})
    return
  }
  // Equality is tried first, so a link listed whole never reaches the search by contained text. A
  // listed link with a query added, such as "?a=1", is no longer equal and can match only in the
  // second table.
  const row =
    wholeLinks.find(([whole]) => link === whole) ?? linksWithValue.find(([start]) => link.includes(start))
  if (row) {
    const [, open, route, toParameters] = row
    // The row's choice matters when the route is already open: navigate returns to it, while push
    // puts another screen on top, for example a second product above the first.
    open(route, toParameters(link, extra))
  } else if (isAppZV() || link.includes(AirshipURL.APP_HOME_PAGE)) {
    navigate(RouteNames.home, {screen: RouteNames.home, params: from(link)})
  } else {
    navigate(RouteNames.linkingError)
  }
}

/** Opens the screen for a link with the app's own scheme. Anything else opens the home screen. */
export const navigateToPage = (link?: string, extra?: LinkExtra) =>
  openLink(() => openPage(link, extra), {source: extra?.source})

/** Opens a message of the inbox. */
export const navigateToMessageCentre = (messageId: string) =>
  openLink(() =>
    navigate(RouteNames.tabMore, {
      screen: RouteNames.plp,
      params: {messageId, ...from(CustomScreenNavigation.MESSAGE_CENTRE_DETAILS)},
    }),
  )
