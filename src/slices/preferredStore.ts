/*
 * Keeps two things apart: the outcome of the request that sets the preferred store, and the store
 * selected on the device. Request actions replace the outcome and leave the selection;
 * `savePreferredStore` does the reverse.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'

/** Written but never read: `isLoading`, `data`, `currentSelectedStoreId`, `currentSelectedStoreNumber`. */
type PreferredStoreState = {
  isLoading: boolean
  success: boolean
  failure?: string
  data?: {message?: string}
  currentSelectedStoreId: string | null
  currentSelectedStoreNumber: string | null
}

type Selection = {currentSelectedStoreId?: string | null; currentSelectedStoreNumber?: string | null}

/**
 * Lacks the selected store's fields, so neither a call nor a reset loses the selection.
 */
const noResult = {isLoading: false, success: false, failure: undefined, data: undefined}

const initialState: PreferredStoreState = {
  ...noResult,
  currentSelectedStoreId: null,
  currentSelectedStoreNumber: null,
}

const slice = createSlice({
  name: 'preferredStore',
  initialState,
  reducers: {
    preferredStoreAPICall: state => ({...state, ...noResult, isLoading: true, data: {}}),
    preferredStoreAPISuccess: (state, {payload}: PayloadAction<NormalizedResult<string | undefined>>) => ({
      ...state,
      ...noResult,
      success: payload.isSuccess,
      failure: payload.errorMessage,
      data: {message: payload.apiResponse},
    }),
    // An empty message becomes undefined here, whereas the success action stores `errorMessage` as
    // it comes.
    preferredStoreAPIFailure: (state, {payload}: PayloadAction<{errorMessage?: string}>) => ({
      ...state,
      ...noResult,
      failure: payload.errorMessage || undefined,
      data: {},
    }),
    resetPreferredStore: state => ({...state, ...noResult}),
    // Replaces both values, with null for a missing one: saving only an id of '12' sets the number
    // to null instead of keeping the old one.
    savePreferredStore: (state, {payload}: PayloadAction<Selection>) => ({
      ...state,
      currentSelectedStoreId: payload.currentSelectedStoreId ?? null,
      currentSelectedStoreNumber: payload.currentSelectedStoreNumber ?? null,
    }),
  },
})

export const preferredStoreReducer = slice.reducer
export const {
  preferredStoreAPICall,
  preferredStoreAPISuccess,
  preferredStoreAPIFailure,
  resetPreferredStore,
  savePreferredStore,
} = slice.actions
