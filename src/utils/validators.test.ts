/*
 * Checks the form validators with tables of inputs at the edges of each rule. The validators are
 * pure functions except for the employee id, whose rule follows a switch in the local storage.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {
  containsSpecialChar,
  isEmailValid,
  isEmpty,
  isFieldEmpty,
  isValidEmployeeID,
  isValidPassWord,
  isValidPhoneNumber,
  isValidZipCode,
  validSpecialChar,
} from './validators'

// The first four failures break one rule each: seven characters, no capital, no digit, and a sign
// outside the accepted set. Lower-case letters aren't required.
it.each([
  ['ABCDEF1!', true],
  ['ABCDE1!', false],
  ['abcdefg1!', false],
  ['Abcdefgh!', false],
  ['Abcdefg1#', false],
  ['Abcdefg1-', true],
  [undefined, false],
])('password %p: %p', (password, isValid) => {
  expect(isValidPassWord(password)).toBe(isValid)
})

it('knows exactly 27 special characters, one fewer outside passwords', () => {
  // Character codes 32 to 126, the printable part of ASCII.
  const ascii = Array.from({length: 95}, (_, i) => String.fromCharCode(32 + i))
  expect(ascii.filter(validSpecialChar).join('')).toBe('!"$%&\'()*+,-./:;<=>?@[]^_`|')
  expect(ascii.filter(containsSpecialChar)).toHaveLength(26)
  expect(containsSpecialChar('a-b')).toBe(false)
})

// Blanks around an email address are tolerated, but not a line break followed by more text. Blanks
// alone make a text empty for isEmpty, not for isFieldEmpty.
it.each([
  [isEmailValid, ' ann+kx@mail.example.com ', true],
  [isEmailValid, 'ann@mail', false],
  [isEmailValid, 'ann@mail.c', false],
  [isEmailValid, 'ann b@mail.com', false],
  [isEmailValid, 'ann@mail.com\nx', false],
  [isValidPhoneNumber, '5551234567', true],
  [isValidPhoneNumber, '+15551234567', true],
  [isValidPhoneNumber, '+445551234567', false],
  [isValidPhoneNumber, '555-123-4567', false],
  [isValidZipCode, '23320', true],
  [isValidZipCode, '23320-1', false],
  [isEmpty, '  ', true],
  [isFieldEmpty, '  ', false],
])('%p of %p is %p', (validate, text, isValid) => {
  expect(validate(text)).toBe(isValid)
})

it.each([
  [true, '1234567', true],
  [true, '123456', false],
  [true, '12345678901', false],
  [true, '12345678a', false],
  [false, '123456789', true],
  [false, '1234567', false],
  [false, '', false],
])('with associate offers %p the employee id %p is %p', (areOffersOn, id, isValid) => {
  // Has to be saved before the call, because the switch decides between 7 to 10 digits and exactly
  // 9.
  LocalStorage.saveItem(StorageKeys.IS_ASSOCIATE_OFFERS_ENABLED, {value: areOffersOn})
  expect(isValidEmployeeID(id)).toBe(isValid)
})
