/*
 * Holds the result of changing the password from the profile. A success action replaces
 * everything; a failure returns to the empty start.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {ProfilePasswordChangeResult} from '@/normalize/passwords'

/** Written but never read: `error`, `loading`. */
type ProfileChangePasswordState = {
  error?: string
  data: Partial<ProfilePasswordChangeResult>
  loading: boolean
}

const initialState: ProfileChangePasswordState = {error: undefined, data: {}, loading: false}

const slice = createSlice({
  name: 'profileChangePassword',
  initialState,
  reducers: {
    // `error` takes the result's message whatever the outcome, so the result in `data` is what
    // tells success from refusal.
    changePasswordAPISuccess: (_, {payload}: PayloadAction<ProfilePasswordChangeResult>) => ({
      error: payload.message,
      data: payload,
      loading: false,
    }),
    changePasswordAPIFailed: () => initialState,
  },
})

export const profileChangePasswordReducer = slice.reducer
export const {changePasswordAPISuccess, changePasswordAPIFailed} = slice.actions
