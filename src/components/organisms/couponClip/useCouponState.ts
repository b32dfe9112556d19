import {useUserLoginStatus} from '@/hooks/useStored'
import {useAppSelector} from '@/slices/hooks'
import {CLIPPED} from '@/utils/constants/coupons'

/**
 * A coupon's clip state, which is the same on every screen. `recordedState` only counts for coupons that no response
 * has contained since the app's start. A change only re-renders the callers with that coupon.
 */
export const useCouponState = (couponId: string | undefined, recordedState: string | undefined) => {
  const id = String(couponId)
  const isSignedIn = useUserLoginStatus()
  const state = useAppSelector(({couponsReducer}) => couponsReducer.clipStates[id]?.value ?? recordedState)
  const isPending = useAppSelector(({couponsReducer}) => couponsReducer.pendingClipIds.includes(id))
  return {isSignedIn, isClipped: isSignedIn && state === CLIPPED, isPending}
}
