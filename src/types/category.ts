export type CategoryRecord = {
  id: string
  name?: string
  /** The search dimension that lists the category's products. */
  dimensionId?: string
  /** Absolute URL. Empty if there is no image. */
  image?: string
  isCouponMapped?: boolean
  childCategories?: CategoryRecord[]
}
