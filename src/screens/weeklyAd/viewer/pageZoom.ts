import {Animated} from 'react-native'
import {Gesture} from 'react-native-gesture-handler'
import {isBrowser} from '@/platform/system'
import type {PageScroll} from './pageScroll'

export const MAX_ZOOM = 4

const doubleTapTime = 250
const panBeyondEdge = 20
const panSlop = 10

type Point = {x: number; y: number}
export type ZoomState = {isZoomed: boolean; isPinching: boolean}

const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value))

/**
 * Zoom for a list without a native one. The list is scaled from its top left corner and shifted sideways. Vertical
 * moves scroll the list itself, because a view that pans in both directions would block its scrolling.
 */
export const createPageZoom = (scroll: PageScroll, onChange: (state: ZoomState) => void) => {
  const scale = new Animated.Value(1)
  const translateX = new Animated.Value(0)
  const progress = new Animated.Value(0)
  let size = {width: 0, height: 0}
  let zoom = 1
  let shift = 0
  /** The point of the pages that stays under the fingers, and the zoom when the gesture started. */
  let held = {x: 0, y: 0, zoom: 1}
  let origin = {x: 0, y: 0}
  let lastMoveTime = 0
  let waitingTap: ReturnType<typeof setTimeout> | undefined

  const hold = ({x, y}: Point) => {
    progress.stopAnimation()
    held = {x: (x - shift) / zoom, y: scroll.getOffset() + y / zoom, zoom}
  }

  const place = ({x, y}: Point, wantedZoom: number, slack = 0) => {
    zoom = clamp(wantedZoom, 1, MAX_ZOOM)
    shift = clamp(x - held.x * zoom, size.width * (1 - zoom) - slack, slack)
    scale.setValue(zoom)
    translateX.setValue(shift)
    scroll.to(held.y - y / zoom)
  }

  const settle = () => onChange({isZoomed: zoom > 1, isPinching: false})

  const endMove = () => {
    lastMoveTime = Date.now()
  }

  /** Zooms in by one step or, from the last one, all the way out. */
  const zoomByDoubleTap = () => {
    const centre = {x: size.width / 2, y: size.height / 2}
    const target = zoom < MAX_ZOOM ? Math.min(MAX_ZOOM, zoom * 2) : 1
    hold(centre)
    onChange({isZoomed: true, isPinching: false})
    progress.removeAllListeners()
    progress.setValue(zoom)
    progress.addListener(({value}) => place(centre, value))
    Animated.timing(progress, {toValue: target, duration: 200, useNativeDriver: false}).start(
      ({finished}) => {
        if (!finished) return
        place(centre, target)
        settle()
      },
    )
  }

  const dropWaitingTap = () => {
    clearTimeout(waitingTap)
    waitingTap = undefined
  }

  // The callbacks are added in a second statement, because in one chain Babel would turn them into worklets, each with
  // a frozen copy of the variables above.
  const pinch = () => {
    const spread = Gesture.Pinch().runOnJS(true)
    const focusOf = ({focalX, focalY}: {focalX: number; focalY: number}) => ({
      x: focalX - origin.x,
      y: focalY - origin.y,
    })
    return spread
      .onTouchesDown(({numberOfTouches, allTouches: [touch]}) => {
        // In browsers the focal point is relative to the window, on phones to the view.
        if (isBrowser && touch) origin = {x: touch.absoluteX - touch.x, y: touch.absoluteY - touch.y}
        if (numberOfTouches > 1) onChange({isZoomed: true, isPinching: true})
      })
      .onStart(event => hold(focusOf(event)))
      .onUpdate(event => {
        // When one finger lifts, the focal point jumps to the other.
        if (event.numberOfPointers > 1) place(focusOf(event), held.zoom * event.scale)
      })
      .onEnd(endMove)
      .onFinalize(settle)
  }

  const pan = (isZoomed: boolean) => {
    const drag = Gesture.Pan().runOnJS(true).enabled(isZoomed).maxPointers(1)
    drag
      .onStart(hold)
      .onUpdate(point => place(point, zoom, zoom > 1 ? panBeyondEdge : 0))
      .onEnd(endMove)
    // A vertical finger drag scrolls the list. A mouse drag doesn't scroll, so in browsers it pans in every direction.
    return isBrowser ? drag.minDistance(panSlop) : drag.activeOffsetX([-panSlop, panSlop])
  }

  return {
    style: {transformOrigin: 'left top', transform: [{translateX}, {scale}]},
    gesture: (isZoomed: boolean) => Gesture.Simultaneous(pinch(), pan(isZoomed)),
    resize: (laidOut: typeof size) => {
      // A hidden screen has a size of 0.
      if (laidOut.width > 0) size = laidOut
    },
    /** Calls `act` unless it is a double tap. Ignores the click that a mouse sends at the end of a drag. */
    tap: (act: () => void) => {
      if (Date.now() - lastMoveTime < 100) return
      if (waitingTap) {
        dropWaitingTap()
        zoomByDoubleTap()
        return
      }
      waitingTap = setTimeout(() => {
        waitingTap = undefined
        act()
      }, doubleTapTime)
    },
    stop: () => {
      dropWaitingTap()
      progress.stopAnimation()
    },
  }
}
