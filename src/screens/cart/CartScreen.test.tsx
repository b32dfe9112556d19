/*
 * Opens the cart screen against a sandbox service and checks what the shopper sees, which requests
 * went out and which analytics events were recorded. Apart from the guest case, a test signs a
 * sample shopper in, opens the screen, acts, and then waits for rendered text or recorded
 * requests. The tests share the Redux store with the running screen, so they can also dispatch a
 * cart or a login to it in place of a service answer. Sandbox answers are set up before the press
 * or the opening that needs them, and some are delayed to hold a request open while something else
 * happens.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, press, pressText, waitUntilGone} from '@/test/steps'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readPreferredStore} from '@/localStorage/profile'
import {navigationRef} from '@/navigation/navigationRef'
import {screens} from '@/navigation/screens'
import {setAppState} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {cartSuccess} from '@/slices/cart'
import {setSignInTarget, userLoginAPISuccess} from '@/slices/login'
import type {CartRecord} from '@/types/cart'
import {updateEcommTokenInStorage} from '@/utils/userStorage'
import {runWaitingSteps} from '@/utils/whenActive'

/**
 * Limits queries to one row, because labels such as "add quantity" occur on more than one line.
 * KX10001 gives the test ID CartProduct:Row-line-KX10001.
 */
const line = (productId: string) => within(screen.getByTestId(`CartProduct:Row-line-${productId}`))
/**
 * The read made on opening counts too, so a reload shows up here as a second GET.
 */
const sent = (method: string) => sandbox.requests('/cart-exp-svc').filter(other => other.method === method)
/**
 * Reads the store at the moment of the call. The cast holds only after a cart has been loaded.
 */
const shownCart = () => store.getState().cartReducer.cartData as CartRecord
const settled = () => waitUntilGone('CartTab:Loader')

/**
 * Returns once the lines are on screen, so presses find their rows. Without an email, the default
 * shopper's cart holds quantities 2 and 1, which the header counts as 3 items.
 */
const openCart = async (email?: string) => {
  await signIn(email)
  openScreen('cart')
  await screen.findByTestId('CartProduct:List')
}

it('asks a guest to log in, and reads no cart', async () => {
  openScreen('cart')
  expect(await screen.findByText('Account Login Required')).toBeVisible()
  expect(sent('GET')).toEqual([])
})

it('calls the cart empty only once it has been read', async () => {
  await signIn('bob@example.com')
  // The delay keeps the read pending, so the next check sees the screen before it can know that
  // the cart is empty.
  sandbox.answer({method: 'GET', path: '/cart-exp-svc/*', delay: 100})
  openScreen('cart')
  await screen.findByTestId('CartTab:Container')
  expect(screen.queryByText('Your Cart is Empty')).toBeNull()
  expect(await screen.findByText('Explore Product Categories')).toBeVisible()
  expect(eventsNamed('screen_view').at(-1)?.data.screen_name).toBe('cartEmpty')
})

it('sets a new quantity, and header, line and total follow the answer', async () => {
  // Set before the cart is opened, so that the first read already carries the sale price.
  sandbox.state('products', {KX10001: {price: {listPrice: 6.5, salePrice: 5.25}}})
  await openCart()
  expect(eventsNamed('view_cart')).toMatchObject([
    {data: {screen_name: 'cart', items: [{quantity: 2}, {quantity: 1}]}},
  ])
  fireEvent.press(line('KX10001').getByLabelText('add quantity'))
  expect(await screen.findByText(/\(4 Items\)/)).toBeVisible()
  // The request carries the resulting quantity, 3, not the step of 1.
  expect(sent('PUT')[0].body).toMatchObject({cart: {items: [{productId: 'KX10001', quantity: 3}]}})
  expect(line('KX10001').getByTestId('count:Text')).toHaveTextContent('3')
  expect(line('KX10001').getByTestId('CartProduct:Item-line-KX10001')).toHaveTextContent(
    /^\$15\.75SALE \$5\.25 eachWas \$6\.50 each/,
  )
  // Three units at 5.25 make 15.75, and the other line adds 1.25, which gives 17.00. The tax of
  // 1.02 brings the estimated total to 18.02.
  expect(screen.getByTestId('KXCartHeaderSubHeading:TestID')).toHaveTextContent(/^\$17\.00 /)
  expect(screen.getByTestId('KXOrderSummary:Container')).toHaveTextContent(
    'Order SummaryItem Total$17.00Estimated Tax$1.02Estimated Total$18.02',
  )
  expect(eventsNamed('update_quantity')).toMatchObject([
    {data: {metric1: 3, metric2: 5.25, value: 15.75, event_parameter5: 'KX10001'}},
  ])
})

