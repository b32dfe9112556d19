/*
 * Holds one order's details and the state of their request. Each action starts again from
 * `initialState`, so an order, an error and the loading flag are never set together.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {OrderDetailError, OrderDetailResult} from '@/normalize/orders'
import type {OrderRecord} from '@/types/order'

type OrderDetailState = {
  orderDetailData?: OrderRecord
  dataLoading: boolean
  dataError?: OrderDetailError
}

const initialState: OrderDetailState = {
  orderDetailData: undefined,
  dataLoading: false,
  dataError: undefined,
}

const slice = createSlice({
  name: 'orderDetail',
  initialState,
  reducers: {
    getOrderDetailAPICall: () => ({...initialState, dataLoading: true}),
    getOrderDetailAPISuccess: (_, {payload}: PayloadAction<OrderDetailResult>) => {
      // Takes the first order and ignores the rest. An empty object counts as no order: `[{}]`,
      // `[]` and a missing list leave `orderDetailData` undefined, while `responseData` itself
      // must exist.
      const order = payload.responseData.orders?.[0]
      return {
        ...initialState,
        orderDetailData: order && Object.keys(order).length > 0 ? order : undefined,
      }
    },
    getOrderDetailAPIFailure: (
      _,
      {payload}: PayloadAction<{errorMessage?: OrderDetailError} | undefined>,
    ) => ({...initialState, dataError: payload?.errorMessage}),
    resetOrderDetailReducer: () => initialState,
  },
})

export const orderDetailReducer = slice.reducer
export const {
  getOrderDetailAPICall,
  getOrderDetailAPISuccess,
  getOrderDetailAPIFailure,
  resetOrderDetailReducer,
} = slice.actions
