import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'

/** The thin banner above the product, and the banner at the end of the page. */
export const useProductPageAds = () => {
  const {bannerAds, isAwaited, bannerResponseData, handleBannerAdImpression} = useBannerAds({
    placement: BANNER_PLACEMENT.PRODUCT_PAGE,
    bannerSlotIds: [
      {slotId: BANNER_TYPE.PDP_PENCIL_BANNER, maxNumberOfAds: 1},
      {slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: 2},
    ],
  })
  const {pencilBannerResponse, mediumBannerResponse} = bannerResponseData(bannerAds)
  return {
    isAwaited,
    pencilAd: pencilBannerResponse[0]?.banners?.[0],
    // The first medium banner is shown in the carousel further up.
    mediumAd: mediumBannerResponse[0]?.banners?.[1],
    handleBannerAdImpression,
  }
}
