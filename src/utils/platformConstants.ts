/*
 * Holds fixed values shared across the app: platform and brand names, payment types, analytics
 * names and query keys. Nothing here changes at run time, and only the PayPal addresses are
 * computed, from the build's web address when the module loads.
 */
import {buildSettings} from '../config/buildSettings'

export const ANDROID = 'android'
export const IOS = 'ios'
export const WINDOW = 'window'
export const NOT_AVAILABLE = 'N/A'

export const APP_TYPE = 'CURRENT_APP_TYPE'
/**
 * The brand codes exist in capitals and in lower case. A strict comparison tells them apart, so
 * the two pairs can't be swapped.
 */
export const TYPE_KX = 'KX'
export const TYPE_ZV = 'ZV'
export const Tenant_KX = 'kx'
export const Tenant_ZV = 'zv'

export const MediaPropertyId = {IOS: '144058', ANDROID: '144059'} as const

export const OrderPaymentType = {CYBER_SOURCE: 'CYBER_SOURCE', PAYPAL: 'PAYPAL', NONE: 'NONE'} as const
/**
 * Shares its name with the object, so one import serves as both value and type.
 */
export type OrderPaymentType = (typeof OrderPaymentType)[keyof typeof OrderPaymentType]

export const PaypalRedirectionURls = {
  SUCCESS_URL: `${buildSettings.webBaseUrl}/mobileapp/success`,
  CANCEL_URL: `${buildSettings.webBaseUrl}/mobileapp/cancel`,
} as const

export const PAYMENT_TYPE_PAYPAL = 'paypal'
export const PAYMENT_TYPE_PAYPAL_SMART = 'paypal-smart'
export const PAYMENT_TYPE_CREDIT_CARD = 'creditcard'
export const PAYPAL_STATUS_VERIFIED = 'VERIFIED'
export const PICKUP_ORDER_BARCODE_WIDTH = 2

export const SNAP_ANALYTICS = 'SNAP'
export const WEEKLY_DEALS_ANALYTICS = 'weeklydeals'

/**
 * Each key equals its name. Two queries with the same key would share a cache entry, so a new key
 * must be unique.
 */
export const QueryKeys = {
  WeeklyAdData: 'WeeklyAdData',
  AnnouncementData: 'AnnouncementData',
  RelatedCouponCarousel: 'RelatedCouponCarousel',
  BestSellingProductCarousal: 'BestSellingProductCarousal',
  WeeklyDetailsAdData: 'WeeklyDetailsAdData',
  PDP: 'PDP',
  CodeScanResult: 'CodeScanResult',
  RelatedCoupons: 'RelatedCoupons',
  ScanHistoryProducts: 'ScanHistoryProducts',
  ScanHistoryCoupons: 'ScanHistoryCoupons',
} as const

export const toastMessageDurationMs = 5000
