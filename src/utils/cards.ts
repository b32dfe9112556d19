import {CardType} from './constants/payment'
import {toDeviceClock} from './dates'

const CARD_NUMBER_PATTERNS = [
  /^4[0-9]{12}(?:[0-9]{3})?$/, // Visa
  /^5[1-5][0-9]{14}$/, // Mastercard
  /^3[47][0-9]{13}$/, // American Express
  /^(?:6011[0-9]{12}|65[0-9]{14})$/, // Discover
]

/** The card brand, by the first digits. An empty string if it is unknown or there are fewer than four digits. */
export const getCardType = (cardNumber?: string) => {
  if (!cardNumber || cardNumber.length < 4) return ''
  if (cardNumber.startsWith('4')) return CardType.VISA
  if (cardNumber.startsWith('5')) return CardType.MASTER
  if (/^3[47]/.test(cardNumber)) return CardType.AMEX
  if (cardNumber.startsWith('6')) return CardType.DISCOVERY
  return ''
}

export const isValidCardNumber = (cardNumber?: string) =>
  CARD_NUMBER_PATTERNS.some(pattern => pattern.test(cardNumber ?? ''))

export const isValidCardCVV = (code?: string, cardNumber?: string) =>
  (getCardType(cardNumber) === CardType.AMEX ? /^[0-9]{4}$/ : /^[0-9]{3}$/).test(code ?? '')

/** A card is good through the last day of its expiry month. */
export const isValidCardExpiry = (expiry?: string) => {
  const digits = (expiry ?? '').replace(/[^0-9]/g, '')
  const match = /^(0[1-9]|1[0-2])(1[4-9]|[2-9][0-9]|20[1-9][1-9])$/.exec(digits)
  if (!match) return false
  const year = match[2].length === 4 ? Number(match[2]) : 2000 + Number(match[2])
  const firstDayAfter = Date.UTC(year, Number(match[1]), 1)
  return firstDayAfter > toDeviceClock().getTime()
}
