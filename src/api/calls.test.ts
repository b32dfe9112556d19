/*
 * Sends the app's API calls over HTTP to a sandbox server and compares what arrives there with
 * what is expected. A table holds the method, URL, headers and body for each call; further tests
 * cover refused input, guests, the second brand and analytics. start() fills the local storage
 * with the server's address and a shopper, then loads the API modules anew, so that a test can
 * choose its own settings. The server's records are cleared before each test, so received() shows
 * the current test's requests.
 */
import type {AddressInfo} from 'node:net'
import {createSandbox} from '@/sandbox/server'

// The Node build of axios sends real HTTP requests, which the sandbox server needs. Naming the
// file leaves no choice of build to Jest's module resolution.
jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'))

type Recorded = {line: string; headers: Record<string, string>; body: unknown; status: number}

const {server, control, stop} = createSandbox()
// Port 0 lets the system pick a free port, so that test files running at the same time don't
// collide.
server.listen(0)
/**
 * Must come after listen(), because address() gives null for a server that isn't listening.
 */
const baseUrl = `http://localhost:${(server.address() as AddressInfo).port}`

/** The requests that the server has received in this test. */
const received = (): Recorded[] =>
  control.requests.map(({method, path, query, headers, body, status}) => ({
    line: `${method} ${path}${query && '?'}${query}`,
    headers: headers as Record<string, string>,
    body,
    status,
  }))

/**
 * Stored by start() and expected back in the x-api-key header of the table's calls, except the one
 * to the ad network.
 */
const API_KEY = 'kovex-sandbox-key'
/**
 * Headers that the HTTP client adds by itself. The pattern covers whole names: `content-type` and
 * `accept-encoding` match, `x-auth-token` does not.
 */
const TRANSPORT_HEADERS = /^(host|connection|accept|accept-.*|content-.*|sec-.*|user-agent)$/

/**
 * These are require calls inside a function because they must run after jest.resetModules(): the
 * modules are then evaluated again with the current storage and brand. Spreading them into one
 * object lets a test find a call by its name. If two modules exported the same name, the later one
 * would win.
 */
const loadCalls = () => ({
  ...(require('./profile') as typeof import('./profile')),
  ...(require('./favorites') as typeof import('./favorites')),
  ...(require('./catalogue') as typeof import('./catalogue')),
  ...(require('./search') as typeof import('./search')),
  ...(require('./products') as typeof import('./products')),
  ...(require('./coupons') as typeof import('./coupons')),
  ...(require('./content') as typeof import('./content')),
  ...(require('./marketing') as typeof import('./marketing')),
  ...(require('./stores') as typeof import('./stores')),
  ...(require('./cart') as typeof import('./cart')),
  ...(require('./orders') as typeof import('./orders')),
  ...(require('./payment') as typeof import('./payment')),
  ...(require('./addresses') as typeof import('./addresses')),
  ...(require('./adNetwork') as typeof import('./adNetwork')),
})
type Calls = ReturnType<typeof loadCalls>
/**
 * Taken from the modules' own exports. The table below is typed by these names, so a new export
 * without a row is a type error.
 */
type Name = keyof Calls

/**
 * The three ids differ so that a mix-up shows: C1 belongs in paths, I1 in the ciamuuid header and
 * A1 in associate-id.
 */
const profile = {cid: 'C1', ciamId: 'I1', iamAssociateCode: 'A1'}

/** Loads the app's modules anew, with a signed-in shopper and the given values in the local storage. */
const start = (settings: Record<string, unknown> = {}, brand = 'KX') => {
  // Set before any module is loaded below, so that code which reads the brand while loading sees
  // this one.
  process.env.EXPO_PUBLIC_APP_TYPE = brand
  // Without this, require would return the modules of the previous start, with their brand and
  // state.
  jest.resetModules()
  // Required after the reset, so that this is the same instance that the API modules get. An
  // import at the top of the file would be a different one.
  const {LocalStorage} = require('@/localStorage/kxStorage') as typeof import('@/localStorage/kxStorage')
  // The given settings come last and replace the defaults. A key given as undefined replaces its
  // default too, which is how a test becomes a guest.
  const stored = {
    baseUrlKey: {value: baseUrl},
    apiKey: {value: API_KEY},
    epsilonUrl: {value: `${baseUrl}/events`},
    userProfile: profile,
    userLoggedIn: true,
    boostedCouponsIds: [5, 6],
    ...settings,
  }
  // Filled before loadCalls(), so that values which a module reads while loading are already
  // there.
  for (const [key, value] of Object.entries(stored)) LocalStorage.saveItem(key, value)
  const {device} = require('@/platform/__mocks__/device') as typeof import('@/platform/__mocks__/device')
  // The device comes from the same fresh set of modules, so its events and traces are those of the
  // returned calls.
  return {calls: loadCalls(), LocalStorage, device}
}

