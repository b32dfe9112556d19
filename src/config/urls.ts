/*
 * Builds the request URLs of the app's services. Some endpoints are constants, joined to the base
 * URL once at import. The others are functions that go through `at`, which looks up the path,
 * checks the ids and encodes them, and then, where there is a query, through `append`. When `at`
 * returns undefined, `append` passes it on, so callers of these functions must be ready to get
 * undefined instead of a URL. Nearly all parameter values are encoded here, by `encode` or by
 * `formQuery`; callers should hand them over as plain text.
 */
import type {CouponQuery} from '@/types/coupon'
import type {ReviewFeedbackRequest, ReviewListingRequest} from '@/types/product'
import {isAppZV, isKXApp} from './brand'
import {getBaseUrl, getDimension, getEndPointUrl, type RemoteEndpointKey} from './configuration'
import {getPlatform} from './device'
import type {EndpointKey} from './endpoints'

/**
 * Null and undefined are allowed because `encode` turns both into an empty string. A list is
 * joined with commas: [12, 15] becomes "12,15".
 */
type Value = string | number | boolean | null | undefined | readonly (string | number)[]
/**
 * Each name is optional, so a caller may leave out a value; whether its parameter is then written
 * empty or dropped depends on the use of `query` or `optional`.
 */
type Values<Name extends string> = {[name in Name]?: Value}

/** Read once when the app starts, like the constant URLs below. */
export const BASE_URL = getBaseUrl()

/**
 * The path is read at import and stays fixed for the run. A path that comes with the remote
 * configuration needs `at` or `lateUrl` instead, and the key type keeps such keys out.
 */
const fixedUrl = (key: EndpointKey) => `${BASE_URL}${getEndPointUrl(key)}`

/**
 * With the u flag a complete surrogate pair is read as one character outside this range, so an
 * emoji stays as it is and only a lone half matches. encodeURIComponent throws a URIError on such
 * a half.
 */
const UNPAIRED_SURROGATES = /[\uD800-\uDFFF]/gu

/** Percent-encodes a value, except for commas, because the services split lists of ids at them. */
export const encode = (value: Value) =>
  encodeURIComponent(String(value ?? '').replace(UNPAIRED_SURROGATES, '\uFFFD')).replaceAll('%2C', ',')

/**
 * Null, undefined and an empty list count as blank, while 0 passes as "0". Dots need this check
 * because encoding leaves them unchanged. Trimming serves only the comparison; the id is later
 * encoded as given.
 */
export const isUsableId = (id: Value) => !['', '.', '..'].includes(String(id ?? '').trim())

/**
 * Returns the URL of an endpoint followed by the given ids, such as `${userId}/stores/${storeId}`. Undefined if the
 * endpoint has no path, or if an id is missing, blank or a dot segment, which would lead to another endpoint.
 */
const at =
  (key: EndpointKey | RemoteEndpointKey) =>
  (form: TemplateStringsArray, ...ids: Value[]): string | undefined => {
    // Read on each call, so a path that arrives with a later configuration is found without a
    // restart.
    const path = getEndPointUrl(key)
    // String.raw alternates the fixed pieces with the encoded ids: ids 5 and 7 in
    // `${userId}/stores/${storeId}` give the path followed by "5/stores/7". Only the ids are
    // encoded, so slashes and "%2F" in the form stay as written. An empty form has no ids to check
    // and gives the bare endpoint.
    return path && ids.every(isUsableId)
      ? BASE_URL + path + String.raw({raw: form}, ...ids.map(encode))
      : undefined
  }

/**
 * The check keeps undefined as it is; plain concatenation would produce a string such as
 * "undefined?cid=5".
 */
const append = (url: string | undefined, text: string) => url && url + text

