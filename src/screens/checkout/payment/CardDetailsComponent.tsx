/*
 * Draws the card half of the payment form: the brand logos, then name, number, expiry and security
 * code. It holds no state itself. The values, the marked fields and the change handler come from
 * `form`, and each keystroke goes back through `onChange` with the name of its field. The typed
 * number decides which logo is highlighted and how long the security code may be. The return key
 * moves from field to field through `moves`, and the last field passes focus on to the billing
 * address.
 */
import {StyleSheet, View} from 'react-native'
import {getLocalizedString} from '@/localization/localization'
import {getCardType} from '@/utils/cards'
import {MAX_CARD_EXPIRY_LENGTH, MAX_CARD_LENGTH} from '@/utils/constants/inputLengths'
import {CardType} from '@/utils/constants/payment'
import {CardMarks} from './CardMarks'
import type {CardField, FieldMoves} from './fieldMoves'
import {formStyles} from './formStyles'
import {digitTyping, PaymentField, wordTyping} from './PaymentField'
import {type CardForm, cardFilters} from './useCardDetailsComponent'

/**
 * `empty` is used while the field has no value, `filled` when it has one that was still marked. A
 * missing name is the only error with a text for the name, so both of its keys are the same. The
 * keys must match the `CardField` names, because `bind` looks them up by field.
 */
const errorTexts = {
  name: {empty: 'card.nameOnCardRequiredErrorMessage', filled: 'card.nameOnCardRequiredErrorMessage'},
  number: {empty: 'card.cardNumberRequiredErrorMessage', filled: 'card.validCardNumberErrorMessage'},
  expiry: {empty: 'card.expirationRequiredErrorMessage', filled: 'card.validCardExpirationErrorMessage'},
  securityCode: {empty: 'card.cardCVVRequiredErrorMessage', filled: 'card.validCardCVVErrorMessage'},
} as const

/**
 * `moves` has to be the same object that the billing address fields use, or `next="firstName"` on
 * the security code would find no field to focus.
 */
export function CardDetailsComponent({form, moves}: {form: CardForm; moves: FieldMoves}) {
  const {values, marked, onChange} = form
  // Derived on each render, so changing the number can change the security code's limit from 3 to
  // 4 digits or back.
  const brand = getCardType(values.number)

  // Gathers the props that the four inputs share. Props written after the spread in the JSX win
  // over those from here, filters included.
  const bind = (field: CardField) => ({
    ...cardFilters[field],
    field,
    moves,
    isTypeCard: true,
    value: values[field],
    // The error shows only for marked fields. A marked number with the value "4111" gets the
    // `filled` text, and a marked number without a value gets the `empty` one.
    onChangeText: (typed: string) => onChange(field, typed),
    error: marked.includes(field)
      ? getLocalizedString(errorTexts[field][values[field] ? 'filled' : 'empty'])
      : undefined,
  })

  return (
    <View style={formStyles.form} testID="Card:Container">
      <CardMarks selected={brand} style={styles.marks} />
      <PaymentField
        {...bind('name')}
        {...wordTyping}
        title={getLocalizedString('card.nameOnCard')}
        accessibilityLabel={getLocalizedString('card.accessibilityLabel.nameOnCard')}
        autoComplete="cc-name"
        next="number"
        testID="Card:NameOnCard"
      />
      <PaymentField
        {...bind('number')}
        {...digitTyping}
        title={getLocalizedString('card.cardNumber')}
        accessibilityLabel={getLocalizedString('card.accessibilityLabel.cardNumber')}
        autoComplete="cc-number"
        maxLength={MAX_CARD_LENGTH}
        next="expiry"
        testID="Card:CardNumber"
      />
      <View style={formStyles.pair}>
        <PaymentField
          {...bind('expiry')}
          {...digitTyping}
          title={getLocalizedString('card.cardExpiration')}
          placeholder={getLocalizedString('card.cardExpirationPlaceHolder')}
          accessibilityLabel={getLocalizedString('card.accessibilityLabel.cardExpiration')}
          autoComplete="cc-exp"
          maxLength={MAX_CARD_EXPIRY_LENGTH}
          next="securityCode"
          style={formStyles.half}
          testID="Card:Expiration"
        />
        <PaymentField
          {...bind('securityCode')}
          {...digitTyping}
          title={getLocalizedString('card.cardCVV')}
          accessibilityLabel={getLocalizedString('card.accessibilityLabel.cardCVV')}
          autoComplete="cc-csc"
          secureTextEntry
          maxLength={brand === CardType.AMEX ? 4 : 3}
          showInfoIcon
          rightIconTestID="Card:CVVInfo"
          next="firstName"
          style={formStyles.half}
          testID="Card:CVV"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({marks: {justifyContent: 'center'}})
