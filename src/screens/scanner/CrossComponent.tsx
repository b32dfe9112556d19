import {StyleSheet} from 'react-native'
import {Glyphs} from '../../assets/icons/Glyphs'
import {Touchable} from '../../components/buttons/Touchable'
import {Core, readColor} from '../../components/tokens/colors'
import {WD} from '../../components/tokens/scaling'
import {getLocalizedString} from '../../localization/localization'

/** Closes a result. */
export const CrossComponent = ({onPress}: {onPress: () => void}) => (
  <Touchable
    accessibilityHint={getLocalizedString('accessibilityHint.closeSection')}
    accessibilityLabel={getLocalizedString('accessibilityLabel.crossIconClick')}
    onPress={onPress}
    style={styles.cross}
    testID="KXScanOptionComponent:CrossImageId"
  >
    <Glyphs.CloseIcon size={16} color={readColor(Core.Neutral.n90)} />
  </Touchable>
)

const reach = 14

const styles = StyleSheet.create({
  cross: {position: 'absolute', zIndex: 1, top: -reach - 6, right: WD(20) - reach, padding: reach},
})
