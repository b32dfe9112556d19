/*
 * Names card types and payment kinds, and builds the two PayPal return addresses from the
 * configured web base URL.
 */
import {buildSettings} from '@/platform/buildSettings'

// Payment
export const CardType = {
  VISA: 'Visa',
  MASTER: 'Master',
  AMEX: 'Amex',
  DISCOVERY: 'Discover',
  amex: 'amex',
} as const
/**
 * 'amex' is only a key here; its value is 'american express'.
 */
export const CardTypeCyberSource = {
  visa: 'visa',
  mastercard: 'mastercard',
  amex: 'american express',
  discover: 'discover',
} as const
export const STATUS_AUTHORIZED = 'AUTHORIZED'
export const creditCardType = 'Credit Card'

export const OrderPaymentType = {CYBER_SOURCE: 'CYBER_SOURCE', PAYPAL: 'PAYPAL', NONE: 'NONE'} as const
/**
 * The union of the three values above. It shares the constant's name, so one import brings both.
 */
export type OrderPaymentType = (typeof OrderPaymentType)[keyof typeof OrderPaymentType]

/**
 * The path brings its own slash, so a base URL that ends in one would give a double slash.
 */
export const PaypalRedirectionURls = {
  SUCCESS_URL: `${buildSettings.webBaseUrl}/mobileapp/success`,
  CANCEL_URL: `${buildSettings.webBaseUrl}/mobileapp/cancel`,
} as const

export const PAYMENT_TYPE_PAYPAL = 'paypal'
export const PAYMENT_TYPE_PAYPAL_SMART = 'paypal-smart'
export const PAYMENT_TYPE_CREDIT_CARD = 'creditcard'
export const PAYPAL_STATUS_VERIFIED = 'VERIFIED'
