/*
 * Holds the state of a searched product list: the request's outcome and products, the chosen sort
 * labels for products and coupons, and the sort labels of the list pages below. A request goes
 * through `searchPlpAPICall` and then the success or failure action. The sort labels live through
 * requests and return to their defaults only with `resetSearchPlpData`. The sort history has its
 * own setter and reset.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {NormalizedResult} from '@/normalize/result'
import type {ProductListResponse} from '@/types/product'

/** The sort label of a list page below the current one. */
export type SortHistoryEntry = {sort: string; screenIndex: number}

/**
 * Written but never read: `isLoading`, `failure`, `selectedSortValue`. Read only to calculate its next value:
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
  /** From the last failure. A success doesn't reset it. */
  statusCode?: number
}

/**
 * Looks the labels up at each call, so a reset after signing in or out picks the coupon label that
 * fits the session at that moment.
 */
const defaultSorting = () => ({
  selectedSortValue: getLocalizedString('searchPlp.defaultSortingOption'),
  selectedCouponSortValue: getLocalizedString(
    isUserAlreadyLoggedIn()
      ? 'searchPlp.defaultSortingOptionCoupon'
      : 'searchPlp.defaultSortingOptionCouponGuest',
  ),
})

/** A function, because the default label depends on whether a shopper is signed in at the time of the reset. */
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
    // Products of the previous search are dropped at once. `data` becomes an empty object here and
    // after a failure, but undefined after a reset, so readers must cope with both.
    searchPlpAPICall: state => ({...state, isLoading: true, success: false, failure: undefined, data: {}}),
    // `success` comes from the payload, so this action can also store an unsuccessful result
    // together with its error message.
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
    // Keeps `sortHistory` and `statusCode`. Clearing the history takes a separate
    // `resetSortHistory`.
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
    // Replaces the whole list and doesn't append. With one entry stored, a payload of two entries
    // leaves two, not three, so the caller must pass the entries to keep as well.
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
