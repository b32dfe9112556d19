import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {configureApp, openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {press} from '@/test/steps'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {store} from '@/requests/store'
import {fetchAllFavoritesAPISuccess} from '@/slices/favorite'
import {updateEcommTokenInStorage} from '@/utils/userStorage'

const orderRequests = () => sandbox.requests('/order-exp-svc')

it.each([
  ['kxshop://products/toys', {dataID: 'toys'}, 0, 'MainCategory'],
  ['kxshop://product/KX1', {dataID: 'KX1'}, 0, 'ProductDetail'],
  ['kxshop://store', {}, 0, 'StoreFinder'],
  ['kxshop://store/7', {}, 0, 'Plp'],
  ['MESSAGE_CENTRE_DETAILS', {messageId: 'm1'}, 0, 'inboxMessageDetailScreen'],
  ['MESSAGE_CENTRE_DETAILS', {messageId: ''}, 0, 'Plp'],
  ['kxshop://message/inbox', {}, 2, 'inboxMessageScreen'],
  ['kxshop://message/inbox', {}, 0, 'Plp'],
])('the link %s with %j and %d unread ends at %s', async (deepLinkData, more, value, name) => {
  LocalStorage.saveItem(StorageKeys.MESSAGE_UNREAD_COUNT, {value})
  openScreen('plp', {isComingFromDeepLink: true, deepLinkData, ...more})
  await screen.findByTestId('PlpScreen:Header', {includeHiddenElements: true})
  await waitFor(() => expect(shownRoute()?.name).toBe(name))
})

it('shows five orders and a way to the rest, and opens the part that was tapped', async () => {
  const items = [1, 2, 3].map(quantity => ({
    productId: `P${quantity}`,
    quantity,
    itemStatus: 'Shipped',
    deliveryType: 'sth',
  }))
  const orders = [1, 2, 3, 4, 5, 6, 7, 8].map(number => ({orderId: `O${number}`, items}))
  sandbox.answer({method: 'GET', path: '/order-exp-svc/v2/orders', status: 200, body: {orders}})
  await signIn()
  openScreen('plp')
  await screen.findByText('View All Orders')
  expect(screen.getAllByText('+1')).toHaveLength(5)
  expect(screen.getAllByTestId('RecentOrderTile:Item')[0]).toHaveTextContent('3')
  expect(orderRequests()[0].query).toContain('limit=25')
  await press('RecentOrderTile:Order1')
  expect(shownRoute()?.params).toEqual({
    orderItemStatusId: 'O2_Shipped',
    orderDetails: {orderId: 'O2', deliveryType: 'sth'},
  })
})

it('asks for the password before the orders when their token is gone', async () => {
  await signIn()
  await updateEcommTokenInStorage('')
  openScreen('plp')
  await press('MoreTopTabsOrderContainer:TestID')
  const password = await screen.findByTestId('KXSecureTextInput:InputText')
  expect(orderRequests()).toEqual([])
  fireEvent.changeText(password, 'Kovex2026!')
  await press('KXRefreshTokenLogin:LoginButton')
  await waitFor(() => expect(orderRequests()[0]?.query).toContain('limit=25'))
  expect(shownRoute()?.name).toBe('OrderList')
})

it.each([
  ['ann@example.com', 'myFavoriteBox', 'ShoppingList'],
  ['cleo@example.com', 'myFavoriteBox', 'Plp'],
  ['ann@example.com', 'myStoreDetails', 'StoreDetails'],
  ['ann@example.com', 'redeemCoupons', 'Plp'],
  ['bob@example.com', 'redeemCoupons', 'TabCoupons'],
])('without e-commerce %s gets from the tile %s to %s', async (email, tile, name) => {
  await configureApp({IS_ECOMMERCE_ENABLED: 'false'})
  await signIn(email)
  const apiResponse = [{favoriteId: 'L1'}, {favoriteId: 'L2'}]
  store.dispatch(fetchAllFavoritesAPISuccess({responseData: {isSuccess: true, apiResponse}, number: 1}))
  openScreen('plp')
  expect(await screen.findByTestId('MyFavoriteBox:lists')).toHaveTextContent('2 Lists')
  await press(`PlpIdleSearch:${tile}`)
  await waitFor(() => expect(shownRoute()?.name).toBe(name))
})
