/*
 * Keeps the products of one brand list and the state of their request. A call clears the products,
 * a filled answer replaces them, and a failure removes them again and stores its message.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {ListResult} from '@/normalize/result'
import type {ProductRecord} from '@/types/product'

/** Written but never read: `dataError`. */
type BrandedProductListState = {
  brandedProductListData?: ProductRecord[]
  dataLoading: boolean
  dataError?: string
}

const initialState: BrandedProductListState = {
  brandedProductListData: undefined,
  dataLoading: false,
  dataError: undefined,
}

const slice = createSlice({
  name: 'brandedProductList',
  initialState,
  reducers: {
    brandedProductListAPICall: () => ({...initialState, dataLoading: true}),
    // An empty answer keeps what is there. Directly after a call that is undefined, not an empty
    // list, so readers have to expect both a missing list and a filled one.
    brandedProductListAPISuccess: (state, {payload}: PayloadAction<ListResult<ProductRecord[]>>) => ({
      ...initialState,
      brandedProductListData: payload.responseData.length
        ? payload.responseData
        : state.brandedProductListData,
    }),
    // The payload itself may be missing, in which case the failure leaves no message.
    brandedProductListAPIFailure: (_, {payload}: PayloadAction<{errorMessage?: string} | undefined>) => ({
      ...initialState,
      dataError: payload?.errorMessage,
    }),
  },
})

export const brandedProductListReducer = slice.reducer
export const {brandedProductListAPICall, brandedProductListAPISuccess, brandedProductListAPIFailure} =
  slice.actions
