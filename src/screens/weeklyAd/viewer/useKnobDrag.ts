import {useEffect, useEffectEvent, useState} from 'react'
import {Animated, PanResponder} from 'react-native'

/** A drag this long runs through all pages. */
const FULL_TRAVEL = 400

const createDrag = (onStart: () => void) => {
  const position = new Animated.Value(0)
  let base = 0

  const end = (travel: number) => {
    const left = base + travel
    base = Math.min(FULL_TRAVEL, Math.max(0, left))
    if (base !== left)
      Animated.spring(position, {toValue: base, bounciness: 0, useNativeDriver: false}).start()
  }

  const {panHandlers} = PanResponder.create({
    // Ignores the small movements of a finger that only presses.
    onMoveShouldSetPanResponder: (_, {dy}) => Math.abs(dy) > 2,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: onStart,
    onPanResponderMove: (_, {dy}) => position.setValue(base + dy),
    onPanResponderRelease: (_, {dy}) => end(dy),
    onPanResponderTerminate: (_, {dy}) => end(dy),
  })
  return {position, panHandlers}
}

type KnobOptions = {
  totalHeight: number
  /** Only the function from the first render is called. */
  onStart: () => void
  onScrollTo: (offset: number) => void
}

/** The knob's drag. It continues from where the last one ended, and scrolls the pages. */
export const useKnobDrag = ({totalHeight, onStart, onScrollTo}: KnobOptions) => {
  const [{position, panHandlers}] = useState(() => createDrag(onStart))

  const follow = useEffectEvent((value: number) => onScrollTo((totalHeight / FULL_TRAVEL) * value))
  useEffect(() => {
    const listener = position.addListener(({value}) => follow(value))
    return () => position.removeListener(listener)
  }, [position])

  const shiftUpTo = (most: number) =>
    position.interpolate({inputRange: [0, Math.max(1, totalHeight)], outputRange: [0, most]})

  return {panHandlers, knobShift: shiftUpTo(600), overlayShift: shiftUpTo(200)}
}
