/** The sections of the product page in their order. A link's `scrollToDestination` contains one of the ids. */
export const PDP_SLOT_ID = {
  PRODUCT_SNAPSHOT: '1',
  WEEKLY_ADD: '2',
  SNAP_ELIGIBLE: '3',
  COUPON_CAROUSEL: '4',
  SNAPSHOT_DESCRITION: '5',
  RECOMMENDED_PRODUCTS: '6',
  REVIEW_SNAPSHOT: '7',
  SUBMIT_RATING: '8',
  ALL_REVIEWS: '9',
} as const
