import {useProfile} from '@/hooks/useStored'
import type {ScreenProps} from '@/types/routes'
import {CouponsGuestComponent} from './categories/CouponsGuestComponent'
import {CouponsComponent} from './hub/CouponsComponent'

/** The coupons tab of a signed-in shopper. Coupons require a phone number. */
export const CouponScreen = ({route}: ScreenProps<'coupons'>) =>
  useProfile()?.phoneNumber ? (
    <CouponsComponent params={route.params} />
  ) : (
    <CouponsGuestComponent isIncompleteProfile />
  )
