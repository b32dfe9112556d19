/*
 * Follows links through their two entrances, `navigateToPage` for links inside the app and
 * `updateUrl` for those from the system, and compares the route and parameters they lead to. Each
 * link is opened twice, because the second opening shows whether it was pushed or navigated to: a
 * push adds a second route, while `navigate` reuses the first. The tables hold one row per link,
 * and `follow` and `expected` turn a row's link and its expectation into objects of the same
 * shape.
 */
import {act} from '@testing-library/react-native'
import {openScreen, shownRoute} from '@/test/openScreen'
import {navigationRef} from '../navigationRef'
import {navigateToPage} from './navigateToPage'
import {updateUrl} from './updateUrl'

const site = 'https://www.kovex.example'
/**
 * Most rows share this flag. In `inside` the row's own parameters are spread after it and can
 * override it, as the `whatNew` row does with false.
 */
const linked = {isComingFromDeepLink: true}
const isNotComingFromBottomTab = true

/** Parameters nested below `params`. LINK stands for the link itself. */
const inside = (screen: string, params: object) => ({screen, params: {...linked, ...params}})
/**
 * Lets the rows write the property in shorthand. `expected` later puts the row's link in its
 * place.
 */
const deepLinkData = 'LINK'

/**
 * Rows without `params` expect none. The tables also fix how ids are read. The last path segment
 * counts and a "/" in the query does not: `products/chips?utm=a/b` gives `chips?utm=a/b`, query
 * included. Product ids are decoded, and `%2E%2E`, which becomes "..", is turned into an empty id.
 * A query parameter wins over the path, so `product/KX1?productId=KX2` opens KX2. Text that cannot
 * be decoded, such as `100%`, stays as it is. Some category ids swap their halves: `toys-kx`
 * becomes `kx-toys`.
 */
type Case = [link: string, action: 'navigate' | 'push', route: string, params?: object]

// biome-ignore format: one line per link
const appLinks: Case[] = [
  ['kxshop://coupons',                     'navigate', 'TabCoupons',               inside('coupons', {deepLinkData})],
  ['kxshop://coupons/all',                 'navigate', 'TabCoupons',               inside('coupons', {deepLinkData})],
  ['kxshop://coupons/clipped',             'navigate', 'TabCoupons',               inside('coupons', {deepLinkData})],
  ['kxshop://coupons/expiring',            'navigate', 'TabCoupons',               inside('coupons', {deepLinkData, isExpiringSoonTab: true, couponListType: 'EXPIRING_SOON_COUPONS_LIST'})],
  ['kxshop://flyers',                      'push',     'AdsBooks',                 {...linked, isNotComingFromBottomTab, deepLinkData}],
  ['kxshop://message/inbox',               'navigate', 'TabMore',                  inside('Plp', {deepLinkData})],
  ['kxshop://store',                       'navigate', 'TabMore',                  inside('Plp', {deepLinkData})],
  ['kxshop://whatNew',                     'navigate', 'WhatsNewScreen',           inside('WhatsNewScreen', {deepLinkData, isComingFromDeepLink: false})],
  ['kxshop://shoppingList',                'navigate', 'ShoppingList',             {screen: 'ShoppingList'}],
  ['kxshop://coupon/500101?from=mail',     'push',     'CouponDetailComponent',    inside('CouponDetailComponent', {deepLinkData, dataID: '500101?from=mail'})],
  ['kxshop://coupons/pets',                'push',     'CouponCategoryListScreen', {...inside('CouponCategoryListScreen', {deepLinkData, dataID: 'pets'}), couponListType: 'ALL_COUPON_LIST'}],
  ['kxshop://coupons/',                    'push',     'CouponCategoryListScreen', {...inside('CouponCategoryListScreen', {deepLinkData, dataID: ''}), couponListType: 'ALL_COUPON_LIST'}],
  ['kxshop://brand/waggsby',               'navigate', 'BrandedLandingScreen',     inside('BrandedLandingScreen', {deepLinkData, dataID: 'waggsby', link: deepLinkData})],
  ['kxshop://product/KX1?a=1&b=2%203',     'push',     'ProductDetail',            {...linked, screen: 'ProductDetail', deepLinkData, productId: 'KX1', a: '1', b: '2 3'}],
  ['kxshop://product/KX1?productId=KX2',   'push',     'ProductDetail',            {...linked, screen: 'ProductDetail', deepLinkData, productId: 'KX2'}],
  ['kxshop://product/%2E%2E',              'push',     'ProductDetail',            {...linked, screen: 'ProductDetail', deepLinkData, productId: ''}],
  ['kxshop://brands/Froth%20%26%20Fold',   'navigate', 'PlpSearchResultScreen',    {brand: 'Froth & Fold', screenName: 'Home'}],
  ['kxshop://brands/100%',                 'navigate', 'PlpSearchResultScreen',    {brand: '100%', screenName: 'Home'}],
  ['kxshop://products/toys-kx',            'navigate', 'ProductList',              inside('ProductList', {deepLinkData, dataID: 'toys-kx'})],
  ['kxshop://categories/toys-kx',          'navigate', 'SubCategory',              {params: {...linked, dataID: 'kx-toys'}}],
  ['kxshop://occasionLanding/easter',      'navigate', 'LandingOccasion',          {params: {...linked, occasionName: 'easter'}}],
  ['kxshop://products/chips?utm=a/b',      'navigate', 'ProductList',              inside('ProductList', {deepLinkData, dataID: 'chips?utm=a/b'})],
  ['kxshop://brands/Plumefold?utm=a/b',    'navigate', 'PlpSearchResultScreen',    {brand: 'Plumefold', screenName: 'Home'}],
  ['kxshop://categories/toys-kx?utm=a/b',  'navigate', 'SubCategory',              {params: {...linked, dataID: 'kx-toys'}}],
  ['kxshop://occasionLanding/picnic?utm=a/b', 'navigate', 'LandingOccasion',       {params: {...linked, occasionName: 'picnic'}}],
  ['kxshop://iframe',                      'navigate', 'iFrameScreen',             {title: 'Games', url: `${site}/games`}],
  ['kxshop://account',                     'navigate', 'Account',                  {title: 'Games', url: `${site}/games`}],
  ['kxshop://home/sale',                   'navigate', 'Home',                     inside('Home', {deepLinkData})],
  ['kxshop://order/5',                     'navigate', 'LinkingErrorScreen'],
  [`${site}/games`,                        'navigate', 'Home',                     {screen: 'Home'}],
]

