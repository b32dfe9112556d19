/*
 * Places the close button of a result over the corner of its parent, with a touch area larger than
 * the icon.
 */
import {StyleSheet} from 'react-native'
import {CloseButton} from '@/components/buttons/CloseButton'
import {WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'

/** Closes a result. */
export const CrossComponent = ({onPress}: {onPress: () => void}) => (
  <CloseButton
    accessibilityHint={getLocalizedString('accessibilityHint.closeSection')}
    accessibilityLabel={getLocalizedString('accessibilityLabel.crossIconClick')}
    onPress={onPress}
    style={styles.cross}
    testID="KXScanOptionComponent:CrossImageId"
  />
)

/**
 * Padding around the icon, which `top` and `right` subtract again. The icon therefore stays 6
 * above the parent's top edge (-14 - 6 + 14 = -6) whatever the value is.
 */
const reach = 14

const styles = StyleSheet.create({
  cross: {position: 'absolute', zIndex: 1, top: -reach - 6, right: WD(20) - reach, padding: reach},
})
