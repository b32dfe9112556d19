/*
 * Keeps, in the shared store, a history of the sorts and filters chosen on stacked list screens,
 * while the latest choice waits in local storage. Opening a screen above a list moves the stored
 * choice into the history, tagged with the current depth, and then raises the depth. Going back
 * drops the entry tagged with the depth being left and lowers the depth again.
 */
import {useStore} from 'react-redux'
import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {setFilterHistory, setLastAppliedFilterUrl, setPlpStackLength} from '@/slices/productFilter'
import type {StoreState} from '@/slices/reducers'
import {setSortHistory} from '@/slices/searchPlp'

const readLatest = (key: string) => LocalStorage.getItem<WrappedValue<string>>(key)?.value

export const updateLatestSort = (value: string) => LocalStorage.saveItem(StorageKeys.LASTEST_SORT, {value})
export const updateLatestFilter = (value: string) =>
  LocalStorage.saveItem(StorageKeys.LASTEST_FILTER, {value})

/**
 * Expects the newest entry last and removes at most one. At depth 1, entries for 0 and 1 become
 * just 0; at depth 2, or with an empty history, the same array is returned.
 */
const withoutLastOf = <Entry extends {screenIndex: number}>(history: Entry[], depth: number) =>
  history.at(-1)?.screenIndex === depth ? history.slice(0, -1) : history

/** Remembers the sort and filter of the list screens below the current one. */
export const useProducts = () => {
  const {dispatch, getState} = useStore<StoreState>()

  /** Call this when another list, a product or a new search opens above a list. */
  const addSortAndFiltersToHistory = () => {
    // Read once before any dispatch, so both entries carry the depth of the list being covered,
    // not the raised one.
    const {filterHistory, plpStackLength: screenIndex} = getState().productFilterReducer
    const sort = readLatest(StorageKeys.LASTEST_SORT)
    const filter = readLatest(StorageKeys.LASTEST_FILTER)
    if (sort) {
      dispatch(setSortHistory([...getState().searchPlpReducer.sortHistory, {sort, screenIndex}]))
      updateLatestSort('')
    }
    if (filter) {
      dispatch(setFilterHistory([...filterHistory, {filter, screenIndex}]))
      dispatch(setLastAppliedFilterUrl(''))
      updateLatestFilter('')
    }
    // Runs even if nothing was stored, because the depth counts screens, not history entries.
    dispatch(setPlpStackLength(screenIndex + 1))
  }

  /** Call this when going back from a list or a product. */
  const handleBackInPlpStack = () => {
    const {filterHistory, plpStackLength} = getState().productFilterReducer
    dispatch(setSortHistory(withoutLastOf(getState().searchPlpReducer.sortHistory, plpStackLength)))
    dispatch(setFilterHistory(withoutLastOf(filterHistory, plpStackLength)))
    dispatch(setPlpStackLength(plpStackLength - 1))
  }

  return {addSortAndFiltersToHistory, handleBackInPlpStack}
}
