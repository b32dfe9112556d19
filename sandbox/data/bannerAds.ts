/*
 * Builds a fixed list of banner ads once, when the module loads, and hands that list to callers.
 * Three builders turn positional arguments into records of one type: `ad` for a picture with a
 * link, `textAd` for texts with a product picture and logo, `couponAd` for a coupon id with
 * neither link nor picture. Each record carries its `placements` and `slotIds`, and the same slot
 * id recurs under several placements, so both are needed to tell where an ad belongs. The builders
 * and the constants must stay above `all`, which uses them while the module is still being
 * evaluated.
 */
import {picture} from './picture'
import type {BannerAdData} from './types'

type Fields = Partial<BannerAdData>

/**
 * Category that `ad` gives its records unless `more` replaces it. `textAd` takes its category as
 * an argument instead.
 */
const PICTURE = 'Picture'

/** A picture banner of the chain itself. `more` overrides its fields. */
const ad = (
  id: string,
  banner: string,
  altText: string,
  appCTAUrl: string,
  placements: string[],
  slotIds: string[],
  more: Fields = {},
): BannerAdData => ({
  id,
  name: altText,
  placements,
  slotIds,
  category: PICTURE,
  inHouseAd: 'yes',
  appImage: picture(`banners/${banner}.svg`),
  appCTAUrl: `kxshop://${appCTAUrl}`,
  altText,
  ...more,
})

/** A card with the ad's texts beside a picture. */
const textAd = (
  id: string,
  category: string,
  product: string,
  headingText: string,
  bannerText: string,
  ctaText: string,
  appCTAUrl: string,
  brand: string,
  placements: string[],
  slotIds: string[],
): BannerAdData => ({
  id,
  name: headingText,
  placements,
  slotIds,
  category,
  inHouseAd: 'no',
  appCTAUrl: `kxshop://${appCTAUrl}`,
  headingText,
  bannerText,
  ctaText,
  ctaTextAccessibility: `${ctaText}: ${headingText}`,
  heroImage: picture(`products/${product}-pair.svg`),
  logo: picture(`brands/${brand}.svg`),
  altText: brand,
})

/** The coupon of an external advertiser. */
const couponAd = (
  id: string,
  couponId: string,
  altText: string,
  placements: string[],
  slotIds: string[],
): BannerAdData => ({
  id,
  name: altText,
  placements,
  slotIds,
  category: 'Tavlo Coupon Banner Ad',
  inHouseAd: 'no',
  couponIds: [couponId],
  headingText: altText,
  bannerText: 'Clip and save today',
  ctaText: 'Clip it',
  altText,
})

/**
 * Passed as `more`, this replaces the 'yes' that `ad` sets: `hero-2` ends up with `inHouseAd:
 * 'no'`, while `hero-1` keeps 'yes'. Where an ad needs further overrides, it is spread into a new
 * object, as in `category-3`.
 */
const paid: Fields = {inHouseAd: 'no'}
/**
 * The builders store this array without copying it, so the five hero ads and `home-1` hold the
 * same object. Changing the placements of one in place would change all six; the same goes for the
 * constants below.
 */
const home = ['homepage-app']
/**
 * Separates the hero ads from `home-1`, which has the same placement but the slot
 * 'midpage-banner'.
 */
const hero = ['hero-carousel-banner-app']
/**
 * Placement of the "shotgun" ads and of `pencil-1`; the latter differs only by its slot,
 * 'pdp-pencil-banner'.
 */
const lists = ['product-page']
/**
 * Used under 'run-of-site', 'coupon' and 'product-page', so a match on this slot id alone would
 * mix ads of different placements.
 */
const medium = ['medium-banner']
/**
 * Under 'category' and 'coupon', some ads with this slot have `onlyIn` and one has none. For
 * 'Dogs', both `category-3` and the unrestricted `category-5` fit; for a category that no `onlyIn`
 * names, just `category-5` does.
 */
const thin = ['thin-banner']

