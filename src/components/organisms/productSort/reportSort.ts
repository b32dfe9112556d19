/*
 * Sends the analytics events for an applied sort: a general one, and an additional one for
 * searches or coupon lists.
 */
import {eventName, eventValues} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

type Sorted = {label: string; searchTerm?: string | null; couponsFlag: boolean}

/**
 * Only a null or undefined search term falls back to the category. `more` is spread last, so it
 * could replace a parameter of the same name.
 */
export const reportListSort = ({label, searchTerm, couponsFlag}: Sorted, categoryName?: string, more = {}) =>
  GAManager.trackEvent(eventName.SEARCH_SORT, {
    event_parameter1: searchTerm ?? categoryName,
    event_parameter2: couponsFlag ? eventValues.COUPONS : eventValues.PRODUCTS,
    event_parameter3: GAManager.searchPlacement,
    event_parameter7: label,
    searchresult_sort: true,
    ...more,
  })

/** Searches and coupon lists send this event in addition to the one for all lists. */
export const reportSearchOrCouponSort = (sorted: Sorted) => {
  // The search term wins: a search among coupons sends no coupon event.
  if (sorted.searchTerm) {
    reportListSort(sorted, undefined, {event_parameter8: GAManager.couponView})
  } else if (sorted.couponsFlag) {
    GAManager.trackEvent(eventName.COUPON_SORT, {
      event_parameter7: sorted.label,
      event_parameter6: GAManager.couponType,
    })
  }
}
