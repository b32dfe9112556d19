/*
 * Draws an underlined text that can be pressed. The title is both the visible text and the
 * accessibility label, so the two can't differ.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'

type TextActionProps = {title: string; onPress?: () => void; textStyle?: StyleProp<TextStyle>; testID: string}

/** A small link such as "Add" or "Edit" that takes no more room than its text. */
export function TextAction({title, onPress, textStyle, testID}: TextActionProps) {
  // The wrapper calls onPress without arguments, so callers never receive the press event, and a
  // missing handler makes a press do nothing. The textStyle comes last and can override the link's
  // colour or underline.
  return (
    <Touchable accessibilityLabel={title} onPress={() => onPress?.()} style={styles.reach} testID={testID}>
      <Text style={[styles.text, textStyle]}>{title}</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  reach: reachBeyond(12, 14),
  text: {
    ...KXStyle.preset09_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})
