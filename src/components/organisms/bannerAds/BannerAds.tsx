import {useRef} from 'react'
import {View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {useNavigation} from '@/hooks/useNavigation'
import type {BannerAdRecord} from '@/types/bannerAd'
import {BANNER_EVENT_TYPE, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {CouponInfo} from '../couponTiles/CouponInfo'
import {IN_VIEW_TEST_ID, InViewPort} from '../InViewPort'
import type {BannerAdReporter} from './adExchange'
import {isPaidAd} from './adKinds'
import {BannerAdPlace, KXBannerAdImage} from './KXBannerAdImage'
import {KXBrandedBannerAd} from './KXBrandedBannerAd'
import {KXPromoAd} from './KXPromoAd'
import {KXTavloCouponBannerAd} from './KXTavloCouponBannerAd'
import {SponsoredCoupons} from './SponsoredCoupons'
import {useIsPlaceOpen} from './useIsPlaceOpen'

export const COUPON_INFO_TEST_ID = 'BannerAds: COUPON_INFO_TEST_ID'

type BannerAdsProps = {
  adData?: BannerAdRecord | null
  /** Keeps the banner's place (`useIsPlaceOpen`). For banners above what the shopper may want to press. */
  isAwaited?: boolean
  /** The page's own `useIsPlaceOpen`, if the banner remounts while the page is visible. */
  isPlaceKept?: boolean
  /** A `BANNER_TYPE`: the size of a picture banner. */
  type?: string
  handleBannerAdImpression?: BannerAdReporter
  isFromPDPBanner?: boolean
  /** Renders a coupon ad as a coupon row. */
  isComingFromCouponScreen?: boolean
  analyticsName?: string
  /** The coupon row's position in its list. */
  index?: number
  /** True for the slides beside the carousel's current one, of which only an edge is visible. */
  isOffStage?: boolean
}

type AdProps = Omit<BannerAdsProps, 'adData' | 'isAwaited' | 'isPlaceKept'> & {ad: BannerAdRecord}

/** Renders an ad of any kind, and reports an impression each time it becomes fully visible. */
export function BannerAds({adData, isAwaited = false, isPlaceKept = false, ...props}: BannerAdsProps) {
  const isPlaceOpen = useIsPlaceOpen(isAwaited) || isPlaceKept
  if (!adData) {
    const {type, isFromPDPBanner} = props
    return (
      isPlaceOpen && <BannerAdPlace isAwaited={isAwaited} type={type} isFromPDPBanner={isFromPDPBanner} />
    )
  }
  return (
    <RowBoundary item={adData}>
      {/* The key resets `isSeen` when a recycled row gets another ad. */}
      <WatchedAd key={adData.id} ad={adData} {...props} />
    </RowBoundary>
  )
}

function WatchedAd(props: AdProps) {
  const {ad, handleBannerAdImpression, isOffStage = false} = props
  const navigation = useNavigation()
  const isSeen = useRef(false)

  const onVisibilityChange = (isInWindow: boolean) => {
    const isVisible = isInWindow && !isOffStage
    if (isVisible && !navigation.isFocused()) return
    if (isVisible && !isSeen.current) handleBannerAdImpression?.(ad, BANNER_EVENT_TYPE.IMPRESSION)
    isSeen.current = isVisible
  }

  return (
    <InViewPort testID={IN_VIEW_TEST_ID} onChange={onVisibilityChange}>
      <Drawing {...props} />
    </InViewPort>
  )
}

function Drawing({ad, type, handleBannerAdImpression, ...props}: AdProps) {
  const coupon = type === BANNER_TYPE.PENCIL_BANNER ? undefined : ad.coupons?.[0]
  if (coupon && props.isComingFromCouponScreen) {
    return (
      <View testID={COUPON_INFO_TEST_ID}>
        <CouponInfo
          couponDetail={coupon}
          couponListType="ALL_COUPON_LIST"
          couponIndex={props.index}
          isSponsoredBanner={isPaidAd(ad)}
        />
      </View>
    )
  }
  if (coupon) return <SponsoredCoupons ads={[ad]} analyticsName={props.analyticsName} />

  const banner = {data: ad, onBannerAdClick: handleBannerAdImpression}
  switch (ad.category) {
    case 'Branded Banner Ad':
      return <KXBrandedBannerAd {...banner} />
    case 'Tavlo Coupon Banner Ad':
      return <KXTavloCouponBannerAd {...banner} />
    case 'Promo':
      return <KXPromoAd {...banner} />
    default:
      return <KXBannerAdImage {...banner} type={type} isFromPDPBanner={props.isFromPDPBanner} />
  }
}
