/*
 * Keeps the user details from the latest answer. A success replaces `data` as a whole and a
 * failure empties it, so details of different answers are never mixed.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {UserDetailsResult} from '@/normalize/user'

/** Written but never read: `error`, `loading`. */
type UserDetailsState = {
  /** An empty string after a success, the whole result after a failure. */
  error?: string | UserDetailsResult
  data: Partial<UserDetailsResult>
  loading: boolean
}

const initialState: UserDetailsState = {error: undefined, data: {}, loading: false}

const slice = createSlice({
  name: 'getUserDetails',
  initialState,
  reducers: {
    getUserDetailsAPISuccess: (_, {payload}: PayloadAction<UserDetailsResult>) => ({
      error: payload.errorMessage,
      data: payload,
      loading: false,
    }),
    // Details from an earlier success are lost here. Readers must expect each field of `data` to
    // be missing.
    getUserDetailsAPIFailed: (_, {payload}: PayloadAction<UserDetailsResult>) => ({
      error: payload,
      data: {},
      loading: false,
    }),
  },
})

export const getUserDetailsReducer = slice.reducer
export const {getUserDetailsAPISuccess, getUserDetailsAPIFailed} = slice.actions
