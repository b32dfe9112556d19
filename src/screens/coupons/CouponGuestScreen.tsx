/*
 * Shows the guest's coupons tab without asking to complete a profile.
 */
import {CouponsGuestComponent} from './categories/CouponsGuestComponent'

export const CouponGuestScreen = () => <CouponsGuestComponent />
