/*
 * Draws a bordered box with an icon and a text, in error or warning colours. The icon is the same
 * in both cases, so only the colours and the space below tell them apart.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

export const descriptionTestId = 'StatusBannerComponent:description'

/**
 * Leaving out `errorType` gives the warning look, as the banner for the maximum count does.
 */
type StatusBannerProps = {description: string; errorType?: boolean}

export const StatusBannerComponent = ({description, errorType = false}: StatusBannerProps) => (
  <View style={[styles.box, errorType ? styles.error : styles.warning]}>
    <Icons.WarningInformation />
    <Text accessibilityLabel={description} style={styles.text} testID={descriptionTestId}>
      {description}
    </Text>
  </View>
)

/**
 * `flex: 1` on `text` makes a long description wrap beside the icon instead of running out of the
 * box.
 */
const styles = StyleSheet.create({
  box: {flexDirection: 'row', gap: WD(8), padding: WD(12), borderWidth: 1, borderRadius: WD(8)},
  // Adds up to 16 points with the gap of the pickup box.
  error: {
    marginBottom: HD(4),
    borderColor: readColor(Core.Support.error),
    backgroundColor: readColor(Core.Common.lightError),
  },
  warning: {
    borderColor: readColor(Core.Support.warning),
    backgroundColor: readColor(Core.Common.lightWarning),
  },
  text: {...KXStyle.preset08, flex: 1},
})
