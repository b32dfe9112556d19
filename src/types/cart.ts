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
  /** Added on arrival: the lines whose pickup stock is out or limited. */
  outOfStockItems?: CartItemRecord[]
}

/** The service answers 204 without a body for an empty cart, and sends a cart with some 409s. */
export type CartResponse = {cart?: CartRecord}

export type CartRequest = {
  ecommToken?: string
  storeId?: string
  zipCode?: string
  checkout?: boolean
  cartId?: string
  /** One line's id, or several joined by commas. */
  itemId?: string
  productId?: string
  quantity?: number
  deliveryOption?: string
}
