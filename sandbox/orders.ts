/*
 * Places pickup orders from an account's cart and answers queries about its orders. Placing runs
 * all checks and finds the payment before it changes state; then it stores the order, notes its ID
 * and gives the account a new empty cart. Both the placing and the reading handlers build their
 * answers with the same record functions. Stored items hold product IDs and quantities without
 * prices, so amounts are worked out again from the current products each time. The list of placed
 * IDs serves both for numbering new orders and for sorting them.
 */
import {randomUUID} from 'node:crypto'
import {type Account, cartOwner} from './accounts'
import {linesOf, round, totalsOf, unitPrice} from './cart'
import type {OrderData, OrderItemData} from './data/types'
import {type Call, type Fields, type Handler, noContent, ok, Refusal, type Route} from './router'
import type {State} from './state'
import {findStore, offersPickup} from './stores'

/**
 * Joins the item with its product, the account found by the order's email and the pickup store. If
 * one of them is gone, its fields become empty texts and the price 0, so an old order can still be
 * shown. The shipping address is the store's, while the name and phone number are the customer's.
 */
const itemRecord = (state: State, order: OrderData, item: OrderItemData) => {
  const product = state.products.get(item.productId)
  const account = state.accounts.byEmail(order.email)
  const store = findStore(state, order.storeId)
  const price = product ? unitPrice(product) : 0
  const amount = round(price * item.quantity)
  const picture = product?.images[0]?.url ?? ''
  return {
    productId: item.productId,
    displayName: product?.name ?? '',
    description: product?.description ?? '',
    image: {imageURL: picture, url: picture},
    quantity: item.quantity,
    cancelQuantity: item.cancelQuantity,
    returnQuantity: item.returnQuantity,
    shipQuantity: item.shipQuantity,
    priceInfo: {unitPrice: price, amount},
    price: {currency: 'USD', listPrice: price, originalPrice: amount},
    itemStatus: item.itemStatus,
    deliveryType: item.deliveryType,
    estimatedStatus: item.estimatedStatus,
    shippingDetails: {
      firstName: account?.firstName ?? '',
      lastName: account?.lastName ?? '',
      address1: store?.address.address1 ?? '',
      address2: '',
      city: store?.address.city ?? '',
      state: store?.address.state ?? '',
      postalCode: store?.address.postalCode ?? '',
      email: order.email,
      phoneNumber: account?.phoneNumber ?? '',
    },
  }
}

const orderRecord = (state: State, order: OrderData) => {
  // An item whose product no longer exists adds nothing to the totals, though it still appears
  // among the items with price 0.
  const lines = order.items.flatMap(({productId, quantity}) => {
    const product = state.products.get(productId)
    return product ? [{product, quantity}] : []
  })
  const {subTotal, totalTax, total} = totalsOf(lines)
  // The discount comes off after tax: a total of 21.40 with a discount of 5 becomes 16.40, while
  // the subtotal and tax stay as they were.
  const discount = order.discount ?? 0
  return {
    orderId: order.orderId,
    orderDate: order.orderDate,
    orderStatus: order.orderStatus,
    receiptNumber: order.receiptNumber,
    orderTrackingNumber: order.orderTrackingNumber,
    items: order.items.map(item => itemRecord(state, order, item)),
    totalPriceInfo: {subTotal, tax: totalTax, total: round(total - discount), discount, currencyCode: 'USD'},
    payment: order.payment,
  }
}

/** Those placed here first, the last one on top; then the start data as it stands. */
const ordersOf = (state: State, account: Account) => {
  const own = state.orders.all().filter(({email}) => email.toLowerCase() === account.email.toLowerCase())
  // Orders from the start data aren't in the list and get -1, so they sort behind the placed ones.
  // Sorting is stable, which keeps their own order. With two placed orders, the later one has
  // place 1 and comes before place 0.
  const place = ({orderId}: OrderData) => state.placedOrders.indexOf(orderId)
  return own.sort((one, other) => place(other) - place(one))
}

const checkEmail = (account: Account, query: URLSearchParams) => {
  // A request without an email compares an empty text with the account's email and is refused like
  // one with a different email.
  const email = (query.get('email') ?? '').trim().toLowerCase()
  if (email !== account.email.toLowerCase()) throw new Refusal(403, 'These orders belong to another account')
}

