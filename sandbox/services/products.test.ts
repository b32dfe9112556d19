/*
 * Tests the product routes: details, lists by id, shopper tokens, recommendations and reviews.
 * Before each test two soaps, KX81 and KX82, go into the state; they differ in stock, pickup and
 * price, and the review tests add ten reviews of KX81. The tests also lean on the sandbox's own
 * data, such as product KX10109, the stores 21749 and 21861 and a default user, so a change there
 * can break them.
 */
import {sandbox} from '@/test/sandbox'
import {get, post, put} from '../testClient'

/**
 * The fields in `more` come last and so replace the defaults, as the null price of KX82 does. The
 * upc is a 1 and the digits of the id: KX81 gets 181.
 */
const record = (id: string, more = {}) => ({
  id,
  name: `Soap ${id}`,
  description: '',
  brand: 'Suds',
  upc: `1${id.slice(2)}`,
  categories: [],
  price: {listPrice: 4, salePrice: 3},
  stockStatus: 'IN_STOCK',
  images: [],
  ...more,
})

beforeEach(() => {
  sandbox.state('products', {
    KX81: record('KX81', {stock: {21749: 'LIMITED_STOCK'}}),
    KX82: record('KX82', {pickup: false, price: null}),
  })
})

describe('product details', () => {
  it('tell price and stock at the store', async () => {
    const {body} = await get('/product-exp-svc/v1/products/KX81?cid=guest&storeId=21749&includeCoupons=true')
    expect(body.price).toMatchObject({displayPrice: 3, strikePrice: 4, currency: 'USD'})
    // The stock comes from the product's entry for store 21749, not from its general IN_STOCK.
    // Pickup counts as possible because KX81 doesn't set it to false.
    expect(body.inventory).toMatchObject({
      storeId: '21749',
      isStoreBopis: true,
      items: [{isProductBopis: true, deliveryOptions: {storePickup: {bopisStockStatus: 'LIMITED_STOCK'}}}],
    })
    // For a guest the field is left out, not sent as an empty list.
    expect(body.favorites).toBeUndefined()
  })

  it('are refused for an unknown product', async () => {
    expect((await get('/product-exp-svc/v1/products/KX0')).status).toBe(404)
  })
})

it('lists products in the order of their ids, with the shopper’s lists', async () => {
  const {cid} = sandbox.user()
  const asked = await post('/product-exp-svc/v1/products', {
    productIds: ['KX82', 'KX0', 'KX81'],
    cid,
    storeId: '',
  })
  const ids = ({products}: {products: {id: string}[]}) => products.map(({id}) => id)
  // The answer keeps the order of the request and drops the unknown KX0 without an error, unlike
  // the details, which answer 404.
  expect(ids(asked.body)).toEqual(['KX82', 'KX81'])
  expect(asked.body.products[0].price).toBeUndefined()
  // A shopper with neither soap on a list gets an empty array, but still the id of the default
  // list.
  expect(asked.body.products[0]).toMatchObject({favorites: [], primaryFavoriteId: expect.any(String)})
  expect(ids((await get('/product-exp-svc/v1/products?ids=KX81,KX82')).body)).toEqual(['KX81', 'KX82'])
})

it('tells the deals of the store in the header', async () => {
  const dealsAt = async (storeId: string) =>
    (await get('/product-exp-svc/v1/products?ids=KX10109', {storeId})).body.products[0].weeklyDeals.length
  // The store is named only in the header here. The product must be in a current ad for the first
  // store and in none for the second.
  expect([await dealsAt('21749'), await dealsAt('21861')]).toEqual([1, 0])
})

it('refuses a wrong shopper token and takes none', async () => {
  const {cid, shopperToken = ''} = sandbox.user()
  const ask = async (headers: Record<string, string>) =>
    (await post('/product-exp-svc/v1/products', {productIds: ['KX81'], cid}, headers)).status
  expect(await ask({'X-Auth-Token': 'other'})).toBe(401)
  expect(await ask({'X-Auth-Token': shopperToken})).toBe(200)
  // A request without a token is served; only a token that doesn't fit is refused.
  expect(await ask({})).toBe(200)
})

it('recommends other products', async () => {
  const {body} = await get(
    '/product-exp-svc/v1/products/KX81/recommendations?includeCoupons=true&cid=guest&size=3',
  )
  // KX82 is the only other soap, so the remaining products must come from the sandbox's own data.
  expect(body.products).toHaveLength(3)
  expect(body.products.map(({id}: {id: string}) => id)).not.toContain('KX81')
  expect(body.recommendationToken).toBeTruthy()
})

describe('reviews', () => {
  const reviews = '/product-exp-svc/v1/products/KX81/reviews'
  beforeEach(() => {
    // The numbers 1 to 10 give the ratings 2, 3, 4, 5, 1 and the same again, so each rating occurs
    // twice and the average is 30 / 10 = 3. The dates rise with the number, which makes T10 the
    // newest, and only review 7 mentions lemon.
    const review = (number: number) => ({
      productId: 'KX81',
      rating: (number % 5) + 1,
      title: `Title ${number}`,
      userNickname: 'shopper',
      submissionTime: new Date(Date.UTC(2026, 0, number)).toISOString(),
      reviewText: number === 7 ? 'Smells of lemon' : 'Fine',
      recommended: true,
      sourceClient: 'kovex',
      helpful: number,
      notHelpful: 0,
    })
    const numbers = Array.from({length: 10}, (_, index) => index + 1)
    sandbox.state('reviews', Object.fromEntries(numbers.map(number => [`T${number}`, review(number)])))
  })

  it('come in pages, sorted and filtered', async () => {
    const first = (await get(`${reviews}?sort=MOST_RECENT&offset=0&size=8`)).body
    expect(first.reviews).toHaveLength(8)
    expect(first.reviews[0].id).toBe('T10')
    expect(first).toMatchObject({
      totalResults: 10,
      reviewStatistics: {totalReviewCount: 10, averageOverallRating: 3},
    })
    // The second page holds what is left: 10 - 8 = 2.
    expect((await get(`${reviews}?offset=8&size=8`)).body.reviews).toHaveLength(2)
    // The keyword is in capitals and the text isn't, so the search must ignore case. The total
    // counts the matches, not all the reviews.
    expect((await get(`${reviews}?offset=0&size=8&keyword=LEMON`)).body.totalResults).toBe(1)
    // These are T4 and T9.
    expect((await get(`${reviews}?offset=0&size=8&rating=5`)).body.totalResults).toBe(2)
  })

  it('take votes', async () => {
    expect((await put(`${reviews}/T3/HELPFULNESS/POSITIVE`)).status).toBe(204)
    expect((await put(`${reviews}/T3/HELPFULNESS/MAYBE`)).status).toBe(400)
    expect((await put(`${reviews}/T99/REPORT/INAPPROPRIATE`)).status).toBe(404)
    const {body} = await get(`${reviews}?sort=LOWEST_TO_HIGHEST_RATING&size=10`)
    const voted = body.reviews.find(({id}: {id: string}) => id === 'T3')
    // T3 starts with 3 helpful votes, and the accepted one makes 4. The refused MAYBE must not
    // count.
    expect(voted.feedback.totalPositiveFeedbackCount).toBe(4)
  })
})
