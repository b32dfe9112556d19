import type {OrderStatus} from '@/types/order'

// What the start data holds. The services turn these records into their answers: they add what depends on
// the clock, the store and the shopper (open or closed, stock, clipped, coupons of a product, distances).
//
// Pictures: `picture('products/KX10001.svg')` of picture.ts gives the full address of a drawing of
// sandbox/pictures. Content documents hold paths instead, see documents.ts.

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
  /** Ids of the deepest categories; the categories above them count by themselves. */
  categories: string[]
  /** Dollars. `displayPrice` and `strikePrice` follow from the other two where they are left out. */
  price?: {
    listPrice: number
    salePrice?: number
    displayPrice?: number
    strikePrice?: number
    /** A key of NET_DOWN_PRICING_SUBTEXT in the remote configuration. */
    subtext?: string
  }
  stockStatus: 'IN_STOCK' | 'INSTOCK' | 'OUT_OF_STOCK' | 'OUTOFSTOCK' | 'IN_STORE_ONLY'
  /** Out of "Clearance", "Sale", "NEW", "BESTSELLER", "TRENDING". "TAVLO COUPON" is added by the server. */
  badges?: string[]
  /** Taken from the product's reviews where it is left out. */
  rating?: {averageRating: number; numberOfReviews: number}
  /** The first one is the main picture. */
  images: {url: string; titleText: string}[]
  /** `order` 0: a value without a label; 48: the case quantity. `value` may hold HTML entities. */
  specifications?: {label: string; value: string; order: number}[]
  snapEligible?: boolean
  /** Can be ordered for pickup; true unless it says false. */
  pickup?: boolean
  /** Stock by `storeId`; the server makes up a lasting one for all other stores. */
  stock?: Record<string, StockStatus>
  /** Higher comes first in "Relevance" and in recommendations; 0 unless set. */
  popularity?: number
  /** For "New Products"; 365 unless set. */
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
  /** Date-time texts; `coupons(now)` counts them from the clock. */
  startDate: string
  expirationDate: string
  /** Category ids, and "featured" for a sponsored coupon, "STOREWIDE" for the welcome coupon. */
  categories: string[]
  /** For associates only. */
  associateOnly?: boolean
  terms: string
  /** Products that it is good for. */
  upcs: string[]
  /** Higher comes first in "Popular Offers". */
  popularity?: number
  /** Gone: its detail answers 410. */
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
  /** Clock times like "8:00 am"; all seven days from MONDAY. */
  storeOperationWeekly: {day: string; open: string; close: string}[]
  /** "open" unless set. */
  status?: 'open' | 'closed' | 'comingSoon' | 'temporarilyClosed'
  /** Names out of: wic waterMachine tobacco ebt adultBeverages billPay propane atm redBox ice
   * refrigeratedFrozen helium frozenMeat freshProduce bopis sdd freezers moreChoices makerloft munchpoint
   * amazonLockers icon. "bopis" is pickup of online orders. */
  amenities: string[]
}

export type PublicationData = {
  id: string
  /** One of the current ones is named like ADD_NAME of the remote configuration ("Weekly Ad"). */
  name: string
  /** Date-time without zone. */
  validFrom: string
  validTo: string
  carouselPicture: string
  pdfUrl: string
  /** Store numbers; every store without an own list of publications gets those that leave this out. */
  storeNumbers?: string[]
  /** One category is named "Featured": the home's weekly-ad carousel reads it. */
  categories: {name: string; pages: AdPageData[]}[]
}

export type AdPageData = {
  pageNo: number
  image2000hUrl: string
  /** Page coordinates; products are placed in them too. */
  width: number
  height: number
  left: number
  top: number
  products: AdProductData[]
}

/** With a `productId` the texts, pictures and coupons left out here are the product's. */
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
  /** Only where no product belongs to it. */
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
  /** Date-time text; `reviews(now)` counts it from the clock. */
  submissionTime: string
  reviewText: string
  recommended: boolean
  /** 1 to 5. */
  quality?: number
  value?: number
  photos?: string[]
  /** "kovex" offers votes; another text for a review first posted elsewhere. */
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
  /** No shopper token could be issued: the record carries "errorToken". */
  withoutShopperToken?: boolean
  /** The token that a login gives has run out already. */
  withExpiredEcommToken?: boolean
  /** The user record's `store` has one field only. */
  withBareStore?: boolean
  /** Cents. */
  savings: {monthlySavings: number; savingsThisYear: number; lifetimeSavings: number}
  /** Coupon ids. */
  clipped: string[]
  redeemed: {couponId: string; redeemedDate: string}[]
  /** The first list is the default one. Dates are date-time texts. */
  favoriteLists: {name: string; items: {productId: string; addedOn: string}[]}[]
  cart: {productId: string; quantity: number}[]
}

export type OrderData = {
  orderId: string
  /** Whose it is. */
  ciamId: string
  /** Shown as it comes, e.g. "June 3, 2026". */
  orderDate: string
  orderStatus: OrderStatus
  /** Shown as it comes, e.g. "Ready by 3 pm today". */
  estimatedStatus: string
  receiptNumber: string
  orderTrackingNumber: string
  storeId: string
  /** Id of the address that it is sent to; left out for pickup at the store. */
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
  /** The order's unless set. */
  itemStatus?: OrderStatus
}

/** One banner of the marketing service. The server picks them by placement and slot. */
export type BannerAdData = {
  /** Ads that product lists mix in ("product-page", "medium-banner") hold "shotgun". */
  id: string
  name: string
  placements: string[]
  slotIds: string[]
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
  /** "brand-page" only: the link id that the page asks for; the first banner serves all others. */
  brandPageUrl?: string
}

/** A message of the push service's message centre. */
export type MessageData = {
  id: string
  title: string
  text: string
  /** Date-time text; `messages(now)` counts it from the clock. */
  sentAt: string
  isRead: boolean
  /** The body of its page, as HTML. */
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