beforeEach(control.reset)
// A server left listening would keep the test process from ending by itself.
afterAll(stop)

/**
 * Leaves the headers that are particular to a call. The key, store and request id are taken out
 * because the table's test checks them separately. The rest is compared exactly, so one header too
 * many fails just like a missing one.
 */
const ownHeaders = ({headers}: Recorded) => {
  const {'x-api-key': key, storeid, requestid, ...own} = headers
  return Object.fromEntries(Object.entries(own).filter(([name]) => !TRANSPORT_HEADERS.test(name)))
}

/**
 * The shopper's identity as headers: the values are the ciamId and iamAssociateCode of the profile
 * above.
 */
const identity = {ciamuuid: 'I1', 'associate-id': 'A1'}
const media = {'media-property-id': '144058'}
const coupon = {...media, ...identity, feature: 'ibotta'}
/**
 * With a shopper token, the coupon calls send it as x-auth-token; without one, the header is
 * absent, as in `coupon`.
 */
const couponWithToken = {...coupon, 'x-auth-token': 'S1'}
const favourites = {...media, ciamuuid: 'I1'}
const ads = {sessionid: 'X1', customerid: 'C1'}
/**
 * Here x-auth-token carries the login token T1, and the shopper token S1 has a header of its own.
 * In the coupon headers above, x-auth-token carries S1 instead.
 */
const tokens = {'x-auth-token': 'T1', 'x-shopper-token': 'S1'}
const ecomm = {token: 'E1'}

const user = {...profile, token: 'T1', shopperToken: 'S1'}
const cartItem = {productId: 'P1', quantity: 2, deliveryOption: 'bopis'}
/**
 * Callers pass the item's fields flat, beside the store and the token. createCart and updateCart
 * must nest the item as in `cartBody`, and move the store and zip code to the URL and the token to
 * a header.
 */
const cart = {ecommToken: 'E1', storeId: '21750', zipCode: '23320', checkout: true, ...cartItem}
const cartBody = {cart: {items: [cartItem]}}
const products = {productIds: ['P1', 'P2'], cid: 'C1', shopperToken: 'S1', storeId: '21750'}
const order = {
  cart: {items: [cartItem], orderTotal: 5},
  shippingAddress: {},
  billingAddress: {},
  payment: {type: 'creditcard' as const},
}
/**
 * The path comes already encoded, because the document's whole name is one segment of the URL: its
 * slashes must arrive as %2F.
 */
const content = (path: string) => `GET /content-exp-svc/v1/content/KX%2Fmapp%2F${path}`
const event = {id: '1', jsonrpc: '2.0', method: 'syncEvent'}
/**
 * The empty search text and the negative longitude must arrive in the body unchanged.
 */
const search = {latitude: 1.5, longitude: -2, searchValue: '', searchRadius: 50}

/**
 * The parameters are checked against the call's own signature. A row without headers expects none
 * beyond the common ones, and a row without a body expects none: `getStoreDetails` has only its
 * parameter and its line.
 */
type Row<Key extends Name> = [
  parameters: Parameters<Calls[Key]>,
  line: string,
  headers?: Record<string, string>,
  body?: unknown,
]

