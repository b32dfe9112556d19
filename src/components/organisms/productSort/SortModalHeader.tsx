/*
 * Lays out the top row of the sort sheet: a close button, a centred title, and a text link or
 * second button position on the right. It holds no state and passes presses to its parent. The
 * favorite flag moves the close button from left to right and takes the place of the link.
 */
import {StyleSheet, View} from 'react-native'
import {CloseButton} from '@/components/buttons/CloseButton'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

type SortModalHeaderProps = {
  /**
   * Keeps the left button even for favorites and changes its accessibility label. With both flags
   * set, there is a button on each side.
   */
  showBackIcon?: boolean
  /**
   * Runs for the close button on either side, not just the left one.
   */
  onLeftTitlePress?: () => void
  middleTitle?: string
  /**
   * The link's text, ignored when `isFavoriteSort` is set.
   */
  rightTitle?: string
  onRightTitlePress?: () => void
  /** Shows the close button on the right, and no link. */
  isFavoriteSort?: boolean
}

export function SortModalHeader({
  showBackIcon = false,
  onLeftTitlePress,
  middleTitle = '',
  rightTitle = '',
  onRightTitlePress,
  isFavoriteSort = false,
}: SortModalHeaderProps) {
  // Both positions share the handler and style and differ only in test ID and spoken label.
  const closeButton = (testID: string, label: string) => (
    <CloseButton
      testID={testID}
      accessibilityLabel={label}
      onPress={onLeftTitlePress}
      style={styles.button}
    />
  )
  // The close button and the link on the right share a test ID, which stays unambiguous because
  // `isFavoriteSort` lets only one of them render.
  return (
    <View testID="SortModalHeader:MainContainer" style={styles.row}>
      <View testID="SortModalHeader:LeftContainer" style={[styles.side, styles.left]}>
        {(showBackIcon || !isFavoriteSort) &&
          closeButton('SortModalHeader:CrossButton', showBackIcon ? 'Go back button' : 'Close Button')}
      </View>
      <View testID="SortModalHeader:MiddleContainer" style={styles.middle}>
        <Text accessibilityRole="header" numberOfLines={1} style={KXStyle.preset05_bold}>
          {middleTitle}
        </Text>
      </View>
      <View style={[styles.side, styles.right]}>
        {isFavoriteSort && closeButton('SortModalHeader:RightButton', 'Close Button')}
        {!isFavoriteSort && rightTitle !== '' && (
          <Touchable testID="SortModalHeader:RightButton" onPress={onRightTitlePress} style={styles.button}>
            <Text testID="SortModalHeader:ButtonText" style={styles.link}>
              {rightTitle}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  )
}

/**
 * Both sides have the same fixed width, so the title stays centred even when one side is empty.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', height: HD(48)},
  side: {width: WD(88)},
  left: {alignItems: 'flex-start'},
  right: {alignItems: 'flex-end'},
  middle: {flex: 1, alignItems: 'center'},
  button: {height: HD(44), justifyContent: 'center', paddingHorizontal: WD(20)},
  link: {...KXStyle.preset08, textDecorationLine: 'underline'},
})
