/*
 * Holds the shopper's order list and the state of the request that loads it. Each action builds
 * the whole state anew from `initialState`, so nothing of an earlier request remains.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {OrderStatusEntry} from '@/normalize/orders'
import type {ListResult} from '@/normalize/result'

/** Written but never read: `ordersError`, `ordersSuccess`. */
type OrderState = {
  ordersLoading: boolean
  ordersError?: string
  ordersSuccess: boolean
  allOrdersData?: OrderStatusEntry[]
}

const initialState: OrderState = {
  ordersLoading: false,
  ordersError: undefined,
  ordersSuccess: false,
  allOrdersData: undefined,
}

const slice = createSlice({
  name: 'order',
  initialState,
  reducers: {
    // Drops the known list at once: `allOrdersData` is undefined while a reload runs and after a
    // failure, which differs from an empty list.
    GetAllOrdersAPICall: () => ({...initialState, ordersLoading: true}),
    GetAllOrdersSuccess: (_, {payload}: PayloadAction<ListResult<OrderStatusEntry[] | undefined>>) => ({
      ...initialState,
      allOrdersData: payload.responseData,
    }),
    GetAllOrdersFailure: (_, {payload}: PayloadAction<{errorMessage?: string} | undefined>) => ({
      ...initialState,
      ordersError: payload?.errorMessage,
    }),
    resetAllOrders: () => initialState,
  },
})

export const orderReducer = slice.reducer
export const {GetAllOrdersAPICall, GetAllOrdersSuccess, GetAllOrdersFailure, resetAllOrders} = slice.actions
