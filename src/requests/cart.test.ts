/*
 * Runs the cart and order requests through the real store against a sandbox that plays the
 * services. A test queues the answers, dispatches an action, waits until the slice or the list of
 * sent requests has settled, and then checks state, requests and alerts. Queued answers for the
 * same method and path are used up in order, so the order of the sandbox calls is part of each
 * scenario. The last cart outcome and the found order are read through functions, because they
 * aren't in the slices.
 */
import {waitFor} from '@testing-library/react-native'
import {sandbox} from '@/test/sandbox'
import {logOutUser} from '@/localStorage/session'
import {genericErrorMessage} from '@/normalize/result'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {resetCart} from '@/slices/cart'
import {readUserCredentials, saveUserDataInStorage} from '@/utils/userStorage'
import {
  CREATE_CART_ACTION,
  GET_CART_ACTION,
  PLACE_NEW_ORDER,
  REFRESH_CART_ACTION,
  REMOVE_ITEM_CART_ACTION,
  RESET_ALL_STATE,
  UPDATE_CART_ACTION,
} from './actions'
import {getLastCartOutcome} from './cart'
import {takeFoundOrder} from './openOrder'
import {store} from './store'

const cartPath = '/cart-exp-svc/v2/cart'
const expiredText = 'Your session has expired. Please log in to continue.'
const state = () => store.getState()

/**
 * The quantity is 2 so that a badge that counts pieces can be told from one that counts lines: one
 * such line must give a cartCount of 2.
 */
const line = (itemId: string, bopisStockStatus: string) => ({
  itemId,
  productId: itemId,
  quantity: 2,
  inventory: {bopisStockStatus},
})

// The store and the mocked device are shared by all tests, so carts and alerts of the previous
// test must go before the next one counts them.
beforeEach(() => {
  resetDevice()
  store.dispatch(RESET_ALL_STATE())
})

// A 204 is a successful answer for an empty cart, and a 409 that carries a cart counts as a
// success too. The 404 and 503 rows leave the same empty slice as the 204, and only the last
// outcome tells them apart.
it.each([
  [{status: 204}, [], 0, true],
  [{status: 409, body: {cart: {cartId: '9', items: [line('1', 'IN_STOCK')]}}}, {cartId: '9'}, 2, true],
  [{status: 404, body: {}}, [], 0, false],
  [{status: 503, body: {}}, [], 0, false],
])('reads a cart answered with %j', async (answer, cartData, cartCount, isSuccess) => {
  sandbox.answer({method: 'GET', path: cartPath, ...answer})
  store.dispatch(GET_CART_ACTION({ecommToken: 'token'}))
  await waitFor(() => expect(state().cartReducer.cartLoading).toBe(false))
  expect(state().cartReducer).toMatchObject({cartData, cartCount})
  expect(getLastCartOutcome()).toMatchObject({type: GET_CART_ACTION.type, isSuccess})
})

// The request is sent with the token 'old' and answered with 401. If the storage holds 'newer' by
// then, the request is repeated with it; if it still holds 'old', there is nothing better to try,
// so one request is sent and the stored token is removed.
it.each([
  ['is sent again with a newer one', 'newer', ['old', 'newer'], 'newer'],
  ['removes it', 'old', ['old'], ''],
])('a request whose token is rejected %s', async (_, storedToken, tokens, left) => {
  saveUserDataInStorage({...sandbox.user(), ecommToken: storedToken}, 'test', true)
  sandbox.answer({method: 'GET', path: cartPath, status: 401})
  // Only the row with the newer token gets as far as this answer.
  sandbox.answer({method: 'GET', path: cartPath, status: 204})
  store.dispatch(GET_CART_ACTION({ecommToken: 'old'}))
  await waitFor(() => expect(state().cartReducer.cartLoading).toBe(false))
  expect(sandbox.requests(cartPath).map(({headers}) => headers.token)).toEqual(tokens)
  expect((await readUserCredentials()).ecommToken).toBe(left)
})

