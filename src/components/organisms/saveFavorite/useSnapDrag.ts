import {useRef, useState} from 'react'
import type {GestureResponderEvent, ViewProps} from 'react-native'

const dragSlop = 8
// Added to the drag distance, so that a short drag is enough to reach the next snap point.
const overshoot = 60

/** Makes a sheet draggable between the given heights. `draggedHeight` is only defined during a drag. */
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
    // Not by mouse when the drag starts on a button: the button would move along and be clicked at the end.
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
