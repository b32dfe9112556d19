/*
 * Checks the sandbox's data for consistency, between its lists and with the pictures drawn for it,
 * so that an edit to one list can't quietly break another. A single `now` is taken at load and
 * passed to the lists that depend on time, which makes their dates comparable to the millisecond.
 * The earlier tests examine ids, prices, coupons and layouts list by list; later ones search a
 * JSON string of much of the data for product numbers, links and picture paths. Many checks filter
 * out the offenders and expect an empty list, so that a failure prints them.
 */
import {drawPicture} from '../pictures/drawPicture'
import {widthOf} from '../pictures/text'
import {accounts} from './accounts'
import {PAGE} from './adPages'
import {bannerAds} from './bannerAds'
import {brands} from './brands'
import {categories} from './categories'
import {coupons} from './coupons'
import {documents} from './documents'
import {messages} from './messages'
import {orders} from './orders'
import {products} from './products'
import {publications} from './publications'
import {reviews} from './reviews'
import {stores} from './stores'
import type {CategoryData} from './types'
import {checkDigit} from './upc'

const now = new Date()
/**
 * Lists a category before its descendants, at any depth. The category itself is included, so a
 * leaf gives a list of one.
 */
const flat = (category: CategoryData): CategoryData[] => [
  category,
  ...(category.childCategories ?? []).flatMap(flat),
]
const tree = flat(categories()[0])
/**
 * Stops at the groups and leaves out their members. Those are the same objects as in the main
 * tree, so flattening further would make their ids count as repeated.
 */
const featured = [categories()[1], ...(categories()[1].childCategories ?? [])]
const productIds = new Set(products().map(({id}) => id))

/** The values that occur more than once. */
const repeated = (values: string[]) => values.filter((value, index) => values.indexOf(value) !== index)

// Both kinds of store number go into one list, so a `storeId` may not equal another store's
// `storeNumber` either. Product names are compared together with the brand, so two brands may use
// the same name.
it.each([
  ['products', products().map(({id}) => id)],
  ['product codes', products().map(({upc}) => upc)],
  ['product names', products().map(({name, brand}) => `${brand} ${name}`)],
  ['categories', [...tree, ...featured].map(({id}) => id)],
  ['dimensions', [...tree, ...featured].map(({dimensionId}) => dimensionId)],
  ['coupons', coupons(now).map(({id}) => id)],
  ['stores', stores().flatMap(({storeId, storeNumber}) => [storeId, storeNumber])],
  ['reviews', reviews(now).map(({id}) => id)],
  ['banners', bannerAds().map(({id}) => id)],
  ['orders', orders(now).map(({orderId}) => orderId)],
])('%s are told apart', (_, ids) => {
  // Without a minimum length, an empty list would pass the check for repeats.
  expect(ids.length).toBeGreaterThan(5)
  expect(repeated(ids)).toEqual([])
})

it('gives products codes with a valid check digit', () => {
  // Tests the function itself on a known code before using it on the data. The digits in odd
  // places add up to 20, those in even places to 23; 20 + 3 × 23 = 89, and 1 more reaches a
  // multiple of ten.
  expect(checkDigit('400638133393')).toBe('1')
  expect(products().filter(({upc}) => upc.length !== 13 || checkDigit(upc.slice(0, 12)) !== upc[12])).toEqual(
    [],
  )
})

it('has products in every category, several pages in some, and none outside the tree', () => {
  const counts = tree.map(category => {
    // A product counts for a category when it belongs to it or to anything below it, so
    // departments include the products of their subcategories.
    const ids = flat(category).map(({id}) => id)
    return [
      category.id,
      products().filter(product => product.categories.some(id => ids.includes(id))).length,
    ] as const
  })
  expect(counts.filter(([, count]) => count === 0)).toEqual([])
  // The first entry is the root, whose ids cover the whole tree. A product with only unknown
  // categories would make this count smaller than the number of products.
  expect(counts[0][1]).toBe(products().length)
  expect(counts.filter(([, count]) => count > 30).length).toBeGreaterThan(3)
})

it('has every stock status, prices that fell, and products with no, few and many reviews', () => {
  expect(new Set(products().map(({stockStatus}) => stockStatus)).size).toBe(5)
  const prices = products().flatMap(({price}) => price ?? [])
  // Exactly one product has no price; `flatMap` has dropped it from the list above.
  expect(prices).toHaveLength(products().length - 1)
  // A missing sale price counts as 0 here, so products that aren't on sale pass. Those that are
  // must cost less than their list price, not the same.
  expect(prices.filter(({listPrice, salePrice = 0}) => salePrice >= listPrice)).toEqual([])
  const counts = products().map(({id}) => reviews(now).filter(({productId}) => productId === id).length)
  expect(Math.min(...counts)).toBe(0)
  expect(Math.max(...counts)).toBeGreaterThan(16)
})

