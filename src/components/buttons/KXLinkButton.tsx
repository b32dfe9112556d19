/*
 * Draws a text link whose text is also its accessibility label and test ID, so a new wording
 * changes how tests find it.
 */
import {type GestureResponderEvent, type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {KXStyle} from '../tokens/textPresets'
import {reachBeyond, Touchable} from './Touchable'

type KXLinkButtonProps = {
  linkText?: string
  onPress?: (event: GestureResponderEvent) => void
  textStyle?: StyleProp<TextStyle>
}

export function KXLinkButton({linkText, onPress, textStyle}: KXLinkButtonProps) {
  return (
    <Touchable testID={linkText} accessibilityLabel={linkText} onPress={onPress} style={styles.reach}>
      <Text style={[KXStyle.preset08_bold, textStyle, styles.link]}>{linkText}</Text>
    </Touchable>
  )
}

/**
 * `reach` adds 12 above and below for touch and takes it back by negative margins. `link` is
 * merged after the caller's `textStyle`, so size can change but colour and underline can't.
 */
const styles = StyleSheet.create({
  reach: reachBeyond(0, 12),
  link: {color: readColor(Core.Support.informationLink), textDecorationLine: 'underline'},
})
