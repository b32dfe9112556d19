/*
 * Maps each kind of consent document to its address and title, and opens it in the app's web view
 * screen.
 */
import {getWebPageUrl} from '@/config/configuration'
import {getLocalizedString} from '@/localization/localization'
import type {Navigation} from '@/types/routes'
import RouteNames from '@/utils/routeNames'

/**
 * Each value equals its key, so a value can be passed on directly as a ConsentPage.
 */
export const SignUpHyperTextButtons = {
  privacyPolicy: 'privacyPolicy',
  termsAndCondition: 'termsAndCondition',
  tavloCouponTermsAndCondition: 'tavloCouponTermsAndCondition',
} as const

export type ConsentPage = keyof typeof SignUpHyperTextButtons

/**
 * Each pair holds the configuration key of the address and the localization key of the title. Both
 * are looked up only when the page is opened.
 */
const pages = {
  privacyPolicy: ['PRIVACY_POLICY_URL', 'legalSettings.subheading1'],
  termsAndCondition: ['TERMS_AND_CONDITIONS_URL', 'legalSettings.subheading2'],
  tavloCouponTermsAndCondition: ['TAVLO_COUPON_TERMS_URL', 'legalSettings.subheading3'],
} as const

/** Opens one of the documents linked in a consent text. */
export const openConsentPage = (navigation: Pick<Navigation, 'navigate'>, page: ConsentPage) => {
  const [key, title] = pages[page]
  navigation.navigate(RouteNames.webview, {url: getWebPageUrl(key), title: getLocalizedString(title)})
}
