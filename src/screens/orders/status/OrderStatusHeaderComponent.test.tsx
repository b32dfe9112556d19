import {render, screen} from '@testing-library/react-native'
import {hasDeliveryIcons, isShipped} from '../statusRules'
import {OrderStatusHeaderComponent} from './OrderStatusHeaderComponent'

// biome-ignore format: a table
it.each([
  // status                 sentence                             done  to do  button delivery icons, shipping block
  ['Processing',            'Your order was placed',             0,    2,     false, false, false],
  ['ShipToStore',           'Your order was placed',             0,    2,     false, false, false],
  ['ShipToHome',            'Your order was placed',             0,    2,     false, true,  true],
  ['ReadyForPickup',        'Your order is ready for pickup',    1,    1,     true,  false, false],
  ['Ready for pickup now',  'Your order is ready for pickup',    1,    1,     true,  false, false],
  ['Shipped',               'Your order has shipped',            1,    1,     false, true,  true],
  ['PickedUp',              'Your order was picked up',          2,    0,     false, false, false],
  ['Picked Up',             'Your order was picked up',          2,    0,     false, false, false],
  ['Delivered',             'Your order was delivered',          2,    0,     false, true,  true],
  ['Returned',              'Your order was returned',           2,    0,     false, true,  false],
  ['Partially Returned',    'Your order was partially returned', 2,    0,     false, true,  false],
  ['Canceled',              'Your order was canceled',           0,    0,     false, false, false],
  ['constructor',           '',                                  0,    2,     false, false, false],
])('shows where an order in "%s" stands', (status, ...expected) => {
  render(<OrderStatusHeaderComponent orderStatus={status} />)
  expect([
    screen.getByTestId('OrderStatusHeader:Status').props.accessibilityLabel,
    screen.queryAllByTestId('OrderStatusHorizontalBar:done').length,
    screen.queryAllByTestId('OrderStatusHorizontalBar:toDo').length,
    screen.queryByText('Pickup Order') !== null,
    hasDeliveryIcons(status),
    isShipped(status),
  ]).toEqual(expected)
})
