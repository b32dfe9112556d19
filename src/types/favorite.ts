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

/** The ids of the lists to which a product is added and from which it is removed. */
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
