/*
 * Connects a list screen to its reports: it sends the list view when the screen is focused, and
 * returns handlers for visible tiles, banners and product clicks. Products and banners share one
 * set of seen ids, which lasts as long as the component is mounted.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {POST_BANNER_ADS_IMPRESSION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {ProductRecord} from '@/types/product'
import {BANNER_EVENT_TYPE, BANNER_PLACEMENT} from '@/utils/constants/bannerAds'
import {
  type BannerEventType,
  getBannerAdPayload,
  noteAdForAnalytics,
  openAdLink,
} from '../bannerAds/adExchange'
import {type ListContext, reportListView, reportProductClick, reportSponsoredImpression} from './listEvents'

/** Reports impressions and clicks to analytics and the ad service. An ad's impression is sent once per list. */
export const useListReports = (list: ListContext) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const seen = useRef(new Set<string>())
  const {items} = list

  // Reads the latest title and keyword without making them dependencies, so a change of these
  // alone sends no new view.
  const reportView = useEffectEvent(() => reportListView(list))
  useEffect(() => {
    // Returning to the screen reports the view again. Lists with fewer than two entries are
    // skipped.
    if (isFocused && items.length > 1) reportView()
  }, [isFocused, items])

  const isFirstSight = (id: string) => {
    if (seen.current.has(id)) return false
    seen.current.add(id)
    return true
  }

  const post = (ad: ProductRecord | BannerAdRecord, eventType: BannerEventType) =>
    dispatch(POST_BANNER_ADS_IMPRESSION(getBannerAdPayload(ad, eventType)))

  return {
    checkVisible: (isVisible: boolean, product: ProductRecord) => {
      // The first-sight check must come last because it records the id: a product seen while
      // unfocused can still be reported later.
      if (!isVisible || !product.adId || !navigation.isFocused() || !isFirstSight(product.id)) return
      reportSponsoredImpression(product, list)
      post(product, BANNER_EVENT_TYPE.IMPRESSION)
    },
    handleBannerAdImpression: (ad: BannerAdRecord, eventType: BannerEventType) => {
      const isClick = eventType === BANNER_EVENT_TYPE.CLICK
      noteAdForAnalytics(ad.id, BANNER_PLACEMENT.PRODUCT_PAGE)
      // Clicks are posted each time and don't mark the ad as seen.
      if (isClick || isFirstSight(ad.id)) post(ad, eventType)
      if (isClick) openAdLink(navigation, ad)
    },
    reportClick: (product: ProductRecord) => reportProductClick(product, list),
  }
}
