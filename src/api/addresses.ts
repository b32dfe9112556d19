/*
 * Looks up addresses in three ways: by typed text, by id, and by a full address to be verified.
 * Each call builds its URL with a function from the configuration and hands it to one shared
 * repository, whose answer it returns.
 */
import {GET_ADDRESS_TYPEAHEAD_API, GET_COMPLETE_ADDRESS_API, GET_VERIFIED_ADDRESS_API} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import type {
  AddressDetails,
  AddressTypeAheadResponse,
  CompleteAddressResponse,
  VerifiedAddressRecord,
} from '@/types/address'

const repository = new AppRepository()

export const getAddressTypeAhead = async (request: {searchText?: string}) =>
  repository.getResponse<AddressTypeAheadResponse>(GET_ADDRESS_TYPEAHEAD_API(request))

export const getCompleteAddressById = async (request: {addressId?: string}) =>
  repository.getResponse<CompleteAddressResponse>(GET_COMPLETE_ADDRESS_API(request))

/** The service expects a space before the address. */
export const getVerifiedAddress = async (address: AddressDetails) =>
  repository.getResponse<VerifiedAddressRecord>(
    GET_VERIFIED_ADDRESS_API({...address, addressLine1: ` ${address.addressLine1 ?? ''}`}),
  )