it('shows the quantity that the service grants', async () => {
  await openCart()
  // The refusal carries the cart as it stood before the press, so the granted quantity is still 2.
  sandbox.answer({method: 'PUT', path: '/cart-exp-svc/*', status: 409, body: {cart: shownCart()}})
  fireEvent.press(line('KX10001').getByLabelText('add quantity'))
  // There is no wait here: the row must show 3 at once, before the service has answered. The check
  // after it waits for the step back to 2.
  expect(line('KX10001').getByTestId('count:Text')).toHaveTextContent('3')
  await waitFor(() => expect(line('KX10001').getByTestId('count:Text')).toHaveTextContent('2'))
})

it('removes a line once, however often Delete is pressed', async () => {
  await openCart()
  const button = line('KX10001').getByTestId('CartProduct:Delete')
  fireEvent.press(button)
  // The second press comes while the first removal is under way. removeLines remembers the line
  // object and skips it, so a single DELETE goes out.
  fireEvent.press(button)
  expect(await screen.findByText(/\(1 Items\)/)).toBeVisible()
  expect(sent('DELETE')).toHaveLength(1)
  expect(eventsNamed('remove_from_cart')).toMatchObject([{data: {quantity: 2, price: 7.5, value: 15}}])
})

it('holds the shopper until the lines that are out of stock are removed', async () => {
  await openCart('gus@example.com')
  await pressText('Remove this item from cart')
  expect(await screen.findByText(/\(1 Items\)/)).toBeVisible()
  // Both missing lines go into one request, with their IDs joined by a comma.
  expect(sent('DELETE')[0].path).toMatch(/items\/line-KX10003,line-KX10004$/)
  expect(screen.queryByText('Out of Stock')).toBeNull()
})

it('offers other stores, or an empty cart, when the store takes no orders', async () => {
  await signIn()
  // Spreads the stored store, so that nothing but the closed flag changes.
  LocalStorage.saveItem(StorageKeys.USER_STORE, {...readPreferredStore(), temporarilyClosed: true})
  openScreen('cart')
  await pressText('Check Nearby Stores')
  expect(shownRoute()).toMatchObject({name: 'KXChooseAStore', params: {isCartScreen: true}})
  act(() => navigationRef.goBack())
  // Returning to the cart reads it again. The stock sheet gets no cart until that read is current,
  // so its button can't be pressed before then.
  await waitFor(() => expect(sent('GET')).toHaveLength(2))
  await settled()
  await pressText('Continue and Remove Items')
  expect(await screen.findByText('Explore Product Categories')).toBeVisible()
  expect(store.getState().cartReducer.cartCount).toBe(0)
})

it('shows a new pickup warning after one was closed', async () => {
  await openCart()
  const warn = (nonBopisProductsWarning: string) =>
    act(() => void store.dispatch(cartSuccess({responseData: {...shownCart(), nonBopisProductsWarning}})))
  warn('Not the soap')
  fireEvent.press(screen.getByTestId('KXError:CrossButton'))
  // The same text stays closed even though a new cart object brought it. A different text must be
  // shown again, as the next step checks.
  warn('Not the soap')
  expect(screen.queryByText('Not the soap')).toBeNull()
  warn('Not the towels')
  expect(screen.getByText('Not the towels')).toBeVisible()
})

