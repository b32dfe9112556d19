import {useNavigation} from '@/hooks/useNavigation'
import RouteNames from '@/utils/routeNames'

/** Opens the redeemed coupons from the hub. */
export const useExpiredRedeemedSection = () => {
  const navigation = useNavigation()
  return {
    redeemAction: () => navigation.navigate(RouteNames.RedeemExpiredCouponScreen, {isExpiredListing: false}),
  }
}
