import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react'
import type {RefreshControlProps as SystemProps} from 'react-native'
import {ActivityIndicator, StyleSheet, View} from 'react-native'

export type RefreshControlProps = SystemProps & {
  /** Shown at the top of the list while it refreshes. Android ignores it and shows the native spinner. */
  indicator?: ReactNode
}

const pullToRefresh = 70
const furthestPull = 110

/** For the `refreshControl` prop of a list, which is passed in as its child. Works with touch and mouse. */
export const RefreshControl = (props: RefreshControlProps) => {
  const {indicator, children, refreshing, onRefresh, enabled = true, style} = props
  const frame = useRef<View>(null)
  const [pull, setPull] = useState(0)
  const handleRelease = useEffectEvent((distance: number) => {
    setPull(0)
    if (distance >= pullToRefresh && enabled && !refreshing) onRefresh?.()
  })

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement
    return followPull(element, setPull, distance => handleRelease(distance))
  }, [])

  const isShown = refreshing || pull > 0
  const offset = refreshing ? 0 : Math.min(pull, furthestPull) / 2
  return (
    <View ref={frame} style={[styles.frame, style]}>
      {children}
      {isShown && (
        <View style={[styles.indicator, {opacity: refreshing ? 1 : pull / pullToRefresh, top: offset}]}>
          {indicator ?? <ActivityIndicator />}
        </View>
      )}
    </View>
  )
}

/** Detects when a list that is scrolled to its top is pulled down by touch or mouse. Returns the cleanup function. */
const followPull = (
  element: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
): (() => void) => {
  let start: {x: number; y: number} | undefined
  let distance = 0

  const begin = (target: EventTarget | null, x: number, y: number) => {
    start = isAtTop(target as Element, element) ? {x, y} : undefined
    distance = 0
  }
  const move = (x: number, y: number, event: Event) => {
    if (!start) return
    const down = y - start.y
    if (distance === 0 && (down < 8 || Math.abs(x - start.x) > down)) {
      // A move to the side or upwards is another gesture.
      if (down < -8 || Math.abs(x - start.x) > 8) start = undefined
      return
    }
    if (event.cancelable) event.preventDefault()
    window.getSelection()?.removeAllRanges()
    distance = Math.max(down, 1)
    onPull(distance)
  }
  const end = () => {
    if (start && distance > 0) onRelease(distance)
    start = undefined
  }
  // Releasing the mouse after a pull must not click what is under it.
  const swallowClick = (event: Event) => {
    if (distance === 0) return
    distance = 0
    event.preventDefault()
    event.stopPropagation()
  }

  const touchStart = (event: TouchEvent) =>
    begin(event.target, event.touches[0].clientX, event.touches[0].clientY)
  const touchMove = (event: TouchEvent) => move(event.touches[0].clientX, event.touches[0].clientY, event)
  const mouseDown = (event: MouseEvent) =>
    event.button === 0 && begin(event.target, event.clientX, event.clientY)
  const mouseMove = (event: MouseEvent) => move(event.clientX, event.clientY, event)
  const noDrag = (event: Event) => event.preventDefault()

  element.addEventListener('touchstart', touchStart, {passive: true})
  element.addEventListener('touchmove', touchMove, {passive: false})
  element.addEventListener('touchend', end)
  element.addEventListener('touchcancel', end)
  element.addEventListener('mousedown', mouseDown)
  element.addEventListener('dragstart', noDrag)
  element.addEventListener('click', swallowClick, true)
  window.addEventListener('mousemove', mouseMove)
  window.addEventListener('mouseup', end)
  return () => {
    element.removeEventListener('touchstart', touchStart)
    element.removeEventListener('touchmove', touchMove)
    element.removeEventListener('touchend', end)
    element.removeEventListener('touchcancel', end)
    element.removeEventListener('mousedown', mouseDown)
    element.removeEventListener('dragstart', noDrag)
    element.removeEventListener('click', swallowClick, true)
    window.removeEventListener('mousemove', mouseMove)
    window.removeEventListener('mouseup', end)
  }
}

/** Whether nothing between the touched element and the list is scrolled down. */
const isAtTop = (target: Element | null, list: Element): boolean => {
  for (let element = target; element && element !== list; element = element.parentElement) {
    if (element.scrollTop > 0) return false
  }
  return true
}

const styles = StyleSheet.create({
  frame: {flexGrow: 1, flexShrink: 1, overflow: 'hidden'},
  indicator: {
    position: 'absolute',
    left: 0,
    right: 0,
    minHeight: 60,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})
