/*
 * Requests the PayPal payment for an order. The order is passed to the URL builder, and the body
 * is an empty object.
 */
import {PAYPAL_PAYMENT_API} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import type {PayPalPaymentRecord} from '@/types/order'

const repository = new AppRepository()

export const getPayPalPayment = async (payment: {ecommToken?: string; orderId?: string}) =>
  repository.postRequest<PayPalPaymentRecord>(PAYPAL_PAYMENT_API(payment), {}, {token: payment.ecommToken})
