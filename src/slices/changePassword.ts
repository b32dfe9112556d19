/*
 * Keeps the outcome of a password change. Each step starts from the initial state, so a result and
 * an error exclude each other, and the message of an earlier attempt is gone when a new one
 * begins.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {PasswordResetResult} from '@/normalize/passwords'

/** Written but never read: `loading`. */
type ChangePasswordState = {error?: string; data?: Partial<PasswordResetResult>; loading: boolean}

const initialState: ChangePasswordState = {error: undefined, data: {}, loading: false}

const slice = createSlice({
  name: 'changePassword',
  initialState,
  reducers: {
    // Undefined data marks a request without a result yet; at rest and after a failure the data is
    // an empty object.
    changePasswordAPICall: () => ({...initialState, data: undefined}),
    changePasswordAPISuccess: (_, {payload}: PayloadAction<PasswordResetResult>) => ({
      ...initialState,
      data: payload,
    }),
    // Only the message is kept from the failed result.
    changePasswordAPIFailed: (_, {payload}: PayloadAction<PasswordResetResult>) => ({
      ...initialState,
      error: payload.errorMessage,
    }),
    resetChangePassWord: () => ({...initialState, error: ''}),
  },
})

export const changePasswordReducer = slice.reducer
export const {changePasswordAPICall, changePasswordAPISuccess, changePasswordAPIFailed, resetChangePassWord} =
  slice.actions
