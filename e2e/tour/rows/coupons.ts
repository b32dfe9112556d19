/*
 * Describes the coupon screens as data: a row says how the app starts, how it travels to a screen
 * and which element proves the arrival. Rows spread a shared base and then override single fields,
 * so a later field in a literal wins. The visit function of the tour handles a row in a fixed
 * order: prepare, launch, tab, link, press, steps, then the checks of screen and shows. Rows
 * without `only` run once for each brand.
 */
import type {Page} from '@playwright/test'
import {press} from '@/e2e/journey'
import {searchFor, searchInput} from '@/e2e/search/steps'
import type {TourRow} from '../row'

const ann = {as: 'ann@example.com', tab: 'Coupons'} as const
const hub = {...ann, screen: 'coupons'} as const
const list = {...ann, screen: 'CouponCategoryListScreen', shows: 'CouponInfo: KXButtonTestID'} as const
const history = {...ann, screen: 'RedeemExpiredCouponScreen'} as const
/**
 * Has no tab, unlike the other bases, because its rows arrive through a link.
 */
const detail = {
  screen: 'CouponDetailComponent',
  shows: 'couponTile:Container',
  isLong: true,
} as const

const allCoupons = 'CouponsCategories:AllCoupons'
const switchView = 'CouponListingHeader:ToggleViewButton'
const openHistory = 'couponsComponent:RedeemCouponsHistory'
/**
 * The pattern is anchored at the start but open at the end, so a label like "Clipped (3)" matches
 * and "Unclipped" does not.
 */
const openClipped = (page: Page) => page.getByRole('button', {name: /^Clipped/}).click()

export const rows: TourRow[] = [
  {...hub, name: 'guest', as: 'guest', shows: allCoupons, isLong: true},
  {...hub, name: 'noPhone', as: 'bob@example.com', shows: 'CompleteProfileGuestButtonTestId'},
  {...hub, name: 'recommended', shows: 'AvailableCoupon:CouponButton', isLong: true},
  {...hub, name: 'clipped', steps: openClipped, shows: 'countTestID', isLong: true},
  {
    ...hub,
    name: 'noneClipped',
    // Runs before the launch, so the empty list is in place for the app's first request.
    prepare: sandbox =>
      sandbox.answer({
        method: 'GET',
        path: '/coupons-exp-svc/v2/coupons',
        status: 200,
        body: {coupons: []},
        times: 20,
      }),
    steps: openClipped,
    shows: 'KXClippedCoupons:NoClippedCoupons',
    isLong: true,
  },
  {...hub, name: 'associateOffers', press: ['Associate Offers'], shows: 'countTestID', isLong: true},
  {...hub, name: 'expiringSoon', press: ['Expiring Soon'], shows: 'countTestID', isLong: true},
  {...hub, name: 'barcode', press: ['MyBarCode:RedeemCoupons'], shows: 'Barcode'},
  {...list, name: 'grid', press: [allCoupons], isLong: true},
  {...list, name: 'gridOfGuest', as: 'guest', press: [allCoupons]},
  {...list, name: 'rows', press: [allCoupons, switchView]},
  {...detail, name: 'detail', as: 'ann@example.com', link: 'kxshop://coupon/500120'},
  {...detail, name: 'detailOfGuest', as: 'guest', link: 'kxshop://coupon/500101'},
  {...history, name: 'history', press: [openHistory], shows: 'CouponGridTile: RedeemedCouponTestID'},
  {
    ...history,
    name: 'similar',
    press: [openHistory, switchView],
    // Takes the first match, because a click on a locator with several matches fails.
    steps: page => page.getByTestId('CouponInfo:similarCouponExpandBtn').first().click(),
    shows: 'CouponInfo:similarCouponCarousel',
  },
  {
    ...ann,
    name: 'explore',
    screen: 'ExploreCouponCategoriesScreen',
    only: 'KX',
    press: [searchInput],
    // The search input is already pressed here, since press runs before steps. A search without
    // results offers the button that leads to this screen.
    steps: async page => {
      await searchFor(page, 'qqqq')
      await press(page, 'PlpNoItems:Button')
    },
    shows: 'AvailableCoupon:CouponButton',
    isLong: true,
  },
  {
    ...hub,
    name: 'noStore',
    as: 'cleo@example.com',
    shows: 'CouponsCategories:selectAStoreClick',
    isLong: true,
    storage: {userCurrentStore: null},
    // The store is cleared in the user's record as well as in the app's storage.
    prepare: sandbox => sandbox.patch('users', {'cleo@example.com': {storeId: null}}),
  },
]
