import {picture} from './picture'
import type {BannerAdData} from './types'

export const bannerAds = (): BannerAdData[] => [
  {
    id: 'ad-1',
    name: 'Snacks for the weekend',
    placements: [
      'run-of-site',
      'category',
      'coupon',
      'product-page',
      'homepage-app',
      'search',
      'store-locator',
    ],
    slotIds: [
      'thin-banner',
      'medium-banner',
      'category-hero-banner',
      'pdp-pencil-banner',
      'midpage-banner',
      'hero-carousel-banner-app',
      'store-locator-banner',
    ],
    category: 'Picture',
    inHouseAd: 'yes',
    appImage: picture('ads/placeholder.svg'),
    appCTAUrl: 'kxshop://coupons',
    altText: 'Snacks for the weekend',
  },
]
