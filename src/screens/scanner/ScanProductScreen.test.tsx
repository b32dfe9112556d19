/*
 * Drives the whole scanner screen: codes are fired at the camera element or typed, and the tests
 * then read the screen, the requests recorded by the sandbox, the analytics events and the route.
 * `open` has to run before `scan` and `typeCode`, which need a mounted screen.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {productOf} from '@/test/fixtures'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, press} from '@/test/steps'
import {openAlert, setAppState} from '@/platform/__mocks__/device'
import {readScanHistory, saveScanHistoryData} from './storedScans'

const products = '/search-exp-svc/v1/search/products'
const towels = '2000115100013'
const cola = '2000101101017'
const water = '2000101101048'
const cross = 'KXScanOptionComponent:CrossImageId'
/**
 * Opens the screen in the mode that checks each product against this coupon.
 */
const qualifyMode = {showBack: true, checkIfProductQualify: true, couponId: '500101'}

/**
 * Hidden elements count too, because the last test reads the camera after the product page has
 * covered it.
 */
const camera = () => screen.getByTestId('BarcodeScanner:Camera', {includeHiddenElements: true})
/**
 * Calls the camera's `onCode`. The default symbology makes the data a product barcode.
 */
const scan = (data: string, symbologyType = 'ean13') =>
  fireEvent(camera(), 'code', {data, symbologyType, symbology: symbologyType})
/**
 * The codes asked for, in order, so one comparison checks both which lookups were made and how
 * many.
 */
const lookups = () => sandbox.requests(products).map(({query}) => new URLSearchParams(query).get('upcs'))

const open = async (params?: object) => {
  openScreen('scanProductScreen', params)
  await screen.findByText('Scan Bar or QR Codes')
}

/**
 * Needs the option buttons on the screen, so an open result must be closed first.
 */
const typeCode = (code: string) => {
  fireEvent.press(screen.getByText('Enter Code'))
  fireEvent.changeText(screen.getByTestId('KXScanOptionComponent:EnterBarCodeInput'), code)
  fireEvent.press(screen.getByText('Submit'))
}

it('looks a held code up once, with its price, and lists it afterwards', async () => {
  await open()
  scan(towels)
  expect(await screen.findByText('Customers Also Bought')).toBeVisible()
  // A camera held over a code keeps reporting it. The counts at the end show that the repeat
  // caused neither a request nor an event.
  scan(towels)
  expect(screen.getByTestId('ProductTile:SalePrice')).toHaveTextContent(/6.*50/)

  fireEvent.press(screen.getByTestId(cross))
  expect(await screen.findByTestId('ProductTile:ContentContainer:KX10001')).toBeVisible()
  expect(lookups()).toEqual([towels])
  expect(eventsNamed('scanning_completes')).toHaveLength(1)
})

it('reports the list of earlier scans once', async () => {
  saveScanHistoryData('500101', 'COUPON')
  // Saved last, so it comes first in the reported list.
  saveScanHistoryData('KX10001', 'PRODUCT')
  await open()
  await screen.findByTestId('ProductTile:ContentContainer:KX10001')
  // Changes the sheet while the history stays in it, which must not report the list again. The
  // comparison below also fails on a second event.
  await press('KXScanOptionComponent:EnterCodeButton')
  expect(eventsNamed('view_item_list')).toMatchObject([
    {data: {items: [{item_id: 'KX10001'}, {item_id: '500101'}]}},
  ])
})

it('shows nothing of the last product under the next', async () => {
  await open()
  scan(towels)
  await screen.findByText('Available Coupons')
  await screen.findByText('Customers Also Bought')
  // The next product gets no sections of its own, so one that still shows could only be left from
  // the towels.
  sandbox.fail('GET', '/coupons-exp-svc/*', 503)
  sandbox.fail('GET', '/product-exp-svc/*', 503)
  scan(cola)
  await screen.findByText(productOf('KX10101').name)
  expect(screen.queryByText('Available Coupons')).toBeNull()
  expect(screen.queryByText('Customers Also Bought')).toBeNull()
  expect(readScanHistory().map(({id}) => id)).toEqual(['KX10101', 'KX10001'])
})

// The `&` must arrive as part of the one `upcs` value and not start another parameter. A QR code
// makes no product request, whether its coupon is unknown or it has no coupon link.
it.each([
  ['code128', '5&cid=8', 'Not Found', ['5&cid=8']],
  ['qr', 'https://shop.example/coupon-details/999', 'Not Found', []],
  ['qr', 'https://shop.example/', 'Invalid Code', []],
])('answers the %s code %s with "%s"', async (symbology, code, title, asked) => {
  await open()
  scan(code, symbology)
  expect(await screen.findByText(title)).toBeVisible()
  expect(lookups()).toEqual(asked)
})

