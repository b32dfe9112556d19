/*
 * Holds the product recommendations and the state of their request, built by `createApiSlice`.
 */
import type {RecommendationsResponse} from '@/types/product'
import {createApiSlice} from './createApiSlice'

/**
 * `isLoading`, `success` and `dataError` are also field names in the product list slice; the
 * reducer's key in the store separates them.
 */
const slice = createApiSlice({
  name: 'productRecommendations',
  fields: ['isLoading', 'success', 'dataError', 'productRecommendationData'],
  actions: [
    'productRecommendationsAPICall',
    'productRecommendationsAPISuccess',
    'productRecommendationsAPIFailure',
    'productRecommendationsReset',
  ],
  emptyData: undefined as RecommendationsResponse | undefined,
})

export const productRecommendationsReducer = slice.reducer
export const {
  productRecommendationsAPICall,
  productRecommendationsAPISuccess,
  productRecommendationsAPIFailure,
  productRecommendationsReset,
} = slice.actions
