/*
 * Shows the counts from 1 to `maxCount` in a small panel over a dimmed window. It holds no state:
 * a press on a row reports that number, and a press on the backdrop, a close request from the
 * window or the accessibility escape gesture calls `handleBackdropPress`. The panel's position is
 * calculated from the place of the count box that opened it.
 */
import {Pressable, StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {ModalWindow} from '@/components/sheet/ModalWindow'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useIsFocused} from '@/hooks/useFocus'
import {getLocalizedString} from '@/localization/localization'
import {
  COUNTER_POPUP_MAX_HEIGHT,
  COUNTER_POPUP_MAX_WIDTH,
  COUNTER_POPUP_MAX_WIDTH_OFFSET,
  COUNTER_POPUP_MIN_HEIGHT,
  COUNTER_POPUP_MIN_WIDTH,
  COUNTER_POPUP_MIN_WIDTH_OFFSET,
} from '@/utils/constants/cart'

type KXQuantitySelectorPopupProps = {
  /**
   * Necessary but not sufficient: the screen must be focused too.
   */
  isModalOpen: boolean
  maxCount: number
  count: number
  handleSetCount: (count: number) => void
  handleBackdropPress: () => void
  /** The count box's top and left edge in the window. */
  viewTapOffset?: number
  viewTapOffsetX?: number
}

/**
 * The label goes directly before the number without a space, so any separator must be part of the
 * localized text. With a maximum of 5, only 5 gets it.
 */
export const getCountText = (count: number, maxCount: number) =>
  `${count === maxCount ? getLocalizedString('bopisInStorePickup.countMaxLabel') : ''}${count}`

/**
 * Sorts the box's left edge into three bands: below the minimum width there is no shift, below the
 * maximum width the smaller band's offset applies, and from there on the other. The edge is
 * compared unscaled; WD is applied to the result.
 */
const getLeftShift = (left: number) => {
  if (left < COUNTER_POPUP_MIN_WIDTH) return 0
  return WD(left < COUNTER_POPUP_MAX_WIDTH ? COUNTER_POPUP_MIN_WIDTH_OFFSET : COUNTER_POPUP_MAX_WIDTH_OFFSET)
}

/**
 * `top &&` keeps a missing or zero top at 0 instead of making it negative. Otherwise the panel
 * starts above the box by the scaled minimum height, and the cap keeps a box far down the window
 * from pushing the panel lower than the scaled maximum.
 */
export const getPopupPlace = (top = 0, left = 0) => ({
  top: top && Math.min(top - HD(COUNTER_POPUP_MIN_HEIGHT), HD(COUNTER_POPUP_MAX_HEIGHT)),
  left: getLeftShift(left),
})

export function KXQuantitySelectorPopup({
  isModalOpen,
  maxCount,
  count,
  handleSetCount,
  handleBackdropPress,
  viewTapOffset,
  viewTapOffsetX,
}: KXQuantitySelectorPopupProps) {
  // A modal window lies above all screens, so it is hidden when its own screen loses focus.
  // `isModalOpen` is untouched, and the list shows again on return if the parent hasn't closed it.
  const isFocused = useIsFocused()
  // A maximum of 3 gives 1, 2, 3; a maximum of 0 gives an empty panel.
  const counts = Array.from({length: maxCount}, (_, index) => index + 1)
  return (
    <ModalWindow
      visible={isModalOpen && isFocused}
      aria-label={getLocalizedString('bottomSheet.quantity')}
      onRequestClose={handleBackdropPress}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={handleBackdropPress}
        style={styles.backdrop}
        testID="KXQuantitySelectorPopup:Backdrop"
      />
      <View
        onAccessibilityEscape={handleBackdropPress}
        style={[styles.panel, getPopupPlace(viewTapOffset, viewTapOffsetX)]}
        testID="setPopupCountList:TestID"
      >
        {counts.map(number => (
          <Touchable
            key={number}
            onPress={() => handleSetCount(number)}
            style={[styles.row, number === count && styles.chosen]}
            testID={`setPopupCountAction:TestID_${number}`}
          >
            <Text numberOfLines={1} style={number === count ? KXStyle.preset08_bold : KXStyle.preset08}>
              {getCountText(number, maxCount)}
            </Text>
          </Touchable>
        ))}
      </View>
    </ModalWindow>
  )
}

/**
 * The panel's `marginLeft` is added to the calculated left, so a shift of 0 still leaves WD(38) to
 * the window's edge. The backdrop is a sibling of the panel, not its parent, so its opacity
 * doesn't fade the rows.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    opacity: 0.5,
    outlineWidth: 0,
    outlineStyle: 'solid',
    backgroundColor: readColor(Core.Common.backdropColor),
  },
  panel: {
    position: 'absolute',
    width: WD(80),
    marginLeft: WD(38),
    padding: WD(4),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n30),
    backgroundColor: readColor(Core.white),
  },
  row: {height: HD(32), alignItems: 'center', justifyContent: 'center', borderRadius: WD(4)},
  chosen: {backgroundColor: readColor(Core.Neutral.n20)},
})