// biome-ignore format: one line per link
const incomingLinks: Case[] = [
  [`${site}/resetpwdredirect?code=a%2Bb`,              'navigate', 'ChangePassd',           {code: 'a+b'}],
  [`${site}/account?type=resetPasswordRequestCode`,    'navigate', 'ChangePassd',           {}],
  [`${site}/products/home-decor`,                      'navigate', 'Home',                  inside('Home', {deepLinkData})],
  [`${site}/weekly-ads`,                               'push',     'AdsBooks',              {...linked, isNotComingFromBottomTab, deepLinkData}],
  [`${site}/store-locator`,                            'navigate', 'StoreFinder',           inside('StoreFinder', {deepLinkData})],
  [`${site}/tavlo-coupons-terms`,                      'navigate', 'TabCoupons',            inside('coupons', {deepLinkData})],
  [`${site}/product/KX1/?utm_source=mail`,             'navigate', 'ProductDetail',         {...linked, screen: 'ProductDetail', productId: 'KX1'}],
  [`${site}/products/toys-kx?utm_source=a/b#top`,      'push',     'ProductList',           inside('ProductList', {dataID: 'kx-toys'})],
  [`${site}/categories/toys-kx`,                       'navigate', 'SubCategory',           inside('SubCategory', {dataID: 'kx-toys'})],
  [`${site}/tavlo-coupon/500101`,                      'push',     'CouponDetailComponent', inside('CouponDetailComponent', {deepLinkData, dataID: '500101'})],
  [`${site}/coupon-details/500101`,                    'push',     'CouponDetailComponent', inside('CouponDetailComponent', {deepLinkData, dataID: '500101'})],
  [`${site}/brand/waggsby`,                            'navigate', 'BrandedLandingScreen',  inside('BrandedLandingScreen', {dataID: 'waggsby'})],
  [`${site}/orderHistory?orderId=77`,                  'navigate', 'TabMore',               inside('OrderStatus', {isFullOrder: true, orderDetails: {orderId: '77'}})],
  // The app's own scheme
  ['kxshop://product/KX1?a=1',                         'navigate', 'ProductDetail',         {...linked, screen: 'ProductDetail', productId: 'KX1'}],
  ['kxshop://coupons',                                 'navigate', 'TabCoupons',            inside('coupons', {deepLinkData})],
  ['kxshop://users/RESET1',                            'navigate', 'ChangePassd',           {code: 'RESET1'}],
  ['kxshop://login',                                   'navigate', 'Login'],
  ['kxshop://resetPassword',                           'navigate', 'ResetPassd'],
  ['kxshop://dashboard',                               'navigate', 'Dashboard'],
]

/** Opens a link twice. Returns the route that it opens, and how often the stack then contains this route. */
const follow = (open: () => void) => {
  // Each row starts from a newly opened home screen, so that routes of an earlier link are not
  // counted.
  openScreen('home')
  act(open)
  // Name and parameters are read after the first opening, so the second one affects nothing but
  // the count.
  const {name, params} = shownRoute() ?? {}
  // `initial` tells the navigator how to treat a nested screen. The rows do not list it, so it is
  // taken out before the comparison.
  const {initial: _, ...fields} = (params ?? {}) as {initial?: boolean}
  act(open)
  // Counts the routes of the root state alone. A nested screen such as `coupons` is checked
  // through the parameters of its tab's route.
  const count = navigationRef.getRootState()?.routes.filter(route => route.name === name).length
  return {name, params: fields, count}
}

const expected = ([link, action, name, params = {}]: Case) => ({
  name,
  params: JSON.parse(JSON.stringify(params).replaceAll('"LINK"', JSON.stringify(link))),
  count: action === 'push' ? 2 : 1,
})

it.each(appLinks)('%s', (...row) => {
  // These extras go along with each link, but only the `iframe` and `account` rows expect them in
  // the route. The other rows thereby prove that the extras are not passed on.
  const extra = {title: 'Games', url: `${site}/games`}
  expect(follow(() => navigateToPage(row[0], extra))).toEqual(expected(row))
})

it.each(incomingLinks)('%s from the system', (...row) => {
  expect(follow(() => updateUrl({url: row[0]}))).toEqual(expected(row))
})
