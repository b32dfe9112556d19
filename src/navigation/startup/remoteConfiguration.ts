/*
 * Fetches the remote configuration, offers an app upgrade if the version is too low, and copies
 * the values into `LocalStorage`. The `mirror` table drives the copy: `readValues` runs its
 * readers and collects the results by field, and `saveRemoteConfigDataIntoStorage` writes each
 * under its storage key. All reading ends before the first write, so a reader that throws leaves
 * the stored configuration as it was. The flag written last tells `parse` whether invalid JSON may
 * be dropped or must stop the update.
 */
import {isIOS, VersionNumber} from '@/config/device'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {buildSettings} from '@/platform/buildSettings'
import {remoteConfig} from '@/platform/remoteConfig'
import {showUpgradeAppAlert, type UpgradeTexts} from '@/utils/alerts'
import {ANDROID_APP_URL, IOS_APP_URL, UPDATE_MESSAGE} from '@/utils/constants/upgrade'
import {compareTwoVersions} from '@/utils/formats'
import {initializeAirshipSetUp} from '@/utils/pushNotifications'

/**
 * The underscore is part of the stored format, because some values are saved as this whole object.
 */
type RawValue = {_value: string}

/**
 * Only the presence of the entry counts, not its value.
 */
export const isRemoteConfigDownloaded = () =>
  LocalStorage.getItem(StorageKeys.IS_REMOTE_CONFIG_DOWNLOADED) !== null

/** Invalid JSON counts as empty if there is no stored configuration yet, or the app could never start. */
const parse = <Value>(text: string): Value | undefined => {
  // `JSON.parse` would throw on empty text, so a value that isn't set must leave here.
  if (!text) return undefined
  try {
    return JSON.parse(text)
  } catch (error) {
    // The error passes through the caller and makes `updateRemoteConfiguration` reject before it
    // saves, so the app keeps its earlier values.
    if (isRemoteConfigDownloaded()) throw error
    return undefined
  }
}

/**
 * The functions are taken off their object and called without it, so they must not depend on
 * `this`.
 */
const {getText: text, getBoolean: flag, getNumber: number, getValue: raw} = remoteConfig
/**
 * Turns false into falsy text, so readers of these keys must test for truth and not compare with
 * false.
 */
const flagOrEmpty = (key: string) => flag(key) || ''
/**
 * Stores the object as text, with its own JSON still inside. The text {"A":"/a"} becomes
 * {"_value":"{\"A\":\"/a\"}"}, so a reader has to parse twice to get at A.
 */
const rawText = (key: string) => JSON.stringify(raw(key))

