/*
 * Decides what a shopper can do about pickup, without any React or stored state. `getPickupFacts`
 * reduces the product's inventory to two booleans and a status, and the other rules build on
 * those, so missing data is dealt with in one place. The pickup box uses the full offer, and the
 * sticky bar only `isReadyForPickup`.
 */
import type {ProductDetailRecord} from '@/types/product'
import type {StoreRecord} from '@/types/store'
import {StockStatusType, StockStatusTypeAPI} from '@/utils/constants/catalogue'

export type StockText = (typeof StockStatusType)[keyof typeof StockStatusType]

/** Any other value, or none, means out of stock. */
export const getStatusType = (word?: string): StockText => {
  if (word === StockStatusTypeAPI.InStock) return StockStatusType.InStock
  return word === StockStatusTypeAPI.LowStock ? StockStatusType.LowStock : StockStatusType.OutOfStock
}

/**
 * A gap anywhere in the inventory counts as no pickup and out of stock, so callers needn't check
 * for undefined.
 */
export const getPickupFacts = ({inventory}: ProductDetailRecord) => {
  // Only the first item counts; further ones are ignored.
  const item = inventory?.items?.[0]
  return {
    storeOffers: Boolean(inventory?.isStoreBopis),
    productOffers: Boolean(item?.isProductBopis),
    status: getStatusType(item?.deliveryOptions?.storePickup?.bopisStockStatus),
  }
}

/**
 * Low stock isn't enough: the status must be exactly in stock.
 */
export const isReadyForPickup = (product: ProductDetailRecord) => {
  const {storeOffers, productOffers, status} = getPickupFacts(product)
  return storeOffers && productOffers && status === StockStatusType.InStock
}

export type PickupNotice = 'noSupportBopisStore' | 'stockInLowAvailabilityBopis' | 'productNotBopisInfo'

/**
 * Returns the first reason that fits, so the order matters: product, then store, then stock.
 */
const getNotice = (product: ProductDetailRecord, isClosed: boolean): PickupNotice | undefined => {
  const {storeOffers, productOffers, status} = getPickupFacts(product)
  if (!productOffers) return 'productNotBopisInfo'
  // A closed store matters here only with stock. With low stock the next line still gives the
  // low-stock notice, and with none there is no notice.
  if (!storeOffers || (isClosed && status === StockStatusType.InStock)) return 'noSupportBopisStore'
  return status === StockStatusType.LowStock ? 'stockInLowAvailabilityBopis' : undefined
}

/** What the pickup box offers for a product at the shopper's store. */
export const getPickupOffer = (product: ProductDetailRecord, store: StoreRecord, canOrder: boolean) => {
  const {storeOffers, productOffers, status} = getPickupFacts(product)
  const isClosed = Boolean(store.temporarilyClosed)
  const isReady = isReadyForPickup(product)
  // With low stock at an open store and ordering on, the line and the low-stock notice show,
  // `canAdd` is false and nearby stores are offered. A product without pickup offers them only if
  // ordering is off or the store is closed.
  return {
    status,
    showsPickupInfo: storeOffers && productOffers && status !== StockStatusType.OutOfStock,
    notice: canOrder ? getNotice(product, isClosed) : undefined,
    canAdd: canOrder && isReady && !isClosed,
    offersNearbyStores: !canOrder || isClosed || (productOffers && !isReady),
  }
}
