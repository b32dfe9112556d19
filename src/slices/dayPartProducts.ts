/*
 * Holds the results of two independent product requests in one state. Each half has a constant
 * with its empty values, and each reducer spreads the current state, then its half's constant,
 * then the new values. An action for one half therefore wipes what that half held and leaves the
 * other half alone.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'
import type {ProductsResponse} from '@/types/product'

/**
 * Written but never read: `success`, `dataError`, `isRecentlyViewLoading`, `recentlyViewSuccess`,
 * `recentlyViewDataError`.
 */
type DayPartProductsState = {
  isLoading: boolean
  success: boolean
  dataError?: string
  productsData?: ProductsResponse
  isRecentlyViewLoading: boolean
  recentlyViewSuccess: boolean
  recentlyViewDataError?: string
  recentlyViewedProductsData?: ProductsResponse
}

/**
 * The undefined entries are needed, because a spread overwrites only the keys that it contains.
 * Without `productsData` here, a failed request would still show the products of the previous one.
 */
const noDayPart = {isLoading: false, success: false, dataError: undefined, productsData: undefined}

const noRecentlyViewed = {
  isRecentlyViewLoading: false,
  recentlyViewSuccess: false,
  recentlyViewDataError: undefined,
  recentlyViewedProductsData: undefined,
}

const initialState: DayPartProductsState = {...noDayPart, ...noRecentlyViewed}

type Success = PayloadAction<NormalizedResult<ProductsResponse>>
type Failure = PayloadAction<{errorMessage?: string}>

const slice = createSlice({
  name: 'dayPartProducts',
  initialState,
  reducers: {
    // `isLoading: true` must come after the spread, which sets it to false.
    dayPartProductsAPICall: state => ({...state, ...noDayPart, isLoading: true}),
    // Reaching this reducer is not enough for `success`: it copies `isSuccess`, and the data is
    // stored either way.
    dayPartProductsAPISuccess: (state, {payload}: Success) => ({
      ...state,
      ...noDayPart,
      success: payload.isSuccess,
      productsData: payload.apiResponse,
    }),
    dayPartProductsAPIFailure: (state, {payload}: Failure) => ({
      ...state,
      ...noDayPart,
      dataError: payload.errorMessage,
    }),
    dayPartProductsReset: state => ({...state, ...noDayPart}),

    recentlyViewedProductsAPICall: state => ({...state, ...noRecentlyViewed, isRecentlyViewLoading: true}),
    recentlyViewedProductsAPISuccess: (state, {payload}: Success) => ({
      ...state,
      ...noRecentlyViewed,
      recentlyViewSuccess: payload.isSuccess,
      recentlyViewedProductsData: payload.apiResponse,
    }),
    recentlyViewedProductsAPIFailure: (state, {payload}: Failure) => ({
      ...state,
      ...noRecentlyViewed,
      recentlyViewDataError: payload.errorMessage,
    }),
    // Also ends the loading state, since the constant contains that flag.
    recentlyViewedProductsReset: state => ({...state, ...noRecentlyViewed}),
  },
})

export const dayPartProductsReducer = slice.reducer
export const {
  dayPartProductsAPICall,
  dayPartProductsAPISuccess,
  dayPartProductsAPIFailure,
  dayPartProductsReset,
  recentlyViewedProductsAPICall,
  recentlyViewedProductsAPISuccess,
  recentlyViewedProductsAPIFailure,
  recentlyViewedProductsReset,
} = slice.actions
