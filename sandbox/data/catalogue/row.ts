import type {ProductData} from '../types'

/** Optional fields. ../products.ts derives the missing ones. */
export type RowExtras = Partial<ProductData> & {
  /** The reduced price in dollars, for a product on sale. */
  sale?: number
  clearance?: boolean
}

/** `tint` is a colour name in sandbox/pictures/colors.ts. `pack` and `motif` are names of drawings. */
export type CatalogueRow = [
  number: number,
  category: string,
  brand: string,
  name: string,
  size: string,
  price: number,
  pack: string,
  motif: string,
  tint: string,
  /** A few words that aren't in the name, as tiles show both. The brand is put before them, the size after them. */
  description: string,
  tagline: string,
  extras?: RowExtras,
]
