/*
 * Draws one link row for each entry of a fixed table of social networks. An entry joins a test ID
 * and an icon with two keys: one for the localized label, one for the address in
 * buildSettings.socialPages that a press opens. `as const` keeps those keys as literal types
 * instead of plain strings.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {buildSettings} from '@/platform/buildSettings'
import {openUrl} from '@/platform/links'
import {log} from '@/platform/log'

// biome-ignore format: one line per network
const networks = [
  ['SocialCTA:Facebook',  Icons.FacebookIcon,  'socialCTA.facebook',  'facebookUrl'],
  ['SocialCTA:Instagram', Icons.InstagramIcon, 'socialCTA.instagram', 'instagramUrl'],
  ['SocialCTA:Twitter',   Icons.TwitterIcon,   'socialCTA.twitter',   'twitterUrl'],
  ['SocialCTA:TikTok',    Icons.TikTokIcon,    'socialCTA.tikTok',    'tikTokUrl'],
  ['SocialCTA:Pinterest', Icons.PinterestIcon, 'socialCTA.pinterest', 'pinterestUrl'],
] as const

/** The brand's pages on the social networks; each brand's build sets its own addresses. */
export function SocialCTA() {
  // The test ID doubles as the React key, so it must stay unique in the table. A rejected openUrl
  // is logged here, which keeps it from becoming an unhandled rejection.
  return networks.map(([testID, Icon, text, page]) => (
    <Touchable
      key={testID}
      accessibilityRole="link"
      accessibilityLabel={getLocalizedString(text)}
      onPress={() => openUrl(buildSettings.socialPages[page]).catch(error => log('Page not opened:', error))}
      style={styles.row}
      testID={testID}
    >
      <View style={styles.icon}>
        <Icon width={20} height={20} color={readColor(Core.black)} />
      </View>
      <Text style={styles.label}>{getLocalizedString(text)}</Text>
    </Touchable>
  ))
}

/**
 * Flex 1 against 7 gives the icon an eighth of the width inside the padding, so the labels start
 * at the same place whatever the icon.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: HD(44), paddingHorizontal: WD(20)},
  icon: {flex: 1},
  label: {...KXStyle.preset08, flex: 7},
})
