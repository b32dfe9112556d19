/*
 * Waits with a timer before it sends the analytics event, and cancels it on unmount or when a flag
 * changes. A new term doesn't restart the wait: the report uses the latest term when the timer
 * fires.
 */
import {useEffect, useEffectEvent} from 'react'
import {eventName, eventValues, screenName} from '@/utils/analyticsNames'
import {EMPTY_SEARCH_RESULT_DELAY} from '@/utils/constants/catalogue'
import {GAManager} from '@/utils/GAManager'

const reportEmptySearch = (term: string, isProducts: boolean) => {
  // Tested when the timer fires, not when it starts.
  if (GAManager.searchResultScreen !== screenName.SEARCH_PLP) return
  GAManager.searchTerm = term
  if (isProducts) GAManager.searchPlacement = eventValues.GLOBAL_SEARCH
  GAManager.emptySearchResult(eventName.EMPTY_SEARCH_RESULT, {
    event_parameter2: isProducts ? eventValues.PRODUCTS : eventValues.COUPONS,
  })
}

/** Reports a search without results, if the shopper stays long enough to see it. */
export const useEmptySearchReport = (term: string, isProducts: boolean, isEnabled: boolean) => {
  const report = useEffectEvent((ofProducts: boolean) => reportEmptySearch(term, ofProducts))
  useEffect(() => {
    if (!isEnabled) return
    const timer = setTimeout(() => report(isProducts), EMPTY_SEARCH_RESULT_DELAY)
    return () => clearTimeout(timer)
  }, [isProducts, isEnabled])
}
