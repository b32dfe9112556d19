import {useEffect, useState} from 'react'
import {Dimensions} from 'react-native'
import {Gesture} from 'react-native-gesture-handler'
import {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useKeyboardHeight} from '@/hooks/useKeyboardHeight'
import {clampPosition, FULLY_OPEN, getReleasePosition, getRestingPosition} from './sheetPositions'

const spring = {damping: 50, overshootClamping: true}

/**
 * Moves the scanner's sheet. A drag moves the sheet until it is fully open, and then scrolls the content until that is
 * back at its top. Drag and springs run on the UI thread.
 */
export const useSheetDrag = (portion: number) => {
  // Read once: Android may make the window smaller for the keyboard.
  const [height] = useState(() => Dimensions.get('window').height)
  const resting = getRestingPosition(height, portion)
  const position = useSharedValue(height)
  const scrolled = useSharedValue(0)
  const isKeyboardShown = useKeyboardHeight() > 0
  /** Where the shopper left the sheet. */
  const [released, setReleased] = useState(resting)
  /** The lowest position at which all that the content needs is visible. */
  const [lowest, setLowest] = useState(resting)
  // The field for a code must be above the keyboard. After that the sheet goes back, as it hides the camera's frame.
  const settled = isKeyboardShown ? FULLY_OPEN : Math.min(released, lowest)

  useEffect(() => position.set(withSpring(settled, spring)), [position, settled])

  const endDrag = (target: number) => {
    setReleased(target)
    setLowest(resting)
  }

  const scrolling = Gesture.Native()
  const pan = Gesture.Pan()
    .withTestId('pan')
    .enabled(!isKeyboardShown)
    .activeOffsetY([-10, 10])
    .failOffsetX([-20, 20])
    .simultaneousWithExternalGesture(scrolling)
    .onChange(({changeY}) => {
      'worklet'
      if (position.get() <= FULLY_OPEN && scrolled.get() > 0) return
      position.set(clampPosition(position.get() + changeY, resting))
    })
    .onEnd(() => {
      'worklet'
      const target = getReleasePosition(position.get(), height)
      position.set(withSpring(target, spring))
      scheduleOnRN(endDrag, target)
    })

  const motion = useAnimatedStyle(() => ({transform: [{translateY: position.get() - FULLY_OPEN}]}))

  return {
    pan,
    scrolling,
    motion,
    /** How much of the sheet is below the visible area. */
    hiddenHeight: settled - FULLY_OPEN,
    /** Keeps the sheet so high that at most this much of it is hidden, until the next drag. */
    hideAtMost: (most: number) => setLowest(FULLY_OPEN + Math.max(most, 0)),
    noteScroll: (offset: number) => scrolled.set(offset),
  }
}
