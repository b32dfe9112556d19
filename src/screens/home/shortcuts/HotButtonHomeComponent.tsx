/*
 * Draws a sideways scrolling row of shortcut buttons and handles their presses. A filter first
 * drops the buttons that do not suit the shopper, and the rest keep their order. A press opens the
 * link, or a prompt to complete the profile, and is then reported to analytics.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {showIncompleteProfilePrompt} from '@/components/organisms/couponClip/showIncompleteProfilePrompt'
import {HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {useUserLoginStatus} from '@/hooks/useStored'
import {readProfile} from '@/localStorage/profile'
import {useAppSelector} from '@/slices/hooks'
import {getWhatsNewSelector} from '@/slices/selectors'
import type {HotButtonItem, WhatsNewContent} from '@/types/content'
import {eventName} from '@/utils/analyticsNames'
import {AirshipURL} from '@/utils/appLinks'
import {MY_FAVORITE_TITLE} from '@/utils/constants/favorites'
import {readContent} from '@/utils/contentDocument'
import {GAManager} from '@/utils/GAManager'
import {isFrameLink, openFrameOrLink} from '../feed/blockLinks'
import {KXQuickButton} from './KXQuickButton'

const isShown = ({ctaURL, title}: HotButtonItem, stories: string | undefined, isSignedIn: boolean) => {
  // With a stories document, a What's New button depends on its items alone: an empty list hides
  // it. Without one, the button falls through to the rule below.
  if (stories && ctaURL?.includes(AirshipURL.WHATS_NEW)) {
    return Boolean(readContent<WhatsNewContent>(stories, {newItems: [{}]})?.newItems?.length)
  }
  // Guests lose the buttons whose title contains the favorites title.
  return isSignedIn || !title?.includes(MY_FAVORITE_TITLE)
}

export function HotButtonHomeComponent({data}: {data: HotButtonItem[]}) {
  const navigation = useNavigation()
  const isSignedIn = useUserLoginStatus()
  const stories = useAppSelector(state => getWhatsNewSelector(state).whatsNewContentData)
  // Counts the configured buttons, not the shown ones, and needs more than three for the narrow
  // size. On a page 380 wide, a signed-in shopper with four buttons gets (380 - 20) / 4 = 90 each,
  // and a guest gets (380 - 80) / 3 = 100.
  const width = isSignedIn && data.length > 3 ? (PAGE_WIDTH - 20) / 4 : (PAGE_WIDTH - 80) / 3
  const shown = data.filter(item => isShown(item, stories, isSignedIn))
  if (shown.length === 0) return null

  // `indexOf` finds the item because filtering keeps the same objects. With A hidden in [A, B, C],
  // a press on B reports position "2" of "3".
  const open = (item: HotButtonItem) => {
    // The profile is read at the press, so one completed since the last render counts. Frame links
    // skip this check.
    const needsProfile =
      !isFrameLink(item) && !readProfile()?.cid && item.ctaURL?.includes(AirshipURL.SHOPPING_LIST_PAGE)
    if (needsProfile) showIncompleteProfilePrompt(navigation, true)
    else openFrameOrLink(navigation, item)
    // The position and the total include hidden buttons.
    GAManager.trackEvent(eventName.HOT_BUTTON_CLICKS, {
      event_parameter5: item.title,
      event_parameter11: String(data.indexOf(item) + 1),
      event_parameter12: String(data.length),
    })
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.buttons}
      testID="hotButtonHomeComponent:TestId"
    >
      {shown.map(item => (
        <View key={data.indexOf(item)} style={{width}}>
          <KXQuickButton item={item} onButtonPress={() => open(item)} />
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  buttons: {gap: WD(8), paddingTop: HD(4), paddingBottom: HD(8), paddingHorizontal: WD(20)},
})
