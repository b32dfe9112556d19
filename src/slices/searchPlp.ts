import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {NormalizedResult} from '@/normalize/result'
import type {ProductListResponse} from '@/types/product'

/** The sort label of a list page that a later page covers. */
export type SortHistoryEntry = {sort: string; screenIndex: number}

/**
 * Written but never read: `isLoading`, `failure`, `selectedSortValue`. Read only for its own next value:
 * `sortHistory`.
 */
type SearchPlpState = {
  isLoading: boolean
  success: boolean
  failure?: string
  data?: ProductListResponse
  selectedSortValue: string
  selectedCouponSortValue: string
  sortHistory: SortHistoryEntry[]
  /** Of the last failure; a success leaves it. */
  statusCode?: number
}

const defaultSorting = () => ({
  selectedSortValue: getLocalizedString('searchPlp.defaultSortingOption'),
  selectedCouponSortValue: getLocalizedString(
    isUserAlreadyLoggedIn()
      ? 'searchPlp.defaultSortingOptionCoupon'
      : 'searchPlp.defaultSortingOptionCouponGuest',
  ),
})

/** Made anew at each reset: the default label depends on who is signed in by then. */
const initialState = (): SearchPlpState => ({
  isLoading: false,
  success: false,
  failure: undefined,
  data: undefined,
  ...defaultSorting(),
  sortHistory: [],
  statusCode: 0,
})

const slice = createSlice({
  name: 'searchPlp',
  initialState,
  reducers: {
    searchPlpAPICall: state => ({...state, isLoading: true, success: false, failure: undefined, data: {}}),
    searchPlpAPISuccess: (state, {payload}: PayloadAction<NormalizedResult<ProductListResponse>>) => ({
      ...state,
      isLoading: false,
      success: payload.isSuccess,
      failure: payload.errorMessage,
      data: payload.apiResponse,
    }),
    searchPlpAPIFailure: (state, {payload}: PayloadAction<{errorMessage?: string; statusCode?: number}>) => ({
      ...state,
      isLoading: false,
      success: false,
      failure: payload.errorMessage,
      data: {},
      statusCode: payload.statusCode,
    }),
    resetSearchPlpData: state => ({
      ...state,
      isLoading: false,
      success: false,
      failure: undefined,
      data: undefined,
      ...defaultSorting(),
    }),
    setSelectedSortValue: (state, {payload}: PayloadAction<{sortValue: string}>) => ({
      ...state,
      selectedSortValue: payload.sortValue,
    }),
    setSelectedCouponSortValue: (state, {payload}: PayloadAction<{sortValue: string}>) => ({
      ...state,
      selectedCouponSortValue: payload.sortValue,
    }),
    setSortHistory: (state, {payload}: PayloadAction<SortHistoryEntry[]>) => ({
      ...state,
      sortHistory: payload,
    }),
    resetSortHistory: state => ({...state, sortHistory: []}),
  },
})

export const searchPlpReducer = slice.reducer
export const {
  searchPlpAPICall,
  searchPlpAPISuccess,
  searchPlpAPIFailure,
  resetSearchPlpData,
  setSelectedSortValue,
  setSelectedCouponSortValue,
  setSortHistory,
  resetSortHistory,
} = slice.actions
