/*
 * Follows an account deletion from request to outcome. The state is rebuilt from `initialState` on
 * each action, so no flag or message of an earlier attempt survives. Both outcomes set
 * `deleteAccountApiCallComplete`, which stays set until the reset or a new request.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {DeleteAccountResult} from '@/normalize/account'

/** Written but never read: `errorMessage`, `deleteAccountApiCallComplete`. */
type DeleteAccountState = {
  deleteAccountLoading: boolean
  deleteAccountSuccess: boolean
  errorMessage?: string
  /** A request has ended and its outcome has not been handled yet. */
  deleteAccountApiCallComplete: boolean
}

const initialState: DeleteAccountState = {
  deleteAccountLoading: false,
  deleteAccountSuccess: false,
  errorMessage: undefined,
  deleteAccountApiCallComplete: false,
}

const slice = createSlice({
  name: 'deleteAccount',
  initialState,
  reducers: {
    deleteAccountAPICall: () => ({...initialState, deleteAccountLoading: true}),
    // If `isSuccess` is false, the request counts as complete with neither a success nor an error
    // message.
    deleteAccountAPISuccess: (_, {payload}: PayloadAction<DeleteAccountResult>) => ({
      ...initialState,
      deleteAccountSuccess: payload.isSuccess,
      deleteAccountApiCallComplete: true,
    }),
    deleteAccountAPIFailure: (_, {payload}: PayloadAction<Pick<DeleteAccountResult, 'errorMessage'>>) => ({
      ...initialState,
      errorMessage: payload.errorMessage,
      deleteAccountApiCallComplete: true,
    }),
    // Returns the shared object itself, so a second reset in a row leaves the state reference
    // unchanged.
    deleteAccountAPICallReset: () => initialState,
  },
})

export const deleteAccountReducer = slice.reducer
export const {
  deleteAccountAPICall,
  deleteAccountAPISuccess,
  deleteAccountAPIFailure,
  deleteAccountAPICallReset,
} = slice.actions
