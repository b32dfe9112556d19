import {View} from 'react-native'
import {KXAppHeader} from '../../components/headers/KXAppHeader'
import {FormPage} from '../../components/organisms/passwordField/FormPage'
import PasswordComponent from '../../components/organisms/passwordField/PasswordComponent'
import {useRoomForKeyboard} from '../../components/organisms/passwordField/useRoomForKeyboard'
import {Text} from '../../components/text/Text'
import {getLocalizedString} from '../../localization/localization'
import {FormButton} from './FormButton'
import {formStyles} from './formStyles'
import type {useChangePassword} from './useChangePassword'

export const ChangePasswordTestID = {
  PasswordTitle: 'ChangePassword:Title',
  Instruction: 'ChangePassword:Instruction',
  ChangePasswordButton: 'ChangePassword:PasswordButton',
}

export function ChangePasswordComponent(form: ReturnType<typeof useChangePassword>) {
  const keyboard = useRoomForKeyboard()
  return (
    <FormPage
      header={<KXAppHeader showRightIcon onRightIconPress={form.onClose} showDivider />}
      isBusy={form.isBusy}
      keyboard={keyboard}
    >
      <Text accessibilityRole="header" style={formStyles.title} testID={ChangePasswordTestID.PasswordTitle}>
        {getLocalizedString('changePassword.changePasswordHeading')}
      </Text>
      <Text style={formStyles.text} testID={ChangePasswordTestID.Instruction}>
        {getLocalizedString('changePassword.passwordDescription')}
      </Text>
      <View onLayout={keyboard.onPartLayout} style={formStyles.fields}>
        <PasswordComponent
          setUserPassword={form.setNewPassword}
          showPasswordError={form.showPasswordError}
          setShowPasswordError={form.setShowPasswordError}
          setIsFocused={keyboard.setIsFocused}
          onSubmitEditing={form.onChangePassword}
        />
        <FormButton
          title={getLocalizedString('changePassword.changePasswordButton')}
          disable={form.isBusy}
          onPress={form.onChangePassword}
          testID={ChangePasswordTestID.ChangePasswordButton}
        />
      </View>
    </FormPage>
  )
}
