import {useEffect, useEffectEvent, useState} from 'react'
import {useStore} from 'react-redux'
import {useIsFocused, useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {LocalStorage} from '@/localStorage/kxStorage'
import {
  getAvailableFilters,
  setFilterBoundary,
  setFilterHistory,
  setInitialPlpApiCallParams,
  setLastAppliedFilterUrl,
  setPlpStackLength,
  setResetPayloads,
  setSelectedProductFilters,
  showProductFilter,
} from '@/slices/productFilter'
import type {StoreState} from '@/slices/reducers'
import {setSelectedSortValue, setSortHistory} from '@/slices/searchPlp'
import type {AvailableFilterRecord} from '@/types/product'
import {
  FILTER_VALUES_ON_SCREEN,
  getFilterValuesForScreen,
  getSortValuesForScreen,
  SORT_VALUES_ON_SCREEN,
  type SortOnScreen,
} from '@/utils/screenMemory'
import {getSelectedFilters} from './filterRules'
import {type ListChoice, type ListQuery, toPayload} from './listRequests'
import {updateLatestFilter, updateLatestSort} from './useProducts'

/** What the filter sheet remembers of the groups that were opened. */
export type OpenedGroups = {
  /** By group: the filter URL from before an option of the group was selected. Empty without a filter. */
  resetTargets: Record<string, string>
  /** The label of the option that represents the list itself and can't be selected. */
  boundary: string
}

type OwnState = ListChoice & {query?: ListQuery; groups: AvailableFilterRecord[]; opened: OpenedGroups}

/** Identifies the current tab's stack, because sort and filter are stored separately for each. */
export const useStackKey = () => {
  const navigation = useNavigation()
  const [stackKey] = useState(() => navigation.getState()?.routes[0]?.key ?? '')
  return stackKey
}

/**
 * All list screens share the same slices and stored values. The focused screen writes its own state there, but never
 * reads it from there.
 */
export const useSharedListState = ({query, sortLabel, filterUrl, groups, opened}: OwnState) => {
  const {dispatch, getState} = useStore<StoreState>()
  const isFocused = useIsFocused()
  const stackKey = useStackKey()
  const [depth] = useState(() => getState().productFilterReducer.plpStackLength)

  useEffect(() => {
    updateLatestFilter('')
    updateLatestSort('')
  }, [])

  useOnFocus(() => {
    const isBelow = ({screenIndex}: {screenIndex: number}) => screenIndex < depth
    dispatch(setPlpStackLength(depth))
    dispatch(setFilterHistory(getState().productFilterReducer.filterHistory.filter(isBelow)))
    dispatch(setSortHistory(getState().searchPlpReducer.sortHistory.filter(isBelow)))
    return () => {
      dispatch(showProductFilter(false))
    }
  })

  const publish = useEffectEvent(() => {
    const firstRequest = query ? toPayload(query, {sortLabel, filterUrl: ''}) : undefined
    const targets = Object.entries(opened.resetTargets).map(([name, url]) => [name, url || firstRequest])
    const selected = getSelectedFilters(groups)
    dispatch(setLastAppliedFilterUrl(filterUrl || (firstRequest ?? '')))
    dispatch(setInitialPlpApiCallParams(firstRequest ?? {}))
    dispatch(setSelectedSortValue({sortValue: sortLabel}))
    dispatch(getAvailableFilters(groups))
    dispatch(setSelectedProductFilters(filterUrl || targets.length > 0 ? selected : {}))
    dispatch(setResetPayloads(Object.fromEntries(targets)))
    dispatch(setFilterBoundary(opened.boundary))

    const filters = getFilterValuesForScreen(
      LocalStorage.getItem(FILTER_VALUES_ON_SCREEN),
      stackKey,
      selected,
    )
    LocalStorage.saveItem(FILTER_VALUES_ON_SCREEN, filters)
    const sorts = LocalStorage.getItem<SortOnScreen[]>(SORT_VALUES_ON_SCREEN)
    if (sorts?.some(({onScreen}) => onScreen === stackKey)) rememberSort(stackKey, sortLabel)
  })
  const hasQuery = query !== undefined
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again for each change of what it writes
  useEffect(() => {
    if (isFocused) publish()
  }, [isFocused, hasQuery, sortLabel, filterUrl, groups, opened])
}

export const rememberSort = (stackKey: string, label: string) =>
  LocalStorage.saveItem(
    SORT_VALUES_ON_SCREEN,
    getSortValuesForScreen(LocalStorage.getItem(SORT_VALUES_ON_SCREEN), stackKey, label),
  )
