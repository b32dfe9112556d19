/*
 * Renders one labelled profile field as a plain input, a password input or a pressable text box,
 * depending on `fieldType`. The component keeps no state: the value and the error come in as
 * props, and typing goes straight out through `valueHandler`. The two kinds of input share one
 * bundle of props, while the text box gets a small set of its own and can give up its place to an
 * editor.
 */
import type {ReactNode, Ref} from 'react'
import {StyleSheet, type TextInput, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import KXInputView from '@/components/inputs/KXInputView'
import {emailTyping, fieldBorder} from '@/components/organisms/form/formFields'
import {PasswordInput} from '@/components/organisms/passwordField/PasswordInput'
import {Text, type TextInputProps} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'

type FieldComponentProps = Pick<
  TextInputProps,
  'keyboardType' | 'maxLength' | 'returnKeyType' | 'onSubmitEditing' | 'autoComplete'
> & {
  /** A "text" field only shows its value, and calls `onFieldPress` when pressed. */
  fieldType: 'input' | 'secureInput' | 'text' | 'phoneNumber'
  /**
   * A key, not the text itself. The e-mail key also switches on the typing settings for addresses,
   * so renaming it here or in the caller would lose them.
   */
  label: LocalizationKey
  value: string
  valueHandler: (text: string) => void
  /**
   * An empty string means no error; the checks for the red border and for the message rely on
   * that.
   */
  errorMsg: string
  /**
   * Has an effect just on the "input" and "phoneNumber" kinds.
   */
  showTitle?: boolean
  currentRef?: Ref<TextInput>
  onFieldPress?: () => void
  /** Rendered instead of a "text" field's box. */
  editor?: ReactNode
  testID: string
}

const labelTestId = 'FieldComponent:label'

export function FieldComponent({
  fieldType,
  label,
  value,
  valueHandler,
  errorMsg,
  showTitle,
  onFieldPress,
  editor,
  testID,
  ...inputProps
}: FieldComponentProps) {
  const title = getLocalizedString(label)
  // `inputProps` holds what was not destructured above, such as `currentRef` and `maxLength`. It
  // reaches both kinds of input through this object, but a "text" field gets none of it.
  const input = {...inputProps, title, accessibilityLabel: title, value, onChangeText: valueHandler}
  return (
    <View testID={testID}>
      {fieldType === 'text' && (
        <TextBox title={title} value={value} errorMsg={errorMsg} onPress={onFieldPress} editor={editor} />
      )}
      {fieldType === 'secureInput' && (
        <PasswordInput
          {...input}
          errorMessage={errorMsg || false}
          showErrorLabel={isAppZV()}
          titleTestID={labelTestId}
        />
      )}
      {(fieldType === 'input' || fieldType === 'phoneNumber') && (
        <KXInputView
          {...input}
          {...(label === 'profileUpdate.emailAddress' && emailTyping)}
          {...(fieldType === 'phoneNumber' && {
            autoFocus: true,
            placeholder: isAppZV() ? '' : '000-000-0000',
          })}
          showTitle={showTitle}
          showInlineError={errorMsg !== ''}
          errorMessage={errorMsg}
          inputViewStyle={boxOf(errorMsg)}
          titleViewTestID={labelTestId}
          inputTextViewTestID="FieldComponent:input"
        />
      )}
    </View>
  )
}

/**
 * Border and height change together: with a message the box is `HD(40)` high, without one
 * `HD(43)`.
 */
const boxOf = (errorMsg: string) => [fieldBorder(errorMsg !== ''), {height: HD(errorMsg ? 40 : 43)}]

type TextBoxProps = {title: string; value: string; errorMsg: string; onPress?: () => void; editor?: ReactNode}

/**
 * The editor takes the place of the box alone, so the label and the error row remain around it.
 * Where `isAppZV()` is false no label is drawn, and the title is then found just in the box's
 * accessibility label.
 */
function TextBox({title, value, errorMsg, onPress, editor}: TextBoxProps) {
  const isZV = isAppZV()
  return (
    <>
      {isZV && (
        <Text style={[styles.label, errorMsg !== '' && styles.failed]} testID={labelTestId}>
          {title}
        </Text>
      )}
      {editor ?? (
        <Touchable
          accessibilityLabel={`${title} ${value}`}
          onPress={() => onPress?.()}
          style={[styles.box, isZV && styles.boxZV, boxOf(errorMsg)]}
        >
          <Text style={styles.value} testID="FieldComponent:textField">
            {value}
          </Text>
        </Touchable>
      )}
      {errorMsg !== '' && (
        <View style={styles.errorRow}>
          {isZV && <Glyphs.ExclamationIcon size={20} color={readColor(Core.Support.error)} />}
          <Text
            accessibilityRole="alert"
            accessibilityLabel={errorMsg}
            style={[KXStyle.preset10, styles.failed]}
            testID="FieldComponent:textFieldError"
          >
            {errorMsg}
          </Text>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  label: {...KXStyle.preset09_bold, marginBottom: HD(4)},
  failed: {color: readColor(Core.Support.error)},
  box: {justifyContent: 'center', paddingHorizontal: WD(12), borderColor: readColor(Core.Neutral.n60)},
  boxZV: {borderRadius: WD(4)},
  value: {...KXStyle.preset07, fontSize: KX(15)},
  errorRow: {flexDirection: 'row', alignItems: 'center', gap: WD(5), marginTop: HD(4)},
})
