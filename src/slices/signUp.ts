/*
 * Holds the state of the sign-up form in three independent groups: the registration itself, the
 * check whether an email is already in use, and the check of an employee id. Each group has a
 * constant with its resting values, and its request, failure and reset actions spread that
 * constant over the state. An action of one group therefore leaves the results of the other two
 * alone.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {AssociateIdCheckResult, EmailCheckResult, SignUpResult} from '@/normalize/signUp'
import type {UserRecord} from '@/types/user'

/** Written but never read: `signUpLoading`, `emailValidationError`. */
type SignUpState = {
  isSignUp: boolean
  signUpLoading: boolean
  /** Empty after a success. */
  signUpError?: string
  userData: UserRecord
  emailValidationLoading: boolean
  emailValidationError?: string
  isEmailAlreadyExist: boolean
  empIdValidationLoading: boolean
  empIdValidationError?: string
  /**
   * Inverted flag: true means that the id is not confirmed as valid.
   */
  isEmployeeIdInValid: boolean
}

/**
 * Must list every field of the registration group, because a field left out here would survive a
 * new request and a reset.
 */
const noSignUp = {isSignUp: false, signUpLoading: false, signUpError: undefined, userData: {}}

const noEmailCheck = {
  emailValidationLoading: false,
  emailValidationError: undefined,
  isEmailAlreadyExist: false,
}

/**
 * The id counts as invalid until a check confirms it, so the resting value is true, unlike the
 * other flags.
 */
const noAssociateIdCheck = {
  empIdValidationLoading: false,
  empIdValidationError: undefined,
  isEmployeeIdInValid: true,
}

const initialState: SignUpState = {...noSignUp, ...noEmailCheck, ...noAssociateIdCheck}

const slice = createSlice({
  name: 'signUp',
  initialState,
  reducers: {
    // Spreads the resting values first and then raises the flag. In the opposite order, `noSignUp`
    // would set the flag back to false.
    userRegisterAPICall: state => ({...state, ...noSignUp, signUpLoading: true}),
    // The outcome is read from the payload, so a response that arrived can still leave `isSignUp`
    // false and carry an error message.
    userRegisterAPISuccess: (state, {payload}: PayloadAction<SignUpResult>) => ({
      ...state,
      signUpLoading: false,
      isSignUp: payload.isSignUpSuccessful,
      signUpError: payload.errorMessage,
      userData: payload.signUpResponse,
    }),
    userRegisterAPIFailed: (state, {payload}: PayloadAction<string>) => ({
      ...state,
      ...noSignUp,
      signUpError: payload,
    }),
    userRegisterAPIFieldReset: state => ({...state, ...noSignUp}),

    userEmailValidationAPICall: state => ({...state, ...noEmailCheck, emailValidationLoading: true}),
    userEmailValidationAPISuccess: (state, {payload}: PayloadAction<EmailCheckResult>) => ({
      ...state,
      emailValidationLoading: false,
      isEmailAlreadyExist: payload.isEmailExist,
      emailValidationError: payload.errorMessage,
    }),
    // Ends in the same state as a reset: no error text is kept, and the email doesn't count as
    // taken.
    userEmailValidationAPIFailed: state => ({...state, ...noEmailCheck}),
    userEmailValidationReset: state => ({...state, ...noEmailCheck}),

    userEmpIDValidationAPICall: state => ({...state, ...noAssociateIdCheck, empIdValidationLoading: true}),
    // Negates the result: `isEmpIdValid` true gives `isEmployeeIdInValid` false, and a false or
    // missing value gives true.
    userEmpIDValidationAPISuccess: (state, {payload}: PayloadAction<AssociateIdCheckResult>) => ({
      ...state,
      empIdValidationLoading: false,
      isEmployeeIdInValid: !payload.isEmpIdValid,
      empIdValidationError: payload.errorMessage,
    }),
    userEmpIDValidationAPIFailed: state => ({...state, ...noAssociateIdCheck}),
    userEmpIDValidationReset: state => ({...state, ...noAssociateIdCheck}),
  },
})

export const userRegisterReducer = slice.reducer
export const {
  userRegisterAPICall,
  userRegisterAPISuccess,
  userRegisterAPIFailed,
  userRegisterAPIFieldReset,
  userEmailValidationAPICall,
  userEmailValidationAPISuccess,
  userEmailValidationAPIFailed,
  userEmailValidationReset,
  userEmpIDValidationAPICall,
  userEmpIDValidationAPISuccess,
  userEmpIDValidationAPIFailed,
  userEmpIDValidationReset,
} = slice.actions
