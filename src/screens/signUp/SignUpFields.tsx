/*
 * Draws the name, ZIP code, phone number and email inputs from one table, so they share the same
 * wiring. Each row becomes an input that reads its value from `form`, clears its error and stores
 * the text while the shopper types, and moves the focus on when submitted. The email row also
 * reports its focus, which drives the check for an existing account, and shows a banner with a
 * login link when there is one.
 */
import type {ComponentProps} from 'react'
import {StyleSheet, View} from 'react-native'
import KXInputView from '@/components/inputs/KXInputView'
import {emailTyping, fieldBorder} from '@/components/organisms/form/formFields'
import {KXErrorView} from '@/components/toasts/KXErrorView'
import {HD} from '@/components/tokens/scaling'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import {MAX_INPUT_LENGTH, MAX_PHONE_NUMBER_LENGTH, MAX_ZIP_CODE_LENGTH} from '@/utils/constants/inputLengths'
import type {TextField} from './signUpRules'
import type {SignUp} from './useSignUpComponent'

type FieldRow = {
  /**
   * Serves as the key in the form state, as the React key and as the part name in `formFocus`, so
   * the three have to match.
   */
  name: TextField
  title: LocalizationKey
  label: LocalizationKey
  testID: string
  error: LocalizationKey
  /** Shown while the field is empty. Default: `error`. */
  emptyError?: LocalizationKey
  /**
   * The field that gets the focus on submit. The last row leads to `password`, which is rendered
   * outside this list.
   */
  next: TextField | 'password'
  /**
   * Spread before the other props of the input, so a prop that is set there wins over one given
   * here.
   */
  typing: ComponentProps<typeof KXInputView>
}

/**
 * The order is the order on screen, and the `next` values follow it, so a moved row needs both
 * changed. The ZIP code has no `emptyError` because an empty one is accepted.
 */
const rows: FieldRow[] = [
  {
    name: 'firstName',
    title: 'signUP.firstName',
    label: 'signUP.accessibilityLabel.firstName',
    testID: 'KXSignUp:FirstName',
    error: 'signUP.firstNameRequiredErrorMessage',
    next: 'lastName',
    typing: {maxLength: MAX_INPUT_LENGTH, autoComplete: 'given-name', returnKeyType: 'next'},
  },
  {
    name: 'lastName',
    title: 'signUP.lastName',
    label: 'signUP.accessibilityLabel.lastName',
    testID: 'KXSignUp:LastName',
    error: 'signUP.lastNameRequiredErrorMessage',
    next: 'zipCode',
    typing: {maxLength: MAX_INPUT_LENGTH, autoComplete: 'family-name', returnKeyType: 'next'},
  },
  {
    name: 'zipCode',
    title: 'signUP.zipCode',
    label: 'signUP.accessibilityLabel.zipCode',
    testID: 'KXSignUp:ZipCode',
    error: 'signUP.enterValidZIPErrorMessage',
    next: 'phoneNumber',
    typing: {
      maxLength: MAX_ZIP_CODE_LENGTH,
      keyboardType: 'numeric',
      autoComplete: 'postal-code',
      returnKeyType: 'done',
    },
  },
  {
    name: 'phoneNumber',
    title: 'signUP.phoneNumber',
    label: 'signUP.accessibilityLabel.phoneNumber',
    testID: 'KXSignUP:PhoneNumber',
    error: 'signUP.phoneNumberErrorMessage',
    emptyError: 'signUP.phoneNumberRequiredErrorMessage',
    next: 'email',
    typing: {
      maxLength: MAX_PHONE_NUMBER_LENGTH,
      keyboardType: 'phone-pad',
      autoComplete: 'tel',
      returnKeyType: 'done',
    },
  },
  {
    name: 'email',
    title: 'signUP.Email',
    label: 'signUP.accessibilityLabel.email',
    testID: 'KXSignUp:Email',
    error: 'signUP.emailAddressValidationErrorMessage',
    emptyError: 'signUP.emailRequiredErrorMessage',
    next: 'password',
    typing: {
      maxLength: MAX_INPUT_LENGTH,
      ...emailTyping,
      autoComplete: 'email',
      returnKeyType: 'next',
    },
  },
]

export function SignUpFields(signUp: SignUp) {
  const {form, formFocus, change, setErrorOn, isFailing} = signUp
  // An empty phone number shows `phoneNumberRequiredErrorMessage`, while `757` shows
  // `phoneNumberErrorMessage`. A first name has no `emptyError`, so it falls back to `error` in
  // both cases.
  return rows.map(({name, title, label, testID, error, emptyError = error, next, typing}) => {
    const value = form[name]
    const {currentRef, setIsFocused} = formFocus.inputOf(name)
    return (
      <View key={name} {...formFocus.partOf(name)}>
        <KXInputView
          {...typing}
          title={getLocalizedString(title)}
          titleViewTestID={`${testID}Label`}
          inputTextViewTestID={testID}
          accessibilityLabel={getLocalizedString(label)}
          submitBehavior="submit"
          currentRef={currentRef}
          setIsFocused={isFocused => {
            // Keeps `formFocus` informed, so that the field is scrolled into view now and again
            // when the keyboard shrinks the view.
            setIsFocused(isFocused)
            // Leaving the email field starts the delayed account check, and returning to it in
            // time cancels that check.
            if (name === 'email') signUp.setIsEmailFocused(isFocused)
          }}
          value={value}
          onChangeText={text => {
            // The error goes away at the first change, and the text isn't validated again here.
            setErrorOn(name, false)
            // Passes on one key with the text as typed, for example `{zipCode: '233'}`. Trimming
            // waits until the registration is built.
            change({[name]: text})
          }}
          onSubmitEditing={() => formFocus.goTo(next)}
          showInlineError={isFailing(name)}
          showErrorLabel={false}
          errorMessage={getLocalizedString(value === '' ? emptyError : error)}
          inputViewStyle={fieldBorder(isFailing(name))}
        />
        {name === 'email' && signUp.isEmailExist && (
          <View style={styles.banner}>
            <KXErrorView
              message={getLocalizedString('signUP.emailExistingError')}
              showCTA
              ctaText={getLocalizedString('signUP.login').trim()}
              onCTAPress={signUp.onLoginPress}
              testID="KXSignUp:EmailExistingLabel"
            />
          </View>
        )}
      </View>
    )
  })
}

const styles = StyleSheet.create({
  banner: {marginTop: HD(8)},
})
