/*
 * Greets the shopper by first name or shows the guest title. The name alone decides, not the login
 * status, so a signed-in shopper whose profile has no first name also sees the guest title.
 */
import {StyleSheet} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useProfile} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'

/** Zolvane's greeting. */
export function HomeTitle() {
  const firstName = useProfile()?.firstName
  return (
    <Text accessibilityRole="header" style={styles.title} testID="HeaderName:testID">
      {firstName
        ? `${getLocalizedString('Home.headerTitle')} ${firstName}`
        : getLocalizedString('Home.guestHeaderTitle')}
    </Text>
  )
}

const styles = StyleSheet.create({
  title: {...KXStyle.preset07_bold, paddingTop: HD(12), paddingHorizontal: WD(20)},
})
