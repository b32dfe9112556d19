/*
 * Renders a list's heading, which screen readers announce as a header. An absent or empty title
 * renders nothing, so no padding is left behind.
 */
import {StyleSheet} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

export const ListTitle = ({title, testID}: {title?: string; testID?: string}) =>
  title ? (
    <Text testID={testID} accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  ) : null

const styles = StyleSheet.create({
  title: {...KXStyle.preset06_bold, paddingTop: HD(16), paddingHorizontal: WD(20)},
})
