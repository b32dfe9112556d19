/*
 * Renders a description of limited width, in a colour that depends on the brand. The caller's
 * styles come last and win.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'

type SectionDescriptionProps = {
  description?: string
  testID?: string
  styles?: {container?: StyleProp<ViewStyle>; description?: StyleProp<TextStyle>}
}

/**
 * The prop is renamed to `given` because `styles` is already the style sheet below.
 */
export function SectionDescription({description, testID, styles: given}: SectionDescriptionProps) {
  const color = readColor(isAppZV() ? Core.Neutral.n90 : Core.Neutral.n70)
  return (
    <View style={[styles.container, given?.container]}>
      <Text
        accessibilityLabel={description}
        style={[styles.description, {color}, given?.description]}
        testID={testID}
      >
        {description}
      </Text>
    </View>
  )
}

/**
 * At a scale of 1, the text ends 14 before its container does. In a narrower parent both shrink to
 * the available width.
 */
const styles = StyleSheet.create({
  container: {width: WD(270), maxWidth: '100%'},
  description: {...KXStyle.preset09, width: WD(256), maxWidth: '100%'},
})
