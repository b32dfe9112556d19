/*
 * Drives the history screen through the store, without requests: first the change from loading to
 * an empty history, then a single row with more pictures than fit.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {openScreen, shownRoute} from '@/test/openScreen'
import {store} from '@/requests/store'
import {GetAllOrdersAPICall, GetAllOrdersFailure, GetAllOrdersSuccess} from '@/slices/order'

it('shows no empty history while the orders load', async () => {
  store.dispatch(GetAllOrdersAPICall())
  openScreen('orderListScreen')
  await screen.findByTestId('OrderList:Loader')
  expect(screen.queryByText('You have no order history.')).toBeNull()
  // A failed load ends the loading state too, and with no orders stored the empty message takes
  // the loader's place.
  act(() => void store.dispatch(GetAllOrdersFailure()))
  expect(screen.getByText('You have no order history.')).toBeVisible()
})

it('counts the pictures that don’t fit, and opens the row’s own status', async () => {
  // Six lines against a limit of four pictures leave the +2 expected below.
  const items = [...'ABCDEF'].map(productId => ({productId}))
  const row = {
    orderId: 'K1',
    orderItemStatusId: 'K1_Shipped',
    itemStatus: 'Shipped',
    deliveryType: 'ship',
    items,
  } as const
  store.dispatch(GetAllOrdersSuccess({responseData: [row]}))
  openScreen('orderListScreen')
  expect(await screen.findByText('+2')).toBeVisible()
  expect(screen.getAllByTestId('OrderTile:Image')).toHaveLength(4)
  fireEvent.press(screen.getByText('Shipped'))
  // The route gets the id of the row and a short order record, without the items.
  expect(shownRoute()?.params).toEqual({
    orderItemStatusId: 'K1_Shipped',
    orderDetails: {orderId: 'K1', deliveryType: 'ship'},
  })
})
