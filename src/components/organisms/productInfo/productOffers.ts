import type {ProductRecord} from '@/types/product'
import {SNAP_ANALYTICS, WEEKLY_DEALS_ANALYTICS} from '@/utils/constants/analytics'

/** The coupons of all the product's coupon groups, in order. */
export const getProductCoupons = ({productCoupons}: Pick<ProductRecord, 'productCoupons'>) =>
  productCoupons?.flatMap(group => group?.coupons ?? []) ?? []

/** The analytics tags of a product that is in the weekly ad or SNAP eligible. */
export const getProductTags = ({weeklyDeals, snapEligible}: ProductRecord) => [
  ...(weeklyDeals?.length ? [WEEKLY_DEALS_ANALYTICS] : []),
  ...(snapEligible ? [SNAP_ANALYTICS] : []),
]

/** A product with a `fromOcc` field only has a page if the field is true. */
export const hasProductPage = (product: ProductRecord) => !('fromOcc' in product) || product.fromOcc === true
