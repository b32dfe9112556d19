/*
 * Keeps the list of publications and the message of a failed request. The reducers build on the
 * initial state and not on the previous one, so a list and an error can't stand side by side.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {ListResult} from '@/normalize/result'
import type {PublicationRecord} from '@/types/weeklyAd'

/** Written but never read: `dataLoading`. */
type AdsAndBooksState = {dataLoading: boolean; publicationList: PublicationRecord[]; dataError?: string}

const initialState: AdsAndBooksState = {dataLoading: false, publicationList: [], dataError: undefined}

const slice = createSlice({
  name: 'adsAndBooks',
  initialState,
  reducers: {
    // Drops the previous list at once, so it is gone while the new one loads.
    adsAndBookAPICall: () => ({...initialState, dataLoading: true}),
    adsAndBookAPICallSuccess: (_, {payload}: PayloadAction<ListResult<PublicationRecord[]>>) => ({
      ...initialState,
      publicationList: payload.responseData,
    }),
    // Without a message the result has the same values as the initial state.
    adsAndBookAPICallFailure: (_, {payload}: PayloadAction<{message?: string}>) => ({
      ...initialState,
      dataError: payload.message,
    }),
    // Returns the initial object itself, so a repeated reset changes nothing for subscribers.
    resetAdsAndBookAPI: () => initialState,
  },
})

export const adsAndBooksReducer = slice.reducer
export const {adsAndBookAPICall, adsAndBookAPICallSuccess, adsAndBookAPICallFailure, resetAdsAndBookAPI} =
  slice.actions
