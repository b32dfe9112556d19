/*
 * Tests shopping from end to end over HTTP: filling a cart, keeping a card at the payment gateway,
 * and placing and reading orders. Before each test the shopper's cart and two products are set
 * afresh, and the helpers send the token from the shared headers variable. An order needs a cart
 * from add and then a payment, which is either a card token from addCard or a wallet payment
 * approved on its page. Gateway calls are signed here in the same way that the gateway verifies
 * them.
 */
import {createHash, createHmac} from 'node:crypto'
import {sandbox} from '@/test/sandbox'
import {shortDate} from '../data/clock'
import {call, get, messageOf, post, put, remove} from '../testClient'

/**
 * The store number must match the key in the products' stock, or the stock below wouldn't apply to
 * these calls.
 */
const place = 'storeId=21749&zipCode=23320'
const product = {
  name: 'Tea',
  upc: '1',
  categories: [],
  images: [],
  stockStatus: 'IN_STOCK',
  stock: {21749: 'IN_STOCK'},
}
let headers: Record<string, string>

beforeEach(() => {
  sandbox.state('users', {'ann@example.com': {cart: {items: []}}})
  // KX51 is in stock at 2.5, the price behind the sums below; KX52 exists for the case without
  // stock.
  sandbox.state('products', {
    KX51: {...product, price: {listPrice: 2.5}},
    KX52: {...product, price: {listPrice: 9, salePrice: 4}, stock: {21749: 'OUT_OF_STOCK'}},
  })
  headers = {token: sandbox.user().ecommToken ?? ''}
})

const line = (productId: string, quantity: number) => ({
  cart: {items: [{productId, quantity, deliveryOption: 'bopis'}]},
})
const add = (productId: string, quantity: number) =>
  post(`/cart-exp-svc/v1/cart?${place}`, line(productId, quantity), headers)
/**
 * Reads headers at the time of the call, so a test can change the token by assigning the variable.
 */
const getCart = () => get(`/cart-exp-svc/v2/cart?${place}&checkout=false`, headers)

describe('the cart', () => {
  it('is empty, fills and empties again', async () => {
    // An empty cart is answered with 204 and no body, not with a cart that has no items.
    expect((await getCart()).status).toBe(204)
    const {cart} = (await add('KX51', 2)).body
    // Two at 2.5 make 5; with 0.3 tax the total is 5.3.
    expect(cart).toMatchObject({
      numberOfItems: 2,
      items: [{productId: 'KX51', quantity: 2, price: {amount: 5, listPrice: 2.5, currency: 'USD'}}],
      totalPriceInfo: {subTotal: 5, totalTax: 0.3, total: 5.3},
    })
    const items = `/cart-exp-svc/v2/cart/${cart.cartId}/items`
    expect((await remove(`${items}/none?${place}`, headers)).status).toBe(404)
    expect((await remove(`${items}/${cart.items[0].itemId}?${place}`, headers)).status).toBe(204)
  })

  it('adds from a product page up to six, and sets the number in the cart', async () => {
    const {cartId} = (await add('KX51', 4)).body.cart
    // The checkout flag decides what the quantity means: false adds it to the cart's number, as on
    // a product page, and true replaces the number.
    const update = async (quantity: number, checkout: boolean) => {
      const address = `/cart-exp-svc/v1/cart/${cartId}?checkout=${checkout}&${place}`
      return (await put(address, line('KX51', quantity), headers)).body.cart.items[0]
    }
    // The cart starts with 4, so adding 1 gives 5. Adding 4 more would give 9, which is cut to 6
    // with a warning.
    expect(await update(1, false)).toMatchObject({quantity: 5})
    expect(await update(4, false)).toMatchObject({quantity: 6, warning: expect.any(String)})
    const set = await update(3, true)
    expect(set.quantity).toBe(3)
    expect(set.warning).toBeUndefined()
  })

  it('tells stock in a 409 that holds the cart', async () => {
    // The 409 isn't an empty refusal: its body still holds the cart, where the client finds the
    // stock status of the item.
    const reply = await add('KX52', 1)
    expect(reply.status).toBe(409)
    expect(reply.body.cart.items[0].inventory.bopisStockStatus).toBe('OUT_OF_STOCK')
  })

  it('refuses a wrong token and wrong bodies', async () => {
    headers = {token: 'other'}
    expect((await getCart()).status).toBe(401)
    headers = {token: sandbox.user().ecommToken ?? ''}
    // The token is valid again here, so these refusals come from the body: a quantity above six,
    // an unknown product and a missing cart.
    expect(messageOf(await add('KX51', 7))).toContain('1 to 6')
    expect((await add('KX0', 1)).status).toBe(404)
    expect((await post(`/cart-exp-svc/v1/cart?${place}`, {}, headers)).status).toBe(400)
  })
})

