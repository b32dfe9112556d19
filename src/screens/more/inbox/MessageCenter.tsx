/*
 * Shows the push inbox with its loader, empty state, permission prompt and a banner. Focus starts
 * a fetch through useAirshipInbox, which owns the messages and the stored unread count. Opening or
 * deleting a message asks the service first and then edits the local list, so the row changes
 * without another fetch. The permission prompt depends on the stored answer alone.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {KXLoader} from '@/components/loader/KXLoader'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {notificationStates} from '@/utils/pushNotifications'
import RouteNames from '@/utils/routeNames'
import {MessageItem} from './MessageItem'
import {NoMessages} from './NoMessages'
import {TurnOnNotifications} from './TurnOnNotifications'
import {useAirshipInbox} from './useAirshipInbox'

/**
 * Kept outside the component so that useBannerAds gets the same object on each render. It asks for
 * one slot with at most one ad, which is why the markup reads only the first banner of the first
 * slot.
 */
const bannerParams = {
  placement: BANNER_PLACEMENT.RUN_OF_SITE,
  bannerSlotIds: [{slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: 1}],
}

/**
 * Compares the answer saved in storage, not the system's current permission. A missing or
 * different value counts as not granted and shows the prompt.
 */
const isPushGranted = () =>
  LocalStorage.getItem(StorageKeys.PUSH_NOTIFICATIONS) === notificationStates.GRANTED

export function MessageCenter() {
  const navigation = useNavigation()
  const {inboxMessages, setInboxMessages, isLoading, fetchInboxMessages, markMessageAsRead, deleteMessage} =
    useAirshipInbox()
  const {bannerAds, handleBannerAdImpression} = useBannerAds(bannerParams)
  const notificationEnabled = useStored(isPushGranted)
  // Without it "No Messages" would flash before the first fetch starts.
  const [hasAsked, setHasAsked] = useState(false)

  // The fetch sets isLoading before hasAsked turns true, so there is no render in which both
  // checks let an unfetched, empty list through.
  useOnFocus(() => {
    fetchInboxMessages()
    setHasAsked(true)
  })

  // The unread count still goes down although the row is marked read here at once:
  // markMessageAsRead looks at the list of the render it came from, where the message was unread.
  // Opening a message that was already read leaves the count as it is.
  const handleViewMessage = (id: string) => {
    markMessageAsRead(id)
    navigation.navigate(RouteNames.inboxMessageDetailScreen, {messageId: id})
    setInboxMessages(messages => messages.map(one => (one.id === id ? {...one, isRead: true} : one)))
  }

  // The row leaves the list without waiting for the service, while the stored count changes only
  // after the service has confirmed.
  const handleDeleteMessage = (id: string) => {
    deleteMessage(id)
    setInboxMessages(messages => messages.filter(one => one.id !== id))
  }

  // isLoading is also true while a message is being marked or deleted, so the loader then replaces
  // the whole page, including the prompt and the banner.
  if (isLoading || !hasAsked) return <KXLoader style={styles.loader} testID="NotificationsInbox:Loader" />

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {!notificationEnabled && <TurnOnNotifications />}
      {inboxMessages.length === 0 ? (
        <NoMessages />
      ) : (
        <>
          <Text accessibilityRole="header" style={styles.heading} testID="NotificationsInbox:Heading">
            {getLocalizedString('notificationsInbox.heading')}
          </Text>
          <View style={styles.list} testID="NotificationsInbox:SwipeListView">
            {inboxMessages.map(message => (
              <RowBoundary key={message.id} item={message}>
                <MessageItem message={message} onView={handleViewMessage} onDelete={handleDeleteMessage} />
              </RowBoundary>
            ))}
          </View>
        </>
      )}
      <BannerAds
        adData={bannerAds?.[0]?.banners?.[0]}
        type={BANNER_TYPE.MEDIUM_BANNER}
        handleBannerAdImpression={handleBannerAdImpression}
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  loader: {alignItems: 'center', paddingVertical: HD(80)},
  content: {paddingBottom: HD(16)},
  heading: {...KXStyle.preset05_bold, marginHorizontal: WD(20), marginTop: HD(16), marginBottom: HD(4)},
  list: {marginBottom: HD(8)},
})
