/*
 * Remembers the chosen sort and filters of each screen. The get functions only compute an updated
 * list from the stored one, and saving it is up to the caller. The remove functions read storage,
 * drop the entries of a whole stack and write the rest back.
 */
import {LocalStorage} from '@/localStorage/kxStorage'

export const SORT_VALUES_ON_SCREEN = 'sortValuesOnScreen'
export const FILTER_VALUES_ON_SCREEN = 'filterValuesOnScreen'

export type SortOnScreen = {sortValue: string; onScreen: string}

/** The selected refinements, by the name of their filter group. */
export type FilterValue = Record<string, unknown>

export type FilterOnScreen = {filterValue: FilterValue; onScreen: string}

type Stored<Entry> = Entry[] | null | undefined

/**
 * Updates the entry of the same screen in place, or appends a new one. Always returns a new array,
 * except that nothing stored counts as an empty list.
 */
const withEntry = <Entry extends {onScreen: string}>(stored: Stored<Entry>, entry: Entry): Entry[] => {
  const entries = stored ?? []
  return entries.some(({onScreen}) => onScreen === entry.onScreen)
    ? entries.map(known => (known.onScreen === entry.onScreen ? {...known, ...entry} : known))
    : [...entries, entry]
}

export const getSortValuesForScreen = (stored: Stored<SortOnScreen>, onScreen: string, sortValue: string) =>
  withEntry(stored, {sortValue, onScreen})

/**
 * The new filterValue replaces the old one as a whole; groups that it lacks are not kept from
 * before.
 */
export const getFilterValuesForScreen = (
  stored: Stored<FilterOnScreen>,
  onScreen: string,
  filterValue: FilterValue,
) => withEntry(stored, {filterValue, onScreen})

/** The part of the key before the first hyphen is the first route of the screen's stack. */
const belongsToStackOf = (screenKey?: string) => {
  // "Shop-9" gives "Shop", so the entry of "Shop-2" is dropped and that of "Home-1" stays. A
  // missing key gives an empty prefix, which every screen contains, so all entries go.
  const [prefix] = (screenKey ?? '').split('-')
  return (entry: {onScreen?: string}) => entry.onScreen === undefined || entry.onScreen.includes(prefix)
}

/**
 * Writes a list even if nothing was stored, so later reads find an empty array instead of null.
 * The entries are rebuilt from their two known fields, which sheds anything else stored with them.
 */
export const removeSortSelectionForScreen = (screenKey?: string) => {
  const isDropped = belongsToStackOf(screenKey)
  const stored: Stored<SortOnScreen> = LocalStorage.getItem(SORT_VALUES_ON_SCREEN)
  LocalStorage.saveItem(
    SORT_VALUES_ON_SCREEN,
    (stored ?? []).filter(entry => !isDropped(entry)).map(({sortValue, onScreen}) => ({sortValue, onScreen})),
  )
}

export const removeFilterSelectionForScreen = (screenKey?: string) => {
  const isDropped = belongsToStackOf(screenKey)
  const stored: Stored<FilterOnScreen> = LocalStorage.getItem(FILTER_VALUES_ON_SCREEN)
  LocalStorage.saveItem(
    FILTER_VALUES_ON_SCREEN,
    (stored ?? [])
      .filter(entry => !isDropped(entry))
      .map(({filterValue, onScreen}) => ({filterValue, onScreen})),
  )
}
