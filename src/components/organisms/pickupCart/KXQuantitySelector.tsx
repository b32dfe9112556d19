/*
 * Lets the shopper change a count by one or pick it from a list. The parent owns `count`, and the
 * buttons and the list report the wanted number through `setCount`. Opening the list first
 * measures the count box in the window, because the popup is placed from those coordinates. The
 * measured place outlives the closing for a moment, and `open` uses it to tell a fresh tap from
 * one that came with the closing.
 */
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {PRODUCT_COUNTER_ICON_TYPE_ADD, PRODUCT_COUNTER_ICON_TYPE_REMOVE} from '@/utils/constants/cart'
import {getCountText, KXQuantitySelectorPopup} from './KXQuantitySelectorPopup'

/** For this long after closing, a tap on the count doesn't open the list again. */
const REOPEN_MS = 100

type KXQuantitySelectorProps = {
  /**
   * The buttons are disabled only when `count` equals a limit, so the parent must keep it between
   * `minCount` and `maxCount`. A count already past a limit could be moved further away.
   */
  minCount: number
  maxCount: number
  count: number
  setCount: (count: number) => void
  /**
   * Affects the text in the box; the popup's list still marks its highest count.
   */
  hideMaxLabel?: boolean
}

/** The count between a minus and a plus button. A tap on it lists all counts. 116 points wide unless stretched. */
export function KXQuantitySelector({
  minCount,
  maxCount,
  count,
  setCount,
  hideMaxLabel,
}: KXQuantitySelectorProps) {
  const countBox = useRef<View>(null)
  // Set while the list is open and for REOPEN_MS afterwards.
  const [place, setPlace] = useState<{x: number; y: number}>()
  const [isOpen, setIsOpen] = useState(false)

  // Starts counting when the list closes. If it opens again at another place in the meantime, the
  // cleanup cancels the timer, so the new place isn't erased under the open list.
  useEffect(() => {
    if (isOpen || !place) return
    const timer = setTimeout(() => setPlace(undefined), REOPEN_MS)
    return () => clearTimeout(timer)
  }, [isOpen, place])

  const open = () =>
    countBox.current?.measureInWindow((x, y) => {
      // A box at y 300 opens the list and leaves 300 in `place`. A tap 50 ms after closing
      // measures 300 again and is ignored; after 100 ms `place` is empty and the same tap opens
      // it. A missing or zero y is ignored too.
      if (!y || y === place?.y) return
      setPlace({x, y})
      setIsOpen(true)
    })

  // Choosing the current count also closes the list and calls `setCount`.
  const choose = (chosen: number) => {
    setIsOpen(false)
    setCount(chosen)
  }

  const text = hideMaxLabel ? String(count) : getCountText(count, maxCount)
  return (
    <View style={styles.row} testID="quantitySelector:Container">
      <CountActionIcon
        iconType={PRODUCT_COUNTER_ICON_TYPE_REMOVE}
        disabled={count === minCount}
        onPressAction={() => setCount(count - 1)}
        testID="CountAction:RemoveButton"
      />
      <View ref={countBox} collapsable={false} style={styles.countBox}>
        <Touchable
          accessibilityLabel={`${getLocalizedString('bottomSheet.quantity')} ${text}`}
          onPress={open}
          style={styles.count}
          testID="pressCount:Touchable"
        >
          <Text numberOfLines={1} style={KXStyle.preset08_bold} testID="count:Text">
            {text}
          </Text>
        </Touchable>
      </View>
      <CountActionIcon
        iconType={PRODUCT_COUNTER_ICON_TYPE_ADD}
        disabled={count === maxCount}
        onPressAction={() => setCount(count + 1)}
        testID="CountAction:AddButton"
      />
      {isOpen && (
        <KXQuantitySelectorPopup
          isModalOpen
          maxCount={maxCount}
          count={count}
          handleSetCount={choose}
          handleBackdropPress={() => setIsOpen(false)}
          viewTapOffset={place?.y}
          viewTapOffsetX={place?.x}
        />
      )}
    </View>
  )
}

/**
 * `iconType` has two uses: it selects the glyph and is spoken at the start of the button's label.
 */
type CountActionIconProps = {
  iconType: typeof PRODUCT_COUNTER_ICON_TYPE_ADD | typeof PRODUCT_COUNTER_ICON_TYPE_REMOVE
  disabled: boolean
  onPressAction: () => void
  testID: string
}

function CountActionIcon({iconType, disabled, onPressAction, testID}: CountActionIconProps) {
  const Glyph = iconType === PRODUCT_COUNTER_ICON_TYPE_ADD ? Glyphs.PlusIcon : Glyphs.MinusIcon
  return (
    <Touchable
      accessibilityLabel={`${iconType} ${getLocalizedString('bottomSheet.quantity')}`}
      disabled={disabled}
      hitSlop={{left: 4, right: 4}}
      onPress={onPressAction}
      style={styles.action}
      testID={testID}
    >
      <Glyph size={16} color={readColor(disabled ? Core.Neutral.n30 : Core.Neutral.n90)} />
    </Touchable>
  )
}

/**
 * The minimum width is the sum of its parts: 35 + 44 + 35 plus two borders of 1 make 116. In a
 * wider row the count box takes the extra space and the buttons keep their width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minWidth: WD(116),
    height: HD(44),
    borderWidth: 1,
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n60),
    backgroundColor: readColor(Core.white),
  },
  action: {width: WD(35), alignItems: 'center', justifyContent: 'center'},
  countBox: {flexGrow: 1, minWidth: WD(44)},
  count: {flex: 1, alignItems: 'center', justifyContent: 'center'},
})
