/*
 * Turns the cart, payment, profile and store into the body of a place-order request. The helpers
 * each build one part by copying named fields, so a new field in a source record is not sent until
 * it is added here. Whether `cardDetails` is present decides both the billing address and the kind
 * of payment.
 */
import type {CartRecord} from '@/types/cart'
import type {CardPayment, OrderAddress, PayPalOrderPayment, PlaceOrderBody} from '@/types/order'
import type {PaymentInstrumentsCBS, PayPalPaymentInformation} from '@/types/payment'
import type {StoreRecord} from '@/types/store'
import type {UserProfile} from '@/types/user'
import {DELIVERY_OPTION_PICKUP} from '@/utils/constants/cart'
import {PAYMENT_TYPE_CREDIT_CARD, PAYMENT_TYPE_PAYPAL_SMART} from '@/utils/constants/payment'

/** The payment for an order: a card has `cardDetails`, an approved PayPal payment a `payPalToken`. */
export type PaymentRecord = PaymentInstrumentsCBS & PayPalPaymentInformation

/**
 * A cart without items gives an empty list. An item without a delivery option, or with an empty
 * one, is sent as a pickup.
 */
const getCartItemPayload = ({items = []}: CartRecord) =>
  items.map(({quantity, deliveryOption, productId, commerceItemId}) => ({
    quantity,
    deliveryOption: deliveryOption || DELIVERY_OPTION_PICKUP,
    productId,
    commerceItemId,
  }))

/** The shopper's name and contact data with the store's address. */
const getPickupAddress = (profile: UserProfile, {address = {}}: StoreRecord): OrderAddress => ({
  firstName: profile.firstName,
  lastName: profile.lastName,
  country: address.country,
  postalCode: address.postalCode,
  address1: address.address1,
  city: address.city,
  state: address.state,
  phoneNumber: profile.phoneNumber,
  email: profile.email,
})

/**
 * The card's address uses other names for two fields: `locality` becomes `city` and
 * `administrativeArea` becomes `state`. Without an address each field is undefined.
 */
const getBillingAddress = ({billAddress = {}}: PaymentInstrumentsCBS): OrderAddress => ({
  firstName: billAddress.firstName,
  lastName: billAddress.lastName,
  country: billAddress.country,
  postalCode: billAddress.postalCode,
  address1: billAddress.address1,
  city: billAddress.locality,
  state: billAddress.administrativeArea,
  phoneNumber: billAddress.phoneNumber,
  email: billAddress.email,
})

/**
 * Sends the token and the masked number. The type is put in lower case, so 'Amex' goes out as
 * 'amex'.
 */
const getCardPayment = (
  {cardDetails = {}, tokenDetails}: PaymentInstrumentsCBS,
  email?: string,
  total?: number,
): CardPayment => ({
  type: PAYMENT_TYPE_CREDIT_CARD,
  email,
  nameOnCard: cardDetails.nameOnCard,
  cardType: cardDetails.type?.toLowerCase(),
  token: tokenDetails?.paymentTokenCBS,
  endMonth: cardDetails.expirationMonth,
  endYear: cardDetails.expirationYear,
  total,
  maskedPan: cardDetails.number,
})

/**
 * Both amounts come from the approval rather than from the cart. `payPalToken` is deliberately not
 * copied.
 */
const getPayPalPayment = (approved: PayPalPaymentInformation, email?: string): PayPalOrderPayment => ({
  type: PAYMENT_TYPE_PAYPAL_SMART,
  PayerID: approved.payPalPayerID,
  amountAuthorized: approved.total,
  amountTotal: approved.total,
  createTime: approved.createTime,
  payerStatus: approved.payerStatus,
  paymentId: approved.paymentId,
  transactionState: approved.transactionState,
  redirectURL: approved.redirectURL,
  email,
})

type OrderParts = {cart: CartRecord; payment: PaymentRecord; profile: UserProfile; store: StoreRecord}

export const getCreateOrderRequestPayload = ({cart, payment, profile, store}: OrderParts): PlaceOrderBody => {
  // Used twice, so that the total of the cart and that of a card payment are the same number.
  const orderTotal = cart.totalPriceInfo?.total
  return {
    cart: {items: getCartItemPayload(cart), orderTotal},
    shippingAddress: getPickupAddress(profile, store),
    billingAddress: payment.cardDetails ? getBillingAddress(payment) : {},
    payment: payment.cardDetails
      ? getCardPayment(payment, profile.email, orderTotal)
      : getPayPalPayment(payment, profile.email),
  }
}
