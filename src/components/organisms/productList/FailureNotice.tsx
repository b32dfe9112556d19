import {StyleSheet} from 'react-native'
import {getLocalizedString} from '../../../localization/localization'
import {Text} from '../../text/Text'
import {Core, readColor} from '../../tokens/colors'
import {HD, WD} from '../../tokens/scaling'
import {KXStyle} from '../../tokens/textPresets'

/** Says that a request has failed while the list stays as it was. */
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
