import {useState} from 'react'
import {Gesture} from 'react-native-gesture-handler'
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'

type PageDragOptions = {
  pageWidth: number
  total: number
  loop: boolean
  onSettled: (index: number) => void
}

/** In points per second. From this speed on, even a short drag changes the page. */
const flickSpeed = 300

/**
 * Replaces the carousel library's pan gesture, which only checks the speed at the end: after a slow drag far beyond the
 * middle it would return to the old page. This one checks the distance too.
 */
export const usePageDrag = ({pageWidth, total, loop, onSettled}: PageDragOptions) => {
  const offset = useSharedValue(0)
  const offsetAtStart = useSharedValue(0)
  const [isDragged, setIsDragged] = useState(false)

  // Shorter drags are left to the views around the carousel.
  const drag = Gesture.Pan()
    .enabled(total > 1)
    .activeOffsetX([-10, 10])
    .onStart(() => {
      offsetAtStart.set(offset.get())
      scheduleOnRN(setIsDragged, true)
    })
    .onUpdate(({translationX}) => {
      const wanted = offsetAtStart.get() + translationX
      const inside = loop ? wanted : Math.max(-(total - 1) * pageWidth, Math.min(0, wanted))
      // Beyond the first and last page the carousel moves half as far as the finger.
      offset.set(inside + (wanted - inside) / 2)
    })
    .onEnd(({translationX, velocityX}) => {
      const direction = translationX < 0 ? 1 : -1
      const speed = -velocityX * direction
      const isTurned = speed > flickSpeed || (speed > -flickSpeed && Math.abs(translationX) > pageWidth / 3)
      const page = Math.round(-offsetAtStart.get() / pageWidth) + (isTurned ? direction : 0)
      const target = loop ? page : Math.max(0, Math.min(total - 1, page))
      offset.set(
        withTiming(
          -target * pageWidth,
          {duration: 500, easing: Easing.bezier(0.25, 1, 0.5, 1)},
          isFinished => {
            if (isFinished) scheduleOnRN(onSettled, ((target % total) + total) % total)
          },
        ),
      )
    })
    .onFinalize(() => {
      scheduleOnRN(setIsDragged, false)
    })

  return {drag, offset, isDragged}
}
