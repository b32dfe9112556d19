/*
 * Shows the localized note that marks a sponsored product in a list tile. It takes no props and
 * checks nothing, so the caller decides when it appears.
 */
import {StyleSheet} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

export const SponsoredLabel = () => (
  <Text testID="ProductTile:SponsoredLabel" style={styles.label}>
    {getLocalizedString('productList.sponsored')}
  </Text>
)

const styles = StyleSheet.create({label: {...KXStyle.preset09, color: readColor(Core.Neutral.n70)}})
