/**
 * Describes addresses in lookup and verification: suggestions carry an id and text, while the
 * other responses carry full `AddressDetails`, whose fields may all be missing.
 */
export type AddressSuggestion = {id: string; suggestion?: string}

export type AddressDetails = {
  addressLine1?: string
  addressLine2?: string
  city?: string
  /** Two letters. */
  state?: string
  /** ZIP or ZIP+4. */
  zipCode?: string
}

export type AddressTypeAheadResponse = {addresses?: AddressSuggestion[]}
export type CompleteAddressResponse = {addressDetails?: AddressDetails}
export type VerifiedAddressRecord = {addressDetails?: AddressDetails; suggestedAddress?: AddressDetails[]}
