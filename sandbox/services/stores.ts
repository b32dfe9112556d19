/*
 * Answers store searches, store details and the stock of a product by store, from the sandbox
 * state. Both search routes share one path: search picks stores by position or by text, measures
 * and sorts them, and the handlers then filter the hits and turn them into records. Whether a
 * store is open is worked out from the current time in its own zone, so the same request can get
 * another answer later.
 */
import type {StoreRecord} from '@/types/store'
import type {ProductData, StockStatus, StoreData} from '../data/types'
import {entryOf, type Fields, type Handler, ok, Refusal, type Route} from '../router'
import type {State} from '../state'

const amenities = [
  'wic',
  'waterMachine',
  'tobacco',
  'ebt',
  'adultBeverages',
  'billPay',
  'propane',
  'atm',
  'redBox',
  'ice',
  'refrigeratedFrozen',
  'helium',
  'frozenMeat',
  'freshProduce',
  'bopis',
  'sdd',
  'freezers',
  'moreChoices',
  'makerloft',
  'munchpoint',
  'amazonLockers',
  'icon',
]
/** The default radius of a search, in miles. */
const USUAL_RADIUS = 50
/** The number of pins that fit on a phone's map. */
const MOST_NEARBY = 7
const EARTH_RADIUS = 3959

type Position = {latitude: number; longitude: number}

/** Finds a store by its id or number, because requests may contain either. */
export const findStore = (state: State, key: string) =>
  state.stores.get(key) ?? state.stores.all().find(store => store.storeNumber === key)

/**
 * A missing store gives false, and a store without a status counts as open, as it does in isOpen.
 * The amenity alone isn't enough: a temporarily closed store with bopis offers no pickup.
 */
export const offersPickup = (store: StoreData | undefined) =>
  Boolean(store?.amenities.includes('bopis')) && (store?.status ?? 'open') === 'open'

/**
 * Minutes since midnight. "9:30 pm" gives 9 % 12 + 12 = 21, and 21 * 60 + 30 = 1290. The remainder
 * turns 12 am into 0 and 12 pm into 12. Text of another form gives NaN, which fails the comparison
 * in isOpen, so the store counts as closed.
 */
const minutesOf = (clock: string) => {
  const [, hour, minute, half] = /^(\d+):(\d+) *([ap])m$/i.exec(clock) ?? []
  return ((Number(hour) % 12) + (half?.toLowerCase() === 'p' ? 12 : 0)) * 60 + Number(minute)
}

const clocks = new Map<string, Intl.DateTimeFormat>()

/** Cached, because creating a formatter takes longer than the rest of a search. */
const clockIn = (timeZone: string) => {
  // h23 counts midnight as 0, as minutesOf does. The long English weekday, once in capitals, has
  // to equal the day names in the store's hours.
  const format = {weekday: 'long', hour: 'numeric', minute: 'numeric', hourCycle: 'h23'} as const
  const clock = clocks.get(timeZone) ?? new Intl.DateTimeFormat('en-US', {timeZone, ...format})
  clocks.set(timeZone, clock)
  return clock
}

/** The store's local time. */
export const timeAt = ({timeZone}: StoreData) => {
  const parts = clockIn(timeZone).formatToParts()
  const part = (type: string) => parts.find(({type: other}) => other === type)?.value ?? ''
  return {weekday: part('weekday').toUpperCase(), hour: Number(part('hour')), minute: Number(part('minute'))}
}

const isOpen = (store: StoreData) => {
  if ((store.status ?? 'open') !== 'open') return false
  const {weekday, hour, minute} = timeAt(store)
  const today = store.storeOperationWeekly.find(({day}) => day === weekday)
  if (!today) return false
  const now = hour * 60 + minute
  // The opening minute counts as open, the closing minute doesn't: with a close of 9:00 pm, 1259
  // is open and 1260 is closed.
  return now >= minutesOf(today.open) && now < minutesOf(today.close)
}

