import {brands} from './brands'
import type {CatalogueItem} from './catalogue'

const brandNames = Object.keys(brands)

/** The check digit, calculated from the other digits. */
export const checkDigit = (digits: string) => {
  const sum = [...digits]
    .reverse()
    .reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 1 : 3), 0)
  return String((10 - (sum % 10)) % 10)
}

/** A code of 13 digits, from the range for the internal use of shops. */
export const upcOf = ({id, brand}: Pick<CatalogueItem, 'id' | 'brand'>) => {
  const digits = `20${String(brandNames.indexOf(brand) + 101).padStart(5, '0')}${id.slice(2)}`
  return digits + checkDigit(digits)
}
