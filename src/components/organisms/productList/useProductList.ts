import {useState} from 'react'
import {LocalStorage} from '@/localStorage/kxStorage'
import {useAppDispatch} from '@/slices/hooks'
import {resetFilterHistory} from '@/slices/productFilter'
import {CATEGORY} from '@/utils/constants/coupons'
import {FILTER_VALUES_ON_SCREEN} from '@/utils/screenMemory'
import {isHierarchical} from './filterRules'
import {type ProductListSource, useProductPages} from './useProductPages'
import {updateLatestFilter, updateLatestSort} from './useProducts'
import {type OpenedGroups, rememberSort, useSharedListState, useStackKey} from './useSharedListState'

type ProductListOptions = ProductListSource & {
  /** After a new sort, loads as many products as before instead of only the first page. */
  keepsLengthOnSort?: boolean
}

const noneOpened: OpenedGroups = {resetTargets: {}, boundary: ''}

/** The state of one list screen: its products, page count, sort and filter. */
export const useProductList = ({keepsLengthOnSort = false, ...source}: ProductListOptions) => {
  const dispatch = useAppDispatch()
  const stackKey = useStackKey()
  const {shown, groups, pending, isAnswered, failure, fetchProducts, reload} = useProductPages(source)
  const [opened, setOpened] = useState(noneOpened)
  const {sortLabel, filterUrl} = pending ?? shown
  useSharedListState({query: source.query, sortLabel, filterUrl, groups, opened})

  const changeSort = (label: string) => {
    rememberSort(stackKey, label)
    updateLatestSort(label)
    const pages = keepsLengthOnSort && !filterUrl ? Math.max(shown.pages, 1) : 1
    fetchProducts({reason: 'choice', sortLabel: label, filterUrl, pages})
  }

  const filterBy = (url: string) => fetchProducts({reason: 'choice', sortLabel, filterUrl: url, pages: 1})

  const openGroup = (name: string) => {
    const options = groups.find(group => group.refinementName === name)?.refinements ?? []
    if (options.length === 0) return
    const setsBoundary = (name === CATEGORY || isHierarchical(options)) && !opened.boundary
    if (!setsBoundary && options.some(option => option.selected)) return
    setOpened({
      resetTargets: {...opened.resetTargets, [name]: filterUrl},
      boundary: setsBoundary ? (options[0].label ?? '') : opened.boundary,
    })
  }

  const filter = {
    groups,
    boundary: opened.boundary,
    /** True if the response to a filter contains no groups, so that no option can be deselected. */
    hasLostGroups: filterUrl !== '' && groups.length === 0,
    isLoading: pending !== undefined && !isAnswered,
    openGroup,
    choose: (url: string) => {
      updateLatestFilter(url)
      filterBy(url)
    },
    resetGroup: (name: string) => {
      if (Object.hasOwn(opened.resetTargets, name)) filterBy(opened.resetTargets[name])
    },
    resetAll: () => {
      updateLatestFilter('')
      LocalStorage.removeItem(FILTER_VALUES_ON_SCREEN)
      dispatch(resetFilterHistory())
      setOpened(noneOpened)
      filterBy('')
    },
  }

  const hasAnswer = shown.pages > 0
  const count = shown.total + shown.sponsored.length
  const hasMoreFailed = failure?.request.reason === 'more'
  return {
    items: shown.items,
    sponsored: shown.sponsored,
    /** False until the first successful response. */
    hasAnswer,
    isLoading: pending !== undefined,
    isRefreshing: pending?.reason === 'refresh',
    /** The failure of the latest request. Has no status code if there was no response. */
    failure,
    /** For `ProductListTile`: changes after each successful sort or filter. */
    choiceNumber: shown.choiceNumber,
    /** Reloads all pages loaded so far. */
    reload: () => reload(),
    /** The same for pull to refresh. */
    refresh: () => reload('refresh'),
    /** For a pull to refresh that returns to the first page. */
    refreshFirstPage: () => fetchProducts({reason: 'refresh', sortLabel, filterUrl, pages: 1}),
    /** The props of `FilterAndSorting`. */
    bar: {
      count: hasAnswer ? count : undefined,
      selectedSortValue: sortLabel,
      onSortingOptionChange: changeSort,
      filter,
      isChanging: pending?.reason === 'choice',
      hasFailed: hasAnswer && failure !== undefined && !hasMoreFailed,
    },
    /** The props of `LoadMore`. */
    paging: {
      count,
      pageCount: shown.loaded + shown.sponsored.length,
      isLoading: pending !== undefined,
      hasFailed: hasMoreFailed,
      handleLoadMore: () => {
        if (!pending) fetchProducts({reason: 'more', sortLabel, filterUrl, pages: shown.pages + 1})
      },
    },
  }
}

export type ProductListState = ReturnType<typeof useProductList>
export type ListFilter = ProductListState['bar']['filter']
