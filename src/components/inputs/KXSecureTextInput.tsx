/*
 * Draws a password field with an eye button that shows or hides the text. Two local states drive
 * it: whether the text is readable, and whether the input has the focus. The text itself stays
 * with the caller, whose props pass through to the input. Focus changes first update the state,
 * and an effect then reports them to the caller.
 */
import {NavigationContext} from '@react-navigation/native'
import {type Ref, use, useEffect, useEffectEvent, useState} from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextInput as TextInputHandle,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {getLocalizedString} from '@/localization/localization'
import {Touchable} from '../buttons/Touchable'
import {TextInput, type TextInputProps} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {fieldStyles} from './fieldStyles'
import {getFocusRing, noRing} from './focusRing'

export const secureInputTestId = 'KXSecureTextInput:InputText'
export const secureInputEyeTestId = 'KXSecureTextInput:Eye'

type KXSecureTextInputProps = Omit<TextInputProps, 'ref' | 'style'> & {
  currentRef?: Ref<TextInputHandle>
  setIsFocused?: (isFocused: boolean) => void
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export default function KXSecureTextInput({
  currentRef,
  setIsFocused,
  containerStyle,
  textStyle,
  accessibilityLabel,
  ...rest
}: KXSecureTextInputProps) {
  // Starts hidden at each mount.
  const [isShown, setIsShown] = useState(false)
  const [hasFocus, setHasFocus] = useState(false)
  // Read from the context directly, because `useNavigation` throws outside a navigator. Here the
  // value is then undefined, and the field works without the listener. `addListener` returns its
  // own unsubscribe function, which the effect below returns as its cleanup.
  const navigation = use(NavigationContext)

  // Reads the latest `setIsFocused` without making it a dependency. A caller that passes a new
  // function at each render therefore gets no extra reports.
  const reportFocus = useEffectEvent((isFocused: boolean) => setIsFocused?.(isFocused))
  // Also runs after mounting, so the caller receives one `false` before the first focus.
  useEffect(() => reportFocus(hasFocus), [hasFocus])

  // A password that was shown is hidden again when the shopper comes back to the screen.
  useEffect(() => navigation?.addListener('focus', () => setIsShown(false)), [navigation])

  const Eye = isShown ? Glyphs.EyeIcon : Glyphs.EyeOffIcon
  // The props after `rest` win, so a caller can't turn off the masking or the focus tracking by
  // passing its own `secureTextEntry`, `onFocus` or `onBlur`. `containerStyle` comes last on the
  // frame and can override even the focus colour.
  return (
    <View style={[styles.frame, hasFocus && styles.focused, getFocusRing(hasFocus), containerStyle]}>
      <TextInput
        {...rest}
        ref={currentRef}
        accessibilityLabel={accessibilityLabel || getLocalizedString('password')}
        autoCapitalize="none"
        secureTextEntry={!isShown}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={[styles.input, noRing, textStyle]}
        testID={secureInputTestId}
      />
      <Touchable
        accessibilityLabel={getLocalizedString(
          isShown ? 'accessibilityLabel.hidePassword' : 'accessibilityLabel.showPassword',
        )}
        onPress={() => setIsShown(!isShown)}
        style={styles.eye}
        testID={secureInputEyeTestId}
      >
        <Eye size={22} color={readColor(Core.Neutral.n60)} />
      </Touchable>
    </View>
  )
}

/**
 * The border has the same width with and without focus and only changes its colour, so the content
 * doesn't shift. The input needs no padding at its end, because the eye button's 44 units already
 * keep the text away from the edge.
 */
const styles = StyleSheet.create({
  frame: {...fieldStyles.field, ...fieldStyles.row, borderWidth: WD(1)},
  focused: {borderColor: readColor(Core.Primary.p60)},
  input: {...fieldStyles.textInRow, paddingStart: WD(12), paddingEnd: 0},
  eye: {width: WD(44), height: HD(44), alignItems: 'center', justifyContent: 'center'},
})
