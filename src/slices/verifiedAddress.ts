/*
 * Sets up the state and actions for verifying an address. The data is a `VerifiedAddressRecord`,
 * with the address details and suggested addresses, or undefined while there is none.
 */
import type {VerifiedAddressRecord} from '@/types/address'
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'verifiedAddress',
  fields: ['verifiedAddressLoading', 'verifiedAddressSuccess', 'verifiedAddressError', 'verifiedAddressData'],
  actions: [
    'verifiedAddressAPICall',
    'verifiedAddressSuccess',
    'verifiedAddressFailure',
    'resetVerifiedAddress',
  ],
  emptyData: undefined as VerifiedAddressRecord | undefined,
})

/**
 * The destructured action names must match the strings in `actions`.
 */
export const verifiedAddressReducer = slice.reducer
export const {verifiedAddressAPICall, verifiedAddressSuccess, verifiedAddressFailure, resetVerifiedAddress} =
  slice.actions