it('a request isn’t sent again with the token of another shopper', async () => {
  saveUserDataInStorage({...sandbox.user(), ecommToken: 'old'}, 'test', true)
  // The delay keeps the request under way while the shopper changes below.
  sandbox.answer({method: 'GET', path: cartPath, status: 401, delay: 200})
  store.dispatch(GET_CART_ACTION({ecommToken: 'old'}))
  // The request must have left with the first shopper's token before that shopper logs out.
  await waitFor(() => expect(sandbox.requests(cartPath)).toHaveLength(1))
  logOutUser()
  saveUserDataInStorage({...sandbox.user('bob@example.com'), ecommToken: 'of Bob'}, 'test', true)
  await waitFor(() => expect(sandbox.requests(cartPath)).toMatchObject([{status: 401}]))
  // Nothing signals that a request will not be repeated, so a repeat gets a little time to show up
  // before the requests are counted.
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(sandbox.requests(cartPath)).toHaveLength(1)
  expect((await readUserCredentials()).ecommToken).toBe('of Bob')
})

/**
 * The change that is rejected in each row below; the row's own fields turn it into the later
 * change.
 */
const ofTea = {cartId: 'C1', productId: 'tea', quantity: 4, isUpdateQuantity: true}

// A rejected change is repeated unless a later one has set the quantity of the same product in the
// same cart. So 'tea 5' makes the repeat of 'tea 4' needless, while another product, another cart
// or an added piece doesn't replace it. In the row with cart C2 the three equal entries are the
// rejected change, the one for C2 and the repeat.
it.each([
  ['stays replaced by a later one', {quantity: 5}, ['tea 4', 'tea 5']],
  ['is sent again after one of another product', {productId: 'mug'}, ['tea 4', 'mug 4', 'tea 4']],
  ['is sent again after one in another cart', {cartId: 'C2'}, ['tea 4', 'tea 4', 'tea 4']],
  ['is sent again after an added piece', {quantity: 1, isUpdateQuantity: false}, ['tea 4', 'tea 1', 'tea 4']],
])('a quantity whose token is rejected %s', async (_, later, sent) => {
  // The stored token differs from the rejected one, which is what makes a repeat possible.
  saveUserDataInStorage({...sandbox.user(), ecommToken: 'newer'}, 'test', true)
  const path = '/cart-exp-svc/v1/cart/*'
  sandbox.answer({method: 'PUT', path, status: 401, delay: 200})
  // One success is for the later change and one for the repeat, which the first row doesn't use.
  for (const _ of ['later', 'again']) sandbox.answer({method: 'PUT', path, status: 204})
  store.dispatch(UPDATE_CART_ACTION({...ofTea, ecommToken: 'old'}))
  await waitFor(() => expect(sandbox.requests('/cart-exp-svc')).toHaveLength(1))
  store.dispatch(UPDATE_CART_ACTION({...ofTea, ...later, ecommToken: 'newer'}))
  // The later change is dispatched before this 401 arrives, so it is already known when the repeat
  // is decided on.
  await waitFor(() => expect(sandbox.requests('/cart-exp-svc')[0].status).toBe(401))
  await new Promise(resolve => setTimeout(resolve, 100))
  const items = sandbox.requests('/cart-exp-svc').map(({body}) => Object(body).cart.items[0])
  expect(items.map(({productId, quantity}) => `${productId} ${quantity}`)).toEqual(sent)
})

it('lists the lines that can’t be picked up', async () => {
  const items = [line('1', 'LIMITED_STOCK'), line('2', 'IN_STOCK'), line('3', 'OUT_OF_STOCK')]
  sandbox.answer({method: 'GET', path: cartPath, status: 200, body: {cart: {cartId: '9', items}}})
  store.dispatch(GET_CART_ACTION({ecommToken: 'token'}))
  await waitFor(() =>
    expect(state().cartReducer.cartData).toMatchObject({outOfStockItems: [items[0], items[2]]}),
  )
})

