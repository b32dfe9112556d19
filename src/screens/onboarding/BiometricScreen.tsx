/*
 * Runs the biometric step of the onboarding: it finds out what the phone supports, asks for a
 * scan, stores the choice and moves on to the next screen. Turning it on and skipping it share the
 * same way out, which depends on the brand and on where the shopper came from. The one outcome
 * that keeps the step open is a phone without enrolled biometrics, where the system settings are
 * opened instead.
 */
import {useEffect, useState} from 'react'
import {updateVisitedOnboardStack} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {isAppZV} from '@/config/brand'
import {isAndroid} from '@/config/device'
import {useOnePress} from '@/hooks/useOnePress'
import {useScreenView} from '@/hooks/useScreenView'
import {StorageKeys} from '@/localStorage/constants'
import {logFailure} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getSessionPassword} from '@/localStorage/session'
import {openAppSettings} from '@/platform/links'
import type {ScreenProps} from '@/types/routes'
import {buttonName, eventName, screenName} from '@/utils/analyticsNames'
import {Auth, authenticateBiometrics, BiometricType, getSupportedBiometrics} from '@/utils/biometrics'
import {GAManager} from '@/utils/GAManager'
import {isTopOfStack} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {saveUserPasswordInStorage} from '@/utils/userStorage'
import {Biometric} from './Biometric'

const turnOnBiometrics = (type: BiometricType) => {
  GAManager.trackEvent(eventName.ENABLED_BIOMETRIC, {event_parameter3: type})
  LocalStorage.saveItem(StorageKeys.IS_BIOMETRIC_SAVED, {value: true})
  const password = getSessionPassword()
  // The save isn't awaited, so a failure is logged and doesn't hold up the next step. Without a
  // session password there is nothing to save.
  if (password) saveUserPasswordInStorage(password).catch(logFailure('Password for biometrics not saved:'))
}

export function BiometricScreen({navigation, route}: ScreenProps<'Biometric'>) {
  const {isComingFromAccount, isComingFromPDP, isComingFromCart, screenCount = 0} = route.params ?? {}
  // A first guess, so that the step has a picture and texts at once. On other platforms than
  // Android the effect below replaces it with the reported type.
  const [biometricType, setBiometricType] = useState<BiometricType>(
    isAndroid() ? BiometricType.BOTH : BiometricType.FACE_ID,
  )
  const {isBusy, runOnce} = useOnePress()

  useScreenView(screenName.BIOMETRIC)

  useEffect(() => {
    if (isAndroid()) return
    getSupportedBiometrics().then(supported => setBiometricType(supported.biometricType))
  }, [])

  /** Replaces this screen with the next step, so that the shopper can't return to it. */
  const dismissBiometric = () => {
    // A late or repeated press, or a scan that ends after the shopper has moved on, must not
    // replace another screen.
    if (!isTopOfStack(navigation, route)) return
    const next = isAppZV() ? RouteNames.enableMyLocation : RouteNames.welcomeScreen
    navigation.replace(next, getNextParams())
  }

  // The order matters: the account flag wins for both brands, and the cart flag wins over the
  // product page. For a product page journey the count goes up by one, so a missing count starts
  // at 0 and is passed on as 1.
  const getNextParams = () => {
    if (isComingFromAccount) return {isComingFromAccount}
    if (isAppZV()) return undefined
    if (isComingFromCart) return {isComingFromCart}
    return {isComingFromPDP, screenCount: screenCount + 1}
  }

  const handleBiometric = () =>
    runOnce(async () => {
      GAManager.trackButtonClick(buttonName.TURN_ON_BIOMETRICS)
      // Asked again on each press, because the shopper may have enrolled in the settings since the
      // screen opened.
      const {biometricAvailable} = await getSupportedBiometrics()
      const outcome = biometricAvailable ? await authenticateBiometrics() : Auth.NOT_ENROLLED
      if (outcome === Auth.SUCCESS) turnOnBiometrics(biometricType)
      // The else belongs to this check, so a success and a failed scan both move on. An error from
      // opening the settings is dropped, which lets the step still be marked as visited.
      if (outcome === Auth.NOT_ENROLLED) await openAppSettings().catch(() => undefined)
      else dismissBiometric()
      updateVisitedOnboardStack(RouteNames.biometric)
    })

  const handleCancel = () => {
    GAManager.trackButtonClick(buttonName.NOT_NOW)
    dismissBiometric()
    updateVisitedOnboardStack(RouteNames.biometric)
  }

  return (
    <Biometric
      biometricType={biometricType}
      isBusy={isBusy}
      handleBiometric={handleBiometric}
      handleCancel={handleCancel}
    />
  )
}