it('asks again when a failed code is typed again', async () => {
  await open()
  // Meant for the first lookup only; the second, for the same code, gets the product.
  sandbox.fail('GET', products, 404)
  typeCode(towels)
  await screen.findByText('Not Found')
  typeCode(towels)
  expect(await screen.findByText(productOf('KX10001').name)).toBeVisible()
})

it('takes no earlier answer for a code whose new lookup is refused', async () => {
  await open()
  scan(towels)
  await screen.findByText(productOf('KX10001').name)
  fireEvent.press(screen.getByTestId(cross))
  // Set once the first lookup has succeeded. If its answer were reused, the product would show and
  // a second completed scan would be counted.
  sandbox.fail('GET', products, 404)
  await screen.findByText('Scan Bar or QR Codes')
  typeCode(towels)
  expect(await screen.findByText('Not Found')).toBeVisible()
  expect(eventsNamed('scanning_completes')).toHaveLength(1)
})

it('asks again, after a pause, when a failed code stays under the camera', async () => {
  await open()
  sandbox.fail('GET', products, 404)
  scan(towels)
  await screen.findByText('Not Found')
  scan(towels)
  scan(towels)
  await screen.findByText(productOf('KX10001').name)
  // `more` catches further requests: two repeats of the failed code may cause only one new lookup.
  const [first, second, ...more] = sandbox.requests(products)
  expect(new Date(second.time).getTime() - new Date(first.time).getTime()).toBeGreaterThan(2900)
  expect(more).toEqual([])
})

it('leaves the code entry alone while a failed code is still under the camera', async () => {
  await open()
  sandbox.fail('GET', products, 404)
  scan(towels)
  await screen.findByText('Not Found')
  scan(towels)
  fireEvent.press(screen.getByText('Enter Code'))
  const field = screen.getByTestId('KXScanOptionComponent:EnterBarCodeInput')
  fireEvent.changeText(field, '20001')
  // Waits in real time for a repeat that must not come. It would add a second lookup and could
  // take the field away while the user types.
  await act(() => new Promise(resolve => setTimeout(resolve, 3500)))
  expect(screen.getByDisplayValue('20001')).toBeVisible()
  expect(lookups()).toEqual([towels])
})

it('gives no verdict before the check has answered, and leaves the mode by the cross', async () => {
  await signIn()
  await open(qualifyMode)
  // Holds the check back, so that there is a time when the product is known but the verdict isn't.
  sandbox.answer({method: 'GET', path: '/coupons-exp-svc/v2/upcs/*', delay: 600})
  scan(towels)
  // The event marks the end of the product lookup. Without this wait, the missing verdict below
  // would prove nothing.
  await waitFor(() => expect(eventsNamed('scanning_completes')).toHaveLength(1))
  expect(screen.queryByText(/Qualif/)).toBeNull()
  expect(await screen.findByText('This Product Qualifies!')).toBeVisible()
  expect(sandbox.requests('/coupons-exp-svc/v2/upcs')[0].headers['x-auth-token']).toBeTruthy()

  scan(water)
  expect(await screen.findByText('No Coupons Available for This Product')).toBeVisible()
  // Stays in the qualify mode, as the verdict on the next product shows. The cross then ends it in
  // the route's params.
  fireEvent.press(screen.getByText('Scan Another Product'))
  scan(cola)
  expect(await screen.findByText('Sorry, This Product Does Not Qualify')).toBeVisible()
  fireEvent.press(screen.getByTestId(cross))
  expect(shownRoute()?.params).toMatchObject({checkIfProductQualify: false})
})

// A failed check must not read as a refusal: the product shows without any verdict, and an alert
// reports the failure.
it.each([404, 503])('shows the plain product when the check ends with %d', async status => {
  await open(qualifyMode)
  sandbox.fail('GET', '/coupons-exp-svc/v2/upcs/*', status)
  scan(towels)
  expect(await screen.findByText('Available Coupons')).toBeVisible()
  expect(screen.queryByText(/Qualif/)).toBeNull()
  expect(openAlert()).toBeDefined()
})

it('runs the camera only while it shows, and the torch only in the foreground', async () => {
  await open()
  // The camera starts only after the permission answer and a delay, so its state can't be checked
  // at once.
  await waitFor(() => expect(camera().props.isActive).toBe(true))
  fireEvent.press(screen.getByText('Flashlight'))
  expect(camera().props.isTorchOn).toBe(true)
  act(() => setAppState('background'))
  expect(camera().props.isTorchOn).toBe(false)

  scan(towels)
  await press('ScanResult:ProductTileButton')
  expect(shownRoute()).toMatchObject({name: 'ProductDetail', params: {productId: 'KX10001'}})
  // Opening the product took the focus away, which turns the camera off although the scanner is
  // still mounted.
  expect(camera().props.isActive).toBe(false)
})
