/*
 * Holds the outcome of verifying a phone number: whether it succeeded, the user data that came
 * with it, or the error. Each action replaces the whole state, so an earlier outcome can't mix
 * with a later one.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {PhoneVerificationResult} from '@/normalize/phoneVerification'
import type {UserRecord} from '@/types/user'

/** Written but never read: `loading`. */
type PhoneNumberVerificationState = {
  isVerificationDone: boolean
  /** An empty string after a success, the whole result or error after a failure. */
  verifyPhoneNumberError?: string | PhoneVerificationResult | Error
  verifyPhoneNumberData: UserRecord
  loading: boolean
}

const initialState: PhoneNumberVerificationState = {
  isVerificationDone: false,
  verifyPhoneNumberError: undefined,
  verifyPhoneNumberData: {},
  loading: false,
}

const slice = createSlice({
  name: 'phoneNumberVerification',
  initialState,
  reducers: {
    // The result decides: `isVerificationDone` is copied from it and may be false even though this
    // action says success.
    verifyPhoneNumberAPISuccess: (_, {payload}: PayloadAction<PhoneVerificationResult>) => ({
      ...initialState,
      isVerificationDone: payload.isVerificationSuccessful,
      verifyPhoneNumberError: payload.errorMessage,
      verifyPhoneNumberData: payload.verificationResponse,
    }),
    // Stores the payload whole, so a reader must tell a result from an `Error`; the user data
    // becomes empty.
    verifyPhoneNumberAPIFailed: (_, {payload}: PayloadAction<PhoneVerificationResult | Error>) => ({
      ...initialState,
      verifyPhoneNumberError: payload,
    }),
    resetVerifyPhoneNumber: () => initialState,
    verifyPhoneNumberAPIReset: () => initialState,
  },
})

export const phoneNumberVerificationReducer = slice.reducer
export const {
  verifyPhoneNumberAPISuccess,
  verifyPhoneNumberAPIFailed,
  resetVerifyPhoneNumber,
  verifyPhoneNumberAPIReset,
} = slice.actions
