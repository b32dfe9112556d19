/*
 * Shows a one-line success message with a check icon and a coloured bar at its left edge. It keeps
 * no state or timer, so the parent decides how long it is shown.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '../text/Text'
import {Core, readColor, successBannerGround} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

/**
 * Exported so that other modules can find the banner and its icon by the same ids.
 */
export const containerTestId = 'success-banner:SuccessBanner'
export const successIconTestId = 'success-icon:SuccessBanner'

export function SuccessBanner({title}: {title: string}) {
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={styles.banner}
      testID={containerTestId}
    >
      <View style={styles.bar} />
      <View testID={successIconTestId}>
        <Icons.CheckFilledIcon />
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  )
}

/**
 * The bar is positioned absolutely and takes no part in the row's gaps; the padding of 20 keeps
 * the icon clear of its width of 4. `flexShrink` makes a long title end in an ellipsis within the
 * row.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    width: '100%',
    minHeight: HD(44),
    paddingHorizontal: WD(20),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(successBannerGround),
  },
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: WD(4),
    backgroundColor: readColor(Core.Support.success),
  },
  title: {...KXStyle.preset08_bold, flexShrink: 1},
})