// biome-ignore format: reads as a table
const table: {[Key in Name]: Row<Key>} = {
  getUserData: [['ann+kx@example.com', 'Pa55 &?'], 'POST /profile-exp-svc/v3/users/login', {}, {email: 'ann+kx@example.com', password: 'Pa55 &?'}],
  validateEmailId: [['ann+kx@example.com'], 'POST /profile-exp-svc/v1/users/email-verification', {}, {email: 'ann+kx@example.com'}],
  registerUser: [[{email: 'a@example.com', password: 'p', smsOptin: false}], 'POST /profile-exp-svc/v2/users', {}, {email: 'a@example.com', password: 'p', smsOptin: false}],
  validateEmployeeId: [['Smith', '123456789'], 'POST /profile-exp-svc/v1/employees/verify', {}, {lastName: 'Smith', iamAssociateCode: '123456789'}],
  setResetPassword: [['a@example.com'], 'POST /profile-exp-svc/v1/users/password-recovery', {}, {email: 'a@example.com'}],
  setChangePassword: [['RESET1', 'new'], 'POST /profile-exp-svc/v1/users/password-reset', {}, {token: 'RESET1', newPassword: 'new'}],
  getUserDetailsApi: [[user], 'POST /profile-exp-svc/v1/users/C1', {}, user],
  updateProfileData: [[{...user, zipcode: '23320'}], 'PUT /profile-exp-svc/v2/users/C1', tokens, {...user, zipcode: '23320'}],
  changeProfilePassword: [[{...user, password: 'a', newPassword: 'b'}], 'POST /profile-exp-svc/v1/users/C1/password-change', {}, {...user, password: 'a', newPassword: 'b'}],
  updatePhoneNumber: [[{...profile, phoneNumber: '7575550100', authToken: 'T1', shopperToken: 'S1'}], 'PUT /profile-exp-svc/v2/users/C1', tokens, {phoneNumber: '7575550100'}],
  verifyPhoneNumber: [[{id: 'V1', authToken: 'T1', shopperToken: 'S1', userInfo: {smsCode: '123456'}}], 'POST /profile-exp-svc/v3/users/V1/phone-verify', tokens, {smsCode: '123456'}],
  makeMyStore: [[{...profile, storeid: '21750', storeLocatortoken: 'L1'}], 'PUT /profile-exp-svc/v1/users/C1/stores/21750', {}, {...profile, storeid: '21750', storeLocatortoken: 'L1'}],
  deleteAccountApi: [[profile], 'DELETE /profile-exp-svc/v2/users/I1'],
  refreshEcommToken: [[{ecommToken: 'E1'}], 'PUT /profile-exp-svc/v3/users/refresh-token', {ecommtoken: 'E1'}, {}],

  getAllFavoriteLists: [[{cid: 'C1', storeId: '21750', sortVal: 'NAME_ASC'}], 'GET /profile-exp-svc/v1/users/C1/favorites?storeId=21750&sortBy=NAME_ASC', favourites],
  createShoppingList: [[{cid: 'C1', name: 'A&W 100% #5', shopperToken: 'S1'}], 'POST /profile-exp-svc/v1/users/C1/favorites', couponWithToken, {name: 'A&W 100% #5'}],
  renameShoppingList: [[{cid: 'C1', name: 'Party'}, 'L1'], 'PUT /profile-exp-svc/v1/users/C1/favorites/L1', coupon, {name: 'Party'}],
  deleteShoppingList: [[{cid: 'C1'}, 'L1'], 'DELETE /profile-exp-svc/v1/users/C1/favorites/L1', coupon],
  getShoppingListDetail: [[{cid: 'C1', favoriteId: 'default', storeId: '', sortBy: 'NAME_ASC', excludeCoupons: false}], 'GET /profile-exp-svc/v1/users/C1/favorites/default?storeId=&sortBy=NAME_ASC&excludeCoupons=false', {...identity, feature: 'ibotta'}],
  addOrRemoveFavoriteProduct: [[{cid: 'C1', productId: 'P/1', requestBody: {addToLists: ['L1'], removeFromLists: []}}], 'POST /profile-exp-svc/v1/users/C1/favorites/items/P%2F1', favourites, {addToLists: ['L1'], removeFromLists: []}],

  getCategory: [['shop-by-department', 'kovex-2'], 'GET /category-exp-svc/v1/categories/shop-by-department?catalog=kovex-2'],
  getTopCategory: [['12,7', 'kovex-2'], 'GET /category-exp-svc/v1/categories?ids=12,7&catalog=kovex-2'],

  getTrendingData: [['keyword=A%26W&type=TYPEAHEAD'], 'GET /search-exp-svc/v1/search/keywords?keyword=A%26W&type=TYPEAHEAD'],
  getProducts: [[{page: 1, pageSize: 15, sortBy: '', dimension: '1+2', keyword: 'A&W 100% #5', storeId: '21750', shopperToken: 'S1'}], 'GET /search-exp-svc/v1/search/products?page=1&pageSize=15&dimension=1%2B2&keyword=A%26W+100%25+%235&storeId=21750&includeCoupons=true', couponWithToken],
  getProductByUPC: [[{upcs: ['1', '2'], includeCoupons: true, cid: '', storeId: '21750'}], 'GET /search-exp-svc/v1/search/products?upcs=1,2&includeCoupons=true&storeId=21750', coupon],

  getProductDetails: [[{productId: 'KX1', cid: 'C1', storeId: '21750', zipCode: '23320', shopperToken: 'S1'}], 'GET /product-exp-svc/v1/products/KX1?cid=C1&storeId=21750&zipCode=23320&includeCoupons=true', couponWithToken],
  getReviewList: [[{productId: 'KX1', offset: 0, size: 8, keyword: 'A&W 100% #5', rating: ''}], 'GET /product-exp-svc/v1/products/KX1/reviews?offset=0&size=8&keyword=A%26W%20100%25%20%235'],
  submitFeedback: [[{productId: 'KX1', reviewId: '9', feedbackType: 'HELPFULNESS', vote: 'POSITIVE'}], 'PUT /product-exp-svc/v1/products/KX1/reviews/9/HELPFULNESS/POSITIVE', {}, {}],
  getProductRecommendations: [['KX1', {includeCoupons: true, storeId: '21750'}, 'R1'], 'GET /product-exp-svc/v1/products/KX1/recommendations?includeCoupons=true&cid=C1&storeId=21750', {...coupon, recommendationtoken: 'R1'}],
  getBrandedBannerProductsList: [[products], 'POST /product-exp-svc/v1/products', couponWithToken, products],
  getProductListByIds: [[['P1', 'P2']], 'GET /product-exp-svc/v1/products?ids=P1,P2'],
  getProductListWithCouponsByIds: [[products], 'POST /product-exp-svc/v1/products', couponWithToken, products],

  getCoupons: [[{states: ['CLIPPED'], keyword: 'A&W 100% #5', sortBy: 'NEWEST_OFFERS', size: 5, expiringSoon: false, shopperToken: 'S1'}], 'GET /coupons-exp-svc/v2/coupons?&states=CLIPPED&keyword=A%26W%20100%25%20%235&sortBy=NEWEST_OFFERS&size=5&cid=C1&boostIds=5,6', {...identity, feature: 'ibotta', 'x-auth-token': 'S1'}],
  getCouponsByIds: [[{couponIds: ['7', '8'], associateExclusive: true}], 'GET /coupons-exp-svc/v2/coupons?ids=7,8&associateOnly=true&cid=C1&boostIds=5,6', coupon],
  getCouponDetails: [[{couponId: '7', shopperToken: 'S1'}], 'GET /coupons-exp-svc/v2/coupons?ids=7&cid=C1', couponWithToken],
  getCouponWallet: [[{cid: 'C1', shopperToken: 'S1'}], 'GET /coupons-exp-svc/v2/users/C1/wallet', couponWithToken],
  clipCoupon: [['7', 'S1', 'K1', 'CLIP'], 'PUT /coupons-exp-svc/v2/coupons/7', couponWithToken, {cid: 'C1', action: 'CLIP', selectionToken: 'K1'}],
  fetchQualifyingProducts: [[{id: '7', offerGroup: 'IBOTTA'}], 'GET /coupons-exp-svc/v2/coupons/7/upcs?&cid=C1&offerGroup=IBOTTA&boostIds=5,6', coupon],
  getQualifyingCoupons: [['5&cid=8', '7', 'S1'], 'GET /coupons-exp-svc/v2/upcs/5%26cid%3D8/coupons?id=7&cid=C1', couponWithToken],

  getOnboardingContentDetails: [[], content('screens%2Fonboarding%2Fonboarding.json')],
  getHomeContentDetails: [[], content('screens%2Fhome%2FhomeV3.json')],
  getMenuContentDetails: [[{menuName: 'top%2Fmenu.json'}], content('fragment%2FmenuBanner%2Ftop%2Fmenu.json')],
  getOccasionContentDetails: [[{occasionName: 'back to school?from=mail'}], content('screens%2Foccasions%2Fback%20to%20school.json')],
  getWelcomeContentDetails: [[], content('screens%2FonboardingConfirmation%2FonboardingConfirmation.json')],
  getLoginBannerContent: [[], content('fragment%2FloginBanner%2FloginBanner.json')],
  getSignUpContentDetails: [[], content('fragment%2FsignupBanner%2FsignupBanner.json')],
  getInstaCartContentDetails: [[], content('fragment%2Finstacart%2Finstacart.json')],
  getWhatsNewContentDetails: [[], content('fragment%2FwhatsNewCarousel%2FwhatsNew.json')],
  getAnnouncementContent: [[], content('fragment%2FannouncementsBanner%2FannouncementsBanner.json')],
  getBoostedCouponIds: [[], content('fragment%2FboostedCoupons%2FboostedCoupons.json')],
  getBrowseContentDetails: [[], 'GET /content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fbrowse%2Fbrowse.json'],

  getAdsAndBooks: [[{storeId: '1750', cid: 'C1', shopperToken: 'S1'}], 'GET /marketing-exp-svc/v2/publications/1750?cid=C1&includeCoupons=true', couponWithToken],
  getFeaturedWeeklyAd: [[{storeId: '1750', adPageSize: 10, adId: 'W1', cid: 'C1'}], 'GET /marketing-exp-svc/v2/publications/1750?size=10&ad=W1&category=Featured&cid=C1&includeCoupons=true', coupon],
  getFeaturedWeeklyAdDetail: [[{storeId: '1750', adId: 'W1'}], 'GET /marketing-exp-svc/v2/publications/1750?ad=W1&includeCoupons=true', coupon],
  getBannerAds: [[{sessionId: 'X1', placement: 'category', bannerSlotIds: [{slotId: 'thin-banner', maxNumberOfAds: 1}], category: 'Toys', searchTerm: 'tea', cid: 'C1'}], 'POST /marketing-exp-svc/v1/platform/ios/ads/category/banners?cid=C1', {...ads, ...identity}, {bannerSlotIds: [{slotId: 'thin-banner', maxNumberOfAds: 1}], category: 'Toys'}],
  postBannerAdsImpression: [[{adId: 'B1', sessionId: 'X1', eventType: 'click', timestamp: '20260102030405'}], 'POST /marketing-exp-svc/v1/ads/B1/interactions', ads, {eventType: 'click', timestamp: '20260102030405'}],
  getSponsoredProduct: [[{sessionId: 'X1', placement: 'search', searchTerm: 'A&W 100% #5', categoryName: 'Toys', storeId: '21750', cid: 'C1'}], 'GET /marketing-exp-svc/v1/platform/ios/ads/search/sponsored-products?searchTerm=A%26W%20100%25%20%235&storeId=21750&cid=C1', {...ads, ciamuuid: 'I1', feature: 'ibotta'}],

  searchStores: [[search], 'POST /store-exp-svc/v2/stores/search', {}, search],
  getStoreDetails: [['21750'], 'GET /store-exp-svc/v2/stores/21750'],
  getEcommStoreList: [[{...search, productId: 'KX1'}], 'POST /store-exp-svc/v2/inventory/KX1/stores', {}, {...search, productId: 'KX1'}],

  createCart: [[cart], 'POST /cart-exp-svc/v1/cart?storeId=21750&zipCode=23320', ecomm, cartBody],
  getCart: [[{ecommToken: 'E1', checkout: false}], 'GET /cart-exp-svc/v2/cart?storeId=null&zipCode=null&checkout=false', ecomm],
  updateCart: [[{...cart, cartId: 'K1'}], 'PUT /cart-exp-svc/v1/cart/K1?checkout=true&storeId=21750&zipCode=23320', ecomm, cartBody],
  removeItemCart: [[{...cart, cartId: 'K1', itemId: 'i1,i2'}], 'DELETE /cart-exp-svc/v2/cart/K1/items/i1,i2?storeId=21750&zipCode=23320', ecomm],

  placeOrder: [[{ecommToken: 'E1', orderId: 'K1', queryParam: {storeId: '21750', zipCode: '23320'}, requestPayload: order}], 'POST /order-exp-svc/v1/orders/K1?storeId=21750&zipCode=23320', ecomm, order],
  getAllOrdersData: [[{ecommToken: 'E1', email: 'ann+kx@example.com', limit: '100'}], 'GET /order-exp-svc/v2/orders?email=ann%2Bkx%40example.com&limit=100', ecomm],
  getOrderDetail: [[{ecommToken: 'E1', orderId: 'O1', email: 'ann+kx@example.com'}], 'GET /order-exp-svc/v1/orders/O1?email=ann%2Bkx%40example.com', ecomm],
  getPayPalPayment: [[{ecommToken: 'E1', orderId: 'K1'}], 'POST /payment-exp-svc/v2/payment/K1', ecomm, {}],

  getAddressTypeAhead: [[{searchText: '1 Main St #5'}], 'GET /address-exp-svc/v1/address?search=1%20Main%20St%20%235'],
  getCompleteAddressById: [[{addressId: 'a|1'}], 'GET /address-exp-svc/v1/address?id=a%7C1'],
  getVerifiedAddress: [[{addressLine1: '1 Main St #5', city: 'Springfield', state: 'VA', zipCode: '23320'}], 'GET /address-exp-svc/v1/address?address=%201%20Main%20St%20%235,%20Springfield%20VA%2023320'],

  postEventToEpsilon: [[event], 'POST /events', {}, event],
}

