import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {getLocalizedString} from '../../../localization/localization'
import {Text} from '../../text/Text'
import {HD} from '../../tokens/scaling'
import {KXStyle} from '../../tokens/textPresets'

export function SponsoredCaption({style, testID}: {style?: StyleProp<TextStyle>; testID?: string}) {
  const text = getLocalizedString('tavloCouponBannerAd.sponsored')
  return (
    <Text accessibilityLabel={text} testID={testID} style={[styles.caption, style]}>
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({caption: {...KXStyle.preset10, lineHeight: HD(20), textAlign: 'right'}})
