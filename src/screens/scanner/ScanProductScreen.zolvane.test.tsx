/*
 * Checks Zolvane's price limit from both sides, and that a scan there leads to no coupon request.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {productOf} from '@/test/fixtures'
import {openScreen} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'

// The limit itself is excluded: 0.02 <= 0.02 makes the product missing, while 0.03 passes.
it.each([
  [0.02, 'Not Found'],
  [0.03, productOf('KX10001').name],
])('answers a product at $%d with "%s", and asks for no coupons', async (listPrice, text) => {
  sandbox.state('products', {KX10001: {price: {listPrice}}})
  openScreen('scanProductScreen', {checkIfProductQualify: true, couponId: '500101'})
  const camera = await screen.findByTestId('BarcodeScanner:Camera')
  fireEvent(camera, 'code', {data: '2000115100013', symbologyType: 'ean13'})
  expect(await screen.findByText(text)).toBeVisible()
  // Holds even though the route's params ask for the coupon check.
  expect(sandbox.requests('/coupons-exp-svc')).toEqual([])
})
