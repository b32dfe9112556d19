/*
 * Renders the labelled phone number input with its error text and, on iOS outside the browser, a
 * bar above the keyboard. The value and the error belong to the parent; the only local state is
 * whether the input is highlighted. Typed text goes to `onChangeText` unchanged, so formatting and
 * clearing the error happen there.
 */
import {useState} from 'react'
import {InputAccessoryView, Keyboard, StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {noRing} from '@/components/inputs/focusRing'
import {Text, TextInput} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isIOS} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import {isBrowser} from '@/platform/system'

type PhoneNumberFieldProps = {
  isSmsLook: boolean
  value: string
  onChangeText: (text: string) => void
  /**
   * An empty string means no error. Any other text marks the input as invalid, turns its border to
   * the error colour and appears below it as an alert.
   */
  errorMessage: string
}

/**
 * Connects the input to its bar. `inputAccessoryViewID` and `nativeID` must be equal, or the bar
 * doesn't show up with the keyboard.
 */
const accessoryId = 'uniqueID'

export function PhoneNumberField({isSmsLook, value, onChangeText, errorMessage}: PhoneNumberFieldProps) {
  // Starts as true, so the input has the highlighted look from the first render, before any focus
  // event. The first blur removes it.
  const [isClicked, setIsClicked] = useState(true)
  const name = getLocalizedString('phoneNumberEdit.phoneNumber')
  // `InputAccessoryView` exists for iOS only, and the browser is excluded separately. Both the
  // input's id and the bar depend on this value, so neither appears without the other.
  const hasBar = isIOS() && !isBrowser
  // The limit of 12 characters fits ten digits with two dashes, as in 000-000-0000. The
  // placeholder with brackets is longer, but it is never part of the value.
  return (
    <View>
      <Text style={KXStyle.preset09_bold}>
        {isSmsLook ? getLocalizedString('signUpSmsUpdates.mobileText') : name}
      </Text>
      <View style={styles.place}>
        <TextInput
          accessibilityLabel={isSmsLook ? name : `${name} 000-000-0000`}
          aria-invalid={errorMessage !== ''}
          keyboardType="numeric"
          maxLength={12}
          placeholder={isSmsLook ? undefined : '(000) 000-0000'}
          placeholderTextColor={readColor(Core.Neutral.n60)}
          inputAccessoryViewID={hasBar ? accessoryId : undefined}
          value={value}
          onChangeText={onChangeText}
          onFocus={() => setIsClicked(true)}
          onBlur={() => setIsClicked(false)}
          style={[
            styles.input,
            noRing,
            isClicked && styles.highlighted,
            errorMessage !== '' && styles.failed,
          ]}
          testID="PhoneNumberEdit:Input"
        />
      </View>
      {errorMessage !== '' && (
        <Text accessibilityRole="alert" style={styles.error}>
          {errorMessage}
        </Text>
      )}
      {hasBar && (
        <InputAccessoryView nativeID={accessoryId}>
          <View style={styles.bar}>
            <BarButton
              title={getLocalizedString('phoneNumberEdit.cancel')}
              testID="PhoneNumberEdit:cancelKeypadButton"
            />
            <BarButton title={getLocalizedString('phoneNumberEdit.done')} testID="PhoneNumberEdit:Done" />
          </View>
        </InputAccessoryView>
      )}
    </View>
  )
}

/**
 * Both buttons of the bar only dismiss the keyboard. Neither changes the number that was typed.
 */
const BarButton = (props: {title: string; testID: string}) => (
  <KXButton
    {...props}
    type="emphasisLink"
    size="medium"
    onPress={() => Keyboard.dismiss()}
    textStyle={styles.barText}
  />
)

/**
 * The highlighted border is 1 wider and the padding 1 smaller (2 + 11 instead of 1 + 12), so the
 * text doesn't shift sideways on focus. `failed` is applied after `highlighted`, so the error
 * colour wins while the input has focus.
 */
const styles = StyleSheet.create({
  // As high as the focused input, so that the content below doesn't move when the input loses focus.
  place: {height: HD(42), marginTop: HD(4), justifyContent: 'center'},
  input: {
    ...KXStyle.preset06,
    height: HD(36),
    paddingVertical: 0,
    paddingHorizontal: WD(12),
    borderWidth: WD(1),
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n60),
  },
  highlighted: {
    height: HD(42),
    paddingHorizontal: WD(11),
    borderWidth: WD(2),
    borderColor: readColor(Core.Primary.p60),
  },
  failed: {borderColor: readColor(Core.Support.error)},
  error: {...KXStyle.preset09, marginTop: HD(4), color: readColor(Core.Support.error)},
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: readColor(Core.Neutral.n30),
    backgroundColor: readColor(Core.Neutral.n15),
  },
  barText: {...KXStyle.preset07, color: readColor(Core.Support.informationLink), textDecorationLine: 'none'},
})
