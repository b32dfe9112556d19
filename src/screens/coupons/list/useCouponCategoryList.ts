/*
 * Supplies the category page with its entries, title, banners and sort state, and reports what is
 * shown to analytics. Focus, a new sort label or a link's category becoming known starts a load;
 * the end of a load triggers the report. Pull to refresh loads the same request but is tracked
 * apart, so that the page's loader stays away.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {useCategoryBannerAds} from '@/components/organisms/bannerAds/useCategoryBannerAds'
import {useOnClipResult} from '@/components/organisms/couponClip/useOnClipResult'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {reportCouponList, viewNameOf} from '@/components/organisms/couponTiles/useCouponListReport'
import {useIsFocused} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {CouponListType} from '@/localStorage/constants'
import {eventName, eventValues, screenName} from '@/utils/analyticsNames'
import {BANNER_PLACEMENT} from '@/utils/constants/bannerAds'
import {CLIP} from '@/utils/constants/coupons'
import {isBannerAd} from '@/utils/couponStorage'
import {GAManager} from '@/utils/GAManager'
import {getInitialSort, getSortByValue} from '@/utils/sortOptions'
import {idFromLink} from '../idFromLink'
import {useStillClipped} from '../useStillClipped'
import {type CategoryListParams, categoryRequestOf} from './categoryRequest'

export const useCouponCategoryList = (params: CategoryListParams) => {
  const isFocused = useIsFocused()
  const [sortLabel, setSortLabel] = useState<string>(getInitialSort)
  const [isListView, setIsListView] = useState(false)
  const [refreshing, setRefreshing] = useState(false)

  const isComingFromDeepLink = Boolean(params.params?.isComingFromDeepLink)
  const {bannerData, isBannerAwaited, categoryData, isCategoryLoading, handleBannerAdImpression} =
    useCategoryBannerAds({
      plpCategoryId: idFromLink(params.params?.dataID),
      isComingFromDeepLink,
      category: params.category,
      placement: BANNER_PLACEMENT.COUPON,
    })
  const title = isComingFromDeepLink ? categoryData?.name : params.category?.name
  // A link may name a category that doesn't exist.
  const isKnown = !isComingFromDeepLink || Boolean(categoryData?.id)

  // Built anew on each render. The effect events read the latest one, so it needn't be a
  // dependency, which would start a load on each render.
  const request = {...categoryRequestOf(params), sortBy: getSortByValue(sortLabel)}
  const {entries: answered, loading, hasEnded, load} = useCouponList()
  const holdsClippedOnly = request.couponListType === CouponListType.CLIPPED_EXPIRING_COUPONS_LIST
  const entries = useStillClipped(answered, holdsClippedOnly)
  // Ads are mixed into the entries, so they are left out of the number shown and reported.
  const count = entries.filter(entry => !isBannerAd(entry)).length
  // Set during render, so React renders again at once; the condition is false by then, which ends
  // the loop.
  if (refreshing && !loading) setRefreshing(false)

  // Kept apart from the load, so that the screen is reported even if the link's category is
  // unknown.
  const show = useEffectEvent((_sortLabel: string) => {
    reportScreen(screenName.COUPON_CATEGORY_LIST)
    GAManager.searchResultScreen = screenName.COUPON_CATEGORY_LIST
  })
  const reload = useEffectEvent((_sortLabel: string) => load(request, {keepOnFailure: false}))
  useEffect(() => {
    if (isFocused) show(sortLabel)
  }, [isFocused, sortLabel])
  // For a link this waits until the category data brings an id, and that change of `isKnown`
  // starts the first load.
  useEffect(() => {
    if (isFocused && isKnown) reload(sortLabel)
  }, [isFocused, isKnown, sortLabel])

  // Two thresholds apply: the list report needs more than one entry, ads included, while the event
  // needs one coupon. A single coupon without ads sends the event alone; with an ad beside it,
  // both are sent.
  const reportList = () => {
    if (!isFocused || count === 0) return
    if (entries.length > 1) reportCouponList(entries, isListView, title)
    GAManager.trackEvent(eventName.COUPONS_VIEWED, {
      event_parameter1: eventValues.SCROLL_0,
      event_parameter7: title ?? '',
      event_parameter8: viewNameOf(isListView),
      metric1: isListView ? 1 : 2,
      metric2: count,
    })
  }
  // Runs as an effect event, so switching the view or changing the title doesn't report the list
  // again.
  const reportAnswer = useEffectEvent(reportList)
  useEffect(() => {
    if (!loading) reportAnswer()
  }, [loading])
  // The report uses the entries as they are now, before the reload has answered. It follows clips
  // and unclips alike, whereas the reload follows clips in the clipped list alone.
  useOnClipResult(({action}) => {
    if (isFocused && holdsClippedOnly && action === CLIP) load(request)
    reportList()
  })

  // An unknown category never starts a load, so its loader follows the category lookup instead;
  // otherwise `hasEnded` would keep it up for good.
  return {
    title,
    entries,
    count,
    couponListType: request.couponListType,
    isLoading: isKnown ? (loading || !hasEnded) && !refreshing : isCategoryLoading,
    thinBanner: bannerData?.banners?.[0],
    isBannerAwaited,
    handleBannerAdImpression,
    sortLabel,
    setSortLabel,
    isListView,
    setIsListView,
    refreshing,
    // Both updates belong to one batch. If `loading` weren't on in the next render, the check
    // above would end the refresh at once.
    onRefresh: () => {
      load(request)
      setRefreshing(true)
    },
  }
}
