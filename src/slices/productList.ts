/*
 * Holds the products response of a list request and the request's state, built by
 * `createApiSlice`.
 */
import type {ProductsResponse} from '@/types/product'
import {createApiSlice} from './createApiSlice'

/**
 * Until a response arrives the data is undefined, not an empty list.
 */
const slice = createApiSlice({
  name: 'productList',
  fields: ['isLoading', 'success', 'dataError', 'productsData'],
  actions: ['productListAPICall', 'productListAPISuccess', 'productListAPIFailure', 'productListReset'],
  emptyData: undefined as ProductsResponse | undefined,
})

export const productListReducer = slice.reducer
export const {productListAPICall, productListAPISuccess, productListAPIFailure, productListReset} =
  slice.actions
