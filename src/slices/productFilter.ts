import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {AvailableFilterRecord, RefinementRecord, SearchPlpPayload} from '@/types/product'

/** The chosen options of each filter group, by the group's name. */
export type SelectedFilterMap = Record<string, RefinementRecord[]>

export type FilterHistoryEntry = {filter: string; screenIndex: number}

/**
 * Written but never read: `availableFilters`, `lastAppliedFilterUrl`, `initialPlpApiCallParams`, `resetPayloads`,
 * `filterBoundary`. Read only to calculate its next value: `filterHistory`.
 */
type ProductFilterState = {
  availableFilters?: AvailableFilterRecord[]
  allSelectedFilters: SelectedFilterMap
  isProductFilterVisible: boolean
  /** The URL of the option or reset applied last, or the list page's own request. */
  lastAppliedFilterUrl: string | SearchPlpPayload
  filterHistory: FilterHistoryEntry[]
  /** The index of the current screen in the stack of list pages. */
  plpStackLength: number
  initialPlpApiCallParams: SearchPlpPayload
  /** The request that resets a filter group, by the group's name. */
  resetPayloads: Record<string, string | SearchPlpPayload>
  filterBoundary: string
}

const initialState: ProductFilterState = {
  availableFilters: [],
  allSelectedFilters: {},
  isProductFilterVisible: false,
  lastAppliedFilterUrl: '',
  filterHistory: [],
  plpStackLength: 0,
  initialPlpApiCallParams: {},
  resetPayloads: {},
  filterBoundary: '',
}

const set =
  <Field extends keyof ProductFilterState>(field: Field) =>
  (state: ProductFilterState, {payload}: PayloadAction<ProductFilterState[Field]>): ProductFilterState => ({
    ...state,
    [field]: payload,
  })

const slice = createSlice({
  name: 'productFilter',
  initialState,
  reducers: {
    getAvailableFilters: set('availableFilters'),
    setSelectedProductFilters: set('allSelectedFilters'),
    resetSelectedProductFilters: state => ({
      ...state,
      allSelectedFilters: {},
      resetPayloads: {},
      filterBoundary: '',
    }),
    showProductFilter: set('isProductFilterVisible'),
    setLastAppliedFilterUrl: set('lastAppliedFilterUrl'),
    setFilterHistory: set('filterHistory'),
    resetFilterHistory: state => ({...state, filterHistory: []}),
    setPlpStackLength: set('plpStackLength'),
    setInitialPlpApiCallParams: set('initialPlpApiCallParams'),
    setResetPayloads: set('resetPayloads'),
    setFilterBoundary: set('filterBoundary'),
  },
})

export const productFilterReducer = slice.reducer
export const {
  getAvailableFilters,
  setSelectedProductFilters,
  resetSelectedProductFilters,
  showProductFilter,
  setLastAppliedFilterUrl,
  setFilterHistory,
  resetFilterHistory,
  setPlpStackLength,
  setInitialPlpApiCallParams,
  setResetPayloads,
  setFilterBoundary,
} = slice.actions
