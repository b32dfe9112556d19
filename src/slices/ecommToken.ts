/*
 * Holds the token from the last refresh together with the outcome of that refresh. Each action
 * starts again from `initialState`, so a token and an error are not kept side by side.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {RefreshTokenResult} from '@/normalize/user'

/** Written but never read: `ecommTokenGetting`. */
type EcommTokenState = {
  ecommTokenGetting: boolean
  /** Empty if the token has expired. */
  ecommTokenError?: string
  ecommTokenSuccess: boolean
  ecommToken: string
}

const initialState: EcommTokenState = {
  ecommTokenGetting: false,
  ecommTokenError: undefined,
  ecommTokenSuccess: false,
  ecommToken: '',
}

const slice = createSlice({
  name: 'ecommToken',
  initialState,
  reducers: {
    // The current token is dropped when the refresh starts, not when it ends. Code that needs a
    // token must wait for `ecommTokenSuccess`.
    refreshEcommTokenAPICall: () => ({...initialState, ecommTokenGetting: true}),
    refreshEcommTokenAPISuccess: (_, {payload}: PayloadAction<RefreshTokenResult>) => ({
      ...initialState,
      ecommTokenSuccess: true,
      ecommToken: payload.ecommToken,
    }),
    // The token stays at its initial value after a failure; the earlier one does not come back.
    refreshEcommTokenAPIFailed: (_, {payload}: PayloadAction<{errorMessage: string}>) => ({
      ...initialState,
      ecommTokenError: payload.errorMessage,
    }),
    resetEcommToken: () => initialState,
  },
})

export const ecommTokenReducer = slice.reducer
export const {
  refreshEcommTokenAPICall,
  refreshEcommTokenAPISuccess,
  refreshEcommTokenAPIFailed,
  resetEcommToken,
} = slice.actions
