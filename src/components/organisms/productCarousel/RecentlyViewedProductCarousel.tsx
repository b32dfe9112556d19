/*
 * Shows a signed-in shopper's recently viewed products as a carousel, or nothing when too few
 * remain.
 */
import {LoadingPlace} from '@/components/loader/LoadingPlace'
import {useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {KXProductCarouselType} from './carouselTypes'
import {KXProductCarousel} from './KXProductCarousel'
import {FEWEST_RECENTLY_VIEWED, useRecentlyViewedProductsCarousel} from './useRecentlyViewedProductsCarousel'

export function RecentlyViewedProductCarousel() {
  // The minimum is tested again here because the hook checks the stored ids, before the answer is
  // filtered: 4 ids of which 2 are dropped leave 2 products, below the 3 needed.
  const {productList, loading} = useRecentlyViewedProductsCarousel()
  const isSignedIn = useUserLoginStatus()
  const title = getLocalizedString('Home.RecentlyViewedItems')
  return (
    <LoadingPlace isLoading={loading}>
      {isSignedIn && productList.length >= FEWEST_RECENTLY_VIEWED && (
        <KXProductCarousel
          title={title}
          data={productList}
          analyticsData={{carouselType: KXProductCarouselType.RECENTLY_VIEWED_PRODUCT, carouselName: title}}
        />
      )}
    </LoadingPlace>
  )
}
