/*
 * A banner without props or state, so whoever renders it decides when it appears and when it goes,
 * while its `alert` role marks it as important for screen readers.
 */
import {StyleSheet} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

/** Shown if a request has failed but the list still shows its previous products. */
export const FailureNotice = () => (
  <Text accessibilityRole="alert" testID="ProductList:Failure" style={styles.notice}>
    {getLocalizedString('error.message')}
  </Text>
)

const styles = StyleSheet.create({
  notice: {
    ...KXStyle.preset08,
    paddingVertical: HD(8),
    paddingHorizontal: WD(20),
    textAlign: 'center',
    backgroundColor: readColor(Core.Common.errorBackground),
  },
})
