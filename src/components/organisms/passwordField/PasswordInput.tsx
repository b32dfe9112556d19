/*
 * Puts a title above a masked input and an error row below it. The error message alone drives the
 * error state: it sets the border, the invalid flag for accessibility and the row. Further props
 * go straight to KXSecureTextInput, and the title and icon also depend on showErrorLabel.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXSecureTextInput from '@/components/inputs/KXSecureTextInput'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {fieldBorder} from '../form/formFields'

/**
 * Follows the props of the secure input, so a new one there can be passed here at once. Those left
 * out can't be set by callers; the container style, for one, is reserved for the error border.
 */
type PasswordInputProps = Omit<
  Parameters<typeof KXSecureTextInput>[0],
  'containerStyle' | 'textStyle' | 'testID'
> & {
  title: string
  titleTestID?: string
  /**
   * Goes on a View around the input, not on the input itself.
   */
  inputTestID?: string
  /** Shown below the field, which then has the error border. */
  errorMessage?: string | false
  /** If false, an error shows no exclamation mark and doesn't change the title's colour. */
  showErrorLabel?: boolean
  errorTestID?: string
}

/** A masked field with its title above and its error below, like every other field of a form. */
export function PasswordInput({
  title,
  titleTestID,
  inputTestID,
  errorMessage,
  showErrorLabel = true,
  errorTestID,
  ...rest
}: PasswordInputProps) {
  const hasError = Boolean(errorMessage)
  // The spread comes first, so the fixed settings after it win: a caller can't turn autocorrection
  // or spell checking back on for a password. The title turns red only if isAppZV() is true,
  // showErrorLabel is on and there is an error.
  return (
    <View>
      <Text
        style={[styles.title, isAppZV() && showErrorLabel && hasError && styles.titleWithError]}
        testID={titleTestID}
      >
        {title}
      </Text>
      <View testID={inputTestID}>
        <KXSecureTextInput
          {...rest}
          autoCorrect={false}
          spellCheck={false}
          aria-invalid={hasError}
          containerStyle={hasError && fieldBorder(true)}
        />
      </View>
      {errorMessage && (
        <View style={styles.errorRow}>
          {showErrorLabel && <Glyphs.ExclamationIcon size={20} color={readColor(Core.Support.error)} />}
          <Text
            accessibilityLabel={errorMessage}
            accessibilityRole="alert"
            style={styles.error}
            testID={errorTestID}
          >
            {errorMessage}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  title: {...KXStyle.preset09_bold, marginBottom: HD(4)},
  titleWithError: {color: readColor(Core.Support.error)},
  errorRow: {flexDirection: 'row', alignItems: 'center', gap: WD(5), marginTop: HD(4)},
  error: {...KXStyle.preset10, flexShrink: 1, color: readColor(Core.Support.error)},
})
