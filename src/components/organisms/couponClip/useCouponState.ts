import {useUserLoginStatus} from '@/hooks/useStored'
import {useAppSelector} from '@/slices/hooks'
import {CLIPPED} from '@/utils/constants/coupons'

/**
 * The one state that a coupon shows on every screen. A clip made in this run wins over `recordedState`, and
 * renders only the callers that ask for that id.
 */
export const useCouponState = (couponId: string | undefined, recordedState: string | undefined) => {
  const id = String(couponId)
  const isSignedIn = useUserLoginStatus()
  const state = useAppSelector(({couponsReducer}) => couponsReducer.clipStates[id] ?? recordedState)
  const isPending = useAppSelector(({couponsReducer}) => couponsReducer.pendingClipIds.includes(id))
  return {isSignedIn, isClipped: isSignedIn && state === CLIPPED, isPending}
}
