/*
 * Holds the state of the menu content request, built by `createApiSlice`.
 */
import {createApiSlice} from './createApiSlice'

/**
 * The cast widens the empty list's type, so that a string fits too.
 */
const slice = createApiSlice({
  name: 'menuContent',
  fields: ['menuContentLoading', 'menuContentSuccess', 'menuContentError', 'menuContentData'],
  actions: ['menuContentAPICall', 'menuContentSuccess', 'menuContentFailure', 'resetMenuContent'],
  emptyData: [] as string | never[],
})

export const menuReducer = slice.reducer
export const {menuContentAPICall, menuContentSuccess, menuContentFailure, resetMenuContent} = slice.actions
