/*
 * Combines a draggable knob with a category overlay that moves along with it. `useKnobDrag` turns
 * the drag into scroll offsets and into the shifts of both views. A tap on the knob fades the
 * overlay in or out, whereas a drag shows it at once. The caller holds `isNavShowing`, which
 * decides whether the overlay is mounted; the opacity lives here.
 */
import {useState} from 'react'
import {Animated, type PointerEvent, Pressable, StyleSheet, View} from 'react-native'
import {HD, WD} from '@/components/tokens/scaling'
import {isBrowser} from '@/platform/system'
import type {AdPageRecord} from '@/types/weeklyAd'
import {NavigationListComponent} from './NavigationListComponent'
import {ScrollCircle} from './ScrollCircle'
import {useKnobDrag} from './useKnobDrag'

type ScrollerProps = {
  pages: AdPageRecord[]
  currentPage?: AdPageRecord
  totalHeight: number
  isNavShowing: boolean
  setIsNavShowing: (isShowing: boolean) => void
  onScrollTo: (offset: number) => void
  onNavItemPress: (pageIndex: number) => void
}

/** The pointer moves faster than the knob. Browsers would end the drag with a click on the page below it. */
const keepPointer = ({target, nativeEvent}: PointerEvent) => {
  if (isBrowser) (target as unknown as Element).setPointerCapture(nativeEvent.pointerId)
}

/** The knob that scrolls through the pages, and the category overlay beside it. Other touches reach the pages. */
export function ScrollerHandleComponent({
  pages,
  currentPage,
  totalHeight,
  isNavShowing,
  setIsNavShowing,
  onScrollTo,
  onNavItemPress,
}: ScrollerProps) {
  // Created once, so a fade carries on across renders.
  const [opacity] = useState(() => new Animated.Value(0))
  const {panHandlers, knobShift, overlayShift} = useKnobDrag({
    totalHeight,
    onScrollTo,
    // Touching the knob while the overlay is open has already started a fade-out. Setting the
    // value stops that animation, so its callback gets `finished` as false and doesn't remove the
    // overlay during the drag.
    onStart: () => {
      opacity.setValue(1)
      setIsNavShowing(true)
    },
  })

  // The native driver isn't available in browsers, where the animation runs in JavaScript.
  const fadeTo = (toValue: number) =>
    Animated.timing(opacity, {toValue, duration: 200, useNativeDriver: !isBrowser})

  const showOverlay = () => {
    // The opacity can still be 1 after a drag or a chosen category, and without this reset the
    // overlay would appear without a fade.
    opacity.setValue(0)
    fadeTo(1).start()
    setIsNavShowing(true)
  }

  // The overlay stays mounted until the fade is complete, as removing it earlier would cut the
  // animation off. An interrupted fade leaves it showing.
  const hideOverlay = () => fadeTo(0).start(({finished}) => finished && setIsNavShowing(false))

  return (
    <View testID="ScrollerHandleComponent:Wrapper" style={styles.layer}>
      {isNavShowing && (
        <View testID="ScrollerHandleNavigationListComponent" style={styles.layer}>
          <Pressable
            testID="ScrollerHandleNavigationListComponent:WrapperPressable"
            accessible={false}
            tabIndex={-1}
            onPress={hideOverlay}
            style={styles.strip}
          />
          <Animated.View style={[styles.overlay, {transform: [{translateY: overlayShift}]}]}>
            {/* A separate view, because the fade uses the native driver and the shift doesn't. */}
            <Animated.View testID="ScrollerHandleNavigationListComponent:Wrapper" style={{opacity}}>
              <NavigationListComponent
                pages={pages}
                currentPage={currentPage}
                onNavItemPress={pageIndex => {
                  onNavItemPress(pageIndex)
                  // Choosing a category removes the overlay immediately, without a fade.
                  setIsNavShowing(false)
                }}
              />
            </Animated.View>
          </Animated.View>
        </View>
      )}
      <Animated.View
        testID="ScrollCircleAnimatedViewWrapperTestID"
        {...panHandlers}
        onPointerDown={keepPointer}
        style={[styles.knob, {transform: [{translateY: knobShift}]}]}
      >
        <ScrollCircle isNavShowing={isNavShowing} onToggle={isNavShowing ? hideOverlay : showOverlay} />
      </Animated.View>
    </View>
  )
}

/**
 * The layers fill the parent but don't take touches themselves; only their children do. The strip
 * covers the top of the overlay layer and ends short of the right edge, and a press on it fades
 * the overlay out.
 */
const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  strip: {height: HD(50), marginRight: WD(30)},
  overlay: {position: 'absolute', top: HD(10), right: WD(56)},
  knob: {position: 'absolute', top: HD(6), right: WD(6)},
})
