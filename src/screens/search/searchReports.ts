/*
 * Sends the analytics of a search and keeps its context in the shared fields of `GAManager`. The
 * context is written at each focus, while the search itself is reported once per mount.
 */
import {useEffect, useEffectEvent} from 'react'
import {isAppZV} from '@/config/brand'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import {eventName, eventValues, screenName} from '@/utils/analyticsNames'
import {SEARCH_COUPON} from '@/utils/constants/catalogue'
import {profileTags} from '@/utils/customerTags'
import {GAManager} from '@/utils/GAManager'

export const reportSearchStart = (ofCoupons: boolean) =>
  ofCoupons
    ? GAManager.searchStart(eventName.COUPON_SEARCH, {coupon_search: true})
    : GAManager.searchStart(eventName.PRODUCT_SEARCH, {product_search: true})

/**
 * The view is stored before the event is sent, since the event reads it back from `GAManager`.
 */
export const reportCouponView = (isListView: boolean, term: string) => {
  GAManager.couponView = isListView ? eventValues.LIST_VIEW : eventValues.GRID_VIEW
  GAManager.trackEvent(eventName.SWITCH_FILTER, {
    event_parameter6: term,
    event_parameter8: GAManager.couponView,
  })
}

/**
 * Without a stored profile no tag is sent.
 */
const tagSearch = (name: string, term: string) => {
  const profile = readProfile()
  if (profile) tagManager.trackView(name, {...profileTags(profile), search_term: term})
}

/** Reports the search once, and sets its context for the tiles' events. `origin` is undefined for the global search. */
export const useSearchReports = (term: string, origin?: string) => {
  // An origin makes it a coupon search, except where `isAppZV()` holds: there every search counts
  // as global.
  const isGlobal = isAppZV() || !origin

  // Another results screen writes the same fields with its own term, so they are set again when
  // this one regains focus.
  useOnFocus(() => {
    GAManager.currentScreenName = origin ?? screenName.SEARCH_PLP
    GAManager.searchResultScreen = screenName.SEARCH_PLP
    GAManager.searchTerm = term
    GAManager.searchPlacement = isGlobal ? eventValues.GLOBAL_SEARCH : eventValues.COUPON_SEARCH
  })

  const report = useEffectEvent(() => {
    reportScreen(origin ?? screenName.SEARCH_PLP)
    reportSearchStart(!isGlobal)
    GAManager.couponView = eventValues.LIST_VIEW
    tagSearch(eventName.PRODUCT_SEARCH, term)
    if (origin === SEARCH_COUPON) tagSearch(eventName.COUPON_SEARCH, term)
  })
  // Runs once per mount. A new term is still reported, because `SearchPlpScreen` remounts its
  // content for it.
  useEffect(() => report(), [])
}
