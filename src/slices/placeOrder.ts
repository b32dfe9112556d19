import type {OrderRecord} from '@/types/order'
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'placeOrder',
  fields: ['orderCreating', 'placeOrderSuccess', 'placeOrderError', 'placeOrderData'],
  actions: ['placeOrderAPICall', 'placeOrderSuccess', 'placeOrderFailure', 'resetPlaceOrder'],
  emptyData: undefined as OrderRecord | undefined,
})

export const placeOrderReducer = slice.reducer
export const {placeOrderAPICall, placeOrderSuccess, placeOrderFailure, resetPlaceOrder} = slice.actions
