import {type CatalogueItem, catalogue, itemOf} from './catalogue'
import {categories} from './categories'
import {daysFrom} from './clock'
import {picture} from './picture'
import type {CouponData} from './types'
import {upcOf} from './upc'

type Row = [
  number: number,
  cents: number,
  brand: string,
  /** The brand's products that it applies to: a category or product numbers, "" for all. */
  goods: string | number[],
  productName: string,
  startedDaysAgo: number,
  endsInDays: number,
  more?: Partial<CouponData>,
]

const cashBack = {offerType: 'CASH_BACK'}
/** The chain's own offers; all others come from the partner. */
const own = {offerGroup: undefined}
const associates = {associateOnly: true}
/** Shown with the word "Sponsored". */
const sponsored = 'featured'
const storewide = {categories: ['STOREWIDE'], brand: 'Kovex'}

const departments = categories()[0].childCategories ?? []
const departmentOf = (category: string) =>
  departments.find(
    ({id, childCategories = []}) => id === category || childCategories.some(child => child.id === category),
  )

const seasonalGoods = catalogue.filter(({category}) =>
  ['party', 'school', 'seasonal', 'clothing', 'outdoor'].includes(departmentOf(category)?.id ?? ''),
)

// biome-ignore format: one coupon a line
const rows: Row[] = [
  [500101, 100, 'Plumefold',    '',                                  'any Plumefold paper product',             3,  20, {popularity: 99}],
  [500102,  50, 'Glimmerly',    'cleaning',                          'any Glimmerly cleaner or dish soap',      5,   3, {popularity: 98}],
  [500103,  75, 'Crackleford',  [10005, 10201, 10202, 10203, 10226], 'two bags of Crackleford chips',           8,  30, {...cashBack, popularity: 97}],
  [500104, 200, 'Porchwick',    'summer',                            'one Porchwick patio item',                2,  12, {categories: ['seasonal', sponsored], canBeClipped: false, upcs: []}],
  [500105, 500, '',             '',                                  'your purchase of $25 or more',            1,  25, {...storewide, popularity: 100}],
  [500106, 150, 'Plumefold',    'paper',                             'two Plumefold paper products',            6,  15, associates],
  [500107, 100, 'Crackleford',  'chips',                             'one Crackleford salsa and chips',        40,  -4],
  [500108, 100, 'Classic',      [10101, 10102, 10145],               'two 2-liter bottles of Classic soda',     1,  18, {popularity: 93}],
  [500109,  50, 'Sunnock',      [10105, 10106],                      'any Sunnock juice',                       4,   9, cashBack],
  [500110, 100, 'Sunnock',      [10125, 10126],                      'two boxes of Sunnock cereal',             2,  21, {popularity: 90}],
  [500111,  75, 'Brindlecup',   [10109, 10110],                      'any Brindlecup coffee',                   7,   5, {popularity: 92}],
  [500112, 100, 'Pottersby',    [10114, 10115, 10116, 10118],        'five cans of Pottersby vegetables',       9,  28, {popularity: 85}],
  [500113,  40, 'Copperlid',    [10134, 10152],                      'any Copperlid baking mix',                3,  14],
  [500114,  75, 'Meadowick',    [10143, 10144],                      'one Meadowick ice cream or pizza',        2,   6, cashBack],
  [500115,  50, 'Nibbleton',    'cookies',                           'any Nibbleton cookies or crackers',       1,  24, {popularity: 91}],
  [500116, 100, 'Cocolark',     [10215, 10216, 10228],               'two Cocolark chocolate pouches',          5,  17],
  [500117,  25, 'Gummaroo',     'candy',                             'any Gummaroo candy',                     11,   2, {popularity: 88}],
  [500118,  60, 'Popperly',     [10221, 10222, 10230],               'any Popperly popcorn',                    3,  19, cashBack],
  [500119, 200, 'Froth & Fold', [10307, 10308],                      'one Froth & Fold detergent, 92 oz',       2,  16, {popularity: 96}],
  [500120, 100, 'Froth & Fold', [10309, 10312],                      'Froth & Fold softener or beads',          6,   4, cashBack],
  [500121, 100, 'Brushwick',    [10314, 10315, 10318, 10323],        'any Brushwick broom, mop or brush',       8,  23],
  [500122, 150, 'Tuckaway',     'storage',                           'two Tuckaway storage items',              4,  27],
  [500123, 300, 'Kettlewick',   [10411, 10412],                      'one Kettlewick skillet or bowl set',      1,  13, {popularity: 84}],
  [500124, 100, 'Emberlane',    [10416, 10417, 10418, 10430],        'any Emberlane jar candle',                2,  10, {popularity: 89}],
  [500125, 200, 'Driftloom',    [10422, 10431],                      'two Driftloom towels',                   12,  26],
  [500126, 100, 'Silkenfern',   [10501, 10502, 10528],               'Silkenfern shampoo and conditioner',      3,  15, {popularity: 87}],
  [500127, 100, 'Balmory',      [10506, 10507, 10529],               'any Balmory lotion or body wash',         5,   5],
  [500128,  75, 'Mintaro',      [10514],                             'any Mintaro toothpaste',                  1,  22, {popularity: 86}],
  [500129, 100, 'Mendwell',     [10518, 10521],                      'one Mendwell pain or cold product',       6,  29, cashBack],
  [500130, 200, 'Rosquill',     'cosmetics',                         'two Rosquill makeup products',            4,  11, {categories: ['beauty']}],
  [500131, 300, 'Waggsby',      [10601],                             'one 15 lb bag of Waggsby',                2,  20, {popularity: 95}],
  [500132,  50, 'Waggsby',      [10603, 10604, 10615],               'any Waggsby treats',                      9,   6, cashBack],
  [500133, 150, 'Whiskerby',    [10611, 10609],                      'Whiskerby litter or dry food',            3,  18],
  [500134, 200, 'Tinytoft',     [10701, 10702],                      'one pack of Tinytoft diapers',            1,  16, {popularity: 94}],
  [500135,  50, 'Cooberry',     [10708, 10712],                      'any Cooberry baby snack',                 7,  12],
  [500136, 150, 'Snugglekin',   'plush',                             'any Snugglekin plush friend',             2,  25],
  [500137, 200, 'Puzzlewick',   'games',                             'one Puzzlewick game or puzzle',           5,   3],
  [500138, 200, 'Zoomaroo',     [10812, 10814],                      'one Zoomaroo building set',               4,  21, {categories: ['kx-toys']}],
  [500139,  50, 'Bouncefield',  'outdoor-toys',                      'any Bouncefield outdoor toy',             8,  14],
  [500140, 100, 'Whoopla',      '',                                  'three Whoopla party items',               3,  19, {popularity: 83}],
  [500141,  50, 'Ribbonry',     'gift-wrap',                         'any Ribbonry gift wrap',                  1,   7],
  [500142, 300, 'Voltano',      [11102, 11103],                      'one Voltano charger or power bank',       6,  17, {popularity: 82}],
  [500143, 100, 'Lumikin',      [11108, 11109],                      'any Lumikin batteries, 8 pack',           2,  23],
  [500144, 200, 'Hummable',     [11106, 11107],                      'Hummable headphones or speaker',         10,   9, {categories: ['electronics', sponsored]}],
  [500145, 100, '',             '',                                  'four party, school or seasonal items',    2,  15, {...own, brand: 'Kovex', categories: ['party'], popularity: 81, upcs: seasonalGoods.map(upcOf)}],
  [500146, 200, '',             '',                                  'your purchase of $10 or more',           12,   2, {...storewide, ...own}],
  // For associates
  [500147, 500, 'Kettlewick',   'kitchen',                           'any Kettlewick purchase of $15',          3,  24, associates],
  [500148, 100, 'Crackleford',  'chips',                             'one Crackleford bag for the break room',  1,   5, associates],
  [500149, 300, 'Threadmoor',   [11205, 11206, 11213],               'one Threadmoor hoodie or T-shirt',        5,  30, {...associates, ...own, categories: ['household']}],
  // Redeemed by some accounts, see accounts.ts
  [500150, 100, 'Sunnock',      [10131, 10130],                      'Sunnock peanut butter and preserves',    45,  10],
  [500151,  75, 'Mintaro',      [10515],                             'Mintaro toothbrushes, 4 pack',           38,   8],
  [500152, 150, 'Froth & Fold', [10322],                             'Froth & Fold laundry pods',              60,  20],
  [500153,  50, 'Gummaroo',     [10217, 10229],                      'two bags of Gummaroo gummies',           33,  12],
  // Expired
  [500154, 100, 'Balmory',      [10511],                             'Balmory sunscreen',                      70,  -2],
  [500155, 200, 'Whoopla',      [11001, 11002, 11003, 11014],        'Whoopla balloons and banners',           55,  -9],
  [500156,  75, 'Brindlecup',   [10112, 10147],                      'any Brindlecup tea',                     48, -15, cashBack],
  [500157, 300, 'Frostabel',    [10902, 10901],                      'Frostabel lights and ornaments',         62, -21, {categories: ['household']}],
  [500158,  50, 'Glimmerly',    [10302],                             'Glimmerly wipes, 75 count',              41, -28],
  [500159, 100, 'Waggsby',      [10605, 10608],                      'Waggsby toys',                           52, -40],
  // Withdrawn before its end date
  [500160, 100, 'Emberlane',    [10419],                             'Emberlane picture frames',               20,  30, {withdrawn: true}],
]

