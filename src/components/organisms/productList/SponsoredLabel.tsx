import {StyleSheet} from 'react-native'
import {getLocalizedString} from '../../../localization/localization'
import {Text} from '../../text/Text'
import {Core, readColor} from '../../tokens/colors'
import {KXStyle} from '../../tokens/textPresets'

export const SponsoredLabel = () => (
  <Text testID="ProductTile:SponsoredLabel" style={styles.label}>
    {getLocalizedString('productList.sponsored')}
  </Text>
)

const styles = StyleSheet.create({label: {...KXStyle.preset09, color: readColor(Core.Neutral.n70)}})
