import {useIsFocused} from '@react-navigation/native'
import type {NativeStackScreenProps} from '@react-navigation/native-stack'
import {useStored} from '../components/organisms/useStored'
import {isUserAlreadyLoggedIn} from '../localStorage/session'
import {screens} from './screens'

/** The root of the coupons tab: the hub, or the page that invites a guest to sign in. */
export function CouponsRootScreen(props: NativeStackScreenProps<Record<string, object | undefined>>) {
  // Draws anew when the shopper comes back, perhaps from signing in.
  useIsFocused()
  const isSignedIn = useStored(isUserAlreadyLoggedIn)
  return isSignedIn ? <screens.CouponScreen {...props} /> : <screens.CouponGuestScreen {...props} />
}
