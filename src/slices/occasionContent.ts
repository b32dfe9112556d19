/*
 * Holds the state of the occasion content request, built by `createApiSlice`.
 */
import {createApiSlice} from './createApiSlice'

/**
 * The cast on `emptyData` sets the data's type: without it, a string wouldn't fit.
 */
const slice = createApiSlice({
  name: 'occasionContent',
  fields: ['occasionContentLoading', 'occasionContentSuccess', 'occasionContentError', 'occasionContentData'],
  actions: [
    'occasionContentAPICall',
    'occasionContentSuccess',
    'occasionContentFailure',
    'resetOccasionContent',
  ],
  emptyData: undefined as string | undefined,
})

export const occasionReducer = slice.reducer
export const {occasionContentAPICall, occasionContentSuccess, occasionContentFailure, resetOccasionContent} =
  slice.actions
