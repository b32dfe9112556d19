/*
 * Draws a text input that filters what is typed, with an optional hint beside it. The shown text
 * is kept here, so a dropped character never stays in the field, while the caller is told about
 * each change. Each change passes through the filter, then through the length limit, and then goes
 * to the state and the caller. The filter flags also decide whether the length is limited here or
 * by the native input.
 */
import {type Ref, useState} from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextInput as TextInputHandle,
  View,
  type ViewStyle,
} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {getLocalizedString} from '@/localization/localization'
import {Touchable} from '../buttons/Touchable'
import {TextInput, type TextInputProps} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {TooltipComponent} from '../tooltip/TooltipComponent'
import {cutText, type FilterModes, filterText, isCutByField} from './cardInputFilters'
import {fieldStyles} from './fieldStyles'
import {getFocusRing, noRing} from './focusRing'

export type KXTextInputCardProps = Omit<TextInputProps, 'ref' | 'style' | 'onFocus' | 'onBlur'> &
  FilterModes & {
    /** The initial text. Only read at mount. */
    value?: string
    /** Called with the typed text, including characters that the field drops. Text beyond `maxLength` is cut first. */
    onChangeText?: (text: string) => void
    currentRef?: Ref<TextInputHandle>
    setIsFocused?: (isFocused: boolean) => void
    onFocus?: () => void
    showInfoIcon?: boolean
    rightIconTestID?: string
    /** The style of the frame. */
    style?: StyleProp<ViewStyle>
  }

export default function KXTextInputCard({
  value = '',
  onChangeText,
  disableSpecialCharNumbers,
  disableSpecialCharAlphabets,
  isPhone,
  disableCharsForExpiry,
  currentRef,
  setIsFocused,
  onFocus,
  showInfoIcon = false,
  rightIconTestID = '',
  placeholder = '',
  maxLength,
  style,
  ...rest
}: KXTextInputCardProps) {
  // Later changes of `value` don't reach the field. To replace the text from outside, the caller
  // has to mount it again.
  const [text, setText] = useState(value)
  const [hasFocus, setHasFocus] = useState(false)
  const modes = {disableSpecialCharNumbers, disableSpecialCharAlphabets, isPhone, disableCharsForExpiry}
  // When true, the native input gets no `maxLength`. It would otherwise cut the typed text before
  // the filter has seen all of it.
  const cutsItself = isCutByField(modes)

  const change = (typed: string) => {
    // The filter also gets the text from before the change, so `text` must still hold the old
    // value here.
    const filtered = filterText(typed, text, modes)
    // The limit applies to the filtered text, so dropped characters don't use up space. The
    // comparison with undefined keeps a limit of 0 in force.
    const isTooLong = cutsItself && maxLength !== undefined && filtered.length > maxLength
    const taken = isTooLong ? cutText(filtered, text, maxLength) : filtered
    setText(taken)
    // With a limit of 5 in a mode that cuts here, a filtered text of 6 characters is cut, and the
    // caller gets the same text as the field. With 5 characters nothing is cut, and the caller
    // gets the text as typed, which may differ from what the field shows.
    onChangeText?.(isTooLong ? taken : typed)
  }

  return (
    <View style={[styles.frame, getFocusRing(hasFocus), style]}>
      <TextInput
        {...rest}
        ref={currentRef}
        placeholder={placeholder}
        maxLength={cutsItself ? undefined : maxLength}
        value={text}
        onChangeText={change}
        onFocus={() => {
          setHasFocus(true)
          setIsFocused?.(true)
          onFocus?.()
        }}
        onBlur={() => {
          setHasFocus(false)
          setIsFocused?.(false)
          // Spaces at the ends are kept during typing, since a trim at each change would remove
          // the space before the next word. This step doesn't call `onChangeText`.
          if (disableSpecialCharNumbers) setText(text.trim())
        }}
        style={[fieldStyles.textInRow, noRing]}
      />
      {showInfoIcon && <SecurityCodeHint testID={rightIconTestID} />}
    </View>
  )
}

/**
 * Keeps its own open state, so that opening the hint doesn't render the input again. The text
 * loses the spaces around its line breaks: 'a \n b' becomes 'a\nb', and no line starts with an
 * indent.
 */
function SecurityCodeHint({testID}: {testID: string}) {
  const [isOpen, setIsOpen] = useState(false)
  // Shared by the button and the tooltip, so either of them can close the hint.
  const toggle = () => setIsOpen(!isOpen)
  return (
    <TooltipComponent
      tooltipText={getLocalizedString('card.cardCVVInfo').replace(/ *\n */g, '\n')}
      backgroundColor={readColor(Core.Neutral.n90)}
      isCrossVisible={false}
      onTabs={false}
      position="bottom"
      adjustment={0}
      marginStart={WD(8)}
      showTooltip={isOpen}
      handleToolTip={toggle}
    >
      <Touchable
        accessibilityLabel={getLocalizedString('card.cardCVVInfoButton')}
        onPress={toggle}
        style={styles.hint}
        testID={testID}
      >
        <Icons.CardCVVInfo />
        <Glyphs.InformationIcon size={14} color={readColor(Core.Neutral.n60)} />
      </Touchable>
    </TooltipComponent>
  )
}

/**
 * The frame carries the field's look and padding, because the input and the hint share one row
 * inside it.
 */
const styles = StyleSheet.create({
  frame: {...fieldStyles.field, ...fieldStyles.row, paddingStart: WD(12), paddingEnd: WD(12)},
  hint: {flexDirection: 'row', alignItems: 'center', gap: WD(4), height: HD(44), paddingStart: WD(8)},
})
