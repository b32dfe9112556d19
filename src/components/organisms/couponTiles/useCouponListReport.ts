/*
 * Sends the analytics event for a viewed coupon list, with one item per coupon that carries the
 * category, the badge and the layout. The hook calls the same function from an effect and takes
 * the category from the route's keyword.
 */
import {NavigationRouteContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent} from 'react'
import {useNavigation} from '@/hooks/useNavigation'
import type {CouponRecord} from '@/types/coupon'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {analyticsItemOf, badgeNameOf} from '../couponClip/couponRules'

export const viewNameOf = (isListView: boolean) =>
  isListView ? eventValues.LIST_VIEW : eventValues.GRID_VIEW

export const reportCouponList = (coupons: readonly CouponRecord[], isListView: boolean, category = '') =>
  GAManager.trackEvent(eventName.VIEW_ITEM_LIST, {
    items: coupons.map(coupon => ({
      ...analyticsItemOf(coupon),
      item_category: category,
      item_category4: badgeNameOf(coupon),
      item_category5: viewNameOf(isListView),
    })),
  })

/** Reports a list as soon as it has coupons, and on each switch between grid and list. */
export const useCouponListReport = (coupons: readonly CouponRecord[], isListView: boolean) => {
  const navigation = useNavigation()
  // Read from the context directly, so without a surrounding route the params are undefined and
  // the category falls back to an empty string.
  const params: {keyword?: string} | undefined = use(NavigationRouteContext)?.params
  const hasCoupons = coupons.length > 0
  // As an effect event it sees the coupons and keyword of the latest render without being a
  // dependency, so a list that grows from 3 to 5 coupons isn't reported again.
  const report = useEffectEvent((asList: boolean) => {
    if (navigation.isFocused()) reportCouponList(coupons, asList, params?.keyword)
  })
  useEffect(() => {
    if (hasCoupons) report(isListView)
  }, [hasCoupons, isListView])
}
