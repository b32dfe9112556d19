import type {CartData} from '@/normalize/cart'
import type {CartRecord} from '@/types/cart'
import type {StoreRecord} from '@/types/store'

/** The cart, unless it is empty or was not read. */
export const getCartRecord = (cartData: CartData) => (Array.isArray(cartData) ? undefined : cartData)

/** What cart and order requests say about the store. */
export const getPickupQuery = (store?: StoreRecord | null) => ({
  storeId: store?.storeId,
  zipCode: store?.address?.postalCode,
})

/** Two decimals, without a sign; nothing for no amount. */
export const formatAmount = (amount?: number | null) =>
  amount === undefined || amount === null ? undefined : Number(amount).toFixed(2)

/** The amounts as the order summary takes them. */
export const getSummaryAmounts = (cart?: CartRecord) => ({
  itemTotalValueText: formatAmount(cart?.totalPriceInfo?.subTotal),
  estimatedTaxValueText: formatAmount(cart?.totalPriceInfo?.totalTax),
  estimatedTotalValueText: formatAmount(cart?.totalPriceInfo?.total),
})
