import {getIosIdForVendorAsync} from 'expo-application'
import Constants from 'expo-constants'
import {getLocales} from 'expo-localization'
import {getAdvertisingId} from 'expo-tracking-transparency'
import {type PermissionStatus, permissions} from './permissions'
import {system} from './system'

const noTracking = '00000000-0000-0000-0000-000000000000'

/** Whether ads may follow the shopper; on iOS the first time shows the system's question. */
export const trackingStatus = async (): Promise<PermissionStatus> => {
  const status = await permissions.tracking.check()
  return status === 'denied' ? permissions.tracking.request() : status
}

/** The empty text when tracking is limited. May reject. */
export const advertisingId = async (): Promise<string> => {
  if ((await trackingStatus()) !== 'granted') return ''
  const id = getAdvertisingId() ?? ''
  return id === noTracking ? '' : id
}

/** iOS only. May reject. */
export const vendorId = async (): Promise<string | null> =>
  system === 'ios' ? getIosIdForVendorAsync() : null

/**
 * Android only: the id of this phone for the apps of one maker, or null where Google's services don't give it. It is
 * made anew when the last of these apps is removed: never send the lasting id of the phone in its place. May reject.
 */
export const appSetId = async (): Promise<string | null> => {
  if (system !== 'android') return null
  const {getAppSetId} = await import('react-native-device-info')
  const {id, scope} = await getAppSetId()
  return scope > 0 ? id : null
}

/** The user-agent text of the system's web view. May reject. */
export const webUserAgent = async (): Promise<string> => (await Constants.getWebViewUserAgentAsync()) ?? ''

/** The country of the first preferred language, or the empty text. */
export const country = (): string => getLocales()[0]?.regionCode ?? ''
