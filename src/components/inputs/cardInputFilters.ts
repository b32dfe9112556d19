export type FilterModes = {
  /** For names: only letters A to Z and spaces. */
  disableSpecialCharNumbers?: boolean
  /** Only digits. */
  disableSpecialCharAlphabets?: boolean
  /** Together with `disableSpecialCharAlphabets`: a phone number of ten digits. */
  isPhone?: boolean
  /** A card's expiry, MM/YY. */
  disableCharsForExpiry?: boolean
}

const phoneDigits = 10

/** A pasted number or date may contain characters that the field drops, so it is cut to length after filtering. */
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

/** Keeps the text after the cursor: only as many new digits are inserted as there is room for. */
const fillRoom = (digits: string, shown: string, most: number): string => {
  const before = countEqual([...digits], [...shown], shown.length)
  const after = countEqual([...digits].reverse(), [...shown].reverse(), shown.length - before)
  return digits.slice(0, most - after) + digits.slice(digits.length - after)
}

/** Shortens a text that is too long for the field. Browser autofill enters expiry dates with a four-digit year. */
export const cutText = (text: string, shown: string, maxLength: number): string => {
  const isExpiry = text.includes('/')
  const digits = text.replace(/^(\d\d\/)20(\d\d)$/, '$1$2').replace('/', '')
  const cut = fillRoom(digits, shown.replace('/', ''), isExpiry ? maxLength - 1 : maxLength)
  return isExpiry ? toExpiry(cut) : cut
}

/** The field's text after a change, or `shown` if the change is rejected. */
export const filterText = (typed: string, shown: string, modes: FilterModes): string => {
  if (modes.disableSpecialCharNumbers) {
    return typed.endsWith('  ') || typed === ' ' ? shown : typed.replace(/[^A-Za-z ]/g, '')
  }
  const digits = typed.replace(/\D/g, '')
  if (modes.disableSpecialCharAlphabets) return modes.isPhone ? toPhone(digits, shown) : digits
  if (modes.disableCharsForExpiry) return toExpiry(digits)
  return typed
}
