/*
 * Shows the app's version with its build number, and below it the trade mark line with the current
 * year. Both lines have a separate label for screen readers.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {VersionNumber} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import {toDeviceClock} from '@/utils/dates'

export function AccountSettingsFooter() {
  const {appVersion, buildVersion} = VersionNumber
  const heading = getLocalizedString('accountSettingsFooter.versionNumberHeading')
  // The parts are kept apart because they are joined twice. With 'A', 2030 and 'B' the screen
  // shows "A2030B", while the label puts each part on its own line. Any spaces on the screen must
  // therefore come from the localized texts.
  const tradeMark = [
    getLocalizedString('accountSettingsFooter.tradeMarkWithYear'),
    toDeviceClock().getUTCFullYear(),
    getLocalizedString('accountSettingsFooter.copyright'),
  ]
  return (
    <View style={styles.footer}>
      <Text
        accessibilityLabel={`${heading}:${appVersion}\n(${buildVersion})`}
        style={styles.line}
        testID="AccountSettingsFooter:VersionNumber"
      >
        {`${heading}${appVersion} (${buildVersion})`}
      </Text>
      <Text
        accessibilityLabel={tradeMark.join('\n')}
        style={styles.line}
        testID="AccountSettingsFooter:TradeMarkText"
      >
        {tradeMark.join('')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {gap: HD(4), paddingHorizontal: WD(20), paddingVertical: HD(24)},
  line: {...KXStyle.preset07, color: readColor(Core.Neutral.n70), textAlign: 'center'},
})
