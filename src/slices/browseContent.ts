/*
 * Keeps the browse content as text with the state of its request. The empty value is an array,
 * which is truthy, so check its length and not its truth.
 */
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'browseContent',
  fields: ['browseContentLoading', 'browseContentSuccess', 'browseContentError', 'browseContentData'],
  actions: ['browseContentAPICall', 'browseContentSuccess', 'browseContentFailure', 'resetbrowseContent'],
  emptyData: [] as string | never[],
})

export const browseReducer = slice.reducer
export const {browseContentAPICall, browseContentSuccess, browseContentFailure, resetbrowseContent} =
  slice.actions
