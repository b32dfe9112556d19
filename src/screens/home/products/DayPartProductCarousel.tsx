/*
 * Draws the carousel of a day-part block. The hook chooses the products, title and link for the
 * hour, and this component passes them on behind a loading place. The title doubles as the
 * carousel's name in analytics, so changed content changes the reported name too.
 */
import {LoadingPlace} from '@/components/loader/LoadingPlace'
import {KXProductCarouselType} from '@/components/organisms/productCarousel/carouselTypes'
import {KXProductCarousel} from '@/components/organisms/productCarousel/KXProductCarousel'
import type {HomeContentBlock} from '@/types/content'
import {useDayPartProductCarousel} from './useDayPartProductCarousel'
/** The products that the document lists for the current time of day. */
export function DayPartProductCarousel({data}: {data: HomeContentBlock}) {
  const {productList, title, loading, linkText, onLinkPress} = useDayPartProductCarousel(data)
  return (
    <LoadingPlace isLoading={loading}>
      <KXProductCarousel
        title={title}
        data={productList}
        linkText={linkText}
        onPressLink={onLinkPress}
        analyticsData={{carouselType: KXProductCarouselType.DAY_PART, carouselName: title}}
      />
    </LoadingPlace>
  )
}
