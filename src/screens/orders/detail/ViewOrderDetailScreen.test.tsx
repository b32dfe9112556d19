/*
 * Opens the details screen and then changes the store under it, to check that it follows updates
 * of its own order, ignores other orders and shows the banner only for a partly cancelled one.
 */
import {act, screen} from '@testing-library/react-native'
import {openScreen} from '@/test/openScreen'
import {store} from '@/requests/store'
import {getOrderDetailAPISuccess} from '@/slices/orderDetail'
import type {OrderRecord} from '@/types/order'

const BANNER = 'Part of Your Order Was Unable to be Fulfilled'
/**
 * Dispatches inside act so that the screen has rendered the change before the next expectation.
 */
const receive = (order: OrderRecord) =>
  act(() => void store.dispatch(getOrderDetailAPISuccess({responseData: {orders: [order]}})))
/**
 * The quantities are out of order on purpose, so the expected P5, P2, P1 proves the sorting.
 */
const items = [1, 5, 2].map(quantity => ({productId: `P${quantity}`, displayName: `P${quantity}`, quantity}))

it('follows its own order and no other', async () => {
  const totalPriceInfo = {subTotal: 11.75, tax: 0.75, total: 12.5}
  const orderDetails = {orderId: 'A', items, totalPriceInfo, payment: {type: 'Gift'}}
  // The order has to be in the store before the screen opens, because the screen sends no request.
  receive(orderDetails)
  openScreen('viewOrderDetails', {orderDetails})
  await screen.findByText('$12.5 (3 items)')
  expect(screen.getAllByTestId('ItemsOrder:Name').map(({props}) => props.children)).toEqual([
    'P5',
    'P2',
    'P1',
  ])
  // Gift maps to no known payment type, so the payment block is left out.
  expect(screen.queryByTestId('PaymentInformation:TestID')).toBeNull()
  expect(screen.getByTestId('KXOrderSummary:Container')).toHaveTextContent(
    'Order SummaryItem Total$11.75Tax$0.75Order Total$12.5',
  )

  receive({orderId: 'B'})
  expect(screen.getByText('$12.5 (3 items)')).toBeVisible()

  const cancelled = [{...items[0], cancelQuantity: 1}]
  receive({orderId: 'A', items: cancelled})
  // The new record replaces the old one whole. It has no totals, so the amount disappears with
  // them.
  expect(screen.getByText('$ (1 item)')).toBeVisible()
  expect(screen.getByText(BANNER)).toBeVisible()
  receive({orderId: 'A', items: cancelled, orderStatus: 'Canceled'})
  expect(screen.queryByText(BANNER)).toBeNull()
})
