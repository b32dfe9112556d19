/*
 * Answers which brand, platform and features the running app has. Brand, platform, screen size and
 * version constants are fixed at load, whereas the feature switches are read from local storage at
 * each call and can change while the app runs.
 */
import {Dimensions} from 'react-native'
import {StorageKeys, type WrappedValue} from '../localStorage/constants'
import {LocalStorage} from '../localStorage/kxStorage'
import {appVersion, buildVersion, system} from '../platform/system'
import {AppType} from './constants'
import {
  ANDROID,
  IOS,
  NOT_AVAILABLE,
  Tenant_KX,
  Tenant_ZV,
  TYPE_KX,
  TYPE_ZV,
  WINDOW,
} from './platformConstants'

export const getAppType = () => AppType
export const isKXApp = () => getAppType() === TYPE_KX
export const isAppZV = () => getAppType() === TYPE_ZV
/**
 * Falls back to the KX tenant for any app type other than ZV.
 */
export const getAppTypeForHeader = () => (isAppZV() ? Tenant_ZV : Tenant_KX)
export const getFeature = () => (isKXApp() ? 'ecomm' : '')

/** True, false or an empty text as stored; nothing before the first download of the configuration. */
const readSwitch = (key: string) => LocalStorage.getItem<WrappedValue<boolean | ''>>(key)?.value

export const isEcommerceEnabled = () => readSwitch(StorageKeys.IS_ECOMMERCE_ENABLED)
export const isYextEnabled = () => readSwitch(StorageKeys.IS_YEXT_ENABLED)
export const isPromotionRedemptionEnabled = () => readSwitch(StorageKeys.IS_PROMOTION_REDEMPTION_ENABLED)
export const isAssociateOffersEnabled = () => readSwitch(StorageKeys.IS_ASSOCIATE_OFFERS_ENABLED)
export const isShoppingListEnabled = () => readSwitch(StorageKeys.IS_SHOPPINGLIST_ENABLED)

export const isAndroid = () => system === ANDROID
export const isIOS = () => system === IOS
/**
 * Any system other than Android is reported as iOS.
 */
export const getPlatform = () => (isAndroid() ? ANDROID : IOS)

export const getDimensions = () => Dimensions.get(WINDOW)
export const isSmallDevice = () => getDimensions().height < 650

/**
 * Measured once at load, so these don't follow a rotation or resize. Call `getDimensions` for the
 * current size.
 */
export const {width: SCREEN_WIDTH, height: SCREEN_HEIGHT} = getDimensions()
/**
 * `||` also replaces an empty version text, which `??` would keep.
 */
export const VersionNumber = {
  appVersion: appVersion || NOT_AVAILABLE,
  buildVersion: buildVersion || NOT_AVAILABLE,
}
