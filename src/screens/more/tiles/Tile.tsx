/*
 * Provides the pressable box with icon, title and optional detail that the shortcut tiles share,
 * together with the styles for the grid around them. A tile holds no state: callers hand in the
 * texts, the press handler and the test ids. The badge is positioned over the icon, so it takes no
 * room in the layout.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {NotificationCount} from './NotificationCount'

type TileProps = {
  icon: ReactNode
  /**
   * Only undefined hides the badge. A 0 would be drawn as a zero, so callers turn it into
   * undefined first.
   */
  badgeCount?: number
  title: string
  /** A second line, below the title. */
  detail?: string
  /**
   * Falls back to the title alone, so a caller with a detail passes a label that contains both.
   */
  accessibilityLabel?: string
  onPress: () => void
  testID: string
  titleTestID?: string
  detailTestID?: string
}

/** Takes as much of its row's width as the tile beside it. */
export function Tile({
  icon,
  badgeCount,
  title,
  detail,
  accessibilityLabel = title,
  onPress,
  testID,
  titleTestID,
  detailTestID,
}: TileProps) {
  // The handler is wrapped so that it gets no press event as an argument.
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      onPress={() => onPress()}
      style={styles.tile}
      testID={testID}
    >
      <View style={styles.icon}>
        {icon}
        {badgeCount !== undefined && (
          <View style={styles.badge}>
            <NotificationCount unreadCount={badgeCount} color={Core.brand} />
          </View>
        )}
      </View>
      <Text style={styles.title} testID={titleTestID}>
        {title}
      </Text>
      {detail ? (
        <Text style={KXStyle.preset07} testID={detailTestID}>
          {detail}
        </Text>
      ) : null}
    </Touchable>
  )
}

export const tileStyles = StyleSheet.create({
  grid: {gap: HD(16), marginHorizontal: WD(20), marginTop: HD(12), marginBottom: HD(16)},
  row: {flexDirection: 'row', gap: WD(16)},
})

/**
 * With flex 1, two tiles split their row evenly and a lone tile fills it. Aligning to the bottom
 * keeps the texts level when one tile's content is taller.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: WD(4),
    paddingVertical: HD(16),
    borderWidth: 1,
    borderRadius: WD(12),
    borderColor: readColor(Core.Neutral.n30),
  },
  icon: {marginBottom: HD(8)},
  badge: {position: 'absolute', top: 0, right: WD(-2)},
  title: {...KXStyle.preset07_bold, textAlign: 'center'},
})
