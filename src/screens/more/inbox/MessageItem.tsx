/*
 * Draws one inbox message as a row that opens on a press and can be swiped to delete. The row
 * keeps only its open or closed state; viewing and deleting are passed up by message ID, so the
 * parent owns the list. An unread message gets a dot before its texts.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {SwipeToDeleteRow} from '@/components/lists/SwipeToDeleteRow'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {InboxMessage} from '@/platform/push'
import {convertToRedeemedTimeStamp, toDeviceClock} from '@/utils/dates'

type MessageItemProps = {message: InboxMessage; onView: (id: string) => void; onDelete: (id: string) => void}

/** "March 7, 2024", the month in the device's language. */
const formatSentDate = (sentDate: InboxMessage['sentDate']) => {
  // Expects milliseconds since 1970, as a number or as digits in a string: "1709812800000" gives
  // "March 7, 2024". A missing value becomes the text "undefined", which parses to NaN.
  const moment = toDeviceClock(Number.parseInt(String(sentDate), 10))
  // An unreadable date leaves the line empty instead of printing "NaN" as the year.
  if (Number.isNaN(moment.getTime())) return ''
  // The year is taken with a UTC getter because toDeviceClock has already moved the time to the
  // device's clock. A local getter would apply the time zone a second time and could give the
  // wrong year around New Year.
  return `${convertToRedeemedTimeStamp(moment)}, ${moment.getUTCFullYear()}`
}

export function MessageItem({message, onView, onDelete}: MessageItemProps) {
  const {id, title, text, date, sentDate, isRead} = message
  // Mirrors the swipe state reported by SwipeToDeleteRow. It is used to drop the swipe hint for
  // screen readers once the row is already open.
  const [isOpen, setIsOpen] = useState(false)
  return (
    <SwipeToDeleteRow
      id={id}
      onDelete={() => onDelete(id)}
      onOpenChange={setIsOpen}
      deleteTestID={`NotificationInBox:DeleteMessage${id}`}
    >
      <Touchable
        accessibilityHint={
          isOpen ? undefined : getLocalizedString('notificationsInbox.accessibilityLabel.swipeLeft')
        }
        onPress={() => onView(id)}
        style={styles.row}
        testID={`NotificationsInbox:ViewMessage${id}`}
      >
        {!isRead && <View style={styles.dot} testID="NotificationsInbox:UnreadDot" />}
        <View style={styles.texts}>
          <Text accessibilityLabel={text} style={KXStyle.preset07} testID="NotificationsInbox:MessageText">
            {title}
          </Text>
          <Text
            accessibilityLabel={date}
            style={[KXStyle.preset08, isAppZV() && styles.dateZV]}
            testID="NotificationsInbox:MessageDate"
          >
            {formatSentDate(sentDate)}
          </Text>
        </View>
        <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
      </Touchable>
    </SwipeToDeleteRow>
  )
}

/**
 * The texts take the remaining width, which pushes the caret to the right edge. The dot's radius
 * is half its side, which makes it round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingHorizontal: WD(20),
    paddingVertical: HD(12),
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
  },
  dot: {width: WD(10), height: WD(10), borderRadius: WD(5), backgroundColor: readColor(Core.Primary.p60)},
  texts: {flex: 1, gap: HD(2)},
  dateZV: {color: readColor(Core.Neutral.n70)},
})
