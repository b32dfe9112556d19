/*
 * Draws the sign-in form from the values and handlers that useLoginComponent returns. Typed text,
 * errors and the loading flag all live in that hook; this component adds focus, scrolling and room
 * for the keyboard. The email field hands the focus on to the password field, and from there the
 * keyboard's go key or the button starts the sign-in through the same handler.
 */
import {useEffect, useRef} from 'react'
import {StyleSheet, type TextInput, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {KXLinkButton} from '@/components/buttons/KXLinkButton'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import KXInputView from '@/components/inputs/KXInputView'
import {FormPage} from '@/components/organisms/form/FormPage'
import {emailTyping, fieldBorder} from '@/components/organisms/form/formFields'
import {useRoomForKeyboard} from '@/components/organisms/form/useRoomForKeyboard'
import {PasswordInput} from '@/components/organisms/passwordField/PasswordInput'
import {Text} from '@/components/text/Text'
import {KXErrorView} from '@/components/toasts/KXErrorView'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {BiometricSwitch} from './BiometricSwitch'
import type {useLoginComponent} from './useLoginComponent'

/**
 * These ids are exported so that tests find the elements by the same constants.
 */
export const loginTitleTestId = 'KXLogin:LoginTitle'
export const loginDonotHaveTestId = 'KXLogin:DontHaveAccount'
export const loginSignUpLinkTestId = 'KXLogin:SignUpLink'
/** @public */
export const loginTipTestId = 'KXLogin:Tip'
export const loginErrorTestId = 'KXLogin:Error'
export const loginEmailLabelTestId = 'KXLogin:EmailLabel'
export const loginEmailInputTestId = 'KXLogin:EmailInput'
export const loginPasswordLabelTestId = 'KXLogin:PasswordLabel'
export const loginPasswordInputTestId = 'KXLogin:PasswordInput'
export const loginNextButtonTestId = 'KXLogin:NextButton'
export const loginForgotPasswordLinkTestId = 'KXLogin:ForgotPasswordLink'
export const loginPasswordErrorTestId = 'KXLogin:PasswordError'

/**
 * The props are the hook's return type, so a value renamed or removed there fails type checking
 * here.
 */
export function LoginComponent(login: ReturnType<typeof useLoginComponent>) {
  const {apiErrorMessage, emailError, isLoading} = login
  // Lets the next key of the email field focus the password field.
  const passwordInput = useRef<TextInput>(null)
  // One object links three places: FormPage receives it whole, the lower part reports its layout
  // to it, and the password field reports its focus. Leaving one out would cut it off from that
  // information.
  const keyboard = useRoomForKeyboard()
  // Taken out so that the effect below can depend on it without depending on the whole keyboard
  // object.
  const {scrollView} = keyboard

  // The error banner sits near the top while the button that causes it is further down, so a new
  // message scrolls up to it. An empty message does nothing. The same text twice in a row scrolls
  // again only if the message was cleared in between.
  useEffect(() => {
    if (apiErrorMessage) scrollView.current?.scrollTo({y: 0, animated: true})
  }, [apiErrorMessage, scrollView])

  // The order of the email field's props matters: autoComplete and those after it override
  // anything of the same name in emailTyping. Its submitBehavior keeps the field from losing focus
  // on submit, so the keyboard can stay up while the focus moves to the password. The banner shows
  // errors of the whole attempt, whereas a wrong email or password is shown at its own field. The
  // main button is disabled while loading and reads "login" in brand ZV, otherwise "next".
  return (
    <FormPage
      header={<KXAppHeader showBackIcon onBackPress={login.onBackPress} showDivider />}
      isBusy={isLoading}
      keyboard={keyboard}
    >
      <Text accessibilityRole="header" style={styles.title} testID={loginTitleTestId}>
        {getLocalizedString('loginScreen.signInToYourKovex')}
      </Text>
      <View style={styles.signUpRow}>
        <Text style={KXStyle.preset08} testID={loginDonotHaveTestId}>
          {getLocalizedString('dontHaveAccount')}
        </Text>
        <View testID={loginSignUpLinkTestId}>
          <KXLinkButton linkText={getLocalizedString('SignUp')} onPress={login.onSignupClick} />
        </View>
      </View>
      {apiErrorMessage !== '' && (
        <View style={styles.banner}>
          <KXErrorView message={apiErrorMessage} />
        </View>
      )}
      <KXInputView
        title={getLocalizedString('email')}
        titleViewTestID={loginEmailLabelTestId}
        inputTextViewTestID={loginEmailInputTestId}
        accessibilityLabel={getLocalizedString('loginComponent.accessibilityLabel.email')}
        {...emailTyping}
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        value={login.email}
        onChangeText={login.onEmailChange}
        onSubmitEditing={() => passwordInput.current?.focus()}
        showInlineError={Boolean(emailError)}
        errorMessage={emailError || ''}
        errorMessageTestID={loginErrorTestId}
        inputViewStyle={fieldBorder(Boolean(emailError))}
      />
      <View onLayout={keyboard.onPartLayout} style={styles.lowerPart}>
        <PasswordInput
          title={getLocalizedString('password')}
          titleTestID={loginPasswordLabelTestId}
          inputTestID={loginPasswordInputTestId}
          accessibilityLabel={getLocalizedString('loginComponent.accessibilityLabel.password')}
          autoComplete="current-password"
          returnKeyType="go"
          currentRef={passwordInput}
          setIsFocused={keyboard.setIsFocused}
          value={login.password}
          onChangeText={login.onPasswordChange}
          onSubmitEditing={login.onNextClick}
          errorMessage={login.passwordError}
          errorTestID={loginPasswordErrorTestId}
        />
        {login.showBiometricSwitch && (
          <BiometricSwitch
            label={login.biometricLabel}
            isOn={login.faceIdSwitchEnabled}
            onChange={login.onFaceIdSwitchChange}
          />
        )}
        <View style={styles.buttons}>
          <KXButton
            type="emphasisBrand"
            size="medium"
            title={getLocalizedString(isAppZV() ? 'login' : 'next')}
            disable={isLoading}
            onPress={login.onNextClick}
            testID={loginNextButtonTestId}
          />
          <KXButton
            type="emphasisLink"
            size="medium"
            title={getLocalizedString('forgotPassword')}
            onPress={login.onForgotClick}
            style={styles.forgot}
            textStyle={styles.forgotText}
            testID={loginForgotPasswordLinkTestId}
          />
        </View>
      </View>
    </FormPage>
  )
}

/**
 * The lower part's top margin equals its gap, 20, so the space above the password field matches
 * the space between the parts below it. The button group adds 4 to that gap, which puts it 24
 * below its neighbour. The sign-up row wraps, so a long translation moves the link to a second
 * line.
 */
const styles = StyleSheet.create({
  title: {...KXStyle.preset04_bold, marginBottom: HD(8)},
  signUpRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: WD(6), marginBottom: HD(24)},
  banner: {marginBottom: HD(20)},
  lowerPart: {gap: HD(20), marginTop: HD(20)},
  buttons: {gap: HD(8), marginTop: HD(4)},
  forgot: {minHeight: HD(48), alignItems: 'center', justifyContent: 'center'},
  forgotText: {...KXStyle.preset07, textAlign: 'center'},
})
