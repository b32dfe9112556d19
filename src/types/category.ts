export type CategoryRecord = {
  id: string
  name?: string
  /** The search dimension that lists the category's products. */
  dimensionId?: string
  /** Full address; empty for none. */
  image?: string
  isCouponMapped?: boolean
  childCategories?: CategoryRecord[]
}