/** The time zone is `timezone` in search results and `timeZone` in details. The shopper's own store has both. */
export const storeRecord = (store: StoreData, form: 'search' | 'details' | 'shopper'): StoreRecord => ({
  storeId: store.storeId,
  storeNumber: store.storeNumber,
  name: store.name,
  address: store.address,
  geodata: {
    ...store.position,
    ...(form !== 'details' && {timezone: store.timeZone}),
    ...(form !== 'search' && {timeZone: store.timeZone}),
  },
  storeOperationWeekly: store.storeOperationWeekly,
  currentlyOpen: isOpen(store),
  closed: store.status === 'closed',
  comingSoon: store.status === 'comingSoon',
  temporarilyClosed: store.status === 'temporarilyClosed',
  storeAmenities: Object.fromEntries(amenities.map(name => [name, store.amenities.includes(name)])),
  bopis: offersPickup(store),
})

/**
 * The haversine formula, in miles like the radius. A step of 0.01° in latitude gives 3959 * 0.01 *
 * π / 180, about 0.69 miles. The cosines shorten a step in longitude the farther it is from the
 * equator.
 */
const distance = (from: Position, to: Position) => {
  const radians = (degrees: number) => (degrees * Math.PI) / 180
  const height = Math.sin(radians(to.latitude - from.latitude) / 2)
  const width = Math.sin(radians(to.longitude - from.longitude) / 2)
  const chord = height ** 2 + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * width ** 2
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(chord))
}

const stateNames: Record<string, string> = {
  virginia: 'VA',
  'north carolina': 'NC',
  'south carolina': 'SC',
  maryland: 'MD',
  delaware: 'DE',
  pennsylvania: 'PA',
  'new jersey': 'NJ',
  'new york': 'NY',
  georgia: 'GA',
  florida: 'FL',
  tennessee: 'TN',
  kentucky: 'KY',
  'west virginia': 'WV',
  ohio: 'OH',
  michigan: 'MI',
  illinois: 'IL',
  indiana: 'IN',
  texas: 'TX',
  colorado: 'CO',
  arizona: 'AZ',
  california: 'CA',
  washington: 'WA',
  oregon: 'OR',
  massachusetts: 'MA',
  connecticut: 'CT',
  alabama: 'AL',
  louisiana: 'LA',
  missouri: 'MO',
  minnesota: 'MN',
  wisconsin: 'WI',
}

/** Finds stores by a ZIP code, "city", "city, ST" or state, and tells whether the text was a state. */
const matchText = (stores: readonly StoreData[], searchValue: string) => {
  const text = searchValue.trim().toLowerCase()
  // "Ohio" becomes OH through the table, and "oh" through the capitals. Other text is only put in
  // capitals and then compared like a state code.
  const state = entryOf(stateNames, text) ?? text.toUpperCase()
  const inState = stores.filter(store => store.address.state === state)
  // A state wins over a city of the same name: "New York" means NY as soon as one store is there.
  // Without such a store the text is tried as a ZIP code and then as a city.
  if (inState.length > 0) return {named: inState, isState: true}
  const zip = /^(\d{5})(-\d{4})?$/.exec(text)?.[1]
  if (zip) {
    const same = stores.filter(store => store.address.postalCode.startsWith(zip))
    // Neighbouring towns share the first three digits.
    const near = stores.filter(store => store.address.postalCode.startsWith(zip.slice(0, 3)))
    return {named: same.length > 0 ? same : near, isState: false}
  }
  const [city, cityState] = text.split(/, */)
  const fits = ({address}: StoreData) =>
    address.city.toLowerCase() === city && (!cityState || address.state.toLowerCase() === cityState)
  return {named: stores.filter(fits), isState: false}
}

type Found = {store: StoreData; miles?: number}

/** Distances are measured from the middle of the town, which is always a little away from its store. */
const middleOf = (named: readonly StoreData[]): Position | undefined => {
  const position = named.find(store => store.position)?.position
  return position && {latitude: position.latitude + 0.01, longitude: position.longitude + 0.008}
}

const searchNear = (stores: readonly StoreData[], origin: Position, radius: number): Found[] =>
  stores
    .filter(store => store.position)
    .map(store => ({store, miles: distance(origin, store.position!)}))
    .filter(({miles}) => miles <= radius)

/** Shoppers far from every store count as being in the default store's town, so that the sandbox works everywhere. */
const placeOf = (stores: readonly StoreData[], position: Position) =>
  searchNear(stores, position, USUAL_RADIUS).length > 0 ? position : (middleOf(stores) ?? position)

