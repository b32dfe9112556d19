import type {FavoriteListEntry, ProductRecord} from './product'

export type FavoriteListRecord = {
  favoriteId: string
  name?: string
  /** Holds "default" for the default list. */
  category?: string[]
  itemCount?: number
  maxItemCount?: number
  products?: ProductRecord[]
  weeklyDealsAvailable?: boolean
}

/** The lists that a product goes into and out of, by their ids. */
export type FavoriteChange = {productId: string; addToLists: string[]; removeFromLists: string[]}

export type AddRemoveFavoriteResponse = {
  itemId?: string
  addedToLists?: FavoriteListEntry[]
  removedFromLists?: FavoriteListEntry[]
  /** Every list that holds the product now. */
  updatedLists?: FavoriteListEntry[]
  /** The lists that refused the product because they are full. */
  addItemErrorLists?: FavoriteListEntry[]
  primaryFavoriteId?: string
}

/** Amounts in dollars. */
export type ShoppingListDetailRecord = {
  favoriteId: string
  name?: string
  products?: ProductRecord[]
  subTotal?: number
  couponSavingTotal?: number
  unClippedSavingTotal?: number
  estimatedTotal?: number
}
