/*
 * Keeps each shopper's cart and answers requests to read, fill and empty it. The handlers get the
 * account from cartOwner, change account.cart.items by assigning a new array, and build the reply
 * from that state, so a change has to be stored before the reply is made. The cart holds product
 * ids and quantities; names, prices, tax and stock are looked up anew for each reply.
 */
import {type Account, cartOwner} from '../accounts'
import type {ProductData} from '../data/types'
import {type Answer, type Handler, noContent, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {findProduct} from './products'
import {findStore, offersPickup, stockAt} from './stores'

const MOST_PIECES = 6
const TAX_RATE = 0.06

export const round = (amount: number) => Math.round(amount * 100) / 100
/**
 * removeItems spells out the same prefix, so both must change together or no line can be removed.
 */
const itemId = ({id}: ProductData) => `line-${id}`

/**
 * The sale price wins even at 0, because ?? passes over null and undefined but not 0.
 */
export const unitPrice = ({price}: ProductData) => price?.salePrice ?? price?.listPrice ?? 0

type Line = {product: ProductData; quantity: number}

/**
 * Cart items whose product id has no entry in state.products are left out, so the result can be
 * shorter than the cart.
 */
export const linesOf = (state: State, account: Account): Line[] =>
  account.cart.items.flatMap(({productId, quantity}) => {
    const product = state.products.get(productId)
    return product ? [{product, quantity}] : []
  })

export const totalsOf = (lines: Line[]) => {
  // Two pieces at 7.50 and one at 5.00 give 20.00, tax 1.20 and a total of 21.20. Tax is taken on
  // the rounded subtotal, so it can differ by a cent from the sum of the taxes per item.
  const subTotal = round(lines.reduce((sum, {product, quantity}) => sum + unitPrice(product) * quantity, 0))
  const totalTax = round(subTotal * TAX_RATE)
  return {subTotal, totalTax, total: round(subTotal + totalTax), currency: 'USD'}
}

const cartRecord = (
  state: State,
  account: Account,
  storeId: string,
  warnings: Record<string, string> = {},
) => {
  const store = findStore(state, storeId)
  const lines = linesOf(state, account)
  // A product without a pickup flag counts as fit for pickup. If the store is not found, store is
  // undefined and adds no warning of its own.
  const cannotBePickedUp =
    lines.some(({product}) => product.pickup === false) || (store && !offersPickup(store))
  return {
    cartId: account.cart.cartId,
    numberOfItems: lines.reduce((sum, {quantity}) => sum + quantity, 0),
    ...(cannotBePickedUp && {
      nonBopisProductsWarning: 'Some items in your cart are not available for pickup at this store.',
    }),
    items: lines.map(({product, quantity}) => ({
      itemId: itemId(product),
      productId: product.id,
      commerceItemId: `commerce-${product.id}`,
      displayName: product.name,
      quantity,
      deliveryOption: 'bopis',
      image: {url: product.images[0]?.url ?? ''},
      price: {
        amount: round(unitPrice(product) * quantity),
        listPrice: product.price?.listPrice ?? 0,
        ...(product.price?.salePrice !== undefined && {salePrice: product.price.salePrice}),
        tax: round(unitPrice(product) * quantity * TAX_RATE),
        currency: 'USD',
      },
      inventory: {bopisStockStatus: stockAt(product, store?.storeId)},
      ...(warnings[product.id] && {warning: warnings[product.id]}),
    })),
    totalPriceInfo: totalsOf(lines),
  }
}

const answerWithCart = (state: State, account: Account, storeId: string): Answer =>
  account.cart.items.length === 0 ? noContent : ok({cart: cartRecord(state, account, storeId)})

const getCart: Handler = (call, state) =>
  answerWithCart(state, cartOwner(call, state.accounts), call.query.get('storeId') ?? '')

/** Without a cart id the product is added to the shopper's current cart. */
const putProduct: Handler = (call, state) => {
  const {params, query, body} = call
  const account = cartOwner(call, state.accounts)
  // POST has no cart id in its path and skips this check; PUT must name the shopper's current
  // cart.
  if (params.cartId && params.cartId !== account.cart.cartId)
    throw new Refusal(404, 'We could not find this cart')
  const store = findStore(state, query.get('storeId') ?? '')
  if (!store) throw new Refusal(400, 'Please choose a store for pickup')
  const items = body.cart?.items
  if (!Array.isArray(items) || items.length !== 1 || !items[0])
    throw new Refusal(400, 'A cart changes by one item at a time')
  const [{productId, quantity, deliveryOption}] = items
  // isInteger also turns away numbers sent as text, such as '2', so the addition below stays
  // numeric.
  if (!Number.isInteger(quantity) || quantity < 1 || quantity > MOST_PIECES) {
    throw new Refusal(400, `Choose 1 to ${MOST_PIECES} pieces`)
  }
  if (deliveryOption !== 'bopis') throw new Refusal(400, 'Unknown delivery option')
  const product = findProduct(state, String(productId))

  const line = account.cart.items.find(item => item.productId === product.id)
  const isSetting = query.get('checkout') === 'true'
  // With 4 in the cart, adding 3 gives 7: 6 are stored and the warning appears. With checkout=true
  // the 3 replaces the 4.
  const wanted = isSetting ? quantity : (line?.quantity ?? 0) + quantity
  const newLine = {productId: product.id, quantity: Math.min(wanted, MOST_PIECES)}
  account.cart.items = line
    ? account.cart.items.map(item => (item === line ? newLine : item))
    : [...account.cart.items, newLine]

  const warnings =
    wanted > MOST_PIECES ? {[product.id]: `You can order up to ${MOST_PIECES} of this item.`} : {}
  const cart = cartRecord(state, account, store.storeId, warnings)
  // The new quantity is already stored here, so the 409 also carries a cart that holds the item.
  if (stockAt(product, store.storeId) !== 'OUT_OF_STOCK') return ok({cart})
  return {status: 409, body: {errors: [{message: 'This item is out of stock at your store.'}], cart}}
}

const removeItems: Handler = (call, state) => {
  const {params, query} = call
  const account = cartOwner(call, state.accounts)
  if (params.cartId !== account.cart.cartId) throw new Refusal(404, 'We could not find this cart')
  const ids = params.itemIds.split(',')
  const isGoing = (productId: string) => ids.includes(`line-${productId}`)
  // One match is enough; ids that fit no line are ignored. Removing the last item makes the reply
  // noContent.
  if (!account.cart.items.some(item => isGoing(item.productId)))
    throw new Refusal(404, 'This item is not in your cart')
  account.cart.items = account.cart.items.filter(item => !isGoing(item.productId))
  return answerWithCart(state, account, query.get('storeId') ?? '')
}

export const cartRoutes: Route[] = [
  ['GET', '/cart-exp-svc/v1|v2/cart', getCart],
  ['POST', '/cart-exp-svc/v1/cart', putProduct],
  ['PUT', '/cart-exp-svc/v1/cart/:cartId', putProduct],
  ['DELETE', '/cart-exp-svc/v1|v2/cart/:cartId/items/:itemIds', removeItems],
]
