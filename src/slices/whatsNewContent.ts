/*
 * Sets up the state and actions for loading the what's-new content. The data is a string, not a
 * parsed document, or undefined while there is none.
 */
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'whatsNewContent',
  fields: ['whatsNewContentLoading', 'whatsNewContentSuccess', 'whatsNewContentError', 'whatsNewContentData'],
  actions: [
    'whatsNewContentAPICall',
    'whatsNewContentSuccess',
    'whatsNewContentFailure',
    'resetWhatsNewContent',
  ],
  emptyData: undefined as string | undefined,
})

export const whatsNewReducer = slice.reducer
export const {whatsNewContentAPICall, whatsNewContentSuccess, whatsNewContentFailure, resetWhatsNewContent} =
  slice.actions
