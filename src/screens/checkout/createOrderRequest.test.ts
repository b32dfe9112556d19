/*
 * Checks the body of an order for the two ways to pay, using one shared cart, profile and store.
 * The tests call the function directly, with no store or network.
 */
import {getCreateOrderRequestPayload} from './createOrderRequest'

/**
 * The item has no delivery option, so the payload must fill in 'bopis'. The store has a phone
 * number and the profile has none.
 */
const order = {
  cart: {
    cartId: 'C1',
    items: [{itemId: 'L1', productId: 'P1', commerceItemId: 'M1', quantity: 2}],
    totalPriceInfo: {total: 5.3},
  },
  profile: {firstName: 'Ann', lastName: 'Miller', email: 'ann@example.com'},
  store: {address: {address1: '1 Main St', city: 'Chesapeake', phone: '757-555-0100'}},
}

it('sends a card order to the store, billed to the card’s address', () => {
  const payment = {
    tokenDetails: {paymentTokenCBS: 'T1', paymentInstrumentIdCBS: 'I1'},
    cardDetails: {type: 'Amex', number: 'XXXX0005', expirationMonth: '04', expirationYear: '2031'},
    billAddress: {firstName: 'Bea', lastName: 'Stone', locality: 'Albany', administrativeArea: 'NY'},
  }
  // `toEqual` ignores keys that are undefined, so absent values such as the country need no
  // mention. The store's phone number must not turn up in the shipping address.
  expect(getCreateOrderRequestPayload({...order, payment})).toEqual({
    cart: {
      items: [{quantity: 2, deliveryOption: 'bopis', productId: 'P1', commerceItemId: 'M1'}],
      orderTotal: 5.3,
    },
    shippingAddress: {
      firstName: 'Ann',
      lastName: 'Miller',
      address1: '1 Main St',
      city: 'Chesapeake',
      email: 'ann@example.com',
    },
    billingAddress: {firstName: 'Bea', lastName: 'Stone', city: 'Albany', state: 'NY'},
    payment: {
      type: 'creditcard',
      email: 'ann@example.com',
      cardType: 'amex',
      token: 'T1',
      endMonth: '04',
      endYear: '2031',
      total: 5.3,
      maskedPan: 'XXXX0005',
    },
  })
})

it('sends a PayPal order without its token and without a billing address', () => {
  const approved = {payPalToken: 'EC-1', payPalPayerID: 'P9', total: '5.30'}
  const {billingAddress, payment} = getCreateOrderRequestPayload({...order, payment: approved})
  expect(billingAddress).toEqual({})
  // The amounts are the approved text '5.30', not the cart's number 5.3. A token in the result
  // would make this fail.
  expect(payment).toEqual({
    type: 'paypal-smart',
    PayerID: 'P9',
    amountAuthorized: '5.30',
    amountTotal: '5.30',
    email: 'ann@example.com',
  })
})