it('says so and reads the cart again when PayPal does not know it', async () => {
  await openCart()
  sandbox.fail('POST', '/payment-exp-svc/*', 404)
  fireEvent.press(screen.getByTestId('KXButton:PayPal'))
  await waitFor(() => expect(sent('GET')).toHaveLength(2))
  expect(await screen.findByText("Your request can't be completed at this moment.")).toBeVisible()
  const hold = (cart: CartRecord | never[]) =>
    act(() => void store.dispatch(cartSuccess({responseData: cart})))
  // Taken before the slice is emptied, because shownCart reads the slice and would return the
  // empty list afterwards.
  const cart = shownCart()
  hold([])
  // An empty slice followed by a cart with another ID must bring the lines back without the old
  // PayPal message.
  hold({...cart, cartId: 'next'})
  expect(screen.getByTestId('CartProduct:List')).toBeVisible()
  expect(screen.queryByTestId('PdpCartScreen:RequestFailed')).toBeNull()
})

it('takes the message of a failed PayPal start away at the next try', async () => {
  await openCart()
  sandbox.fail('POST', '/payment-exp-svc/*', 404)
  await press('KXButton:PayPal')
  // Waits for the status of both reads, not just for their sending, so that the reload is over
  // before the second try.
  await waitFor(() => expect(sent('GET')).toMatchObject([{status: 200}, {status: 200}]))
  await settled()
  await screen.findByText('Please try again.')
  // The failure set up above covers one request, so this try reaches the approval page.
  await press('KXButton:PayPal')
  await screen.findByTestId('PayPalComponent:WebView')
  expect(screen.queryByTestId('PdpCartScreen:RequestFailed')).toBeNull()
})

it('hears nothing of a PayPal start that is refused after checkout’s options were closed', async () => {
  await signIn()
  openScreen('cart', undefined, {beside: {Checkout: screens.CheckOutScreen}})
  await press('KXButton:Checkout')
  await screen.findByTestId('KXSubTotalItemButton:SubTotal')
  const header = within(screen.getByTestId('CheckoutComponent:PaymentHeader'))
  fireEvent.press(header.getByTestId('CartCheckoutHeader:RightAction'))
  await pressText('Pay With PayPal')
  // The delay leaves time to close the payment options before the refusal arrives.
  sandbox.fail('POST', '/payment-exp-svc/*', 404, 'Unknown', {delay: 300})
  fireEvent.press(screen.getByText('Continue'))
  await press('PaymentOptionModal:Close')
  await waitFor(() => expect(sandbox.requests('/payment-exp-svc')).toMatchObject([{status: 404}]))
  // Goes back only after the refusal has been handled. Before that, a missing message would prove
  // nothing.
  await waitFor(() => expect(store.getState().payPalPaymentReducer.payPalLoading).toBe(false))
  act(() => navigationRef.goBack())
  await screen.findByTestId('CartProduct:List')
  expect(screen.queryByTestId('PdpCartScreen:RequestFailed')).toBeNull()
})

it.each([
  ['refuses the token of an earlier sign-in', () => sandbox.fail('POST', '/payment-exp-svc/*', 401)],
  ['can’t be asked without a token', () => updateEcommTokenInStorage('')],
])('asks for the password when PayPal %s', async (_, prepare) => {
  await openCart()
  const earlier = {isLoginSuccessful: true, loginResponse: sandbox.user(), errorMessage: ''}
  // Leaves the result of an earlier login in the slice. The password sheet must not take it for
  // its own success, hence the check that no signin_succeeded event was recorded.
  act(() => void store.dispatch(userLoginAPISuccess(earlier)))
  await prepare()
  fireEvent.press(screen.getByTestId('KXButton:PayPal'))
  expect(await screen.findByText('Login Required')).toBeVisible()
  expect(eventsNamed('signin_succeeded')).toEqual([])

  await press('KXRefreshTokenLogin:Close')
  await waitUntilGone('KXRefreshTokenLogin:Sheet')
  // Sets the failure up again for the second try, which must open the sheet once more after it was
  // closed.
  await prepare()
  fireEvent.press(screen.getByTestId('KXButton:PayPal'))
  expect(await screen.findByText('Login Required')).toBeVisible()
})

