/*
 * Puts a title above an input and an error below it, and chooses between two inputs. Props that
 * both inputs understand are gathered in one object, while those of a single input are passed only
 * to that one. The focus state and the text stay in the chosen input; this component just reflects
 * the error that the caller reports. `FieldTitle` and `FieldError` are exported, so other fields
 * can use the same title and error.
 */
import type {Ref} from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextInput as TextInputHandle,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {isAppZV} from '@/config/brand'
import {Text, type TextInputProps} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'
import type {FilterModes} from './cardInputFilters'
import KXTextInput from './KXTextInput'
import KXTextInputCard from './KXTextInputCard'

type KXInputViewProps = Omit<TextInputProps, 'ref' | 'style' | 'testID' | 'onFocus' | 'onBlur'> &
  FilterModes & {
    title?: string
    showTitle?: boolean
    titleViewTestID?: string
    /**
     * Can't override the error colour of the second brand, which is applied after it.
     */
    titleLabelStyle?: StyleProp<TextStyle>
    /** Uses the input that filters the typed text. */
    isTypeCard?: boolean
    inputTextViewTestID?: string
    /**
     * Goes to the input and is also read by `FieldError`, which needs the bottom margin to place
     * itself.
     */
    inputViewStyle?: StyleProp<ViewStyle>
    /**
     * Controls the error row by itself, so the row appears even if `errorMessage` is empty.
     */
    showInlineError?: boolean
    errorMessage?: string
    /** If false, an error shows no exclamation mark and doesn't change the title's colour. */
    showErrorLabel?: boolean
    errorMessageTestID?: string
    /**
     * Reaches the chosen input through `rest`, as does `setIsFocused`.
     */
    currentRef?: Ref<TextInputHandle>
    setIsFocused?: (isFocused: boolean) => void
    /** Only called without `isTypeCard`. */
    onBlur?: () => void
    /** Only called with `isTypeCard`. */
    onFocus?: () => void
    /**
     * Only has an effect with `isTypeCard`, like `rightIconTestID`.
     */
    showInfoIcon?: boolean
    rightIconTestID?: string
  }

export default function KXInputView({
  title = '',
  showTitle = true,
  titleViewTestID = '',
  titleLabelStyle,
  isTypeCard = false,
  inputTextViewTestID = '',
  inputViewStyle,
  showInlineError = false,
  errorMessage = '',
  showErrorLabel = true,
  errorMessageTestID = '',
  value = '',
  autoCapitalize = 'sentences',
  accessibilityLabel,
  onBlur,
  onFocus,
  disableSpecialCharNumbers,
  disableSpecialCharAlphabets,
  disableCharsForExpiry,
  isPhone,
  showInfoIcon,
  rightIconTestID,
  ...rest
}: KXInputViewProps) {
  // `rest` comes first, so that the values prepared here win. The filter flags and the two focus
  // callbacks were taken out of it before, because the plain input would hand unknown props on to
  // its text input. An empty label falls back to the title, since `||` treats it like a missing
  // one.
  const input = {
    ...rest,
    value,
    autoCapitalize,
    accessibilityLabel: accessibilityLabel || title,
    'aria-invalid': showInlineError,
    style: inputViewStyle,
    testID: inputTextViewTestID,
  }
  return (
    <View>
      {showTitle && (
        <FieldTitle
          title={title}
          hasError={showErrorLabel && showInlineError}
          style={titleLabelStyle}
          testID={titleViewTestID}
        />
      )}
      {isTypeCard ? (
        <KXTextInputCard
          {...input}
          onFocus={onFocus}
          disableSpecialCharNumbers={disableSpecialCharNumbers}
          disableSpecialCharAlphabets={disableSpecialCharAlphabets}
          disableCharsForExpiry={disableCharsForExpiry}
          isPhone={isPhone}
          showInfoIcon={showInfoIcon}
          rightIconTestID={rightIconTestID}
        />
      ) : (
        <KXTextInput {...input} showError={showInlineError} onTextInputBlur={onBlur} />
      )}
      {showInlineError && (
        <FieldError
          message={errorMessage}
          hasMark={showErrorLabel}
          inputViewStyle={inputViewStyle}
          testID={errorMessageTestID}
        />
      )}
    </View>
  )
}

type FieldTitleProps = {title: string; hasError: boolean; style?: StyleProp<TextStyle>; testID: string}

/**
 * The error colour is limited to the second brand. In the other brand `hasError` changes nothing.
 */
export function FieldTitle({title, hasError, style, testID}: FieldTitleProps) {
  return (
    <Text
      accessibilityLabel={title}
      style={[styles.title, style, isAppZV() && hasError && styles.titleWithError]}
      testID={testID}
    >
      {title}
    </Text>
  )
}

type FieldErrorProps = {
  message: string
  hasMark?: boolean
  inputViewStyle?: StyleProp<ViewStyle>
  testID: string
}

/**
 * The alert role lets a screen reader announce the message when the row appears. The text may
 * shrink, so a long message wraps beside the mark and doesn't push past the edge.
 */
export function FieldError({message, hasMark = true, inputViewStyle, testID}: FieldErrorProps) {
  return (
    <View style={[styles.errorRow, getPlaceUnder(inputViewStyle)]}>
      {hasMark && <Glyphs.ExclamationIcon size={20} color={readColor(Core.Support.error)} />}
      <Text accessibilityLabel={message} accessibilityRole="alert" style={styles.error} testID={testID}>
        {message}
      </Text>
    </View>
  )
}

/** Moves the input's bottom margin below the error, so that the error is close to the input. */
const getPlaceUnder = (inputViewStyle: StyleProp<ViewStyle>): ViewStyle => {
  // The order below follows React Native's precedence: the specific margin wins over the vertical
  // one, and that over the general one. A missing style flattens to undefined, hence the empty
  // object.
  const {marginBottom, marginVertical, margin} = StyleSheet.flatten(inputViewStyle) ?? {}
  // Margins that aren't numbers, such as 'auto' or a percentage, turn into NaN and count as 0, as
  // does a missing margin.
  const space = Number(marginBottom ?? marginVertical ?? margin) || 0
  // With an input margin of 16 and `HD(4)` equal to 4, the top margin is 4 - 16 = -12. The error
  // then starts 16 - 12 = 4 below the input, and the 16 follow below the error instead.
  return {marginTop: HD(4) - space, marginBottom: space}
}

const styles = StyleSheet.create({
  title: {...KXStyle.preset09_bold, marginBottom: HD(4)},
  titleWithError: {color: readColor(Core.Support.error)},
  errorRow: {flexDirection: 'row', alignItems: 'center', gap: WD(5)},
  error: {...KXStyle.preset10, flexShrink: 1, color: readColor(Core.Support.error)},
})
