/*
 * Confirms that a recovery link has been sent. The two ways out, the close icon and the button,
 * arrive as separate callbacks, and the button's title depends on the brand.
 */
import {View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {FormPage} from '@/components/organisms/form/FormPage'
import {MainButton} from '@/components/organisms/form/MainButton'
import {Text} from '@/components/text/Text'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {formStyles} from './formStyles'

export const recoveryLinkTestIds = {
  RecoveryLinkBody: 'RecoveryLink:Body',
  RecoveryLinkButton: 'RecoveryLink:Button',
}

/**
 * Kept as two callbacks so that the parent can tell the controls apart, even if both lead to the
 * same screen.
 */
type RecoveryLinkSentProps = {handleClose: () => void; handleReturnToLogin: () => void}

export function RecoveryLinkSent({handleClose, handleReturnToLogin}: RecoveryLinkSentProps) {
  // Only the key is chosen here; `getLocalizedString` turns it into text below. `isAppZV()` runs
  // on each render, so nothing is fixed at import time.
  const buttonKey = isAppZV() ? 'recoveryLinkSent.buttonTitleZV' : 'recoveryLinkSent.buttonTitle'
  return (
    <FormPage header={<KXAppHeader showRightIcon onRightIconPress={handleClose} showDivider />}>
      <View style={formStyles.finished}>
        <Icons.OrderSuccessIcon width={96} height={96} />
      </View>
      <View testID={recoveryLinkTestIds.RecoveryLinkBody}>
        <Text accessibilityRole="header" style={[formStyles.title, formStyles.centered]}>
          {getLocalizedString('recoveryLinkSent.heading1')}
        </Text>
        <Text style={[formStyles.text, formStyles.centered]}>
          {getLocalizedString('recoveryLinkSent.subheading')}
        </Text>
      </View>
      <View style={formStyles.lowerButton} testID={recoveryLinkTestIds.RecoveryLinkButton}>
        <MainButton title={getLocalizedString(buttonKey)} onPress={handleReturnToLogin} />
      </View>
    </FormPage>
  )
}
