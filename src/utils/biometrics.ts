/*
 * Asks the device which biometric sensors it has, runs the login prompt, and picks the name,
 * heading, image and description for the sensor type found. Device calls go through `ask`, so an
 * error becomes a fallback answer and doesn't reach the screens. The display functions take the
 * `BiometricType` that `getSupportedBiometrics` returns, and some of them also depend on the
 * brand.
 */
import {Icons} from '@/assets/icons/Icons'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {type BiometricKind, biometrics} from '@/platform/biometrics'
import {log} from '@/platform/log'

export const BiometricType = {
  FACE_ID: 'FACE ID',
  TOUCH_ID: 'TOUCH ID',
  BOTH: 'BOTH',
  NONE: 'NONE',
} as const
export type BiometricType = (typeof BiometricType)[keyof typeof BiometricType]

export const Auth = {
  FAIL: 'FAIL',
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
  NOT_ENROLLED: 'NOT_ENROLLED',
} as const
export type Auth = (typeof Auth)[keyof typeof Auth]

const typeOf = (kinds: BiometricKind[]): BiometricType => {
  // The count is tested before the kinds: two give BOTH, while fingerprint, face and iris together
  // go on to TOUCH ID.
  if (kinds.length === 2) return BiometricType.BOTH
  if (kinds.includes('fingerprint')) return BiometricType.TOUCH_ID
  return kinds.includes('face') ? BiometricType.FACE_ID : BiometricType.NONE
}

/** Returns `otherwise` if the device throws an error. */
const ask = async <Answer>(question: () => Promise<Answer>, otherwise: Answer): Promise<Answer> => {
  try {
    // The `await` is needed: without it, a rejected promise would pass the `catch` and reach the
    // caller.
    return await question()
  } catch (error) {
    log('Biometrics not known:', error)
    return otherwise
  }
}

export const getSupportedBiometrics = async () => {
  // The platform functions are handed over without their object, so they must not rely on `this`.
  const biometricType = typeOf(await ask(biometrics.getKinds, []))
  // Asked separately from the kinds, so if one question fails, the other still gets its real
  // answer.
  return {biometricAvailable: await ask(biometrics.hasHardware, false), biometricType}
}

export const isEnrolledForBiometric = () => ask(biometrics.isEnrolled, false)

/** A locked sensor counts as not enrolled, because the system settings help with both. */
export const authenticateBiometrics = async (): Promise<Auth> => {
  // A prompt that throws counts as 'other' and so ends as FAIL, not as NOT_ENROLLED.
  const answer = await ask(
    () => biometrics.prompt(getLocalizedString('loginBiometricsText.androidLabel')),
    'other',
  )
  if (answer === 'success') return Auth.SUCCESS
  return answer === 'other' ? Auth.FAIL : Auth.NOT_ENROLLED
}

export const getBiometricName = (type: BiometricType) =>
  ({
    [BiometricType.FACE_ID]: 'Face ID',
    [BiometricType.TOUCH_ID]: 'Touch ID',
    [BiometricType.BOTH]: isAppZV() ? 'Biometric ID' : 'Biometrics',
    [BiometricType.NONE]: '',
  })[type]

export const getBiometricHeading = (type: BiometricType) => {
  if (type === BiometricType.NONE) return ''
  if (type === BiometricType.BOTH) return getLocalizedString('biometric.biometricHeading')
  // Only FACE_ID and TOUCH_ID get here. The text needs the '%@' mark, and only its first
  // occurrence is replaced.
  return getLocalizedString('biometric.title').replace('%@', getBiometricName(type))
}

export const getBiometricImage = (type: BiometricType) => {
  if (type === BiometricType.FACE_ID) return isAppZV() ? Icons.FaceIdIconZV : Icons.FaceIdIcon
  if (type === BiometricType.TOUCH_ID) return isAppZV() ? Icons.FingerPrintIconZV : Icons.FingerPrintIcon
  // BOTH and NONE share the open lock.
  return isAppZV() ? Icons.OpenLockZV : Icons.OpenLock
}

const descriptionsZV = {
  [BiometricType.FACE_ID]: 'faceId.settingDescription',
  [BiometricType.TOUCH_ID]: 'faceId.touchIdDescription',
  [BiometricType.BOTH]: 'faceId.biometricIdDescription',
  [BiometricType.NONE]: undefined,
} as const

export const getBiometricDescriptionForZV = (type: BiometricType) => getLocalizedString(descriptionsZV[type])
