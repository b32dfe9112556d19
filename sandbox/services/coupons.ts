/*
 * Answers requests about coupons: listing, clipping, the wallet and the products they apply to.
 * stateOf works out a coupon's state from its end date and the shopper's clipped and redeemed
 * lists, so once clipCoupon has changed account.clipped, later answers follow. The list and the
 * wallet start from offeredTo, which takes out withdrawn coupons and, for other shoppers,
 * associate offers. Values in coupon records are in dollars, while the wallet and the list's
 * maxAvailableSavings are in cents.
 */
import type {CouponWalletRecord} from '@/types/user'
import {type Account, NO_SHOPPER_TOKEN, shopperOf} from '../accounts'
import type {CouponData} from '../data/types'
import {type Call, entryOf, type Handler, noContent, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {findCategory, idsBelow} from './categories'
import {createTextTest} from './words'

type CouponState = 'AVAILABLE' | 'CLIPPED' | 'EXPIRED' | 'REDEEMED'

const DAY = 86_400_000
/** The number of days before its end date in which a coupon counts as expiring soon. */
const SOON = 7

/**
 * The order decides when several apply: a redeemed coupon stays REDEEMED after its end date, and a
 * clipped one turns EXPIRED although its id remains in account.clipped. Without an account the
 * result is AVAILABLE or EXPIRED.
 */
const stateOf = (coupon: CouponData, account: Account | undefined): CouponState => {
  if (account?.redeemed.some(({couponId}) => couponId === coupon.id)) return 'REDEEMED'
  if (Date.parse(coupon.expirationDate) < Date.now()) return 'EXPIRED'
  return account?.clipped.includes(coupon.id) ? 'CLIPPED' : 'AVAILABLE'
}

/**
 * Three days left is 259,200,000 ms, below the limit of 604,800,000. An ended coupon has a
 * negative rest and does not count; exactly seven days does not either.
 */
const endsSoon = (coupon: CouponData) => {
  const left = Date.parse(coupon.expirationDate) - Date.now()
  return left >= 0 && left < SOON * DAY
}

const selectionToken = (coupon: CouponData) =>
  coupon.canBeClipped === false ? undefined : `select-${coupon.id}`

export const couponRecord = (coupon: CouponData, account: Account | undefined) => {
  const state = stateOf(coupon, account)
  return {
    id: coupon.id,
    offer: coupon.offer,
    offerValue: coupon.offerValue,
    offerType: coupon.offerType,
    offerGroup: coupon.offerGroup,
    selectionToken: selectionToken(coupon),
    brand: coupon.brand,
    productName: coupon.productName,
    description: coupon.description,
    couponDesc: coupon.couponDesc,
    imageUrl: coupon.imageUrl,
    expirationDate: coupon.expirationDate,
    redeemedDate: account?.redeemed.find(({couponId}) => couponId === coupon.id)?.redeemedDate,
    state,
    badges: [
      ...(state !== 'REDEEMED' && endsSoon(coupon) ? ['expiringSoon'] : []),
      ...(coupon.associateOnly ? ['associateOffer'] : []),
    ],
    categories: coupon.categories,
    terms: coupon.terms,
    clipped: state === 'CLIPPED',
  }
}

/**
 * The associate code is tested for being filled in, so a guest or an account with an empty code
 * sees no associate offers.
 */
const offeredTo = (state: State, account: Account | undefined) =>
  state.coupons
    .all()
    .filter(coupon => !coupon.withdrawn && (!coupon.associateOnly || account?.iamAssociateCode))

/** Finds the coupons that a shopper can use now for a product. */
export const createCouponFinder = (state: State, account: Account | undefined) => {
  // Worked out once per finder, so looking up many products does not test the state of all coupons
  // again.
  const usable = offeredTo(state, account).filter(coupon =>
    ['AVAILABLE', 'CLIPPED'].includes(stateOf(coupon, account)),
  )
  return (upc: string) =>
    usable.filter(coupon => coupon.upcs.includes(upc)).map(coupon => couponRecord(coupon, account))
}

export const couponsByIds = (state: State, account: Account | undefined, ids: string[]) =>
  ids.flatMap(id => state.coupons.get(id) ?? []).map(coupon => couponRecord(coupon, account))

/**
 * Each value is rounded by itself, because 0.29 * 100 gives 28.999999999999996 in floating point.
 */
const cents = (coupons: CouponData[]) =>
  coupons.reduce((sum, {offerValue}) => sum + Math.round(offerValue * 100), 0)

/** In dollars. A coupon that applies to several of the products counts once. */
export const savingsOf = (coupons: ReturnType<typeof couponRecord>[]) => {
  // The Map keeps one record per id, the last one given.
  const once = [...new Map(coupons.map(coupon => [coupon.id, coupon])).values()]
  const sum = (clipped: boolean) =>
    once.filter(coupon => coupon.clipped === clipped).reduce((total, {offerValue}) => total + offerValue, 0)
  return {clipped: sum(true), unclipped: sum(false)}
}

/** Returns a function that selects the coupons with the given states for this shopper. */
const inState =
  (coupons: CouponData[], account: Account | undefined) =>
  (...wanted: CouponState[]) =>
    coupons.filter(coupon => wanted.includes(stateOf(coupon, account)))

export const walletOf = (state: State, account: Account): Required<CouponWalletRecord> => {
  const pick = inState(offeredTo(state, account), account)
  return {
    savingsHistory: account.savings,
    clippedSummary: {
      clippedCount: pick('CLIPPED').length,
      clippedValue: cents(pick('CLIPPED')),
      redeemedCount: pick('REDEEMED').length,
      expiredCount: pick('EXPIRED').length,
    },
    // Includes the clipped ones, because the app subtracts their value.
    maxAvailableSavings: cents(pick('AVAILABLE', 'CLIPPED')),
  }
}

/**
 * A missing parameter and stray commas yield no entries: 'a, ,b' becomes a and b.
 */
const list = (query: URLSearchParams, name: string) =>
  (query.get(name) ?? '')
    .split(',')
    .map(text => text.trim())
    .filter(Boolean)

const time = (date: string) => Date.parse(date)
/**
 * The distance counts in both directions, so among expired coupons EXPIRING_SOON puts the latest
 * first: one that ended 1 day ago comes before one that ended 5 days ago.
 */
const fromNow = ({expirationDate}: CouponData) => Math.abs(time(expirationDate) - Date.now())
/**
 * A coupon without a redemption gives NaN, which becomes 0, since sort cannot order by NaN.
 */
const redeemedAt = (coupon: CouponData, account: Account | undefined) =>
  time(account?.redeemed.find(({couponId}) => couponId === coupon.id)?.redeemedDate ?? '') || 0

type Order = (one: CouponData, other: CouponData) => number

const orders = (account: Account | undefined): Record<string, Order> => ({
  BIGGEST_SAVINGS: (one, other) => other.offerValue - one.offerValue,
  NEWEST_OFFERS: (one, other) => time(other.startDate) - time(one.startDate),
  POPULAR_OFFERS: (one, other) => (other.popularity ?? 0) - (one.popularity ?? 0),
  EXPIRING_SOON: (one, other) => fromNow(one) - fromNow(other),
  EXPIRING_FIRST: (one, other) => time(one.expirationDate) - time(other.expirationDate),
  REDEEMED_RECENTLY: (one, other) => redeemedAt(other, account) - redeemedAt(one, account),
  REDEEMED_FIRST: (one, other) => redeemedAt(one, account) - redeemedAt(other, account),
})

/** The default sort orders of the coupon history, with the latest first. */
const usualOrders: Record<string, string> = {REDEEMED: 'REDEEMED_RECENTLY', EXPIRED: 'EXPIRING_SOON'}

const sort = (coupons: CouponData[], query: URLSearchParams, account: Account | undefined) => {
  const known = orders(account)
  // The whole text of states is the key, so 'REDEEMED,EXPIRED' has no usual order and falls
  // through to the weights below unless sortBy names one.
  const usual = entryOf(usualOrders, query.get('states') ?? '') ?? ''
  const order = entryOf(known, query.get('sortBy') ?? '') ?? entryOf(known, usual)
  if (order) return [...coupons].sort(order)
  const boosted = list(query, 'boostIds')
  // A boosted coupon comes before the others as long as popularity stays below a million. Among
  // the boosted ones popularity decides, not their order in boostIds.
  const weight = (coupon: CouponData) => (boosted.includes(coupon.id) ? 1e6 : 0) + (coupon.popularity ?? 0)
  return [...coupons].sort((one, other) => weight(other) - weight(one))
}

/**
 * Prepares the filters once and returns the test that getCoupons applies to each offered coupon,
 * which must pass all conditions.
 */
const matches = (state: State, query: URLSearchParams, account: Account | undefined) => {
  const ids = list(query, 'ids')
  const upcs = [...list(query, 'upcs'), ...list(query, 'upc')]
  const states = list(query, 'states')
  const keyword = query.get('keyword') ?? ''
  const hasWords = createTextTest(keyword)
  // Products whose name fits the keyword count too, so a coupon is found through its upcs even if
  // its own text lacks the words.
  const named = keyword ? state.products.all().filter(({name}) => hasWords(name)) : []
  const goods = new Set(named.map(({upc}) => upc))
  // A known category stands for its whole subtree; an unknown id is compared as it is, so coupons
  // can use categories outside the tree.
  const categories = list(query, 'category').flatMap(id => {
    const category = findCategory(state, other => other.id === id)
    return category ? idsBelow(category) : [id]
  })
  const offerGroup = query.get('offerGroup')
  const onlyAvailable = query.get('unclippedOnly') === 'true'
  // Asking by id also shows expired and redeemed coupons; a plain list shows the usable ones.
  const usual = ids.length > 0 ? ['AVAILABLE', 'CLIPPED', 'EXPIRED', 'REDEEMED'] : ['AVAILABLE', 'CLIPPED']

  return (coupon: CouponData) => {
    const couponState = stateOf(coupon, account)
    const text = `${coupon.offer} ${coupon.brand} ${coupon.productName} ${coupon.description}`
    return (
      (states.length > 0 ? states : usual).includes(couponState) &&
      (!onlyAvailable || couponState === 'AVAILABLE') &&
      (ids.length === 0 || ids.includes(coupon.id)) &&
      (upcs.length === 0 || upcs.some(upc => coupon.upcs.includes(upc))) &&
      (categories.length === 0 || categories.some(category => coupon.categories.includes(category))) &&
      (!offerGroup || coupon.offerGroup === offerGroup) &&
      (query.get('associateOnly') !== 'true' || Boolean(coupon.associateOnly)) &&
      (query.get('expiringSoon') !== 'true' || endsSoon(coupon)) &&
      (hasWords(text) || coupon.upcs.some(upc => goods.has(upc)))
    )
  }
}

const getCoupons: Handler = (call, state) => {
  const {query} = call
  const account = shopperOf(call, state.accounts, query.get('cid'))
  const ids = list(query, 'ids')
  // Applies to a request for one id. Among several ids a withdrawn coupon is silently left out by
  // offeredTo.
  if (ids.length === 1 && state.coupons.get(ids[0])?.withdrawn) {
    throw new Refusal(410, 'This coupon is no longer available')
  }
  const offered = offeredTo(state, account)
  const found = sort(offered.filter(matches(state, query, account)), query, account)
  // Counts over all offered coupons, whatever the filters. Coupons expire for guests too, hence
  // the check of account below; redeemed ones need an account anyway.
  const pick = inState(offered, account)
  // A missing, zero or non-numeric size becomes undefined, so slice keeps the whole list.
  // totalCount and the savings cover what was found before the cut.
  return ok({
    coupons: found
      .slice(0, Number(query.get('size')) || undefined)
      .map(coupon => couponRecord(coupon, account)),
    totalCount: found.length,
    maxAvailableSavings: cents(inState(found, account)('AVAILABLE', 'CLIPPED')),
    expiredCouponCount: account ? pick('EXPIRED').length : 0,
    redeemedCouponCount: pick('REDEEMED').length,
  })
}

/** Clipping and the wallet require a signed-in shopper with a valid token. */
const signedIn = (call: Call, state: State, cid: unknown) => {
  const account = state.accounts.byId(String(cid ?? ''))
  const token = call.headers['x-auth-token']
  // NO_SHOPPER_TOKEN is refused even when the account itself holds that value, so equal tokens
  // alone are not enough.
  if (!account || token === NO_SHOPPER_TOKEN || token !== account.shopperToken) {
    throw new Refusal(401, 'Please log in again')
  }
  return account
}

const clipCoupon: Handler = (call, state) => {
  const {params, body} = call
  const account = signedIn(call, state, body.cid)
  const coupon = state.coupons.get(params.id)
  if (!coupon) throw new Refusal(404, 'We could not find this coupon')
  // A coupon that cannot be clipped has the token undefined, which would equal a missing one,
  // hence the first test.
  if (!body.selectionToken || body.selectionToken !== selectionToken(coupon)) {
    throw new Refusal(400, 'This coupon cannot be clipped')
  }
  const couponState = stateOf(coupon, account)
  // stateOf does not look at withdrawal, so it is tested separately. This stands before the
  // action, so an ended coupon cannot be unclipped either.
  if (coupon.withdrawn || couponState === 'EXPIRED' || couponState === 'REDEEMED') {
    throw new Refusal(410, 'This coupon is no longer available')
  }
  if (body.action === 'CLIP') {
    if (couponState === 'CLIPPED') throw new Refusal(409, 'You have already clipped this coupon')
    account.clipped = [...account.clipped, coupon.id]
    return noContent
  }
  if (body.action !== 'UNCLIP') throw new Refusal(400, 'The action is CLIP or UNCLIP')
  if (coupon.offerGroup !== 'IBOTTA') throw new Refusal(400, 'This coupon cannot be unclipped')
  if (couponState !== 'CLIPPED') throw new Refusal(409, 'This coupon is not clipped')
  account.clipped = account.clipped.filter(id => id !== coupon.id)
  return noContent
}

const getWallet: Handler = (call, state) =>
  ok({couponWallet: walletOf(state, signedIn(call, state, call.params.cid))})

const getQualifyingUpcs: Handler = ({params}, state) => {
  const coupon = state.coupons.get(params.id)
  if (!coupon) throw new Refusal(404, 'We could not find this coupon')
  return ok({qualifyingUpcs: coupon.upcs})
}

/** 200: the coupon applies to the product. 206: only other coupons do. 302: none does. */
const getCouponsOfProduct: Handler = (call, state) => {
  const {params, query} = call
  const account = shopperOf(call, state.accounts, query.get('cid'))
  const wanted = state.coupons.get(query.get('id') ?? '')
  const coupons = createCouponFinder(state, account)(params.upc)
  // An unknown id leaves wanted undefined, which equals no coupon id, so the answer is then 206 or
  // 302.
  if (coupons.some(coupon => coupon.id === wanted?.id)) return ok({coupons})
  if (coupons.length > 0) return {status: 206, body: {coupons}}
  return {status: 302, body: {coupons}}
}

export const couponRoutes: Route[] = [
  ['GET', '/coupons-exp-svc/v1|v2/coupons', getCoupons],
  ['PUT', '/coupons-exp-svc/v1|v2/coupons/:id', clipCoupon],
  ['GET', '/coupons-exp-svc/v1|v2/coupons/:id/upcs', getQualifyingUpcs],
  ['GET', '/coupons-exp-svc/v1|v2/upcs/:upc/coupons', getCouponsOfProduct],
  ['GET', '/coupons-exp-svc/v1|v2/users/:cid/wallet', getWallet],
]
