/*
 * Combines the fixed wording of the prompt with addresses taken from the build settings.
 */
import {buildSettings} from '@/platform/buildSettings'

// Upgrade prompt and the app's store pages
export const UPDATE_NOW = 'Update now'
export const LATER = 'Later'
export const UPDATE = 'Update'
/**
 * Title and message belong together in pairs: the forced pair demands the update, the other one
 * asks.
 */
export const UPDATE_MESSAGE = {
  FORCE_UPGRADE_TITLE: 'App Update Required',
  FORCE_UPGRADE_MESSAGE: 'An update is required to continue using the app. Please update now.',
  UPDATE_TITLE: 'App Update Available',
  UPDATE_MESSAGE: 'An update is available. Would you like to update now?',
} as const
/**
 * This and the next three are read once, when the module loads.
 */
export const IOS_APP_STORE_URL = buildSettings.iosAppStoreUrl
export const ANDROID_APP_STORE_URL = buildSettings.androidAppStoreUrl
export const IOS_APP_URL = buildSettings.iosAppUrl
export const ANDROID_APP_URL = buildSettings.androidAppUrl
