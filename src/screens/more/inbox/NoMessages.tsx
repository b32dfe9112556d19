/*
 * Shows the inbox's empty state: a large icon, a heading and a line of explanation, centred in a
 * column. It has no state and fetches nothing; MessageCenter decides when the list counts as
 * empty, and swaps it for the message list.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

export function NoMessages() {
  return (
    <View style={styles.page}>
      <Icons.Notifications width={200} height={200} />
      <Text
        accessibilityRole="header"
        style={KXStyle.preset05_bold}
        testID="NotificationsInbox:NoMessagesHeading"
      >
        {getLocalizedString('notificationsInbox.noMessages')}
      </Text>
      <Text style={styles.text} testID="NotificationsInbox:NoMessagesSubHeading">
        {getLocalizedString('notificationsInbox.noMessagesSubHeading')}
      </Text>
    </View>
  )
}

/**
 * alignItems centres each block, but a text that wraps needs its own textAlign to centre its
 * lines.
 */
const styles = StyleSheet.create({
  page: {alignItems: 'center', gap: HD(10), paddingHorizontal: WD(20), paddingVertical: HD(24)},
  text: {...KXStyle.preset06, textAlign: 'center'},
})
