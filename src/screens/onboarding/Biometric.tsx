/*
 * Renders the step that offers biometric login, with one button to turn it on and a link to skip
 * it. It keeps no state: the screen above supplies the type, the busy flag and both handlers.
 */
import {MainButton} from '@/components/organisms/form/MainButton'
import {getLocalizedString} from '@/localization/localization'
import {BiometricType, getBiometricHeading, getBiometricImage, getBiometricName} from '@/utils/biometrics'
import {StepLink, StepPage} from './StepPage'

type BiometricProps = {
  biometricType: BiometricType
  /**
   * Reaches both the button and the link, so neither choice is left out while a press is being
   * handled.
   */
  isBusy: boolean
  handleBiometric: () => void
  handleCancel: () => void
}

export function Biometric({biometricType, isBusy, handleBiometric, handleCancel}: BiometricProps) {
  // If the phone doesn't report a type, the general texts are shown, because the others would be empty.
  const type = biometricType === BiometricType.NONE ? BiometricType.BOTH : biometricType
  // Picture, heading and button label all use the replaced type and so agree with each other. In
  // the label, replace fills only the first '%@' with the name.
  const Picture = getBiometricImage(type)
  return (
    <StepPage
      picture={<Picture />}
      title={getBiometricHeading(type)}
      paragraphs={[getLocalizedString('biometric.body')]}
      testIDs={testIDs}
      footer={
        <>
          <MainButton
            title={getLocalizedString('biometric.primaryButtonTitle').replace('%@', getBiometricName(type))}
            disable={isBusy}
            onPress={handleBiometric}
            testID="Biometric:TurnOnButton"
          />
          <StepLink
            title={getLocalizedString('biometric.secondaryButtonTitle')}
            isBusy={isBusy}
            onPress={handleCancel}
            testID="Biometric:NotNowLink"
          />
        </>
      }
    />
  )
}

/**
 * The component reads this only when it renders, after the module has loaded, so it can stand
 * below it.
 */
const testIDs = {
  page: 'Biometric:MainContainer',
  content: 'Biometric:SubContainer',
  title: 'Biometric:Heading',
  paragraphs: ['Biometric:SettingsInfo'],
  footer: 'Biometric:Footer',
}
