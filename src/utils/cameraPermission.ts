import {isAndroid} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import {permissions} from '@/platform/permissions'
import {showSingleButtonAlert} from './alerts'

const isCameraGranted = async () => (await permissions.camera.check()) === 'granted'

/** Tells the shopper to allow the camera in the system settings, because the app can't ask again. */
export const showCameraPrompt = () =>
  showSingleButtonAlert(
    getLocalizedString('cameraPermissionPrompt.title'),
    getLocalizedString('cameraPermissionPrompt.message'),
    getLocalizedString('cameraPermissionPrompt.ok'),
  )

export const checkAndroidCameraPermissions = isCameraGranted

export const requestAndroidCameraPermissions = async () => {
  const status = await permissions.camera.request()
  if (status === 'granted') return
  if (status !== 'blocked') throw new Error('Error')
  showCameraPrompt()
  throw new Error('Never Ask Again')
}

export const checkIOSCameraPermissions = isCameraGranted

export const requestIOSCameraPermissions = async () => {
  if ((await permissions.camera.request()) === 'granted') return
  showCameraPrompt()
  return Promise.reject()
}

/** Resolves when the camera may be used and rejects when it may not. */
export const requestCameraPermissionsIfNeeded = async () => {
  if (isAndroid()) {
    if (!(await checkAndroidCameraPermissions())) await requestAndroidCameraPermissions()
  } else if (!(await checkIOSCameraPermissions())) {
    await requestIOSCameraPermissions()
  }
}
