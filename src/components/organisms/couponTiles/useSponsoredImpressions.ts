/*
 * Decides, from the visibility changes of carousel tiles, when an ad counts as seen, and then
 * tells the tag manager and the caller's handler.
 */
import {useRef} from 'react'
import {useNavigation} from '@/hooks/useNavigation'
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import type {BannerAdRecord} from '@/types/bannerAd'
import {BANNER_EVENT_TYPE} from '@/utils/constants/bannerAds'
import {customerTags} from '@/utils/customerTags'

export type ImpressionHandler = (ad: BannerAdRecord, eventType: 'impression') => void

/** Reports each ad of a carousel once. After a report, the next one isn't sent until a tile leaves the screen. */
export const useSponsoredImpressions = (handleBannerAdImpression?: ImpressionHandler) => {
  const navigation = useNavigation()
  // Both values are refs, so they survive renders and changing them doesn't cause one.
  const reportedIds = useRef<string[]>([])
  const isReportStanding = useRef(false)

  const checkVisible = (isVisible: boolean, ad: BannerAdRecord) => {
    // Lifted before the checks below, because a tile that leaves also ends in the early return. If
    // B appears while the report of A stands, B isn't recorded as reported, so it can still be
    // sent when it is next seen after a tile has left.
    if (!isVisible) isReportStanding.current = false
    if (
      !isVisible ||
      !navigation.isFocused() ||
      isReportStanding.current ||
      reportedIds.current.includes(ad.id)
    )
      return
    isReportStanding.current = true
    reportedIds.current.push(ad.id)
    tagManager.trackView('coupon_clip_view', {
      coupon_id: ad.id,
      coupon_name: ad.name || 'Unknown',
      ...customerTags(readProfile()),
    })
    handleBannerAdImpression?.(ad, BANNER_EVENT_TYPE.IMPRESSION)
  }

  return {checkVisible}
}
