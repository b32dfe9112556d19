import type {BiometricAnswer, BiometricKind} from './biometrics'
import type {Position} from './location'
import type {PermissionName, PermissionStatus} from './permissions'

/** What a test says in the place of the device that a browser is not. All of it may be absent. */
export type BrowserDevice = {
  permissions?: Partial<Record<PermissionName, PermissionStatus>>
  /** What the next request answers; the permission keeps that answer. */
  permissionAnswers?: Partial<Record<PermissionName, PermissionStatus>>
  position?: Position
  biometrics?: {kinds: BiometricKind[]; isEnrolled?: boolean; answer?: BiometricAnswer}
  advertisingId?: string
  vendorId?: string
  appSetId?: string
  country?: string
  launchUrl?: string
  /** Takes the addresses that would leave the app. */
  openUrl?: (url: string) => void
}

declare global {
  interface Window {
    device?: BrowserDevice
  }
}

/** `window.device`, the page's "device:…" events and "?brand=" count everywhere but in a release. */
export const hasTestSwitches = process.env.EXPO_PUBLIC_RELEASE !== '1'

export const getBrowserDevice = (): BrowserDevice => (hasTestSwitches && window.device) || {}
