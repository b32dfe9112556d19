import type {BiometricAnswer, BiometricKind} from './biometrics'
import {getBrowserDevice} from './browserDevice'

/** A browser has no biometrics: it uses the values set by a test, or acts like a phone without any. */
export const biometrics = {
  getKinds: async (): Promise<BiometricKind[]> => getBrowserDevice().biometrics?.kinds ?? [],

  hasHardware: async (): Promise<boolean> => Boolean(getBrowserDevice().biometrics),

  isEnrolled: async (): Promise<boolean> => getBrowserDevice().biometrics?.isEnrolled ?? false,

  /** Asks for the fingerprint or face. The phone's passcode isn't accepted. */
  prompt: async (_message: string): Promise<BiometricAnswer> => {
    const set = getBrowserDevice().biometrics
    if (!set) return 'notAvailable'
    return set.isEnrolled ? (set.answer ?? 'success') : 'notEnrolled'
  },
}
