import {useUserLoginStatus} from '../hooks/useStored'
import type {ScreenProps} from '../types/routes'
import {screens} from './screens'

/** The root of the coupons tab: the hub, or the page that invites a guest to sign in. */
export function CouponsRootScreen(props: ScreenProps<'coupons'>) {
  const isSignedIn = useUserLoginStatus()
  return isSignedIn ? <screens.CouponScreen {...props} /> : <screens.CouponGuestScreen />
}
