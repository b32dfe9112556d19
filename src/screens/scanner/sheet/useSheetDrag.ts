import {useEffect, useEffectEvent, useState} from 'react'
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
  const [settled, setSettled] = useState(resting)
  const isKeyboardShown = useKeyboardHeight() > 0
  const lowest = isKeyboardShown ? FULLY_OPEN : resting

  const moveTo = (target: number) => {
    position.set(withSpring(target, spring))
    setSettled(target)
  }

  const rise = useEffectEvent(moveTo)
  useEffect(() => rise(resting), [resting])
  // The field for a code must be above the keyboard. Once that has hidden, the sheet stays where it is.
  useEffect(() => {
    if (isKeyboardShown) rise(FULLY_OPEN)
  }, [isKeyboardShown])

  const scrolling = Gesture.Native()
  const pan = Gesture.Pan()
    .withTestId('pan')
    .activeOffsetY([-10, 10])
    .failOffsetX([-20, 20])
    .simultaneousWithExternalGesture(scrolling)
    .onChange(({changeY}) => {
      'worklet'
      if (position.get() <= FULLY_OPEN && scrolled.get() > 0) return
      position.set(clampPosition(position.get() + changeY, lowest))
    })
    .onEnd(() => {
      'worklet'
      const target = getReleasePosition(position.get(), height)
      position.set(withSpring(target, spring))
      scheduleOnRN(setSettled, target)
    })

  const motion = useAnimatedStyle(() => ({transform: [{translateY: position.get() - FULLY_OPEN}]}))

  return {
    pan,
    scrolling,
    motion,
    /** How much of the sheet is below the visible area. */
    hiddenHeight: settled - FULLY_OPEN,
    /** Moves the sheet up until at most this much of it is hidden. */
    hideAtMost: (most: number) => {
      if (settled > FULLY_OPEN + most) moveTo(FULLY_OPEN + Math.max(most, 0))
    },
    noteScroll: (offset: number) => scrolled.set(offset),
  }
}
