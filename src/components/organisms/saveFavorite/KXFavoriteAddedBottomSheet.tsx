/*
 * Draws a panel at the bottom of the page that rests at one of three heights and follows the
 * finger in between. `useKXFavoriteAddedBottomSheet` supplies the position and the result to show,
 * `useSnapDrag` reports a drag and picks a new position through `snapTo`, and `useGlide` animates
 * the height. The state of the list chooser is held by the panel too, because its Apply bar
 * affects the middle height.
 */
import {useState} from 'react'
import {Animated, StyleSheet, useWindowDimensions, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {CloseButton} from '@/components/buttons/CloseButton'
import {KXLinkButton} from '@/components/buttons/KXLinkButton'
import {dragGrip} from '@/components/sheet/dragGrip'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {inertWhen} from '@/platform/inert'
import {applyBarHeight, ListOfLists} from './ListOfLists'
import {floatingPanel} from './panelStyles'
import {useGlide} from './useGlide'
import {BOTTOM_SHEET_POSITIONS, useKXFavoriteAddedBottomSheet} from './useKXFavoriteAddedBottomSheet'
import {useListOfLists} from './useListOfLists'
import {useSnapDrag} from './useSnapDrag'

/**
 * The 4-point bar has a margin of (24 - 4) / 2 = 10 above and below, which adds up to this height.
 * Unlike the other two heights it isn't scaled.
 */
const handleHeight = 24
const topViewHeight = HD(80)
const maxContentHeight = HD(458)

/** Shows where a product was saved. Can be dragged up to change its lists. The page behind it stays usable. */
export function KXFavoriteAddedBottomSheet({bottomInset = 0}: {bottomInset?: number}) {
  // `Sheet` is mounted only while visible, so its measured height and its other state start afresh
  // at each showing.
  const sheet = useKXFavoriteAddedBottomSheet()
  return sheet.visible ? <Sheet {...sheet} bottomInset={bottomInset} /> : null
}

type SheetProps = ReturnType<typeof useKXFavoriteAddedBottomSheet> & {bottomInset: number}

function Sheet({index, hasFailed, sheetTitle, snapTo, expandList, closeList, bottomInset}: SheetProps) {
  const window = useWindowDimensions()
  // Called here and not inside `ListOfLists`, because `half` below needs `applyVisible`. The same
  // object is then spread into the list.
  const chooser = useListOfLists()
  // Higher at large font sizes.
  const [topHeight, setTopHeight] = useState(topViewHeight)
  // If `HD(458)` is 458, a window 800 high gives min(482, 624) = 482, and one 600 high gives
  // min(482, 468) = 468. The bottom inset is then subtracted, since the panel is raised by that
  // much.
  const highest = Math.min(handleHeight + maxContentHeight, 0.78 * window.height) - bottomInset
  // The Apply bar makes the sheet higher, so that it doesn't cover the lists.
  const half = Math.min(
    highest,
    300 + topHeight - topViewHeight + (chooser.applyVisible ? applyBarHeight : 0),
  )
  // `index` selects from this array, so its order must match the values of
  // `BOTTOM_SHEET_POSITIONS`. For example, with a top part of 100 instead of 80 and an Apply bar
  // of 72, `half` is 300 + 20 = 320, or 392 with the bar, unless `highest` is lower.
  const snapPoints = [handleHeight + topHeight, half, highest]
  const {draggedHeight, dragHandlers} = useSnapDrag(snapPoints, index, snapTo)
  // During a drag the dragged height replaces the snap point and the duration is 0, so the panel
  // keeps up with the finger. Without one it glides to the snap point in 300 ms.
  const {value: height} = useGlide(draggedHeight ?? snapPoints[index], {
    from: 0,
    duration: draggedHeight ? 0 : 300,
  })
  // The lists stay mounted below the visible part when collapsed, so they are hidden from screen
  // readers and made inert.
  const isCollapsed = index === BOTTOM_SHEET_POSITIONS.COLLAPSED

  return (
    <Animated.View style={[floatingPanel, {height, bottom: bottomInset}]} testID="BottomSheet:SavedTo">
      <View {...dragHandlers} style={dragGrip}>
        <View style={styles.handle} />
        <View onLayout={({nativeEvent}) => setTopHeight(nativeEvent.layout.height)} style={styles.top}>
          {hasFailed ? (
            <Icons.ErrorListIcon width={18} height={18} />
          ) : (
            <View style={styles.badge} testID="BottomSheet:SuccessBadge">
              <Glyphs.CheckIcon size={12} color={readColor(Core.white)} />
            </View>
          )}
          <View style={styles.texts}>
            <Text
              accessibilityRole="alert"
              numberOfLines={2}
              style={KXStyle.preset07_bold}
              testID="BottomSheet:SheetTitle"
            >
              {sheetTitle}
            </Text>
            <KXLinkButton linkText={getLocalizedString('shoppingList.moveOrAdd')} onPress={expandList} />
          </View>
          <CloseButton
            size={14}
            accessibilityLabel="close bottom sheet list"
            onPress={closeList}
            style={styles.close}
            testID="BottomSheet:CrossButton"
          />
        </View>
      </View>
      <View aria-hidden={isCollapsed} {...inertWhen(isCollapsed)} style={styles.chooser}>
        <ListOfLists {...chooser} />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: WD(47),
    height: 4,
    marginVertical: (handleHeight - 4) / 2,
    borderRadius: 2,
    backgroundColor: readColor(Core.Neutral.n30),
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    minHeight: topViewHeight,
    paddingBottom: HD(12),
    paddingLeft: WD(20),
    paddingRight: WD(5),
  },
  badge: {padding: WD(6), borderRadius: WD(12), backgroundColor: readColor(Core.Support.success)},
  texts: {flex: 1, alignItems: 'flex-start', gap: HD(4)},
  close: {padding: WD(15)},
  chooser: {flex: 1, overflow: 'hidden'},
})
