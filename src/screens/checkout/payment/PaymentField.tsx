import type {ComponentProps} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import KXInputView from '@/components/inputs/KXInputView'
import {fieldBorder} from '@/components/organisms/form/formFields'
import {Core, readColor} from '@/components/tokens/colors'
import {MAX_INPUT_LENGTH} from '@/utils/constants/inputLengths'
import type {Field, FieldMoves} from './fieldMoves'

type PaymentFieldProps = ComponentProps<typeof KXInputView> & {
  field: Field
  moves: FieldMoves
  /** Receives focus when the return key is pressed. */
  next?: Field
  error?: string
  style?: StyleProp<ViewStyle>
  testID: string
}

export const wordTyping = {autoCapitalize: 'words', returnKeyType: 'next'} as const
export const digitTyping = {keyboardType: 'numeric', autoCapitalize: 'none', returnKeyType: 'done'} as const

/** A field of the card or of its billing address, with its title and its error. */
export function PaymentField({field, moves, next, error, style, testID, ...input}: PaymentFieldProps) {
  return (
    <View ref={place => moves.holdPlace(field, place)} collapsable={false} style={style}>
      <KXInputView
        maxLength={MAX_INPUT_LENGTH}
        autoCorrect={false}
        spellCheck={false}
        placeholderTextColor={readColor(Core.Neutral.n70)}
        {...input}
        currentRef={handle => moves.holdInput(field, handle)}
        // Browsers support only `blurOnSubmit`, the older of the two props.
        blurOnSubmit={!next}
        submitBehavior={next ? 'submit' : 'blurAndSubmit'}
        onSubmitEditing={next && (() => moves.focus(next))}
        showInlineError={Boolean(error)}
        errorMessage={error}
        inputViewStyle={fieldBorder(Boolean(error))}
        inputTextViewTestID={testID}
        titleViewTestID={`${testID}Title`}
        errorMessageTestID={`${testID}Error`}
      />
    </View>
  )
}
