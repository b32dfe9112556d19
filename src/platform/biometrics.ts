/*
 * Reduces the phone's biometric API to a few words of the app's own, so callers don't see the
 * library's types. The two tables translate what the library reports: `getKinds` reads the sensor
 * kinds through one, and `prompt` reads the failures through the other.
 */
import * as LocalAuthentication from 'expo-local-authentication'
import {whilePromptOpen} from './appState'

export type BiometricKind = 'fingerprint' | 'face' | 'iris'
export type BiometricAnswer = 'success' | 'notEnrolled' | 'lockedOut' | 'notAvailable' | 'other'

const kinds: Record<LocalAuthentication.AuthenticationType, BiometricKind> = {
  [LocalAuthentication.AuthenticationType.FINGERPRINT]: 'fingerprint',
  [LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [LocalAuthentication.AuthenticationType.IRIS]: 'iris',
}

/**
 * Partial on purpose: an error without an entry here falls through to 'other' in `prompt`.
 */
const answers: Partial<Record<LocalAuthentication.LocalAuthenticationError, BiometricAnswer>> = {
  not_enrolled: 'notEnrolled',
  lockout: 'lockedOut',
  not_available: 'notAvailable',
}

export const biometrics = {
  getKinds: async (): Promise<BiometricKind[]> =>
    (await LocalAuthentication.supportedAuthenticationTypesAsync()).map(kind => kinds[kind]),

  hasHardware: (): Promise<boolean> => LocalAuthentication.hasHardwareAsync(),

  isEnrolled: (): Promise<boolean> => LocalAuthentication.isEnrolledAsync(),

  /** Asks for the fingerprint or face. The phone's passcode isn't accepted. */
  prompt: async (message: string): Promise<BiometricAnswer> => {
    const result = await whilePromptOpen(
      LocalAuthentication.authenticateAsync({
        promptMessage: message,
        cancelLabel: 'Cancel',
        fallbackLabel: '',
        disableDeviceFallback: true,
      }),
    )
    // `error` exists only on a failed result. For example, `lockout` gives 'lockedOut', while
    // `user_cancel` has no entry and gives 'other'.
    return result.success ? 'success' : (answers[result.error] ?? 'other')
  },
}
