import {useUserLoginStatus} from '@/hooks/useStored'
import type {ScreenProps} from '@/types/routes'
import {screens} from './screens'

/** The first screen of the coupons tab: the coupon hub, or for a guest the invitation to sign in. */
export function CouponsRootScreen(props: ScreenProps<'coupons'>) {
  const isSignedIn = useUserLoginStatus()
  return isSignedIn ? <screens.CouponScreen {...props} /> : <screens.CouponGuestScreen />
}