// The buttons are functions because the rows don't exist yet when this table is built, and each
// round looks its button up afresh.
it.each([
  ['a quantity', () => line('KX10001').getByLabelText('add quantity')],
  ['a removal', () => line('KX10001').getByTestId('CartProduct:Delete')],
])('asks for the password, over the full cart, when %s can’t be sent without a token', async (_, button) => {
  await openCart()
  await updateEcommTokenInStorage('')
  // The second round shows that closing the sheet doesn't block the line. removeLines forgets a
  // line whose removal wasn't sent, so Delete asks for the password again.
  for (const _ of ['first', 'second']) {
    fireEvent.press(button())
    expect(await screen.findByText('Login Required')).toBeVisible()
    await press('KXRefreshTokenLogin:Close')
    await waitUntilGone('KXRefreshTokenLogin:Sheet')
  }
  expect(screen.getByText(/\(3 Items\)/)).toBeVisible()
  // The one request is the read made on opening; neither round reached the service.
  expect(sandbox.requests('/cart-exp-svc')).toHaveLength(1)
})

it('lets the password sheet take the place of the missing lines, until the cart is read again', async () => {
  await openCart('gus@example.com')
  await updateEcommTokenInStorage('')
  await pressText('Remove this item from cart')
  expect(await screen.findByText('Login Required')).toBeVisible()
  expect(screen.queryByText('Out of Stock')).toBeNull()
  await press('KXRefreshTokenLogin:Close')
  await waitUntilGone('KXRefreshTokenLogin:Sheet')
  expect(screen.queryByText('Out of Stock')).toBeNull()

  // The copy has the same content but is a new object. StockSheets compares carts by identity, so
  // this counts as a fresh load and the sheet opens again.
  act(() => void store.dispatch(cartSuccess({responseData: {...shownCart()}})))
  expect(await screen.findByText('Out of Stock')).toBeVisible()
})

it.each([
  ['isn’t told', 'while the token is valid', 429, 'Checkout'],
  ['asks for the password', 'if the token was rejected', 401, 'Cart'],
])('a PayPal refusal that arrives in checkout %s %s', async (_, __, status, route) => {
  await signIn()
  openScreen('cart', undefined, {beside: {Checkout: screens.CheckOutScreen}})
  // Half a second keeps the PayPal request open until checkout has replaced the cart on screen.
  sandbox.answer({method: 'POST', path: '/payment-exp-svc/*', status, delay: 500})
  await press('KXButton:PayPal')
  await press('KXButton:Checkout')
  await screen.findByTestId('KXSubTotalItemButton:SubTotal')
  await waitFor(() => expect(sandbox.requests('/payment-exp-svc')).toMatchObject([{status}]))
  // Gives the app time to react to the answer, since the 429 case expects that nothing happens.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(shownRoute()?.name).toBe(route)
  expect(screen.queryAllByText('Login Required')).toHaveLength(status === 401 ? 1 : 0)
})

it.each([
  ['on the return from another screen', false],
  ['unless the shopper has signed in there', true],
])('asks for a password that was needed while the app was away: %s', async (_, hasSignedIn) => {
  await openCart()
  // The order matters: the password is asked for in the background, and another screen covers the
  // cart before the app becomes active. The request is therefore still open when the shopper goes
  // back.
  act(() => setAppState('background'))
  act(() => void store.dispatch(setSignInTarget('TabCart')))
  act(() => navigationRef.navigate('ProductDetail', {productId: 'KX10001'}))
  act(() => setAppState('active'))
  act(runWaitingSteps)
  const login = {isLoginSuccessful: true, loginResponse: sandbox.user(), errorMessage: ''}
  if (hasSignedIn) act(() => void store.dispatch(userLoginAPISuccess(login)))
  act(() => navigationRef.goBack())
  await screen.findByTestId('CartProduct:List')
  expect(screen.queryAllByText('Login Required')).toHaveLength(hasSignedIn ? 0 : 1)
  expect(eventsNamed('signin_succeeded')).toEqual([])
})