/**
 * Signs a request with HMAC-SHA256 over "name: value" lines joined by line breaks. The signed path
 * leaves out the sandbox's own prefix, and only a POST includes a digest of its body. The changes
 * are applied after signing, so a test can alter a header without the signature following.
 */
const gatewayCall = (method: string, path: string, body = '', changes: Record<string, string> = {}) => {
  const settings = sandbox.remoteConfig()
  const date = new Date().toUTCString()
  const digest = `SHA-256=${createHash('sha256').update(body).digest('base64')}`
  const lines = [
    ['host', settings.CyberSourceApiURL],
    ['date', date],
    ['(request-target)', `${method.toLowerCase()} ${path}`],
    ...(method === 'POST' ? [['digest', digest]] : []),
    ['v-c-merchant-id', settings.CyberSourceMerchantID],
  ]
  // The secret is stored as base64; the HMAC needs its decoded bytes, not the text.
  const key = Buffer.from(settings.CyberSourceMerchantSecretKey, 'base64')
  const signature = createHmac('sha256', key)
    .update(lines.map(([name, value]) => `${name}: ${value}`).join('\n'))
    .digest('base64')
  // Lists the names in the order in which they were signed, since the signature depends on that
  // order.
  const names = lines.map(([name]) => name).join(' ')
  return call(method, `/__vendor/payment-gateway${path}`, body || undefined, {
    'x-gateway-host': settings.CyberSourceApiURL,
    'x-gateway-date': date,
    'v-c-merchant-id': settings.CyberSourceMerchantID,
    ...(method === 'POST' && {Digest: digest}),
    Signature: `keyid="${settings.CyberSourceMerchantKeyID}", algorithm="HmacSHA256", headers="${names}", signature="${signature}"`,
    ...changes,
  })
}

/**
 * The year has two digits here, while the gateway returns four: "49" comes back as "2049".
 */
const cardBody = (number: string, securityCode = '123') =>
  JSON.stringify({
    processingInformation: {actionList: ['DECISION_SKIP', 'TOKEN_CREATE']},
    paymentInformation: {card: {number, expirationMonth: '12', expirationYear: '49', securityCode}},
    orderInformation: {
      amountDetails: {totalAmount: '0', currency: 'USD'},
      billTo: {firstName: 'Ann', lastName: 'Miller', postalCode: '23320'},
    },
  })

/**
 * Takes two calls: the POST creates the token, and the GET reads the stored instrument by its id.
 * A declined card gets no id, so the body of the POST is returned with the reason.
 */
const addCard = async (number: string, securityCode?: string) => {
  const settings = sandbox.remoteConfig()
  const reply = await gatewayCall('POST', settings.PROCESS_PAYMENT_END_POINTS, cardBody(number, securityCode))
  const id = reply.body.tokenInformation?.paymentInstrument.id
  const address = `${settings.PAYMENT_INSTRUMENTS_END_POINTS}${id}`
  return id ? (await gatewayCall('GET', address)).body : reply.body
}

