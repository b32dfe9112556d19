/*
 * Stores the latest general error and the latest authentication error side by side. Each kind has
 * its own code and message, but both share `screenName`, so the error set last decides the screen.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

type FailedResult = {statusCode?: number; errorMessage?: string; screenName?: string}

/** Written but never read: `errorMessage`, `authErrorMessage`. */
type ErrorState = {
  errorCode?: number
  errorMessage?: string
  /** The screen that the failing call belonged to. */
  screenName?: string
  authErrorCode?: number
  authErrorMessage?: string
}

const initialState: ErrorState = {}

const slice = createSlice({
  name: 'error',
  initialState,
  reducers: {
    setError: (state, {payload}: PayloadAction<FailedResult>) => ({
      ...state,
      errorCode: payload.statusCode,
      errorMessage: payload.errorMessage,
      screenName: payload.screenName,
    }),
    // The code becomes 0 although it starts as undefined, so a check for undefined alone does not
    // detect "no error".
    resetError: state => ({...state, errorCode: 0, screenName: undefined}),
    setAuthToastError: (state, {payload}: PayloadAction<FailedResult>) => ({
      ...state,
      authErrorCode: payload.statusCode,
      authErrorMessage: payload.errorMessage,
      screenName: payload.screenName,
    }),
    // Leaves `screenName` in place, unlike `resetError`.
    resetAuthToastError: state => ({...state, authErrorCode: 0, authErrorMessage: undefined}),
  },
})

export const errorReducer = slice.reducer
export const {setError, resetError, setAuthToastError, resetAuthToastError} = slice.actions
