import {useEffect, useState} from 'react'
import {Animated, Easing, type GestureResponderEvent, type ViewProps} from 'react-native'
import {useReducedMotion} from '@/hooks/useReducedMotion'
import {isBrowser} from '@/platform/system'
import {sheetTiming} from './sheetTiming'

const closingDistance = 50
const dragSlop = 10
const useNativeDriver = !isBrowser

const slide = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {toValue, duration, easing: Easing.out(Easing.cubic), useNativeDriver})

/** Responder handlers that move `offset` during a downward drag. */
const createDrag = (offset: Animated.Value) => {
  let start = {x: 0, y: 0}
  const pulled = ({nativeEvent}: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - start.y)
  // Also after a swipe that closes the sheet, because `onClose` may keep it open.
  const settle = () => slide(offset, 0, sheetTiming.opening).start()

  return (onSwipe: () => void): ViewProps => ({
    onStartShouldSetResponderCapture: ({nativeEvent}) => {
      start = {x: nativeEvent.pageX, y: nativeEvent.pageY}
      return false
    },
    onStartShouldSetResponder: () => true,
    // Not by mouse when the drag starts on a button: the button would move along and be clicked at the end.
    onMoveShouldSetResponder: event =>
      (event.nativeEvent as {type?: string}).type !== 'mousemove' &&
      pulled(event) > Math.max(dragSlop, Math.abs(event.nativeEvent.pageX - start.x)),
    onResponderMove: event => offset.setValue(pulled(event)),
    onResponderTerminationRequest: () => false,
    onResponderTerminate: settle,
    onResponderRelease: event => {
      settle()
      if (pulled(event) > closingDistance) onSwipe()
    },
  })
}

/** Slides a sheet of the given height in and out, and moves it with a drag. */
export const useSheetMotion = (isOpen: boolean, height: number, onSwipe: () => void) => {
  const isMotionReduced = useReducedMotion()
  const [shown] = useState(() => new Animated.Value(sheetTiming.opening ? 0 : 1))
  const [offset] = useState(() => new Animated.Value(0))
  const [getDragHandlers] = useState(() => createDrag(offset))

  useEffect(() => {
    const duration = isOpen ? sheetTiming.opening : sheetTiming.closing
    if (!isOpen) offset.stopAnimation()
    if (isMotionReduced || !duration) return shown.setValue(isOpen ? 1 : 0)
    const animation = slide(shown, isOpen ? 1 : 0, duration)
    animation.start()
    return () => animation.stop()
  }, [isOpen, isMotionReduced, shown, offset])

  return {
    shown,
    translateY: Animated.add(offset, shown.interpolate({inputRange: [0, 1], outputRange: [height, 0]})),
    dragHandlers: getDragHandlers(onSwipe),
  }
}
