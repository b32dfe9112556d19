/*
 * Sets up the state and actions for loading the sign-up content, which is kept as a string and is
 * undefined while there is none.
 */
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'signUpContent',
  fields: ['signUpContentLoading', 'signUpContentSuccess', 'signUpContentError', 'signUpContentData'],
  actions: ['signUpContentAPICall', 'signUpContentSuccess', 'signUpContentFailure', 'resetSignUpContent'],
  emptyData: undefined as string | undefined,
})

export const signUpReducer = slice.reducer
export const {signUpContentAPICall, signUpContentSuccess, signUpContentFailure, resetSignUpContent} =
  slice.actions
