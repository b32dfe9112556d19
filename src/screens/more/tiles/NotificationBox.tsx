/*
 * Shows the unread message count as a tile that opens the inbox, with a bell that depends on the
 * brand.
 */
import {Icons} from '@/assets/icons/Icons'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {openInbox} from '../ways'
import {Tile} from './Tile'

export function NotificationBox({unreadCount, testID}: {unreadCount: number; testID: string}) {
  const navigation = useNavigation()
  const title = getLocalizedString('notification.messages')
  // At 0 this line still shows the zero, but the badge disappears: the count is passed on as
  // undefined, which is what makes Tile leave it out.
  const detail = `${unreadCount} ${getLocalizedString('notification.unread')}`
  return (
    <Tile
      icon={isAppZV() ? <Icons.BellZV /> : <Icons.Bell />}
      badgeCount={unreadCount || undefined}
      title={title}
      detail={detail}
      accessibilityLabel={`${detail} ${title}`}
      onPress={() => openInbox(navigation)}
      testID={testID}
      titleTestID="NotificationBox:Messages"
      detailTestID="NotificationBox:unread"
    />
  )
}