const search = (stores: readonly StoreData[], body: Fields) => {
  const {latitude, longitude, searchValue = '', searchRadius} = body
  // An empty, zero or unreadable radius becomes 0 or NaN, and both fall back to the usual one.
  const radius = Number(searchRadius) || USUAL_RADIUS
  let found: Found[]
  let isWholeState = false
  if (typeof latitude === 'number' && typeof longitude === 'number') {
    found = searchNear(stores, placeOf(stores, {latitude, longitude}), radius)
  } else {
    if (!String(searchValue).trim()) throw new Refusal(400, 'Please enter a ZIP code, city or state')
    const {named, isState} = matchText(stores, String(searchValue))
    isWholeState = isState
    const origin = middleOf(named)
    // A state isn't limited by the radius: around stays empty, and all its stores arrive through
    // missing.
    const around = origin && !isState ? searchNear(stores, origin, radius) : []
    // Stores that the text named stay in the result even beyond the radius or without a position.
    // The check against around prevents duplicates.
    const missing = named.filter(store => !around.some(other => other.store === store))
    found = [
      ...around,
      ...missing.map(store => ({store, miles: origin && store.position && distance(origin, store.position)})),
    ]
  }
  // Stores without a distance go last. Two of them give NaN, which sort treats as equal, so they
  // keep their order.
  found.sort((one, other) => (one.miles ?? Infinity) - (other.miles ?? Infinity))
  return {found, isWholeState}
}

/**
 * Rounds to tenths, with 0.1 as the least: 0.82 becomes 0.8, and 0.03 becomes 0.1.
 */
const foundRecord = ({store, miles}: Found): StoreRecord => ({
  ...storeRecord(store, 'search'),
  ...(miles !== undefined && {distance: Math.max(0.1, Math.round(miles * 10) / 10), distanceUom: 'mi'}),
})

const searchStores: Handler = ({body}, state) => {
  const {found, isWholeState} = search(state.stores.all(), body)
  // Filtered before the cut, so that the seven shown are the nearest ones that fit.
  const fitting = found.filter(({store}) => !body.filterOnStoreBopis || offersPickup(store))
  return ok({stores: fitting.slice(0, isWholeState ? undefined : MOST_NEARBY).map(foundRecord)})
}

const storeDetails: Handler = ({params}, state) => {
  const store = findStore(state, params.id)
  if (!store) throw new Refusal(404, 'We could not find this store')
  return ok(storeRecord(store, 'details'))
}

/**
 * A rolling hash below 9973, the same for the same text in every run. "a" gives (7 * 31 + 97) %
 * 9973 = 314.
 */
const lastingNumber = (text: string) => {
  let number = 7
  for (const sign of text) number = (number * 31 + sign.charCodeAt(0)) % 9973
  return number
}

/** Derived from the ids, so it never changes. Without a store every available product is in stock. */
export const stockAt = (product: ProductData, storeId: string | undefined): StockStatus => {
  // Stock set for this very store wins, even when the product as a whole is out of stock.
  const set = storeId && product.stock?.[storeId]
  if (set) return set
  if (/^OUT/.test(product.stockStatus)) return 'OUT_OF_STOCK'
  if (!storeId) return 'IN_STOCK'
  // The last digit decides: 0 is out of stock, 1 is limited, and the other eight are in stock.
  // Both ids go in, so that stock can differ between stores as well as between products.
  const number = lastingNumber(`${product.id} ${storeId}`) % 10
  return number === 0 ? 'OUT_OF_STOCK' : number === 1 ? 'LIMITED_STOCK' : 'IN_STOCK'
}

const storesWithStock: Handler = ({params, body}, state) => {
  const product = state.products.get(params.productId)
  if (!product) throw new Refusal(404, 'We could not find this product')
  // Takes the whole result, without the limit of seven in searchStores. The stock filter comes
  // last, because the status is only added by the mapping.
  const found = search(state.stores.all(), body)
    .found.filter(({store}) => !body.filterOnStoreBopis || offersPickup(store))
    .map(entry => ({...foundRecord(entry), stockStatus: stockAt(product, entry.store.storeId)}))
    .filter(({stockStatus}) => !body.filterOnInStock || stockStatus !== 'OUT_OF_STOCK')
  return ok({stores: found})
}

export const storeRoutes: Route[] = [
  ['POST', '/store-exp-svc/v2/stores/search', searchStores],
  ['GET', '/store-exp-svc/v2/stores/:id', storeDetails],
  ['POST', '/store-exp-svc/v2/inventory/:productId/stores', storesWithStock],
]
