import {useNavigation} from '@/hooks/useNavigation'
import RouteNames from '@/utils/routeNames'

/** The way from the hub to the redeemed coupons. */
export const useExpiredRedeemedSection = () => {
  const navigation = useNavigation()
  return {
    redeemAction: () => navigation.navigate(RouteNames.RedeemExpiredCouponScreen, {isExpiredListing: false}),
  }
}
