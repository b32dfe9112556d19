/*
 * Turns raw values into the texts the app shows or reports, and holds two small lookups, for
 * boosted coupons and cart items. The functions are independent of each other except for the
 * capitalising ones, which build on `capitalizeFirst`. Most accept absent input, but what they
 * return for it differs: the input itself, an empty text, false, 0 or null.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {decodeEntities} from '@/platform/htmlEntities'

/** 555-123-4567, while the shopper types. */
export const phoneNumberFormat = <Phone extends string | null | undefined>(phone: Phone) => {
  if (!phone) return phone
  // Dashes from the previous keystroke are stripped too, so the function can be applied to its own
  // output. Anything after ten digits is cut.
  const digits = phone.replace(/[^0-9]/g, '').slice(0, 10)
  // "5551" gives "555", "1" and "". Without the filter, the empty group would leave a dash at the
  // end.
  return [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6)].filter(Boolean).join('-')
}

export const trimPhoneNumber = (phone?: string) => (phone?.startsWith('+1') ? phone.slice(2) : phone)

/**
 * Lowers the rest of the text as well, so "LAUNDRY" becomes "Laundry".
 */
export const capitalizeFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

export const capitalizeFirstLetter = (text?: string) => text?.split(' ').map(capitalizeFirst).join(' ')

export const getTruncateWord = (text: string | undefined, length: number) => {
  const words = capitalizeFirstLetter(text)
  // The limit doesn't include the three dots, so a cut text is up to three characters longer than
  // `length`.
  return words && words.length > length ? capitalizeFirstLetter(`${words.slice(0, length)}...`) : words
}

/**
 * Only an absent text gives false. An empty one stays an empty text.
 */
export const toUpperCase = (text?: string | null) => text?.toUpperCase() ?? false

export const currencyType = (currency?: string) => (currency === 'USD' ? '$' : '')

/**
 * 4.78 becomes 47.8, then 47, then 4.7. Rounding to the nearest tenth would show 4.8.
 */
export const truncateToOneDecimalPlaces = (value?: number | null) => Math.floor((value ?? 0) * 10) / 10

type WeeklyAdOffer = {prePriceText?: string | null; priceText?: string | null; postPriceText?: string | null}

export const getWeeklyAdOfferText = (offer?: WeeklyAdOffer | null) => {
  const before = offer?.prePriceText ? `${offer.prePriceText} ` : ''
  const price = offer?.priceText ? `$${offer.priceText} ` : ''
  return `${before}${price}${offer?.postPriceText ?? ''}`
}

/** An absent text gives an empty one, and a number its digits. */
export const decodeHtmlEntities = (text?: string | null) => decodeEntities(String(text ?? ''))

/** For analytics. Only finds ids that the list contains as numbers. */
export const isBoostedCoupon = (couponId: number) => {
  // The stored value may be an empty text or missing, and both count as an empty list.
  const boosted = LocalStorage.getItem<number[] | ''>(StorageKeys.BOOSTED_COUPON_IDS) || []
  return boosted.includes(couponId) ? 'boosted coupon' : 'normal coupon'
}

type CartItemIds = {productId?: string; itemId?: string}

/**
 * Returns the first match, or null if the cart, its list or the item is missing.
 */
export const getCartItemById = <Item extends CartItemIds>(
  cart: {items?: Item[] | null} | null | undefined,
  id: string | undefined,
  byProduct?: boolean,
) => cart?.items?.find(item => (byProduct ? item.productId : item.itemId) === id) ?? null

/** Whether version a is lower than version b. */
export const compareTwoVersions = (a: string, b: string) => {
  // Numbers, not texts, because "10" sorts before "9" as text.
  const [partsOfA, partsOfB] = [a, b].map(version => version.split('.').map(Number))
  for (let i = 0; i < Math.max(partsOfA.length, partsOfB.length); i++) {
    // The shorter version is filled up with zeros, so 2.0 equals 2.0.0 and is lower than 2.0.1.
    const [partOfA, partOfB] = [partsOfA[i] ?? 0, partsOfB[i] ?? 0]
    // The first differing part decides, and later parts are not looked at.
    if (partOfA !== partOfB) return partOfA < partOfB
  }
  return false
}

/** @public */
export const currentAppVersion = <Version>(version: Version) => version
