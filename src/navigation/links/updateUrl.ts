import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {appSchema} from '@/utils/appLinks'
import {CODE, UNIVERSAL_LINK} from '@/utils/constants/links'
import {reorderCategoryId} from '@/utils/products'
import RouteNames, {type RouteName} from '@/utils/routeNames'
import {navigate, push} from '../navigationRef'
import {reset} from '../rootNavigation'
import {from, type LinkParameters} from './linkParameters'
import {idOf, queryOf, withoutQuery} from './linkParts'
import {navigateToPage} from './navigateToPage'
import {openLink} from './openLink'

const marker = UNIVERSAL_LINK

/** The URL without its query and its trailing "/". */
const plain = (url: string) => withoutQuery(url).replace(/\/$/, '')

/** The path of a link with the app's own scheme. */
const appPath = (url: string) => (url.startsWith(appSchema) ? plain(url).slice(appSchema.length) : '')

/** Links from a password-reset mail. */
const passwordPath = /^users\/[^/]+$/
const passwordMarkers = [marker.RESET_PASSWORD_REDIRECT, marker.RESET_PASSWORD_REDIRECT_NEW]
const isPasswordLink = (url: string) =>
  passwordPath.test(appPath(url)) || passwordMarkers.some(text => url.includes(text))

/** Links with the app's own scheme whose whole path names one of the first screens. */
const startPages: [path: RegExp, open: (path: string) => void][] = [
  [/^OnBoarding$/, () => reset({routes: [{name: RouteNames.onBoarding}]})],
  [/^login$/, () => navigate(RouteNames.login)],
  [passwordPath, path => navigate(RouteNames.changePassd, {code: idOf(path)})],
  [/^resetPassword$/, () => navigate(RouteNames.resetPassd)],
  [/^dashboard$/, () => navigate(RouteNames.dashboard)],
]

const openStartPage = (url: string) => {
  const path = appPath(url)
  const page = startPages.find(([pattern]) => pattern.test(path))
  page?.[1](path)
  return Boolean(page)
}

type Row = [
  markers: string[],
  open: typeof navigate,
  route: RouteName,
  toParameters: (url: string, id: string) => LinkParameters,
]

const isComingFromDeepLink = true
const valueIn = (url: string, name: string) => queryOf(url).get(name) ?? undefined

/** Matched by a marker anywhere in the URL. The first matching row is used. */
// biome-ignore format: one line per marker
const webLinks: Row[] = [
  [passwordMarkers,                         navigate, RouteNames.changePassd,          url => ({code: valueIn(url, CODE)})],
  [[marker.HOME],                           navigate, RouteNames.home,                 url => ({screen: RouteNames.home, params: from(url)})],
  [[marker.WEEKLY_ADS],                     push,     RouteNames.adsAndBooks,          url => ({isNotComingFromBottomTab: true, ...from(url)})],
  [[marker.STORE_LOCATOR],                  navigate, RouteNames.storeFinder,          url => ({screen: RouteNames.storeFinder, params: from(url)})],
  [[marker.TAVLO_COUPONS_ACTIVITY, marker.TAVLO_COUPONS], navigate, RouteNames.tabCoupons, url => ({screen: RouteNames.coupons, params: from(url)})],
  [[marker.PRODUCT],                        navigate, RouteNames.productDetail,        (_, productId) => ({screen: RouteNames.productDetail, isComingFromDeepLink, productId})],
  [[marker.PRODUCTS],                       push,     RouteNames.productList,          (_, id) => ({screen: RouteNames.productList, params: {isComingFromDeepLink, dataID: reorderCategoryId(id)}})],
  [[marker.CATEGORIES],                     navigate, RouteNames.subCategory,          (_, id) => ({screen: RouteNames.subCategory, params: {isComingFromDeepLink, dataID: reorderCategoryId(id)}})],
  [[marker.COUPON, marker.COUPON_DETAILS],  push,     RouteNames.couponDetail,         (url, dataID) => ({screen: RouteNames.couponDetail, params: {...from(url), dataID}})],
  [[marker.BRAND],                          navigate, RouteNames.brandedLandingScreen, (_, dataID) => ({screen: RouteNames.brandedLandingScreen, params: {isComingFromDeepLink, dataID}})],
  [[marker.ORDER_HISTORY],                  navigate, RouteNames.tabMore,              url => ({screen: RouteNames.orderStatusScreen, params: {isFullOrder: true, isComingFromDeepLink, orderDetails: {orderId: valueIn(url, 'orderId')}}})],
]

const openUrl = (url: string) => {
  if (openStartPage(url)) return
  const row = webLinks.find(([markers]) => markers.some(text => url.includes(text)))
  if (!row) {
    navigateToPage(url)
    return
  }
  const [, open, route, toParameters] = row
  open(route, toParameters(url, idOf(plain(url))))
}

/**
 * Opens the screen for a URL from the system: a page of the brand's web site, or a link with the app's own scheme. The
 * login form doesn't open if the shopper has signed in while the link was waiting.
 */
export const updateUrl = ({url}: {url: string}) => {
  const wasSignedIn = isUserAlreadyLoggedIn()
  const open = () => {
    const hasSignedIn = !wasSignedIn && isUserAlreadyLoggedIn()
    if (appPath(url) !== 'login' || !hasSignedIn) openUrl(url)
  }
  openLink(open, {opensOverForms: isPasswordLink(url)})
}
