import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import {buildSettings} from '@/platform/buildSettings'
import {log} from '@/platform/log'
import {packageName} from '@/platform/system'
import {isAndroid} from './device'
import {ENDPOINT_URLS, type EndpointKey} from './endpoints'
import {WEBSITE_URLS, type WebPageKey} from './webPages'

/** Keys that exist only in the remote configuration. */
export type RemoteEndpointKey = 'GET_HOME_CONTENT_DETAILS_API' | 'GET_BROWSE_PAGE_CONTENT'
export type RemoteWebPageKey = 'CALIFORNIA_INFORMATION_SHARING_DISCLOSURE_URL' | 'EMAIL_SIGN_UP'

export const EPSILON_BASE_URL = buildSettings.adNetwork.EPSILON_BASE_URL

const DEFAULT_CANCELLATION_REASON = [
  'We regret to inform you that part or all of your order has been cancelled. Please see the item(s) listed below for the cancellation reason.',
  'Please note: At the time your order was placed, a pending authorization was placed on your form of payment for the entire order amount. However, you are only charged for the items that you receive. You are not charged for items that have been cancelled from the order.',
  `Questions? Give us a call at ${buildSettings.customerServiceNumber}-- We’re happy to help!”`,
].join('\n\n')

const readSetting = <T>(key: string) => LocalStorage.getItem<WrappedValue<T>>(key)?.value

// Servers

export const getFallbackBaseUrl = (packageId?: string) => {
  switch (packageId?.split('.').pop()) {
    case 'dev':
    case 'qa':
      return buildSettings.developmentBaseUrl
    case 'stage':
      return buildSettings.testBaseUrl
    default:
      return buildSettings.productionBaseUrl
  }
}

export const getBaseUrl = () => {
  const baseUrl = readSetting<string>(StorageKeys.BASE_URL_KEY) || buildSettings.BASE_URL
  return isAndroid() ? baseUrl || getFallbackBaseUrl(packageName) : baseUrl
}

export const getWebBaseUrl = () => readSetting<string>(StorageKeys.BASE_WEB_URL) || buildSettings.webBaseUrl
export const getUniversalLinkUrl = () =>
  readSetting<string>(StorageKeys.UNIVERSAL_LINK_URL) || buildSettings.UNIVERSAL_LINK_URL

/** A stored empty string is valid: it turns the ad network off. */
export const getEpsilonBaseUrl = () => {
  const stored = LocalStorage.getItem<WrappedValue<string>>(StorageKeys.EPSILON_URL)
  return stored ? stored.value : EPSILON_BASE_URL
}

// Paths

type PathTable = Record<string, string | undefined>

/** The JSON text contains a record whose `_value` is the table, again as JSON text. */
const parseRemoteTable = (text: string): PathTable => JSON.parse(JSON.parse(text)._value)

/** A remote table overrides the built-in one key by key. */
export const getEndPointUrl = (key: EndpointKey | RemoteEndpointKey): string | undefined => {
  const remoteText = readSetting<string>(StorageKeys.ENDPOINT_URLS)
  let remotePath: string | undefined
  if (remoteText) {
    try {
      remotePath = parseRemoteTable(remoteText)[key]
    } catch (error) {
      log('Error parsing endPoint:', error)
    }
  }
  return remotePath || (ENDPOINT_URLS as PathTable)[key]
}

/** A remote table replaces the built-in one completely, even for keys that it lacks. */
export const getWebsiteUrl = (key: WebPageKey | RemoteWebPageKey): string | undefined => {
  const remoteText = readSetting<string>(StorageKeys.WEBSITE_URLS)
  if (remoteText) {
    try {
      return parseRemoteTable(remoteText)[key]
    } catch {
      // Without a remote table, its `_value` is an empty string, which can't be parsed. The built-in table is used.
    }
  }
  return (WEBSITE_URLS as PathTable)[key]
}

/** Without a path, this is the URL of the home page. */
export const getWebPageUrl = (key: WebPageKey | RemoteWebPageKey) =>
  `${getWebBaseUrl()}${getWebsiteUrl(key) ?? ''}`

// Request values

export const getUserAgentValue = () => readSetting<string>(StorageKeys.USER_AGENT) || 'KX_Mobile_App'
export const getApiKeyValue = () => readSetting<string>(StorageKeys.API_KEY) || ''
export const getDimension = () => readSetting<string>(StorageKeys.DIMENSION) || buildSettings.DIMENSION
export const getZipCode = () => readSetting<string>(StorageKeys.ZIP_CODE) || '23320'
export const getDefaultStoreID = () => '21749'
export const getDefaultStoreNumber = () => '1749'

/** The customer id, or "guest" if there is none. */
export const getCidValue = (): string => {
  const cid = readProfile()?.cid
  if (cid === null) return ''
  return cid || 'guest'
}

// Switches

const isOn = (key: string) => readSetting<boolean>(key) || false

export const getIsPrivacyOptionsEnabled = () => isOn(StorageKeys.IS_PRIVACY_OPTIONS_ENABLED)
export const getIsSubmitReviewEnabled = () => isOn(StorageKeys.IS_SUBMIT_REVIEW_ENABLED)
export const getIsBannerAdEnabledValue = () => isOn(StorageKeys.IS_BANNER_AD_ENABLED)
export const getSmsOptInEnabledValue = () => readSetting<boolean>(StorageKeys.SMS_OPT_IN_ENABLED) ?? false
export const getIsEmailEditEnabledValue = () =>
  readSetting<boolean>(StorageKeys.IS_EMAIL_EDIT_ENABLED) ?? false
export const getEmailOptInEnabledValue = () => true
export const getIsNumberVerificationRequired = () => true
export const getIsAssociateIDenabled = () => true
export const getIsResetPassEnabled = () => true

// Contents and limits

export const getFeatureCategoryID = () => readSetting<string>(StorageKeys.FEATURED_CATEGORY_ID) || undefined
export const getWeeklyAdId = () => readSetting<string>(StorageKeys.WEEKLY_AD_ID) || undefined
export const getWeeklyAdName = () => readSetting<string>(StorageKeys.WEEKLY_AD_NAME) || undefined
export const getWeeklyAdPageSize = () => readSetting<number>(StorageKeys.WEEKLY_AD_PAGE_SIZE) || undefined
export const getWebviewJS = () => readSetting<string>(StorageKeys.WEBVIEW_JS) || undefined
export const getCLPBannerAdsCount = () => readSetting<number>(StorageKeys.CLP_BANNER_ADS_COUNT) || 25
export const getHomeCarouselBannerAdsCount = () =>
  readSetting<number>(StorageKeys.HOME_CAROUSEL_BANNER_ADS_COUNT) || 7
/** Minutes. */
export const getOTPTimeout = () =>
  readSetting<number>(StorageKeys.OTP_TIMEOUT) || Number(StorageKeys.DEFAULT_OTP_TIMEOUT_VALUE)
/** Minutes. 0 is a valid value. */
export const getPaymentResetDuration = () =>
  readSetting<number>(StorageKeys.PAYMENT_INFO_RESET_DURATION) ?? 15
/** Hour of the day in the store's time zone. */
export const getStoreCutOffTime = () => readSetting<number>(StorageKeys.STORE_CUTOFF_TIME) || 15
/** An empty string is a valid value. */
export const getCancellationReason = () =>
  readSetting<string>(StorageKeys.CANCELLATION_REASON) ?? DEFAULT_CANCELLATION_REASON
