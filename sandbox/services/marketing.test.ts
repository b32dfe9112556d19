/*
 * Tests the marketing endpoints with requests sent through get and post: the weekly ad, banners,
 * sponsored products and reports of ads. Before each test one product and two publications are put
 * into the sandbox's state, and the banner test adds its own coupon and ads. The expected values
 * depend on this data, so a change to a deal or a slot here usually changes an expectation further
 * down.
 */
import {sandbox} from '@/test/sandbox'
import {get, post} from '../testClient'

const area = {left: 0, top: 0, width: 10, height: 10}
/**
 * Both deals are for the same product, but only the second has a name of its own. This shows when
 * the catalogue's name is used and when the ad's. The wide dates keep the publication valid on
 * whatever day the tests run.
 */
const publication = (name: string, more = {}) => {
  const deal = {...area, productId: 'KX61', prePriceText: '2 for', priceText: '5.00', postPriceText: ''}
  const products = [
    {...deal, id: '1'},
    {...deal, id: '2', name: 'Own name'},
  ]
  const pages = [{...area, pageNo: 1, image2000hUrl: '', products}]
  return {
    name,
    validFrom: '2020-01-01T00:00:00',
    validTo: '2999-01-01T00:00:00',
    carouselPicture: 'c',
    pdfUrl: 'p',
    storeNumbers: ['1749'],
    categories: [
      {name: 'Food', pages},
      {name: 'Featured', pages},
    ],
    ...more,
  }
}

beforeEach(() => {
  sandbox.state('products', {
    KX61: {
      name: 'Zesty Soup',
      stockStatus: 'IN_STOCK',
      images: [],
      categories: [],
      upc: '61',
      brand: 'B',
      popularity: 9,
    },
  })
  sandbox.state('publications', {w1: publication('This week'), w2: publication('Next week')})
})

describe('the weekly ad', () => {
  const ads = async (query: string, store = '1749') =>
    get(`/marketing-exp-svc/v2/publications/${store}?${query}`)

  it('lists the publications of one store', async () => {
    const {body} = await ads('cid=guest&includeCoupons=true')
    expect(body.publicationList.map(({name}: {name: string}) => name)).toEqual(['This week', 'Next week'])
    expect(body.publicationList[0].storefrontImages.carouselOrganic).toBe('c')
    const products = body.publicationList[0].categories[0].pages[0].products
    // The first name comes from the catalogue, because that deal has none, and the second from the
    // deal itself.
    expect(products.map(({name}: {name: string}) => name)).toEqual(['Zesty Soup', 'Own name'])
    // No store has the number 0, and an unknown store is answered with 403 instead of 404.
    expect((await ads('cid=guest', '0')).status).toBe(403)
  })

  it('gives the first products of one category', async () => {
    // The category holds two deals, so the single product in the answer shows that size cuts the
    // list. Food comes first in the publication but must not use up the size, as it was not asked
    // for.
    const {body} = await ads('size=1&ad=w2&category=Featured')
    const [{name, categories}] = body.publicationList
    expect([name, categories.length, categories[0].pages[0].products.length]).toEqual(['Next week', 1, 1])
  })

  it('has coupons, which hide the price, on two or three deals of a page', async () => {
    // Store 1750 is not among the storeNumbers of the publications set up above.
    const {publicationList} = (await ads('cid=guest&includeCoupons=true', '1750')).body
    type Page = {products: {coupons: object[]}[]}
    const pages: Page[] = publicationList.flatMap((ad: {categories: {pages: Page[]}[]}) =>
      ad.categories.flatMap(category => category.pages),
    )
    const counts = pages.map(({products}) => products.filter(({coupons}) => coupons.length > 0).length)
    // Comparing sets demands that both counts occur and that no page has any other number of deals
    // with coupons.
    expect(new Set(counts)).toEqual(new Set([2, 3]))
  })

  it('shows its deals on the products', async () => {
    const {body} = await get('/product-exp-svc/v1/products/KX61?storeId=21749')
    // The product stands in four places in each of the two publications, always with the same
    // price texts, yet one deal is expected. Equal deals must be merged.
    expect(body.weeklyDeals).toEqual([{prePriceText: '2 for', priceText: '5.00', postPriceText: ''}])
  })
})

/**
 * Sent as headers. The endpoints for banners, sponsored products and reports refuse a request
 * without a session id.
 */
const visit = {sessionId: 's', customerId: ''}

it('fills each banner slot in the order asked for', async () => {
  const ad = (more: object) => ({
    name: 'A',
    placements: ['test'],
    category: 'Promo',
    inHouseAd: 'no',
    ...more,
  })
  sandbox.state('coupons', {
    981: {expirationDate: '2999-01-01T00:00:00Z', categories: [], offerValue: 1, upcs: []},
  })
  sandbox.state('bannerAds', {
    one: ad({slotIds: ['thin-banner', 'medium-banner'], couponIds: ['981']}),
    two: ad({slotIds: ['medium-banner'], productIds: ['KX61']}),
  })
  const bannerSlotIds = [
    {slotId: 'medium-banner', maxNumberOfAds: 5},
    {slotId: 'thin-banner', maxNumberOfAds: 1},
    {slotId: 'brand-page', maxNumberOfAds: 1},
  ]
  const address = '/marketing-exp-svc/v1/platform/ios/ads/test/banners?cid=guest'
  const {body} = await post(address, {bannerSlotIds}, visit)
  const shape = body.ads.map(({slotId, banners}: {slotId: string; banners: {id: string}[]}) => [
    slotId,
    banners.map(({id}) => id),
  ])
  // The slots keep the order of the request, although ad one names them the other way round. A
  // slot that no ad fits stays in the answer with an empty list.
  expect(shape).toEqual([
    ['medium-banner', ['one', 'two']],
    ['thin-banner', ['one']],
    ['brand-page', []],
  ])
  expect(body.ads[0].banners[0].coupons[0].id).toBe('981')
  expect(body.ads[0].banners[1].productAds[0].productCode).toBe('KX61')
  // The same request without the visit's headers is refused.
  expect((await post(address, {bannerSlotIds})).status).toBe(400)
})

it('sponsors products that fit the search, but not its only hit', async () => {
  const sponsoredFor = async (term: string) => {
    const address = `/marketing-exp-svc/v1/platform/android/ads/search/sponsored-products?searchTerm=${term}&storeId=&cid=`
    return (await get(address, visit)).body.sponsoredProducts
  }
  const paper = {name: expect.stringMatching(/paper/i), adId: expect.any(String)}
  // Matching against an array also checks its length, so exactly three products are expected, the
  // most that are sponsored. The product set up above is no paper, so these come from elsewhere in
  // the catalogue.
  expect(await sponsoredFor('paper')).toMatchObject([paper, paper, paper])
  // Only the soup fits this word, and a single hit is not sponsored.
  expect(await sponsoredFor('zesty')).toEqual([])
})

it('takes reports of ads', async () => {
  const report = (timestamp: string) =>
    post('/marketing-exp-svc/v1/ads/one/interactions', {eventType: 'click', timestamp}, visit)
  expect((await report('20260102030405')).status).toBe(200)
  // A timestamp needs 14 digits, as in the report before.
  expect((await report('yesterday')).status).toBe(400)
})
