/*
 * Wraps a list entry so that a swipe uncovers a delete button, and keeps at most one such row
 * open. The rows coordinate through the module variable `openRow`: a row that is about to open
 * closes the previous one and registers itself, and it withdraws when it unmounts or receives
 * another id. Deleting itself is left to the caller's `onDelete`.
 */
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable'
import {getLocalizedString} from '@/localization/localization'
import {Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'
import {useNoClickAfterDrag} from './useNoClickAfterDrag'

type SwipeToDeleteRowProps = {
  /** The entry's id. The row closes when it is recycled for another entry. */
  id: string | number
  onDelete: () => void
  children: ReactNode
  /** Replaces the button's text "Delete". */
  icon?: ReactNode
  deleteLabel?: string
  deleteHint?: string
  deleteTestID?: string
  /** For the red band that holds the button. */
  bandTestID?: string
  onOpenChange?: (isOpen: boolean) => void
  style?: StyleProp<ViewStyle>
  testID?: string
}

/**
 * Shared by the rows of all lists. A row that closes stays registered until another opens or it is
 * forgotten, so this is the row opened last, not necessarily one that is open now.
 */
let openRow: SwipeableMethods | null = null

/** Closes the open row when another one opens. */
const takeOver = (row: SwipeableMethods | null) => {
  // The comparison keeps a row that reports its opening twice from closing itself.
  if (openRow !== row) openRow?.close()
  openRow = row
}

/**
 * Clears the entry only if it is still this row's, because another row may have taken over in the
 * meantime.
 */
const forget = (row: SwipeableMethods | null) => {
  if (openRow === row) openRow = null
}

/**
 * A swipe to the left uncovers the delete button. Screen readers and the keyboard reach the button without a swipe.
 */
export function SwipeToDeleteRow({
  id,
  onDelete,
  children,
  icon,
  deleteLabel,
  deleteHint,
  deleteTestID = 'SwipeRow:Delete',
  bandTestID,
  onOpenChange,
  style,
  testID,
}: SwipeToDeleteRowProps) {
  const row = useRef<SwipeableMethods>(null)
  const frame = useNoClickAfterDrag()
  const [isOpen, setIsOpen] = useState(false)
  const word = getLocalizedString('notificationsInbox.deleteButton')

  // Lets the effect tell a new id from the first mount, when there is nothing to reset.
  const shownId = useRef(id)
  useEffect(() => {
    if (shownId.current !== id) row.current?.reset()
    shownId.current = id
    // Kept for the cleanup: by the time of an unmount `row.current` is already null, and `forget`
    // would no longer recognise the row.
    const shown = row.current
    return () => forget(shown)
  }, [id])

  // Runs when the movement starts, not when it ends, so the previous row closes while this one is
  // still opening.
  const report = (opens: boolean) => {
    if (opens) takeOver(row.current)
    setIsOpen(opens)
    onOpenChange?.(opens)
  }

  const remove = () => {
    // Closes first, so that the row doesn't stay open if the caller keeps the entry, for instance
    // after asking for confirmation.
    row.current?.close()
    onDelete()
  }

  // The button exists while the row is closed, so keyboard focus can land on it out of sight.
  // `onFocus` then opens the row, unless it is open already.
  const renderButton = () => (
    <View style={styles.band} testID={bandTestID}>
      <Touchable
        accessibilityLabel={deleteLabel ?? word}
        accessibilityHint={deleteHint}
        onFocus={() => isOpen || row.current?.openRight()}
        onPress={remove}
        style={styles.button}
        testID={deleteTestID}
      >
        {icon ?? <Text style={styles.word}>{word}</Text>}
      </Touchable>
    </View>
  )

  // The accessibility action calls `onDelete` directly, since no swipe has opened the row that
  // would have to be closed.
  return (
    <View
      ref={frame}
      accessibilityActions={[{name: 'delete', label: word}]}
      onAccessibilityAction={({nativeEvent}) => nativeEvent.actionName === 'delete' && onDelete()}
      testID={testID}
    >
      <Swipeable
        ref={row}
        overshootRight={false}
        rightThreshold={WD(30)}
        renderRightActions={renderButton}
        onSwipeableWillOpen={() => report(true)}
        onSwipeableWillClose={() => report(false)}
        childrenContainerStyle={[styles.content, style]}
      >
        {children}
      </Swipeable>
    </View>
  )
}

/**
 * The content needs its opaque background to cover the red band while the row is closed. The
 * band's width is how far the row slides: WD(90), of which a drag of WD(30), a third, is enough to
 * open it.
 */
const styles = StyleSheet.create({
  content: {backgroundColor: readColor(Core.white)},
  band: {width: WD(90), backgroundColor: readColor(Core.Support.sale)},
  button: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  word: {...KXStyle.preset09_bold, color: readColor(Core.white)},
})
