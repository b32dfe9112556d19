import {readPreferredStore} from '@/localStorage/profile'
import type {CartRecord} from '@/types/cart'
import {eventName} from './analyticsNames'
import {describeCart} from './cartEvents'
import {GAManager} from './GAManager'

/** Reports that the shopper gave a way of payment. */
export const paymentInformationTagging = (cart: Partial<CartRecord> | null | undefined, isPayPal?: boolean) =>
  GAManager.trackEvent(eventName.ADD_PAYMENT_INFO, {
    ...describeCart(cart ?? undefined, {location_id: readPreferredStore()?.storeId ?? ''}),
    payment_type: isPayPal ? 'PayPalPayment' : 'CardPayment',
  })
