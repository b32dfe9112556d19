/*
 * Checks order and length of the stored product list by saving through the real function and
 * reading storage back.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {saveRecentlyViewedProductInStorage} from './recentlyViewed'

const {RECENTLY_VIEWED_PRODUCTS, RECENTLY_VIEWED_PRODUCTS_LIMIT} = StorageKeys

it('moves a product that was seen before to the end', () => {
  LocalStorage.saveItem(RECENTLY_VIEWED_PRODUCTS, ['A', 'B', 'C'])
  saveRecentlyViewedProductInStorage('B')
  expect(LocalStorage.getItem(RECENTLY_VIEWED_PRODUCTS)).toEqual(['A', 'C', 'B'])
})

// A missing limit becomes NaN, while "" and "0" become 0. None is above zero, so the default of
// ten applies.
it.each([
  [undefined, 10],
  ['', 10],
  ['0', 10],
  ['3', 3],
])('keeps with the limit %p the last %p', (value, count) => {
  LocalStorage.saveItem(RECENTLY_VIEWED_PRODUCTS_LIMIT, value === undefined ? undefined : {value})
  // Twelve ids exceed both limits, so entries left by an earlier test are pushed out.
  for (let id = 1; id <= 12; id++) saveRecentlyViewedProductInStorage(`${id}`)
  const kept = LocalStorage.getItem<string[]>(RECENTLY_VIEWED_PRODUCTS)
  expect(kept).toHaveLength(count)
  expect(kept?.at(-1)).toBe('12')
})
