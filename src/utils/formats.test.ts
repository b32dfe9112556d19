/*
 * Checks the text, version and cart helpers with tables of input and expected output. The rows
 * concentrate on edges: partial or overlong input, absent values, and texts exactly as long as the
 * limit.
 */
import {
  capitalizeFirstLetter,
  compareTwoVersions,
  getCartItemById,
  getTruncateWord,
  getWeeklyAdOfferText,
  phoneNumberFormat,
  toUpperCase,
  trimPhoneNumber,
  truncateToOneDecimalPlaces,
} from './formats'

// Six digits end without a dash, since empty groups are dropped. The fifth row has eleven digits
// and loses the last one.
it.each([
  ['555', '555'],
  ['5551', '555-1'],
  ['555123', '555-123'],
  ['5551234', '555-123-4'],
  ['(555) 123-45678', '555-123-4567'],
  ['', ''],
  [undefined, undefined],
])('writes the phone number %p as %p', (typed, shown) => {
  expect(phoneNumberFormat(typed)).toBe(shown)
})

// Parts are compared as numbers, so 9 is below 10, and a missing part counts as 0. "N/A" becomes
// NaN, which is not lower than anything.
it.each([
  ['1.2.3', '1.2.4', true],
  ['1.9.0', '1.10.0', true],
  ['1.10.0', '1.9.0', false],
  ['2.0', '2.0.0', false],
  ['2.0', '2.0.1', true],
  ['N/A', '2.0.0', false],
])('version %s is lower than %s: %p', (a, b, isLower) => {
  expect(compareTwoVersions(a, b)).toBe(isLower)
})

// The price brings its own trailing space, which stays when no text follows.
it.each([
  [{priceText: '3.50'}, '$3.50 '],
  [{prePriceText: '2 for', priceText: '5', postPriceText: 'each'}, '2 for $5 each'],
  [{priceText: '', postPriceText: 'Save 20%'}, 'Save 20%'],
  [undefined, ''],
])('offer %j reads "%s"', (offer, text) => {
  expect(getWeeklyAdOfferText(offer)).toBe(text)
})

it.each([
  [4.78, 4.7],
  [4.1, 4.1],
  [0, 0],
  [undefined, 0],
])('rounds %p down to %p', (value, rounded) => {
  expect(truncateToOneDecimalPlaces(value)).toBe(rounded)
})

it('writes words with capitals', () => {
  expect(capitalizeFirstLetter('LAUNDRY care')).toBe('Laundry Care')
  expect(capitalizeFirstLetter(undefined)).toBeUndefined()
  expect(getTruncateWord('laundry care', 9)).toBe('Laundry C...')
  // Seven letters with a limit of seven are not cut.
  expect(getTruncateWord('laundry', 7)).toBe('Laundry')
  expect(toUpperCase('sale')).toBe('SALE')
  expect(toUpperCase(undefined)).toBe(false)
  expect(trimPhoneNumber('+15551234567')).toBe('5551234567')
})

it('finds a cart item by either id', () => {
  // "A" is the product id of the first item and the item id of the second, so the flag alone
  // decides which is found.
  const cart = {
    items: [
      {itemId: '1', productId: 'A'},
      {itemId: 'A', productId: 'B'},
    ],
  }
  expect(getCartItemById(cart, 'A', true)?.itemId).toBe('1')
  expect(getCartItemById(cart, 'A')?.productId).toBe('B')
  expect(getCartItemById(null, 'A')).toBeNull()
})
