import {screen} from '@testing-library/react-native'
import {openWidget} from '@/test/openScreen'
import type {OrderItemRecord} from '@/types/order'
import {ItemsOrderStatusList} from './ItemsOrderStatusList'

const priceInfo = {unitPrice: 1.5, amount: 4.5}
const FULFILLED = 'Fulfilled Qty: 2 . $1.50 each'
const PLAIN = '$4.50 Qty: 3 . $1.50 each'

it.each<[Partial<OrderItemRecord>, string]>([
  [{}, `Items in Order${PLAIN}Buy Again`],
  [{price: {listPrice: 2, originalPrice: 6}}, 'Items in Order$6.00 Qty: 3 . $2.00 eachBuy Again'],
  [{priceInfo: undefined, quantity: undefined}, 'Items in OrderQty 0Buy Again'],
  [
    {displayName: 'Mac &amp; Cheese', description: 'Sauce &amp;lt; 5%'},
    'Items in Order$4.50 Qty: 3 . $1.50 eachSauce &lt; 5%Mac & CheeseBuy Again',
  ],
  [{cancelQuantity: '3'}, `Item(s) Cancelled${PLAIN}*This item was unable to be fulfilled.`],
  [
    {cancelQuantity: 1, shipQuantity: 2},
    `Item(s) Changed$4.50Ordered Qty: 3Cancelled Qty: 1${FULFILLED}Buy Again`,
  ],
  [{shipQuantity: 3, returnQuantity: 3}, `Item(s) Returned${PLAIN}Buy Again`],
  [
    {cancelQuantity: 1, shipQuantity: 2, returnQuantity: 2},
    `Item(s) Changed$4.50Ordered Qty: 3Cancelled Qty: 1Returned Qty: 2${FULFILLED}Buy AgainItem(s) Returned${PLAIN}Buy Again`,
  ],
  [{returnQuantity: 3}, ''],
])('shows a line of three with %j', async (changes, texts) => {
  openWidget(<ItemsOrderStatusList cartData={[{productId: 'A', quantity: 3, priceInfo, ...changes}]} />)
  expect(await screen.findByTestId('ItemsOrderStatusList:Container')).toHaveTextContent(texts)
})
