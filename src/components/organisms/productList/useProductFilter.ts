/*
 * Supplies the filter sheet and its option lists with state and handlers. Visibility and the
 * recorded selection come from the store, the open group is local, and the options come from the
 * list's own filter object, which also sends the requests. A tap therefore goes to that object
 * first, and its new groups come back through the same prop.
 */
import {useState} from 'react'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {showProductFilter} from '@/slices/productFilter'
import {getProductFilterSelector} from '@/slices/selectors'
import type {RefinementRecord} from '@/types/product'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {getSelectedFilters, readFilterUrl, toggleOption} from './filterRules'
import type {ListFilter} from './useProductList'

/**
 * Sends group names, not the chosen options. One name counts as a single filter, two or more as
 * several.
 */
const reportFilters = (groupNames: string[], keyword?: string) =>
  GAManager.trackEvent(eventName.SEARCH_FILTER, {
    event_parameter1: keyword,
    event_parameter2: eventValues.PRODUCTS,
    event_parameter3: eventValues.GLOBAL_SEARCH,
    event_parameter4: groupNames.join(', '),
    event_parameter6:
      groupNames.length > 1 ? eventValues.MORE_FILTER_SELECTED : eventValues.ONE_FILTER_SELECTED,
    searchresult_filter: true,
  })

/** The state of the filter sheet. Each selection is applied at once, so "Show Results" only closes the sheet. */
export const useProductFilter = (filter: ListFilter, keyword?: string | null) => {
  const dispatch = useAppDispatch()
  const isVisible = useAppSelector(state => getProductFilterSelector(state).isProductFilterVisible)
  const allSelectedFilters = useAppSelector(state => getProductFilterSelector(state).allSelectedFilters)
  const categoryName = useAppSelector(state => state.categoryReducer.subCategoryData.name)
  const [openGroup, setOpenGroup] = useState<string>()
  // Resetting during render means that a sheet closed in any way starts at the group overview next
  // time.
  if (!isVisible && openGroup !== undefined) setOpenGroup(undefined)

  const close = () => dispatch(showProductFilter(false))

  return {
    isVisible,
    openGroup,
    selectedFilters: getSelectedFilters(filter.groups),
    close,
    onPressFilter: (name: string) => {
      // Lets the list note its current filter URL before a choice in this group changes it;
      // resetGroup returns to that URL.
      filter.openGroup(name)
      setOpenGroup(name)
    },
    // Goes back one level: from a group to the overview, from there out of the sheet.
    onBackOrClosePress: () => (openGroup === undefined ? close() : setOpenGroup(undefined)),
    onPressShowResults: () => {
      const groupNames = Object.keys(allSelectedFilters)
      if (groupNames.length > 0) reportFilters(groupNames, keyword ?? categoryName)
      close()
    },
  }
}

/** The options of one group. A tap is shown at once, until the response or a failure replaces it. */
export const useSubFilter = (filter: ListFilter, title?: string) => {
  const [tap, setTap] = useState<{title?: string; option: RefinementRecord}>()
  if (tap && !filter.isLoading) setTap(undefined)
  const answered = filter.groups.find(group => group.refinementName === title)?.refinements ?? []
  // The title is compared so that a pending tap in one group doesn't alter another group's
  // options.
  const selectedOptions = tap && tap.title === title ? toggleOption(answered, tap.option) : answered

  return {
    selectedOptions,
    isAnyOptionSelected: selectedOptions.some(option => option.selected),
    handleOptionSelect: (option: RefinementRecord) => {
      // Ignores options whose URL has no query, and the boundary option, which can't be tapped
      // off.
      if (!option.url || !readFilterUrl(option.url) || option.label === filter.boundary) return
      filter.choose(option.url)
      setTap({title, option})
    },
    handleReset: () => title !== undefined && filter.resetGroup(title),
  }
}
