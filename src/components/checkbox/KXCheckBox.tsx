/*
 * Offers three elements behind one set of props: a mark that shows whether a rule is met, a
 * checkbox whose state belongs to the caller, and one that keeps its own state. `KXCheckBox` only
 * picks between them. Both checkboxes draw the same `Box` and differ in where `isChecked` comes
 * from and what a press does.
 */
import {useState} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {reachBeyond, Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, KX, WD} from '../tokens/scaling'

type KXCheckBoxProps = {
  content?: string
  type?: 'CheckBox' | 'ValidationCheckMark'
  /** For a `ValidationCheckMark`: whether the rule is met. */
  state?: boolean
  /** For an uncontrolled checkbox: replaces its state whenever this changes. */
  checkBoxValue?: boolean
  onClicked?: (isChecked: boolean) => void
  additionalAccessibilityLabel?: string
  /** True for a controlled checkbox, whose state is `checked`. */
  multiChecked?: boolean
  checked?: boolean
  onPress?: () => void
  testID?: string
}

export default function KXCheckBox(props: KXCheckBoxProps) {
  // The type is checked first, so `multiChecked` has no effect on a validation mark.
  if (props.type === 'ValidationCheckMark') return <ValidationMark {...props} />
  // These are different components to React, so changing `multiChecked` while mounted discards the
  // state that the checkbox has kept.
  return props.multiChecked ? <OwnedCheckBox {...props} /> : <KeepingCheckBox {...props} />
}

/**
 * Reads `state` alone and ignores `checked` and `checkBoxValue`. It is an image to screen readers
 * and can't be pressed.
 */
function ValidationMark({content = '', state, testID = ''}: KXCheckBoxProps) {
  const label = state ? 'accessibilityLabel.validationApproved' : 'accessibilityLabel.validationPending'
  return (
    <View style={styles.validationRow} testID={testID}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={getLocalizedString(label)}
        style={styles.validationMark}
      >
        {state ? <Icons.UserConsentGreen /> : <Icons.UserConsentGrey />}
      </View>
      <Label style={styles.validationText}>{content}</Label>
    </View>
  )
}

/**
 * A press only notifies the caller, without a value. The box looks the same until the caller
 * passes another `checked`.
 */
function OwnedCheckBox({content = '', checked = false, onPress, testID = ''}: KXCheckBoxProps) {
  return (
    <Box
      isChecked={checked}
      spokenText={content || stateText(checked)}
      content={content}
      onPress={() => onPress?.()}
      testID={testID}
    />
  )
}

function KeepingCheckBox({
  content = '',
  checkBoxValue = false,
  onClicked,
  additionalAccessibilityLabel = '',
  testID = '',
}: KXCheckBoxProps) {
  const [isChecked, setIsChecked] = useState(checkBoxValue)
  // Remembers the last value from the caller, to tell a new value from a mere rerender. If the
  // user ticks the box and the caller renders again with `false` as before, the tick stays.
  const [givenValue, setGivenValue] = useState(checkBoxValue)
  if (givenValue !== checkBoxValue) {
    // Set during rendering, so React renders again before it shows the outdated state. Without
    // this line the condition would stay true and the rendering would never end.
    setGivenValue(checkBoxValue)
    setIsChecked(checkBoxValue)
  }

  const toggle = () => {
    setIsChecked(!isChecked)
    // Passes the new state, not the one before the press.
    onClicked?.(!isChecked)
  }

  return (
    <Box
      isChecked={isChecked}
      spokenText={`${stateText(isChecked)}  ${additionalAccessibilityLabel}`}
      content={content}
      onPress={toggle}
      testID={testID}
    />
  )
}

/**
 * Follows the app's language, so the spoken state has to be looked up at each render.
 */
const stateText = (isChecked: boolean) =>
  getLocalizedString(isChecked ? 'accessibilityLabel.checked' : 'accessibilityLabel.unChecked')

type BoxProps = {
  isChecked: boolean
  /**
   * Replaces the icon as the name of the checkbox. The visible label is a separate text beside it.
   */
  spokenText: string
  content: string
  onPress: () => void
  testID: string
}

function Box({isChecked, spokenText, content, onPress, testID}: BoxProps) {
  const SelectedCheckbox = isAppZV() ? Icons.ZVSelectedCheckbox : Icons.KXSelectedCheckbox
  // Only the ticked icon depends on the brand. The capital letter is needed for JSX to treat the
  // variable as a component.
  const Mark = isChecked ? SelectedCheckbox : Icons.UnSelectedCheckbox
  return (
    <View style={styles.row} testID={testID}>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={spokenText}
        aria-checked={isChecked}
        onPress={onPress}
        style={styles.reach}
      >
        <Mark width={WD(18)} height={HD(18)} />
      </Touchable>
      <Label style={styles.text}>{content}</Label>
    </View>
  )
}

/**
 * Renders nothing for an empty text, so a checkbox without content has no blank text element
 * beside it.
 */
function Label({children, style}: {children: string; style: StyleProp<TextStyle>}) {
  return children !== '' && <Text style={[styles.label, style]}>{children}</Text>
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  validationRow: {flexDirection: 'row', alignItems: 'center'},
  // Aligns the box with the first line of its label.
  reach: {...reachBeyond(WD(13)), marginTop: HD(-12), marginRight: WD(-5)},
  validationMark: {marginRight: WD(8)},
  label: {flex: 1},
  text: {fontSize: KX(14), lineHeight: KX(20), color: readColor(Core.Neutral.n90)},
  validationText: {fontSize: KX(12), lineHeight: KX(16), color: readColor(Core.Neutral.n80)},
})
