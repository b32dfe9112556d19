/*
 * Holds the state for changing a shopper's account: the result of the profile update and the steps
 * of a phone number change. The phone step gets a verification id from its success action, which
 * is needed later to check the code. Both flows write to the same `error` and `loading` fields, so
 * starting a phone step also clears an error of the profile update.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {PhoneNumberResult, UpdateUserResult} from '@/normalize/account'

/** Written but never read: `loading`. */
type UpdateUserState = {
  /** An empty string after a success. An empty object if there was no response. */
  error?: unknown
  data: Partial<UpdateUserResult>
  /** Only for the phone-number step. */
  loading: boolean
  /** The id for verifying the code from the text message. */
  mobileVerificationId: string
  /** True while the phone change asks for the code. */
  isEditMobileScreen: boolean
  status?: number | ''
  phoneNumber: string
}

/**
 * The resting values of the phone step. `satisfies` checks the fields against the state type
 * without making them optional, so they can fill the required fields of `initialState`.
 */
const noPhoneStep = {
  mobileVerificationId: '',
  loading: false,
  error: undefined,
  status: '',
} satisfies Partial<UpdateUserState>

const initialState: UpdateUserState = {
  ...noPhoneStep,
  data: {},
  isEditMobileScreen: false,
  phoneNumber: '',
}

const slice = createSlice({
  name: 'updateUser',
  initialState,
  reducers: {
    updateUserAPISuccess: (state, {payload}: PayloadAction<UpdateUserResult>) => ({
      ...state,
      error: payload.errorMessage,
      data: payload,
      loading: false,
    }),
    updateUserAPIFailed: (state, {payload}: PayloadAction<object>) => ({
      ...state,
      error: payload,
      data: {},
      loading: false,
    }),
    // Leaves the verification id, the status and the phone number alone, so a phone change in
    // progress can continue.
    updateUserResetError: state => ({...state, error: null, data: {}, loading: false}),

    editExistingMobileNumberCall: state => ({...state, ...noPhoneStep, loading: true}),
    editExistingMobileNumberSuccess: (state, {payload}: PayloadAction<PhoneNumberResult>) => ({
      ...state,
      ...noPhoneStep,
      mobileVerificationId: payload.apiResponse,
      status: payload.status,
    }),
    // Without a payload, `error` and `status` both become undefined, so `error` alone doesn't show
    // that the step failed.
    editExistingMobileNumberFailure: (state, {payload}: PayloadAction<PhoneNumberResult | undefined>) => ({
      ...state,
      ...noPhoneStep,
      error: payload,
      status: payload?.status,
    }),
    // Keeps `phoneNumber` and `isEditMobileScreen`, which have their own actions.
    editExistingMobileNumberReset: state => ({...state, ...noPhoneStep}),
    handleClickNext: (state, {payload}: PayloadAction<boolean>) => ({...state, isEditMobileScreen: payload}),
    enteredMobileNumber: (state, {payload}: PayloadAction<string>) => ({...state, phoneNumber: payload}),
  },
})

export const updateUserReducer = slice.reducer
export const {
  updateUserAPISuccess,
  updateUserAPIFailed,
  updateUserResetError,
  editExistingMobileNumberCall,
  editExistingMobileNumberSuccess,
  editExistingMobileNumberFailure,
  editExistingMobileNumberReset,
  handleClickNext,
  enteredMobileNumber,
} = slice.actions
