/*
 * Answers the requests for product details, for lists of products by id and for recommendations,
 * and finds the products that belong to a list's title. The handlers pick products from the state,
 * let shopperOf find the shopper, and pass shopper and store to createProductRecords, whose
 * function shapes each product. The GET and POST lists share productsByIds; they differ in where
 * ids, shopper and store come from, and only the POST asks for coupons.
 */
import {shopperOf} from '../accounts'
import type {ProductData} from '../data/types'
import {type Call, type Handler, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {findCategory, idsBelow} from './categories'
import {createProductRecords, storeIdOf} from './productRecord'
import {findStore, offersPickup, stockAt} from './stores'

/**
 * Counts the ids as sent, with unknown and repeated ones. Exactly 100 still pass.
 */
const MOST_IDS = 100

/** The department that a product belongs to. */
const departmentOf = (state: State, product: ProductData) => {
  // The departments are the children of the first category, which serves as the root. Without
  // categories there are none, and the product has no department.
  const departments = state.categories.all()[0]?.childCategories ?? []
  return departments.find(department => idsBelow(department).some(id => product.categories.includes(id)))
}

/**
 * Throws for an unknown id, so callers needn't test the result. The lists don't use it, because
 * they leave unknown products out.
 */
export const findProduct = (state: State, id: string) => {
  const product = state.products.get(id)
  if (!product) throw new Refusal(404, 'We could not find this product')
  return product
}

const productDetails: Handler = (call, state) => {
  const {params, query} = call
  const product = findProduct(state, params.id)
  // Only the query names the store here, not the header. An unknown store ends up as an empty
  // storeId in the answer instead of the id that was sent.
  const store = findStore(state, query.get('storeId') ?? '')
  const storeId = store?.storeId ?? ''
  const toRecord = createProductRecords(state, {
    account: shopperOf(call, state.accounts, query.get('cid')),
    storeId,
    withCoupons: query.get('includeCoupons') === 'true',
  })
  // The fields after the spread add to the common record. A product without a pickup field counts
  // as available for pickup; only an explicit false rules it out.
  return ok({
    ...toRecord(product),
    longDescription: product.longDescription ?? product.description,
    parentL1Category: departmentOf(state, product)?.name ?? '',
    specifications: product.specifications ?? [],
    inventory: {
      storeId,
      isStoreBopis: offersPickup(store),
      items: [
        {
          isProductBopis: product.pickup !== false,
          deliveryOptions: {storePickup: {bopisStockStatus: stockAt(product, store?.storeId)}},
        },
      ],
    },
  })
}

const productsByIds = (
  call: Call,
  state: State,
  ids: string[],
  cid: unknown,
  storeId: string,
  withCoupons: boolean,
) => {
  if (ids.length > MOST_IDS) throw new Refusal(400, `At most ${MOST_IDS} products at once`)
  const account = shopperOf(call, state.accounts, cid)
  // Unknown ids vanish, while order and repeats stay as sent. Trimming lets "KX81, KX82" work with
  // its space.
  const products = ids.flatMap(id => state.products.get(id.trim()) ?? [])
  return ok({products: products.map(createProductRecords(state, {account, storeId, withCoupons}))})
}

/**
 * Without ids the split gives one empty id, which normally finds nothing, so the answer is an
 * empty list and not an error.
 */
const getProducts: Handler = (call, state) =>
  productsByIds(call, state, (call.query.get('ids') ?? '').split(','), undefined, storeIdOf(call), false)

const postProducts: Handler = (call, state) => {
  const {productIds, cid, storeId} = call.body
  // The ids may be numbers, since they are turned into text below, but a single id outside an
  // array is refused.
  if (!Array.isArray(productIds)) throw new Refusal(400, 'The list productIds is missing')
  return productsByIds(call, state, productIds.map(String), cid, String(storeId ?? ''), true)
}

const recommendations: Handler = (call, state) => {
  const {params, query} = call
  const product = findProduct(state, params.id)
  const department = departmentOf(state, product)
  const near = new Set(department ? idsBelow(department) : [])
  // A shared category outweighs a shared department, and popularity decides within each group.
  // With a popularity of 50, a product sharing a category within the department gets 3050, one
  // sharing only the department 1050. The groups stay apart as long as popularity is below 1000.
  const weight = (other: ProductData) =>
    (other.categories.some(id => product.categories.includes(id)) ? 2000 : 0) +
    (other.categories.some(id => near.has(id)) ? 1000 : 0) +
    (other.popularity ?? 0)
  // The filter makes a new array, so sorting it leaves the state's order alone. A size that is
  // missing, 0 or not a number means 10.
  const products = state.products
    .all()
    .filter(other => other !== product && other.stockStatus !== 'OUT_OF_STOCK')
    .sort((one, other) => weight(other) - weight(one))
    .slice(0, Number(query.get('size')) || 10)
  const toRecord = createProductRecords(state, {
    account: shopperOf(call, state.accounts, query.get('cid')),
    storeId: storeIdOf(call),
    withCoupons: query.get('includeCoupons') === 'true',
  })
  return ok({products: products.map(toRecord), recommendationToken: `recommendations-${params.id}`})
}

/** Requests for sponsored products contain only the list's title: a category's name, or "All (name) Products". */
export const productsNamed = (state: State, title: string) => {
  // Makes "Fruit & Nuts" and "fruit and nuts" equal, so a title may use either spelling.
  const plain = (text: string) => text.replace(/&/g, 'and').toLowerCase()
  const wanted = plain(title)
  const category = findCategory(state, ({name}) =>
    [plain(name), `all ${plain(name)} products`].includes(wanted),
  )
  // The category's whole subtree counts, so products filed further down are found too. An unknown
  // title gives an empty set and thus no products.
  const ids = new Set(category ? idsBelow(category) : [])
  return state.products.all().filter(product => product.categories.some(id => ids.has(id)))
}

export const productRoutes: Route[] = [
  ['GET', '/product-exp-svc/v1/products', getProducts],
  ['POST', '/product-exp-svc/v1/products', postProducts],
  ['GET', '/product-exp-svc/v1/products/:id', productDetails],
  ['GET', '/product-exp-svc/v1/products/:id/recommendations', recommendations],
]
