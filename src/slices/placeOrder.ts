/*
 * Follows the request that places an order, up to the created order or an error. Each action
 * starts from `initialState`, so a new try forgets the last order and its error.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'
import type {OrderRecord} from '@/types/order'

type PlaceOrderState = {
  orderCreating: boolean
  placeOrderSuccess: boolean
  placeOrderError?: string
  placeOrderData?: OrderRecord
  /** True if the connection was lost before the response. */
  isAnswerLost: boolean
}

type Failure = {errorMessage?: string; isAnswerLost?: boolean}

const initialState: PlaceOrderState = {
  orderCreating: false,
  placeOrderSuccess: false,
  placeOrderError: undefined,
  placeOrderData: undefined,
  isAnswerLost: false,
}

const slice = createSlice({
  name: 'placeOrder',
  initialState,
  reducers: {
    placeOrderAPICall: () => ({...initialState, orderCreating: true}),
    // Arriving here isn't enough: `placeOrderSuccess` repeats the result's own `isSuccess`.
    placeOrderSuccess: (_, {payload}: PayloadAction<NormalizedResult<OrderRecord>>) => ({
      ...initialState,
      placeOrderSuccess: payload.isSuccess,
      placeOrderData: payload.apiResponse,
    }),
    // With no payload there is no message, and the answer doesn't count as lost. `{isAnswerLost:
    // true}` tells that the order may exist all the same.
    placeOrderFailure: (_, {payload}: PayloadAction<Failure | undefined>) => ({
      ...initialState,
      placeOrderError: payload?.errorMessage,
      isAnswerLost: payload?.isAnswerLost ?? false,
    }),
    resetPlaceOrder: () => initialState,
  },
})

export const placeOrderReducer = slice.reducer
export const {placeOrderAPICall, placeOrderSuccess, placeOrderFailure, resetPlaceOrder} = slice.actions
