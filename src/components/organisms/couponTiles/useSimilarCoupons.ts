/*
 * Requests coupons related to a given one whenever its ID or categories change, and keeps the
 * answer in the state of the calling component.
 */
import {useEffect, useState} from 'react'
import {GET_SIMILAR_COUPONS} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {CouponRecord} from '@/types/coupon'
import {AVAILABLE} from '@/utils/constants/coupons'

/** Available coupons of the same categories. Empty while they load and after a failure. */
export const useSimilarCoupons = (parentCoupon: CouponRecord) => {
  const dispatch = useAppDispatch()
  const [similarCouponsData, setSimilarCouponsData] = useState<CouponRecord[]>([])
  const parentCouponId = parentCoupon.id
  // Joined to a string, such as "a,b", so that a new array with the same categories doesn't start
  // another request.
  const category = parentCoupon.categories?.join(',')

  useEffect(() => {
    // Missing categories and an empty array both end here, without a request.
    if (!category) return
    const callback = (answer: {similarCoupons: CouponRecord[]}) =>
      setSimilarCouponsData(answer.similarCoupons)
    dispatch(GET_SIMILAR_COUPONS({states: [AVAILABLE], category, parentCouponId, callback}))
  }, [dispatch, category, parentCouponId])

  return {similarCouponsData}
}
