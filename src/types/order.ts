/**
 * Describes orders from placing them to showing their history: the body sent for a new order, the
 * PayPal payment record, and the orders and items that come back. Some statuses have two
 * spellings, such as "PickedUp" and "Picked Up", so code that tests for one must test for the
 * other too. Nearly everything in a returned order is optional, and only the order id and an
 * item's product id can be relied on.
 */
export type OrderStatus =
  | 'ReadyForPickup'
  | 'Ready for pickup now'
  | 'Processing'
  | 'Shipped'
  | 'ShipToStore'
  | 'ShipToHome'
  | 'PickedUp'
  | 'Picked Up'
  | 'Canceled'
  | 'Delivered'
  | 'Returned'
  | 'Partially Returned'

export type OrderShippingDetails = {
  firstName?: string
  lastName?: string
  address1?: string
  address2?: string
  city?: string
  state?: string
  postalCode?: string
  email?: string
  phoneNumber?: string
}

export type OrderItemRecord = {
  productId: string
  displayName?: string
  description?: string
  image?: {imageURL?: string; url?: string}
  /**
   * The quantities may be text. Convert them before adding, because "2" + 1 gives "21" and not 3.
   */
  quantity?: number | string
  cancelQuantity?: number | string
  returnQuantity?: number | string
  shipQuantity?: number | string
  /**
   * The amounts of an item can be in `priceInfo` or in `price`, under different field names, and
   * either object may be missing.
   */
  priceInfo?: {unitPrice?: number; amount?: number}
  price?: {currency?: string; listPrice?: number; originalPrice?: number}
  /**
   * Items have a status of their own, so one order can hold items with different statuses.
   */
  itemStatus?: OrderStatus
  /** "bopis" for pickup, any other text for delivery. */
  deliveryType?: string
  estimatedStatus?: string
  shippingDetails?: OrderShippingDetails
}

export type OrderRecord = {
  orderId: string
  orderDate?: string
  orderStatus?: OrderStatus
  receiptNumber?: string
  orderTrackingNumber?: string
  items?: OrderItemRecord[]
  totalPriceInfo?: {
    subTotal?: number
    tax?: number
    total?: number
    discount?: number
    currencyCode?: string
  }
  payment?: {type?: string; cardType?: string; lastFourDigits?: string; cardExpiry?: string}
  // Only in the response to a placed order
  cart?: {items?: OrderItemRecord[]}
  shippingAddress?: {address1?: string; city?: string; state?: string; postalCode?: string; email?: string}
  /**
   * Has only the names and the second address line. The rest of the address is in
   * `shippingAddress`, whereas an item's `shippingDetails` holds all of it.
   */
  shippingDetails?: {firstName?: string; lastName?: string; address2?: string}
}

/** The order on an order screen: a whole order, or only its items with the same status. Any field may be missing. */
export type ShownOrder = Partial<Omit<OrderRecord, 'shippingDetails'>> &
  Pick<OrderItemRecord, 'deliveryType' | 'itemStatus' | 'estimatedStatus' | 'shippingDetails'>

export type OrdersResponse = {orders?: OrderRecord[]}

export type OrderAddress = {
  firstName?: string
  lastName?: string
  country?: string
  postalCode?: string
  address1?: string
  city?: string
  state?: string
  phoneNumber?: string
  email?: string
}

/**
 * The literal `type` tells a card from a PayPal payment. Testing it narrows the union in
 * `PlaceOrderBody` to the right fields.
 */
export type CardPayment = {
  type: 'creditcard'
  email?: string
  nameOnCard?: string
  cardType?: string
  token?: string
  endMonth?: string
  endYear?: string
  total?: number | string
  maskedPan?: string
}

export type PayPalOrderPayment = {
  type: 'paypal-smart'
  PayerID?: string
  amountAuthorized?: number | string
  amountTotal?: number | string
  createTime?: string
  payerStatus?: string
  paymentId?: string
  transactionState?: string
  redirectURL?: string
  email?: string
}

export type PlaceOrderBody = {
  cart: {
    /**
     * These items carry ids, quantity and delivery option but no prices. The only amount in `cart`
     * is `orderTotal`.
     */
    items: {quantity?: number; deliveryOption?: string; productId?: string; commerceItemId?: string}[]
    orderTotal?: number
  }
  shippingAddress: OrderAddress
  /** Empty for a payment without a billing address. */
  billingAddress: OrderAddress
  payment: CardPayment | PayPalOrderPayment
}

/**
 * Here the state of the payment is called `state`, while the order body calls it
 * `transactionState`, so the record can't be passed on unchanged as the payment.
 */
export type PayPalPaymentRecord = {
  redirectURL?: string
  returnURL?: string
  cancelURL?: string
  paymentId?: string
  total?: number | string
  currency?: string
  invoiceNumber?: string
  createTime?: string
  state?: string
}
