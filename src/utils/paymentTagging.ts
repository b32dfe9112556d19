import {readPreferredStore} from '@/localStorage/profile'
import type {CartRecord} from '@/types/cart'
import {eventName} from './analyticsNames'
import {describeCart} from './cartEvents'
import {GAManager} from './GAManager'

/** Sends the analytics event for a payment method that the shopper has entered. */
export const paymentInformationTagging = (cart: Partial<CartRecord> | null | undefined, isPayPal?: boolean) =>
  GAManager.trackEvent(eventName.ADD_PAYMENT_INFO, {
    ...describeCart(cart ?? undefined, {location_id: readPreferredStore()?.storeId ?? ''}),
    payment_type: isPayPal ? 'PayPalPayment' : 'CardPayment',
  })
