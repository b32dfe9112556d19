/*
 * Checks that sort and filter choices are remembered per screen and forgotten per stack. The first
 * test works on plain lists, the others go through storage.
 */
import {LocalStorage} from '@/localStorage/kxStorage'
import {
  FILTER_VALUES_ON_SCREEN,
  getSortValuesForScreen,
  removeFilterSelectionForScreen,
  removeSortSelectionForScreen,
  SORT_VALUES_ON_SCREEN,
} from './screenMemory'

const home = {sortValue: 'Relevance', onScreen: 'Home-1'}
const shop = {sortValue: 'Relevance', onScreen: 'Shop-2'}

it('remembers one sort for each screen', () => {
  expect(getSortValuesForScreen(null, 'Home-1', 'Relevance')).toEqual([home])
  expect(getSortValuesForScreen([home], 'Shop-2', 'Relevance')).toEqual([home, shop])

  // The screen occurs twice on purpose: both entries must change, in place, while the stored array
  // stays untouched.
  const stored = [shop, home, shop]
  const changed = {...shop, sortValue: 'Top-Rated'}
  expect(getSortValuesForScreen(stored, 'Shop-2', 'Top-Rated')).toEqual([changed, home, changed])
  expect(stored).toEqual([shop, home, shop])
})

// An empty or missing key has an empty prefix, which matches every entry and so clears the list.
it.each([
  ['Shop-9', [home]],
  ['Cart-1', [home, shop]],
  ['', []],
  [undefined, []],
])('forgets the sorts of the stack of %p', (screenKey, kept) => {
  // The last entry has no screen and is dropped whatever the key is.
  LocalStorage.saveItem(SORT_VALUES_ON_SCREEN, [home, shop, {sortValue: 'Relevance'}])
  removeSortSelectionForScreen(screenKey)
  expect(LocalStorage.getItem(SORT_VALUES_ON_SCREEN)).toEqual(kept)
})

it('leaves an empty list where no filter was stored', () => {
  LocalStorage.saveItem(FILTER_VALUES_ON_SCREEN, null)
  removeFilterSelectionForScreen('Shop-9')
  expect(LocalStorage.getItem(FILTER_VALUES_ON_SCREEN)).toEqual([])
})
