/*
 * Draws a plain text input that marks its focus and reports it to the caller. The text is left to
 * the caller; only the focus is kept here. It is shown by a border or by the shared ring, never by
 * both.
 */
import {type Ref, useState} from 'react'
import {StyleSheet, type TextInput as TextInputHandle} from 'react-native'
import {isAppZV} from '@/config/brand'
import {TextInput, type TextInputProps} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {KX, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'
import {fieldStyles} from './fieldStyles'
import {getFocusRing, noRing} from './focusRing'

export type KXTextInputProps = Omit<TextInputProps, 'ref' | 'onFocus' | 'onBlur'> & {
  currentRef?: Ref<TextInputHandle>
  setIsFocused?: (isFocused: boolean) => void
  onTextInputBlur?: () => void
  showError?: boolean
}

export default function KXTextInput({
  currentRef,
  setIsFocused,
  onTextInputBlur,
  showError = false,
  placeholder = '',
  style,
  ...rest
}: KXTextInputProps) {
  const [hasFocus, setHasFocus] = useState(false)
  const isZV = isAppZV()
  // With an error the second brand uses the ring instead, so that a border from the caller's
  // `style` stays visible. The first brand uses the ring in both cases.
  const hasFocusBorder = isZV && hasFocus && !showError
  return (
    <TextInput
      selectionColor={isZV ? readColor(Core.Primary.p70) : undefined}
      {...rest}
      ref={currentRef}
      placeholder={placeholder}
      onFocus={() => {
        setHasFocus(true)
        setIsFocused?.(true)
      }}
      onBlur={() => {
        // The caller hears that the focus is gone before `onTextInputBlur` runs, so a check made
        // there can rely on it.
        setHasFocus(false)
        setIsFocused?.(false)
        onTextInputBlur?.()
      }}
      style={[
        KXStyle.preset06,
        styles.input,
        noRing,
        getFocusRing(hasFocus && !hasFocusBorder),
        style,
        hasFocusBorder && styles.focused,
      ]}
    />
  )
}

/**
 * `focused` is applied after the caller's style and replaces its border, while the rest of that
 * style still wins over `input`.
 */
const styles = StyleSheet.create({
  input: {
    ...fieldStyles.field,
    paddingStart: WD(12),
    paddingEnd: WD(12),
    paddingVertical: 0,
    textAlignVertical: 'center',
    lineHeight: KX(24),
  },
  focused: {borderWidth: WD(1.5), borderColor: readColor(Core.Primary.p70)},
})