/** "name=value&name=value". A missing value becomes an empty string. */
const query = (values: Record<string, Value>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${encode(value)}`)
    .join('&')

/**
 * Drops 0, false, empty strings and empty lists. Use `isGiven` where 0 or false has a meaning of
 * its own.
 */
const hasValue = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value))
/**
 * Keeps 0 and false, so the offset of a first page is still sent.
 */
const isGiven = (value: unknown) => value !== undefined && value !== null && value !== ''

/** "&name=value" for each value that `isWritten` accepts. */
const optional = (values: Record<string, Value>, isWritten = hasValue) =>
  Object.entries(values)
    .filter(([, value]) => isWritten(value))
    .map(([name, value]) => `&${name}=${encode(value)}`)
    .join('')

/**
 * Starts with "&", so it has to follow another parameter or have that character replaced with "?".
 */
const couponFlag = () => (isKXApp() ? '&includeCoupons=true' : '')

// Profile

export const LOGIN_API = fixedUrl(isAppZV() ? 'LOGIN_API' : 'LOGIN_API_V3')
export const EMAIL_VALIDATION_API = fixedUrl('EMAIL_VALIDATION_API')
export const REGISTER_USER_API = fixedUrl('REGISTER_USER_API')
export const EMPLOYEE_ID_VALIDATION_API = fixedUrl('EMPLOYEE_ID_VALIDATION_API')
export const RESET_PASSWORD_API = fixedUrl('RESET_PASSWORD_API')
export const CHANGE_PASSWORD_API = fixedUrl('CHANGE_PASSWORD_API')

export const SET_PREFERRED_STORE_API = (userId: Value, storeId: Value) =>
  at('SET_PREFERRED_STORE_API')`${userId}/stores/${storeId}`
export const UPDATE_USER_API = (userId: Value) => at('UPDATE_USER_API')`${userId}`
export const CHANGE_PROFILE_PASSWORD_API = (userId: Value) =>
  at('CHANGE_PROFILE_PASSWORD_API')`${userId}/password-change`
export const GET_USER_DETAILS_API = (userId: Value) => at('GET_USER_DETAILS_API')`${userId}`
export const UPDATE_PHONE_NUMBER_API = (userId: Value) => at('UPDATE_PHONE_NUMBER_API')`${userId}`
/** The identity id during sign-up, the verification id during a phone change. */
export const PHONE_NUMBER_VERIFICATION_API = (id: Value) =>
  at('PHONE_NUMBER_VERIFICATION_API_V3')`${id}/phone-verify`
export const DELETE_ACCOUNT_API = (ciamId: Value) =>
  at(isAppZV() ? 'DELETE_ACCOUNT_API' : 'DELETE_ACCOUNT_API_V2')`${ciamId}`
export const REFRESH_ECOMM_TOKEN_API = () => at('REFRESH_ECOMM_TOKEN')``

// Favourite lists

export const CREATE_SHOPPING_LIST_API = (cid: Value) => at('SHOPPING_LIST_ENDPOINT')`/${cid}/favorites`
export const MANAGE_SHOPPING_LIST_API = (cid: Value, favoriteId: Value) =>
  at('SHOPPING_LIST_ENDPOINT')`/${cid}/favorites/${favoriteId}`
/**
 * The fixed segment "items" takes the place of the list's id in MANAGE_SHOPPING_LIST_API, so this
 * URL names no particular list.
 */
export const ADD_REMOVE_ITEM_TO_FAVORITE = (cid: Value, productId: Value) =>
  at('SHOPPING_LIST_ENDPOINT')`/${cid}/favorites/items/${productId}`
/**
 * Both parameters are written even without a value: a missing store and order give
 * "?storeId=&sortBy=".
 */
export const GET_ALL_FAVORITE_LISTS = ({cid, storeId, sortVal}: Values<'cid' | 'storeId' | 'sortVal'>) =>
  append(at('SHOPPING_LIST_ENDPOINT')`/${cid}/favorites`, `?${query({storeId, sortBy: sortVal})}`)
export const GET_SHOPPING_LIST_DETAIL_API = ({
  cid,
  favoriteId,
  storeId,
  sortBy,
  excludeCoupons,
}: Values<'cid' | 'favoriteId' | 'storeId' | 'sortBy' | 'excludeCoupons'>) =>
  append(
    at('SHOPPING_LIST_DETAIL_API')`/${cid}/favorites/${favoriteId}`,
    `?${query({storeId, sortBy, excludeCoupons})}`,
  )

// Catalogue and search

export const FEATURED_CATEGORY_API = fixedUrl('FEATURED_CATEGORY_API')
export const CATEGORY_API = (categoryId: Value, catalog: Value) =>
  append(at('CATEGORY_API')`${categoryId}`, `?${query({catalog})}`)
/**
 * The ids go into the query, not the path, so `at` doesn't check them: an empty list still gives a
 * URL, with "ids=".
 */
export const TOP_CATEGORY_API = (ids: Value, catalog: Value) =>
  append(at('TOP_CATEGORY_API')``, `?${query({ids, catalog})}`)
/** The query must already be encoded. */
export const TRENDING_LIST_API = (encodedQuery: string) =>
  append(at('TRENDING_LIST_API')`keywords`, `?${encodedQuery}`)

/** Form-encodes the fields that have a value, except for the shopper token, which is sent as a header. */
const formQuery = (fields: object) => {
  // Encodes differently from `encode`: a space becomes "+" instead of "%20", and the commas of a
  // list become "%2C".
  const parameters = new URLSearchParams()
  for (const [name, value] of Object.entries(fields)) {
    // The default applies only if the object has a `dimension` field, even an empty one. Without
    // the field the loop never meets the name and no dimension is sent.
    const written = name === 'dimension' ? value || getDimension() : value
    // Objects passed here may carry functions, which must not end up as source text in the URL.
    // Because of `hasValue`, 0 and false are left out too.
    if (name !== 'shopperToken' && typeof written !== 'function' && hasValue(written)) {
      parameters.set(name, String(written))
    }
  }
  // Comes after the loop because `set` replaces an earlier value: in this app a field
  // `includeCoupons: false` can't switch the coupons off.
  if (isKXApp()) parameters.set('includeCoupons', 'true')
  return `?${parameters}`
}

/**
 * Each field of the object that has a value becomes a parameter under its own name, so a field
 * added to the search is sent to the service as well.
 */
export const GET_PRODUCTS_API = (search: object) => append(at('GET_PRODUCTS_API')``, formQuery(search))
export const PRODUCT_SEARCH_BY_UPC_API = ({
  upcs,
  includeCoupons,
  cid,
  storeId,
}: Values<'upcs' | 'includeCoupons' | 'cid' | 'storeId'>) =>
  append(at('PRODUCT_SEARCH_BY_UPC_API')``, `?${query({upcs})}${optional({includeCoupons, cid, storeId})}`)

// Products

export const GET_PRODUCT_DETAILS = ({productId, ...fields}: Values<'productId'>) =>
  append(at('GET_PRODUCT_DETAILS')`${productId}`, formQuery(fields))
export const GET_REVIEW_LISTING = ({productId, ...page}: ReviewListingRequest) => {
  // Picks the parameters by name, so other fields of the request don't reach the URL.
  const {sort, offset, size, keyword, rating} = page
  // An offset of 0 and a size of 10 give "&offset=0&size=10". The replacement below changes only
  // the first "&", which makes it "?offset=0&size=10". With nothing given the text is empty and
  // the URL has no "?".
  const filter = optional({sort, offset, size, keyword, rating}, isGiven)
  return append(at('GET_REVIEW_LISTING')`${productId}/reviews`, filter.replace('&', '?'))
}
export const SUBMIT_REVIEW_FEEDBACK_API = ({
  productId,
  reviewId,
  feedbackType,
  vote,
}: ReviewFeedbackRequest) =>
  at('SUBMIT_REVIEW_FEEDBACK_API')`${productId}/reviews/${reviewId}/${feedbackType}/${vote}`
export const GET_PRODUCT_RECOMMENDATIONS = (
  productId: Value,
  {
    includeCoupons,
    cid,
    size,
    strategy,
    storeId,
  }: Values<'includeCoupons' | 'cid' | 'size' | 'strategy' | 'storeId'>,
) => {
  // In this app the parameter is written even when empty. Elsewhere it is left out, and the query
  // starts with the "&" of the next parameter.
  const coupons = isKXApp() ? query({includeCoupons}) : ''
  return append(
    at('GET_PRODUCT_RECOMMENDATIONS')`${productId}/recommendations`,
    `?${coupons}${optional({cid})}${optional({size, strategy, storeId}, isGiven)}`,
  )
}
export const GET_BRANDED_BANNER_PRODUCT_LIST_API = () => at('GET_BRANDED_BANNER_PRODUCT_LIST_API')``
export const GET_PRODUCT_LIST_API = (ids: Value) => append(at('GET_PRODUCT_LIST_API')``, `?${query({ids})}`)
export const GET_PRODUCT_LIST_WITH_COUPONS_API = () => at('GET_PRODUCT_LIST_API')``

// Coupons

/** Each field except `associateOnly` begins with "&", even if it is the first one. */
const couponQuery = ({associateExclusive, ...fields}: CouponQuery) => {
  // Fields are listed by name so that only these are sent, in this order. Add a new search field
  // here or in the next line, or it is silently dropped.
  const {ids, upc, upcs, states, keyword, category, sortBy, size, cid, offerGroup} = fields
  const {expiringSoon, unclippedOnly, boostIds} = fields
  // The field is sent under another name and without a leading "&": `associateExclusive: true`
  // with upc 12 gives "associateOnly=true&upc=12", while upc 12 alone gives "&upc=12".
  const associateOnly = associateExclusive ? query({associateOnly: associateExclusive}) : ''
  const product = optional({ids, upc, upcs, states, keyword, category, sortBy, size, cid, offerGroup})
  return associateOnly + product + optional({expiringSoon, unclippedOnly, boostIds})
}

export const GET_COUPONS_LIST = (search: CouponQuery = {}) =>
  append(at('GET_COUPONS_LIST_V2')``, `?${couponQuery(search)}`)
export const GET_COUPONS_LIST_BY_IDS = ({couponIds, ...search}: CouponQuery & Values<'couponIds'>) => {
  // Only the associate parameter lacks its own "&". With it the query reads
  // "ids=1,2&associateOnly=true"; without it the next field brings the character, as in
  // "ids=1,2&size=10".
  const separator = search.associateExclusive ? '&' : ''
  return append(
    at('GET_COUPON_DETAILS_V2')``,
    `?${query({ids: couponIds})}${separator}${couponQuery(search)}`,
  )
}
export const GET_UPCS_ENDPOINT = ({id, ...search}: CouponQuery & Values<'id'>) =>
  append(at('COUPONS_API_V2')`/coupons/${id}/upcs`, `?${couponQuery(search)}`)
export const GET_COUPON_DETAILS = ({couponId, cid}: Values<'couponId' | 'cid'>) =>
  append(at('GET_COUPON_DETAILS_V2')``, `?${query({ids: couponId, cid})}`)
/**
 * The product is part of the path and must be usable, whereas a missing coupon id only leaves
 * "id=" empty.
 */
export const GET_QUALIFYING_COUPONS_ENDPOINT = ({upc, couponId, cid}: Values<'upc' | 'couponId' | 'cid'>) =>
  append(at('COUPONS_API_V2')`/upcs/${upc}/coupons`, `?${query({id: couponId, cid})}`)
export const CLIP_COUPON = (couponId: Value) => at('CLIP_COUPON_V2')`${couponId}`
export const GET_COUPON_WALLET = (cid: Value) => at('COUPONS_API_V2')`/users/${cid}/wallet`

// Content

export const ONBOARDING_CONTENT_API = fixedUrl('ONBOARDING_CONTENT_API')
export const GET_WELCOME_CONTENT_API = fixedUrl('GET_WELCOME_CONTENT_API')
export const GET_WHATS_NEW_CONTENT_API = fixedUrl('GET_WHATS_NEW_CONTENT_API')
export const GET_ANNOUNCEMENTS_CONTENT_API = fixedUrl('GET_ANNOUNCEMENTS_CONTENT_API')
export const INSTACART_CONTENT_API = fixedUrl('INSTACART_CONTENT_API')
export const LOGIN_BANNER_CONTENT_API = fixedUrl('LOGIN_BANNER_CONTENT_API')
export const SIGNUP_CONTENT_API = fixedUrl('SIGNUP_CONTENT_API')
export const COUPON_BOOSTED_API = fixedUrl('COUPON_BOOSTED_API')

/** Some paths exist only in the remote configuration, which may load after this module: a missing URL is read again. */
const lateUrl = (key: EndpointKey | RemoteEndpointKey) => {
  // A path known at import wins for the rest of the run. Otherwise each call looks again and
  // returns undefined until the path is there.
  const urlAtLoad = at(key)``
  return () => urlAtLoad ?? at(key)``
}

/**
 * The brand is checked once, at import; only the path is looked up later.
 */
export const GET_HOME_CONTENT_DETAILS_API = lateUrl(
  isAppZV() ? 'GET_HOME_CONTENT_DETAILS_API' : 'GET_HOME_CONTENT_DETAILS_API_V3',
)
export const GET_BROWSE_CONTENT_DETAILS_API = lateUrl('GET_BROWSE_PAGE_CONTENT')

/** Returns text with an invalid escape sequence unchanged. */
export const decodeUrlPart = (text: string) => {
  try {
    // Decoding a menu name before `at` encodes it gives "Fruit Snacks" and "Fruit%20Snacks" the
    // same URL. Otherwise the second would be encoded twice, to "Fruit%2520Snacks".
    return decodeURIComponent(text)
  } catch {
    // Reached by a name such as "50% off", where the percent sign starts no escape sequence and
    // decodeURIComponent throws.
    return text
  }
}

/** The content service treats an encoded "/" as a folder separator, so names with a ".." part are rejected. */
const documentName = (name: string) => (name.split(/[/\\]/).includes('..') ? undefined : name)

/** Content documents contain the menu's name with or without encoding. */
export const GET_MENU_CONTENT_DETAILS_API = (menuName?: string) =>
  at('GET_MENU_CONTENT_DETAILS_API2')`%2F${documentName(decodeUrlPart(menuName ?? ''))}`
/** The name may still include the query or fragment of its link. */
export const GET_OCCASION_CONTENT_API = (occasionName = '') =>
  at('GET_OCCASION_CONTENT_API')`%2F${documentName(occasionName.split(/[?#]/)[0])}.json`
/** The base URL for images of the content service. */
export const getCMSImageURl = () => `${BASE_URL}${getEndPointUrl('CONTENT_VERSION')}`
export const GET_LAYOUT_CONTENT_DETAILS_API = (id: Value) => at('GET_LAYOUT_CONTENT_DETAILS_API')`${id}`

// Marketing

export const ADS_AND_BOOKS_API = ({storeId, cid}: Values<'storeId' | 'cid'>) =>
  append(at('ADS_AND_BOOKS_API_V2')`${storeId}`, (optional({cid}) + couponFlag()).replace('&', '?'))
/**
 * Uses the same path as ADS_AND_BOOKS_API; the fixed category and the page size narrow the result.
 */
export const FEATURED_WEEKLY_AD_API = ({
  storeId,
  adPageSize,
  adId,
  cid,
}: Values<'storeId' | 'adPageSize' | 'adId' | 'cid'>) =>
  append(
    at('ADS_AND_BOOKS_API_V2')`${storeId}`,
    `?${query({size: adPageSize, ad: adId, category: 'Featured'})}${optional({cid})}${couponFlag()}`,
  )
export const FEATURED_WEEKLY_AD_DETAILS_API = ({storeId, adId, cid}: Values<'storeId' | 'adId' | 'cid'>) =>
  append(at('ADS_AND_BOOKS_API_V2')`${storeId}`, `?${query({ad: adId})}${optional({cid})}${couponFlag()}`)
/**
 * The platform is inserted like an id, so it is checked and encoded together with the placement.
 */
export const BANNER_ADS_API = ({placement, cid}: Values<'placement' | 'cid'>) =>
  append(at('BANNER_ADS_API')`${getPlatform()}/ads/${placement}/banners`, `?${query({cid})}`)
export const POST_BANNER_ADS_IMPRESSION_API = (adId: Value) =>
  at('POST_BANNER_ADS_IMPRESSION_API')`${adId}/interactions`
export const SPONSORED_PRODUCT_API = ({
  placement,
  searchTerm,
  categoryName,
  storeId,
  cid,
}: Values<'placement' | 'searchTerm' | 'categoryName' | 'storeId' | 'cid'>) => {
  // A search for a single space gets no URL. Longer runs of spaces are not caught here.
  if (searchTerm === ' ') return undefined
  // The search term wins if both are given, so the service gets one subject at most. With neither,
  // only the store and the shopper are sent.
  const subject = searchTerm ? {searchTerm} : categoryName ? {categoryName} : {}
  return append(
    at('BANNER_ADS_API')`${getPlatform()}/ads/${placement}/sponsored-products`,
    `?${query({...subject, storeId, cid})}`,
  )
}

// Stores

export const STORE_SEARCH_API = fixedUrl('STORE_SEARCH_APIV2')
export const STORE_DETAILS_API = (storeId: Value) => at('STORE_DETAILS_APIV2')`${storeId}`
export const GET_ECOMM_STORE_LIST = ({productId}: Values<'productId'>) =>
  at('GET_ECOMM_STORE_LIST')`${productId}/stores`

// Cart

export const CREATE_CART_API = ({storeId, zipCode}: Values<'storeId' | 'zipCode'>) =>
  append(at('CREATE_CART')``, `?${query({storeId, zipCode})}`)
/** The service expects the word "null" for a missing store. */
export const GET_CART_API = ({storeId, zipCode, checkout}: Values<'storeId' | 'zipCode' | 'checkout'>) =>
  append(at('GET_CART_V2')``, `?${query({storeId: storeId ?? 'null', zipCode: zipCode ?? 'null', checkout})}`)
/**
 * Missing values become empty parameters here, not the word "null" as in GET_CART_API.
 */
export const UPDATE_CART_API = ({
  cartId,
  checkout,
  storeId,
  zipCode,
}: Values<'cartId' | 'checkout' | 'storeId' | 'zipCode'>) =>
  append(at('UPDATE_CART')`${cartId}`, `?${query({checkout, storeId, zipCode})}`)
export const REMOVE_ITEMS_CART_API = ({
  cartId,
  itemId,
  storeId,
  zipCode,
}: Values<'cartId' | 'itemId' | 'storeId' | 'zipCode'>) =>
  append(at('REMOVE_ITEMS_CART_V2')`${cartId}/items/${itemId}`, `?${query({storeId, zipCode})}`)

// Orders, payment and addresses

export const GET_All_ORDERS_API = ({email, limit}: Values<'email' | 'limit'>) =>
  append(at('GET_ALL_ORDERS_V2')``, `?${query({email})}${optional({limit})}`)
/**
 * `queryParam` may be missing as a whole; store and zip code are then both written empty.
 */
export const PLACE_ORDER_API = ({
  orderId,
  queryParam,
}: Values<'orderId'> & {queryParam?: Values<'storeId' | 'zipCode'>}) =>
  append(
    at('PLACE_ORDER')`${orderId}`,
    `?${query({storeId: queryParam?.storeId, zipCode: queryParam?.zipCode})}`,
  )
export const GET_ORDER_DETAIL = ({orderId, email}: Values<'orderId' | 'email'>) =>
  append(at('GET_ORDER_DETAIL')`${orderId}`, `?${query({email})}`)
export const PAYPAL_PAYMENT_API = ({orderId}: Values<'orderId'>) => at('PAYPAL_PAYMENT_V2')`${orderId}`
export const GET_ADDRESS_TYPEAHEAD_API = ({searchText}: Values<'searchText'>) =>
  append(at('GET_ADDRESS_TYPEAHEAD')``, `?${query({search: searchText})}`)
/**
 * Shares its path with the search above and the verification below. The parameter's name,
 * `search`, `id` or `address`, tells the requests apart.
 */
export const GET_COMPLETE_ADDRESS_API = ({addressId}: Values<'addressId'>) =>
  append(at('GET_ADDRESS_TYPEAHEAD')``, `?${query({id: addressId})}`)
/**
 * "1 Main St", "Troy", "NY" and "12180" become "1 Main St, Troy NY 12180" before encoding. The
 * separators stay when parts are missing, so the address is never empty.
 */
export const GET_VERIFIED_ADDRESS_API = ({
  addressLine1,
  city,
  state,
  zipCode,
}: Values<'addressLine1' | 'city' | 'state' | 'zipCode'>) =>
  append(
    at('GET_ADDRESS_TYPEAHEAD')``,
    `?${query({address: `${addressLine1 ?? ''}, ${city ?? ''} ${state ?? ''} ${zipCode ?? ''}`})}`,
  )
