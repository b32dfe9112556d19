/*
 * Checks the scanner's pure helpers: what a code leads to, which typed text counts as a barcode
 * number, and which prices are kept.
 */
import {isBarcodeNumber, toLookup} from './codes'
import {setPriceData} from './productRecord'

// A coupon id ends at the first `/`, `?` or `#`, and an empty one gives no lookup. Outside a QR
// code the same link is just a product code.
it.each([
  ['qr', 'https://shop.example/coupon-details/500101', {kind: 'coupon', code: '500101'}],
  ['qr', 'https://shop.example/coupon-details/500101?cid=8', {kind: 'coupon', code: '500101'}],
  ['qr', 'coupon-details/500101/../7#top', {kind: 'coupon', code: '500101'}],
  ['qr', 'https://shop.example/coupon-details/', undefined],
  ['qr', '2000115100013', undefined],
  ['code128', 'coupon-details/5&cid=8', {kind: 'product', code: 'coupon-details/5&cid=8'}],
])('reads the %s code %s', (symbologyType, data, lookup) => {
  expect(toLookup({data, symbologyType})).toEqual(lookup)
})

// Both limits, 10 and 18 digits, are included.
it.each([
  ['1'.repeat(9), false],
  ['1'.repeat(10), true],
  ['1'.repeat(18), true],
  ['1'.repeat(19), false],
  ['12345 67890', false],
  ['12345a67890', false],
])('takes "%s" as typed: %s', (text, isTaken) => {
  expect(isBarcodeNumber(text)).toBe(isTaken)
})

it('keeps the prices that are there, as numbers', () => {
  // The 0 stands for a price that isn't there, so the result has no `salePrice`.
  const price = {listPrice: '2.50', salePrice: 0, displayPrice: 2.5} as never
  expect(setPriceData(price)).toEqual({currency: 'USD', listPrice: 2.5, displayPrice: 2.5})
})
