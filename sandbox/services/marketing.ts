/*
 * Answers requests for the weekly ad, for banners and for sponsored products, and accepts reports
 * about ads. Each answer is put together from the state on request: publications and banner ads
 * supply the frame, while the catalogue and the coupons fill in the details. Nothing here changes
 * the state. Apart from the weekly ad, the endpoints need a session id, which checkVisit demands
 * first.
 */
import {shopperOf} from '../accounts'
import type {AdProductData, BannerAdData, ProductData, PublicationData} from '../data/types'
import {type Call, type Handler, ok, Refusal, type Route} from '../router'
import {categoryNames} from './categories'
import {couponsByIds} from './coupons'
import {createProductRecords, type ProductRecord, publicationsOf} from './productRecord'
import {productsNamed} from './products'
import {findStore} from './stores'
import {findByWords} from './words'

const MOST_SPONSORED = 3
/** The maximum number of banners in a carousel. */
const MOST_SLIDES = 5

/** A product in the weekly ad. Fields that the ad lacks are taken from the catalogue. */
const adProduct = (
  ad: AdProductData,
  product: ProductRecord | undefined,
  categories: string[],
  coupons: object[],
) => ({
  id: ad.id,
  productId: ad.productId,
  name: ad.name ?? product?.name ?? '',
  description: ad.description ?? product?.description ?? '',
  brand: ad.brand ?? product?.brand ?? '',
  categories: ad.categories ?? categories,
  badges: ad.badges ?? product?.badges.filter(badge => badge !== 'TAVLO COUPON' || coupons.length > 0) ?? [],
  largeImageUrl: ad.largeImageUrl ?? product?.images[0]?.url ?? '',
  imageUrl: ad.imageUrl ?? ad.largeImageUrl ?? product?.images[0]?.url ?? '',
  coupons,
  prePriceText: ad.prePriceText,
  priceText: ad.priceText,
  postPriceText: ad.postPriceText,
  appCTAUrl: ad.appCTAUrl,
  left: ad.left,
  top: ad.top,
  width: ad.width,
  height: ad.height,
})

const getPublications: Handler = (call, state) => {
  const {params, query} = call
  const store = findStore(state, params.storeNumber)
  if (!store) throw new Refusal(403, 'Store Not Found')
  const account = shopperOf(call, state.accounts, query.get('cid'))
  const withCoupons = query.get('includeCoupons') === 'true'
  const toRecord = createProductRecords(state, {account, storeId: store.storeId, withCoupons})
  const names = categoryNames(state)
  // A deal without a product id, or with one that the catalogue lacks, has no record. It is then
  // shown with the ad's own fields alone, and gaps become empty texts or lists.
  const toAdProduct = (ad: AdProductData) => {
    const product = ad.productId ? state.products.get(ad.productId) : undefined
    const record = product && toRecord(product)
    const own = withCoupons ? couponsByIds(state, account, ad.couponIds ?? []) : []
    // Coupon ids in the ad replace the product's coupons, even when the list is empty: couponIds
    // [] means no coupons, while a missing field means those of the product.
    const coupons = ad.couponIds ? own : (record?.productCoupons.flatMap(group => group.coupons) ?? [])
    const categories = product?.categories.flatMap(id => names.get(id) ?? []) ?? []
    return adProduct(ad, record, categories, coupons)
  }

  const wantedId = query.get('ad')
  const wantedCategory = query.get('category')
  // A size that is missing, 0 or not a number means no limit.
  let left = Number(query.get('size')) || Infinity
  // Hands out products until the size is used up. The counter is shared by all pages, categories
  // and publications of one request, so they must be visited in the order of the answer. With size
  // 3 and pages of two deals, the pages get 2, 1 and then 0 products; the empty pages stay in the
  // answer.
  const take = (products: AdProductData[]) => {
    const taken = products.slice(0, left)
    left -= taken.length
    return taken.map(toAdProduct)
  }
  const toAnswer = (publication: PublicationData) => ({
    id: publication.id,
    name: publication.name,
    validFrom: publication.validFrom,
    validTo: publication.validTo,
    storefrontImages: {carouselOrganic: publication.carouselPicture},
    pdfUrl: publication.pdfUrl,
    categories: publication.categories
      .filter(({name}) => !wantedCategory || name === wantedCategory)
      .map(({name, pages}) => ({name, pages: pages.map(page => ({...page, products: take(page.products)}))})),
  })
  // The filter runs before any product is taken, so a publication that was not asked for uses up
  // none of the size.
  const publications = publicationsOf(state, store.storeNumber).filter(({id}) => !wantedId || id === wantedId)
  return ok({publicationList: publications.map(toAnswer)})
}

const checkVisit = ({headers, params}: Call) => {
  if (!headers.sessionid) throw new Refusal(400, 'The header sessionId is missing')
  // The path for reports has no platform, so the check applies only where there is one.
  if (params.platform && !['ios', 'android'].includes(params.platform))
    throw new Refusal(404, 'Unknown platform')
}

