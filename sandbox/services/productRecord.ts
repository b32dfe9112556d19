/*
 * Builds the API's record of a product from the stored product and from what depends on the
 * shopper and the store: coupons, weekly deals and favorite lists. createProductRecords does the
 * lookups shared by a whole answer once, and returns a function to run for each product. The sums
 * of the ratings are cached across requests by the array of reviews, while the deals are collected
 * anew each time because they depend on the clock.
 */
import type {Account, FavoriteList} from '../accounts'
import type {AdProductData, ProductData, PublicationData, ReviewData} from '../data/types'
import type {Call} from '../router'
import type {State} from '../state'
import {createCouponFinder} from './coupons'
import {findStore} from './stores'

/** The shopper and the store for which product records are created. */
export type View = {
  /**
   * Undefined for a guest, whose records then have neither favorites nor primaryFavoriteId.
   */
  account: Account | undefined
  /**
   * May be empty when no store is known. The record then shows the product's general stock status,
   * unless its stock has an entry under the empty id.
   */
  storeId: string
  withCoupons: boolean
}

/** The store for which a request wants its products. Some requests name it only in the header that all of them have. */
export const storeIdOf = ({query, headers}: Call) => query.get('storeId') ?? String(headers.storeid ?? '')

/**
 * A store with publications of its own gets just those. Otherwise it gets the ones without a list
 * of store numbers; the two kinds are never mixed.
 */
export const publicationsOf = (state: State, storeNumber: string): PublicationData[] => {
  const all = state.publications.all()
  const own = all.filter(publication => publication.storeNumbers?.includes(storeNumber))
  return own.length > 0 ? own : all.filter(publication => !publication.storeNumbers)
}

/** The current deals in the store's ads, by product id. */
const dealsAt = (state: State, storeId: string) => {
  const deals = new Map<string, AdProductData[]>()
  // An unknown store is looked up with an empty number, which normally leads to the publications
  // without a store list.
  for (const {validFrom, validTo, categories} of publicationsOf(
    state,
    findStore(state, storeId)?.storeNumber ?? '',
  )) {
    const now = Date.now()
    // The added "Z" makes both times count as UTC, whatever the time zone of the machine, so the
    // data must hold them without a zone. A deal still counts at the very moment of either end.
    if (Date.parse(`${validFrom}Z`) > now || Date.parse(`${validTo}Z`) < now) continue
    for (const product of categories.flatMap(({pages}) => pages.flatMap(page => page.products))) {
      if (!product.productId) continue
      // Entries of one product with different price texts are all kept, as separate deals.
      const known = deals.get(product.productId) ?? []
      // The same product may be on several pages.
      if (!known.some(({priceText}) => priceText === product.priceText)) {
        deals.set(product.productId, [...known, product])
      }
    }
  }
  return deals
}

/**
 * The first list is the default one. The comparison is by identity, so pass the account's own list
 * object, not a copy.
 */
export const isDefaultList = (account: Account, list: FavoriteList) => account.favoriteLists[0] === list

/**
 * The time is that of adding the product to the list; for a product that isn't on it, the current
 * time is used.
 */
export const listEntry = (account: Account, list: FavoriteList, productId: string) => ({
  favoriteId: list.favoriteId,
  listName: list.name,
  category: isDefaultList(account, list) ? ['default'] : [],
  updateTime: list.items.find(item => item.productId === productId)?.addedOn ?? new Date().toISOString(),
})

export const listsWith = (account: Account, productId: string) =>
  account.favoriteLists.filter(list => list.items.some(item => item.productId === productId))

/**
 * With a list price of 4 and a sale price of 3 the record displays 3 and strikes out 4. Without a
 * sale price it displays the list price and has no strikePrice. The stored fields come last, so
 * they win over a computed one of the same name.
 */
const priceRecord = (price: NonNullable<ProductData['price']>) => ({
  currency: 'USD',
  displayPrice: price.salePrice ?? price.listPrice,
  ...(price.salePrice !== undefined && {strikePrice: price.listPrice}),
  ...price,
})

type Rating = {averageRating: number; numberOfReviews: number}

type Sums = Map<string, {total: number; count: number}>

/**
 * The key is the array itself, so changed reviews must arrive as a new array: adding to a known
 * one would leave its old sums in use. Being weak, the map doesn't keep old arrays alive.
 */
const knownSums = new WeakMap<readonly ReviewData[], Sums>()

const sumRatings = (reviews: readonly ReviewData[]) => {
  const known = knownSums.get(reviews)
  if (known) return known
  const sums: Sums = new Map()
  for (const {productId, rating} of reviews) {
    const sum = sums.get(productId) ?? {total: 0, count: 0}
    sums.set(productId, {total: sum.total + rating, count: sum.count + 1})
  }
  knownSums.set(reviews, sums)
  return sums
}

/** Each product's own rating, or that of its reviews. */
export const createRatings = (state: State) => {
  const sums = sumRatings(state.reviews.all())
  return (product: ProductData): Rating => {
    const {total, count} = sums.get(product.id) ?? {total: 0, count: 0}
    // A product's own rating wins over its reviews. The average is rounded to one decimal: 13
    // points in 3 reviews are 4.33, times 10 and rounded 43, so 4.3. Without reviews it is 0,
    // since dividing by a count of 0 would give NaN.
    return (
      product.rating ?? {
        averageRating: count > 0 ? Math.round((total / count) * 10) / 10 : 0,
        numberOfReviews: count,
      }
    )
  }
}

/** Returns a function that creates the API's record of a product. */
export const createProductRecords = (state: State, {account, storeId, withCoupons}: View) => {
  const deals = dealsAt(state, storeId)
  const ratingOf = createRatings(state)
  const findCoupons = createCouponFinder(state, account)
  return (product: ProductData) => {
    const coupons = withCoupons ? findCoupons(product.upc) : []
    const badges = [...(product.badges ?? []), ...(coupons.length > 0 ? ['TAVLO COUPON'] : [])]
    // Only a store that has run out overrides the general status. A level such as LIMITED_STOCK at
    // the store doesn't show here.
    const isOut = product.stock?.[storeId] === 'OUT_OF_STOCK'
    return {
      id: product.id,
      name: product.name,
      description: product.description,
      brand: product.brand,
      upc: product.upc,
      ...(product.price && {price: priceRecord(product.price)}),
      stockStatus: isOut ? 'OUT_OF_STOCK' : product.stockStatus,
      badge: badges,
      badges,
      rating: ratingOf(product),
      images: product.images,
      productCoupons: coupons.length > 0 ? [{coupons}] : [],
      weeklyDeals: (deals.get(product.id) ?? []).map(({prePriceText, priceText, postPriceText}) => ({
        prePriceText,
        priceText,
        postPriceText,
      })),
      snapEligible: product.snapEligible ?? false,
      fromOcc: true,
      ...(account && {
        favorites: listsWith(account, product.id).map(list => listEntry(account, list, product.id)),
        primaryFavoriteId: account.favoriteLists[0]?.favoriteId,
      }),
    }
  }
}

/**
 * Derived from the function, so the type follows when a field of the record changes.
 */
export type ProductRecord = ReturnType<ReturnType<typeof createProductRecords>>
