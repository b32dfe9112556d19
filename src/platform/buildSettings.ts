import {Platform} from 'react-native'
import {pageSettings} from './pageSettings'

// The Android emulator reaches the computer's localhost at 10.0.2.2. A phone on a cable uses its own localhost, which
// `adb reverse` forwards.
const isEmulator = Platform.OS === 'android' && /generic|\/sdk_/.test(Platform.constants.Fingerprint)
const onEmulator = (url: string) =>
  isEmulator ? url.replace(/^http:\/\/localhost\b/, 'http://10.0.2.2') : url

// Don't destructure `process.env`: the bundler only replaces variables whose full name is written out.
const BASE_URL =
  process.env.EXPO_PUBLIC_BASE_URL ??
  pageSettings.origin ??
  onEmulator(process.env.EXPO_PUBLIC_SANDBOX_URL ?? 'http://localhost:4700')
const webBaseUrl = process.env.EXPO_PUBLIC_WEB_BASE_URL ?? `${BASE_URL}/web`
const AppType = pageSettings.brand ?? (process.env.EXPO_PUBLIC_APP_TYPE === 'ZV' ? 'ZV' : 'KX')
const applicationId = AppType === 'ZV' ? 'com.zolvane.app' : 'com.kovex.app'
const appStoreId = AppType === 'ZV' ? '1000000002' : '1000000001'

export const buildSettings = {
  /** The brand of this build. */
  AppType,
  /** The system that a browser imitates. A phone detects its own. */
  system: pageSettings.system ?? (process.env.EXPO_PUBLIC_SYSTEM === 'android' ? 'android' : 'ios'),

  /** Without a URL for the chain's web API, the sandbox server replaces every service. */
  isSandbox: !process.env.EXPO_PUBLIC_BASE_URL,

  // The chain's web API: scheme and host, without a trailing slash
  BASE_URL,
  developmentBaseUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_BASE_URL ?? BASE_URL,
  testBaseUrl: process.env.EXPO_PUBLIC_TEST_BASE_URL ?? BASE_URL,
  productionBaseUrl: process.env.EXPO_PUBLIC_PRODUCTION_BASE_URL ?? BASE_URL,
  USER_AGENT: process.env.EXPO_PUBLIC_USER_AGENT ?? 'KX_Mobile_App',
  DIMENSION: process.env.EXPO_PUBLIC_DIMENSION ?? '',

  /** Remote configuration, analytics, crash log, traces, tag manager and push. */
  vendorServicesUrl: process.env.EXPO_PUBLIC_VENDOR_SERVICES_URL ?? BASE_URL,

  // The brand's web site
  webBaseUrl,
  UNIVERSAL_LINK_URL: process.env.EXPO_PUBLIC_UNIVERSAL_LINK_URL ?? webBaseUrl,
  privacyRequestHost: process.env.EXPO_PUBLIC_PRIVACY_REQUEST_HOST ?? webBaseUrl,
  /** A page that shows a PDF. The PDF's URL is appended to it. */
  EMBED_PDF_ANDROID: process.env.EXPO_PUBLIC_EMBED_PDF_ANDROID ?? `${webBaseUrl}/pdf?url=`,
  customerServiceNumber: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_NUMBER ?? '1-800-555-0142',
  socialPages: {
    facebookUrl: process.env.EXPO_PUBLIC_FACEBOOK_URL ?? `${webBaseUrl}/social/facebook`,
    twitterUrl: process.env.EXPO_PUBLIC_TWITTER_URL ?? `${webBaseUrl}/social/x`,
    instagramUrl: process.env.EXPO_PUBLIC_INSTAGRAM_URL ?? `${webBaseUrl}/social/instagram`,
    tikTokUrl: process.env.EXPO_PUBLIC_TIKTOK_URL ?? `${webBaseUrl}/social/tiktok`,
    pinterestUrl: process.env.EXPO_PUBLIC_PINTEREST_URL ?? `${webBaseUrl}/social/pinterest`,
  },

  // The app's pages in the app stores
  iosAppStoreUrl:
    process.env.EXPO_PUBLIC_IOS_APP_STORE_URL ?? `itms-apps://apps.kovex.example/app/id${appStoreId}`,
  androidAppStoreUrl: process.env.EXPO_PUBLIC_ANDROID_APP_STORE_URL ?? `market://details?id=${applicationId}`,
  iosAppUrl: process.env.EXPO_PUBLIC_IOS_APP_URL ?? `${webBaseUrl}/app/ios`,
  androidAppUrl: process.env.EXPO_PUBLIC_ANDROID_APP_URL ?? `${webBaseUrl}/app/android`,

  adNetwork: {
    EPSILON_BASE_URL: process.env.EXPO_PUBLIC_EPSILON_BASE_URL ?? `${BASE_URL}/__vendor/ad-network`,
    dtm_cid: process.env.EXPO_PUBLIC_AD_NETWORK_CLIENT_ID ?? '10042',
    dtm_cmagic: process.env.EXPO_PUBLIC_AD_NETWORK_CLIENT_CHECK ?? '4b5f01',
    appId: process.env.EXPO_PUBLIC_AD_NETWORK_APP_ID ?? applicationId,
  },
  tagManagerDataSource: {
    ios: process.env.EXPO_PUBLIC_TAG_MANAGER_IOS ?? 'kxios1',
    android: process.env.EXPO_PUBLIC_TAG_MANAGER_ANDROID ?? 'kxand1',
  },
  /** The key itself is in Android's manifest (app.config.ts). */
  hasAndroidMapsKey: Boolean(process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY),

  // Keys that encrypt the data stored on the device. A release sets its own (scripts/releaseSettings.js).
  /** Encrypts the key-value store; at most 16 bytes. */
  kxzvEncryptionKey: process.env.EXPO_PUBLIC_KXZV_ENCRYPTION_KEY ?? 'kxzv-local-store',
  /** Four lower-case letters that go into the key of the credential record. */
  credentialDerivationValue: process.env.EXPO_PUBLIC_CREDENTIAL_DERIVATION_VALUE ?? 'kvzx',
} as const
