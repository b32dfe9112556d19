import type {CartData} from '@/normalize/cart'
import type {CartRecord} from '@/types/cart'
import type {StoreRecord} from '@/types/store'
import {getStoreStatus} from '@/utils/stores'

/** Undefined if the cart is empty or hasn't been loaded. */
export const getCartRecord = (cartData: CartData) => (Array.isArray(cartData) ? undefined : cartData)

/** The store's fields in cart and order requests. */
export const getPickupQuery = (store?: StoreRecord | null) => ({
  storeId: store?.storeId,
  zipCode: store?.address?.postalCode,
})

/** The items that the pickup store can't supply: all of them if it takes no orders. */
export const getMissingItems = (cart?: CartRecord, store?: StoreRecord | null) => {
  if (!store?.storeId) return []
  return (getStoreStatus(store) ? cart?.items : cart?.outOfStockItems) ?? []
}

/** With two decimals and without a currency symbol. Undefined without an amount. */
export const formatAmount = (amount?: number | null) =>
  amount === undefined || amount === null ? undefined : Number(amount).toFixed(2)

/** The props of `KXOrderSummary`. */
export const getSummaryAmounts = (cart?: CartRecord) => ({
  itemTotalValueText: formatAmount(cart?.totalPriceInfo?.subTotal),
  estimatedTaxValueText: formatAmount(cart?.totalPriceInfo?.totalTax),
  estimatedTotalValueText: formatAmount(cart?.totalPriceInfo?.total),
})