/** The values that the app stores: each field with its storage key and the function that reads it. */
// biome-ignore format: one line per value
const mirror = {
  defaultStoreId:              [StorageKeys.DEFAULT_STORE_ID,                () => text('DEFAULT_STORE_ID')],
  isBannerAdEnabled:           [StorageKeys.IS_BANNER_AD_ENABLED,            () => flag('IS_BANNER_AD_ENABLED')],
  otpTimeout:                  [StorageKeys.OTP_TIMEOUT,                     () => number('OTP_TIMEOUT')],
  isPrivacyOptionEnabled:      [StorageKeys.IS_PRIVACY_OPTIONS_ENABLED,      () => flag('IS_PRIVACY_OPTIONS_ENABLED')],
  isSubmitReviewEnabled:       [StorageKeys.IS_SUBMIT_REVIEW_ENABLED,        () => flag('IS_SUBMIT_REVIEW_ENABLED')],
  dimension:                   [StorageKeys.DIMENSION,                       () => text('DIMENSION')],
  zipCode:                     [StorageKeys.ZIP_CODE,                        () => text('DEFAULT_ZIPCODE')],
  featureCategoryID:           [StorageKeys.FEATURED_CATEGORY_ID,            () => text('FEATURED_CATEGORY_ID')],
  remoteConfigBaseUrl:         [StorageKeys.BASE_URL_KEY,                    () => text('BASE_URL') || buildSettings.BASE_URL],
  webBaseUrl:                  [StorageKeys.BASE_WEB_URL,                    () => text('BASE_WEB_URL') || buildSettings.webBaseUrl],
  endPointURLs:                [StorageKeys.ENDPOINT_URLS,                   () => rawText('ENDPOINT_URLS')],
  webSiteURLs:                 [StorageKeys.WEBSITE_URLS,                    () => rawText('WEBSITE_URLS')],
  userAgent:                   [StorageKeys.USER_AGENT,                      () => text('USER_AGENT') || buildSettings.USER_AGENT],
  webviewJS:                   [StorageKeys.WEBVIEW_JS,                      () => text('WEBVIEW_JS')],
  apiKey:                      [StorageKeys.API_KEY,                         () => text('X_API_KEY')],
  clpBannerAdsCount:           [StorageKeys.CLP_BANNER_ADS_COUNT,            () => number('CLP_BANNER_ADS_COUNT')],
  homeCarouselBannerAdsCount:  [StorageKeys.HOME_CAROUSEL_BANNER_ADS_COUNT,  () => number('HOME_CAROUSEL_BANNER_ADS_COUNT')],
  currentAppType:              [StorageKeys.APP_TYPE,                        () => text('CURRENT_APP_TYPE')],
  isEcommerceEnabled:          [StorageKeys.IS_ECOMMERCE_ENABLED,            () => flagOrEmpty('IS_ECOMMERCE_ENABLED')],
  isYextEnabled:               [StorageKeys.IS_YEXT_ENABLED,                 () => flagOrEmpty('IS_YEXT_ENABLED')],
  isPromotionRedemptionEnabled:[StorageKeys.IS_PROMOTION_REDEMPTION_ENABLED, () => flag('IS_PROMOTION_REDEMPTION_ENABLED')],
  smsOptInEnabled:             [StorageKeys.SMS_OPT_IN_ENABLED,              () => flag('SMS_OPT_IN_ENABLED')],
  universalLinkUrl:            [StorageKeys.UNIVERSAL_LINK_URL,              () => text('UNIVERSAL_LINK_URL')],
  maxOrderListCount:           [StorageKeys.MAX_ORDER_LIST_COUNT,            () => text('MAX_ORDER_LIST_COUNT')],
  isEmailEditEnabled:          [StorageKeys.IS_EMAIL_EDIT_ENABLED,           () => flag('IS_EMAIL_EDIT_ENABLED')],
  paymentInfoResetDuration:    [StorageKeys.PAYMENT_INFO_RESET_DURATION,     () => number('PAYMENT_INFO_RESET_DURATION')],
  storeCutOffTime:             [StorageKeys.STORE_CUTOFF_TIME,               () => number('STORE_CUTOFF_TIME')],
  cancellationReason:          [StorageKeys.CANCELLATION_REASON,             () => text('CANCELLATION_REASON')],
  isAssociateOffersEnabled:    [StorageKeys.IS_ASSOCIATE_OFFERS_ENABLED,     () => flag('IS_ASSOCIATE_OFFERS_ENABLED')],
  recentlyViewedProductsLimit: [StorageKeys.RECENTLY_VIEWED_PRODUCTS_LIMIT,  () => text('RECENTLY_VIEWED_PRODUCTS_LIMIT')],
  weeklyAdId:                  [StorageKeys.WEEKLY_AD_ID,                    () => text('ADD_ID')],
  weeklyAdName:                [StorageKeys.WEEKLY_AD_NAME,                  () => text('ADD_NAME')],
  weeklyAdPageSize:            [StorageKeys.WEEKLY_AD_PAGE_SIZE,             () => number('AD_PAGE_SIZE')],
  epsilonUrl:                  [StorageKeys.EPSILON_URL,                     () => text('EPSILON_URL')],
  netDownPricingSubtext:       [StorageKeys.NET_DOWN_PRICING_SUBTEXT,        () => raw('NET_DOWN_PRICING_SUBTEXT')],
  isShoppingListEnabled:       [StorageKeys.IS_SHOPPINGLIST_ENABLED,         () => flagOrEmpty('IS_SHOPPINGLIST_ENABLED')],
  sortOptions:                 [StorageKeys.SORT_OPTIONS,                    () => parse<string[]>(text('SORT_OPTIONS'))],
} as const

