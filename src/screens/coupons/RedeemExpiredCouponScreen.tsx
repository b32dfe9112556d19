/*
 * Passes the route's listing flag on as a strict boolean, which is false without params.
 */
import type {ScreenProps} from '@/types/routes'
import {RedeemExpiredCouponComponent} from './history/RedeemExpiredCouponComponent'

export function RedeemExpiredCouponScreen({route}: ScreenProps<'RedeemExpiredCouponScreen'>) {
  const isExpired = Boolean(route.params?.isExpiredListing)
  return <RedeemExpiredCouponComponent isExpiredComponent={isExpired} />
}
