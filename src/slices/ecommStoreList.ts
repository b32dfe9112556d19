/*
 * Holds the store list of the last request. The data is undefined before the first request, an
 * empty object during a request and after a failure, and the response's content after a success. A
 * reader can so tell "not requested yet" from "no stores available".
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'
import type {StoreList} from '@/normalize/stores'

/** Written but never read: `isLoading`. */
type EcommStoreListState = {
  isLoading: boolean
  /** Without `stores` while a request runs and after a failure. */
  ecommStoreListData?: StoreList
}

const initialState: EcommStoreListState = {isLoading: false, ecommStoreListData: undefined}

const slice = createSlice({
  name: 'ecommStoreList',
  initialState,
  reducers: {
    // Drops the previous list at once, before the new one arrives.
    ecommStoreListAPICall: () => ({isLoading: true, ecommStoreListData: {}}),
    ecommStoreListAPISuccess: (_, {payload}: PayloadAction<NormalizedResult<StoreList>>) => ({
      isLoading: false,
      ecommStoreListData: payload.apiResponse,
    }),
    ecommStoreListAPIFailure: () => ({isLoading: false, ecommStoreListData: {}}),
  },
})

export const ecommStoreListReducer = slice.reducer
export const {ecommStoreListAPICall, ecommStoreListAPISuccess, ecommStoreListAPIFailure} = slice.actions