/**
 * A remote table of paths, stored as JSON inside JSON: `value` parses to an object whose `_value`
 * parses to the table. It gives getBrowseContentDetails its path.
 */
const remotePaths = {
  ENDPOINT_URLS: {
    value: JSON.stringify({
      _value: JSON.stringify({
        GET_BROWSE_PAGE_CONTENT: '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fbrowse%2Fbrowse.json',
      }),
    }),
  },
}

/** The app doesn't wait for its request to the ad network. */
const waitForRequest = async () => {
  // Waits for at most 100 pauses of 10 ms, about a second, and then returns without an error; the
  // caller's count of requests reports the missing one. If a request has already arrived, it
  // returns at once.
  for (let tries = 0; received().length === 0 && tries < 100; tries++) {
    await new Promise(resolve => setTimeout(resolve, 10))
  }
}

describe('the requests', () => {
  let calls: Calls
  // One start serves the whole group, because its tests share the same settings. Only the server's
  // records are cleared between them.
  beforeAll(() => {
    calls = start(remotePaths).calls
  })

  it.each(Object.keys(table) as Name[])('%s', async name => {
    const [parameters, line, headers = {}, body] = table[name] as Row<Name>
    // The name is known only at run time, so the call is widened to accept any parameters. The
    // table's type has already checked each row against its call.
    const result = await (calls[name] as (...all: unknown[]) => Promise<unknown>)(...parameters)
    await waitForRequest()
    // Exactly one, so a call that asks twice fails as well.
    expect(received()).toHaveLength(1)
    const [request] = received()
    expect({line: request.line, headers: ownHeaders(request), body: request.body}).toEqual({
      line,
      headers,
      body,
    })
    // This call goes to another party's server, so it is the one row where the key must be absent.
    const isAdNetwork = name === 'postEventToEpsilon'
    // The store header is 21749 even in rows whose URL names 21750: it doesn't come from the
    // call's parameters. The request id must be a version 4 UUID, whose third group starts with 4
    // and whose fourth starts with 8, 9, a or b.
    expect(request.headers).toMatchObject({
      storeid: '21749',
      requestid: expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/),
      'user-agent': expect.stringMatching(/^KX_Mobile_App_./),
    })
    expect(request.headers['x-api-key']).toBe(isAdNetwork ? undefined : API_KEY)
    // The records don't exist, but the server must know the endpoint and accept the request's format.
    expect([403, 405, 500]).not.toContain(request.status)
    // Status 404 passes the check above, so the result is searched for this message too.
    // JSON.stringify gives undefined for a call without a result, hence the empty text.
    expect(JSON.stringify(result) ?? '').not.toContain('"Not found"')
  })

  // The cases are functions because `calls` is still unset when this list is built; beforeAll
  // fills it later. An id of `.` or `..` matters because URL rules resolve it as a step in the
  // path: `/v2/stores/..` would become `/v2/`, another endpoint. Blank text counts as missing.
  it.each<[string, () => Promise<unknown>]>([
    ['a missing id', () => calls.getUserDetailsApi({ciamId: 'I1'})],
    ['a blank id', () => calls.getProductDetails({productId: ' '})],
    ['an id that leads upwards', () => calls.getStoreDetails('..')],
    ['an occasion in another folder', () => calls.getOccasionContentDetails({occasionName: '../home'})],
    ['a menu in another folder', () => calls.getMenuContentDetails({menuName: 'top%2F..%2F..%2Fhome.json'})],
    ['an id that leads nowhere', () => calls.updateCart({...cart, cartId: '.'})],
    ['a blank search', () => calls.getProducts({keyword: '  '})],
    [
      'one blank in a sponsored search',
      () => calls.getSponsoredProduct({sessionId: 'X1', placement: 'search', searchTerm: ' '}),
    ],
    ['a coupon without its token', () => calls.clipCoupon('7', 'S1', '', 'CLIP')],
    ['no coupon request', () => calls.getCoupons()],
    ['no recommendation parameters', () => calls.getProductRecommendations('KX1')],
    ['no ids', () => calls.getProductListByIds([])],
  ])('send nothing for %s', async (_, call) => {
    // A refused call resolves to undefined and doesn't throw, so its callers must handle a missing
    // answer.
    expect(await call()).toBeUndefined()
    expect(received()).toEqual([])
  })

  // Unlike the refused calls above, these two answer with a list, so that a caller can go through
  // it without a check. A missing `productIds` counts as an empty one.
  it('answer an empty list for no products', async () => {
    expect(await calls.getProductListWithCouponsByIds({productIds: []})).toEqual([])
    expect(await calls.getBrandedBannerProductsList({})).toEqual([])
    expect(received()).toEqual([])
  })
})