/** The products in a coupon's picture. */
const goodsOf = ([, , brand, goods]: Row): CatalogueItem[] =>
  typeof goods === 'string'
    ? catalogue.filter(item => item.brand === brand && (!goods || item.category === goods))
    : goods.map(number => itemOf(`KX${number}`))

const dollars = (cents: number) => `$${(cents / 100).toFixed(2)}`

const toCoupon = (row: Row) => {
  const [number, cents, brand, , productName, startedDaysAgo, endsInDays, more = {}] = row
  const isCashBack = more.offerType === 'CASH_BACK'
  const goods = goodsOf(row)
  const department = goods.length > 0 ? departmentOf(goods[0].category) : undefined
  const offer = isCashBack ? `${dollars(cents)} cash back` : `Save ${dollars(cents)}`
  return {
    startedDaysAgo,
    endsInDays,
    fields: {
      id: String(number),
      offer,
      offerValue: cents / 100,
      offerType: 'DOLLAR_OFF',
      offerGroup: 'IBOTTA',
      brand,
      productName,
      description: `${offer} on ${productName}`,
      couponDesc: `${offer} on ${productName} at Kovex`,
      imageUrl: picture(`coupons/${number}.svg`),
      categories: department ? [department.id] : [],
      terms: isCashBack
        ? 'Cash back is paid into your account within 48 hours of your purchase. Limit one offer per shopper. While offers last.'
        : 'Limit one coupon per purchase. No cash back. Void where prohibited, copied or transferred. Sales tax is paid on the full price.',
      upcs: goods.map(upcOf),
      popularity: 20 + (number % 50),
      ...more,
    },
  }
}

const all = rows.map(toCoupon)

const pictured = new Map(rows.map(row => [String(row[0]), goodsOf(row)]))

export const couponGoods = (id: string) => pictured.get(id)

export const coupons = (now: Date): CouponData[] =>
  all.map(({startedDaysAgo, endsInDays, fields}) => ({
    ...fields,
    startDate: daysFrom(now, -startedDaysAgo),
    expirationDate: daysFrom(now, endsInDays),
  }))
