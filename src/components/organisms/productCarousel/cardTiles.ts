import type {ProductRecord} from '@/types/product'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

/** A product from the services, or the flat record that the barcode search returns. */
export type CardProduct = ProductRecord & {imageURL?: string; averageRating?: number}

export const reportPromotedProductClick = (place: string, title: string, productId: string) =>
  GAManager.trackEvent(eventName.PROMOTED_PRODUCT_CLICK, {
    event_parameter3: place,
    event_parameter4: title,
    event_parameter5: productId,
    promoted_product_click: 1,
    metric2: 1,
  })