describe('the payment gateway', () => {
  it.each([
    ['4111111111111111', '123', 'visa'],
    ['5555555555554444', '123', 'mastercard'],
    ['378282246310005', '1234', 'american express'],
    ['6011111111111117', '123', 'discover'],
  ])('keeps the card %s', async (number, code, type) => {
    const instrument = await addCard(number, code)
    expect(instrument.card).toEqual({expirationMonth: '12', expirationYear: '2049', type})
    // The mask has six X whatever the length: the 15 digits 378282246310005 become
    // 378282XXXXXX0005.
    expect(instrument._embedded.instrumentIdentifier.card.number).toBe(
      `${number.slice(0, 6)}XXXXXX${number.slice(-4)}`,
    )
  })

  it('declines a card with a reason', async () => {
    expect(await addCard('4000000000000002')).toMatchObject({
      status: 'DECLINED',
      errorInformation: {message: expect.stringContaining('declined')},
    })
  })

  it('refuses a body that was not signed', async () => {
    const path = sandbox.remoteConfig().PROCESS_PAYMENT_END_POINTS
    // The replaced digest fits neither the body sent nor the digest that was signed.
    const forged = await gatewayCall('POST', path, cardBody('4111111111111111'), {
      Digest: `SHA-256=${createHash('sha256').update('other').digest('base64')}`,
    })
    expect(forged.status).toBe(401)
    expect(forged.body.errors.message).toBeTruthy()
  })
})

