/*
 * Sets the sensors and the prompt's answer on the mocked device and checks the type, availability
 * and login outcome derived from them.
 */
import {device, resetDevice} from '@/platform/__mocks__/device'
import type {BiometricAnswer, BiometricKind} from '@/platform/biometrics'
import {authenticateBiometrics, getSupportedBiometrics} from './biometrics'

beforeEach(resetDevice)

it.each<[BiometricKind[], string]>([
  [[], 'NONE'],
  [['iris'], 'NONE'],
  [['face'], 'FACE ID'],
  [['fingerprint'], 'TOUCH ID'],
  [['fingerprint', 'face'], 'BOTH'],
  [['fingerprint', 'face', 'iris'], 'TOUCH ID'],
])('names a device with %j', async (kinds, biometricType) => {
  device.biometrics.kinds = kinds
  // Type and availability are separate answers: a device with only an iris scanner has type NONE
  // and still counts as available.
  expect(await getSupportedBiometrics()).toEqual({biometricType, biometricAvailable: kinds.length > 0})
})

it.each<[BiometricAnswer, string]>([
  ['success', 'SUCCESS'],
  ['lockedOut', 'NOT_ENROLLED'],
  ['notAvailable', 'NOT_ENROLLED'],
  ['other', 'FAIL'],
])('reduces the answer %s', async (answer, outcome) => {
  device.biometrics = {kinds: ['face'], isEnrolled: true, answer}
  expect(await authenticateBiometrics()).toBe(outcome)
})
