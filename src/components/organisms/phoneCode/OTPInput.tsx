/*
 * Draws a verification code as a row of boxes while one invisible text input does the editing. A
 * press on the row focuses that input, whose text is reduced to digits and handed to the parent,
 * and the code comes back as a prop to fill both the boxes and the input. The parent also owns the
 * focus flag and the response that decide the border colour. An effect tells it whether the code
 * has its full length.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {
  InputAccessoryView,
  Keyboard,
  Pressable,
  StyleSheet,
  type TextInput as TextInputHandle,
  View,
} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Text, TextInput} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {isIOS} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import {isBrowser} from '@/platform/system'

type OTPInputProps = {
  /** Number of boxes. */
  maxLength: number
  /**
   * Held by the parent; a box past its end shows a space.
   */
  verificationCode: string
  setVerificationCode: (code: string) => void
  /** Called with true while every box is filled. */
  setIsVerificationCodeAvailable: (isAvailable: boolean) => void
  /** "success" or "failure" colours the boxes until the shopper types again. */
  responseString: string
  isContainerFocus: boolean
  setIsContainerFocus: (isFocused: boolean) => void
}

/**
 * Links the hidden input to the bar above the keyboard, so both must use the same value.
 */
const accessoryId = 'otpTextInputID'

/**
 * The keys are values of `responseString`. A value without an entry leads to the neutral colour.
 */
const borderColors: {[response: string]: string | undefined} = {
  success: Core.Support.success,
  failure: Core.Support.error,
}

/** Boxes for a verification code. Its text is in a hidden input, which the phone can fill in from the message. */
export function OTPInput({
  maxLength,
  verificationCode,
  setVerificationCode,
  setIsVerificationCodeAvailable,
  responseString,
  isContainerFocus,
  setIsContainerFocus,
}: OTPInputProps) {
  const input = useRef<TextInputHandle>(null)

  // Wrapped so that a parent passing a new function on each render doesn't make the effect run
  // again.
  const report = useEffectEvent(setIsVerificationCodeAvailable)
  // With six boxes, '12345' reports false and '123456' reports true. The cleanup reports false
  // before the next run and on unmount, so the parent doesn't keep a true from boxes that are
  // gone.
  useEffect(() => {
    report(verificationCode.length === maxLength)
    return () => report(false)
  }, [verificationCode, maxLength])

  // Turns the focus flag on, which hides the colour of an earlier answer, and drops whatever isn't
  // a digit: '12a3' reaches the parent as '123'.
  const onChange = (text: string) => {
    setIsContainerFocus(true)
    setVerificationCode(text.replace(/\D/g, ''))
  }

  const startTyping = () => {
    setIsContainerFocus(true)
    // After Android's back button has hidden the keyboard, the input keeps the focus and must lose it first.
    if (!Keyboard.isVisible()) input.current?.blur()
    input.current?.focus()
  }

  // Focus is tested first, so the colour of a response appears once the parent has set the flag to
  // false.
  const borderColor = isContainerFocus ? Core.Primary.p60 : (borderColors[responseString] ?? Core.Neutral.n60)
  return (
    <View testID="OTPInputTextBoxContainerTestID">
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={startTyping}
        style={styles.row}
        testID="OTPInputPressableContainer:TestID"
      >
        {Array.from({length: maxLength}, (_, position) => (
          <View
            key={position}
            aria-hidden
            style={[styles.box, {borderColor: readColor(borderColor)}]}
            testID="OTPInputTextBoxTest:ID"
          >
            <Text style={styles.digit} testID="OTPInputText:TestID">
              {verificationCode[position] ?? ' '}
            </Text>
          </View>
        ))}
      </Pressable>
      <TextInput
        ref={input}
        accessibilityLabel={getLocalizedString('phoneVerification.heading')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        maxLength={maxLength}
        value={verificationCode}
        onChangeText={onChange}
        // Phones don't highlight the boxes on focus, because they show the keyboard.
        onFocus={() => isBrowser && setIsContainerFocus(true)}
        inputAccessoryViewID={hasDoneBar() ? accessoryId : undefined}
        caretHidden
        style={styles.hiddenInput}
        testID="OTPInputTextHiddenTextInput:TestID"
      />
      {hasDoneBar() && <DoneBar />}
    </View>
  )
}

// The number pad of iOS has no key that closes it.
const hasDoneBar = () => isIOS() && !isBrowser && isKXApp()

/**
 * Rendered under the same condition that gives the input its accessory id, so the input doesn't
 * refer to a bar that isn't there.
 */
const DoneBar = () => (
  <InputAccessoryView nativeID={accessoryId}>
    <View style={styles.bar}>
      <KXButton
        type="emphasisLink"
        size="medium"
        title={getLocalizedString('phoneNumberEdit.done')}
        onPress={() => Keyboard.dismiss()}
        textStyle={styles.done}
        testID="OTPInputTextHiddenTextInput:Done"
      />
    </View>
  </InputAccessoryView>
)

/**
 * The boxes start from one width and grow or shrink evenly, so the row fits different values of
 * `maxLength`. The hidden input keeps a size and uses opacity, because in a browser an element
 * that isn't displayed can't take the focus.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: WD(6)},
  box: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: WD(42),
    minHeight: HD(40),
    borderWidth: WD(1),
    borderRadius: WD(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  digit: {fontSize: KX(18), color: readColor(Core.Neutral.n90), textAlign: 'center'},
  hiddenInput: {width: WD(1), height: HD(1), padding: 0, opacity: 0},
  bar: {
    alignItems: 'flex-end',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: readColor(Core.Neutral.n30),
    backgroundColor: readColor(Core.Neutral.n15),
  },
  done: {...KXStyle.preset07_bold, textDecorationLine: 'none'},
})
