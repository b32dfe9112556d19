import type {ProductRecord} from '@/types/product'
import {SNAP_ANALYTICS, WEEKLY_DEALS_ANALYTICS} from '@/utils/constants/analytics'

/** The coupons of all of a product's coupon groups, in order. */
export const getProductCoupons = ({productCoupons}: Pick<ProductRecord, 'productCoupons'>) =>
  productCoupons?.flatMap(group => group?.coupons ?? []) ?? []

/** The words by which analytics tells that a product is in the weekly ad or SNAP eligible. */
export const getProductTags = ({weeklyDeals, snapEligible}: ProductRecord) => [
  ...(weeklyDeals?.length ? [WEEKLY_DEALS_ANALYTICS] : []),
  ...(snapEligible ? [SNAP_ANALYTICS] : []),
]

/** A record that carries `fromOcc` has a page only when the flag is true. */
export const hasProductPage = (product: ProductRecord) => !('fromOcc' in product) || product.fromOcc === true
