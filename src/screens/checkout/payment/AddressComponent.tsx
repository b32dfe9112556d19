/*
 * Lays out the fields of the billing address and ties each to the shared address form. Values,
 * marks and suggestions live in that form; here they are turned into props, and typed text goes
 * back through `onChange`. The `next` props chain the fields, and `moves` uses field names to
 * reach them. The state is the exception, as pressing it asks the parent to open a list.
 */
import {StyleSheet, View} from 'react-native'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {Text, type TextInputProps} from '@/components/text/Text'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {isBrowser} from '@/platform/system'
import {MAX_PHONE_NUMBER_LENGTH_CARD, MAX_ZIP_CODE_LENGTH} from '@/utils/constants/inputLengths'
import {AddressSuggestions} from './AddressSuggestions'
import type {AddressField, FieldMoves} from './fieldMoves'
import {formStyles} from './formStyles'
import {digitTyping, PaymentField, wordTyping} from './PaymentField'
import {StateField} from './StateField'
import {type AddressForm, addressFilters} from './useAddressComponent'

type AddressComponentProps = {form: AddressForm; moves: FieldMoves; onStatePress: () => void}

// The only autofill value that differs between browsers and phones.
const cityAutofill = (
  isBrowser ? 'address-level2' : 'postal-address-locality'
) as TextInputProps['autoComplete']

/**
 * An error needs a mark from the form. For a marked ZIP code, '2332' gives the message about a
 * valid code, while an empty field gives the one about a required entry.
 */
const getError = (field: AddressField, {values, marked}: AddressForm) => {
  // The second address line is optional, so it shows no error even when it is marked.
  if (!marked.includes(field) || field === 'addressLine2') return undefined
  if (field === 'zipCode' && values.zipCode) return getLocalizedString('address.enterValidZIPErrorMessage')
  if (field === 'phone' && values.phone) return getLocalizedString('address.phoneValidErrorMessage')
  // The key is built from the field name: `city` gives 'address.cityRequiredErrorMessage'.
  // Renaming a field therefore means renaming its texts too.
  return getLocalizedString(`address.${field}RequiredErrorMessage`)
}

export function AddressComponent({form, moves, onStatePress}: AddressComponentProps) {
  const {values, onChange, typeahead} = form

  // Gathers the props that the text fields have in common. The filters are spread first, so the
  // props named here win over them, and what a field adds after `bind` in the JSX wins over both.
  // The title and the accessibility label also use the field name as part of their key.
  const bind = (field: AddressField) => ({
    ...addressFilters[field],
    field,
    moves,
    isTypeCard: field in addressFilters,
    title: getLocalizedString(`address.${field}`),
    accessibilityLabel: getLocalizedString(`address.accessibilityLabel.${field}`),
    value: values[field],
    onChangeText: (typed: string) => onChange(field, typed),
    error: getError(field, form),
  })

  // The chain runs from the city straight to the ZIP code, as the state has no keyboard input, and
  // it ends at the phone number. Leaving the first address line hides its suggestions, and when
  // they show, that field is scrolled into view to make room for them.
  return (
    <View style={formStyles.form} testID="Address:Container">
      <Text accessibilityRole="header" style={KXStyle.preset06_bold} testID="Address:BillingAddress">
        {getLocalizedString('address.billingAddress')}
      </Text>
      <PaymentField
        {...bind('firstName')}
        {...wordTyping}
        autoComplete="given-name"
        next="lastName"
        testID="Address:FirstName"
      />
      <PaymentField
        {...bind('lastName')}
        {...wordTyping}
        autoComplete="family-name"
        next="addressLine1"
        testID="Address:LastName"
      />
      <View style={styles.above}>
        <PaymentField
          {...bind('addressLine1')}
          {...wordTyping}
          autoComplete="address-line1"
          onBlur={() => typeahead.setHideResults(true)}
          next="addressLine2"
          testID="Address:AddressLine1"
        />
        {typeahead.suggestions.length > 0 && (
          <AddressSuggestions
            suggestions={typeahead.suggestions}
            onShow={() => moves.scrollTo('addressLine1')}
            onChoose={typeahead.choose}
          />
        )}
      </View>
      <PaymentField
        {...bind('addressLine2')}
        {...wordTyping}
        autoComplete="address-line2"
        next="city"
        testID="Address:AddressLine2"
      />
      <PaymentField
        {...bind('city')}
        {...wordTyping}
        autoComplete={cityAutofill}
        textContentType="addressCity"
        next="zipCode"
        testID="Address:City"
      />
      <View style={formStyles.pair}>
        <StateField
          state={values.state}
          error={getError('state', form)}
          moves={moves}
          onPress={onStatePress}
        />
        <PaymentField
          {...bind('zipCode')}
          {...digitTyping}
          autoComplete="postal-code"
          maxLength={MAX_ZIP_CODE_LENGTH}
          next="phone"
          style={formStyles.half}
          testID="Address:ZipCode"
        />
      </View>
      <PaymentField
        {...bind('phone')}
        {...digitTyping}
        autoComplete="tel"
        maxLength={MAX_PHONE_NUMBER_LENGTH_CARD}
        testID="Address:Phone"
      />
      <ThinLine />
    </View>
  )
}

/**
 * Lifts the first address line and its suggestions above the fields that follow. Later siblings
 * would otherwise be drawn over the list.
 */
const styles = StyleSheet.create({above: {zIndex: 1}})
