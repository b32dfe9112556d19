import {PAGE_WIDTH} from '@/components/tokens/scaling'

// Values for analytics, which need these spellings.
export const KXProductCarouselType = {
  DAY_PART: 'Day Part Carousel',
  WEEKLY_AD: 'Weekly Ad Carousel',
  BEST_SELLING_PRODUCT: 'Best Selling Products carousel',
  RECENTLY_VIEWED_PRODUCT: 'Recently Viewed Products Carousal',
  RECOMMENDED_PRODUCT: 'Recommended Product Carousal',
  QUALIFYING_PRODUCT: 'Qualifying Product Carousal',
  FAVORITE_LIST_CAROUSEL: 'Fvaorite List Carousel',
} as const

export type CarouselAnalytics = {
  carouselType: (typeof KXProductCarouselType)[keyof typeof KXProductCarouselType]
  carouselName?: string
}

export type TileAnalytics = CarouselAnalytics & {index?: number; listLength?: number}

/** The width of a card in a paged carousel. */
export const TILE_WIDTH = 0.89 * PAGE_WIDTH
