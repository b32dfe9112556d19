import {useRef, useState} from 'react'
import type {GestureResponderEvent, ViewProps} from 'react-native'

const dragSlop = 8
// A short pull is enough to reach the next point.
const overshoot = 60

/** Lets a sheet's top be dragged between the given heights. `draggedHeight` is there while a finger holds it. */
export const useSnapDrag = (snapPoints: number[], index: number, onSnap: (index: number) => void) => {
  const startY = useRef(0)
  const [draggedHeight, setDraggedHeight] = useState<number>()
  const getPull = ({nativeEvent}: GestureResponderEvent) => startY.current - nativeEvent.pageY

  const dragHandlers: ViewProps = {
    onStartShouldSetResponderCapture: ({nativeEvent}) => {
      startY.current = nativeEvent.pageY
      return false
    },
    onStartShouldSetResponder: () => true,
    // A mouse never takes the drag from a button: the button would follow it and be clicked at the release.
    onMoveShouldSetResponder: event =>
      (event.nativeEvent as {type?: string}).type !== 'mousemove' && Math.abs(getPull(event)) > dragSlop,
    onResponderTerminationRequest: () => false,
    onResponderMove: event =>
      setDraggedHeight(
        Math.min(Math.max(snapPoints[index] + getPull(event), snapPoints[0]), Math.max(...snapPoints)),
      ),
    onResponderTerminate: () => setDraggedHeight(undefined),
    onResponderRelease: event => {
      const pull = getPull(event)
      setDraggedHeight(undefined)
      if (Math.abs(pull) <= dragSlop) return
      const aim = snapPoints[index] + pull + Math.sign(pull) * overshoot
      const distances = snapPoints.map(point => Math.abs(point - aim))
      onSnap(distances.indexOf(Math.min(...distances)))
    },
  }

  return {draggedHeight, dragHandlers}
}