it('alerts when the service refuses to add a product', async () => {
  sandbox.fail('POST', '/cart-exp-svc/v1/cart', 400)
  store.dispatch(CREATE_CART_ACTION({ecommToken: 'token', productId: '1', quantity: 1}))
  await waitFor(() => expect(device.alerts).toHaveLength(1))
})

describe('an order', () => {
  // The order id is also the id of the cart being ordered: the cart answers and the removal below
  // use the same 'C1' and 'C2'.
  const place = (orderId: string) =>
    store.dispatch(
      PLACE_NEW_ORDER({
        ecommToken: 'token',
        orderId,
        queryParam: {storeId: '21749', zipCode: '23320'},
        requestPayload: {
          cart: {items: []},
          shippingAddress: {},
          billingAddress: {},
          payment: {type: 'creditcard'},
        },
      }),
    )
  const ended = () => waitFor(() => expect(state().placeOrderReducer.orderCreating).toBe(false))
  const refused = {status: 400, body: {errors: [{message: 'Card refused'}]}}

  // The last column tells whether the cart is read again. That happens where the failure leaves
  // open what became of the cart: no response, a 500, an unexpected 202 or a 400. The 402 row has
  // the same body as the 400 row but needs no read.
  it.each([
    ['a lost connection', {drop: true}, 'Network Error.', true],
    ['a server error', {status: 500, body: {}}, '', true],
    ['another success than 200', {status: 202, body: {}}, undefined, true],
    ['a refusal', {...refused, status: 402}, 'Card refused', false],
    ['a refusal that may be due to the cart', refused, 'Card refused', true],
    ['an expired session', {status: 401, body: {}}, expiredText, false],
    ['a refusal without errors', {status: 404, body: {}}, genericErrorMessage(), false],
    ['a refusal with no error listed', {status: 402, body: {errors: []}}, undefined, false],
  ])('ends after %s once the cart is read where it may be gone', async (name, answer, error, isRead) => {
    sandbox.answer({method: 'POST', path: '/order-exp-svc/*', ...answer})
    // The row's name serves as the order id, which gives each row an order of its own.
    place(name)
    await ended()
    expect(state().placeOrderReducer).toMatchObject({placeOrderSuccess: false, placeOrderError: error})
    expect(sandbox.requests(cartPath)).toHaveLength(isRead ? 1 : 0)
  })

  it('is no failure when a server error has taken its cart, whoever is asked next', async () => {
    const answers = [{status: 504}, refused]
    for (const answer of answers) sandbox.answer({method: 'POST', path: '/order-exp-svc/*', ...answer})
    sandbox.answer({method: 'GET', path: cartPath, status: 200, body: {cart: {cartId: 'C1', items: []}}})
    sandbox.answer({method: 'GET', path: cartPath, status: 204})
    place('C1')
    await ended()
    // The cart C1 is still there after the 504, so no order is found and the shopper sees one
    // alert.
    expect([takeFoundOrder(), device.alerts]).toMatchObject([false, [{}]])
    place('C1')
    await ended()
    expect(state().placeOrderReducer.placeOrderError).toBeUndefined()
    // The second attempt is refused, but the cart has gone by then, so the first attempt must have
    // gone through. Taking the found order also clears it, which is why the second call gives
    // false.
    expect([takeFoundOrder(), takeFoundOrder()]).toEqual([true, false])
  })

  // The two rows lie on either side of a limit of 24 hours, after which a missing cart is no
  // longer put down to the order.
  it.each([
    [23, true],
    [25, false],
  ])('is found by a cart that is gone %s hours later: %s', async (hours, isFound) => {
    sandbox.answer({method: 'POST', path: '/order-exp-svc/*', drop: true})
    place(`after ${hours}`)
    await ended()
    const later = Date.now() + hours * 60 * 60_000
    const clock = jest.spyOn(Date, 'now').mockReturnValue(later)
    sandbox.answer({method: 'GET', path: cartPath, status: 204})
    store.dispatch(GET_CART_ACTION({ecommToken: 'token'}))
    await waitFor(() => expect(getLastCartOutcome()).toMatchObject({status: 204}))
    // The age of the order counts when the cart is read, not when the result is taken: in the
    // first row the order is 47 hours old here and is still found.
    clock.mockReturnValue(later + 24 * 60 * 60_000)
    expect(takeFoundOrder()).toBe(isFound)
    clock.mockRestore()
  })

  // An emptied cart is answered with 204 too, so the type of the request has to tell a removal by
  // the shopper from a cart that an order has used up.
  it('is not found by a cart that the shopper has emptied', async () => {
    sandbox.answer({method: 'POST', path: '/order-exp-svc/*', drop: true})
    place('C2')
    await ended()
    sandbox.answer({method: 'DELETE', path: '/cart-exp-svc/*', status: 204})
    store.dispatch(REMOVE_ITEM_CART_ACTION({ecommToken: 'token', cartId: 'C2', itemId: '1'}))
    await waitFor(() => expect(state().cartReducer.cartData).toEqual([]))
    expect(takeFoundOrder()).toBe(false)
  })
})

