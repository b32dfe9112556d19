/*
 * Holds the state of one content request, from call to success, failure or reset, with a string as
 * its data.
 */
import {createApiSlice} from './createApiSlice'

/**
 * Names go by position: loading, success, error, data; then call, success, failure, reset.
 */
const slice = createApiSlice({
  name: 'instaCartContent',
  fields: [
    'instaCartContentLoading',
    'instaCartContentSuccess',
    'instaCartContentError',
    'instaCartContentData',
  ],
  actions: [
    'instaCartContentAPICall',
    'instaCartContentSuccess',
    'instaCartContentFailure',
    'resetInstaCartContent',
  ],
  emptyData: undefined as string | undefined,
})

export const instaCartReducer = slice.reducer
export const {
  instaCartContentAPICall,
  instaCartContentSuccess,
  instaCartContentFailure,
  resetInstaCartContent,
} = slice.actions
