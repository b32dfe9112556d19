export type FilterModes = {
  /** Names: letters A to Z and blanks. */
  disableSpecialCharNumbers?: boolean
  /** Digits. */
  disableSpecialCharAlphabets?: boolean
  /** With digits: a phone number of ten digits. */
  isPhone?: boolean
  /** A card's expiry, MM/YY. */
  disableCharsForExpiry?: boolean
}

const phoneDigits = 10

/** Digits and expiry dates are pasted with characters that the field drops: they are cut to length afterwards. */
export const isCutByField = (modes: FilterModes): boolean =>
  !modes.disableSpecialCharNumbers &&
  Boolean(modes.disableSpecialCharAlphabets || modes.disableCharsForExpiry)

const toPhone = (digits: string, shown: string): string => {
  if (digits.length <= phoneDigits) return digits
  return shown.length < phoneDigits ? digits.slice(-phoneDigits) : shown
}

const toExpiry = (digits: string): string =>
  digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits

const countEqual = (one: string[], other: string[], most: number): number => {
  let count = 0
  while (count < most && one[count] === other[count]) count++
  return count
}

/** What was shown behind the caret stays: an entry gets no more than the room that is left. */
const fillRoom = (digits: string, shown: string, most: number): string => {
  const before = countEqual([...digits], [...shown], shown.length)
  const after = countEqual([...digits].reverse(), [...shown].reverse(), shown.length - before)
  return digits.slice(0, most - after) + digits.slice(digits.length - after)
}

/** Shortens what is too long for the field. Browsers fill an expiry date in with a year of four digits. */
export const cutText = (text: string, shown: string, maxLength: number): string => {
  const isExpiry = text.includes('/')
  const digits = text.replace(/^(\d\d\/)20(\d\d)$/, '$1$2').replace('/', '')
  const cut = fillRoom(digits, shown.replace('/', ''), isExpiry ? maxLength - 1 : maxLength)
  return isExpiry ? toExpiry(cut) : cut
}

/** What the field shows after a change; a change that it refuses leaves `shown`. */
export const filterText = (typed: string, shown: string, modes: FilterModes): string => {
  if (modes.disableSpecialCharNumbers) {
    return typed.endsWith('  ') || typed === ' ' ? shown : typed.replace(/[^A-Za-z ]/g, '')
  }
  const digits = typed.replace(/\D/g, '')
  if (modes.disableSpecialCharAlphabets) return modes.isPhone ? toPhone(digits, shown) : digits
  if (modes.disableCharsForExpiry) return toExpiry(digits)
  return typed
}
