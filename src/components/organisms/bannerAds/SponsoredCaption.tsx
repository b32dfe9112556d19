/*
 * Renders the localized sponsored label that the ad banners share, with the same text for sight
 * and for screen readers.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

export function SponsoredCaption({style, testID}: {style?: StyleProp<TextStyle>; testID?: string}) {
  const text = getLocalizedString('tavloCouponBannerAd.sponsored')
  return (
    <Text accessibilityLabel={text} testID={testID} style={[styles.caption, style]}>
      {text}
    </Text>
  )
}

/**
 * The caller's style comes after this one and may override it. `KXBannerAdImage` reserves the same
 * `HD(20)` for the line.
 */
const styles = StyleSheet.create({caption: {...KXStyle.preset10, lineHeight: HD(20), textAlign: 'right'}})
