/*
 * Lets the shopper choose a password and shows live which rules it meets. The typed text is kept
 * here, while the parent receives it only once it is valid. The parent owns the error flag, but
 * the message is picked here, because the parent can't tell an empty field from an invalid
 * password: both reach it as an empty string.
 */
import {type Ref, useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, type TextInput, View} from 'react-native'
import KXCheckBox from '@/components/checkbox/KXCheckBox'
import {Text} from '@/components/text/Text'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {MAX_INPUT_LENGTH} from '@/utils/constants/inputLengths'
import {isValidPassWord} from '@/utils/validators'
import {PasswordInput} from './PasswordInput'
import {passwordRules} from './passwordRules'

type PasswordComponentProps = {
  /** Called with the password if it meets all rules, otherwise with an empty string. */
  setUserPassword: (password: string) => void
  showPasswordError: boolean
  /** Called with false as soon as the shopper types. */
  setShowPasswordError: (isShown: boolean) => void
  currentRef?: Ref<TextInput>
  setIsFocused?: (isFocused: boolean) => void
  /** Called by the keyboard's return key. */
  onSubmitEditing?: () => void
}

/** The field for a new password, with the rules that it must meet. */
export default function PasswordComponent({
  setUserPassword,
  showPasswordError,
  setShowPasswordError,
  currentRef,
  setIsFocused,
  onSubmitEditing,
}: PasswordComponentProps) {
  const [password, setPassword] = useState('')

  // As an effect event it calls the current setter without being a dependency. The effect thus
  // runs on mount only and clears a flag that the parent may still hold as true.
  const startWithoutError = useEffectEvent(() => setShowPasswordError(false))
  useEffect(() => startWithoutError(), [])

  // Runs on each change of the text. What goes to the parent is decided by isValidPassWord and not
  // by the list of rules below, so the two must agree: 'Ab1!efg' is reported as an empty string,
  // 'Ab1!efgh' as itself.
  const onPasswordHandler = (text: string) => {
    setPassword(text)
    setUserPassword(isValidPassWord(text) ? text : '')
    setShowPasswordError(false)
  }

  // Worked out on every render, but shown only while the parent's flag is true.
  const errorKey = password === '' ? 'signUP.passwordRequiredErrorMessage' : 'signUP.passwordErrorMessage'
  // The marks are computed from the current text and stored nowhere, so they can't lag behind it.
  return (
    <View>
      <PasswordInput
        title={getLocalizedString('signUP.password')}
        titleTestID="KXSignUp:PassLabel"
        errorMessage={showPasswordError && getLocalizedString(errorKey)}
        showErrorLabel={false}
        accessibilityLabel={getLocalizedString('loginComponent.accessibilityLabel.password')}
        autoComplete="new-password"
        maxLength={MAX_INPUT_LENGTH}
        value={password}
        onChangeText={onPasswordHandler}
        onSubmitEditing={onSubmitEditing}
        currentRef={currentRef}
        setIsFocused={setIsFocused}
      />
      <Text style={styles.heading}>{getLocalizedString('signUP.passMustContain')}</Text>
      <View style={styles.rules}>
        {passwordRules.map(({isMet, label, testID}) => (
          <KXCheckBox
            key={label}
            type="ValidationCheckMark"
            content={getLocalizedString(label)}
            state={isMet(password)}
            testID={testID}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: {...KXStyle.preset09, marginTop: HD(12), marginBottom: HD(8)},
  rules: {gap: HD(6)},
})
