/*
 * Supplies the press handler of a coupon tile, which first reports to analytics and then opens the
 * page with the coupon itself as a param. The reports depend on where the tile stands and on
 * whether it is a `tavloCoupon`.
 */
import {useStore} from 'react-redux'
import {useNavigation} from '@/hooks/useNavigation'
import type {StoreState} from '@/slices/reducers'
import {eventName, eventValues, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import type {ListedCoupon} from '../couponClip/useClipButton'
import {useDebounce} from './useDebounce'

/** Opens the coupon's page from a row or grid tile. */
export const useCouponInfo = ({couponDetail, couponListType, tavloCoupon}: ListedCoupon) => {
  const store = useStore<StoreState>()
  const navigation = useNavigation()
  const {debounce} = useDebounce()
  const {id, brand} = couponDetail

  const reportSearchResultClick = () => {
    // Read from the store at the time of the press, so the tile needs no subscription to the list.
    // The index counts from 0, so the third coupon has position 2 and is reported as tile 3.
    const position = store.getState().couponsReducer.coupons.findIndex(coupon => coupon.id === id)
    GAManager.searchType = eventValues.COUPONS
    GAManager.productName = brand ?? ''
    GAManager.searchResultId = String(id)
    GAManager.searchResultClick(eventName.SEARCH_RESULT_CLICK, {
      event_parameter6: `${eventValues.PAGE}1`,
      event_parameter7: `${eventValues.TILE}${position + 1}`,
    })
  }

  const openCoupon = () => {
    if (GAManager.searchResultScreen === screenName.SEARCH_PLP) reportSearchResultClick()
    if (tavloCoupon) {
      GAManager.trackEvent(eventName.COUPON_SOURCE, {
        event_parameter1: id,
        product_name: brand,
        event_parameter3: eventValues.PROMO_TAVLO_COUPON,
      })
    }
    navigation.push(RouteNames.couponDetail, {couponDetail, couponListType})
  }

  // The whole action goes through `debounce`, so a dropped tap sends no events and pushes no
  // second page.
  return {onNavigateToCouponDetail: () => debounce(openCoupon)}
}
