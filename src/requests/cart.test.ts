import {waitFor} from '@testing-library/react-native'
import {sandbox} from '../../test/sandbox'
import {genericErrorMessage} from '../normalize/result'
import {device, resetDevice} from '../platform/__mocks__/device'
import {CREATE_CART_ACTION, GET_CART_ACTION, PLACE_NEW_ORDER, RESET_ALL_STATE} from './actions'
import {getLastCartOutcome} from './cart'
import {store} from './store'

const cartPath = '/cart-exp-svc/v2/cart'
const state = () => store.getState()

const line = (itemId: string, bopisStockStatus: string) => ({
  itemId,
  productId: itemId,
  quantity: 2,
  inventory: {bopisStockStatus},
})

beforeEach(() => {
  resetDevice()
  store.dispatch(RESET_ALL_STATE())
})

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
  expect(getLastCartOutcome()).toEqual({type: GET_CART_ACTION.type, isSuccess})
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
  const place = () =>
    store.dispatch(
      PLACE_NEW_ORDER({
        ecommToken: 'token',
        orderId: '9',
        queryParam: {storeId: '21749', zipCode: '23320'},
        requestPayload: {
          cart: {items: []},
          shippingAddress: {},
          billingAddress: {},
          payment: {type: 'creditcard'},
        },
      }),
    )

  it.each([
    ['a lost connection', {drop: true}, undefined, true],
    ['a server error', {status: 500, body: {}}, '', true],
    ['another success than 200', {status: 202, body: {}}, undefined, true],
    ['a refusal', {status: 400, body: {errors: [{message: 'Card refused'}]}}, 'Card refused', false],
    ['a refusal without errors', {status: 404, body: {}}, genericErrorMessage(), false],
    ['a refusal with no error listed', {status: 400, body: {errors: []}}, undefined, false],
  ])(
    'ends after %s, and the cart is read where the order may exist',
    async (_, answer, placeOrderError, isRead) => {
      sandbox.answer({method: 'POST', path: '/order-exp-svc/v1/orders/9', ...answer})
      place()
      await waitFor(() => expect(state().placeOrderReducer.orderCreating).toBe(false))
      expect(state().placeOrderReducer).toMatchObject({placeOrderSuccess: false, placeOrderError})
      await waitFor(() => expect(state().cartReducer.cartLoading).toBe(false))
      expect(sandbox.requests(cartPath)).toHaveLength(isRead ? 1 : 0)
    },
  )
})