it.each([
  ['adding', CREATE_CART_ACTION, 'POST', {drop: true}],
  ['a change', UPDATE_CART_ACTION, 'PUT', {status: 500}],
  ['a removal', REMOVE_ITEM_CART_ACTION, 'DELETE', {status: 404}],
])('ends on the service’s cart when %s has failed', async (_, action, method, answer) => {
  sandbox.answer({method, path: '/cart-exp-svc/*', ...answer})
  sandbox.answer({
    method: 'GET',
    path: cartPath,
    status: 200,
    body: {cart: {cartId: '9', items: [line('1', 'IN_STOCK')]}},
  })
  store.dispatch(action({ecommToken: 'token', cartId: '9', productId: '1', itemId: '1'}))
  await waitFor(() => expect(state().cartReducer).toMatchObject({cartLoading: false, cartCount: 2}))
  expect(state().cartReducer.cartData).toMatchObject({cartId: '9'})
  // The two requests are the failed change and a single reload of the cart.
  expect(sandbox.requests('/cart-exp-svc')).toHaveLength(2)
})

it('keeps the badge and shows no alert when the cart can’t be read in the background', async () => {
  sandbox.answer({
    method: 'GET',
    path: cartPath,
    body: {cart: {cartId: '9', items: [line('1', 'IN_STOCK')]}},
    status: 200,
  })
  store.dispatch(GET_CART_ACTION({ecommToken: 'token'}))
  await waitFor(() => expect(state().cartReducer.cartCount).toBe(2))
  store.dispatch(resetCart())
  sandbox.answer({method: 'GET', path: cartPath, status: 503})
  store.dispatch(REFRESH_CART_ACTION({ecommToken: 'token'}))
  // The state expected below may already hold before the refresh has begun, so the 503 has to
  // arrive first.
  await waitFor(() => expect(sandbox.requests(cartPath)).toMatchObject([{status: 200}, {status: 503}]))
  await waitFor(() => expect(state().cartReducer).toMatchObject({cartLoading: false, cartCount: 2}))
  expect(device.alerts).toEqual([])
})

it('shows one alert when the cart can’t be read after a failed change either', async () => {
  // The change fails, and so does the reload that follows it; only the change may alert.
  for (const method of ['PUT', 'GET']) sandbox.answer({method, path: '/cart-exp-svc/*', status: 500})
  store.dispatch(UPDATE_CART_ACTION({ecommToken: 'token', cartId: '9', productId: '1'}))
  await waitFor(() => expect(sandbox.requests('/cart-exp-svc')).toMatchObject([{status: 500}, {status: 500}]))
  await waitFor(() => expect(state().cartReducer).toMatchObject({cartLoading: false, cartData: []}))
  expect(device.alerts).toHaveLength(1)
})