const getOrders: Handler = (call, state) => {
  const account = cartOwner(call, state.accounts)
  checkEmail(account, call.query)
  // A missing limit becomes 0 and one that isn't a number becomes NaN; both fall through to
  // undefined, which makes slice return the whole list.
  const orders = ordersOf(state, account).slice(0, Number(call.query.get('limit')) || undefined)
  return orders.length === 0 ? noContent : ok({orders: orders.map(order => orderRecord(state, order))})
}

const getOrder: Handler = (call, state) => {
  const account = cartOwner(call, state.accounts)
  checkEmail(account, call.query)
  // The search covers just this account's orders, so the ID of another customer's order gets the
  // same 404 as an unknown ID.
  const order = ordersOf(state, account).find(({orderId}) => orderId === call.params.orderId)
  if (!order) throw new Refusal(404, 'We could not find this order')
  return ok({orders: [orderRecord(state, order)]})
}

type Payment = OrderData['payment']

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

const payByWallet = (state: State, cartId: string, payment: Fields): Payment => {
  const started = state.payments.get(payment.paymentId)
  // An unknown payment ID leaves nothing to compare, so it fails the first test. The payment must
  // have been started for this very cart and by the same payer.
  if (started?.cartId !== cartId || started.payerId !== payment.PayerID) {
    throw new Refusal(402, 'Your payment was not approved. Please try again.')
  }
  return {type: 'PAYPAL'}
}

const payFor = ({body, params}: Call, state: State): Payment => {
  const payment = body.payment ?? {}
  if (payment.type === 'creditcard') return payByCard(state, payment)
  if (payment.type === 'paypal-smart') return payByWallet(state, params.cartId, payment)
  throw new Refusal(400, 'Please choose how to pay')
}

const longDate = (time: number) => new Date(time).toLocaleDateString('en-US', {dateStyle: 'long'})

const placeOrder: Handler = (call, state) => {
  const {params, query, body} = call
  const account = cartOwner(call, state.accounts)
  // Each placed order gives the account a new cart ID, so sending the same order twice ends here.
  // This check must come before the one for an empty cart, or a repeat would be told that the cart
  // is empty.
  if (params.cartId !== account.cart.cartId) throw new Refusal(409, 'This order was placed already')
  const lines = linesOf(state, account)
  if (lines.length === 0) throw new Refusal(400, 'Your cart is empty')
  const store = findStore(state, query.get('storeId') ?? '')
  if (!store || !offersPickup(store)) throw new Refusal(400, 'This store does not offer pickup')
  const {total} = totalsOf(lines)
  // Half a cent of tolerance absorbs floating point noise, such as 10.700000000000001 against
  // 10.70. The number of lines is compared as well, but not their contents.
  if (Math.abs(Number(body.cart?.orderTotal) - total) > 0.005 || body.cart?.items?.length !== lines.length) {
    throw new Refusal(409, 'Your cart has changed. Please check it again.')
  }
  if (!body.shippingAddress?.email || !body.shippingAddress?.firstName) {
    throw new Refusal(400, 'The pickup address is not complete')
  }
  // Nothing has been written up to here, so a refused payment leaves the cart and the orders as
  // they were.
  const payment = payFor(call, state)

  // The number must be taken before the ID is added to the list below. The first order gets
  // KX950001, and its receipt number is the store number followed by 950001.
  const orderId = `KX${950000 + state.placedOrders.length + 1}`
  const order: OrderData = {
    orderId,
    email: account.email,
    orderDate: longDate(Date.now()),
    orderStatus: 'Processing',
    receiptNumber: `${store.storeNumber}${orderId.slice(2)}`,
    orderTrackingNumber: '',
    storeId: store.storeId,
    items: lines.map(({product, quantity}) => ({
      productId: product.id,
      quantity,
      itemStatus: 'Processing',
      deliveryType: 'bopis',
      estimatedStatus: `Estimated pickup: ${longDate(Date.now() + 86_400_000)}`,
    })),
    payment,
  }
  state.orders.patch(orderId, order)
  state.placedOrders.push(orderId)
  // Replacing the whole cart, with its ID, is what makes a repeated request fail.
  account.cart = {cartId: `C-${randomUUID()}`, items: []}

  // The record comes from the order and the products, so the emptied cart doesn't affect it.
  const record = orderRecord(state, order)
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
