/*
 * Drives the card sheet through the running app as a shopper would: sign in, open checkout, fill
 * in the form and save. The sandbox answers the requests and records them, while the device mock
 * supplies the connection, the settings and the list of events. Tests start from
 * `openFilledSheet`, whose entries are valid unless a test overrides one. They then check what was
 * sent, what is shown or which route is open.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {Modal} from 'react-native'
import {configureApp, openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, pressText, waitUntilGone} from '@/test/steps'
import {sheetTiming} from '@/components/sheet/sheetTiming'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, setConnected} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {cartSuccess} from '@/slices/cart'
import {verifiedAddressFailure} from '@/slices/verifiedAddress'
import type {CartRecord} from '@/types/cart'

const TOKENISATION = '/__vendor/payment-gateway/pts/v2/payments'
const INSTRUMENT = '/__vendor/payment-gateway/tms/*'
const ADDRESS = '/address-exp-svc/v1/address'
const FALLBACK = 'Unable to validate payment details, please try again later.'
const VISA = '4111111111111111'

// Also puts back properties changed with `jest.replaceProperty`, such as the sheet timing below.
afterEach(() => jest.restoreAllMocks())

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID))
const type = (entries: Record<string, string>) => {
  for (const [testID, text] of Object.entries(entries)) fireEvent.changeText(screen.getByTestId(testID), text)
}
/**
 * Matches any test ID that ends in ':Loader', so it covers the loader of the sheet and that of the
 * screen behind it.
 */
const settled = () => waitUntilGone(/:Loader$/)
/**
 * An array in `toMatchObject` must match in length too, so this also proves that exactly one
 * tokenisation request was sent.
 */
const expectBillTo = (billTo: object) =>
  expect(sandbox.requests(TOKENISATION)).toMatchObject([{body: {orderInformation: {billTo}}}])

const openSheet = async () => {
  // The action's test ID belongs to the shared header component, so the search is limited to the
  // payment header.
  const header = within(screen.getByTestId('CheckoutComponent:PaymentHeader'))
  fireEvent.press(header.getByTestId('CartCheckoutHeader:RightAction'))
  fireEvent.press(await screen.findByTestId('PaymentOptionModal:Continue'))
  await screen.findByTestId('Address:Sheet')
}

/**
 * Some defaults are untidy on purpose: a trailing blank, the digit in 'Ann2', the hyphen after the
 * ZIP code and a formatted phone number. They let the tests see what the fields filter out.
 * `changes` is spread last and so replaces defaults by test ID.
 */
const openFilledSheet = async (changes: Record<string, string> = {}) => {
  await configureApp()
  await signIn()
  openScreen('checkout')
  await screen.findByTestId('KXSubTotalItemButton:SubTotal')
  await openSheet()
  type({
    'Card:NameOnCard': 'Ann Miller ',
    'Card:CardNumber': '4111 1111 1111 1111',
    'Card:Expiration': '1249',
    'Card:CVV': '123',
    'Address:FirstName': 'Ann2',
    'Address:LastName': 'Miller',
    'Address:AddressLine1': '45 Maple Ct',
    'Address:City': 'Chesapeake',
    'Address:ZipCode': '23320-',
    'Address:Phone': '+1 (757) 555-0100',
    ...changes,
  })
  // The state cannot be typed; it is picked from its own sheet.
  press('Address:State')
  await pressText('Virginia')
  // Typing the first address line starts a search for suggestions. Waiting for it here keeps a
  // late answer from falling into the steps of the test.
  await waitFor(() => expect(store.getState().addressTypeAheadReducer.addressSuccess).toBe(true))
}

it('sends what the fields show to the gateway only, and offers the rest again for editing', async () => {
  await openFilledSheet()
  expect(screen.getByTestId('Card:VisaSelected')).toBeVisible()
  // Pressed twice in a row: `expectBillTo` then shows that the second press sent nothing more.
  press('Address:Save')
  press('Address:Save')
  expect(await screen.findByText('Visa *1111')).toBeVisible()
  expectBillTo({
    firstName: 'Ann',
    lastName: 'Miller',
    address1: '45 Maple Ct ',
    phoneNumber: '7575550100',
    email: 'ann@example.com',
  })
  expect(eventsNamed('add_payment_info')).toMatchObject([{data: {payment_type: 'CardPayment'}}])
  // Looks through the whole state and all events for the full card number, which may reach the
  // gateway but must not be kept or logged.
  expect(JSON.stringify([store.getState(), device.events])).not.toContain(VISA)

  await openSheet()
  expect(screen.getByText('Edit Card')).toBeVisible()
  expect(screen.getByTestId('Card:NameOnCard')).toHaveDisplayValue('Ann Miller')
  // The number has to be typed again, while the name and the address come back.
  expect(screen.getByTestId('Card:CardNumber')).toHaveDisplayValue('')
  expect(screen.getByTestId('Address:LastName')).toHaveDisplayValue('Miller')
  expect(screen.getByTestId('Address:City')).toHaveDisplayValue('Chesapeake')
})

