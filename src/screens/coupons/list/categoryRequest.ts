/*
 * Translates the route parameters of the category list into a coupon request, with the id deciding
 * between related coupons, a single category and the general lists.
 */
import {CouponListType} from '@/localStorage/constants'
import type {CouponListRequest} from '@/requests/payloads'
import type {ScreenProps} from '@/types/routes'
import {ALL_COUPONS, CLIPPED, COUPONS_FOR_YOU, RELATED_COUPONS} from '@/utils/constants/coupons'
import {idFromLink} from '../idFromLink'

export type CategoryListParams = NonNullable<ScreenProps<'CouponCategoryListScreen'>['route']['params']>

const {ALL_COUPON_LIST, CLIPPED_EXPIRING_COUPONS_LIST, RELATED_COUPONS_LIST} = CouponListType

/** The request for the list with these route parameters, without its sort order. */
export const categoryRequestOf = ({
  category,
  couponCategories,
  params,
}: CategoryListParams): CouponListRequest => {
  // The category's own id wins over the link's. Both become strings to match the constants: an id
  // of 12 gives '12', and a dataID of '12?x=1' gives '12' too.
  const id = category?.id?.toString() ?? idFromLink(params?.dataID)
  if (id === RELATED_COUPONS) {
    return {showRelated: true, category: couponCategories, couponListType: RELATED_COUPONS_LIST}
  }
  // Parameters without any id also end here, with an undefined category.
  if (id !== ALL_COUPONS && id !== COUPONS_FOR_YOU) {
    return {category: id, showAds: true, couponListType: ALL_COUPON_LIST}
  }
  // True for all coupons, false for the coupons for you.
  const showAds = id === ALL_COUPONS
  return category?.isExpiringSoonTab
    ? {states: [CLIPPED], expiringSoon: true, showAds, couponListType: CLIPPED_EXPIRING_COUPONS_LIST}
    : {showAds, couponListType: ALL_COUPON_LIST}
}