describe('a shopper without a customer id', () => {
  // Has no cid, so the paths below must contain I1 where the table's rows have C1.
  const userWithoutCid = {ciamId: 'I1', nonTavloCouponUser: true}

  it('is named by the identity id', async () => {
    const {calls} = start()
    await calls.getUserDetailsApi(userWithoutCid)
    await calls.updatePhoneNumber({...userWithoutCid, phoneNumber: '7575550100'})
    await calls.makeMyStore({...userWithoutCid, storeid: '21750'})
    expect(received().map(({line}) => line)).toEqual([
      'POST /profile-exp-svc/v1/users/I1',
      'PUT /profile-exp-svc/v2/users/I1',
      'PUT /profile-exp-svc/v1/users/I1/stores/21750',
    ])
    // No tokens were passed, so their headers must be left out and not sent empty.
    expect(ownHeaders(received()[1])).toEqual({})
    // The ids serve the URL and are dropped from the body, while the flag is passed on with the
    // phone number.
    expect(received()[1].body).toEqual({phoneNumber: '7575550100', nonTavloCouponUser: true})
  })
})

describe('a guest', () => {
  it('clips nothing, and asks without an identity', async () => {
    // Undefined replaces the profile and the login flag that start() stores by default.
    const {calls} = start({userProfile: undefined, userLoggedIn: undefined})
    // The same arguments send a request in the table above, so it is the missing shopper alone
    // that stops this one.
    expect(await calls.clipCoupon('7', 'S1', 'K1', 'CLIP')).toBeUndefined()
    expect(received()).toEqual([])
    await calls.getBannerAds({
      sessionId: 'X1',
      placement: 'search',
      bannerSlotIds: [],
      searchTerm: 'tea',
      cid: 'guest',
    })
    await calls.getCoupons({associateExclusive: true, ids: ['7']})
    // Neither request may carry ciamuuid or associate-id. The cid `guest` becomes an empty
    // customerid header for the ads, but stays `cid=guest` in the coupon URL below.
    expect(received().map(ownHeaders)).toEqual([
      {sessionid: 'X1', customerid: ''},
      {...media, feature: 'ibotta'},
    ])
    // A search placement sends the search term. The table's row has the placement `category`, and
    // there the category is sent and the term left out.
    expect(received()[0].body).toEqual({bannerSlotIds: [], searchTerm: 'tea'})
    expect(received()[1].line).toBe(
      'GET /coupons-exp-svc/v2/coupons?associateOnly=true&ids=7&cid=guest&boostIds=5,6',
    )
  })
})