it('has coupons of every kind', () => {
  // Days from `now`, negative for the past. The coupons' dates are derived from the same `now`, so
  // a coupon that ends in 7 days gives exactly 7 and falls into neither of the first two counts
  // below.
  const left = (date: string) => (Date.parse(date) - now.getTime()) / 86_400_000
  const count = (fits: (coupon: ReturnType<typeof coupons>[number]) => unknown) =>
    coupons(now).filter(fits).length
  expect(count(({expirationDate}) => left(expirationDate) > 7)).toBeGreaterThan(25)
  expect(count(({expirationDate}) => left(expirationDate) > 0 && left(expirationDate) < 7)).toBeGreaterThan(5)
  expect(count(({expirationDate}) => left(expirationDate) < 0)).toBeGreaterThan(3)
  expect(count(({startDate}) => left(startDate) > 0)).toBe(0)
  expect(count(({associateOnly}) => associateOnly)).toBeGreaterThan(2)
  expect(count(({canBeClipped}) => canBeClipped === false)).toBe(1)
  expect(count(({upcs}) => upcs.length > 60)).toBe(1)
  expect(count(({categories: ids}) => ids.includes('STOREWIDE'))).toBeGreaterThan(0)
})

it('lets shoppers unclip nearly every coupon, and those they meet first', () => {
  // Coupons whose `offerGroup` was overwritten with undefined by `own` in coupons.ts: 500145,
  // 500146 and 500149. A new row with `own` changes the expected number.
  const forGood = coupons(now)
    .filter(({offerGroup}) => offerGroup !== 'IBOTTA')
    .map(({id}) => id)
  expect(forGood).toHaveLength(3)
  // The three ids are written out by hand, and the coupons that the accounts have already clipped
  // are added to them.
  const met = ['500101', '500102', '500105', ...accounts(now).flatMap(({clipped}) => clipped)]
  expect(forGood.filter(id => met.includes(id))).toEqual([])
})

it('describes products by their names and a little more, on two lines of a small tile', () => {
  // After the name there must be a space, or a comma and a space, and then a word. A description
  // that merely repeats the name fails.
  const bare = products().filter(
    ({name, description}) => !description.startsWith(name) || !/^,? \w/.test(description.slice(name.length)),
  )
  expect(bare.map(({description}) => description)).toEqual([])
  // Kovex's carousel tile is the narrowest: 122 points for text of size 12.
  const fits = (line: string[]) => widthOf(line.join(' '), {weight: 400}) * 12 <= 122
  const long = products().filter(({description}) => {
    const words = description.split(' ')
    // Tries each place to break the text. Three words are split as 0 and 3, 1 and 2, then 2 and 1;
    // one split with both lines short enough will do. A text that fits on one line passes at the
    // first try.
    return !words.some((_, count) => fits(words.slice(0, count)) && fits(words.slice(count)))
  })
  expect(long.map(({description}) => description)).toEqual([])
})

it('has deals that save something, and cost in the cart what they say', () => {
  const deals = publications(now)
    .flatMap(ad => ad.categories.flatMap(({pages}) => pages))
    .flatMap(page => page.products)
  expect(deals.length).toBeGreaterThan(60)
  // A text such as "2 for" multiplies the sale price by 2, while one without a leading number
  // parses to NaN and counts as 1. At a sale price of 3, "2 for" therefore needs the price text
  // "6". A product without a sale price becomes NaN, which equals nothing, so its deal is reported
  // as wrong.
  const wrong = deals.filter(({productId, prePriceText, priceText}) => {
    const {price} = products().find(({id}) => id === productId)!
    const unitPrice = price?.salePrice ?? Number.NaN
    return Number(priceText) !== unitPrice * (Number.parseInt(prePriceText, 10) || 1)
  })
  expect(wrong).toEqual([])
})

it('lets no two reviewers of a product say the same', () => {
  // The product's id is part of the key, so the same sentence may appear under different products.
  const said = reviews(now).map(({productId, reviewText}) => `${productId} ${reviewText}`)
  expect(repeated(said)).toEqual([])
})

