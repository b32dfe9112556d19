// Paths on the brand's web site.
// biome-ignore format: reads as a table
export const WEBSITE_URLS = {
  TERMS_AND_CONDITIONS_URL: '/mobile-terms-conditions',
  TAVLO_COUPON_TERMS_URL:   '/tavlo-coupons-terms',
  PRIVACY_POLICY_URL:       '/privacy-policy',
  COUPON_POLICY_URL:        '/coupon-policy',
  GENERAL_FAQ_URL:          '/faq-general',
  HOME_PAGE_URL:            '/',
  CONTACT_US_URL:           '/contact-kovex',
  PRIVACY_WEB_FORM_URL:     '/privacy-requests',
} as const

export type WebPageKey = keyof typeof WEBSITE_URLS
