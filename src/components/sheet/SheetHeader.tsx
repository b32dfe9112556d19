/*
 * Draws the top of a sheet: an optional grey handle and, below it, a row with an action, the title
 * and a close button. The row is left out when it would have none of the three, while the handle
 * depends on its own prop alone. Closing is left to the `onClose` of the caller, since the header
 * holds no state.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {CloseButton} from '../buttons/CloseButton'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

/**
 * `SheetWindow` sets `showHandle` from `closeOnSwipe` and spreads the caller's props after it, so
 * a value given by the caller wins.
 */
export type SheetHeaderProps = {
  title?: string
  titleTestID?: string
  /** The grey bar at the top, which shows that the sheet can be swiped. */
  showHandle?: boolean
  /** Default: true if there is a title. */
  showCloseButton?: boolean
  closeTestID?: string
  closeLabel?: string
  closeHint?: string
  /**
   * Changes the `size` passed to the button, while `styles.close` keeps its box at WD(44) by
   * HD(44).
   */
  closeIconSize?: number
  /** Opposite the close button, such as "Reset". */
  headerAction?: ReactNode
}

export const SheetHandle = ({testID}: {testID?: string}) => <View style={styles.handle} testID={testID} />

/**
 * A sheet without a title gets no close button unless `showCloseButton` is set, so it needs
 * another way to be closed.
 */
export function SheetHeader({
  title,
  titleTestID = 'BottomSheet:Title',
  showHandle,
  showCloseButton = Boolean(title),
  closeTestID = 'BottomSheet:Close',
  closeLabel = 'Close',
  closeHint,
  closeIconSize = 16,
  headerAction,
  onClose,
}: SheetHeaderProps & {onClose: () => void}) {
  // The conditions on the title are turned into booleans or null, because React Native doesn't
  // accept a bare string, even an empty one, outside a `Text`. Both side boxes are rendered even
  // when empty, which keeps the title between them.
  return (
    <>
      {showHandle && <SheetHandle testID="BottomSheet:Handle" />}
      {Boolean(title || showCloseButton || headerAction) && (
        <View style={[styles.row, Boolean(title) && styles.ruled]}>
          <View style={[styles.side, styles.start]}>{headerAction}</View>
          {title ? (
            <Text accessibilityRole="header" style={styles.title} testID={titleTestID}>
              {title}
            </Text>
          ) : null}
          <View style={[styles.side, styles.end]}>
            {showCloseButton && (
              <CloseButton
                size={closeIconSize}
                accessibilityLabel={closeLabel}
                accessibilityHint={closeHint}
                onPress={() => onClose()}
                style={styles.close}
                testID={closeTestID}
              />
            )}
          </View>
        </View>
      )}
    </>
  )
}

/**
 * The sides share the free width equally through `flex: 1`, so the title stays centred with only
 * one of them filled. The title may shrink, so a long one wraps before it pushes out the sides,
 * which keep at least WD(56).
 */
const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: WD(47),
    height: HD(4),
    marginTop: HD(8),
    marginBottom: HD(4),
    borderRadius: HD(2),
    backgroundColor: readColor(Core.Neutral.n30),
  },
  row: {flexDirection: 'row', alignItems: 'center', minHeight: HD(48), paddingVertical: HD(2)},
  ruled: {borderBottomWidth: 1, borderBottomColor: readColor(Core.Neutral.n20)},
  side: {flex: 1, minWidth: WD(56)},
  start: {alignItems: 'flex-start', paddingLeft: WD(20)},
  end: {alignItems: 'flex-end', paddingLeft: WD(12), paddingRight: WD(8)},
  title: {...KXStyle.preset06_bold, flexShrink: 1, textAlign: 'center'},
  close: {width: WD(44), height: HD(44), alignItems: 'center', justifyContent: 'center'},
})
