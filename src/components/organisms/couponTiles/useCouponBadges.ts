/*
 * Works out which badges a coupon gets: expiry is checked on each render, the associate badge
 * through `useStored`.
 */
import {useStored} from '@/hooks/useStored'
import type {CouponRecord} from '@/types/coupon'
import {isExpiringSoon, showsAssociateBadge} from '../couponClip/couponRules'

export const useCouponBadges = (coupon: CouponRecord) => ({
  expiringSoonStatus: isExpiringSoon(coupon),
  associateCouponBadgeStatus: useStored(() => showsAssociateBadge(coupon)),
})
