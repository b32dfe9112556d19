/*
 * Follows a PayPal payment request and, separately, whether its approval sheet is shown. A call
 * wipes the previous outcome, then success or failure writes the new one. Showing or hiding the
 * sheet is a step of its own, which the request's actions neither do nor undo.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {PayPalPaymentResult} from '@/normalize/payment'
import type {PayPalPaymentRecord} from '@/types/order'

/** Written but never read: `payPalApiSuccess`. */
type PayPalState = {
  payPalLoading: boolean
  payPalApiError?: string
  /** Whether there was a response, whatever its status. */
  payPalApiSuccess: boolean
  /** An empty list after an error response. */
  payPalDataResponse?: PayPalPaymentRecord | never[]
  /** Whether the cart panel shows the approval sheet. */
  showPayPalModal: boolean
  paymentAPIFailureV2?: {status?: number}
}

/**
 * Everything about the request, but not `showPayPalModal`: spreading this over the state leaves an
 * open sheet open.
 */
const noPayment = {
  payPalLoading: false,
  payPalApiError: undefined,
  payPalApiSuccess: false,
  payPalDataResponse: undefined,
  paymentAPIFailureV2: undefined,
}

const initialState: PayPalState = {...noPayment, showPayPalModal: false}

const slice = createSlice({
  name: 'payPal',
  initialState,
  reducers: {
    payPalPaymentAPICall: state => ({...state, ...noPayment, payPalLoading: true}),
    // An error response can come here as well; its status is then in `paymentAPIFailureV2`, so
    // `payPalApiSuccess` alone doesn't prove a payment.
    payPalPaymentSuccess: (state, {payload}: PayloadAction<PayPalPaymentResult>) => ({
      ...state,
      ...noPayment,
      payPalApiSuccess: true,
      payPalDataResponse: payload.responseData,
      paymentAPIFailureV2: payload.paymentAPIFailureV2,
    }),
    payPalPaymentFailure: (state, {payload}: PayloadAction<{errorMessage?: string} | undefined>) => ({
      ...state,
      ...noPayment,
      payPalApiError: payload?.errorMessage,
    }),
    resetPayPalPayment: state => ({...state, ...noPayment}),
    setShowPayPalModal: (state, {payload}: PayloadAction<boolean>) => ({...state, showPayPalModal: payload}),
    // Forgets the failure status but keeps the response, unlike `resetPayPalPayment`, which clears
    // both.
    resetPaymentAPIFailureV2: state => ({...state, paymentAPIFailureV2: undefined}),
  },
})

export const payPalPaymentReducer = slice.reducer
export const {
  payPalPaymentAPICall,
  payPalPaymentSuccess,
  payPalPaymentFailure,
  resetPayPalPayment,
  setShowPayPalModal,
  resetPaymentAPIFailureV2,
} = slice.actions
