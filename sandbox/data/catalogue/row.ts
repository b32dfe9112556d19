import type {ProductData} from '../types'

/** What only some products have; all else is worked out by ../products.ts. */
export type RowExtras = Partial<ProductData> & {
  /** Dollars; the product then counts as on sale. */
  sale?: number
  clearance?: boolean
}

/** `tint` is a colour name of sandbox/pictures/colors.ts, `pack` and `motif` name drawings of the pictures. */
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
  /** Says more about the thing than its name does; the size follows it. */
  description: string,
  tagline: string,
  extras?: RowExtras,
]
