/*
 * Records the start and the failure of a request for stores, and rebuilds the state from
 * `initialState` each time. It has no reducer for a success, so `success` and `stores` keep their
 * initial values.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {StoreRecord} from '@/types/store'

/** Written but never read: the action's callback receives the stores. */
type GetStoresState = {isLoading: boolean; success: boolean; failure?: string; stores: StoreRecord[]}

const initialState: GetStoresState = {isLoading: false, success: false, failure: undefined, stores: []}

const slice = createSlice({
  name: 'getStores',
  initialState,
  reducers: {
    getStoresAPICall: () => ({...initialState, isLoading: true}),
    // The spread also sets `isLoading` back to false.
    getStoresAPIFailure: (_, {payload}: PayloadAction<{errorMessage?: string}>) => ({
      ...initialState,
      failure: payload.errorMessage,
    }),
  },
})

export const storeSearchReducer = slice.reducer
export const {getStoresAPICall, getStoresAPIFailure} = slice.actions
