import {useEffect, useState} from 'react'
import {isIOS} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isBiometricSaved} from '@/localStorage/session'
import {eventName} from '@/utils/analyticsNames'
import {BiometricType, getBiometricName, getSupportedBiometrics} from '@/utils/biometrics'
import {GAManager} from '@/utils/GAManager'

export const isReturning = () =>
  LocalStorage.getItem<WrappedValue<boolean>>(StorageKeys.IS_RETURNING_USER)?.value === true

/** Whether biometric sign-in is on, and the switch that turns it off with the next sign-in. */
export const useBiometricSwitch = () => {
  const [faceIdSwitchEnabled, setFaceIdSwitchEnabled] = useState(true)
  const [isReturningUser] = useState(isReturning)
  const [isBiometricAssociated, setIsBiometricAssociated] = useState(isBiometricSaved)
  const [supported, setSupported] = useState<Awaited<ReturnType<typeof getSupportedBiometrics>>>({
    biometricAvailable: false,
    biometricType: BiometricType.NONE,
  })

  useEffect(() => {
    getSupportedBiometrics().then(biometrics => {
      GAManager.trackEvent(eventName.SUPPORTED_BIOMETRIC, {event_parameter3: JSON.stringify(biometrics)})
      setSupported(biometrics)
    })
  }, [])

  const kindOfBiometrics = isIOS()
    ? getBiometricName(supported.biometricType)
    : getLocalizedString('loginBiometricsText.androidLabel')

  return {
    isBiometricAssociated,
    endBiometricSignIn: () => {
      setIsBiometricAssociated(false)
      LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value: false})
    },
    showBiometricSwitch: isReturningUser && supported.biometricAvailable && isBiometricAssociated,
    biometricLabel: `${getLocalizedString('loginBiometricsText.enable')} ${kindOfBiometrics}`,
    faceIdSwitchEnabled,
    onFaceIdSwitchChange: setFaceIdSwitchEnabled,
  }
}