type Field = keyof typeof mirror

/**
 * Each field has the type its reader returns, so a new row in `mirror` extends this type, the
 * reading and the saving together.
 */
export type RemoteConfigValues = {[Name in Field]: ReturnType<(typeof mirror)[Name][1]>}

const fields = Object.keys(mirror) as Field[]

/**
 * The readers run at the time of the call, so it must come after the fetch. If one throws, there
 * is no result at all.
 */
const readValues = () =>
  Object.fromEntries(fields.map(field => [field, mirror[field][1]()])) as RemoteConfigValues

/** Stores the values, which the rest of the app reads from there, and sets the flag that they exist. */
export const saveRemoteConfigDataIntoStorage = (values: RemoteConfigValues) => {
  // Readers must take `.value` from the stored object. A field that is undefined is written too
  // and replaces the earlier value.
  for (const field of fields) LocalStorage.saveItem(mirror[field][0], {value: values[field]})
  // Comes last, so that the flag isn't set if saving a value throws.
  LocalStorage.saveItem(StorageKeys.IS_REMOTE_CONFIG_DOWNLOADED, true)
}

/**
 * The built-in texts stand in for empty text, and for invalid JSON as long as nothing is stored.
 * After that, invalid JSON throws.
 */
export const getForceUpdateMessage = ({_value}: RawValue): UpgradeTexts =>
  parse<UpgradeTexts>(_value) ?? UPDATE_MESSAGE

export const getAppURL = (url: string) => url || (isIOS() ? IOS_APP_URL : ANDROID_APP_URL)

export const showAppUpgradePrompt = (
  appVersion: string,
  minimumVersion: string,
  isMandatory: boolean,
  texts: UpgradeTexts,
  storeUrl: string,
) => {
  // Accepts numbers joined by dots, such as '99' or '4.10.0', and keeps text such as 'latest' away
  // from the comparison.
  const isVersion = /^\d+(\.\d+)*$/.test(minimumVersion)
  // The comparison is true if the app is older than the minimum: 4.2.0 against 4.10.0 opens the
  // alert, 4.10.0 against 4.10 doesn't.
  if (isVersion && compareTwoVersions(appVersion, minimumVersion)) {
    showUpgradeAppAlert(isMandatory, texts, storeUrl)
  }
}

/** Fetches the configuration and stores its values. Rejects if it can't be fetched or is invalid. */
export const updateRemoteConfiguration = async () => {
  // If either fetch rejects, the update ends with no prompt and nothing stored.
  await remoteConfig.fetch(10)
  await remoteConfig.fetchAndActivate()
  // Runs before the values are read for saving, so the shopper can still be asked to upgrade when
  // one of those values is invalid.
  showAppUpgradePrompt(
    VersionNumber.appVersion,
    text('MINIMUM_SUPPORTED_VERSION'),
    flag('IS_MANDATORY_UPGRADE'),
    getForceUpdateMessage(raw('UPDATE_MESSAGE')),
    getAppURL(text('APP_URL')),
  )
  saveRemoteConfigDataIntoStorage(readValues())
  // Not reached if reading or saving throws. Both values go straight to the set-up and have no row
  // in `mirror`, so this module doesn't store them.
  initializeAirshipSetUp(text('AIRSHIP_APP_KEY'), text('AIRSHIP_APP_SECRET'))
}
