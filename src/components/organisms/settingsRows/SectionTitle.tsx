/*
 * Renders one bold heading whose text is also its accessibility label; the caller's `styles.title`
 * comes last in the style array, so it overrides the preset and the bottom margin.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

type SectionTitleProps = {title?: string; testID?: string; styles?: {title?: StyleProp<TextStyle>}}

export function SectionTitle({title, testID, styles: given}: SectionTitleProps) {
  return (
    <Text accessibilityLabel={title} style={[styles.title, given?.title]} testID={testID}>
      {title}
    </Text>
  )
}

const styles = StyleSheet.create({title: {...KXStyle.preset07_bold, marginBottom: HD(8)}})