it('draws each banner in the shape of its box', () => {
  const thin = [632, 192]
  // The first slot of a banner decides its shape. Slots that aren't listed here expect 640 by 320,
  // so a slot with another shape needs an entry.
  const boxes: Record<string, number[]> = {
    'thin-banner': thin,
    'store-locator-banner': thin,
    'category-hero-banner': thin,
    'coupon-navigation-banner': thin,
    'pdp-pencil-banner': [640, 72],
    'brand-page': [640, 640],
  }
  const pictures = bannerAds().flatMap(({appImage, slotIds}) => (appImage ? [{appImage, slotIds}] : []))
  expect(pictures.length).toBeGreaterThan(20)
  for (const {appImage, slotIds} of pictures) {
    const [kind, file] = appImage.split('/').slice(-2)
    // The size is read from the drawing's own `viewBox`. A picture that can't be drawn gives NaN
    // for both numbers and fails, and the path in the compared arrays tells which one it was.
    const [, width, height] = /viewBox="0 0 (\d+) (\d+)"/.exec(drawPicture(kind, file) ?? '') ?? []
    expect([appImage, Number(width), Number(height)]).toEqual([
      appImage,
      ...(boxes[slotIds[0]] ?? [640, 320]),
    ])
  }
})

it('offers a choice on the page of each category that Shop shows', () => {
  // Covers the departments, the list of themed groups and each group. A group that lost members to
  // misspelt ids can be noticed here, once fewer than two are left.
  const shown = [...(categories()[0].childCategories ?? []), ...featured]
  expect(shown.filter(({childCategories = []}) => childCategories.length < 2)).toEqual([])
})

it('has stores of every status near the default one, and one that no map knows', () => {
  const near = stores().filter(({address}) => address.postalCode.startsWith('23'))
  expect(new Set(near.map(({status}) => status)).size).toBe(4)
  expect(stores().filter(({position}) => !position)).toHaveLength(1)
  expect(new Set(stores().map(({timeZone}) => timeZone)).size).toBeGreaterThan(3)
})

// The first two dates are the start of a Sunday and the last minute of the Saturday after it; the
// others are the end of a year and a leap day.
it.each(['2027-01-03T00:00:00Z', '2027-01-09T23:59:00Z', '2026-12-31T12:00:00Z', '2028-02-29T08:00:00Z'])(
  'has ads that count on %s',
  text => {
    const date = new Date(text)
    for (const {validFrom, validTo} of publications(date)) {
      // The ads' dates carry no time zone, and the added "Z" makes them UTC. Without it they would
      // be read in the time zone of the machine that runs the test. Both ends are inclusive.
      expect(Date.parse(`${validFrom}Z`)).toBeLessThanOrEqual(date.getTime())
      expect(Date.parse(`${validTo}Z`)).toBeGreaterThanOrEqual(date.getTime())
    }
  },
)

it('advertises no orders for pickup, because the remote configuration can turn them off', () => {
  const ads = JSON.stringify([documents(), bannerAds(), messages(now)])
  // The pattern takes in the whole text between two quotes, so a failure shows the sentence and
  // not just the word. It finds "pickup", "pick-up" and "pick up" in any case.
  expect(ads.match(/[^"]*\bpick-?\s?up\b[^"]*/gi)).toBeNull()
})

it('places the deals of an ad beside each other, inside their page', () => {
  const pages = publications(now).flatMap(ad => ad.categories.flatMap(category => category.pages))
  expect(pages.length).toBeGreaterThan(8)
  for (const {products: deals} of pages) {
    for (const [index, {left, top, width, height}] of deals.entries()) {
      expect(left >= 0 && top >= 0 && left + width <= PAGE.width && top + height <= PAGE.height).toBe(true)
      // Compares each deal with the later ones only, so a pair is looked at once. The comparisons
      // are strict: deals from 0 to 50 and from 50 to 100 share an edge and don't overlap.
      const hidden = deals
        .slice(index + 1)
        .filter(
          other =>
            other.left < left + width &&
            other.left + other.width > left &&
            other.top < top + height &&
            other.top + other.height > top,
        )
      expect(hidden).toEqual([])
    }
  }
})

/** All data as one string. */
const all = JSON.stringify([
  products(),
  categories(),
  coupons(now),
  publications(now),
  reviews(now),
  bannerAds(),
  messages(now),
  documents(),
])
/**
 * Returns what the first group of the pattern captured, without duplicates. The pattern needs such
 * a group and the `g` flag, as `matchAll` throws without the flag.
 */
const matches = (pattern: RegExp) => [...new Set([...all.matchAll(pattern)].map(([, found]) => found))]

