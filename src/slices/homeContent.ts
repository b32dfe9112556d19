/*
 * Holds the home document and the state of its request. Each action rebuilds the state from
 * `initialState`, so a new request or a failure also drops the document shown before.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'

/** Written but never read: `homeContentError`. */
type HomeContentState = {
  homeContentLoading: boolean
  homeContentSuccess: boolean
  homeContentError?: string
  /** The document as JSON text or as an object. */
  homeContentData: string | object
  isErrorInHomeContent: boolean
}

/**
 * Before a success, `homeContentData` is an empty array. It is truthy and an object, so a plain
 * truth or type check does not show that content has arrived.
 */
const initialState: HomeContentState = {
  homeContentLoading: false,
  homeContentSuccess: false,
  homeContentError: undefined,
  homeContentData: [],
  isErrorInHomeContent: false,
}

const slice = createSlice({
  name: 'homeContent',
  initialState,
  reducers: {
    homeContentAPICall: () => ({...initialState, homeContentLoading: true}),
    // With `isSuccess` false the content is still stored, and `isErrorInHomeContent` stays false.
    homeContentSuccess: (_, {payload}: PayloadAction<NormalizedResult<string | object>>) => ({
      ...initialState,
      homeContentSuccess: payload.isSuccess,
      homeContentData: payload.apiResponse,
    }),
    homeContentFailure: (_, {payload}: PayloadAction<{errorMessage?: string}>) => ({
      ...initialState,
      homeContentError: payload.errorMessage,
      isErrorInHomeContent: true,
    }),
    resetHomeContent: () => initialState,
  },
})

export const homeReducer = slice.reducer
export const {homeContentAPICall, homeContentSuccess, homeContentFailure, resetHomeContent} = slice.actions
