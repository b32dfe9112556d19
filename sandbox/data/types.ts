import type {OrderStatus} from '@/types/order'

// The records of the initial data. The services create their responses from them, and add everything that depends
// on the time, the store or the shopper (open or closed, stock, clipped, coupons of a product, distances).
//
// Pictures: `picture('products/KX10001.svg')` in picture.ts returns the full URL of a drawing in
// sandbox/pictures. Content documents contain relative URLs instead, see documents.ts.

export type StockStatus = 'IN_STOCK' | 'LIMITED_STOCK' | 'OUT_OF_STOCK'

export type ProductData = {
  /** "KX" and the SKU, e.g. "KX10001". */
  id: string
  name: string
  description: string
  longDescription?: string
  brand: string
  /** 12 or 13 digits, unique. */
  upc: string
  /** Ids of the deepest categories. The product also belongs to the categories above them. */
  categories: string[]
  /** In dollars. By default `displayPrice` and `strikePrice` are derived from the other two. */
  price?: {
    listPrice: number
    salePrice?: number
    displayPrice?: number
    strikePrice?: number
    /** A key of NET_DOWN_PRICING_SUBTEXT in the remote configuration. */
    subtext?: string
  }
  stockStatus: 'IN_STOCK' | 'INSTOCK' | 'OUT_OF_STOCK' | 'OUTOFSTOCK' | 'IN_STORE_ONLY'
  /** Any of "Clearance", "Sale", "NEW", "BESTSELLER", "TRENDING". "TAVLO COUPON" is added by the server. */
  badges?: string[]
  /** Calculated from the product's reviews by default. */
  rating?: {averageRating: number; numberOfReviews: number}
  /** The first one is the main picture. */
  images: {url: string; titleText: string}[]
  /** `order` is 0 for a value without a label and 48 for the case quantity. `value` may contain HTML entities. */
  specifications?: {label: string; value: string; order: number}[]
  snapEligible?: boolean
  /** Whether it can be ordered for pickup. Default: true. */
  pickup?: boolean
  /** Stock by `storeId`. For other stores the server generates a stock level that never changes. */
  stock?: Record<string, StockStatus>
  /** Higher comes first in "Relevance" and in recommendations. Default: 0. */
  popularity?: number
  /** For the sort order "New Products". Default: 365. */
  daysOld?: number
}

export type CategoryData = {
  /** The root is "shop-by-department". */
  id: string
  name: string
  /** Letters, digits, "-" and "." only: product lists join several with "+". */
  dimensionId: string
  /** "" for none. */
  image: string
  /** Shown among the coupon categories. Coupons name this category's `id` in `categories`. */
  isCouponMapped?: boolean
  childCategories?: CategoryData[]
}

export type CouponData = {
  /** Digits. */
  id: string
  /** The headline, e.g. "Save $1.00". */
  offer: string
  /** Dollars. */
  offerValue: number
  offerType: string
  /** "IBOTTA" marks a partner's offer, the only kind that can be unclipped. */
  offerGroup?: string
  /** False for a coupon without `selectionToken`, which cannot be clipped. */
  canBeClipped?: boolean
  brand: string
  productName: string
  description: string
  couponDesc: string
  imageUrl: string
  /** ISO date-times, relative to the `now` of `coupons(now)`. */
  startDate: string
  expirationDate: string
  /** Category ids, and "featured" for a sponsored coupon, "STOREWIDE" for the welcome coupon. */
  categories: string[]
  /** For associates only. */
  associateOnly?: boolean
  terms: string
  /** The product codes that it applies to. */
  upcs: string[]
  /** Higher comes first in "Popular Offers". */
  popularity?: number
  /** Requests for its details get the status 410. */
  withdrawn?: boolean
}

export type StoreData = {
  /** Differs from `storeNumber`; the default store is "21749" with the number "1749". */
  storeId: string
  storeNumber: string
  name: string
  /** `phone` "--" means none. */
  address: {
    address1: string
    city: string
    state: string
    postalCode: string
    country: string
    phone: string
  }
  /** Left out for a store without coordinates. */
  position?: {latitude: number; longitude: number}
  /** E.g. "America/New_York". */
  timeZone: string
  /** Times such as "8:00 am", for all seven days from MONDAY. */
  storeOperationWeekly: {day: string; open: string; close: string}[]
  /** Default: "open". */
  status?: 'open' | 'closed' | 'comingSoon' | 'temporarilyClosed'
  /** Any of: wic waterMachine tobacco ebt adultBeverages billPay propane atm redBox ice
   * refrigeratedFrozen helium frozenMeat freshProduce bopis sdd freezers moreChoices makerloft munchpoint
   * amazonLockers icon. "bopis" is pickup of online orders. */
  amenities: string[]
}

export type PublicationData = {
  id: string
  /** One current ad must have the name in the remote configuration's ADD_NAME ("Weekly Ad"). */
  name: string
  /** Date-time without zone. */
  validFrom: string
  validTo: string
  carouselPicture: string
  pdfUrl: string
  /** Store numbers. Stores that aren't listed in any publication get those without this field. */
  storeNumbers?: string[]
  /** One category must be named "Featured", because Home's weekly ad carousel shows it. */
  categories: {name: string; pages: AdPageData[]}[]
}

