import type {ProductData} from '../types'

/** Optional fields. ../products.ts derives the missing ones. */
export type RowExtras = Partial<ProductData> & {
  /** The reduced price in dollars, for a product on sale. */
  sale?: number
  clearance?: boolean
  /** The last words of the description if it can't end with the size: there is none, or the name has it already. */
  details?: string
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
  tagline: string,
  extras?: RowExtras,
]