it('names no product or coupon that there isn’t', () => {
  // Orders and accounts aren't part of `all`, so their product ids are collected separately.
  const used = [
    ...matches(/"(KX\d{5})"/g),
    ...orders(now).flatMap(({items}) => items.map(({productId}) => productId)),
    ...accounts(now).flatMap(({cart, favoriteLists}) => [
      ...cart.map(({productId}) => productId),
      ...favoriteLists.flatMap(({items}) => items.map(({productId}) => productId)),
    ]),
  ]
  expect(used.filter(id => !productIds.has(id))).toEqual([])
  const upcs = new Set(products().map(({upc}) => upc))
  expect(matches(/"(\d{13})"/g).filter(upc => !upcs.has(upc))).toEqual([])
  const couponIds = new Set(coupons(now).map(({id}) => id))
  // Searches without quotes, because some documents hold coupon ids as numbers, such as the
  // boosted coupons.
  expect(matches(/\b(5001\d\d)\b/g).filter(id => !couponIds.has(id))).toEqual([])
})

it('links to places that there are', () => {
  const categoryIds = tree.map(({id}) => id)
  // Maps the first part of a link to the values allowed as its second. An empty string permits a
  // link with no second part.
  const places: Record<string, string[]> = {
    products: categoryIds,
    // The app changes "toys-kx" in a link to "kx-toys".
    categories: categoryIds.map(id => id.replace(/^kx-(.+)/, '$1-kx')),
    product: [...productIds],
    coupon: coupons(now).map(({id}) => id),
    coupons: ['', 'all', 'clipped', 'expiring'],
    brands: Object.keys(brands),
    brand: bannerAds().flatMap(({brandPageUrl}) => brandPageUrl ?? []),
    occasionLanding: Object.keys(documents()).flatMap(name => /occasions\/(.+)\.json/.exec(name)?.[1] ?? []),
    ...Object.fromEntries(
      ['account', 'flyers', 'home', 'iframe', 'store', 'shoppingList', 'whatNew'].map(name => [name, ['']]),
    ),
  }
  const links = matches(/kxshop:\/\/([^"\\]+)/g)
  expect(links.length).toBeGreaterThan(20)
  // "products/decor" is looked up as "decor" in the list for `products`. An unknown first part has
  // no list and is reported too; anything after a second slash is not compared.
  expect(links.filter(link => !places[link.split('/')[0]]?.includes(link.split('/')[1] ?? ''))).toEqual([])
  // Relies on `type` being written directly before `content` in the objects, since
  // `JSON.stringify` keeps the order of keys.
  const menus = matches(/"type":"Menu Banner","content":"(\w+)"/g)
  expect(menus.filter(name => !documents()[`KX/mapp/fragment/menuBanner/${name}`])).toEqual([])
})

it('draws every picture that it names', () => {
  // Strips the optional prefixes, so "/pictures/scenes/deals.svg" and "scenes/deals.svg" give the
  // same path. Nothing is required after ".svg", so a path may go on from there.
  const files = matches(/"(?:\{server\})?(?:\/pictures\/)?([\w-]+\/[^"/]+\.svg)/g)
  expect(files.length).toBeGreaterThan(1000)
  const isDrawn = (path: string) => {
    const [kind, file] = decodeURIComponent(path).split('/')
    const drawing = drawPicture(kind, file)
    // Values that went missing in a calculation show up in a drawing as "NaN" or "undefined". Text
    // elements are refused as well.
    return drawing?.startsWith('<svg') && !/NaN|undefined|<text/.test(drawing)
  }
  expect(files.filter(path => !isDrawn(path))).toEqual([])
  expect(drawPicture('products', 'KX1.svg')).toBeUndefined()
})

it('makes a document of each ad, whose table tells where its parts begin', () => {
  for (const {pdfUrl, categories: chapters} of publications(now)) {
    const file = drawPicture('weekly-ad', pdfUrl.split('/').at(-1) ?? '') ?? ''
    const [, table] = /startxref\n(\d+)\n%%EOF/.exec(file) ?? []
    // If the file names no offset, `Number` gives NaN, `slice` starts at 0, and the check fails on
    // the beginning of the file.
    expect(file.slice(Number(table))).toMatch(/^xref\n/)
    // Only entries in use end in "n". The table's free entry ends in "f" and is skipped, so index
    // 0 belongs to object 1.
    const starts = [...file.matchAll(/(\d{10}) 00000 n/g)].map(([, start]) => Number(start))
    starts.forEach((start, index) => {
      expect(file.slice(start, start + 10)).toMatch(new RegExp(`^${index + 1} 0 obj`))
    })
    // The space after "/Page" keeps the "/Pages" node out of the count.
    expect(file.match(/\/Type \/Page /g)).toHaveLength(chapters.flatMap(({pages}) => pages).length)
    // One byte per character, otherwise the offsets above would be wrong.
    expect(Buffer.byteLength(file)).toBe(file.length)
  }
})
