import type {ShownOrder} from '@/types/order'
import {Constants, eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {isAtStore} from './statusRules'

/** Only a store's address is reported: any other may be the shopper's home. */
const locationOf = ({itemStatus, shippingDetails: place}: ShownOrder) =>
  isAtStore(itemStatus) ? [place?.address1, place?.city, place?.state].join(',') : ''

export const reportOrderLines = (order: ShownOrder) => {
  const {tax, total, discount} = order.totalPriceInfo ?? {}
  GAManager.trackEvent(eventName.VIEW_ITEM_LIST, {
    currency: 'USD',
    payment_type: order.payment?.type,
    shipping_tier: order.deliveryType,
    tax,
    value: total,
    transaction_id: order.orderId,
    items: (order.items ?? []).map(line => ({
      item_name: line.description,
      price: line.priceInfo?.unitPrice,
      item_id: line.productId,
      quantity: line.quantity,
      item_category2: Constants.PRODUCT,
      item_category3: order.orderDate,
      location_id: locationOf(order),
      item_category4: order.estimatedStatus,
      item_category5: order.itemStatus,
      discount,
    })),
  })
}
