/*
 * Builds a table of configuration values and serves it at a single route. `startValues` derives
 * the defaults from constants, the payment gateway's settings and the current publications and
 * categories. `remoteConfigValues` then lays `state.config` over them and drops what is null. The
 * table is built anew for each request, so a change of the state shows in the next response.
 */
import {SERVER} from '../data/picture'
import {ok, type Route} from '../router'
import type {State} from '../state'
import {gateway} from './paymentGateway'

/**
 * These are labels to display. The product search expects other names in `sortBy`, such as
 * `TITLE_A_TO_Z`, and refuses these texts.
 */
const sortOptions = [
  'Relevance',
  'New Products',
  'Top-Rated',
  'Name: A to Z',
  'Name: Z to A',
  'Unit Price: Low to High',
  'Unit Price: High to Low',
  'Most-Reviewed',
]

/** The texts below prices. A product's `subtext` is one of these keys. */
const priceNotes = {
  PRICE_DROP: 'Price drop',
  LIMITED_TIME: 'Limited time',
  CLEARANCE: 'Final price',
  WITH_COUPON: 'With coupon',
}

/** Documents whose paths are missing from the app's endpoint table. */
const endpoints = {
  GET_HOME_CONTENT_DETAILS_API: '/content-exp-svc/v1/content/ZV%2Fmapp%2Fscreens%2Fhome%2Fhome.json',
  GET_BROWSE_PAGE_CONTENT: '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fbrowse%2Fbrowse.json',
}

/**
 * Each path starts with a slash, which fits `BASE_WEB_URL`, as that one has none at its end.
 */
const webPages = {
  TERMS_AND_CONDITIONS_URL: '/mobile-terms-conditions',
  TAVLO_COUPON_TERMS_URL: '/tavlo-coupons-terms',
  PRIVACY_POLICY_URL: '/privacy-policy',
  COUPON_POLICY_URL: '/coupon-policy',
  GENERAL_FAQ_URL: '/faq-general',
  HOME_PAGE_URL: '/',
  CONTACT_US_URL: '/contact-kovex',
  PRIVACY_WEB_FORM_URL: '/privacy-requests',
  CALIFORNIA_INFORMATION_SHARING_DISCLOSURE_URL: '/california-information-sharing',
  EMAIL_SIGN_UP: '/email-sign-up',
}

/**
 * Every value has to be a string: numbers and switches are written as text, and lists and tables
 * as JSON inside the JSON response. A reader therefore parses `SORT_OPTIONS` a second time to get
 * the list.
 */
const startValues = (state: State): Record<string, string> => {
  // The position in the data decides which publication is the weekly ad. Without publications,
  // `ADD_ID` and `ADD_NAME` become empty strings and the request still succeeds.
  const weeklyAd = state.publications.all()[0]
  // The first category counts as the root here and also in the category filter of the product
  // search, so a change to the order of the categories affects both.
  const root = state.categories.all()[0]
  // With fewer than two categories this is undefined, and `FEATURED_CATEGORY_ID` falls back to an
  // empty string.
  const featured = state.categories.all()[1]
  return {
    BASE_URL: SERVER,
    BASE_WEB_URL: `${SERVER}/web`,
    UNIVERSAL_LINK_URL: `${SERVER}/web`,
    APP_URL: `${SERVER}/web/app/ios`,
    EPSILON_URL: `${SERVER}/__vendor/ad-network`,
    ENDPOINT_URLS: JSON.stringify(endpoints),
    WEBSITE_URLS: JSON.stringify(webPages),
    X_API_KEY: 'kovex-sandbox-key',
    USER_AGENT: 'KX_Mobile_App',
    WEBVIEW_JS: 'document.documentElement.dataset.inApp = "yes"',
    CURRENT_APP_TYPE: 'KX',
    MINIMUM_SUPPORTED_VERSION: '1.0.0',
    IS_MANDATORY_UPGRADE: 'false',
    UPDATE_MESSAGE: '',

    DEFAULT_STORE_ID: '21749',
    DEFAULT_ZIPCODE: '23320',
    DIMENSION: root?.dimensionId ?? '',
    FEATURED_CATEGORY_ID: featured?.id ?? '',
    ADD_ID: weeklyAd?.id ?? '',
    ADD_NAME: weeklyAd?.name ?? '',
    AD_PAGE_SIZE: '10',
    SORT_OPTIONS: JSON.stringify(sortOptions),
    NET_DOWN_PRICING_SUBTEXT: JSON.stringify(priceNotes),
    CLP_BANNER_ADS_COUNT: '25',
    HOME_CAROUSEL_BANNER_ADS_COUNT: '7',
    RECENTLY_VIEWED_PRODUCTS_LIMIT: '10',
    MAX_ORDER_LIST_COUNT: '25',
    OTP_TIMEOUT: '5',
    PAYMENT_INFO_RESET_DURATION: '15',
    STORE_CUTOFF_TIME: '15',
    CANCELLATION_REASON:
      'We could not fill part or all of your order. You are only charged for the items that you receive.',

    IS_BANNER_AD_ENABLED: 'true',
    IS_PRIVACY_OPTIONS_ENABLED: 'true',
    IS_SUBMIT_REVIEW_ENABLED: 'true',
    IS_ECOMMERCE_ENABLED: 'true',
    IS_YEXT_ENABLED: 'true',
    IS_PROMOTION_REDEMPTION_ENABLED: 'false',
    SMS_OPT_IN_ENABLED: 'true',
    IS_EMAIL_EDIT_ENABLED: 'true',
    IS_ASSOCIATE_OFFERS_ENABLED: 'true',
    IS_SHOPPINGLIST_ENABLED: 'true',

    AIRSHIP_APP_KEY: 'sandbox-push-key',
    AIRSHIP_APP_SECRET: 'sandbox-push-secret',

    // Phones pin the public keys of these hosts, which the sandbox doesn't use.
    HOST_NAME: 'api.localhost',
    SSL_PUBLIC_KEY: 'AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA=',
    SSL_PUBLIC_BACKUP_KEY: 'BBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBA=',
    HOST_NAME_CBS: gateway.host,
    SSL_PUBLIC_KEY_CBS: 'AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA=',
    SSL_BACKUP_KEY_CBS: 'BBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBBA=',

    CyberSourceApiURL: gateway.host,
    CyberSourceMerchantID: gateway.merchantId,
    CyberSourceMerchantKeyID: gateway.keyId,
    CyberSourceMerchantSecretKey: gateway.secret,
    PROCESS_PAYMENT_END_POINTS: gateway.paymentsPath,
    PAYMENT_INSTRUMENTS_END_POINTS: gateway.instrumentsPath,
  }
}

/** The current values, without those that were removed. */
export const remoteConfigValues = (state: State): Record<string, string> => {
  // The stored configuration comes second, so it wins over the defaults and can add keys of its
  // own. A null has to override the default first and is filtered out afterwards: with
  // `{OTP_TIMEOUT: '9', ADD_ID: null}`, the result has the timeout '9' and no `ADD_ID` at all.
  const values = {...startValues(state), ...state.config}
  return Object.fromEntries(
    Object.entries(values).filter((entry): entry is [string, string] => entry[1] !== null),
  )
}

export const remoteConfigRoutes: Route[] = [
  ['GET', '/__vendor/remote-config', (_, state) => ok({values: remoteConfigValues(state)})],
]
