import type {CartRecord} from '@/types/cart'
import {PAYMENT_TYPE_PAYPAL, PaypalRedirectionURls} from '@/utils/constants/payment'

const getProductItemsList = (cart?: CartRecord) =>
  (cart?.items ?? []).map(({displayName, quantity, price}) => ({
    name: displayName,
    quantity,
    price: (price?.salePrice ?? 0) > 0 ? price?.salePrice : price?.listPrice,
    tax: price?.tax,
    currency: price?.currency,
  }))

const getAmount = ({totalPriceInfo: sums}: CartRecord) => ({
  total: sums?.total ?? '',
  currency: sums?.currency ?? '',
  details: {subTotal: sums?.subTotal ?? '', tax: sums?.totalTax ?? ''},
})

/** The cart as a PayPal order. Only part of the Redux action, because the service finds the cart by its id. */
export const getPayPalRequestPayload = (cart?: CartRecord) => ({
  urls: {return: PaypalRedirectionURls.SUCCESS_URL, cancel: PaypalRedirectionURls.CANCEL_URL},
  transactions: [{amount: cart ? getAmount(cart) : {}, itemList: {items: getProductItemsList(cart)}}],
  payer: {paymentMethod: PAYMENT_TYPE_PAYPAL},
})
