/*
 * Lays out the form for choosing a new password. State and actions come from `useChangePassword`
 * through the props, while the keyboard handling is local to this component. The password field
 * reports its text and error state back to the hook, and both the button and the keyboard's submit
 * key run `onChangePassword`.
 */
import {View} from 'react-native'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {FormPage} from '@/components/organisms/form/FormPage'
import {MainButton} from '@/components/organisms/form/MainButton'
import {useRoomForKeyboard} from '@/components/organisms/form/useRoomForKeyboard'
import PasswordComponent from '@/components/organisms/passwordField/PasswordComponent'
import {Text} from '@/components/text/Text'
import {getLocalizedString} from '@/localization/localization'
import {formStyles} from './formStyles'
import type {useChangePassword} from './useChangePassword'

export const ChangePasswordTestID = {
  PasswordTitle: 'ChangePassword:Title',
  Instruction: 'ChangePassword:Instruction',
  ChangePasswordButton: 'ChangePassword:PasswordButton',
}

/**
 * The props are typed as the hook's own result, so a field renamed there fails to compile here
 * until it is updated.
 */
export function ChangePasswordComponent(form: ReturnType<typeof useChangePassword>) {
  // One object links three places: `FormPage` receives it, the fields' container reports its
  // layout to it, and the password field reports its focus. Leave one out and it lacks that
  // information.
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
        <MainButton
          title={getLocalizedString('changePassword.changePasswordButton')}
          disable={form.isBusy}
          onPress={form.onChangePassword}
          testID={ChangePasswordTestID.ChangePasswordButton}
        />
      </View>
    </FormPage>
  )
}