// Each row spoils one field of a valid form. '378282246310005' passes as a number, but the default
// CVV '123' does not fit that kind of card, so the error is about the CVV. '0120' is January 2020
// and has passed.
it.each([
  ['Card:NameOnCard', '7', 'Name on card is required'],
  ['Card:CardNumber', '5011111111111111', 'Please enter valid card number.'],
  ['Card:CardNumber', '378282246310005', 'Please enter valid card CVV.'],
  ['Card:Expiration', '0120', 'Please enter valid card expiration date.'],
  ['Address:City', ' ', 'City is required'],
  ['Address:ZipCode', '2332', 'Please enter a valid 5-digit ZIP code'],
  ['Address:Phone', '757555', 'Please enter a valid 10-digit phone number'],
])('stops at %s "%s"', async (testID, text, message) => {
  await openFilledSheet({[testID]: text})
  press('Address:Save')
  expect(screen.getByText(message)).toBeVisible()
  // Checked right after the press: the form stops before any work starts.
  expect(screen.queryByTestId('Address:Loader')).toBeNull()
})

// The suggestion brings the ZIP code '23320-5108', which is sent whole if left alone. Typing
// '23999' over it must win, but then the address no longer matches and the shopper has to confirm
// it as entered.
it.each([
  [undefined, '23320-5108'],
  ['23999', '23999'],
])('after a completion and the ZIP code %s sends %s', async (zipCode, postalCode) => {
  await openFilledSheet({'Address:AddressLine1': '903 JUN'})
  fireEvent.press(await screen.findByText(/^903 Juniper Ln,/))
  await screen.findByDisplayValue('903 Juniper Ln')
  if (zipCode) type({'Address:ZipCode': zipCode})
  press('Address:Save')
  if (zipCode) await pressText('Use Address as Entered')
  await screen.findByText('Visa *1111')
  expectBillTo({postalCode})
})

it('fills in the same suggestion again without a second request', async () => {
  await openFilledSheet({'Address:AddressLine1': '903 JUN'})
  fireEvent.press(await screen.findByText(/^903 Juniper Ln,/))
  await screen.findByDisplayValue('903 Juniper Ln')
  // Changes the city as well, so that the second choice has something to restore.
  type({'Address:City': 'Norfolk', 'Address:AddressLine1': '903 Jun'})
  fireEvent.press(await screen.findByText(/^903 Juniper Ln,/))
  expect(screen.getByTestId('Address:AddressLine1')).toHaveDisplayValue('903 Juniper Ln')
  expect(screen.getByTestId('Address:City')).toHaveDisplayValue('Chesapeake')
  // Searches and lookups share one path. Only a lookup has a query that starts with 'id=', and a
  // single one means the second choice needed no request.
  expect(sandbox.requests(ADDRESS).filter(({query}) => query.startsWith('id='))).toHaveLength(1)
})

const soldOut = (cart: CartRecord) => ({...cart, outOfStockItems: cart.items})
/**
 * Stores an earlier order, already found, under another cart ID. The cart itself is returned as a
 * copy with the same contents.
 */
const found = (cart: CartRecord) => {
  LocalStorage.saveItem(StorageKeys.OPEN_ORDER, {cartId: 'ordered', sentAt: Date.now(), isFound: true})
  return {...cart}
}

