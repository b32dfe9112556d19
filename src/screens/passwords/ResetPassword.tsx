/*
 * Lays out the form that asks for the email of an account whose password is to be reset. The text,
 * the error flag and the actions come from `useResetPassword` through the props; this component
 * picks the error message and connects the field to the keyboard handling. The send key and the
 * main button run the same `handleResetPassword`, and a link beside the reminder text leads to the
 * login instead.
 */
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import KXInputView from '@/components/inputs/KXInputView'
import {FormPage} from '@/components/organisms/form/FormPage'
import {emailTyping, fieldBorder} from '@/components/organisms/form/formFields'
import {MainButton} from '@/components/organisms/form/MainButton'
import {useRoomForKeyboard} from '@/components/organisms/form/useRoomForKeyboard'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {formStyles} from './formStyles'
import type {useResetPassword} from './useResetPassword'

export const ResetPasswordEmailLabelTestID = 'ResetPassword:Email'
export const ResetPasswordInputFieldTestID = 'ResetPassword:InputField'
export const ResetPasswordInlineErrorTestID = 'ResetPassword:InlineError'

/**
 * Takes the hook's whole result as props, so the hook's return type is the contract between them.
 */
export function ResetPassword(form: ReturnType<typeof useResetPassword>) {
  const {email, isBusy, showInlineError} = form
  // Shared by the page, the fields' container, which reports its layout, and the email field,
  // which reports its focus.
  const keyboard = useRoomForKeyboard()
  // The message is worked out on each render, but `showInlineError` decides whether the field is
  // in error. An untouched '' selects the required message, while 'abc' selects the invalid one.
  // The comparison is strict, so a single space also counts as invalid and not as missing.
  const errorKey =
    email === '' ? 'resetPassword.passwordRequiredErrorMessage' : 'resetPassword.invalidPassword'
  // `emailTyping` is spread before the field's own props, so a prop written after it wins if both
  // set the same one. The flag that shows the message also picks the border through `fieldBorder`,
  // which keeps the two in step.
  return (
    <FormPage
      header={<KXAppHeader showBackIcon onBackPress={form.handleBack} showDivider />}
      isBusy={isBusy}
      keyboard={keyboard}
    >
      <Text accessibilityRole="header" style={formStyles.title} testID="ResetPassword:Title">
        {getLocalizedString('resetPassword.title')}
      </Text>
      <Text style={formStyles.text} testID="ResetPassword:Body">
        {getLocalizedString('resetPassword.subTitle')}
      </Text>
      <View onLayout={keyboard.onPartLayout} style={formStyles.fields}>
        <KXInputView
          title={getLocalizedString('resetPassword.emailLabel')}
          titleViewTestID={ResetPasswordEmailLabelTestID}
          inputTextViewTestID={ResetPasswordInputFieldTestID}
          accessibilityLabel={getLocalizedString('resetPassword.accessibilityLabel.email')}
          {...emailTyping}
          autoComplete="email"
          returnKeyType="send"
          setIsFocused={keyboard.setIsFocused}
          value={email}
          onChangeText={form.emailHandler}
          onSubmitEditing={form.handleResetPassword}
          showInlineError={showInlineError}
          errorMessage={getLocalizedString(errorKey)}
          errorMessageTestID={ResetPasswordInlineErrorTestID}
          inputViewStyle={fieldBorder(showInlineError)}
        />
        <View style={styles.loginRow}>
          <Text style={KXStyle.preset08} testID="ResetPassword:RememberPassword">
            {getLocalizedString('resetPassword.rememberYourPassword')}
          </Text>
          <Touchable onPress={form.handleLogIn} style={styles.reach} testID="ResetPassword:LogIn">
            <Text style={styles.link}>{getLocalizedString(isAppZV() ? 'login' : 'signIn')}</Text>
          </Touchable>
        </View>
        <MainButton
          title={getLocalizedString('resetPassword.buttonTitle')}
          disable={isBusy}
          onPress={form.handleResetPassword}
          testID="ResetPassword:HandleResetPassword"
        />
      </View>
    </FormPage>
  )
}

/**
 * `flexWrap` lets the login link drop to the next row when a long translation or large text leaves
 * no room. In `link` the preset is spread first so that the colour and underline after it take
 * effect.
 */
const styles = StyleSheet.create({
  loginRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: WD(6)},
  reach: reachBeyond(0, HD(12)),
  link: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})