describe('brand Zolvane', () => {
  it('has its own paths and asks for no coupons', async () => {
    const {calls} = start({}, 'ZV')
    await calls.getUserData('a@example.com', 'p')
    await calls.deleteAccountApi(profile)
    await calls.getProducts({keyword: 'tea'})
    // Asks for coupons outright, yet the URL expected below has no includeCoupons: the brand
    // overrules the caller.
    await calls.getProductRecommendations('7', {includeCoupons: true})
    await calls.getAdsAndBooks({storeId: '1750'})
    // Login and account deletion use v1 here, where the table's brand has v3 and v2. The order of
    // the lines is certain because each call was awaited.
    expect(received().map(({line}) => line)).toEqual([
      'POST /profile-exp-svc/v1/users/login',
      'DELETE /profile-exp-svc/v1/users/I1',
      'GET /search-exp-svc/v1/search/products?keyword=tea',
      'GET /product-exp-svc/v1/products/7/recommendations?&cid=C1',
      'GET /marketing-exp-svc/v2/publications/1750',
    ])
  })

  it('reads its home document as soon as the remote table names it', async () => {
    const {calls, LocalStorage} = start({}, 'ZV')
    // Without a path for this document the call sends nothing and answers undefined.
    expect(await calls.getHomeContentDetails()).toBeUndefined()
    expect(received()).toEqual([])
    const paths = JSON.stringify({GET_HOME_CONTENT_DETAILS_API: '/remote/home.json'})
    // Saved after the modules were loaded. The next call must find the path without a new start,
    // so paths have to be looked up at the time of the call.
    LocalStorage.saveItem('ENDPOINT_URLS', {value: JSON.stringify({_value: paths})})
    await calls.getHomeContentDetails()
    expect(received()[0].line).toBe('GET /remote/home.json')
  })
})

