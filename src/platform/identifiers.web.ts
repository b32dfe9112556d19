import {getBrowserDevice} from './browserDevice'
import {type PermissionStatus, permissions} from './permissions'

/** Whether ads may follow the shopper; on iOS the first time shows the system's question. */
export const trackingStatus = async (): Promise<PermissionStatus> => {
  const status = await permissions.tracking.check()
  return status === 'denied' ? permissions.tracking.request() : status
}

/** The empty text when tracking is limited. May reject. */
export const advertisingId = async (): Promise<string> =>
  (await trackingStatus()) === 'granted' ? (getBrowserDevice().advertisingId ?? '') : ''

/** iOS only. May reject. */
export const vendorId = async (): Promise<string | null> => getBrowserDevice().vendorId ?? null

/** Android only: the id of this phone for the apps of one maker. May reject. */
export const appSetId = async (): Promise<string | null> => getBrowserDevice().appSetId ?? null

/** The user-agent text of the system's web view. May reject. */
export const webUserAgent = async (): Promise<string> => window.navigator.userAgent

/** The country of the first preferred language, or the empty text. */
export const country = (): string =>
  getBrowserDevice().country ?? new Intl.Locale(window.navigator.language).region ?? ''
