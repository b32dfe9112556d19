/*
 * Expands each catalogue item into a full product record once, when the module loads. Values the
 * catalogue leaves open come from a generator seeded with the item's id, and the texts come from
 * productTexts.
 */
import {type CatalogueItem, catalogue, edible} from './catalogue'
import {picture} from './picture'
import {productTexts} from './productTexts'
import {pick, seeded} from './random'
import type {ProductData} from './types'
import {upcOf} from './upc'

/** Popular goods are in stock at the default store. */
const DEFAULT_STORE = '21749'
const POPULAR = 70

/**
 * The ampersand goes first; otherwise the one in &rsquo; would be escaped again.
 */
const escapeHtml = (text: string) => text.replace(/&/g, '&amp;').replace(/’/g, '&rsquo;')

const priceOf = (
  {price, extras: {sale, clearance}}: CatalogueItem,
  random: () => number,
): ProductData['price'] => {
  if (sale === undefined) return {listPrice: price}
  const subtext = clearance ? 'CLEARANCE' : pick(['PRICE_DROP', 'LIMITED_TIME'], random)
  return {listPrice: price, salePrice: sale, subtext}
}

const toProduct = (item: CatalogueItem): ProductData => {
  const {id, category, brand, name, size, tagline} = item
  const {sale, clearance, badges = [], stock, details = '', ...extras} = item.extras
  // The draws share one sequence, so adding, removing or reordering a call to random changes the
  // values drawn after it.
  const random = seeded(id)
  const {about, fact} = productTexts[category]
  // Drinks come in several sizes, so their names contain the size.
  const isSizeInName = category === 'drinks'
  const fullName = isSizeInName ? `${brand} ${name}, ${size}` : `${brand} ${name}`
  // With random below 1, the fallback is 10 to 64, under POPULAR. Only an item with its own
  // popularity of 70 or more gets the default store's stock entry.
  const popularity = extras.popularity ?? 10 + Math.floor(random() * 55)
  const angles = ['', '-pair', '-close'].map((angle, index) => ({
    url: picture(`products/${id}${angle}.svg`),
    titleText: [name, `Two of ${name}`, `${name}, close up`][index],
  }))
  return {
    id,
    name: fullName,
    // Kovex's tiles show only this. The product page shows it below the name, so it says more than that.
    description: size && !isSizeInName ? `${fullName}, ${size}` : `${fullName} ${details}`,
    longDescription: `${escapeHtml(tagline)}. ${about}`,
    brand,
    upc: upcOf(item),
    categories: [category],
    price: priceOf(item, random),
    stockStatus: 'IN_STOCK',
    badges: [...badges, ...(clearance ? ['Clearance'] : sale === undefined ? [] : ['Sale'])],
    images: angles,
    specifications: [
      ...(size ? [] : [{label: '', value: 'Sold individually', order: 0}]),
      {label: 'Brand', value: escapeHtml(brand), order: 1},
      ...(size ? [{label: 'Size', value: size, order: 2}] : []),
      {label: fact[0], value: fact[1], order: 3},
      {label: 'Item number', value: id.slice(2), order: 4},
      {label: 'Case Quantity', value: String(pick([6, 12, 24, 36], random)), order: 48},
    ],
    snapEligible: edible.has(id),
    stock: {...(popularity >= POPULAR && {[DEFAULT_STORE]: 'IN_STOCK' as const}), ...stock},
    daysOld: 30 + Math.floor(random() * 600),
    ...extras,
    popularity,
  }
}

const all = catalogue.map(toProduct)

/**
 * Callers share one array and its objects, so a change made by one is seen by the others.
 */
export const products = (): ProductData[] => all
