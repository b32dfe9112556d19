import {getIosIdForVendorAsync} from 'expo-application'
import Constants from 'expo-constants'
import {getLocales} from 'expo-localization'
import {getAdvertisingId} from 'expo-tracking-transparency'
import {type PermissionStatus, permissions} from './permissions'
import {system} from './system'

const noTracking = '00000000-0000-0000-0000-000000000000'

/** Whether tracking for ads is allowed. Shows the system prompt the first time on iOS. */
export const trackingStatus = async (): Promise<PermissionStatus> => {
  const status = await permissions.tracking.check()
  return status === 'denied' ? permissions.tracking.request() : status
}

/** An empty string if tracking isn't allowed. May reject. */
export const advertisingId = async (): Promise<string> => {
  if ((await trackingStatus()) !== 'granted') return ''
  const id = getAdvertisingId() ?? ''
  return id === noTracking ? '' : id
}

/** iOS only. May reject. */
export const vendorId = async (): Promise<string | null> =>
  system === 'ios' ? getIosIdForVendorAsync() : null

/**
 * Android only: an id of this phone for all apps of one developer, or null if Google Play services don't provide it. It
 * is reset when the last of these apps is uninstalled, so never send a permanent device id instead. May reject.
 */
export const appSetId = async (): Promise<string | null> => {
  if (system !== 'android') return null
  const {getAppSetId} = await import('react-native-device-info')
  const {id, scope} = await getAppSetId()
  return scope > 0 ? id : null
}

/** The user agent of the system's web view. May reject. */
export const webUserAgent = async (): Promise<string> => (await Constants.getWebViewUserAgentAsync()) ?? ''

/** The country of the first preferred language, or an empty string. */
export const country = (): string => getLocales()[0]?.regionCode ?? ''
