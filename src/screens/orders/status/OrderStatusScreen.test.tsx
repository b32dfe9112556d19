import {CommonActions} from '@react-navigation/native'
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, fill} from '@/test/steps'
import {logOutUser, saveGuestFlagInStorage} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {device, openAlert, pressAlertButton} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {GetAllOrdersSuccess} from '@/slices/order'
import {getOrderDetailAPIFailure} from '@/slices/orderDetail'
import {getOrderStatusParams} from '@/utils/orderStatus'
import {readUserCredentials, updateEcommTokenInStorage} from '@/utils/userStorage'

const ORDERS = '/order-exp-svc/*'
const READY = 'Your order is ready for pickup'

const linkTo = (orderId?: string) => ({
  isFullOrder: true,
  isComingFromDeepLink: true,
  orderDetails: {orderId},
})
const openLink = (orderId?: string) => openScreen('orderStatusScreen', linkTo(orderId))
const followLinkAgain = (orderId: string) =>
  act(() => navigationRef.dispatch(CommonActions.navigate('OrderStatus', linkTo(orderId))))

const rowOf = (itemStatus: 'Shipped' | 'Processing', deliveryType: string) => ({
  orderId: 'KX90001',
  orderItemStatusId: `KX90001_${itemStatus}`,
  itemStatus,
  deliveryType,
  shippingDetails: {address1: `${deliveryType} street`, city: 'Bay', state: 'VA'},
  items: [{productId: 'A', quantity: 2, priceInfo: {unitPrice: 5, amount: 10}}],
  totalPriceInfo: {subTotal: 10, tax: 0.5, total: 10.5},
})

const openRow = async (status: 'Shipped' | 'Processing' = 'Processing') => {
  await signIn()
  const rows = [rowOf(status, 'first'), rowOf(status, 'second')]
  store.dispatch(GetAllOrdersSuccess({responseData: rows}))
  openScreen('orderStatusScreen', getOrderStatusParams(rows[1]))
  await screen.findByText('second street')
}

const logInAgain = async () => {
  await fill('KXSecureTextInput:InputText', 'Kovex2026!')
  fireEvent.press(screen.getByTestId('KXRefreshTokenLogin:LoginButton'))
}

describe('from the history', () => {
  it.each([
    ['Processing', 'second street,Bay,VA'],
    ['Shipped', ''],
  ] as const)('reports its amounts, and no address but a store’s: %s', async (status, location) => {
    await openRow(status)
    expect(eventsNamed('view_item_list')).toMatchObject([
      {data: {tax: 0.5, value: 10.5, items: [{quantity: 2, price: 5, location_id: location}]}},
    ])
  })

  it.each([
    ['Items In Order (1)', {isFullOrder: false, orderDetails: {deliveryType: 'second'}}],
    ['View Full Order Details', {isFullOrder: true, orderDetails: {orderStatus: 'ReadyForPickup'}}],
  ])('opens "%s" after the sign-in that it needs', async (link, params) => {
    await openRow()
    // Left by the last onboarding step of Zolvane.
    saveGuestFlagInStorage(true)
    await updateEcommTokenInStorage('')
    fireEvent.press(screen.getByText(link))
    await logInAgain()
    await screen.findByText('ViewOrderDetails')
    expect(shownRoute()?.params).toMatchObject(params)
  })

  it('stays when the details are refused', async () => {
    await openRow()
    sandbox.fail('GET', ORDERS, 401)
    fireEvent.press(screen.getByText('View Full Order Details'))
    await waitFor(() => expect(openAlert()?.message).toMatch(/available shortly/))
    expect(shownRoute()?.name).toBe('OrderStatus')
  })

  it('asks for nothing when the shopper goes on at once', async () => {
    await openRow()
    fireEvent.press(screen.getByText('View Full Order Details'))
    fireEvent.press(screen.getByText('Buy Again'))
    await act(readUserCredentials)
    expect(store.getState().orderDetailReducer.dataLoading).toBe(false)
  })

  it('opens nothing once the shopper has gone on', async () => {
    await openRow()
    sandbox.answer({method: 'GET', path: ORDERS, delay: 200})
    fireEvent.press(screen.getByText('View Full Order Details'))
    await screen.findByTestId('OrderStatus:Loader')
    fireEvent.press(screen.getByText('Buy Again'))
    await waitFor(() => expect(store.getState().orderDetailReducer.orderDetailData).toBeDefined())
    expect(shownRoute()?.name).toBe('ProductDetail')
  })
})

describe('from a link', () => {
  it('shows its order, whatever failed before', async () => {
    await signIn()
    store.dispatch(getOrderDetailAPIFailure({errorMessage: 'Of another order'}))
    openLink('KX90003')
    await screen.findByText(READY)
    expect(screen.getByText('Part of Your Order Was Unable to be Fulfilled')).toBeVisible()
    expect(device.alerts).toEqual([])
    fireEvent.press(screen.getByTestId('KxAppHeader:BackIcon'))
    expect(shownRoute()?.name).toBe('TabMore')
  })

  it('shows the order of a second link in place of the first', async () => {
    await signIn()
    openLink('KX90001')
    await screen.findByText(READY)
    followLinkAgain('KX90004')
    await screen.findByText('Your order has shipped')
    expect(sandbox.requests('/order-exp-svc')).toHaveLength(2)
  })

  it('asks for the password after a 401, and heeds the answer that follows', async () => {
    await signIn()
    sandbox.fail('GET', ORDERS, 401)
    openLink('KX1')
    await logInAgain()
    await waitFor(() =>
      expect(openAlert()).toMatchObject({title: 'Order #KX1', message: 'We could not find this order'}),
    )
    act(() => pressAlertButton('Ok'))
    expect(shownRoute()?.name).toBe('TabHome')
  })

  it('leads to the sign-in each time where nobody is signed in, and shows the order afterwards', async () => {
    openLink('KX90001')
    await screen.findByText('Login')
    followLinkAgain('KX90001')
    await screen.findByText('Login')
    await act(signIn)
    act(() => navigationRef.goBack())
    await screen.findByText(READY)
  })

  it.each([undefined, '', '..'])('neither asks nor tells anything for the id %j', async orderId => {
    await signIn()
    openLink(orderId)
    await screen.findByTestId('OrderStatus:Container')
    await act(() => updateEcommTokenInStorage(''))
    expect([sandbox.requests('/order-exp-svc'), device.alerts]).toEqual([[], []])
  })

  it('shows a guest nothing of an order or of the last shopper, and closes on the return from the sign-in', async () => {
    await signIn()
    logOutUser()
    openLink('KX90001')
    await screen.findByText('Login')
    const covered = {includeHiddenElements: true}
    expect(screen.getByText('Order Status', covered)).toBeOnTheScreen()
    expect(screen.queryByText(/@example|Order Details/, covered)).toBeNull()
    expect(screen.queryByTestId(/^OrderStatus\w+:/, covered)).toBeNull()
    act(() => navigationRef.goBack())
    expect(shownRoute()?.name).toBe('Plp')
  })
})
