/*
 * Loads a small set of coupons, either the trending ones or the clipped ones that expire soon, and
 * opens the matching full list. One flag picks the action, the request, the filter and the route
 * parameters, so these four have to be changed together. All reloads send the same constant
 * request.
 */
import {useEffect, useEffectEvent} from 'react'
import {useOnClipResult} from '@/components/organisms/couponClip/useOnClipResult'
import {suggestedCouponsParams} from '@/components/organisms/couponTiles/useCouponCarousel'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useOnForeground} from '@/hooks/useOnForeground'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {GET_COUPONS, GET_EXPIRING_SOON_COUPONS_ACTION} from '@/requests/actions'
import {linkName} from '@/utils/analyticsNames'
import {CLIPPED, COUPONS_FOR_YOU} from '@/utils/constants/coupons'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {useStillClipped} from '../useStillClipped'

const {COUPONS_LIST, CLIPPED_EXPIRING_COUPONS_LIST} = CouponListType

const trending = {sortBy: 'MOST_RELEVANT', size: 5, couponListType: COUPONS_LIST}
const clippedExpiring = {
  sortBy: 'BIGGEST_SAVINGS',
  states: [CLIPPED],
  expiringSoon: true,
  size: 5,
  couponListType: CLIPPED_EXPIRING_COUPONS_LIST,
}

/**
 * A function, so that the name is localized when the list is opened and not when the module loads.
 * The flag matters to categoryRequestOf: with this id but without the flag, it would ask for the
 * general list instead of the clipped coupons that expire soon.
 */
const clippedExpiringParams = () => ({
  category: {
    id: COUPONS_FOR_YOU,
    name: getLocalizedString('couponsForYou.expiringSoonListTitle'),
    isExpiringSoonTab: true,
  },
  couponListType: CLIPPED_EXPIRING_COUPONS_LIST,
})

export type TrendingCouponProps = {
  /** The clipped coupons that expire soon, not the trending ones. */
  isExpiringSoonTab?: boolean
  /** How often the hub was pulled to refresh. */
  pulls: number
}

/** Reloads on focus, on the return to the app, on pull to refresh and after each clip. */
export const useTrendingCoupon = ({isExpiringSoonTab = false, pulls}: TrendingCouponProps) => {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const request = isExpiringSoonTab ? clippedExpiring : trending
  const {entries, hasEnded, load} = useCouponList({
    action: isExpiringSoonTab ? GET_EXPIRING_SOON_COUPONS_ACTION : GET_COUPONS,
  })
  // In the expiring variant an unclipped coupon disappears at once, before the reload that follows
  // the clip result has answered. The trending coupons pass through unchanged.
  const couponsData = useStillClipped(entries, isExpiringSoonTab)

  // Reads the current request without making it a dependency, so the effect runs just for focus
  // and pulls. It also runs when focus is lost, hence the test in the effect.
  const reload = useEffectEvent((_pull: number) => load(request))
  useEffect(() => {
    if (isFocused) reload(pulls)
  }, [isFocused, pulls])
  useOnForeground(() => load(request))
  useOnClipResult(() => {
    if (isFocused) load(request)
  })

  // The click is tracked before the navigation starts.
  const navigateToCouponsList = () => {
    GAManager.trackLinkClick(linkName.VIEW_ALL)
    navigation.navigate(
      RouteNames.couponCategoryListScreen,
      isExpiringSoonTab ? clippedExpiringParams() : suggestedCouponsParams(),
    )
  }

  // The list type goes out with the coupons, so that a consumer names the same list as the request
  // did.
  return {couponsData, loading: !hasEnded, couponListType: request.couponListType, navigateToCouponsList}
}