it('posts no event to an empty ad-network address', async () => {
  const {calls} = start({epsilonUrl: {value: ''}})
  await calls.postEventToEpsilon(event)
  // postEventToEpsilon doesn't wait for its request, so an empty list right after it would prove
  // little. This second, awaited call gives a stray request time to arrive and show up in the
  // list.
  await calls.getStoreDetails('1')
  expect(received().map(({line}) => line)).toEqual(['GET /store-exp-svc/v2/stores/1'])
})

it('tells analytics the store, and times the coupon calls that go out', async () => {
  const {calls, device} = start()
  // The empty product id stops the request, but the store must still be reported.
  await calls.getProductDetails({productId: '', storeId: '21750'})
  await calls.getProductListWithCouponsByIds({productIds: [], storeId: '21750'})
  await calls.getCouponWallet({cid: 'C1'})
  await calls.clipCoupon('7', 'S1', 'K1', 'UNCLIP')
  // Without a selection token nothing is sent, so no trace may be started either.
  await calls.clipCoupon('7', 'S1', '', 'CLIP')
  // The list is compared as a whole: the call with an empty product list must report nothing,
  // although it names a store.
  expect(device.events).toEqual([
    {
      name: 'store_passed_on',
      data: expect.objectContaining({event_parameter1: '21750', event_parameter3: 'getProductDetails'}),
    },
  ])
  // toMatchObject also compares the length of an array, so a third trace would fail the test. Both
  // traces must have been stopped, not just started.
  expect(device.traces).toMatchObject([
    {name: 'getBoostedCouponIds', isStopped: true},
    {name: 'UNCLIP_CouponApiCall', isStopped: true},
  ])
})
