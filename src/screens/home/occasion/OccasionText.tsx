/*
 * Draws a text block of the occasion page, leaving out the title or the text when it is missing.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import type {OccasionTextContents} from '@/types/content'

export function OccasionText({data: {title, text, centerText}}: {data: OccasionTextContents}) {
  // Without an exact true this is false, which React Native ignores in a style array.
  const alignment = centerText === true && styles.centered
  return (
    <View style={styles.block} testID="OccasionText">
      {title ? (
        <Text accessibilityRole="header" style={[styles.title, alignment]}>
          {title}
        </Text>
      ) : null}
      {text ? <Text style={[styles.text, alignment]}>{text}</Text> : null}
    </View>
  )
}

/**
 * The presets are spread first so that the sizes after them win.
 */
const styles = StyleSheet.create({
  block: {gap: HD(8), padding: WD(20)},
  title: {...KXStyle.preset03_bold, fontSize: KX(24)},
  text: {...KXStyle.preset07, lineHeight: HD(24)},
  centered: {textAlign: 'center'},
})
