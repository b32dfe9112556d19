/*
 * Supplies the biometric switch and the way to the system settings. The switch state comes from
 * storage, so keepChoice only has to write there and useStored brings the new value back. Turning
 * on needs a successful prompt, turning off needs none.
 */
import {useEffect, useState} from 'react'
import {updateVisitedOnboardStack} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {useStored} from '@/hooks/useStored'
import {StorageKeys} from '@/localStorage/constants'
import {logFailure} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getSessionPassword, isBiometricSaved} from '@/localStorage/session'
import {buttonName} from '@/utils/analyticsNames'
import {Auth, authenticateBiometrics, BiometricType, getSupportedBiometrics} from '@/utils/biometrics'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {saveUserPasswordInStorage} from '@/utils/userStorage'
import {openSystemSettings} from './openSystemSettings'

export const useAppSettings = () => {
  const isEnabled = useStored(isBiometricSaved)
  // Says that no biometrics are available until the device has answered.
  const [supported, setSupported] = useState<Awaited<ReturnType<typeof getSupportedBiometrics>>>({
    biometricAvailable: false,
    biometricType: BiometricType.NONE,
  })
  useEffect(() => {
    getSupportedBiometrics().then(setSupported)
  }, [])

  const keepChoice = (value: boolean) => {
    LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value})
    // Whitespace is removed so that the type can start the event name: 'Face ID' would become
    // 'FaceID'.
    const kind = supported.biometricType.replace(/\s/g, '')
    GAManager.trackButtonClick(kind + (value ? buttonName.ENABLED : buttonName.DISABLED))
  }

  const turnOn = async () => {
    const outcome = await authenticateBiometrics()
    // An outcome other than SUCCESS leaves the stored choice alone, and NOT_ENROLLED also opens
    // the system settings.
    if (outcome === Auth.NOT_ENROLLED) openSystemSettings()
    if (outcome === Auth.SUCCESS) {
      keepChoice(true)
      const password = getSessionPassword()
      // The choice is already kept at this point and does not depend on the password being there
      // or being saved.
      if (password)
        saveUserPasswordInStorage(password).catch(logFailure('Password for biometrics not saved:'))
    }
    // Runs for every outcome, so a prompt that was refused counts as a visit too.
    updateVisitedOnboardStack(RouteNames.biometric)
  }

  return {
    ...supported,
    isEnabled,
    handleToggle: () => (isEnabled ? keepChoice(false) : turnOn()),
    handleAppPermissionsPress: () => {
      openSystemSettings()
      GAManager.trackButtonClick(buttonName.HANDLE_APP_PERMISSIONS)
    },
  }
}