// Only requests for a category's banner name the page (`onlyIn`). All other ads must fit any product or search.
// The ids of ads that are shown between the products of a list contain "shotgun".
// biome-ignore format: one ad a line
const all: BannerAdData[] = [
  ad('hero-1', 'snack-week',     'It’s snack week: two bags for $5',    'categories/snacks',        home, hero),
  ad('hero-2', 'coffee-morning', 'Coffee from $4.25',                   'products/coffee-tea',      home, hero, paid),
  ad('hero-3', 'cozy-night',     'Candles and blankets from $4.50',     'occasionLanding/cozy',     home, hero),
  ad('hero-4', 'fresh-laundry',  'Sixty loads of fresh, now $6.50',     'product/KX10307',          home, hero, paid),
  ad('hero-5', 'toy-box',        'Plush from $4',                       'categories/toys-kx',       home, hero),
  ad('home-1', 'clean-start',    'A clean house by noon',               'categories/cleaning-supplies', home, ['midpage-banner'], paid),

  ad('site-1', 'snack-week',     'It’s snack week',                     'categories/snacks',        ['run-of-site'], medium),
  ad('site-2', 'game-night',     'Game night starts here',              'products/games',           ['run-of-site'], medium, paid),
  ad('site-3', 'cozy-night',     'Candles, blankets, quiet',            'occasionLanding/cozy',     ['run-of-site'], medium),
  ad('site-5', 'toy-box',        'Plush from $4',                       'categories/toys-kx',       ['run-of-site'], medium),
  ad('site-6', 'coffee-morning', 'Mornings taste like this',            'products/coffee-tea',      ['run-of-site'], medium, paid),
  ad('site-7', 'clean-start',    'A clean house by noon',               'categories/cleaning-supplies', ['run-of-site'], medium),
  ad('site-4', 'thin-party',     'Balloons from $1.50',                 'occasionLanding/birthday', ['run-of-site'], thin),

  ad('category-1', 'hero-deals', 'This week’s deals',                   'flyers',                   ['category'], ['category-hero-banner']),
  ad('category-2', 'thin-coupons', 'Clip it before it’s gone',         'coupons',                  ['category'], ['coupon-navigation-banner']),
  ad('category-3', 'thin-pets',  'Save $3 on 15 lb of dog food',        'coupon/500131',            ['category'], thin, {...paid, onlyIn: ['Pets', 'Dogs']}),
  ad('category-4', 'thin-snacks','Chips, two for $5',                   'products/chips',           ['category'], thin, {onlyIn: ['Food & Drinks', 'Drinks', 'Snacks & Candy']}),
  ad('category-5', 'thin-coupons', 'Clip it before it’s gone',         'coupons',                  ['category'], thin),

  ad('coupon-1', 'clean-start',  'Cleaners from $2',                    'products/cleaning',        ['coupon'], medium, paid),
  couponAd('coupon-2', '500138', 'Save $2 on a building set', ['coupon'], medium),
  ad('coupon-3', 'thin-baby',    'Diapers for $6.50',                   'products/diapers',         ['coupon'], thin, {...paid, onlyIn: ['Baby']}),
  ad('coupon-5', 'thin-coupons', 'Clip it before it’s gone',            'coupons',                  ['coupon'], thin),
  ad('coupon-4', 'pencil-coupons','Clip a coupon, save at the register','coupons',                 ['coupon'], ['pdp-pencil-banner']),

  ad('shotgun-1', 'clip-and-save', 'Clip it before it’s gone',          'coupons',                  lists, medium),
  textAd('shotgun-2', 'Branded Banner Ad', 'KX10001', 'For spills of every size', 'Paper towels that stay strong when wet', 'Shop', 'products/paper', 'Plumefold', lists, medium),
  couponAd('shotgun-3', '500130', 'Save $2 on makeup', lists, medium),
  textAd('shotgun-4', 'Promo', 'KX11108', 'Batteries, 8 for $5', 'For remotes and toys', 'Stock up', 'product/KX11108', 'Lumikin', lists, medium),
  textAd('shotgun-5', 'Tavlo Coupon Banner Ad', 'KX11106', 'Save $2 on music', 'Headphones and speakers', 'See the coupon', 'coupon/500144', 'Hummable', lists, medium),
  ad('pencil-1', 'pencil-coupons','Clip a coupon, save at the register','coupons',                 lists, ['pdp-pencil-banner']),

  ad('search-1', 'thin-coupons', 'Clip it before it’s gone',            'coupons',                  ['search'], thin),
  ad('stores-1', 'thin-store',   'This week at your store',             'flyers',                   ['store-locator'], ['store-locator-banner']),

  ad('brand-1', 'brand-crackleford', 'Crackle it up',                   '',                         ['brand-page'], ['brand-page'], {
    ...paid, appCTAUrl: undefined, brandPageUrl: 'crackleford', productIds: ['KX10005', 'KX10201', 'KX10202', 'KX10203', 'KX10204', 'KX10006', 'KX10226'],
  }),
  ad('brand-2', 'brand-balmory', 'Kind to busy skin',                   '',                         ['brand-page'], ['brand-page'], {
    ...paid, appCTAUrl: undefined, brandPageUrl: 'balmory', productIds: ['KX10506', 'KX10507', 'KX10508', 'KX10510', 'KX10511', 'KX10529'],
  }),
]

/**
 * Returns the shared array itself, in the order written above. Callers should filter or copy it: a
 * sort or push in place would show up in every later call.
 */
export const bannerAds = (): BannerAdData[] => all
