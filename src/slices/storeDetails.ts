/*
 * Holds the details of one store and the outcome of the request for them. Each action builds the
 * whole state anew, so nothing of a store loaded earlier remains once the next request starts.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'
import type {StoreRecord} from '@/types/store'

/** Written but never read: `isLoading`. */
type StoreDetailsState = {
  isLoading: boolean
  success: boolean
  failure?: string
  /** A new object for every response. Empty while a request runs and after a failure. */
  data?: StoreRecord
}

const initialState: StoreDetailsState = {
  isLoading: false,
  success: false,
  failure: undefined,
  data: undefined,
}

const slice = createSlice({
  name: 'storeDetails',
  initialState,
  reducers: {
    // `data` is an empty object from here on, and undefined only before the first request.
    storeDetailsAPICall: () => ({...initialState, isLoading: true, data: {}}),
    storeDetailsAPISuccess: (_, {payload}: PayloadAction<NormalizedResult<StoreRecord>>) => ({
      isLoading: false,
      success: payload.isSuccess,
      failure: payload.errorMessage,
      data: payload.apiResponse,
    }),
    // `||` also turns an empty error message into undefined, so `failure` is either a non-empty
    // text or undefined.
    storeDetailsAPIFailure: (_, {payload}: PayloadAction<{errorMessage?: string}>) => ({
      ...initialState,
      failure: payload.errorMessage || undefined,
      data: {},
    }),
  },
})

export const storeDetailsReducer = slice.reducer
export const {storeDetailsAPICall, storeDetailsAPISuccess, storeDetailsAPIFailure} = slice.actions
