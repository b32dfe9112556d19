import {type CatalogueItem, catalogue, edible} from './catalogue'
import {categories} from './categories'
import {daysFrom} from './clock'
import {picture} from './picture'
import type {CouponData} from './types'
import {upcOf} from './upc'

type Row = [
  number: number,
  cents: number,
  brand: string,
  /** Which of the brand's goods; "" for all. */
  category: string,
  productName: string,
  startedDaysAgo: number,
  endsInDays: number,
  more?: Partial<CouponData>,
]

const cashBack = {offerGroup: 'IBOTTA', offerType: 'CASH_BACK'}
const associates = {associateOnly: true}
/** Shown with the word "Sponsored". */
const sponsored = 'featured'
const storewide = {categories: ['STOREWIDE'], brand: 'Kovex'}

// biome-ignore format: one coupon a line
const rows: Row[] = [
  [500101, 100, 'Plumefold',    '',            'any Plumefold paper product',          3,  20, {popularity: 99}],
  [500102,  50, 'Glimmerly',    'cleaning',    'any Glimmerly cleaner or dish soap',   5,   3, {popularity: 98}],
  [500103,  75, 'Crackleford',  'chips',       'two bags of Crackleford chips',        8,  30, {...cashBack, popularity: 97}],
  [500104, 200, 'Porchwick',    'summer',      'one Porchwick patio item',             2,  12, {categories: ['seasonal', sponsored], canBeClipped: false, upcs: []}],
  [500105, 500, '',             '',            'your purchase of $25 or more',         1,  25, {...storewide, popularity: 100}],
  [500106, 150, 'Plumefold',    'paper',       'two Plumefold paper products',         6,  15, associates],
  [500107, 100, 'Crackleford',  'chips',       'one Crackleford salsa and chips',     40,  -4],
  [500108, 100, 'Fizzlow',      'drinks',      'two 2-liter bottles of Fizzlow',       1,  18, {popularity: 93}],
  [500109,  50, 'Sunnock',      'drinks',      'any Sunnock juice',                    4,   9, cashBack],
  [500110, 100, 'Sunnock',      'breakfast',   'two boxes of Sunnock cereal',          2,  21, {popularity: 90}],
  [500111,  75, 'Brindlecup',   'coffee-tea',  'any Brindlecup coffee',                7,   5, {popularity: 92}],
  [500112, 100, 'Pottersby',    'canned',      'five cans of Pottersby vegetables',    9,  28, {popularity: 85}],
  [500113,  40, 'Copperlid',    'baking',      'any Copperlid baking mix',             3,  14],
  [500114,  75, 'Meadowick',    'dairy-frozen','one Meadowick ice cream or pizza',     2,   6, cashBack],
  [500115,  50, 'Nibbleton',    'cookies',     'any Nibbleton cookies or crackers',    1,  24, {popularity: 91}],
  [500116, 100, 'Cocolark',     'candy',       'two Cocolark chocolate pouches',       5,  17],
  [500117,  25, 'Gummaroo',     'candy',       'any Gummaroo candy',                  11,   2, {popularity: 88}],
  [500118,  60, 'Popperly',     'nuts',        'any Popperly popcorn',                 3,  19, cashBack],
  [500119, 200, 'Froth & Fold', 'laundry',     'one Froth & Fold detergent, 92 oz',    2,  16, {popularity: 96}],
  [500120, 100, 'Froth & Fold', 'laundry',     'Froth & Fold softener or beads',       6,   4, cashBack],
  [500121, 100, 'Brushwick',    '',            'any Brushwick broom, mop or brush',    8,  23],
  [500122, 150, 'Tuckaway',     'storage',     'two Tuckaway storage items',           4,  27],
  [500123, 300, 'Kettlewick',   'kitchen',     'one Kettlewick skillet or bowl set',   1,  13, {popularity: 84}],
  [500124, 100, 'Emberlane',    'decor',       'any Emberlane jar candle',             2,  10, {popularity: 89}],
  [500125, 200, 'Driftloom',    'bed-bath',    'two Driftloom towels',                12,  26],
  [500126, 100, 'Silkenfern',   'hair',        'Silkenfern shampoo and conditioner',   3,  15, {popularity: 87}],
  [500127, 100, 'Balmory',      'skin',        'any Balmory lotion or body wash',      5,   5],
  [500128,  75, 'Mintaro',      'oral',        'any Mintaro toothpaste',               1,  22, {popularity: 86}],
  [500129, 100, 'Mendwell',     'medicine',    'one Mendwell pain or cold product',    6,  29, cashBack],
  [500130, 200, 'Rosquill',     'cosmetics',   'two Rosquill makeup products',         4,  11, {categories: ['beauty', sponsored]}],
  [500131, 300, 'Waggsby',      'dog',         'one 15 lb bag of Waggsby',             2,  20, {popularity: 95}],
  [500132,  50, 'Waggsby',      'dog',         'any Waggsby treats',                   9,   6, cashBack],
  [500133, 150, 'Whiskerby',    'cat',         'Whiskerby litter or dry food',         3,  18],
  [500134, 200, 'Tinytoft',     'diapers',     'one pack of Tinytoft diapers',         1,  16, {popularity: 94}],
  [500135,  50, 'Cooberry',     'feeding',     'any Cooberry baby snack',              7,  12],
  [500136, 150, 'Snugglekin',   'plush',       'any Snugglekin plush friend',          2,  25],
  [500137, 200, 'Puzzlewick',   'games',       'one Puzzlewick game or puzzle',        5,   3],
  [500138, 200, 'Zoomaroo',     'vehicles',    'one Zoomaroo building set',            4,  21, {categories: ['kx-toys', sponsored]}],
  [500139,  50, 'Bouncefield',  'outdoor-toys','any Bouncefield outdoor toy',          8,  14],
  [500140, 100, 'Whoopla',      '',            'three Whoopla party items',            3,  19, {popularity: 83}],
  [500141,  50, 'Ribbonry',     'gift-wrap',   'any Ribbonry gift wrap',               1,   7],
  [500142, 300, 'Voltano',      'chargers',    'one Voltano charger or power bank',    6,  17, {popularity: 82}],
  [500143, 100, 'Lumikin',      'batteries',   'any Lumikin batteries, 8 pack',        2,  23],
  [500144, 200, 'Hummable',     'audio',       'Hummable headphones or speaker',      10,   9, {categories: ['electronics', sponsored]}],
  [500145, 100, '',             '',            'four snacks or groceries',             2,  15, {brand: 'Kovex', categories: ['food', 'snacks'], popularity: 81, upcs: catalogue.filter(({id}) => edible.has(id)).map(upcOf)}],
  [500146, 200, '',             '',            'your purchase of $10 or more',        12,   2, storewide],
  // For associates
  [500147, 500, 'Kettlewick',   'kitchen',     'any Kettlewick purchase of $15',       3,  24, associates],
  [500148, 100, 'Crackleford',  'chips',       'one Crackleford bag for the break room',1,  5, associates],
  [500149, 300, 'Threadmoor',   '',            'one Threadmoor hoodie or T-shirt',     5,  30, {...associates, categories: ['household']}],
  // Redeemed by some; see accounts.ts
  [500150, 100, 'Sunnock',      'breakfast',   'Sunnock peanut butter and preserves', 45,  10],
  [500151,  75, 'Mintaro',      'oral',        'Mintaro toothbrushes, 4 pack',        38,   8],
  [500152, 150, 'Froth & Fold', 'laundry',     'Froth & Fold laundry pods',           60,  20],
  [500153,  50, 'Gummaroo',     'candy',       'two bags of Gummaroo gummies',        33,  12],
  // Run out
  [500154, 100, 'Balmory',      'skin',        'Balmory sunscreen',                   70,  -2],
  [500155, 200, 'Whoopla',      'balloons',    'Whoopla balloons and banners',        55,  -9],
  [500156,  75, 'Brindlecup',   'coffee-tea',  'any Brindlecup tea',                  48, -15, cashBack],
  [500157, 300, 'Frostabel',    'holiday',     'Frostabel lights and ornaments',      62, -21, {categories: ['household']}],
  [500158,  50, 'Glimmerly',    'cleaning',    'Glimmerly wipes, 75 count',           41, -28],
  [500159, 100, 'Waggsby',      'dog',         'Waggsby toys',                        52, -40],
  // Gone before its time
  [500160, 100, 'Emberlane',    'decor',       'Emberlane picture frames',            20,  30, {withdrawn: true}],
]

const departments = categories()[0].childCategories ?? []
const departmentOf = (category: string) =>
  departments.find(
    ({id, childCategories = []}) => id === category || childCategories.some(child => child.id === category),
  )

/** The goods that a coupon's picture shows. */
const goodsOf = ([, , brand, category]: Row): CatalogueItem[] =>
  catalogue.filter(item => item.brand === brand && (!category || item.category === category))

const dollars = (cents: number) => `$${(cents / 100).toFixed(2)}`

const toCoupon = (row: Row) => {
  const [number, cents, brand, category, productName, startedDaysAgo, endsInDays, more = {}] = row
  const isCashBack = more.offerGroup === 'IBOTTA'
  const goods = goodsOf(row)
  const department = goods.length > 0 ? departmentOf(category || goods[0].category) : undefined
  const offer = isCashBack ? `${dollars(cents)} cash back` : `Save ${dollars(cents)}`
  return {
    startedDaysAgo,
    endsInDays,
    fields: {
      id: String(number),
      offer,
      offerValue: cents / 100,
      offerType: 'DOLLAR_OFF',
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
