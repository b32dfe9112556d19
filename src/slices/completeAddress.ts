/*
 * Keeps the full details of one address and the state of their request, undefined standing for no
 * data.
 */
import type {AddressDetails} from '@/types/address'
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'completeAddress',
  fields: ['completeAddLoading', 'completeAddSuccess', 'completeAddError', 'completeAddData'],
  actions: [
    'completeAddressAPICall',
    'completeAddressSuccess',
    'completeAddressFailure',
    'resetCompleteAddress',
  ],
  emptyData: undefined as AddressDetails | undefined,
})

export const completeAddressReducer = slice.reducer
/**
 * These names have to match the action list above, because they are picked from the slice by name.
 */
export const {completeAddressAPICall, completeAddressSuccess, completeAddressFailure, resetCompleteAddress} =
  slice.actions
