import type {ProductDetailRecord} from '@/types/product'

export const getUnitPrice = ({price}: ProductDetailRecord) => price?.salePrice || price?.listPrice

/** Sorted by `order`. Entries with the same `order` stay in the server's order. */
export const getSpecifications = ({specifications = []}: ProductDetailRecord) =>
  [...specifications].sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
