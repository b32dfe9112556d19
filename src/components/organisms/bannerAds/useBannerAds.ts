/*
 * Requests banner slots and keeps the last useful answer, while sending impressions and clicks
 * back to the ad service. Requests start at mount, on a new key and on a new audience, and they
 * share refs that tell which request is the latest and for whom the shown ads were loaded.
 * Reported ad ids live as long as the mounted hook, across new requests.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useNavigation} from '@/hooks/useNavigation'
import {getAudience, useOnNewAudience} from '@/hooks/useOnNewAudience'
import {GET_BANNER_ADS, POST_BANNER_ADS_IMPRESSION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {BannerAdRecord, BannerAdSlot} from '@/types/bannerAd'
import {BANNER_EVENT_TYPE, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {
  type BannerAdParams,
  type BannerEventType,
  getBannerAdPayload,
  getBannerAdRequest,
  hasBannerAds,
  noteAdForAnalytics,
  openAdLink,
} from './adExchange'

const bannerResponseData = (slots: BannerAdSlot[] = []) => ({
  mediumBannerResponse: slots.filter(({slotId}) => slotId === BANNER_TYPE.MEDIUM_BANNER),
  pencilBannerResponse: slots.filter(({slotId}) => slotId === BANNER_TYPE.PDP_PENCIL_BANNER),
})

/** Requests a screen's banners at mount and whenever `refetchKey` changes, and returns them with their reporter. */
export const useBannerAds = (params: BannerAdParams, refetchKey: number | string = 0) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  // Only the first slot decides. An empty slot list gives undefined > 0, which is false, so
  // nothing is requested or awaited.
  const mayRequest = () => hasBannerAds() && params.bannerSlotIds[0]?.maxNumberOfAds > 0
  const [bannerAds, setBannerAds] = useState<BannerAdSlot[]>()
  const [isAwaited, setIsAwaited] = useState(mayRequest)
  const reportedIds = useRef(new Set<string>())
  const latest = useRef<object>(undefined)
  const shownTo = useRef<string>(undefined)

  // Reads the current params when it runs, so changed params alone don't cause a request.
  const request = useEffectEvent((_key: typeof refetchKey) => {
    const asked = getBannerAdRequest(params)
    // Set before the check below, so that an answer still under way is ignored even if no new
    // request follows.
    latest.current = asked
    if (!mayRequest()) return
    // Read when asking, not when the answer comes, because the ads belong to the audience that was
    // asked for.
    const audience = getAudience()
    dispatch(
      GET_BANNER_ADS({
        ...asked,
        callback: ({responseData}) => {
          if (latest.current !== asked) return
          setIsAwaited(false)
          // Without new ads, the same shopper and store keep theirs.
          const hasAds = responseData.some(({banners}) => banners?.length)
          if (!hasAds && shownTo.current === audience) return
          shownTo.current = audience
          setBannerAds(responseData)
        },
      }),
    )
  })
  useEffect(() => request(refetchKey), [refetchKey])
  // Some ads contain coupons, which depend on the shopper and the store.
  useOnNewAudience(() => {
    setIsAwaited(mayRequest())
    request(refetchKey)
  })

  const handleBannerAdImpression = (
    ad: BannerAdRecord,
    eventType: BannerEventType,
    blockAnalytics?: boolean,
  ) => {
    const isClick = eventType === BANNER_EVENT_TYPE.CLICK
    // Impressions count once per ad id, clicks every time: view, view, click, click makes three
    // reports.
    if (!isClick) {
      if (reportedIds.current.has(ad.id)) return
      reportedIds.current.add(ad.id)
    }
    noteAdForAnalytics(ad.id, params.placement)
    dispatch(POST_BANNER_ADS_IMPRESSION({...getBannerAdPayload(ad, eventType), blockAnalytics}))
    if (isClick) openAdLink(navigation, ad)
  }

  return {bannerAds, isAwaited, handleBannerAdImpression, bannerResponseData}
}
