/*
 * Shows the featured weekly ad's products as a carousel, with a link to the ad itself. The data
 * and the navigation come from useWeeklyAdCarousel, and the loading place has a height per brand.
 */
import {LoadingPlace} from '@/components/loader/LoadingPlace'
import {KXProductCarouselType} from '@/components/organisms/productCarousel/carouselTypes'
import {KXProductCarousel} from '@/components/organisms/productCarousel/KXProductCarousel'
import {HD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {useWeeklyAdCarousel} from './useWeeklyAdCarousel'
/**
 * The parent signals a pull to refresh through this flag; its change from false to true starts a
 * new fetch.
 */
export function WeeklyAdCarousel({refreshing = false}) {
  const {carouselName, productList, isLoading, navigateToAds} = useWeeklyAdCarousel(refreshing)
  return (
    <LoadingPlace isLoading={isLoading} height={HD(isAppZV() ? 258 : 300)}>
      <KXProductCarousel
        title={carouselName}
        data={productList}
        linkText={getLocalizedString('WeeklyAd.ViewWeeklyAd')}
        onPressLink={navigateToAds}
        analyticsData={{carouselType: KXProductCarouselType.WEEKLY_AD, carouselName}}
      />
    </LoadingPlace>
  )
}
