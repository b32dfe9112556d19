/*
 * Draws a row with an icon and a localized label, then the band that ends the section. It takes no
 * props and checks nothing, so the caller must decide whether the product gets it.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {pageStyles} from '../pageStyles'

/**
 * Sits on a plain `View` around the divider, so the divider can be found without passing a test ID
 * to `ViewDivider`.
 */
export const SnapEligibleDividerTestID = 'SnapEligible:divider-view'

export const SnapTile = () => (
  <>
    <View style={styles.row}>
      <Icons.SnapEligibleIcon />
      <Text style={KXStyle.preset07_bold}>{getLocalizedString('productDetail.snapEligible')}</Text>
    </View>
    <View testID={SnapEligibleDividerTestID}>
      <ViewDivider style={pageStyles.band} />
    </View>
  </>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingVertical: HD(16),
    paddingHorizontal: WD(20),
  },
})
