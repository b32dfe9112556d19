import type {CouponRecord} from './coupon'

export type AdProductRecord = {
  id: string | number
  productId?: string
  name?: string
  description?: string
  brand?: string
  categories?: string[]
  badges?: string[]
  largeImageUrl?: string
  imageUrl?: string
  coupons?: CouponRecord[]
  prePriceText?: string
  priceText?: string
  postPriceText?: string
  appCTAUrl?: string
  // The tappable area, in the page's own coordinates
  left?: number
  top?: number
  width?: number
  height?: number
}

export type AdPageRecord = {
  pageNo?: number
  image2000hUrl?: string
  // Origin and size, in the page's own coordinates
  left?: number
  top?: number
  width?: number
  height?: number
  products?: AdProductRecord[]
  /** Added by the app when it joins the pages of all categories. */
  categoryName?: string
}

export type PublicationRecord = {
  id: string | number
  name?: string
  /** Date and time without a zone. */
  validFrom?: string
  validTo?: string
  storefrontImages?: {carouselOrganic?: string}
  pdfUrl?: string
  categories?: {name?: string; pages?: AdPageRecord[]}[]
}

export type PublicationsResponse = {publicationList?: PublicationRecord[]}
