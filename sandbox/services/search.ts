/*
 * Finds products by UPC or by words, brand and dimensions, offers filters for the result and
 * suggests search terms. In `searchProducts`, `findByWords` yields the matches with their weights,
 * `createFilters` applies the dimensions, `sort` puts the rest in order, and one page of it
 * becomes records. A dimension is either the `dimensionId` of a category or a text that starts
 * with `rating.`, `price.` or `brand.`. Each filter option carries the URL of the search it leads
 * to, so the selection lives in the request and not in the state.
 */
import {shopperOf} from '../accounts'
import {trendingKeywords} from '../data/keywords'
import {SERVER} from '../data/picture'
import type {CategoryData, ProductData} from '../data/types'
import {entryOf, type Handler, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {findCategory, idsBelow} from './categories'
import {createProductRecords, createRatings, storeIdOf} from './productRecord'
import {findByWords} from './words'

type Refinement = {
  label: string
  url: string
  selected: boolean
  multiSelect: boolean
  childRefinements?: Refinement[]
}
type Request = {dimensions: string[]; keyword: string; sortBy: string}
type Fits = (product: ProductData) => boolean

const MOST_UPCS = 30
/**
 * A range includes `from` and excludes `below`, so a price of exactly 5 belongs only to "$5 to
 * $10". The ids need their `price.` prefix, by which `isPrice` recognises them.
 */
const prices = [
  {id: 'price.under-2', label: 'Under $2', from: 0, below: 2},
  {id: 'price.2-5', label: '$2 to $5', from: 2, below: 5},
  {id: 'price.5-10', label: '$5 to $10', from: 5, below: 10},
  {id: 'price.over-10', label: '$10 and up', from: 10, below: Infinity},
]

/**
 * The first price that is present counts, even if it is 0. A product without any gives undefined.
 */
const priceOf = ({price}: ProductData) => price?.displayPrice ?? price?.salePrice ?? price?.listPrice
/**
 * Replaces each run of other characters with one hyphen, so "Bell & Co" becomes "bell-co". This
 * keeps spaces and plus signs, which separate dimensions, out of the brand ids.
 */
const slug = (text: string) => text.toLowerCase().replace(/[^a-z0-9]+/g, '-')
const brandId = ({brand}: ProductData) => `brand.${slug(brand)}`
/**
 * A product without a price gets an empty id. It equals no selected range, so the product drops
 * out once a price is selected.
 */
const priceId = (product: ProductData) => {
  const price = priceOf(product)
  return price === undefined ? '' : (prices.find(({from, below}) => price >= from && price < below)?.id ?? '')
}

/**
 * Leaves out empty parts and encodes the plus between dimensions, so `test-lamps` and `rating.3`
 * become `dimension=test-lamps%2Brating.3`. The page isn't part of a request, so each option leads
 * to the first one.
 */
const addressOf = ({dimensions, keyword, sortBy}: Request) => {
  const query = Object.entries({dimension: dimensions.join('+'), keyword, sortBy})
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  return `${SERVER}/search-exp-svc/v1/search/products?${query.join('&')}`
}

/** The categories among the requested dimensions: first the list's own, then those selected below it. */
const chosenCategories = (state: State, dimensions: string[]) =>
  dimensions.flatMap(dimension => findCategory(state, category => category.dimensionId === dimension) ?? [])

/**
 * Collects the ids once, so that the returned test only has to look them up. One matching category
 * of a product is enough.
 */
const inCategory = (category: CategoryData): Fits => {
  const ids = new Set(idsBelow(category))
  return product => product.categories.some(id => ids.has(id))
}

const isRating = (dimension: string) => dimension.startsWith('rating.')
const isPrice = (dimension: string) => dimension.startsWith('price.')
const isBrand = (dimension: string) => dimension.startsWith('brand.')

/**
 * Selections of the same kind widen the list for brands and prices, and different kinds narrow it:
 * two brands and one price range keep the products of either brand within that range. `products`
 * is computed at once, but the groups only when `groups` is called.
 */
const createFilters = (state: State, request: Request, found: ProductData[]) => {
  const ratingOf = createRatings(state)
  const {dimensions} = request
  const categories = chosenCategories(state, dimensions)
  // `rating.3` gives 3. Without a rating dimension the minimum is 0, which excludes no product.
  const stars = Number(dimensions.find(isRating)?.slice('rating.'.length) ?? 0)
  const oneOf = (kind: (dimension: string) => boolean, idOf: (product: ProductData) => string): Fits => {
    const wanted = dimensions.filter(kind)
    return product => wanted.length === 0 || wanted.includes(idOf(product))
  }
  const inCategories = categories.map(inCategory)
  const tests = {
    // A product has to fit every chosen category, so a root together with its child means just the
    // child. Without categories, `every` is true for all products.
    category: (product: ProductData) => inCategories.every(fits => fits(product)),
    brand: oneOf(isBrand, brandId),
    price: oneOf(isPrice, priceId),
    rating: (product: ProductData) => ratingOf(product).averageRating >= stars,
  }
  // An unknown dimension returns no products.
  const known = (dimension: string) => isRating(dimension) || isPrice(dimension) || isBrand(dimension)
  // Whatever has no known prefix must be a category. With `test-lamps` and `nonsense`, two such
  // dimensions face one category found, so the second one is unknown.
  const isUnknown = dimensions.filter(dimension => !known(dimension)).length > categories.length
  // Each group skips its own test when it collects its options. Otherwise a selected brand would
  // hide all other brands, and a second one could never be added.
  const pass = (skipped?: keyof typeof tests) => {
    const active = Object.entries(tests).filter(([name]) => name !== skipped)
    return isUnknown ? [] : found.filter(product => active.every(([, test]) => test(product)))
  }

  // The URL toggles the option: a selected one leads to `others` alone, and any other to `others`
  // plus itself. What the caller leaves out of `others` is therefore replaced by the choice.
  const option = (label: string, dimension: string, others: string[], multiSelect: boolean): Refinement => {
    const selected = dimensions.includes(dimension)
    return {
      label,
      url: addressOf({...request, dimensions: selected ? others : [...others, dimension]}),
      selected,
      multiSelect,
    }
  }
  const without = (kind: (dimension: string) => boolean) => dimensions.filter(dimension => !kind(dimension))

  const categoryGroup = (): Refinement[] => {
    const root = state.categories.all()[0]
    const base = categories[0] ?? root
    if (!base) return []
    const isCategory = (dimension: string) => categories.some(category => category.dimensionId === dimension)
    // Keeps the base in front and drops the other categories, so that choosing a child replaces
    // its sibling. From `test-lamps+floor-lamps+rating.3`, the desk lamps lead to
    // `test-lamps+rating.3+desk-lamps`. The base has to stay first, since the next request takes
    // its base from there.
    const others = [base.dimensionId, ...without(isCategory)]
    const products = pass('category')
    // Offers only children that have products under the other filters.
    const children = (base.childCategories ?? []).filter(child => products.some(inCategory(child)))
    return [
      {
        label: base.name,
        url: addressOf({...request, dimensions: others}),
        selected: true,
        multiSelect: false,
        childRefinements: children.map(child => option(child.name, child.dimensionId, others, false)),
      },
    ]
  }
  // Removes only its own id, so other brands or prices stay selected beside it.
  const checkBox = (label: string, id: string) => {
    const others = dimensions.filter(dimension => dimension !== id)
    return option(label, id, others, true)
  }
  const brandGroup = () => {
    // The map keeps one entry for each brand name, and its pairs of name and id become the two
    // arguments of `checkBox`.
    const brands = new Map(pass('brand').map(product => [product.brand, brandId(product)]))
    return [...brands].sort(([one], [other]) => one.localeCompare(other)).map(brand => checkBox(...brand))
  }
  const priceGroup = () => {
    const occurring = new Set(pass('price').map(priceId))
    return prices.filter(({id}) => occurring.has(id)).map(({id, label}) => checkBox(label, id))
  }
  const ratingGroup = () => {
    // The 0 covers an empty list, for which `Math.max` would otherwise give -Infinity. A best
    // rating of 4.5 offers 4, 3, 2 and 1, but not 5.
    const best = Math.max(0, ...pass('rating').map(product => ratingOf(product).averageRating))
    return [5, 4, 3, 2, 1]
      .filter(number => number <= best)
      .map(number => option(String(number), `rating.${number}`, without(isRating), false))
  }
  return {
    products: pass(),
    groups: () =>
      [
        {refinementName: 'Category', refinements: categoryGroup()},
        {refinementName: 'Brand', refinements: brandGroup()},
        {refinementName: 'Price', refinements: priceGroup()},
        {refinementName: 'Average Rating And Up', refinements: ratingGroup()},
      ].filter(({refinements}) => refinements.length > 0),
  }
}

const sort = (
  state: State,
  products: ProductData[],
  sortBy: string,
  weightOf: (product: ProductData) => number,
) => {
  const ratingOf = createRatings(state)
  // The products are sorted by these values in ascending order.
  const values: Record<string, (product: ProductData) => number | string> = {
    // The minus puts the highest sum of word weight and popularity first.
    RELEVANCE: product => -weightOf(product) - (product.popularity ?? 0),
    // A product of unknown age counts as a year old, so it comes after the newer ones.
    NEW: product => product.daysOld ?? 365,
    TOP_RATED: product => -ratingOf(product).averageRating,
    MOST_REVIEWED: product => -ratingOf(product).numberOfReviews,
    TITLE_A_TO_Z: product => product.name.toLowerCase(),
    // The value is the same as for A to Z, because a text can't be negated. `direction` reverses
    // the comparison instead.
    TITLE_Z_TO_A: product => product.name.toLowerCase(),
    UNIT_PRICE_LOW_TO_HIGH: product => priceOf(product) ?? 1e9,
    // Without a price the two minus signs cancel out to 1e9, the same as in the ascending order,
    // so these products come last both ways.
    UNIT_PRICE_HIGH_TO_LOW: product => -(priceOf(product) ?? -1e9),
  }
  const sortValue = entryOf(values, sortBy || 'RELEVANCE')
  if (!sortValue) throw new Refusal(400, `Unknown sort ${sortBy}`)
  const direction = sortBy === 'TITLE_Z_TO_A' ? -1 : 1
  // Computes each value once before sorting. Products with equal values keep their order, as
  // `sort` is stable, and the list passed in stays unchanged.
  return products
    .map(product => ({product, value: sortValue(product)}))
    .sort((one, other) => direction * (one.value < other.value ? -1 : one.value > other.value ? 1 : 0))
    .map(({product}) => product)
}

/** Limited to the first codes. The app requests the rest separately. */
const findByUpcs = (state: State, upcs: string[]) => {
  // If two products share a UPC, the later one replaces the earlier one in the map.
  const byUpc = new Map(state.products.all().map(product => [product.upc, product]))
  return upcs.slice(0, MOST_UPCS).map(upc => ({upc, product: byUpc.get(upc)}))
}

/**
 * Missing or empty text means the usual number, while "0", "1.5" and "abc" are refused.
 */
const positive = (text: string | null, usual: number) => {
  const number = Number(text || usual)
  if (!Number.isInteger(number) || number < 1) throw new Refusal(400, 'A page is a whole number from 1 on')
  return number
}

const searchProducts: Handler = (call, state) => {
  const {query} = call
  const account = shopperOf(call, state.accounts, query.get('cid'))
  const toRecord = createProductRecords(state, {
    account,
    storeId: storeIdOf(call),
    withCoupons: query.get('includeCoupons') === 'true',
  })
  // A lookup by UPC ignores keyword, brand, dimensions and pages, and returns neither a count nor
  // filters.
  if (query.has('upcs')) {
    const upcs = query.get('upcs')!.split(',').filter(Boolean)
    const found = findByUpcs(state, upcs)
    const known = found.flatMap(({product}) => product ?? []).map(toRecord)
    const missing = found
      .filter(({product}) => !product)
      .map(({upc}) => ({upc, message: 'Product not found'}))
    // The second condition is false when `findByUpcs` has cut the list, so 31 known codes still
    // give a partial response with 30 products.
    const isWhole = missing.length === 0 && found.length === upcs.length
    if (known.length === 0 || isWhole) return ok({products: known})
    return {status: 206, body: {products: [...known, ...missing]}}
  }

  const keyword = (query.get('keyword') ?? '').trim()
  const brand = (query.get('brand') ?? '').toLowerCase()
  const request = {
    // An unencoded "+" is decoded as a space.
    dimensions: (query.get('dimension') ?? '').split(/[+ ]/).filter(Boolean),
    keyword,
    sortBy: query.get('sortBy') ?? '',
  }
  // The keys are the matching products, and the weights only matter for the sort by relevance.
  const weights = findByWords(state, keyword)
  const weightOf = (product: ProductData) => weights.get(product) ?? 0
  const found = [...weights.keys()].filter(product => !brand || product.brand.toLowerCase() === brand)
  const {products, groups} = createFilters(state, request, found)
  const page = positive(query.get('page'), 1)
  const pageSize = positive(query.get('pageSize'), 15)
  // Page 2 with a size of 4 takes the products at indexes 4 to 7. A page beyond the end is empty,
  // while `count` still covers all pages.
  const shown = sort(state, products, request.sortBy, weightOf).slice((page - 1) * pageSize, page * pageSize)
  return ok({products: shown.map(toRecord), count: products.length, filters: groups()})
}

const MOST_KEYWORDS = 10

const keywords: Handler = ({query}, state) => {
  const type = query.get('type')
  if (type === 'TRENDING') return ok({keywords: trendingKeywords().slice(0, MOST_KEYWORDS)})
  if (type !== 'TYPEAHEAD') throw new Refusal(400, 'The type is TRENDING or TYPEAHEAD')
  const text = (query.get('keyword') ?? '').trim().toLowerCase()
  if (!text) return ok({keywords: []})
  const products = state.products.all()
  // "Brushwick Rubber Gloves, Medium" is searched as "rubber gloves".
  const thing = ({name, brand}: ProductData) => name.replace(`${brand} `, '').split(',')[0]
  // The trending terms come first, so they also lead the suggestions among equally good matches.
  const terms = [...trendingKeywords(), ...products.flatMap(product => [thing(product), product.brand])]
  // Lower case comes before the set, so that spellings which differ only in capitals merge into
  // one term.
  const known = [...new Set(terms.map(term => term.toLowerCase()))]
  const starting = known.filter(term => term.startsWith(text))
  // The space before the text limits this to the start of a later word: "lamp" finds "zephyr lamp
  // 1", but "amp" doesn't. Terms that begin with the text are left out here because `starting` has
  // them already.
  const inside = known.filter(term => !term.startsWith(text) && term.includes(` ${text}`))
  return ok({keywords: [...starting, ...inside].slice(0, MOST_KEYWORDS)})
}

export const searchRoutes: Route[] = [
  ['GET', '/search-exp-svc/v1/search/keywords', keywords],
  ['GET', '/search-exp-svc/v1/search/products', searchProducts],
]
