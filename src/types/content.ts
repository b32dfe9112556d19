// Documents of the content service. A response contains the document as JSON text; these are the parsed types.

/** "webview", "browser" or "deeplink", in upper or lower case. For any other type, the URL decides. */
export type CallToAction = {ctaType?: string; ctaURL?: string}

export type ContentDocument<Content> = {content?: Content}

export type OnboardingPage = {title?: string; description?: string; imageURL?: string; imageTitle?: string}
export type OnboardingContent = {components?: OnboardingPage[]}

export type WelcomePageContent = OnboardingPage & {buttonTitle?: string}

export type WhatsNewItem = CallToAction & {
  image?: string
  productTitle?: string
  productBody?: string
  couponId?: string | number
  ctaTitle?: string
  badge?: string
  darkText?: boolean
  whiteText?: boolean
  blueText?: boolean
}
/** `duration` in seconds. */
export type WhatsNewContent = {duration?: number; newItems?: WhatsNewItem[]}

export type AnnouncementRecord = CallToAction & {
  id: string | number
  title?: string
  description?: string
  ctaLabel?: string
  image?: string
}
export type AnnouncementsContent = {announcementData?: AnnouncementRecord[]}

export type BoostedCouponsContent = {boostedCouponIds?: number[]}

export type MenuItem = CallToAction & {title?: string; iframeUrl?: string}
export type MenuContent = {menuItems?: MenuItem[]}

export type DeliveryPartnerContent = CallToAction & {
  header?: string
  headerFontSize?: string
  description?: string
  descriptionFontSize?: string
  textColor?: string
  backgroundColor?: string
  logoImage?: string
  mainImage?: string
  borderColor?: string
  borderWidth?: string
  switchSides?: boolean
}

// Items of the blocks that make up the home and the occasion pages

export type ContentBannerItem = CallToAction & {
  appImage?: string
  title?: string
  titleFontSize?: string | number
  subTitle?: string
  subtitleFontSize?: string | number
  description?: string
  descriptionFontSize?: string | number
  showDescription?: boolean
  hideButton?: boolean
  textColor?: string
  ctaLabel?: string
  buttonBackgroundColor?: string
  buttonTextColor?: string
  buttonFontSize?: string | number
  iframeUrl?: string
  analyticsName?: string
  name?: string
  appAltText?: string
}

export type CategoryLinkItem = CallToAction & {
  id?: string | number
  name?: string
  title?: string
  image?: string
  borderThickness?: string
  borderColor?: string
  backgroundColor?: string
  roundedSquare?: boolean
}

export type OccasionDriverItem = CallToAction & {
  id?: string | number
  templateType?: string
  imageUrl?: string
  title?: string
  price?: string
  description?: string
  ctaTitle?: string
  hideArrow?: boolean
  blueText?: boolean
  darkText?: boolean
  whiteText?: boolean
  backgroundColor?: string
}

export type HotButtonItem = CallToAction & {
  title?: string
  imageUrl?: string
  buttonBgColor?: string
  iframeUrl?: string
}

export type QuickTileItem = CallToAction & {title?: string; subtitle?: string; image?: string}

export type DayPartEntry = CallToAction & {
  productList?: string[]
  carouselTitle?: string
  ctaLabel?: string
}

export type OccasionHeaderItem = {
  appImage?: string
  bannerImage?: boolean
  primaryGradient?: string | boolean
  title?: string
  whiteText?: boolean
  darkText?: boolean
  blueText?: boolean
}

export type OccasionTextContents = {title?: string; text?: string; centerText?: boolean}
export type OccasionCoupons = {couponList?: (string | number)[]; carouselTitle?: string; ctaLabel?: string}

/** A block of a page document: `type` selects the renderer, which reads the fields of its own kind. */
export type HomeContentBlock = {type: string} & Record<string, unknown>

export type ProductCarouselBlock = CallToAction & {
  type: string
  /** UPCs, or product ids in a promoted carousel. */
  productList?: string[]
  carousalTitle?: string
  ctaLabel?: string
  promoTitle?: string
  promoCopy?: string
  promoImage?: string
  ctaCopy?: string
  ctaButtonWidth?: string | number
  leftSideWidth?: string | number
  rightSideWidth?: string | number
  fullscreen?: boolean
  primaryCTA?: boolean
  titleFontBold?: boolean
  RTL?: boolean
}
