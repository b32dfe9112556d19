/*
 * Draws the labelled number field, its error message and the submit button. It keeps no state: the
 * text and the error flag come in as props, and edits go back through the callbacks. The
 * keyboard's submit key and the button share one handler, which is given no text, so the owner
 * must already hold what was typed.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXButton from '@/components/buttons/KXButton'
import KXTextInput from '@/components/inputs/KXTextInput'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

type EnterCodeProps = {
  typedText: string
  setManualEnteredBarCode: (text: string) => void
  /**
   * Switches the label, the field's border and size, and the alert together. This component only
   * ever asks to clear it, when the field gains focus; whether a number is valid is decided by the
   * owner.
   */
  isBarcodeInputError: boolean
  setIsBarcodeInputError: (isError: boolean) => void
  barCodeSubmitButtonPressed: () => void
}

/** The field for the number of a barcode that the camera can't read. */
export function EnterCodeComponent({
  typedText,
  setManualEnteredBarCode,
  isBarcodeInputError,
  setIsBarcodeInputError,
  barCodeSubmitButtonPressed,
}: EnterCodeProps) {
  const submit = getLocalizedString('scanProduct.scanSubmit')
  return (
    <View style={styles.block}>
      <Text
        style={[KXStyle.preset09, isBarcodeInputError && [styles.inError, styles.refusedLabel]]}
        testID="KXScanOptionComponent:Code"
      >
        {getLocalizedString('scanProduct.code')}
      </Text>
      <KXTextInput
        accessibilityHint={getLocalizedString('accessibilityHint.enterInput')}
        accessibilityLabel={getLocalizedString('scanProduct.enterBarCode')}
        keyboardType="numeric"
        onChangeText={setManualEnteredBarCode}
        onSubmitEditing={barCodeSubmitButtonPressed}
        // Adds a submit key to the iOS number pad.
        returnKeyType="done"
        setIsFocused={hasFocus => hasFocus && setIsBarcodeInputError(false)}
        showError={isBarcodeInputError}
        style={[styles.input, isBarcodeInputError && styles.refusedInput]}
        testID="KXScanOptionComponent:EnterBarCodeInput"
        value={typedText}
      />
      {isBarcodeInputError && (
        <View accessibilityRole="alert" style={styles.error}>
          <Glyphs.ExclamationIcon size={20} color={errorColor} />
          <Text style={[KXStyle.preset10, styles.inError]} testID="KXScanOptionComponent:ErrorMessage">
            {getLocalizedString('scanProduct.invalidCode')}
          </Text>
        </View>
      )}
      <KXButton
        accessibilityHint={getLocalizedString('accessibilityHint.buttonPress')}
        accessibilityLabel={submit}
        onPress={barCodeSubmitButtonPressed}
        size="medium"
        style={styles.submit}
        textStyle={styles.submitTitle}
        title={submit}
        type="emphasisBrand"
      />
    </View>
  )
}

/**
 * The component above can use this because it reads it only when it renders, after the module has
 * loaded. `styles` reads it at once, so it must stay below this line.
 */
const errorColor = readColor(Core.Support.error)

/**
 * With an error, `top` moves the label down by 15 without moving its neighbours, and the field's
 * top margin grows from 4 to 20 to make room. The visible gap is then 20 - 15 = 5 before scaling,
 * about the same as without an error. Change the two values together.
 */
const styles = StyleSheet.create({
  block: {marginTop: HD(12), marginHorizontal: WD(20)},
  inError: {color: errorColor},
  input: {
    height: HD(50),
    marginTop: HD(4),
    borderWidth: WD(1),
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n60),
  },
  refusedLabel: {top: HD(15)},
  refusedInput: {height: HD(40), marginTop: HD(20), marginBottom: HD(5), borderColor: errorColor},
  error: {flexDirection: 'row', alignItems: 'center', gap: WD(4)},
  submit: {marginTop: HD(25)},
  submitTitle: {fontSize: KX(16)},
})
