import type {ProductDetailRecord} from '@/types/product'

export const getUnitPrice = ({price}: ProductDetailRecord) => price?.salePrice || price?.listPrice

/** In their given order; entries of equal order stand as sent. */
export const getSpecifications = ({specifications = []}: ProductDetailRecord) =>
  [...specifications].sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
