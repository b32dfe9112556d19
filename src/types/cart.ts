import type {StockStatus} from './store'

export type CartItemRecord = {
  itemId: string
  productId: string
  commerceItemId?: string
  displayName?: string
  quantity: number
  deliveryOption?: string
  image?: {url?: string}
  price?: {amount?: number; listPrice?: number; salePrice?: number; tax?: number; currency?: string}
  inventory?: {bopisStockStatus?: StockStatus}
  warning?: string
}

export type CartRecord = {
  cartId: string
  numberOfItems?: number
  nonBopisProductsWarning?: string
  items?: CartItemRecord[]
  totalPriceInfo?: {subTotal?: number; totalTax?: number; total?: number; currency?: string}
  /** Added by the normalizer: the items whose pickup stock is out or limited. */
  outOfStockItems?: CartItemRecord[]
}

/** For an empty cart, the response is a 204 without a body. Some 409 responses contain a cart. */
export type CartResponse = {cart?: CartRecord}

export type CartRequest = {
  ecommToken?: string
  storeId?: string
  zipCode?: string
  checkout?: boolean
  cartId?: string
  /** The id of an item, or several ids joined by commas. */
  itemId?: string
  productId?: string
  quantity?: number
  deliveryOption?: string
  /** True if `quantity` is the item's new quantity, not one to add. */
  isUpdateQuantity?: boolean
}