it.each([
  ['the cart, as an item is sold out', soldOut, 'Cart'],
  ['the orders, as an earlier one is found', found, 'TabMore'],
])('closes the list of states before checkout leaves for %s', async (_, change, route) => {
  await openFilledSheet()
  press('Address:State')
  await screen.findByTestId('Address:StateSheet')
  // Raises the dismissal time far beyond the length of the test, so that the change of route at
  // the end follows from the `onDismiss` call.
  jest.replaceProperty(sheetTiming, 'dismissal', 20_000)
  // The modals come in render order: the form first, then the list of states in its overlay.
  const [form, states] = screen.UNSAFE_getAllByType(Modal)
  const cart = store.getState().cartReducer.cartData as CartRecord
  act(() => void store.dispatch(cartSuccess({responseData: change(cart)})))
  await waitFor(() => expect(states.props.visible).toBe(false))
  expect(form.props.visible).toBe(true)
  expect(shownRoute()?.name).toBe('Checkout')
  // Reports the list as gone. Until then the route must stay at checkout, since the list is still
  // closing.
  act(() => states.props.onDismiss())
  expect(shownRoute()?.name).toBe(route)
})

// The first save is abandoned with 'Edit Address', so the second one has to offer the corrections
// again. The chosen street replaces the first line only: '300 Dogwood Cir' and the second line
// 'Rear' are sent as '300 Dogwood Cir Rear'.
it('goes back from the corrections to the form, and on with the chosen one', async () => {
  await openFilledSheet({'Address:AddressLine1': '300 Dogwood', 'Address:AddressLine2': 'Rear'})
  press('Address:Save')
  await pressText('Edit Address')
  press('Address:Save')
  await pressText('300 Dogwood Cir')
  press('SuggestedAddress:UseSuggestedAddress')
  await screen.findByText('Visa *1111')
  expectBillTo({address1: '300 Dogwood Cir Rear', postalCode: '23320'})
})

it('takes an address that cannot be verified as entered, whatever an earlier try has left', async () => {
  await openFilledSheet({'Address:AddressLine1': '300 Dogwood'})
  // Leaves an old failure in the state, which must not affect the new attempt.
  act(() => void store.dispatch(verifiedAddressFailure({errorMessage: 'Old'})))
  sandbox.answer({method: 'GET', path: ADDRESS, status: 503})
  press('Address:Save')
  await screen.findByText('Visa *1111')
  // A failed verification is no error for the shopper: the card is saved and no error event is
  // sent.
  expect(eventsNamed('error_message')).toEqual([])
})

/**
 * Returns a function, so the answer is set when a test calls it and not while the table of cases
 * is built.
 */
const gatewayAnswers = (status: number, body?: unknown) => () =>
  sandbox.answer({method: 'POST', path: TOKENISATION, status, body})

it.each([
  ['no connection', () => act(() => setConnected(false)), 'Network Error.-Please try again.'],
  ['no settings', () => Object.assign(device, {remoteConfig: undefined}), `Error-${FALLBACK}`],
  [
    'a wrong secret',
    () => Object.assign(device.remoteConfig ?? {}, {CyberSourceMerchantSecretKey: ''}),
    'Error-Authentication failed',
  ],
  ['a refusal without a reason', gatewayAnswers(201, {status: 'DECLINED'}), `Error-${FALLBACK}`],
  ['a page in place of an answer', gatewayAnswers(200, '<html></html>'), `Error-${FALLBACK}`],
  ['a server error', gatewayAnswers(502), `Error-${FALLBACK}`],
])('keeps the entries and tells of %s', async (_, prepare, banner) => {
  await openFilledSheet()
  // Runs after the form is filled, because signing in and opening checkout need a working
  // connection and settings.
  prepare()
  press('Address:Save')
  await screen.findByTestId('KXError:ErrorMessageDesc')
  await settled()
  // The event joins the title and the description of the banner with a hyphen, as in
  // 'Error-Authentication failed'.
  expect(eventsNamed('error_message')).toMatchObject([{data: {event_parameter3: banner}}])
  expect(screen.getByTestId('Card:CardNumber')).toHaveDisplayValue(VISA)
})

// Here the gateway accepts the request, but its answers lack something needed to go on. Typing the
// card again in the sheet would not help, so the sheet closes and checkout shows the error.
it.each([
  ['names no instrument', gatewayAnswers(201, {status: 'AUTHORIZED'})],
  [
    'has no address for it',
    () => sandbox.answer({method: 'GET', path: INSTRUMENT, status: 200, body: {card: {}}}),
  ],
])('leaves checkout with its payment error when the gateway %s', async (_, prepare) => {
  await openFilledSheet()
  prepare()
  press('Address:Save')
  expect(await screen.findByText('Please review payment details and try again.')).toBeVisible()
  await settled()
  expect(screen.queryByTestId('Address:Sheet')).toBeNull()
})
