import {readPreferredStore} from '../localStorage/profile'
import {eventName} from './analyticsNames'
import {GAManager} from './GAManager'

type PaidCart = {
  items?: {
    productId?: string
    itemId?: string
    displayName?: string
    quantity?: number
    deliveryOption?: string
    price?: {listPrice?: number}
  }[]
  totalPriceInfo?: {currency?: string; totalTax?: number; total?: number}
}

/** Reports that the shopper gave a way of payment. */
export const paymentInformationTagging = (cart: PaidCart | null | undefined, isPayPal?: boolean) => {
  const total = cart?.totalPriceInfo
  const store = readPreferredStore()
  GAManager.trackEvent(eventName.ADD_PAYMENT_INFO, {
    currency: total?.currency,
    tax: total?.totalTax,
    items: (cart?.items ?? []).map(item => ({
      item_id: item.productId,
      quantity: item.quantity,
      price: item.price?.listPrice,
      item_name: item.displayName,
      event_parameter5: item.itemId,
      location_id: store?.storeId ?? '',
      discount: 0,
    })),
    payment_type: isPayPal ? 'PayPalPayment' : 'CardPayment',
    value: total?.total,
    shipping_tier: cart?.items ? cart.items[0]?.deliveryOption : '',
  })
}