export type AdPageData = {
  pageNo: number
  image2000hUrl: string
  /** In page coordinates, as are the positions of the products. */
  width: number
  height: number
  left: number
  top: number
  products: AdProductData[]
}

/** With a `productId`, missing texts, pictures and coupons are taken from the product. */
export type AdProductData = {
  id: string
  productId?: string
  name?: string
  description?: string
  brand?: string
  categories?: string[]
  badges?: string[]
  imageUrl?: string
  largeImageUrl?: string
  couponIds?: string[]
  /** The deal, without "$", e.g. "2 for", "5.00", "each". Product tiles show it too. */
  prePriceText: string
  priceText: string
  postPriceText: string
  /** Only for an ad without a product. */
  appCTAUrl?: string
  left: number
  top: number
  width: number
  height: number
}

export type ReviewData = {
  id: string
  productId: string
  rating: number
  title: string
  userNickname: string
  /** ISO date-time, relative to the `now` of `reviews(now)`. */
  submissionTime: string
  reviewText: string
  recommended: boolean
  /** 1 to 5. */
  quality?: number
  value?: number
  photos?: string[]
  /** "kovex" for reviews that can be voted on, another text for a review from another site. */
  sourceClient: string
  helpful: number
  notHelpful: number
  syndicationSource?: {logoImageUrl: string; sourceName: string}
  clientResponses?: {
    sourceClientName: string
    responseDate: string
    department: string
    responseText: string
  }[]
}

export type AccountData = {
  email: string
  password: string
  /** "" for a shopper without a coupon account. */
  cid: string
  ciamId: string
  firstName: string
  lastName: string
  /** 10 digits, "" for none. */
  phoneNumber: string
  /** MM/DD/YYYY */
  dob: string
  zipcode: string
  city: string
  state: string
  /** Associate number; "" for none. */
  iamAssociateCode: string
  emailOptin: boolean
  smsOptin: boolean
  smsOptinApp: boolean
  smsOptInOrder: boolean
  /** `storeId` of the preferred store; "" for none. */
  storeId: string
  /** The shopper token is "errorToken", as if the server couldn't issue one. */
  withoutShopperToken?: boolean
  /** The first login returns an expired e-commerce token. */
  withExpiredEcommToken?: boolean
  /** The `store` in the user record has only one field. */
  withBareStore?: boolean
  /** Cents. */
  savings: {monthlySavings: number; savingsThisYear: number; lifetimeSavings: number}
  /** Coupon ids. */
  clipped: string[]
  redeemed: {couponId: string; redeemedDate: string}[]
  /** The first list is the default one. Dates are ISO date-times. */
  favoriteLists: {name: string; items: {productId: string; addedOn: string}[]}[]
  cart: {productId: string; quantity: number}[]
}

export type OrderData = {
  orderId: string
  /** The shopper who placed it. */
  ciamId: string
  /** Shown unchanged, e.g. "June 3, 2026". */
  orderDate: string
  orderStatus: OrderStatus
  /** Shown unchanged, e.g. "Ready by 3 pm today". */
  estimatedStatus: string
  receiptNumber: string
  orderTrackingNumber: string
  storeId: string
  /** Id of the delivery address. Undefined for pickup at the store. */
  sentTo?: string
  items: OrderItemData[]
  payment: {type: 'Credit Card' | 'PAYPAL'; cardType?: string; lastFourDigits?: string; cardExpiry?: string}
  /** Dollars off. */
  discount?: number
}

export type OrderItemData = {
  productId: string
  quantity: number
  cancelQuantity?: number
  returnQuantity?: number
  shipQuantity?: number
  /** By default the order's status. */
  itemStatus?: OrderStatus
  /** The order's unless set. */
  estimatedStatus?: string
}

/** One banner of the marketing service. The server picks them by placement and slot. */
export type BannerAdData = {
  /** Contains "shotgun" for ads between the products of a list ("product-page", "medium-banner"). */
  id: string
  name: string
  placements: string[]
  slotIds: string[]
  /** The names of the categories that it is meant for. By default it fits everywhere. */
  onlyIn?: string[]
  /** "Branded Banner Ad", "Tavlo Coupon Banner Ad", "Promo"; any other text for a picture banner. */
  category: string
  inHouseAd: 'yes' | 'no'
  couponIds?: string[]
  appImage?: string
  /** `kxshop://…` or a web address. */
  appCTAUrl?: string
  headingText?: string
  bannerText?: string
  ctaText?: string
  ctaTextAccessibility?: string
  heroImage?: string
  logo?: string
  altText?: string
  /** "brand-page" only: the promoted products. */
  productIds?: string[]
  /** "brand-page" only: the id in the page's link. For unknown ids the first banner is used. */
  brandPageUrl?: string
}

/** A message of the push service's message centre. */
export type MessageData = {
  id: string
  title: string
  text: string
  /** ISO date-time, relative to the `now` of `messages(now)`. */
  sentAt: string
  isRead: boolean
  /** The HTML body of the message's page. */
  html: string
}

export type AddressData = {
  id: string
  addressLine1: string
  addressLine2?: string
  city: string
  state: string
  /** ZIP or ZIP+4. */
  zipCode: string
}
