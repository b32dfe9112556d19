/*
 * Answers from `device.biometrics`, read anew at each call. An empty `kinds` means no hardware,
 * and `prompt` checks that before the enrolment.
 */
import type {BiometricAnswer} from '../biometrics'
import {device} from './device'

export const biometrics = {
  getKinds: async () => device.biometrics.kinds,
  hasHardware: async () => device.biometrics.kinds.length > 0,
  isEnrolled: async () => device.biometrics.isEnrolled,
  prompt: async (_message: string): Promise<BiometricAnswer> => {
    if (device.biometrics.kinds.length === 0) return 'notAvailable'
    return device.biometrics.isEnrolled ? device.biometrics.answer : 'notEnrolled'
  },
}
