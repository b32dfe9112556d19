import type {CouponRecord} from './coupon'

export type BannerAdRecord = {
  id: string
  name?: string
  /** "Branded Banner Ad", "Tavlo Coupon Banner Ad" or "Promo". Any other value means an image banner. */
  category?: string
  coupons?: CouponRecord[]
  inHouseAd?: 'yes' | 'no'
  appImage?: string
  appCTAUrl?: string
  headingText?: string
  bannerText?: string
  ctaText?: string
  ctaTextAccessibility?: string
  heroImage?: string
  logo?: string
  altText?: string
  position?: number
  productAds?: {id: string; productCode?: string}[]
}

export type BannerAdSlot = {slotId: string; banners?: BannerAdRecord[]}
export type BannerAdsResponse = {ads?: BannerAdSlot[]}

export type BannerSlotRequest = {slotId: string; maxNumberOfAds: number}

export type BannerAdRequest = {
  sessionId: string
  placement: string
  bannerSlotIds: BannerSlotRequest[]
  brandPageUrl?: string
  category?: string
  searchTerm?: string
  cid: string
}

export type BannerAdInteraction = {
  eventType: 'impression' | 'click'
  /** Fourteen digits: year, month, day, hour, minute, second. */
  timestamp: string
  adId: string
  sessionId: string
}

export type SponsoredProductRequest = {
  sessionId: string
  placement: string
  searchTerm?: string
  categoryName?: string
  storeId?: string
  cid?: string
}
