/*
 * Turns product, coupon and cart records into the parameters of analytics events. The product view
 * goes to tagManager, the other events to GAManager. No state is kept between calls: the stored
 * profile and the preferred store are read at the moment an event is sent.
 */
import {getProductTags} from '@/components/organisms/productInfo/productOffers'
import {readPreferredStore, readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import type {CartItemRecord} from '@/types/cart'
import type {CouponRecord} from '@/types/coupon'
import type {ProductDetailRecord} from '@/types/product'
import {Constants, eventName} from '@/utils/analyticsNames'
import {describeCartLine} from '@/utils/cartEvents'
import {customerTags} from '@/utils/customerTags'
import {GAManager} from '@/utils/GAManager'
import {isReadyForPickup} from './pickup/pickupRules'
import {getSpecifications, getUnitPrice} from './productFacts'

/**
 * getUnitPrice joins the two prices with ||, so a sale price of 0 counts as missing: salePrice 0
 * and listPrice 12 report 12.
 */
export const reportViewItem = (product: ProductDetailRecord, origin?: string | null) =>
  GAManager.trackEvent(eventName.VIEW_ITEM, {
    currency: product.price?.currency,
    items: [
      {
        item_name: product.name,
        price: getUnitPrice(product),
        item_id: product.id,
        location_id: product.inventory?.storeId,
        in_stock: isReadyForPickup(product),
        item_category: origin,
        item_category2: Constants.PRODUCT,
        item_category3: product.inventory?.isStoreBopis,
        item_category4: getProductTags(product).join(','),
      },
    ],
  })

/**
 * The customer tags are spread first, so a product field of the same name would win.
 */
export const reportProductView = (product: ProductDetailRecord) =>
  tagManager.trackView('product_view_details', {
    ...customerTags(readProfile()),
    product_category: product.parentL1Category,
    product_brand: product.brand,
    product_name: product.name,
    product_sku: product.id,
    product_unit_price: product.price?.listPrice,
    product_id: product.id,
    product_quantity: getSpecifications(product),
  })

/**
 * A coupon without categories still adds an empty entry: categories a and b, followed by a coupon
 * with none, give "a,b,".
 */
export const reportViewCoupons = (product: ProductDetailRecord | undefined, coupons: CouponRecord[]) =>
  GAManager.trackEvent(eventName.VIEW_COUPONS, {
    event_parameter1: coupons.map(({id}) => id).join(','),
    product_name: product?.name,
    event_parameter3: 'PDP',
    event_parameter6: coupons.map(({categories}) => categories?.join(',') ?? '').join(','),
    event_parameter7: 'PDP',
  })

/**
 * location_id stands after the spread and so replaces one from describeCartLine, even with
 * undefined when there is no preferred store.
 */
export const reportAddToCart = (item: CartItemRecord, quantity: number) =>
  GAManager.cartTagging(eventName.ADD_TO_CART_CLICK, {
    ...describeCartLine(item, quantity),
    location_id: readPreferredStore()?.storeId,
  })
