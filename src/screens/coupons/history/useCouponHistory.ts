/*
 * Loads the redeemed or expired coupons of a signed-in shopper on focus or on a pull, starting
 * from those the store still holds. Each fetch reads the token and the chosen sort order anew.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {useStore} from 'react-redux'
import {analyticsItemOf} from '@/components/organisms/couponClip/couponRules'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {useOnFocus} from '@/hooks/useFocus'
import {readShopperToken} from '@/requests/shopperToken'
import type {StoreState} from '@/slices/reducers'
import {getSearchPlpSelector} from '@/slices/selectors'
import type {CouponRecord} from '@/types/coupon'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {EXPIRED, REDEEMED} from '@/utils/constants/coupons'
import {GAManager} from '@/utils/GAManager'
import {getSortOption} from '@/utils/sortOptions'

const reportRedeemed = (coupons: CouponRecord[]) =>
  GAManager.trackEvent(eventName.VIEW_ITEM_LIST, {
    item_list_name: eventValues.REDEEMED_COUPONS,
    quantity: coupons.length,
    items: coupons.map(coupon => ({
      ...analyticsItemOf(coupon),
      item_category3: coupon.redeemedDate,
      item_category4: coupon.offerGroup,
      item_category5: GAManager.couponView,
    })),
  })

/** The redeemed or the expired coupons. Those of the last visit are shown until the response arrives. */
export const useCouponHistory = (isExpired: boolean) => {
  const store = useStore<StoreState>()
  const [refreshing, setRefreshing] = useState(false)
  const {
    entries: coupons,
    loading,
    load,
  } = useCouponList({
    // Read once from the store without subscribing to it; later coupons come through load.
    initial: () => store.getState().couponsReducer[isExpired ? 'expiredCoupons' : 'reedemedCoupons'],
  })
  const hasCoupons = coupons.length > 0
  const [wasAsked, setWasAsked] = useState(false)
  // Ends the pull as soon as its request is no longer loading, whether it succeeded or failed.
  if (refreshing && !loading) setRefreshing(false)

  const fetchHistory = async (isPulled: boolean) => {
    // Without a token nothing is requested, and a pull leaves refreshing off.
    if (!(await readShopperToken())) return
    const sortBy = getSortOption(getSearchPlpSelector(store.getState()).selectedCouponSortValue)
    load({states: [isExpired ? EXPIRED : REDEEMED], sortBy})
    setRefreshing(isPulled)
    setWasAsked(true)
  }

  // Without coupons it loads again, because another tab's request may have cancelled the first one.
  useOnFocus(() => {
    if (!wasAsked || !hasCoupons) fetchHistory(false)
  })

  // Reads the latest coupons without making them a dependency. The event goes out when the list
  // turns from empty to filled; a reload from five coupons to six sends no second one.
  const report = useEffectEvent(() => reportRedeemed(coupons))
  useEffect(() => {
    if (hasCoupons && !isExpired) report()
  }, [hasCoupons, isExpired])

  return {
    coupons,
    isLoading: loading && !hasCoupons && !refreshing,
    refreshing,
    onRefresh: () => fetchHistory(true),
  }
}
