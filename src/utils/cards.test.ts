/*
 * Checks brand, number, security code and expiry of payment cards at the edges of their patterns.
 * Only length and leading digits decide on a number, as no checksum is calculated.
 */
import {getCardType, isValidCardCVV, isValidCardExpiry, isValidCardNumber} from './cards'

// Restores the real clock, which the expiry cases replace.
afterEach(() => jest.useRealTimers())

it.each([
  ['411', ''],
  ['4111', 'Visa'],
  ['5000', 'Master'],
  ['3400', 'Amex'],
  ['3700', 'Amex'],
  ['3500', ''],
  ['6500', 'Discover'],
])('takes %s for "%s"', (number, type) => {
  expect(getCardType(number)).toBe(type)
})

it.each([
  ['4111111111111', true],
  ['41111111111111', false],
  ['4111111111111111', true],
  ['41111111111111112', false],
  ['5011111111111111', false],
  ['5111111111111111', true],
  ['5511111111111111', true],
  ['5611111111111111', false],
  ['341111111111111', true],
  ['371111111111111', true],
  ['6011111111111111', true],
  ['6511111111111111', true],
  ['6111111111111111', false],
])('number %s: %p', (number, isValid) => {
  expect(isValidCardNumber(number)).toBe(isValid)
})

// The card number sets the length of the code: four digits for Amex, three for others, including
// an unknown brand such as '9999'.
it.each([
  ['1234', '3400', true],
  ['123', '3400', false],
  ['123', '4111', true],
  ['1234', '4111', false],
  ['123', '9999', true],
  ['12a', '4111', false],
])('security code %s for %s: %p', (code, number, isValid) => {
  expect(isValidCardCVV(code, number)).toBe(isValid)
})

it.each([
  ['03/24', true],
  ['0324', true],
  ['02/24', false],
  ['12/24', true],
  ['13/30', false],
  ['00/30', false],
  ['3/25', false],
  ['01/2021', false],
  ['01/2025', true],
  ['', false],
])('expiry %s on the last day of March 2024: %p', (expiry, isValid) => {
  // Months count from 0 here, so 2 is March. Expiry '03/24' ends at the start of 1 April, one
  // minute after this time.
  jest.useFakeTimers({now: new Date(2024, 2, 31, 23, 59)})
  expect(isValidCardExpiry(expiry)).toBe(isValid)
})

it('refuses a card from the first day after its month', () => {
  jest.useFakeTimers({now: new Date(2024, 3, 1)})
  expect(isValidCardExpiry('03/24')).toBe(false)
})
