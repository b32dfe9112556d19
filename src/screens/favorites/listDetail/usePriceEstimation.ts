import type {ShoppingListDetailRecord} from '@/types/favorite'

/** A list's amounts as calculated by the server; 0 if missing. */
export const usePriceEstimation = (list: Partial<ShoppingListDetailRecord> = {}) => {
  const unclipSavingPrice = list.unClippedSavingTotal ?? 0
  return {
    subTotalPrice: list.subTotal ?? 0,
    couponSavingPrice: list.couponSavingTotal ?? 0,
    unclipSavingPrice,
    hasUnclippedCoupon: unclipSavingPrice > 0,
    totalProducts: list.products?.length ?? 0,
    estimatedTotal: list.estimatedTotal ?? 0,
  }
}
