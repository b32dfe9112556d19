import {getBrowserDevice} from './browserDevice'
import {type PermissionStatus, permissions} from './permissions'

/** Whether tracking for ads is allowed. Shows the system prompt the first time on iOS. */
export const trackingStatus = async (): Promise<PermissionStatus> => {
  const status = await permissions.tracking.check()
  return status === 'denied' ? permissions.tracking.request() : status
}

/** An empty string if tracking isn't allowed. May reject. */
export const advertisingId = async (): Promise<string> =>
  (await trackingStatus()) === 'granted' ? (getBrowserDevice().advertisingId ?? '') : ''

/** iOS only. May reject. */
export const vendorId = async (): Promise<string | null> => getBrowserDevice().vendorId ?? null

/** Android only: an id of this phone for all apps of one developer. May reject. */
export const appSetId = async (): Promise<string | null> => getBrowserDevice().appSetId ?? null

/** The user agent of the system's web view. May reject. */
export const webUserAgent = async (): Promise<string> => window.navigator.userAgent

/** The country of the first preferred language, or an empty string. */
export const country = (): string =>
  getBrowserDevice().country ?? new Intl.Locale(window.navigator.language).region ?? ''
