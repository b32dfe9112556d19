import type {ShoppingListDetailRecord} from '@/types/favorite'

/** A list's amounts as the service has worked them out; 0 for those it leaves out. */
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