const getBanners: Handler = (call, state) => {
  checkVisit(call)
  const {params, query, body} = call
  if (!Array.isArray(body.bannerSlotIds) || !body.bannerSlotIds.every(slot => slot?.slotId))
    throw new Refusal(400, 'The list bannerSlotIds is missing')
  const account = shopperOf(call, state.accounts, query.get('cid'))
  // An ad must be meant for this placement. One without onlyIn fits every category, the others
  // only those they name.
  const here = state.bannerAds
    .all()
    .filter(({placements}) => placements.includes(params.placement))
    .filter(({onlyIn}) => !onlyIn || onlyIn.includes(body.category))

  const toAnswer = (ad: BannerAdData, index: number) => {
    // The fields that decide where an ad is shown are taken out here, so that the rest can go into
    // the answer as it is. Ids of coupons and products are replaced by records below.
    const {placements, slotIds, onlyIn, couponIds = [], productIds = [], brandPageUrl, ...fields} = ad
    return {
      ...fields,
      position: index + 1,
      coupons: couponsByIds(state, account, couponIds),
      productAds: productIds.map(productCode => ({id: `${ad.id}-${productCode}`, productCode})),
    }
  }
  // Chooses the ads for one slot. Ads for the requested brand page come first, then those left
  // over from a carousel, then all that fit. With seven fitting ads a single banner shows the
  // sixth; with five or fewer nothing is left over and it shows the first.
  const fill = ({slotId, maxNumberOfAds}: {slotId: string; maxNumberOfAds: number}) => {
    const fitting = here.filter(({slotIds}) => slotIds.includes(slotId))
    // The first condition is needed because the ad and the request may both lack a brand page. Two
    // missing values are equal, and every such ad would count as the brand's own.
    const own = fitting.filter(({brandPageUrl}) => brandPageUrl && brandPageUrl === body.brandPageUrl)
    // A single banner below a carousel shows an ad that didn't fit into the carousel.
    const left = maxNumberOfAds === 1 ? fitting.slice(MOST_SLIDES) : []
    const chosen = [own, left, fitting].find(ads => ads.length > 0) ?? []
    return {slotId, banners: chosen.slice(0, maxNumberOfAds).map(toAnswer)}
  }
  return ok({ads: body.bannerSlotIds.map(fill)})
}

/**
 * Checks the report and answers with an empty object. The report isn't stored, and the ad's id
 * isn't looked up.
 */
const takeInteraction: Handler = call => {
  checkVisit(call)
  const {eventType, timestamp} = call.body
  if (!['impression', 'click'].includes(eventType)) throw new Refusal(400, 'Unknown event type')
  if (!/^\d{14}$/.test(timestamp)) throw new Refusal(400, 'The timestamp has 14 digits')
  return ok({})
}

const getSponsoredProducts: Handler = (call, state) => {
  checkVisit(call)
  const {query} = call
  const categoryName = query.get('categoryName')
  const named = categoryName ? productsNamed(state, categoryName) : state.products.all()
  // Holds a weight for each product that fits the search. Products are looked up as objects, so
  // both searches must return the very same objects from the state.
  const weights = findByWords(state, query.get('searchTerm') ?? '')
  // In a category the least popular products are sponsored, because the popular ones lead the list anyway.
  const lean = categoryName ? -1 : 1
  // A product with weight 10 and popularity 4 gets 14 in a plain search, but 6 within a category.
  const weightOf = (product: ProductData) => (weights.get(product) ?? 0) + lean * (product.popularity ?? 0)
  // Filtering also makes a new array, which can be sorted below without disturbing the catalogue's
  // order.
  const fitting = named.filter(product => weights.has(product) && !/^OUT/.test(product.stockStatus))
  // A single match would be shown twice in a row.
  if (fitting.length === 1) return ok({sponsoredProducts: []})
  const toRecord = createProductRecords(state, {
    account: shopperOf(call, state.accounts, query.get('cid')),
    storeId: query.get('storeId') ?? '',
    withCoupons: true,
  })
  const sponsored = fitting
    .sort((one, other) => weightOf(other) - weightOf(one))
    .slice(0, MOST_SPONSORED)
    .map(product => ({...toRecord(product), adId: `sponsored-${product.id}`}))
  return ok({sponsoredProducts: sponsored})
}

export const marketingRoutes: Route[] = [
  ['GET', '/marketing-exp-svc/v1|v2/publications/:storeNumber', getPublications],
  ['POST', '/marketing-exp-svc/v1/platform/:platform/ads/:placement/banners', getBanners],
  ['GET', '/marketing-exp-svc/v1/platform/:platform/ads/:placement/sponsored-products', getSponsoredProducts],
  ['POST', '/marketing-exp-svc/v1/ads/:adId/interactions', takeInteraction],
]
