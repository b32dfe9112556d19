import {useEffect, useEffectEvent, useRef} from 'react'
import {useIsFocused} from '../../../hooks/useFocus'
import {useNavigation} from '../../../hooks/useNavigation'
import {POST_BANNER_ADS_IMPRESSION} from '../../../requests/actions'
import {useAppDispatch} from '../../../slices/hooks'
import type {BannerAdInteraction, BannerAdRecord} from '../../../types/bannerAd'
import type {ProductRecord} from '../../../types/product'
import {BANNER_EVENT_TYPE} from '../../../utils/constants/bannerAds'
import {getBannerAdPayload, openAdLink} from '../bannerAds/adInteractions'
import {type ListContext, reportListView, reportProductClick, reportSponsoredImpression} from './listEvents'

/** Tells analytics and the ad service what the shopper sees and taps in a list. An ad is seen once per list. */
export const useListReports = (list: ListContext) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const seen = useRef(new Set<string>())
  const {items} = list

  const reportView = useEffectEvent(() => reportListView(list))
  useEffect(() => {
    if (isFocused && items.length > 1) reportView()
  }, [isFocused, items])

  const isFirstSight = (id: string) => {
    if (seen.current.has(id)) return false
    seen.current.add(id)
    return true
  }

  const post = (ad: ProductRecord | BannerAdRecord, eventType: BannerAdInteraction['eventType']) =>
    dispatch(POST_BANNER_ADS_IMPRESSION(getBannerAdPayload(ad, eventType)))

  return {
    checkVisible: (isVisible: boolean, product: ProductRecord) => {
      if (!isVisible || !product.adId || !navigation.isFocused() || !isFirstSight(product.id)) return
      reportSponsoredImpression(product, list)
      post(product, BANNER_EVENT_TYPE.IMPRESSION)
    },
    handleBannerAdImpression: (ad: BannerAdRecord, eventType: BannerAdInteraction['eventType']) => {
      const isClick = eventType === BANNER_EVENT_TYPE.CLICK
      if (isClick || isFirstSight(ad.id)) post(ad, eventType)
      if (isClick) openAdLink(navigation, ad.appCTAUrl)
    },
    reportClick: (product: ProductRecord) => reportProductClick(product, list),
  }
}
