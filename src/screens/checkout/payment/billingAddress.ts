import type {AddressDetails, AddressSuggestion} from '@/types/address'
import type {BillingAddressDetails} from '@/types/payment'
import {isEmpty, isValidPhoneNumber, isValidZipCode} from '@/utils/validators'
import type {AddressField} from './fieldMoves'

/** A ZIP+4 without its extension. */
export const shortZip = (zipCode?: string) => (zipCode ?? '').split('-')[0]

/** The invalid fields, from top to bottom. */
export const findAddressFaults = (values: Record<AddressField, string>) => {
  const required: AddressField[] = ['firstName', 'lastName', 'addressLine1', 'city', 'state']
  const faults = required.filter(field => isEmpty(values[field]))
  if (!isValidZipCode(values.zipCode)) faults.push('zipCode')
  if (!isValidPhoneNumber(values.phone.trim())) faults.push('phone')
  return faults
}

/** The suggestions that contain the text, ignoring case. */
export const findAddressData = (addressList: AddressSuggestion[], text: string) => {
  const sought = text.trim().toLowerCase()
  return addressList.filter(
    entry => typeof entry?.suggestion === 'string' && entry.suggestion.toLowerCase().includes(sought),
  )
}

/** Keeps the entered second line, and every other value that the suggestion lacks. */
export const withSuggestion = (
  entered: BillingAddressDetails,
  {addressLine1, city, state, zipCode}: AddressDetails,
): BillingAddressDetails => ({
  ...entered,
  address1: addressLine1 || entered.address1,
  city: city || entered.city,
  state: state || entered.state,
  zipCode: shortZip(zipCode) || entered.zipCode,
})
