/*
 * Checks which value each sort label sends to the services, for products, coupons and favourite
 * lists.
 */
import {getInitialSort, getSortByValue, getSortByValueForFavoriteList, getSortOption} from './sortOptions'

// Item and unit prices share their values. "Select Sorting" and the lower-case "relevance" are no
// known labels, so they give an empty string.
it.each([
  ['Name: A to Z', 'TITLE_A_TO_Z'],
  ['Unit Price: Low to High', 'UNIT_PRICE_LOW_TO_HIGH'],
  ['Unit Price: High to Low', 'UNIT_PRICE_HIGH_TO_LOW'],
  ['Item Price: Low to High', 'UNIT_PRICE_LOW_TO_HIGH'],
  ['Item Price: High to Low', 'UNIT_PRICE_HIGH_TO_LOW'],
  ['Expired Recently', 'EXPIRING_SOON'],
  ['Expiring Soon', 'EXPIRING_SOON'],
  ['Select Sorting', ''],
  ['For You', ''],
  ['relevance', ''],
])('%s asks the service for "%s"', (label, value) => {
  expect(getSortOption(label)).toBe(value)
})

it('sends no order for the label that coupon lists start with', () => {
  expect(getInitialSort()).toBe('Select Sorting')
  // This is the guests' default label, so it requests no order here, although getSortOption alone
  // would give "EXPIRING_SOON".
  expect(getSortByValue('Expiring Soon')).toBe('')
  expect(getSortByValue('Biggest Savings')).toBe('BIGGEST_SAVINGS')
})

it.each([
  ['Recent', 'RECENTLY_ADDED'],
  ['Name: A to Z', 'NAME_ASC'],
  ['Name: Z to A', 'NAME_DESC'],
  [undefined, 'RECENTLY_ADDED'],
])('sorts the favourite lists by %s with %s', (label, value) => {
  expect(getSortByValueForFavoriteList(label)).toBe(value)
})
