/*
 * Keeps the suggestions for an address being typed, together with the state of their request. The
 * action names in the list and in the export have to match.
 */
import type {AddressSuggestion} from '@/types/address'
import {createApiSlice} from './createApiSlice'

/**
 * The cast widens the type of the empty data, so that suggestions fit in later.
 */
const slice = createApiSlice({
  name: 'addressTypeAhead',
  fields: ['addressLoading', 'addressSuccess', 'addressError', 'addressData'],
  actions: [
    'typeAheadAddressAPICall',
    'typeAheadAddressSuccess',
    'typeAheadAddressFailure',
    'resetTypeAheadAddress',
  ],
  emptyData: undefined as AddressSuggestion[] | undefined,
})

export const addressTypeAheadReducer = slice.reducer
export const {
  typeAheadAddressAPICall,
  typeAheadAddressSuccess,
  typeAheadAddressFailure,
  resetTypeAheadAddress,
} = slice.actions
