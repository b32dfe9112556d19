/*
 * Shows the text inputs of the app empty, filled, with errors and with the limits that forms put
 * on them. Plain and secure inputs get their state from Inputs itself, while the many KXInputView
 * samples go through Field, which gives each one its own state. Errors are switched on by props
 * and no check runs here, so typing doesn't make them go away.
 */
import {type ComponentProps, useState} from 'react'
import KXInputView from '@/components/inputs/KXInputView'
import KXSecureTextInput from '@/components/inputs/KXSecureTextInput'
import KXTextInput from '@/components/inputs/KXTextInput'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {Section, State} from '../Section'

/**
 * The inputs get their border from the caller. This one is for the normal state.
 */
const border = {borderWidth: 1, borderColor: readColor(Core.Neutral.n60)}
/**
 * Twice as wide as the normal border, so an error differs by more than its colour.
 */
const errorBorder = {borderWidth: 2, borderColor: readColor(Core.Support.error)}

/**
 * Taken from the component, so Field accepts a new prop of KXInputView without a change here.
 */
type FieldProps = ComponentProps<typeof KXInputView>

/**
 * Makes a controlled input usable as a sample: the value prop is only the starting text, and state
 * takes over from there. The value is taken out of the rest under another name, because the state
 * below is called value too.
 */
function Field({value: firstValue = '', ...rest}: FieldProps) {
  // Read on the first render only. A sample that later gets another value prop keeps the text it
  // has.
  const [value, setValue] = useState(firstValue)
  // The order of the props matters. The border comes before the spread, so a caller's
  // inputViewStyle replaces it as a whole. That is why the ZIP code sample repeats errorBorder
  // next to its margin. The value and onChangeText come after the spread, so nothing from the
  // caller can cut the input off from its state.
  return (
    <KXInputView
      inputViewStyle={rest.showInlineError ? errorBorder : border}
      {...rest}
      value={value}
      onChangeText={setValue}
    />
  )
}

export function Inputs() {
  // Used by the barcode sample alone, since KXTextInput isn't wrapped by Field.
  const [text, setText] = useState('')
  const [password, setPassword] = useState('Kovex2026!')
  // The card samples pair a filter with a length that fits the content: five characters for the
  // expiry are MM/YY with its slash, and a card number gets sixteen digits.
  return (
    <>
      <Section title="KXTextInput">
        <State name="empty">
          <KXTextInput
            accessibilityLabel="Barcode"
            placeholder="Enter barcode number"
            placeholderTextColor={readColor(Core.Neutral.n70)}
            keyboardType="numeric"
            value={text}
            onChangeText={setText}
            style={border}
          />
        </State>
      </Section>
      <Section title="KXSecureTextInput">
        <State name="filled">
          <KXSecureTextInput autoComplete="current-password" value={password} onChangeText={setPassword} />
        </State>
        <State name="with error">
          <KXSecureTextInput value="" containerStyle={errorBorder} />
        </State>
      </Section>
      <Section title="KXInputView">
        <State name="empty">
          <Field title="Email" keyboardType="email-address" autoComplete="email" autoCapitalize="none" />
        </State>
        <State name="with error">
          <Field
            title="Email"
            value="ann@"
            showInlineError
            errorMessage="Please enter a valid email address"
          />
        </State>
        <State name="with a long error">
          <Field
            title="Email"
            value="ann@example.com"
            showInlineError
            errorMessage="An account with this email address exists already. Please log in, or take another one."
          />
        </State>
        <State name="error without label, and space below the input">
          <Field
            title="ZIP Code"
            value="370"
            showInlineError
            showErrorLabel={false}
            errorMessage="Please enter the five digits of your ZIP code, as they stand on your letters"
            inputViewStyle={{...errorBorder, marginBottom: HD(20)}}
          />
        </State>
      </Section>
      <Section title="KXTextInputCard">
        <State name="names">
          <Field
            title="First Name"
            isTypeCard
            disableSpecialCharNumbers
            maxLength={100}
            inputTextViewTestID="Names"
          />
        </State>
        <State name="digits">
          <Field
            title="Card Number"
            isTypeCard
            disableSpecialCharAlphabets
            keyboardType="numeric"
            autoComplete="cc-number"
            maxLength={16}
            inputTextViewTestID="CardNumber"
          />
        </State>
        <State name="phone">
          <Field
            title="Phone Number"
            isTypeCard
            disableSpecialCharAlphabets
            isPhone
            keyboardType="numeric"
            autoComplete="tel"
            maxLength={20}
          />
        </State>
        <State name="expiry">
          <Field
            title="Expiry"
            isTypeCard
            disableCharsForExpiry
            placeholder="MM/YY"
            placeholderTextColor={readColor(Core.Neutral.n70)}
            keyboardType="numeric"
            maxLength={5}
          />
        </State>
        <State name="with information">
          <Field
            title="CVV"
            isTypeCard
            disableSpecialCharAlphabets
            secureTextEntry
            keyboardType="numeric"
            maxLength={4}
            showInfoIcon
            rightIconTestID="SecurityCodeHint"
          />
        </State>
      </Section>
    </>
  )
}
