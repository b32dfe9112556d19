/*
 * Holds the state of the request to reset a password, built by `createApiSlice`.
 */
import {createApiSlice} from './createApiSlice'

/**
 * The last action clears this state; it doesn't reset a password.
 */
const slice = createApiSlice({
  name: 'resetPassword',
  fields: ['isLoading', 'success', 'failure', 'data'],
  actions: [
    'resetPasswordAPICall',
    'resetPasswordAPISuccess',
    'resetPasswordAPIFailure',
    'resetPasswordEmailReset',
  ],
  emptyData: undefined as string | undefined,
})

export const resetPasswordReducer = slice.reducer
export const {
  resetPasswordAPICall,
  resetPasswordAPISuccess,
  resetPasswordAPIFailure,
  resetPasswordEmailReset,
} = slice.actions
