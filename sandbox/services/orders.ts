/*
 * Places orders from the cart and shows a shopper's orders. placeOrder checks the request against
 * the stored cart, takes the payment, saves the order with the time of placing and then empties
 * the cart. Reading goes through ownOrders and orderRecord, which work out status, prices and
 * totals at that moment. An order stores only product ids and quantities, so a changed price in
 * the catalogue also changes how old orders look.
 */
import {randomUUID} from 'node:crypto'
import type {OrderStatus} from '@/types/order'
import {type Account, cartOwner} from '../accounts'
import {kovexOrderId} from '../chains'
import {longDate, shortDate} from '../data/clock'
import type {OrderData, OrderItemData, ProductData, StoreData} from '../data/types'
import {type Call, type Fields, type Handler, noContent, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {linesOf, round, totalsOf, unitPrice} from './cart'
import {remoteConfigValues} from './remoteConfig'
import {findStore, offersPickup, timeAt} from './stores'

/** The status of a new order changes with time, so that the app can show its progress. The last step comes first. */
const progress: [minutes: number, status: OrderStatus, estimate: string][] = [
  [10, 'PickedUp', 'Picked up on'],
  [2, 'ReadyForPickup', 'Ready since'],
]

/**
 * Returns a changed copy, while the stored order stays at 'Processing'. Orders from the initial
 * data have no time of placing and are returned as they are, and so is any order with another
 * status.
 */
const asOfNow = (state: State, order: OrderData): OrderData => {
  const placedAt = state.placedOrders.get(order.orderId)
  if (placedAt === undefined || order.orderStatus !== 'Processing') return order
  // The first step that fits wins, which is why the longest wait must come first. After 3 minutes
  // the 10 fails and the 2 fits, so the order is ready. After 12 minutes the 10 fits at once.
  // Before 2 minutes nothing fits.
  const step = progress.find(([minutes]) => Date.now() - placedAt >= minutes * 60_000)
  if (!step) return order
  const [, orderStatus, estimate] = step
  return {...order, orderStatus, estimatedStatus: `${estimate} ${shortDate(new Date())}`}
}

/** The delivery address, or the store's address for a pickup. */
const placeOf = (state: State, order: OrderData) => {
  // An order without sentTo, or with an address that no longer exists, falls through to the store.
  // If that is unknown as well, all fields are empty texts.
  const home = state.addresses.get(order.sentTo ?? '')
  if (home) {
    const {addressLine1, addressLine2 = '', city, state: region, zipCode} = home
    return {address1: addressLine1, address2: addressLine2, city, state: region, postalCode: zipCode}
  }
  const {
    address1 = '',
    city = '',
    state: region = '',
    postalCode = '',
  } = findStore(state, order.storeId)?.address ?? {}
  return {address1, address2: '', city, state: region, postalCode}
}

/** What the description adds to the name, because order lines show both. */
const detailsOf = ({name, description = ''}: ProductData) =>
  description.replace(name.split(',')[0], '').replace(/^,? /, '')

/**
 * Expects an order that has been through asOfNow, because an item without a status of its own
 * takes the order's. A product that has left the catalogue is still listed, with an empty name and
 * a price of 0.
 */
const itemRecord = (state: State, account: Account, order: OrderData, item: OrderItemData) => {
  const product = state.products.get(item.productId)
  const price = product ? unitPrice(product) : 0
  // Covers the whole ordered quantity, including canceled pieces. For 3 pieces at 2.50 with 1
  // canceled, this says 7.50, while the order's subtotal counts 5.00.
  const amount = round(price * item.quantity)
  const picture = product?.images[0]?.url ?? ''
  const {firstName, lastName, email, phoneNumber} = account
  return {
    productId: item.productId,
    displayName: product?.name ?? '',
    description: product ? detailsOf(product) : '',
    image: {imageURL: picture, url: picture},
    quantity: item.quantity,
    cancelQuantity: item.cancelQuantity,
    returnQuantity: item.returnQuantity,
    shipQuantity: item.shipQuantity,
    priceInfo: {unitPrice: price, amount},
    price: {currency: 'USD', listPrice: price, originalPrice: amount},
    itemStatus: item.itemStatus ?? order.orderStatus,
    deliveryType: order.sentTo ? 'shipToHome' : 'bopis',
    estimatedStatus: item.estimatedStatus ?? order.estimatedStatus,
    shippingDetails: {firstName, lastName, ...placeOf(state, order), email, phoneNumber},
  }
}

const orderRecord = (state: State, account: Account, placed: OrderData) => {
  const order = asOfNow(state, placed)
  // Canceled items are not charged.
  const lines = order.items.flatMap(({productId, quantity, cancelQuantity = 0}) => {
    const product = state.products.get(productId)
    // Without a product there is no price, so the line is left out of the totals.
    return product ? [{product, quantity: quantity - cancelQuantity}] : []
  })
  // The same calculation as at checkout. The discount comes off afterwards, so it doesn't lower
  // the tax.
  const {subTotal, totalTax, total} = totalsOf(lines)
  const discount = order.discount ?? 0
  return {
    orderId: order.orderId,
    orderDate: order.orderDate,
    orderStatus: order.orderStatus,
    receiptNumber: order.receiptNumber,
    orderTrackingNumber: order.orderTrackingNumber,
    items: order.items.map(item => itemRecord(state, account, order, item)),
    totalPriceInfo: {subTotal, tax: totalTax, total: round(total - discount), discount, currencyCode: 'USD'},
    payment: order.payment,
  }
}

/** The shopper's orders: new ones first, the latest on top, then those of the initial data in their given order. */
const ownOrders = (call: Call, state: State) => {
  const account = cartOwner(call, state.accounts)
  const email = (call.query.get('email') ?? '').trim().toLowerCase()
  // The request must name the account's own email address. Case and surrounding spaces don't
  // matter, but a missing address is refused.
  if (email !== account.email.toLowerCase()) throw new Refusal(403, 'These orders belong to another account')
  // The keys keep the order of placing, so a higher index means a newer order. Orders of the
  // initial data aren't found and get -1, which puts them last; among themselves they compare as
  // equal and keep their order. With A and then B placed, the result is B, A and the rest.
  const placed = [...state.placedOrders.keys()]
  const orders = state.orders
    .all()
    .filter(({ciamId}) => ciamId === account.ciamId)
    .sort((one, other) => placed.indexOf(other.orderId) - placed.indexOf(one.orderId))
  return {account, orders}
}

const getOrders: Handler = (call, state) => {
  const {account, orders} = ownOrders(call, state)
  // A limit that is missing, 0 or not a number becomes undefined, and slice then returns all
  // orders.
  const shown = orders.slice(0, Number(call.query.get('limit')) || undefined)
  return shown.length === 0 ? noContent : ok({orders: shown.map(order => orderRecord(state, account, order))})
}

const getOrder: Handler = (call, state) => {
  const {account, orders} = ownOrders(call, state)
  // Only the shopper's own orders are searched, so the id of someone else's order gives the same
  // 404 as an unknown one.
  const order = orders.find(({orderId}) => orderId === kovexOrderId(call.params.orderId))
  if (!order) throw new Refusal(404, 'We could not find this order')
  return ok({orders: [orderRecord(state, account, order)]})
}

/** Until the store's cut-off hour the app promises pickup on the same day, afterwards on the next. */
const daysUntilPickup = (state: State, store: StoreData) =>
  timeAt(store).hour < Number(remoteConfigValues(state).STORE_CUTOFF_TIME) ? 0 : 1

type Payment = OrderData['payment']

/**
 * The request carries a token, which must belong to a saved card. The order keeps only the last
 * four digits and a short expiry date, such as 05/31 for month 05 and year 2031.
 */
const payByCard = (state: State, payment: Fields): Payment => {
  const instrument = [...state.instruments.values()].find(({identifier}) => identifier === payment.token)
  if (!instrument) throw new Refusal(402, 'Your card could not be charged. Please add it again.')
  return {
    type: 'Credit Card',
    cardType: instrument.type,
    lastFourDigits: instrument.number.slice(-4),
    cardExpiry: `${instrument.month}/${instrument.year.slice(-2)}`,
  }
}

const payByWallet = (state: State, cartId: string, total: number, payment: Fields): Payment => {
  const started = state.payments.get(payment.paymentId)
  // An unknown payment id fails here too, because its cart id is undefined. The payer's id must be
  // the one handed out when the payment was started for this same cart.
  if (started?.cartId !== cartId || started.payerId !== payment.PayerID) {
    throw new Refusal(402, 'Your payment was not approved. Please try again.')
  }
  // An exact comparison works because both totals come from totalsOf. They differ once the cart
  // has changed since the payment was started.
  if (started.total !== total) throw new Refusal(402, 'Your payment was approved for another amount.')
  return {type: 'PAYPAL'}
}

const payFor = ({body, params}: Call, state: State, total: number): Payment => {
  const payment = body.payment ?? {}
  if (payment.type === 'creditcard') return payByCard(state, payment)
  if (payment.type === 'paypal-smart') return payByWallet(state, params.cartId, total, payment)
  throw new Refusal(400, 'Please choose how to pay')
}

/**
 * All checks and the payment come before the first change to the state, so a refused order leaves
 * the cart and the list of orders as they were. Keep new checks above that point.
 */
const placeOrder: Handler = (call, state) => {
  const {params, query, body} = call
  const account = cartOwner(call, state.accounts)
  // The cart gets a new id with each order, so sending the same order again arrives with the old
  // id and ends here instead of ordering twice.
  if (params.cartId !== account.cart.cartId) throw new Refusal(409, 'This order was placed already')
  const lines = linesOf(state, account)
  if (lines.length === 0) throw new Refusal(400, 'Your cart is empty')
  const store = findStore(state, query.get('storeId') ?? '')
  if (!store || !offersPickup(store)) throw new Refusal(400, 'This store does not offer pickup')
  const {items, orderTotal} = body.cart ?? {}
  if (!Array.isArray(items) || typeof orderTotal !== 'number') {
    throw new Refusal(400, 'The order names no items or no total')
  }
  const {total} = totalsOf(lines)
  // The total is calculated here and only compared with the app's. Half a cent of tolerance
  // absorbs inexact decimals: 12.304 passes for 12.30, but 12.31 doesn't. Of the items only the
  // number of lines is compared.
  if (Math.abs(orderTotal - total) > 0.005 || items.length !== lines.length) {
    throw new Refusal(409, 'Your cart has changed. Please check it again.')
  }
  if (!body.shippingAddress?.email || !body.shippingAddress?.firstName) {
    throw new Refusal(400, 'The pickup address is not complete')
  }
  const payment = payFor(call, state, total)

  const now = new Date()
  // The first order placed gets KX950001. The number comes from the count of placed orders, so ids
  // stay unique only as long as no entry is removed from that map.
  const orderId = `KX${950000 + state.placedOrders.size + 1}`
  const order: OrderData = {
    orderId,
    ciamId: account.ciamId,
    orderDate: longDate(now),
    orderStatus: 'Processing',
    estimatedStatus: `Estimated pickup: ${shortDate(now, daysUntilPickup(state, store))}`,
    receiptNumber: `${store.storeNumber}${orderId.slice(2)}`,
    orderTrackingNumber: '',
    storeId: store.storeId,
    items: lines.map(({product, quantity}) => ({productId: product.id, quantity})),
    payment,
  }
  state.orders.patch(orderId, order)
  // This time starts the order's progress and puts it above older ones. Without it the order would
  // stay at 'Processing' and be sorted among the initial data.
  state.placedOrders.set(orderId, now.getTime())
  // The new id also ends wallet payments that were started for the old cart, as they are tied to
  // its id.
  account.cart = {cartId: `C-${randomUUID()}`, items: []}

  const record = orderRecord(state, account, order)
  const {address1, city, state: region, postalCode} = store.address
  return ok({
    ...record,
    cart: {items: record.items},
    shippingAddress: {address1, city, state: region, postalCode, email: account.email},
    shippingDetails: {firstName: account.firstName, lastName: account.lastName, address2: ''},
  })
}

export const orderRoutes: Route[] = [
  ['POST', '/order-exp-svc/v1/orders/:cartId', placeOrder],
  ['GET', '/order-exp-svc/v1|v2/orders', getOrders],
  ['GET', '/order-exp-svc/v1/orders/:orderId', getOrder],
]
