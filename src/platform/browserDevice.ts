import type {BiometricAnswer, BiometricKind} from './biometrics'
import type {Position} from './location'
import type {PermissionName, PermissionStatus} from './permissions'

/** Device values that a test can set in `window.device`, because a browser has none. All are optional. */
export type BrowserDevice = {
  permissions?: Partial<Record<PermissionName, PermissionStatus>>
  /** The results of the next permission requests, which then become the status. */
  permissionAnswers?: Partial<Record<PermissionName, PermissionStatus>>
  position?: Position
  biometrics?: {kinds: BiometricKind[]; isEnrolled?: boolean; answer?: BiometricAnswer}
  advertisingId?: string
  vendorId?: string
  appSetId?: string
  country?: string
  launchUrl?: string
  /** Receives the URLs that would open outside the app. */
  openUrl?: (url: string) => void
}

declare global {
  interface Window {
    device?: BrowserDevice
  }
}

/** Enables `window.device`, the window's "device:…" events and the "?brand=" query, except in a release. */
export const hasTestSwitches = process.env.EXPO_PUBLIC_RELEASE !== '1'

export const getBrowserDevice = (): BrowserDevice => (hasTestSwitches && window.device) || {}
