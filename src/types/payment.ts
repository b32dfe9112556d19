/** A card that the payment gateway has accepted. Without `cardDetails` no card was added. */
export type PaymentInstrumentsCBS = {
  tokenDetails?: {paymentTokenCBS?: string; paymentInstrumentIdCBS?: string}
  cardDetails?: {
    /** Masked. */
    number?: string
    expirationMonth?: string
    expirationYear?: string
    type?: string
    nameOnCard?: string
  }
  billAddress?: {
    firstName?: string
    lastName?: string
    address1?: string
    locality?: string
    administrativeArea?: string
    postalCode?: string
    country?: string
    email?: string
    phoneNumber?: string
  }
}

/** A PayPal payment. It is approved when it has a `payPalToken`. */
export type PayPalPaymentInformation = {
  payPalToken?: string
  payPalPayerID?: string
  paymentId?: string
  total?: number | string
  currency?: string
  invoiceNumber?: string
  createTime?: string
  redirectURL?: string
  transactionState?: string
  payerStatus?: string
}

/** A card as the shopper typed it. It must only be sent to the payment gateway. */
export type CardDetails = {
  name: string
  number: string
  expirationMonth: string
  /** Two digits. */
  expirationYear: string
  securityCode: string
}

export type BillingAddressDetails = {
  firstName: string
  lastName: string
  address1: string
  address2: string
  city: string
  state: string
  zipCode: string
  phoneNumber: string
  email: string | null
}

export type CardAndBilling = {cardDetails: CardDetails; billingAddressDetails: BillingAddressDetails}

/** The gateway's response to a card, accepted or rejected. */
export type TokenisationResponse = {
  status?: string
  tokenInformation?: {paymentInstrument?: {id?: string}}
  errorInformation?: {message?: string}
  errors?: {message?: string}
}

export type PaymentInstrumentResponse = {
  card?: {expirationMonth?: string; expirationYear?: string; type?: string}
  billTo?: PaymentInstrumentsCBS['billAddress']
  _embedded?: {instrumentIdentifier?: {id?: string; card?: {number?: string}}}
}
