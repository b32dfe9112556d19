import type {BiometricAnswer, BiometricKind} from './biometrics'
import {getBrowserDevice} from './browserDevice'

/** A browser has none of its own: it answers what a test has set, else like a phone without biometrics. */
export const biometrics = {
  getKinds: async (): Promise<BiometricKind[]> => getBrowserDevice().biometrics?.kinds ?? [],

  hasHardware: async (): Promise<boolean> => Boolean(getBrowserDevice().biometrics),

  isEnrolled: async (): Promise<boolean> => getBrowserDevice().biometrics?.isEnrolled ?? false,

  /** Asks for the finger or the face; the phone's passcode does not count. */
  prompt: async (_message: string): Promise<BiometricAnswer> => {
    const set = getBrowserDevice().biometrics
    if (!set) return 'notAvailable'
    return set.isEnrolled ? (set.answer ?? 'success') : 'notEnrolled'
  },
}
