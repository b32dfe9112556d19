/*
 * Renders a block's title as a header for screen readers. The padded box is drawn even if the
 * title is missing or empty, so only the text disappears and the spacing stays.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

/** Positioned like the title of a carousel. */
export const BlockTitle = ({title, testID}: {title?: string; testID: string}) => (
  <View style={styles.box} testID={testID}>
    {title ? (
      <Text accessibilityRole="header" accessibilityLabel={title} style={KXStyle.preset05_bold}>
        {title}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({box: {paddingTop: HD(20), paddingBottom: HD(4), paddingHorizontal: WD(20)}})
