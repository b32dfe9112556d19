/*
 * Lists the settings of the app itself: a biometric switch and a row for the app permissions.
 * `useAppSettings` supplies the state and the handlers, and this component only decides which rows
 * to show and how to word them.
 */
import {Touchable} from '@/components/buttons/Touchable'
import {SectionContainer} from '@/components/organisms/settingsRows/SectionContainer'
import {isAppZV} from '@/config/brand'
import {useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {getBiometricDescriptionForZV, getBiometricName} from '@/utils/biometrics'
import {useAppSettings} from './useAppSettings'

export function AppSettings() {
  // The biometric switch needs both a signed-in shopper and `biometricAvailable`; the permissions
  // row is there for everyone. The switch shows `isEnabled` from the hook, so it changes only when
  // the hook updates that value.
  const isSignedIn = useUserLoginStatus()
  const {biometricAvailable, biometricType, isEnabled, handleToggle, handleAppPermissionsPress} =
    useAppSettings()
  return (
    <>
      {isSignedIn && biometricAvailable && (
        <SectionContainer
          title={getBiometricName(biometricType)}
          description={
            isAppZV()
              ? getBiometricDescriptionForZV(biometricType)
              : getLocalizedString('faceId.settingDescription')
          }
          value={isEnabled}
          onValueChange={handleToggle}
          testID="Biometric:Section"
        />
      )}
      <Touchable onPress={handleAppPermissionsPress}>
        <SectionContainer
          title={getLocalizedString('appPermissions.heading')}
          description={getLocalizedString('appPermissions.settingDescription')}
          rightIcon
          testID="AppPermission:Section"
        />
      </Touchable>
    </>
  )
}