describe('an order', () => {
  const pickup = {firstName: 'Ann', lastName: 'Miller', email: 'ann@example.com'}
  type Cart = {cartId: string; items: object[]; totalPriceInfo: {total: number}}
  // Sends back the items and the total that the client saw, which lets the server notice a cart
  // that differs.
  const order = (cart: Cart, payment: object) => {
    const body = {
      cart: {items: cart.items, orderTotal: cart.totalPriceInfo.total},
      shippingAddress: pickup,
      payment,
    }
    return post(`/order-exp-svc/v1/orders/${cart.cartId}?${place}`, body, headers)
  }
  const history = async () =>
    (await get('/order-exp-svc/v2/orders?email=ann@example.com&limit=1', headers)).body.orders

  it('is paid by card, empties the cart and shows in the history', async () => {
    const {cart} = (await add('KX51', 2)).body
    // The order takes the id of the instrument identifier, not the id of the payment instrument
    // that addCard used for its lookup.
    const token = (await addCard('4111111111111111'))._embedded.instrumentIdentifier.id
    const placed = await order(cart, {type: 'creditcard', token})
    expect(placed.body).toMatchObject({
      cart: {items: [{productId: 'KX51', quantity: 2}]},
      payment: {type: 'Credit Card', lastFourDigits: '1111'},
      totalPriceInfo: {total: 5.3},
    })
    expect((await getCart()).status).toBe(204)
    // The first order has emptied the cart, so sending it again must not create a second one.
    expect((await order(cart, {type: 'creditcard', token})).status).toBe(409)

    const {orderId} = placed.body
    // The real time is read before the clock is replaced. The status follows from the time since
    // the order: still processing after 1 minute, ready after 3 and picked up after 15.
    const now = Date.now()
    const clock = jest.spyOn(Date, 'now')
    for (const [minutes, orderStatus] of [
      [1, 'Processing'],
      [3, 'ReadyForPickup'],
      [15, 'PickedUp'],
    ] as const) {
      clock.mockReturnValue(now + minutes * 60_000)
      expect(await history()).toMatchObject([{orderId, orderStatus, items: [{itemStatus: orderStatus}]}])
    }
    // Restored before the next request, so that the rest of the test runs on real time.
    clock.mockRestore()
    const detail = await get(`/order-exp-svc/v1/orders/${orderId}?email=ann@example.com`, headers)
    expect(detail.body.orders[0].items[0]).toMatchObject({
      displayName: 'Tea',
      priceInfo: {unitPrice: 2.5, amount: 5},
    })
  })

  it.each([
    ['until midnight', '24', 0],
    ['never', '0', 1],
  ])('can be picked up on the day that checkout promises: today %s', async (_, STORE_CUTOFF_TIME, days) => {
    // A cutoff of 24 leaves the whole day for pickup today, hence 0 days; a cutoff of 0 has always
    // passed, hence 1 day.
    sandbox.configure({STORE_CUTOFF_TIME})
    const {cart} = (await add('KX51', 1)).body
    const token = (await addCard('4111111111111111'))._embedded.instrumentIdentifier.id
    const {items} = (await order(cart, {type: 'creditcard', token})).body
    expect(items[0].estimatedStatus).toBe(`Estimated pickup: ${shortDate(new Date(), days)}`)
  })

  it('has a number of the brand that it was placed with', async () => {
    // The brand comes from the page named in the referer. The same order reads ZV90001 there and
    // KX90001 without it; only the prefix changes.
    const inZolvane = {...headers, referer: `${sandbox.url}/?brand=ZV`}
    const email = 'email=ann@example.com'
    const {orders} = (await get(`/order-exp-svc/v2/orders?${email}`, inZolvane)).body
    expect(orders[0].orderId).toBe('ZV90001')
    const detail = await get(`/order-exp-svc/v1/orders/ZV90001?${email}`, inZolvane)
    expect(detail.body.orders[0].orderId).toBe('ZV90001')
    expect((await history())[0].orderId).toBe('KX90001')
  })

  it('is paid by wallet once the approval page was left by its button', async () => {
    const {cart} = (await add('KX51', 1)).body
    const started = (await post(`/payment-exp-svc/v2/payment/${cart.cartId}`, {}, headers)).body
    // The client takes paths, so the server's own address is cut off the URL first.
    const page = (await get(started.redirectURL.slice(sandbox.url.length))).text
    const approved = /id="approve" href="([^"]+)"/.exec(page)?.[1] ?? ''
    expect(`${sandbox.url}${approved}`).toContain(started.returnURL)
    expect(started.redirectURL).not.toContain(started.returnURL)

    const payment = {type: 'paypal-smart', paymentId: started.paymentId}
    // A payer who didn't approve the payment is refused, and the cart survives for the correct
    // attempt that follows.
    expect((await order(cart, {...payment, PayerID: 'other'})).status).toBe(402)
    // The link was cut out of HTML, where "&" is written as an entity. Left as it is, the
    // parameter's name would be wrong and PayerID null.
    const PayerID = new URL(approved.replaceAll('&amp;', '&'), sandbox.url).searchParams.get('PayerID')
    expect((await order(cart, {...payment, PayerID})).body.payment.type).toBe('PAYPAL')
  })

  it('is refused when the wallet has approved another amount', async () => {
    const {cart} = (await add('KX51', 1)).body
    const {paymentId} = (await post(`/payment-exp-svc/v2/payment/${cart.cartId}`, {}, headers)).body
    const payment = {type: 'paypal-smart', paymentId, PayerID: `P${sandbox.user().ciamId}`}
    // The payment was started for one item, and the cart holds two when the order is placed. The
    // PayerID is the right one, so only the amount is at odds.
    const refused = await order((await add('KX51', 1)).body.cart, payment)
    expect([refused.status, messageOf(refused)]).toEqual([402, expect.stringContaining('another amount')])
  })

  it('is refused for a changed cart, without its items and for another shopper', async () => {
    const {cart} = (await add('KX51', 1)).body
    expect((await post(`/order-exp-svc/v1/orders/${cart.cartId}?${place}`, {}, headers)).status).toBe(400)
    // A total of 1 doesn't match the cart, which gives 409 before the missing card token matters.
    expect((await order({...cart, totalPriceInfo: {total: 1}}, {type: 'creditcard'})).status).toBe(409)
    expect((await get('/order-exp-svc/v2/orders?email=bob@example.com', headers)).status).toBe(403)
  })
})
