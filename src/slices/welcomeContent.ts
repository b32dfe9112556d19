/*
 * Sets up the state and actions for loading the welcome content, which is kept as a string and is
 * undefined while there is none.
 */
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'welcomeContent',
  fields: ['welcomeContentLoading', 'welcomeContentSuccess', 'welcomeContentError', 'welcomeContentData'],
  actions: ['welcomeContentAPICall', 'welcomeContentSuccess', 'welcomeContentFailure', 'welcomeContent'],
  emptyData: undefined as string | undefined,
})

export const welcomeReducer = slice.reducer
export const {welcomeContentAPICall, welcomeContentSuccess, welcomeContentFailure, welcomeContent} =
  slice.actions
